/*
 * Fetches the transfer limits for minors and shows them in a panel. The request hands its answer
 * to the callback, which keeps the rows in the content store; the display step reads them back
 * from there, so it depends on the store and not on the answer itself.
 */
import './contract'
import { closePanel, openPanel, provide } from '#morvane'
import { replaceContent } from '../../page/content-store/kit'
import { rowsOf } from '../../bank/lov/kit'
import { messageText, say } from '../../page/messages/kit'

const panel = 'minorlimits_row_main_div'

provide(morvane.app, {
  loadMinorTxnLimits: () =>
    morvane.lov.prepareLOVrequestC(
      'getMinorTxnLimits',
      morvane.app.minorTxnLimitsCB,
      'Y|com.brontel.halvern.consumer|BANK',
    ),
  minorTxnLimitsCB: (_callId, _interface, status, _errors, body) => {
    const rows = rowsOf(body) ?? []
    if (status !== 'success') return void say('BA_COM_ERROR', messageText('POPMSG_ID_293'))
    // A successful answer whose body yields no rows has its own message, and the rows stored
    // earlier stay as they are.
    if (!rows.length) return void say('ERR_TXNLMTS')
    replaceContent('RES_MINORLMTS', rows)
    morvane.app.minorLimitsDisplay()
  },
  minorLimitsDisplay: () => {
    const rows = morvane.app.retrieveContent('RES_MINORLMTS')
    if (rows) {
      morvane.data.scrdata.minor = rows.map((row) => ({
        txnType: row.TXN_TYPE,
        minLmt: row.TXN_MIN_LMT,
        maxLmtPerTxn: row.TXN_MAX_LMT,
        maxLmtPerDay: row.DAILY_LMT,
      }))
      morvane.data.loadData('TxnLimits')
    }
    // The title may be absent, for instance after an earlier opening has removed it, hence the
    // optional call.
    document.getElementById('fgp_transLmts_table_title_div')?.remove()
    openPanel(panel)
  },
  backToTransferMenu: () => closePanel(panel),
})
