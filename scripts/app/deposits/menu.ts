/*
 * Fills the menu of the chosen deposit and opens the screens behind its entries. Redemption and
 * maturity instructions first pass a gate that can refuse the deposit, while the other entries
 * open directly. The two functions that prepare the menu touch the same elements:
 * narrowWithoutAccount has to come after showDeposit, which would otherwise offer the update and
 * the advice again.
 */
import {
  adviceKind,
  appDay,
  type DepositRow,
  literal,
  payingAccounts,
  say,
  setShown,
  setText,
  shownPeriod,
} from '#core'
import { chooseDeposit, chosenDeposit, depositKey } from '../shared/deposits/chosen'
import { toDeposits } from '../shared/deposits/exits'
import { gateRefusal } from '../shared/deposits/gate'

/** The two menus of a deposit differ in the day that they show as its first. */
export function showDeposit(firstDay: keyof Pick<DepositRow, 'vluDt' | 'acctOpngDt'>): void {
  const row = chosenDeposit()
  const kind = adviceKind(row?.acctTp)
  const facts = {
    accnum: depositKey(row),
    acctyp: kind ? literal(kind === 'term' ? 'LIT_TD' : 'LIT_RD') : row?.acctTp,
    matamt: row?.availbal,
    depdate: appDay(row?.[firstDay]),
    matdate: appDay(row?.mtrtyDt),
    noofmatdays: row?.numOfDays === undefined ? '' : shownPeriod(`${row.numOfDays} days`),
  }
  // Facts that are missing are written as empty text, so that nothing of a deposit shown earlier
  // stays.
  for (const [id, text] of Object.entries(facts)) setText(id, text ?? '')
  offer('updateDeposit_ul', kind !== 'recurring')
  setShown('depositAdvice', kind !== undefined)
}

/** The usual menu offers less to a customer who has deposits alone. */
export function narrowWithoutAccount(): void {
  if (payingAccounts().length) return
  offer('redeemDeposit_ul', false)
  offer('updateDeposit_ul', false)
  setShown('depositAdvice', false)
}

/**
 * The parent of the named element is hidden, not the element itself. An id that the page lacks is
 * passed over.
 */
const offer = (id: string, isOffered: boolean): void =>
  void document.getElementById(id)?.parentElement?.classList.toggle('dispnone', !isOffered)

function openAsOwner(screen: ScreenId): void {
  const refusal = gateRefusal(depositKey(chosenDeposit()))
  if (refusal === undefined) morvane.app.common_launchscreen(screen)
  else void say('BA-COM-ERROR', refusal)
}

function redeem(): void {
  morvane.app.storeContent('fromTheGlobalmenu', false)
  openAsOwner('UIUX_RedeemDeposit')
}

const entries: Readonly<Record<string, () => void>> = {
  UIUX_OpenNewDeposit: () => morvane.app.panValidation(),
  UIUX_RedeemDeposit: redeem,
  UIUX_UpdateMaturityInstructions: () => openAsOwner('UIUX_UpdateMaturityInstructions'),
  UIUX_TDSEnquiry: () => morvane.app.common_launchscreen('UIUX_TDSEnquiry'),
}
/**
 * An element that names no known entry does nothing.
 */
export const openEntry = ({ dataset }: HTMLElement): void => entries[dataset.opens ?? '']?.()

export function leaveMenu(): void {
  chooseDeposit()
  toDeposits()
}
