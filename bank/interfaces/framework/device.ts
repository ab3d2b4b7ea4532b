import type { Interface } from '../../bank'
import { Refusal } from '../../wire'

interface MailRequest {
  readonly morvaneMailRequest: { readonly emailid: string }
}

/**
 * What the bank does for a device: it sends mail, knows which devices are active, and has the pages that one may lack.
 */
export const device: Record<string, Interface> = {
  // The bank writes the text itself: in the words of a request anybody could write in its name.
  morvaneMailRequest: ({ morvaneMailRequest: { emailid } }: MailRequest, { bank, customer: { userId, name } }) => {
    bank.send({ kind: 'mail', user: userId, to: emailid, text: `halvern writes to you on behalf of ${name}` })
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
