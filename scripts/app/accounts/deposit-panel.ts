import { closePanel } from '#morvane'
import { adviceKind, appDay, type DepositRow, literal, payingAccounts, say, setShown } from '#core'
import { chooseDeposit, chosenDeposit, depositKey, downloadAdvice } from '../shared/deposits/chosen'
import { gateRefusal } from '../shared/deposits/gate'
import { openBeside } from './beside-card'
import { tabs } from './places'

const panel = 'depositemod_main_div'
const refuse = (message: string): void => void say('BA-COM-ERROR', message)

const fields = {
  DepositAcDummy__Accum: 'Accum',
  DepositAcDummy__DepAmount: 'availbal',
  DepositAc__acctTpMod: 'acctTp',
  id_numOfdays: 'numOfDays',
  id_totalDays: 'totalDays',
  DepositAc__depCdNba: 'depCdNb',
} as const satisfies Record<string, keyof DepositRow>

export function openDeposit(deposit: DepositRow, row: number): void {
  const { app, data } = morvane
  chooseDeposit(deposit)
  app.storeContent('storeReedemAcc', deposit.Accum)
  for (const [id, field] of Object.entries(fields)) data.setElemValue(id, String(deposit[field] ?? ''))
  data.setElemValue('DepositAc__mtrtyDt', appDay(deposit.mtrtyDt))
  data.setElemValue('DepositAc__acctOpngDt', appDay(deposit.vluDt))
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
  const refusal = gateRefusal(depositKey(chosenDeposit()))
  if (refusal !== undefined) return refuse(refusal)
  fromDeposit = true
  goOn()
}

export const changeMaturity = (): void =>
  asOwner(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_UpdateMaturityInstructions'))

export function redeem(): void {
  asOwner(() => {
    morvane.app.storeContent('fromTheGlobalmenu', false)
    morvane.app.customScreenLaunch('Deposit', 'Front', 'UIUX_RedeemDeposit')
  })
}

export function askForAdvice(): void {
  if (!morvane.app.access_restriction_minoraccnt(literal('LIT_Download_Advice'))) return
  downloadAdvice(chosenDeposit())
}
