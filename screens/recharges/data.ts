/*
 * Turns the places of a recharge page into its data definition, giving nodes their fields and each
 * container its one node.
 */
import { screenData, textFields } from '#page'
import type { PlacesOf } from '../../scripts/app/recharges/places'
import { payingLines, wholeList } from '../shared/payments/data'

/** The lists of a recharge page. Both layouts have the same. */
export function rechargeData(placesOf: PlacesOf): ReturnType<typeof screenData> {
  // Since the lists are the same in both layouts, the web places will do here.
  const { lists } = placesOf(false)
  const { operator, area, account, planTypes, plans } = lists
  // Containers follow from lists by themselves, but a new list also needs its node added by hand.
  return screenData({
    nodes: {
      [operator.node]: { list: true, fields: textFields(operator.field) },
      [area.node]: { list: true, fields: textFields(area.field) },
      [account.node]: payingLines,
      [planTypes.node]: { list: true, fields: textFields('TyPln') },
      [plans.node]: { list: true, fields: textFields('amount', 'talktime', 'validity', 'description') },
    },
    containers: Object.fromEntries(
      Object.values(lists).map(({ container, node }) => [container, { ...wholeList, nodes: [node] }]),
    ),
  })
}
