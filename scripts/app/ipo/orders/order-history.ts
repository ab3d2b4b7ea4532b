/*
 * Searches a customer's orders by period and lets one be viewed, changed or withdrawn. `search`
 * checks the typed period and keeps it in `#days`; `fetch` asks the bank for that period and hands
 * the lines to `#show`, which stores and paints them. The row actions find their order by its
 * position in the stored lines, then leave the work to `OrderActions`. A withdrawal ends in a new
 * fetch when the order is gone or may be.
 */
import { appDay, bankTime, messageText, readTypedDay, replaceContent, rowOf, say, setShown } from '#core'
import { ask } from '#morvane'
import { format } from 'date-fns'
import {
  type Days,
  monthsBeforeRunningOn,
  paintList,
  Period,
  Questions,
  showAwaited,
  Stages,
} from '../../shared/controls/kit'
import { inputOf } from '../../shared/controls/parts'
import { wentWell } from '../../shared/orders/kit'
import { toMenu } from '../doors'
import { shownCutOff } from '../figures'
import { OrderActions } from './order-actions'
import { showOrder, showStatus } from './order-view'
import { type OrderLine, readLines, readOrder } from './orders'

const list = 'beneficiarylistrow_main_div'
const stages = { list: { place: 'benlist_row_main_div' }, order: { place: 'beneficiarydetails_main_div' } }

/** The period that the customer comes back to from the phone's statement, else the last six months. */
function firstPeriod(today: Date): Days {
  // Both days must be readable: if either is missing, the pair is dropped for the default period.
  const [from, to] = [globalThis.backstartdate, globalThis.backenddate].map((day) => readTypedDay(day ?? ''))
  return globalThis.lmobhistoryback && from && to ? { from, to } : { from: monthsBeforeRunningOn(today, 6), to: today }
}

/** The orders of a period. The web shows one of them in this page, the phone in a page of its own. */
export class OrderHistory {
  /**
   * Month 11 is December, so the last day allowed is 31-12-9999 and a period may end after today.
   */
  readonly #period = new Period('daterange_row_main_div', { today: bankTime(), latest: new Date(9999, 11, 31) })
  readonly #questions = new Questions(list)
  readonly #actions = new OrderActions(list)
  readonly #stages = new Stages(stages, 'ipoSteps')
  #days = firstPeriod(bankTime())
  #lines: readonly OrderLine[] = []

  constructor() {
    this.#period.set(this.#days)
    // The flag serves one return only. Field initialisers run before this body, so `firstPeriod`
    // has already read it; clearing it any earlier would lose the customer's period.
    globalThis.lmobhistoryback = false
  }

  search(): void {
    const days = this.#period.check()
    // A result with a `kind` is no period: the last good one stays in `#days` and nothing is
    // fetched.
    if ('kind' in days) return
    this.#days = days
    // These hold the fields' text, not dates.
    Object.assign(globalThis, {
      orderstartdate: inputOf('OH_startdate').value,
      orderenddate: inputOf('OH_enddate').value,
    })
    void this.fetch()
  }

  async fetch(): Promise<void> {
    // The request carries day, month, year: 5 March 2024 goes out as 05-03-2024.
    const [SartDate, EndDate] = [format(this.#days.from, 'dd-MM-yyyy'), format(this.#days.to, 'dd-MM-yyyy')]
    const request = { custid: gCustomerContext.customerno, SartDate, EndDate }
    showAwaited(list, 'waiting')
    setShown('ordernote_row_main_div', false)
    const answer = await this.#questions.askBeside(() =>
      ask('IPOOrderHistorylist', request, { async: true, paint: true }),
    )
    if (!answer) return
    // Undefined both for a failed answer and for a success without `OrderDtls`; the status below
    // tells the two apart to choose the message. An empty list that was found goes to `#show`
    // instead.
    const found = wentWell(answer) ? answer.body?.OrderDtls : undefined
    if (found !== undefined) return this.#show(readLines(found))
    showAwaited(list, 'failed')
    if (answer.status === 'success') await say('BA_COM_ERROR', messageText('IPOPOPMSG_ID_01'))
    else await say('ERR-AddBenf-001', messageText('POPMSG_ID_323'))
  }

  async view(row: Element): Promise<void> {
    const { ApplicationId } = this.#lines[rowOf(row)]!
    const presp = await this.#actions.details(ApplicationId, 'Y')
    if (!presp) return
    globalThis.AppNo = ApplicationId
    if (lmobile) {
      replaceContent('orderHisData', { status: 'success', presp })
      return morvane.util.launchScreen('UIUX_OrderHistoryStatement')
    }
    // `details` returns only a reply that `readOrder` could read, so the assertion holds.
    showOrder(ApplicationId, readOrder(presp)!)
    this.#stages.show('order')
  }

  change(row: Element): void {
    const { ApplicationId, Status } = this.#lines[rowOf(row)]!
    void this.#actions.ipoorder_historydetailsmodify(ApplicationId, Status)
  }

  withdraw(row: Element): void {
    const { ApplicationId: applicationId, DpName: issue, Status: status } = this.#lines[rowOf(row)]!
    void this.#actions.withdraw({ applicationId, issue, status }, () => void this.fetch())
  }

  back(): void {
    if (this.#stages.current === 'order') this.#stages.show('list')
    else toMenu()
  }

  #show(lines: readonly OrderLine[]): void {
    // The lines are kept as read, and in the order painted, because `view`, `change` and
    // `withdraw` index them by row. The formatted dates go only into the copies for the page.
    this.#lines = lines
    paintList(
      'orders',
      lines.map((line) => ({
        ...line,
        ApplicationDate: appDay(line.ApplicationDate),
        CutOffTime: shownCutOff(line.CutOffTime),
      })),
    )
    // Statuses are set after `paintList`, since they go to elements numbered by row.
    for (const [row, { Status }] of lines.entries()) showStatus(`OrderDtlsList__Status_${row}`, Status)
    showAwaited(list, lines.length ? 'ready' : 'empty')
    setShown('ordernote_row_main_div', lines.length > 0)
  }
}
