import type { MessageCallback } from '../../messages/contract'
import type { ServerCallback } from '../contract'

export interface AuditRecord {
  readonly action: string
  readonly startTime: string | null
  readonly endTime: string
  readonly field1?: string
  readonly field2?: string
  readonly field3?: string
  readonly field4?: string
  readonly field5?: string
}

interface AuditOps {
  auditLog: (
    action: string,
    startTime: string | null,
    endTime: string,
    field1?: string,
    field2?: string,
    field3?: string,
    field4?: string,
    field5?: string,
  ) => void
  persistAuditLog: (body: string) => void
  persistauditlogCB: ServerCallback
  /** Closes the signed-in time and uploads the log. */
  clearAuditDetails: () => void
  sendLog: (text: string) => void
}
interface LogOps {
  tokenelement: string
  auditLog: (record: AuditRecord) => void
  appendAuditLog: (record: string) => void
  persistAuditLog: () => void
  initLog: (level: string) => void
  debug: (type: string, message: string) => void
  displayFatalLogMsgCB: MessageCallback
  callSendLog: () => void
  postSendLogcallback: ServerCallback
}
interface LogFlags {
  gfatal: boolean
  gerror: boolean
  gwarning: boolean
  ginfo: boolean
  gdebug: boolean
}

declare global {
  interface MorvaneServer extends AuditOps {}
  interface MorvaneUtil extends LogOps, LogFlags {}
}
