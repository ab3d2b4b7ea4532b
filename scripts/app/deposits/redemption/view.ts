import { type AccountRecord, formatPaise, literal, receiptStamp, setShown, setText } from '#core'
import { markStep, showFieldError } from '#morvane'
import { showAwaited, showFacts } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { rupees } from '../../shared/money/rupees'
import { balanceOf, depositChoice, isFixed, kindName, shownNumber } from '../held'
import { marks } from '../steps'
import type { Quote } from './enquiry'
import { fields, type Redemption } from './rules'

export const steps = {
  details: 'RedeemDetailsRow_main_div',
  summary: 'redeemsummary_main_div',
  done: 'redeemsuccess_main_div',
  unknown: 'redeemunknown_main_div',
}
export const figures = 'Avalbal_main_div'
export const amountField = (): HTMLInputElement => byId(fields.amount)

/** Nothing of the deposit before stays. */
export function showDeposit(deposit: AccountRecord): void {
  const fixed = isFixed(deposit)
  setText('RD_depositnumber_opener_hint', depositChoice(deposit).note)
  setText('redeemtext', literal(fixed ? 'LIT_FullRedeemAmount' : 'LIT_NETREDEEMAMT'))
  setText('RedeemAmount', literal(fixed ? 'LIT_RedeemPrincipalAmount' : 'LIT_REDEEMAMT'))
  setText('PartialAmtAllowRNot', '')
  setShown('redeemPrincipal', fixed)
  setShown('amountValidationTxt', false)
  Object.assign(amountField(), { value: '', readOnly: !fixed })
  showFieldError(fields.amount, '')
}

export function showQuote(deposit: AccountRecord, { principal, net }: Quote): void {
  setText('RD_avalBal', formatPaise(net))
  setText('partialWithDrawAmount', formatPaise(principal))
  if (!isFixed(deposit)) amountField().value = formatPaise(net)
  showAwaited(figures, 'ready')
}

/** While the OTP is typed, its own buttons are the only ones. */
export function showSigning(isSigning: boolean): void {
  setShown(lmobile ? 'buttonrow2_navbar_ul' : 'redeemOffer', !isSigning)
  markStep(marks, isSigning ? 2 : 1)
}

/** `paid` is the principal that the bank has redeemed, where it says so. */
export function describe({ deposit, account, amount, quote }: Redemption, paid = amount): void {
  const { principal, net, tax } = quote
  showFacts(byId('scr_UIUX_RedeemDeposit_main'), {
    depositnumber: shownNumber(deposit),
    deposittype: kindName(deposit),
    depositamount: rupees(balanceOf(deposit)),
    redeemamount: rupees(paid),
    ...(isFixed(deposit) && {
      interest_amount: rupees(net - principal - tax),
      interest_tax: rupees(tax),
      netredeemamount: rupees(net),
    }),
    creditAccNumber: account.acctId,
    acname: gCustomerContext.name,
    availbal: rupees(balanceOf(account)),
    RD_DateTime: receiptStamp(),
  })
}
