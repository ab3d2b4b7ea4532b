import { askStatement, literal, setShown, setText } from '#core'
import { Entries } from '../shared/controls/kit'
import { tellFailure, tellNoTransactions } from './failure'
import { byDay, type Line, linesOf, narrowed, sideOf } from './lines'
import { Questions } from './questions'
import { bankDay, keepSearch, noBound, type Search, shownDay } from './search'

/** "none": the customer has read that nothing was found, or why the bank would not look. */
export type Found = 'listed' | 'none' | 'failed' | 'dropped'

const bound = (amount: string): string => (amount === noBound ? '' : amount)
function headingOf({ account, from, to, filter }: Search): Record<string, string> {
  if (!filter) return { periodAccount: account, periodFrom: from, periodTo: to }
  return {
    id_accountNum: account,
    id_startdateAccNum: from,
    id_enddateAccNum: to,
    id_transaTypeAccNum: filter.typeName || 'N/A',
    id_nafrrativeAccNum: filter.remarks || 'N/A',
    id_minAmntAccNum: bound(filter.min),
    id_maxAmntAccNum: bound(filter.max),
  }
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
    this.entries = new Entries(container, sideOf)
    this.#questions = new Questions(area)
  }

  async find(search: Search): Promise<Found> {
    const { account, from, to, filter } = search
    keepSearch(search)
    const period = { frDt: bankDay(from), toDt: bankDay(to) }
    const answer = await this.#questions.ask(() => askStatement(account, period, filter ? 'ACC' : 'ACC1'))
    if (!answer) return 'dropped'
    if (answer.outcome === 'failed') {
      void tellFailure(answer.errors, answer.reason)
      if (answer.errors[0]?.errorCode === 'AccRestrictionFailure') return 'none'
      return 'failed'
    }
    morvane.app.storeContent('isTransactionCompleted', true)
    const wording = { account, rupee: literal('LIT_SA_ELE_RUPEE'), day: shownDay }
    const all = answer.outcome === 'listed' ? linesOf(answer.transactions, wording) : undefined
    const lines = all && filter ? narrowed(all, filter) : all
    if (!lines || (filter && !lines.length)) return (void tellNoTransactions(), 'none')
    this.head(search)
    this.entries.show(lmobile ? byDay(lines) : lines)
    this.shown = search
    return 'listed'
  }

  head(search: Search): void {
    for (const [id, text] of Object.entries(headingOf(search))) setText(id, text)
    setShown(this.area, true)
  }

  clear(): void {
    this.#questions.withdraw()
    this.shown = undefined
    setShown(this.area, false)
  }
}
