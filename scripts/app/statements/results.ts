import { appDay, askStatement, bankDay, formatPaise, literal, setShown } from '#core'
import type { StatementAnswer } from '../core/bank/statement-request/contract'
import { tellFailure } from '../shared/accounts/no-customer'
import { Entries, Questions, writeLines } from '../shared/controls/kit'
import { settleListed } from './in-doubt'
import { boundsOf, byDay, type Line, linesOf, narrowed, sideOf } from './lines'
import { keepSearch, type Search } from './search'

/** "none": the bank gives nothing for this account. "failed" is worth another try. */
type Found = 'listed' | 'none' | 'failed' | 'dropped'

/** The period, and the filters that the customer has set. */
function headingOf({ account, from, to, filter }: Search): Record<string, string> {
  if (!filter) return { periodAccount: account, periodFrom: from, periodTo: to }
  const { low, high } = boundsOf(filter)
  const hasBounds = low > 0 || high < Infinity
  return {
    id_accountNum: account,
    id_startdateAccNum: from,
    id_enddateAccNum: to,
    id_transaTypeAccNum: filter.typeName,
    id_nafrrativeAccNum: filter.remarks,
    id_minAmntAccNum: hasBounds ? `₹${formatPaise(low)} – ` : '',
    id_maxAmntAccNum: high < Infinity ? `₹${formatPaise(high)}` : hasBounds ? literal('LIT_NO_LIMIT') : '',
  }
}

type Look = Exclude<StatementAnswer, { outcome: 'listed' }> | { readonly outcome: 'listed'; readonly lines: Line[] }
const slice = 500
/** Lets the page answer a finger before the work goes on. */
export const pause = (): Promise<void> => new Promise((resolve) => setTimeout(resolve))

/** Asks the bank, and works through its answer a slice at a time: a long one would keep a slow phone deaf. */
async function look({ account, from, to, filter }: Search): Promise<Look> {
  const answer = await askStatement(account, { frDt: bankDay(from), toDt: bankDay(to) }, filter ? 'ACC' : 'ACC1')
  if (answer.outcome !== 'listed') return answer
  const wording = { account, rupee: literal('LIT_SA_ELE_RUPEE'), day: appDay }
  const lines: Line[] = []
  for (let at = 0; at < answer.transactions.length; at += slice) {
    await pause()
    const more = linesOf(answer.transactions.slice(at, at + slice), wording)
    lines.push(...(filter ? narrowed(more, filter) : more))
  }
  await pause()
  return { outcome: 'listed', lines }
}

/** The transactions of a period under the heading of the search that found them. */
export class Results {
  readonly entries: Entries<Line>
  readonly #questions: Questions
  /** The search whose transactions are on show. */
  shown: Search | undefined

  constructor(
    container: string,
    readonly area: string,
  ) {
    this.entries = new Entries<Line>(container, sideOf)
    this.#questions = new Questions(area)
  }

  async find(search: Search): Promise<Found> {
    keepSearch(search)
    const question = (): Promise<Look> => look(search)
    // The web's list says itself that it waits; the phone's appears with its answer.
    const answer = await (lmobile ? this.#questions.ask(question) : this.#questions.askBeside(question))
    if (!answer) return 'dropped'
    if (answer.outcome === 'failed') {
      void tellFailure(answer.errors, answer.reason)
      return answer.errors[0]?.errorCode === 'AccRestrictionFailure' ? 'none' : 'failed'
    }
    morvane.app.storeContent('isTransactionCompleted', true)
    const lines = answer.outcome === 'none' ? [] : answer.lines
    settleListed(lines, search.account)
    this.head(search)
    this.entries.show(lmobile ? byDay(lines) : lines)
    this.shown = search
    return 'listed'
  }

  head(search: Search): void {
    writeLines(headingOf(search))
  }

  clear(): void {
    this.#questions.withdraw()
    this.shown = undefined
    setShown(this.area, false)
  }
}
