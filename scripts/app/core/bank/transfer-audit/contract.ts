/*
 * Types the audit call and its callback, and adds both to `MorvaneApp`.
 */
import type { ServerCallback } from '#morvane'
import type { TransferAudit } from './record'

interface TransferAuditOps {
  transferAuditLog: (record: TransferAudit) => void
  transferAuditLog_cb: ServerCallback
}
declare global {
  interface MorvaneApp extends TransferAuditOps {}
}
