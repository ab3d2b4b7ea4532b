import { format } from 'date-fns'
import { askTable, foundNothing, messageText, readRecord, reasonOf, replaceContent, say, setShown } from '#core'
import { writeDay } from '#morvane'
import { noteOn } from '../shared/accounts/own'
import { Picker } from '../shared/controls/kit'
import type { ScheduledQuestion } from './contract'
import { scheduledLines } from './lines'
import { ScheduledList } from './scheduled-list'
import { SearchForm } from './search-form'

const results = 'TransferhistoryRow_main_div'
const types = [{ val: 'RTGS' }] as const
const convertTxnDt = (day: Date): string => format(day, 'dd-MM-yyyy')

/** The search for transfers that the bank kept until the clearing opened. */
export class ScheduledSearch {
  readonly form = new SearchForm(
    (account) => ({ acctId: account.acctId, note: noteOn(account) }),
    () => void this.viewTransferScheduledHistory(),
  )
  readonly type = new Picker<{ readonly val: string }>('TH_BenfName')
  readonly #list = lmobile ? undefined : new ScheduledList()

  constructor() {
    this.type.show(types)
    this.type.choose(types[0])
  }

  take(picker: Picker<object>, row: Element): void {
    picker.take(row)
    this.changed()
  }

  changed(): void {
    this.form.questions.withdraw()
    setShown(results, false)
  }

  /** A search that failed is told as one, on the phone too: it says nothing of what is scheduled. */
  async viewTransferScheduledHistory(): Promise<void> {
    this.changed()
    const search = this.form.check()
    if (!search) return
    const question = (write: (day: Date) => string): ScheduledQuestion => ({
      FromAcc: search.account.number,
      FromDate: write(search.from),
      toDate: write(search.to),
      txnType: this.type.chosen!.val,
    })
    const options = { callId: 'search', async: true, paint: true }
    const answer = await this.form.questions.ask(() =>
      askTable('txnEnquiryResp', 'SchedulerEnquiry', { txnEnqReq: question(convertTxnDt) }, options),
    )
    if (!answer) return
    const { status, errors, body: presp } = answer
    if (status === 'failure' && errors.length) return void say('BA_COM_ERROR', reasonOf(errors))
    const hasListed = Boolean(readRecord(presp?.txnEnquiryResp)) || foundNothing(errors)
    if (status !== 'success' || !presp || !hasListed) return void say('BA_COM_INFORM', messageText('POPMSG_ID_291'))
    if (!this.#list) {
      replaceContent('schedulerHisData', { SearchHistoryDtls: question(writeDay), status, presp })
      return morvane.app.common_launchscreen('UIUX_ScheduledTransHisMob')
    }
    this.#list.show(scheduledLines(presp))
    setShown(results, true)
    document.getElementById('thscroll1')?.focus()
  }
}
