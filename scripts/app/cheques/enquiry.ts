/*
 * Asks the bank what became of one cheque and shows the answer on the same page. A submit passes
 * through the account's mandate, then the checks of the typed fields, then the question itself,
 * and each of these can end it. The callback opens the result panel for a known status and tells a
 * message for the other outcomes.
 */
import { literal, reportFailure, say, signOutUnknown } from '#core'
import { ownAccountsFirst } from '../shared/accounts/own'
import { Questions } from '../shared/controls/kit'
import { isHeldBack } from '../shared/orders/kit'
import { AccountChoice, RequestView } from '../shared/requests/kit'
import { backToServices } from '../shared/service-menu/kit'
import { bookAndStatus } from '../shared/admission/mandates'
import { typedIn } from '../shared/controls/parts'
import { mandatory, notChequeNumbers } from './fields'
import { askStatus, type ChequeStatus } from './status'

/**
 * Keyed by the letters that askStatus hands on. A letter outside this table gives undefined, which
 * #show has to deal with.
 */
const statusNames = new Map([
  ['L', 'LIT_Chqsts_Inpogress'],
  ['S', 'LIT_Chqsts_Stop'],
  ['P', 'LIT_Chqsts_Paid'],
  ['U', 'LIT_Chqsts_Unpaid'],
  ['R', 'LIT_Chqsts_Rejected'],
])

/** One question about one cheque. Nothing changes at the bank. */
export class Enquiry {
  readonly accounts = new AccountChoice('CE_AccountNo', {
    mandate: bookAndStatus,
    mandateToldIn: 'BA-COM-INFO',
  })
  readonly #view = new RequestView({
    form: 'CE_DetailsRow_main_div',
    done: 'CSE_SuccessRow_main_div',
    time: 'CSE_reqDate',
  })
  readonly #questions = new Questions('CE_ChequeNo')

  constructor() {
    this.accounts.show(ownAccountsFirst())
    this.accounts.preset()
  }

  async submit(): Promise<void> {
    if (!(await this.accounts.allowsPreset('BA-COM-ERROR'))) return
    const [account = '', cheque] = [this.accounts.chosen?.acctId, typedIn('CE_ChequeNo')]
    const problems = [
      ...mandatory({ CE_AccountNo_opener: account, CE_ChequeNo: cheque }),
      ...notChequeNumbers({ CE_ChequeNo: cheque }),
    ]
    if (isHeldBack(problems)) return
    const status = await this.#questions.ask(() => askStatus(account, cheque))
    if (!status) return
    await this.#chequeStatusEnquiryCb(status, { account, cheque })
  }

  leave(): void {
    if (this.#view.isOpen) backToServices('Chequests')
  }

  async #chequeStatusEnquiryCb(status: ChequeStatus, asked: Readonly<Record<string, string>>): Promise<void> {
    // The message is said only if signOutUnknown returns something falsy, so the customer is not
    // told twice.
    if (status.outcome === 'failed') return void (signOutUnknown(status.errors) || say('POPMSG_ID_294'))
    // Both a known status and a refusal count as a completed transaction here. A restricted
    // account does not, and a failed call has already returned above.
    if (status.outcome !== 'restricted') morvane.app.storeContent('isTransactionCompleted', true)
    if (status.outcome === 'known') return this.#show(statusNames.get(status.letter), asked)
    await reportFailure('BA-COM-ERROR', status.reason)
  }

  /**
   * An unlisted letter, say "X", still opens the result panel with the account and cheque number,
   * but with an empty status and a message after it.
   */
  #show(name: string | undefined, asked: Readonly<Record<string, string>>): void {
    this.#view.describe({ ...asked, status: name ? literal(name) : '' })
    this.#view.stamp()
    this.#view.show(this.#view.places.done)
    if (!name) void say('HLV-CHQSTSFAILED')
  }
}
