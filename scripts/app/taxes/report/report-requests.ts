/*
 * Sends the two requests about GST payments, the list and its download, for one account and span
 * of days. Both convert the days with bankDay and take the customer from the session. The answers
 * are returned unjudged, so the caller must check their status and content.
 */
import { bankDay, mailAddress, withHeader } from '#core'
import { type Answer, ask } from '#morvane'
import type { Span } from '../../shared/statements/span'

export type Answered<Name extends keyof BankInterfaces> = Answer<BankInterfaces[Name]['reply']>

export function GetGSTReport({ account, from, to }: Span): Promise<Answered<'GetGSTReport_Req'>> {
  const msgBdy = { acctId: account, frDt: bankDay(from), toDt: bankDay(to), custId: gCustomerContext.customerno }
  // The list names its reply explicitly, while the download below passes no reply name.
  const options = { reply: 'GetGSTReport_Res', callId: 'ACC1', async: false }
  return ask('GetGSTReport_Req', { getDigiAccountStatementRequest: withHeader({ msgBdy }) }, options)
}

export function downloadReport(
  { account, from, to }: Span,
  fileType: string,
): Promise<Answered<'DownloadGSTPaymentsReports'>> {
  const { customerno, name } = gCustomerContext
  const msgBdy = {
    frDt: bankDay(from),
    toDt: bankDay(to),
    acctId: account,
    custId: customerno,
    customerId: customerno,
    customerName: name,
    avlBal: '',
    customerEmail: mailAddress(),
  }
  const body = { RequestJson: { fileType, reportType: 'N' }, getDigiAccountStatementRequest: withHeader({ msgBdy }) }
  return ask('DownloadGSTPaymentsReports', body, { callId: 'DownloadReport', async: true })
}
