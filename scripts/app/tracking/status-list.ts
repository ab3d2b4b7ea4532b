import { appDay, reportFailure } from '#core'
import { noteOf } from '../shared/accounts/own'
import { forCustomer } from '../shared/cases/reported-transaction'
import { showAwaited, Questions } from '../shared/controls/kit'
import { byId, paintedRows, paintList, partOf } from '../shared/controls/parts'
import { backToServices } from '../shared/service-menu/kit'
import { requestName, statusMark, statusWords } from './case-status'
import { type CaseRow, newestFirst } from './cases'
import type { Heard } from './look-ups'

const place = 'BankStmntRowtwo_main_div'

/**
 * The bank sets addresses without blanks after their commas, or with one before them; those of an amount have none.
 * What it says of a draft stands between bars.
 */
const spaced = (description: string): string =>
  description
    .replace(/\s+,/g, ',')
    .replace(/(\D),(?=\S)|,(?=[^\s\d])/g, '$1, ')
    .replaceAll('|', ' · ')

export const getout = (): void =>
  backToServices('ServiceReqStatus', { onPhone: 'UIUX_ServiceRequestMenu', toSearch: false })

/** The list of requests on any of the three status pages. */
export class StatusList {
  readonly #root = byId(place)
  readonly #questions = new Questions(place)

  constructor(private readonly lookUp: () => Promise<Heard>) {}

  get lines(): HTMLElement[] {
    return paintedRows(this.#root)
  }

  /** Answers the requests of this list's kind once they are painted; nothing if there was no list to paint. */
  async fetch(): Promise<readonly CaseRow[] | undefined> {
    showAwaited(place, 'waiting')
    const heard = await this.#questions.askBeside(this.lookUp)
    if (heard?.kind === 'rows') {
      this.#show(heard.rows)
      return heard.rows
    }
    if (!heard) return undefined
    showAwaited(place, heard.kind === 'none' ? 'empty' : 'failed')
    if (heard.kind === 'refused') void reportFailure('BA_COM_ERROR', heard.reason)
    return undefined
  }

  #show(rows: readonly CaseRow[]): void {
    const listed = newestFirst(rows.filter(({ sts }) => sts))
    paintList(
      partOf(this.#root, '[data-container]').dataset.container!,
      listed.map((row) => ({
        ...row,
        ctgry: requestName(row.ctgry),
        sts: statusWords(row.sts),
        opnDt: appDay(row.opnDt),
        description: forCustomer(spaced(row.description)),
        account: [row.account, noteOf(row.account)].filter(Boolean).join(' · '),
      })),
    )
    for (const [at, line] of this.lines.entries())
      partOf(line, '[id^="images_"]').className = statusMark(listed[at]?.sts ?? '')
    showAwaited(place, listed.length ? 'ready' : 'empty')
  }
}
