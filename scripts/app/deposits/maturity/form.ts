/*
 * Holds the maturity choices in three pickers, for the kind, the renewal and the account, next to
 * the instruction that the bank holds now. Offering terms fills the pickers and preselects what
 * holds; each later choice of kind or renewal decides anew which rows are visible. The entry
 * getter gathers it all for the rules, and describe shows the resulting change.
 */
import { type AccountRecord, appDay, literal, otherHolder, payingAccounts, receiptStamp, setShown } from '#core'
import { noteOf } from '../../shared/accounts/own'
import { Picker, showFacts } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { keyOf } from '../../shared/deposits/held'
import { kindOf } from '../../shared/deposits/product-match'
import { type Instruction, needsAccount, type Renewal } from './instruction'
import type { Terms } from './look-up'
import { type Change, type Entry, mayRenew, renewsOf } from './rules'

const names = {
  redemption: 'LIT_OFD_DRPELE_AUTOREDEMPTION',
  renewal: 'LIT_OFD_DRPELE_AUTORENEWAL',
  principal: 'LIT_DEPOSIT_AMT',
  all: 'LIT_OFD_DRPELE_PRINCIPALINTEREST',
}
type Kind = NonNullable<Entry['kind']>

/** The customer's choices for one deposit. They are kept by their codes: the captions are translated. */
export class MaturityForm {
  readonly kinds = new Picker<{ readonly Maturity: string; readonly val: Kind }>('UFDM_CFDMatInstruction')
  readonly renewals = new Picker<{ readonly Renewal: string; readonly val: Renewal }>('UFDM_CFDRenewalOpt')
  readonly accounts = new Picker<{ readonly acctId: string }>('UMI_accountnumber')
  #current: Instruction | undefined

  /** Missing until the bank has told what holds now. */
  get entry(): Omit<Entry, 'deposit'> | undefined {
    const { kinds, renewals, accounts } = this
    const current = this.#current
    return (
      current && { current, kind: kinds.chosen?.val, renewal: renewals.chosen?.val, account: accounts.chosen?.acctId }
    )
  }

  empty(): void {
    // This alone makes the entry undefined; the pickers keep their contents until the next offer.
    this.#current = undefined
  }

  /** Begins with what holds now. */
  offer({ current, renewals, type }: Terms, deposit: AccountRecord): void {
    const { renews, paidTo } = current
    // Redemption must stay first, because the preselection below goes by position: 0 is
    // redemption, 1 is renewal.
    const kinds = (mayRenew() ? (['redemption', 'renewal'] as const) : (['redemption'] as const)).map((val) => ({
      Maturity: literal(names[val]),
      val,
    }))
    const options = renewals.map((val) => ({ Renewal: literal(names[val]), val }))
    // The account that is paid now may not be among the customer's paying accounts, so it is
    // added, and the set removes it if it is there twice. Accounts A and B with C paid now give A,
    // B, C; with B paid now they give A, B.
    const numbers = new Set([...payingAccounts().map(({ acctId }) => acctId), ...(paidTo ? [paidTo] : [])])
    const accounts = [...numbers].map((acctId) => ({ acctId, note: noteOf(acctId) }))
    this.#current = current
    this.kinds.show(kinds)
    // If only redemption is offered but the bank holds a renewal, position 1 is undefined and
    // nothing is preselected. The same goes for a deposit without an instruction.
    this.kinds.choose(renews && kinds[renews === 'nothing' ? 0 : 1])
    this.renewals.show(options)
    // A held "nothing" matches no option, so no renewal is chosen then.
    this.renewals.choose(options.find(({ val }) => val === renews))
    this.accounts.offer(accounts)
    // Another holder's money goes to an account of theirs, or to one that the customer has chosen.
    const isTheirs = (account: AccountRecord): boolean => otherHolder(account) === otherHolder(deposit)
    const suited = payingAccounts().find((account) => kindOf(account) === type && isTheirs(account))?.acctId
    // The account of the present instruction goes before a suited one. An empty text counts as no
    // account here, which is why this is not a test for undefined alone.
    this.accounts.choose(accounts.find(({ acctId }) => acctId === (paidTo || suited)))
    this.#showRows()
  }

  takeKind(row: Element): void {
    this.kinds.take(row)
    // A renewal chosen under the previous kind must not slip into the new entry.
    this.renewals.choose(undefined)
    this.renewals.pressOnly()
    this.#showRows()
  }

  takeRenewal(row: Element): void {
    this.renewals.take(row)
    this.#showRows()
  }

  #showRows(): void {
    const { entry } = this
    if (!entry) return
    setShown('renewalOptRow_main_div', entry.kind === 'renewal')
    // The account row depends on the change, not just on the new choice: from "all" to "principal"
    // shows it, from "principal" to "principal" hides it. While a renewal is still to be chosen it
    // stays hidden.
    setShown('redemptionAccNo_main_div', needsAccount(entry.current.renews, renewsOf(entry)))
  }
}

/**
 * The flow calls this before the confirmation and again with the ending, so the stamp shown last
 * is that of the ending.
 */
export const describe = ({ deposit, renews, paidTo }: Change): void =>
  showFacts(byId('scr_UIUX_UpdateMaturityInstructions_main'), {
    depositnumber: keyOf(deposit),
    depositCustomerName: otherHolder(deposit) ?? gCustomerContext.name,
    depositDate: appDay(deposit.acctOpngDt),
    maturitytext: literal(renews === 'nothing' ? names.redemption : names.renewal),
    renewaltext: renews === 'nothing' ? '' : literal(names[renews]),
    depositacc: paidTo ?? '',
    CBR_reqDate: receiptStamp(),
  })
