/*
 * Turns a screen's entry in `phoneMenus` into registered operations: one handler for its rows, the
 * disclaimer's two answers and the way back. The handler finds the tapped row's entry by position,
 * then launches another screen or opens the disclaimer for a product.
 */
import { screenOps } from '#morvane'
import { rowOf } from '#core'
import { backKey } from '../../shared/controls/kit'
import { Disclaimer } from './disclaimer'
import { type PartnerScreen, phoneMenus, type Way } from './phone-rows'

export type PartnerMenuOps = Record<(typeof phoneMenus)[PartnerScreen]['handler'], (row: HTMLElement) => void> & {
  backPresssed: () => void
}

export const follow = ({ screen, gated }: Way): void =>
  gated ? morvane.app.common_launchscreen(screen) : morvane.util.launchScreen(screen)

/** Registers the names of one of the phone's partner menus. */
export function partnerMenu(screen: PartnerScreen): void {
  const { handler, back, rows } = phoneMenus[screen]
  const disclaimer = new Disclaimer()
  const backPresssed = (): void => morvane.util.launchScreen(back)
  const choose = (element: HTMLElement): void => {
    // The page's rows must stand in the order of `rows`. A row without an entry would throw at the
    // `in` test below.
    const row = rows[rowOf(element)]!
    if ('screen' in row) follow(row)
    else disclaimer.showFor(row)
  }
  screenOps({ [handler]: choose, ...disclaimer.ops, backPresssed }, { window: { backPressed: backKey(backPresssed) } })
}
