import { literal } from '#core'
import { composeMail, composeSms, labelled } from '../shared/sharing/kit'
import type { Details } from './contract'

const disclaimer = [
  'This message and its attachments are for the addressee alone and were sent from Halvern.',
  'It may hold legally privileged and confidential information, which may not be made public.',
  'Anyone else is forbidden to spread, use, review, distribute, print or copy it.',
  'If it has reached you by an error of communication, please return it to the sender by reply and delete it.',
  'E-mail over the internet is not necessarily secure.',
  'Halvern takes no responsibility for changes made to this message after it was sent.',
  'Halvern may monitor e-mail for business and operational purposes.',
].join(' ')

const lines = ({ name, account, ifsc, mmid, branchCode, branchName, mobile }: Details): string =>
  [
    labelled('LIT_CUSTOMERNAME', name),
    labelled('LIT_ACCOUNT_NUMBER', account),
    labelled('LIT_IFSC_CODE', ifsc),
    labelled('LIT_MMID', mmid),
    branchCode && labelled('LIT_BRANCHCODE', branchCode),
    branchName && labelled('LIT_BRANCH_NAME', branchName),
    labelled('LIT_PHONENUMBER', mobile),
  ]
    .filter(Boolean)
    .join('\n')

export const bySms = (details: Details): void => composeSms(lines(details))

export function byMail(details: Details): void {
  const paragraphs = [
    'Hi,',
    'Please find below my account details required for fund transfer.',
    lines(details),
    `\n${literal('LIT_REGARDS')}\n${details.name}`,
    `DISCLAIMER NOTE: ${disclaimer}`,
  ]
  composeMail(`My IMPS MMID Info - ${details.name}`, paragraphs.join('\n\n'), { senderMailId: ' ' })
}
