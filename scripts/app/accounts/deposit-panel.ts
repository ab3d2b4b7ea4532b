import { closePanel } from '#morvane'
import {
  adviceKind,
  askAdvice,
  type DepositRow,
  heldForMinor,
  isMinorWithoutProduct,
  literal,
  messageText,
  newDepositRefusal,
  payingAccounts,
  releaseBusy,
  say,
  setShown,
} from '#core'
import { openBeside } from './beside-card'
import { view } from './cards'
import { tabs } from './places'

const panel = 'depositemod_main_div'
const refuse = (message: string): void => void say('BA-COM-ERROR', message)

const fields = {
  DepositAcDummy__Accum: 'Accum',
  DepositAcDummy__DepAmount: 'availbal',
  DepositAc__mtrtyDt: 'mtrtyDt',
  DepositAc__acctOpngDt: 'vluDt',
  DepositAc__acctTpMod: 'acctTp',
  id_numOfdays: 'numOfDays',
  id_totalDays: 'totalDays',
  DepositAc__depCdNba: 'depCdNb',
} as const satisfies Record<string, keyof DepositRow>

/** The deposit whose panel was opened last; the screens of deposits go on with it. */
const chosen = (): DepositRow => JSON.parse(morvane.app.retrieveContent('DEPOSITEMOD') || '{"Accum":""}') as DepositRow

export function openDeposit(row: number): void {
  const deposit = (view.data().DepositAc as readonly DepositRow[] | undefined)?.[row]
  if (!deposit?.Accum) return
  const { app, data } = morvane
  app.storeContent('DEPOSITEMOD', JSON.stringify(deposit))
  app.storeContent('storeReedemAcc', deposit.Accum)
  for (const [id, field] of Object.entries(fields)) data.setElemValue(id, String(deposit[field] ?? ''))
  const kind = adviceKind(deposit.acctTp)
  const hasAccounts = payingAccounts().length > 0
  setShown('redeemUpdateDeposit_ul', hasAccounts || !kind)
  setShown('updMatIns_Col_li', kind === 'term')
  setShown('downloadadvice_section_ul', kind !== undefined)
  openBeside(panel, tabs.deposits.list, row)
}
export const closeDeposit = (): void => closePanel(panel)

/** A mandate holder of a non-resident deposit is told who has to do it. */
function asOwner(goOn: () => void): void {
  const { Accum, depCdNb = '' } = chosen()
  morvane.app.getNreNroStatusFromDepositSelections(`${Accum}-${depCdNb}`, (isAllowed, message = '') => {
    if (!isAllowed) return refuse(message)
    fromDeposit = true
    goOn()
  })
}

export const changeMaturity = (): void =>
  asOwner(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_UpdateMaturityInstructions'))

export function redeem(): void {
  if (isMinorWithoutProduct()) return refuse(messageText('POPMSG_ID_295'))
  asOwner(() => {
    morvane.app.storeContent('fromTheGlobalmenu', false)
    morvane.app.customScreenLaunch('Deposit', 'Front', 'UIUX_RedeemDeposit')
  })
}

export function addDeposit(): void {
  if (!morvane.app.access_restriction_minoraccnt('UIUX_OpenNewDeposit')) return
  const refusal = newDepositRefusal()
  if (refusal) void say(...refusal)
  else morvane.app.panValidation?.()
}

export function askForAdvice(): void {
  if (!morvane.app.access_restriction_minoraccnt(literal('LIT_Download_Advice'))) return
  const { Accum: depNo, depCdNb: depCode = '', acctTp, vluDt = '' } = chosen()
  const kind = adviceKind(acctTp)
  if (!kind) return releaseBusy()
  askAdvice(kind, {
    depNo,
    depCode,
    valueDate: vluDt.split('-').reverse().join('-'),
    isMinor: heldForMinor(kind, depNo),
  })
}
