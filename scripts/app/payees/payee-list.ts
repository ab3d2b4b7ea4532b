/*
 * Runs the list of payees: loading, searching, paying and deleting. load fetches the payees into
 * #all, and each paint sets #shown, the list that row numbers point into. Deleting takes two
 * calls: askWhetherToDelete holds the payee in #doomed, then delete or spare lets it go. The
 * requests come from list-requests and the drawing is left to PayeeRows.
 */
import { messageText, publish, quietly, reasonOf, replaceContent, reportFailure, rowOf, say, setShown } from '#core'
import { closePanel, openPanel, type ServerError } from '#morvane'
import { isNoCustomer } from '../shared/accounts/no-customer'
import { showAwaited } from '../shared/controls/kit'
import { inputOf } from '../shared/controls/parts'
import { changeRecord } from '../shared/orders/kit'
import { openPayeeList, type Payee, soughtPayees } from '../shared/payees/kit'
import { announceDeletion, askPayees, deletionOf } from './list-requests'
import { PayeeRows } from './list-view'
import { sendMoneyTo } from './send-money'
import { writeWho } from './who'

const place = 'manageBen_list_row_main_div'
const question = 'delete_ben_main_div'

declare global {
  interface PublishedKeys {
    ACTIVATEROW: string
  }
}

/** One opening of the list of payees. A row's number holds until the next paint: actions take the record at once. */
export class PayeeList {
  readonly rows = new PayeeRows()
  #all: readonly Payee[] = []
  /**
   * What the page shows now. If a search keeps only the third and fifth payees, row 0 is the
   * third, so rows are looked up here and not in #all.
   */
  #shown: readonly Payee[] = []
  #doomed: Payee | undefined

  constructor(private readonly logoutCall: () => void) {}

  get #isOpen(): boolean {
    // Once the list element has left the document, late answers must no longer write to the page.
    return this.rows.list.isConnected
  }

  async load(): Promise<void> {
    replaceContent('UCIC', gCustomerContext.customerno)
    showAwaited(place, 'waiting')
    const { payees, isComplete, disowned } = await quietly(askPayees)
    if (!this.#isOpen) return
    // Comes before anything is painted: a customer whom the bank disowns is told so and logged
    // out, even if other queries brought payees.
    if (disowned) return this.#signOut(disowned)
    this.#all = payees
    // The whole list is painted next, so an old search text must not stand over it.
    inputOf('payeeSearch').value = ''
    this.#paint(payees)
    setShown('incomplete_row_main_div', !isComplete)
    // Without payees it matters why: all queries answered means 'empty', a failed one means
    // 'failed'. With some payees the list is 'ready' even if a query failed, and the incomplete
    // row tells the rest.
    showAwaited(place, payees.length ? 'ready' : isComplete ? 'empty' : 'failed')
    // Measures the strip, so it has to follow the painting and the change of state.
    this.rows.markEnds()
    replaceContent('isTransactionCompleted', true)
  }

  payeeOf(control: Element): Payee {
    publish({ ACTIVATEROW: String(rowOf(control)) })
    return this.#shown[rowOf(control)]!
  }

  /** The row that the customer has turned to. */
  mark(control: Element): void {
    publish({ ACTIVATEROW: String(rowOf(control)) })
    this.rows.single(rowOf(control))
  }

  search(text: string): void {
    // Searches #all and not #shown, so a shorter text brings back payees that a longer one had
    // left out.
    this.#paint(soughtPayees(this.#all, text))
    this.rows.markEnds()
  }

  pay(payee: Payee): void {
    if (payee.active) sendMoneyTo(payee)
    else void say('BA-COM-INFO', messageText('POPMSG_ID_170'))
  }

  askWhetherToDelete(payee: Payee): void {
    this.#doomed = payee
    writeWho('delete_ben', payee)
    openPanel(question)
  }

  spare(): void {
    this.#doomed = undefined
    closePanel(question)
  }

  async delete(): Promise<void> {
    // Taken before spare clears it. A second press while the request runs finds no payee and
    // stops.
    const payee = this.#doomed
    this.spare()
    if (!payee) return
    const outcome = await changeRecord(
      deletionOf(payee),
      (errors) => (isNoCustomer(errors) ? this.#signOut(errors) : say('ERR-ViewBenf-001', reasonOf(errors))),
      () => say('PAYEE-UNKNOWN'),
    )
    // After a refusal the list stays as it is. After any other outcome, an unknown one included,
    // it is opened anew if the customer is still here.
    if (outcome === 'refused') return
    if (outcome === 'done') {
      announceDeletion(payee)
      await say('FT-BenfView-DeleteSuccess')
    }
    if (this.#isOpen) openPayeeList()
  }

  #signOut(errors: readonly ServerError[]): void {
    // The logout waits until the report has settled.
    void reportFailure('BA-COM-ERROR', reasonOf(errors, '')).then(this.logoutCall)
  }

  #paint(payees: readonly Payee[]): void {
    this.#shown = payees
    this.rows.paint(payees)
    setShown('nomatch_row_main_div', payees.length === 0)
  }
}
