/*
 * Sends the audit record of a transfer to the bank; the callback ignores the answer.
 */
import './contract'
import { provide } from '#morvane'
import { callBank } from '../call-bank'
import { withHeader } from '../headers/kit'
import { auditedFields } from './record'

provide(morvane.app, {
  transferAuditLog: (record) => {
    // Only the audited fields are sent, in their listed order; others on `record` stay behind.
    const TransferHistory = withHeader(Object.fromEntries(auditedFields.map((field) => [field, record[field]])))
    morvane.data.scrinterfaceData = { ...TransferHistory }
    const request = { TransferHistory }
    callBank('TransferAuditlogService_Req', request, morvane.app.transferAuditLog_cb, {
      reply: 'TransferAuditlogService_Res',
      callId: '123',
      paint: true,
    })
  },
  transferAuditLog_cb: () => {},
})
