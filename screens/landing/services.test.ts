/*
 * Checks that the lists of services kept in different places stay in step with the service hub.
 * The first test looks for the hub's screens in the landing's panel and in the bank's search,
 * apart from the exceptions named here. The second looks for clashes among the names that belong
 * to the hub's entries.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { ofMicrofinance, searched } from '../../bank/model/search'
import { type ServiceGroup, serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { services } from './services'

/** The panel of all services has their entries, opens them another way, or is not for those customers. */
const notInPanel = [
  'UIUX_PositivePayMenu',
  'UIUX_ETaxServices',
  'UIUX_ServiceReqStatus',
  'UIUX_DSBChequePickUp',
  ...serviceGroups.microfinance.entries.map(({ screen }) => screen),
]
const notSearched = ['UIUX_PositivePayMenu']

test('what the service hub offers stands in the web’s panel of all services and in the bank’s search, too', () => {
  const offered = Object.values<ServiceGroup>(serviceGroups).flatMap(({ entries }) =>
    entries.map(({ screen }) => screen),
  )
  // Returns the missing screens rather than a yes or no, so that a failed comparison with `[]`
  // prints them.
  const lacking = (listed: readonly (string | undefined)[]): readonly string[] =>
    offered.filter((screen) => !listed.includes(screen))
  const found = [...searched, ...ofMicrofinance].map(([, screen]) => screen)
  assert.deepEqual(lacking([...notInPanel, ...services.map(({ opens }) => opens)]), [], 'screens/landing/services.tsx')
  assert.deepEqual(lacking([...notSearched, ...found]), [], 'bank/model/search.ts')
})

test('what the service hub offers goes by names of its own', () => {
  const groups = Object.entries<ServiceGroup>(serviceGroups)
  // An entry gives two or three names: number 4 of the group `own` gives `own 4`, its module and,
  // if it has one, its launcher.
  const names = groups.flatMap(([group, { entries }]) =>
    entries.flatMap(({ number, module, launcher }) => [`${group} ${number}`, module, ...(launcher ? [launcher] : [])]),
  )
  // Keeps a name from its second occurrence on, so `a, b, a` leaves `a`.
  assert.deepEqual(
    names.filter((name, at) => names.indexOf(name) !== at),
    [],
  )
  // The set holds true or false for each entry, so a size of 2 means that the group mixes entries
  // with and without a launcher.
  const waitsInPart = groups.filter(([, { entries }]) => new Set(entries.map(({ launcher }) => !launcher)).size > 1)
  assert.deepEqual(waitsInPart, [], 'a menu that waits for the accounts does so with every entry')
})
