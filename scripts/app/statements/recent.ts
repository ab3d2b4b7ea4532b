/*
 * Keeps a list of an account's latest transactions that folds open and shut. Opening shows the
 * list waiting at once, then asks for a statement without dates and fills the list from the
 * answer. Closing withdraws the question that may still be under way.
 */
import { appDay, askStatement, literal, messageText, setShown } from '#core'
import { tellFailure } from '../shared/accounts/no-customer'
import { Entries, Questions } from '../shared/controls/kit'
import { settleListed } from './in-doubt'
import { type Line, linesOf, sideOf } from './lines'

const list = 'gridrecenttransrowlist_main_div'

/** The latest transactions, which unfold below the phone's account. */
export class Recent {
  readonly entries = new Entries<Line>('container_list_3', sideOf)
  readonly #questions = new Questions(list)
  #isOpen = false

  constructor(readonly account: string) {}

  toggle(): void {
    if (this.#isOpen) this.close()
    else void this.open()
  }

  async open(): Promise<void> {
    const { account } = this
    this.entries.wait()
    this.#mark(true)
    const answer = await this.#questions.askBeside(() => askStatement(account, {}, 'SUM', { paint: true }))
    // Without an answer nothing more is painted, and the list is left as it stands.
    if (!answer) return
    // No transactions is a proper answer: the list stays open and empty, while a failure folds it
    // before the customer is told.
    if (answer.outcome === 'none') return this.entries.show([])
    if (answer.outcome !== 'listed') {
      this.close()
      return tellFailure(answer.errors, answer.reason || messageText('POPMSG_ID_291'))
    }
    const lines = linesOf(answer.transactions, { account, rupee: literal('LIT_SA_ELE_RUPEE'), day: appDay })
    settleListed(lines, account)
    this.entries.show(lines)
  }

  close(): void {
    this.#questions.withdraw()
    this.#mark(false)
  }

  /**
   * The one place that changes #isOpen, so the flag that toggle reads, the list's visibility and
   * the opener's aria-expanded stay in step.
   */
  #mark(isOpen: boolean): void {
    this.#isOpen = isOpen
    setShown(list, isOpen)
    const opener = document.getElementById('gridrecenttransrow_main_div')
    opener?.classList.toggle('open', isOpen)
    opener?.setAttribute('aria-expanded', String(isOpen))
  }
}
