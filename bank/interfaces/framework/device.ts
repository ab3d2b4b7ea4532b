import type { Interface } from '../../bank'
import { Refusal } from '../../wire'

interface MailRequest {
  readonly morvaneMailRequest: { readonly emailid: string; readonly subject: string; readonly body: string }
}

/**
 * What the bank does for a device: it sends mail, knows which devices are active, and has the pages that one may lack.
 */
export const device: Record<string, Interface> = {
  morvaneMailRequest: ({ morvaneMailRequest: { emailid, subject, body } }: MailRequest, { bank, customer }) => {
    bank.send({ kind: 'mail', user: customer?.userId ?? '', to: emailid, text: `${subject}: ${body}` })
    return {}
  },
  deviceStatus: (_body, { customer }) => ({ findDeviceStatus_Res: { activeStatus: customer ? 'Y' : 'N' } }),
  morvaneOTAFileDownloadReq: ({
    morvaneOTAFileDownloadReq: { fileName },
  }: {
    morvaneOTAFileDownloadReq: { fileName: string }
  }) => {
    throw new Refusal('OTA-NO-FILE', `The sandbox bank has no page ${fileName}`)
  },
}
