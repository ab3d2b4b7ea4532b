/*
 * Runs one order for cheque books, from the opening of the page until the request road takes over.
 * Choosing an account starts a lookup of the leaves, and its promise is kept. Submitting waits for
 * that promise, checks that the account's product carries cheques, and then hands the road what
 * stands in the fields.
 */
import {
  type AccountRecord,
  askList,
  literal,
  messageText,
  productCode,
  readRecord,
  reasonOf,
  type ReplyRecord,
  say,
  setText,
  whileBusy,
} from '#core'
import { ask, showFieldError } from '#morvane'
import { Picker, Questions } from '../../shared/controls/kit'
import { typedIn } from '../../shared/controls/parts'
import { shownAddress } from '../../shared/details/address'
import { RequestRoad } from '../../shared/requests/kit'
import { type LeafTable, leavesFor } from './book-records'
import { bookRules } from './book-rules'

declare global {
  interface BankInterfaces {
    DynamicChequeLeaves_Req: {
      request: { dynamicChequeLeaveRequest: { msgBdy: { UCIC: string } } }
      reply: { readonly dynamicChequeLeaveRep?: ReplyRecord<LeafTable> }
    }
  }
}

const leavesField = 'CBR_noOfChequeLeaves'
const productsWithoutCheques = ['1027', '1040', '1043']

/** One opening of the order for cheque books. */
export class BookForm {
  /**
   * The assignment keeps the lookup for submit to wait on, and hands the same promise back to the
   * road.
   */
  readonly road = new RequestRoad(bookRules, (account) => (this.#awaited = this.#follow(account)))
  readonly dispatch = new Picker<{ readonly DispFlag: string; readonly val: string }>('CBR_DispatchFlag')
  readonly #leaves = new Questions(leavesField)
  readonly #product = new Questions('CBR_AccountNo')
  /** The leaves that its books have, of the chosen account: nobody goes on without them. */
  #awaited = Promise.resolve()
  readonly #button = document.querySelector<HTMLButtonElement>('#element_button_3')!

  async open(): Promise<void> {
    const byPost = { DispFlag: literal('LIT_MAIL_TO_ADDRESS'), val: 'C' }
    // This is the one entry of the list and it is chosen at once, so the order has its dispatch
    // flag 'C' without any action by the customer.
    this.dispatch.show([byPost])
    this.dispatch.choose(byPost)
    setText('CBR_Address', shownAddress())
    await this.road.open()
  }

  async submit(): Promise<void> {
    await whileBusy(() => this.#awaited)
    const account = this.road.accounts?.chosen
    // Looked at after the wait, because the page may have left the form meanwhile. Without an
    // account the product check is skipped and the road proceeds, so that the rules can report the
    // missing account.
    if (!this.road.view.isAt('form') || (account && !(await this.#carriesCheques(account)))) return
    await this.road.proceed({
      branch: account?.brnchId ?? '',
      dispatch: this.dispatch.chosen?.val ?? '',
      books: typedIn('CBR_noOfChequeBook'),
      leaves: typedIn(leavesField),
    })
  }

  async #follow(account: AccountRecord | undefined): Promise<void> {
    // What was found for the previous account goes first. If the button were not enabled again,
    // one account without cheques would block the accounts chosen after it.
    this.#product.withdraw()
    this.#button.disabled = false
    morvane.data.setElemValue(leavesField, '')
    showFieldError(leavesField, '')
    if (!account) return this.#leaves.withdraw()
    const request = { dynamicChequeLeaveRequest: { msgBdy: { UCIC: gCustomerContext.customerno } } }
    const answer = await this.#leaves.askBeside(() =>
      ask('DynamicChequeLeaves_Req', request, { reply: 'DynamicChequeLeaves_Res', async: true }),
    )
    // Without an answer the leaves stay empty, and the rules ask for them once an account is
    // chosen.
    if (!answer) return
    const table = readRecord(answer.body?.dynamicChequeLeaveRep)
    // Both the call and the table inside it have to report success before the leaves are filled
    // in.
    if (answer.status !== 'success' || table?.status !== 'success') await say('BA-COM-ERROR', reasonOf(answer.errors))
    else morvane.data.setElemValue(leavesField, leavesFor(account.acctTp, table))
  }

  /** If not, or if nobody knows, the customer has been told. */
  async #carriesCheques(account: AccountRecord): Promise<boolean> {
    const product = productCode(account)
    const answer = await this.#product.ask(() => askList('get_CasaProdDetails', [product]))
    if (!answer) return false
    // The listed products count as 'N' whatever the bank answers; for others the first row
    // decides. No row gives no mark, which is unclear and not a no.
    const mark = productsWithoutCheques.includes(product) ? 'N' : answer.rows[0]?.TEMP3
    if (mark === 'Y') return true
    // A plain 'N' disables the button until #follow runs again. An unclear mark leaves it enabled,
    // so the customer can try once more.
    this.#button.disabled = mark === 'N'
    const unclear = answer.status === 'success' ? 'BA_GENERIC_ERROR' : 'POPMSG_ID_152'
    await say('BA_COM_ERROR', messageText(mark === 'N' ? 'POPMSG_ID_104' : unclear))
    return false
  }
}
