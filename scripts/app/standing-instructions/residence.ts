import { readList, reasonOf, replaceContent } from '#core'
import { ownAccount } from '../shared/accounts/own'
import type { Notice } from '../shared/orders/kit'
import {
  askAccount,
  askRegistered,
  fromChooseRow,
  isFound,
  type Payee,
  type PayeeKind,
  ProductTypes,
} from '../shared/payees/kit'

export const needsNre: Notice = { code: 'BA_COM_INFO', text: 'POPMSG_ID_303' }
const unanswered = (detail: string): Notice => ({ code: 'BA-COM-ERROR', detail })
/** Stands for any NRE payee among the product types, where a number might be that of an account of the customer. */
const nrePayee = 'NRE payee'

/** An NRE account is paid from an NRE account alone. Every verdict is of the pair that it was asked for. */
export class Residence {
  readonly #types = new ProductTypes({ async: true })
  readonly #registered: Partial<Record<PayeeKind, readonly Payee[]>> = {}

  learn(account: string): Promise<void> {
    return this.#types.learn(account)
  }

  /** The list to choose from tells neither nicknames nor kinds of account: this request does. Answers why not. */
  async learnPayees(kind: PayeeKind): Promise<Notice | undefined> {
    const { status, errors, body } = await askRegistered(kind)
    if (status !== 'success') return unanswered(reasonOf(errors))
    const rows = readList(body?.BeneficiarydetailsResp)
    if (kind === 'other') replaceContent('OtherBankBeneficiary', rows)
    this.#registered[kind] = rows.map((row) => fromChooseRow(row, kind))
    return undefined
  }

  /** All that the bank has told of the payee. */
  registered({ kind, account, ifsc }: Payee): Payee | undefined {
    return this.#registered[kind]?.find((known) => known.account === account && [ifsc, ''].includes(known.ifsc))
  }

  /** Why the account may not pay this payee, or why nobody can say yet. */
  async refusal(account: string, payee: Payee, moment: 'choice' | 'submission'): Promise<Notice | undefined> {
    if (gOffline) return undefined
    if (payee.kind === 'other') return this.#ofOtherBank(account, payee)
    const product = ownAccount(account)?.prdNm ?? ''
    if (/nre/i.test(product)) return undefined
    const verdict = await askAccount(payee.account, { async: moment === 'choice', silence: 'BA_GENERIC_ERROR' })
    if (!isFound(verdict)) return unanswered(verdict.refusal.detail ?? '')
    if (verdict.found !== 'NRE') return undefined
    return moment === 'choice' ? this.#towardsNre(account) : { ...needsNre, code: 'BA-COM-ERROR' }
  }

  async #ofOtherBank(account: string, payee: Payee): Promise<Notice | undefined> {
    const failure = this.#registered.other ? undefined : await this.learnPayees('other')
    return this.registered(payee)?.accountType === 'NRE' ? this.#towardsNre(account) : failure
  }

  async #towardsNre(account: string): Promise<Notice | undefined> {
    await this.#types.learn(nrePayee, 'NRE')
    await this.learn(account)
    const breaks = this.#types.breakResidence(account, nrePayee)
    if (breaks === undefined) return { code: 'FT-TYPE-UNKNOWN' }
    return breaks ? needsNre : undefined
  }
}
