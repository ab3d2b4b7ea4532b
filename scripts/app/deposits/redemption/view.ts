/*
 * Puts the redemption on the page: its stages, the figures of the chosen deposit, and the facts of
 * the summary and the receipt. For a newly chosen deposit showDeposit clears the fields,
 * awaitQuote then marks the figures as coming, and showQuote or showNoQuote ends the wait. A fixed
 * deposit leaves the amount to the customer, while the field of a recurring one is locked and
 * filled from the quote.
 */
import { type AccountRecord, formatPaise, literal, otherHolder, receiptStamp, setShown, setText } from '#core'
import { showFieldError } from '#morvane'
import { holderName, joined } from '../../shared/accounts/own'
import { showAwaited, showFacts, showRefused, Stages } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { rupees } from '../../shared/money/rupees'
import { balanceOf, isFixed, kindName, shownNumber } from '../../shared/deposits/held'
import type { Quote } from './enquiry'
import { fields, type Redemption } from './rules'

/**
 * The results have no mark, as they lie beyond the three numbered steps. Signing has no place of
 * its own but replaces a part of the page, which differs between web and phone.
 */
export const stages = new Stages(
  {
    details: { place: 'RedeemDetailsRow_main_div', mark: 0 },
    summary: { place: 'redeemsummary_main_div', mark: 1 },
    signing: { mark: 2, replaces: { web: 'redeemOffer', phone: 'buttonrow2_navbar_ul' } },
    done: { place: 'redeemsuccess_main_div' },
    unknown: { place: 'redeemunknown_main_div' },
  },
  'depositSteps',
)
export type StepName = 'details' | 'summary' | 'done' | 'unknown'
export const figures = 'Avalbal_main_div'
export const amountField = (): HTMLInputElement => byId(fields.amount)

/**
 * The replacement is a function so that the amount is inserted as it is; in a plain string,
 * replace would give the dollar sign a special meaning.
 */
const sayWhole = (principal?: string): void =>
  setText(`${fields.amount}_hint`, principal ? literal('LIT_REDEEM_WHOLE').replace('<#>', () => principal) : '')

/** Nothing of the deposit before stays. */
export function showDeposit(deposit: AccountRecord): void {
  const fixed = isFixed(deposit)
  setText('redeemtext', literal(fixed ? 'LIT_FullRedeemAmount' : 'LIT_NETREDEEMAMT'))
  setText('RedeemAmount', literal(fixed ? 'LIT_RedeemPrincipalAmount' : 'LIT_REDEEMAMT'))
  setText('PartialAmtAllowRNot', '')
  setShown('redeemPrincipal', fixed)
  setShown('amountValidationTxt', false)
  Object.assign(amountField(), { value: '', readOnly: !fixed })
  showFieldError(fields.amount, '')
}

/** What is to come has its room already, so that the fields below it stay in their place. */
export function awaitQuote(deposit: AccountRecord): void {
  const fixed = isFixed(deposit)
  // Spans that are the fourth child or later belong to fixed deposits only, so they are hidden for
  // a recurring one.
  for (const line of byId(figures).querySelectorAll('.waiting span:nth-child(n + 4)'))
    line.classList.toggle('dispnone', !fixed)
  sayWhole(fixed ? '…' : undefined)
  showAwaited(figures, 'waiting')
}

export function showNoQuote(reason?: string): void {
  sayWhole()
  if (reason) showRefused(figures, reason)
  else showAwaited(figures, 'failed')
}

export function showQuote(deposit: AccountRecord, { principal, net }: Quote): void {
  setText('RD_avalBal', formatPaise(net))
  setText('partialWithDrawAmount', formatPaise(principal))
  // For a fixed deposit the whole is merely a hint beside the field, so that an amount already
  // typed is not overwritten.
  if (isFixed(deposit)) sayWhole(rupees(principal))
  else amountField().value = formatPaise(net)
  showAwaited(figures, 'ready')
}

/** The bank's figures after the redemption, where it says them, count for more than those before. */
export function describe({ deposit, account, quote }: Redemption, { principal, net, tax } = quote): void {
  // The net amount has already lost the tax, so the tax is added back to find the interest. A
  // principal of 5,000,000 paise, a net of 5,090,000 and a tax of 10,000 give an interest of
  // 100,000.
  showFacts(byId('scr_UIUX_RedeemDeposit_main'), {
    depositnumber: shownNumber(deposit),
    deposittype: joined(kindName(deposit), otherHolder(deposit)),
    depositamount: rupees(balanceOf(deposit)),
    netredeemamount: rupees(net),
    ...(isFixed(deposit) && {
      redeemamount: rupees(principal),
      interest_amount: rupees(net - principal + tax),
      interest_tax: rupees(tax),
    }),
    creditAccNumber: account.acctId,
    acname: holderName(account.acctId),
    availbal: rupees(balanceOf(account)),
    RD_DateTime: receiptStamp(),
  })
}
