/*
 * Turns the statement line of a clicked link into `transobj` and opens the screen that reports it.
 * With a tab the details come from the loaded list, without one from the link's own attributes.
 * Credits are stopped before any screen opens.
 */
import './contract'
import { provide } from '#morvane'
import { isWeb } from '../../page/device'
import { formatPaise, readPaise } from '../../page/formats/money'
import { say } from '../../page/messages/kit'
import { rowOf } from '../../page/elements/elements'
import type { Transaction } from '../../bank/statement-request/contract'
import type { ReportedTransaction, StatementTab } from './contract'

function fromAttributes(link: Element): ReportedTransaction {
  const of = (name: string): string => link.getAttribute(name) ?? ''
  return {
    AccNum: of('attAC'),
    RefNum: of('attref'),
    transamt: `Rs.${of('attamt')}`,
    transtype: of('attType').toUpperCase(),
    transdate: of('attDate'),
    narration: of('description'),
  }
}

function fromList(link: Element, tab: StatementTab): ReportedTransaction {
  const { data } = morvane
  // `two` and `SA` share one list, `three` and `CA` the other.
  const node = tab === 'two' || tab === 'SA' ? 'account' : 'accountCA'
  const row = rowOf(link)
  // A list or row that is not there gives an empty line, and its amount then reads as that of 0
  // paise.
  const line = (data.scrdata[node] as readonly Transaction[] | undefined)?.[row] ?? {}
  const shown = (field: string): string => data.getElemValue(`${node}__${field}${data.recSeperator}${row}`)
  // Off mobile, these three come from the page's elements; the amount, date and narration below
  // come from the list either way.
  const [AccNum = '', RefNum = '', type = ''] = lmobile
    ? [line.accountId, line.instrumentNumber, line.creditDebitIndicator]
    : [
        document.getElementById(`accid${tab}`)?.textContent?.trim(),
        shown('instrumentNumber'),
        shown('creditDebitIndicator'),
      ]
  return {
    AccNum,
    RefNum,
    transtype: type.toUpperCase(),
    transamt: `Rs.${formatPaise(readPaise(line.transactionAmount) ?? 0)}`,
    transdate: line.bookingDateTime ?? '',
    narration: line.description ?? '',
  }
}

provide(morvane.app, {
  repTransaction: (link, tab) => {
    window.event?.preventDefault()
    transobj = tab ? fromList(link, tab) : fromAttributes(link)
    // Both sources put the type in capitals, so `cr` is refused as well.
    if (transobj.transtype === 'CR') return void say('ERR_REP_TXN_CR')
    const { app } = morvane
    if (!isWeb()) return app.common_launchscreen('UIUX_ReportTransaction')
    // Stored before the launch; `two`, `three` or no tab clears what an earlier report left.
    app.storeContent('DASHBOARDMENUCALLED', tab === 'SA' || tab === 'CA' ? tab : '')
    app.customScreenLaunch('', 'Front', 'UIUX_ReportTransaction')
  },
})
