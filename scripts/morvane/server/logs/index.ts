import './contract'
import { provide } from '../../names/provide'
import {
  appendAuditLog,
  auditLogSent,
  clearAuditDetails,
  keepRecord,
  partSign,
  postAuditLog,
  uploadLog,
} from './audit-log'
import { callSendLog, debug, initLog, sendLog } from './client-log'

provide(morvane.server, {
  auditLog: (action, startTime, endTime, field1, field2, field3, field4, field5) =>
    morvane.util.auditLog({ action, startTime, endTime, field1, field2, field3, field4, field5 }),
  persistAuditLog: postAuditLog,
  persistauditlogCB: auditLogSent,
  clearAuditDetails,
  sendLog,
})
provide(morvane.util, {
  tokenelement: partSign,
  gfatal: false,
  gerror: false,
  gwarning: false,
  ginfo: false,
  gdebug: false,
  auditLog: keepRecord,
  appendAuditLog,
  persistAuditLog: uploadLog,
  initLog,
  debug,
  callSendLog,
  postSendLogcallback: () => {},
  displayFatalLogMsgCB: (answer) => {
    if (answer === true) morvane.util.callSendLog()
  },
})
