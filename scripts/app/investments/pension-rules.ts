/*
 * Declares the request and reply of the bank's NPS call and picks the link for a choice from that
 * reply. The reply's fields are all optional, and a choice without a matching entry gives
 * undefined.
 */
import type { ReplyList, ReplyRecord, ReplyText } from '#core'

export type PensionChoice = 'ENROLNPS' | 'NPSSUBCONTRIBUTION' | 'NPSSIP'
export interface PensionLink {
  readonly NPSVARIABLE?: ReplyText
  readonly NPSVALUE?: ReplyText
}

declare global {
  interface BankInterfaces {
    NPS: {
      request: { NPS: { fileName: string } }
      reply: {
        readonly NPSUrl?: ReplyList<PensionLink>
        readonly Base64?: ReplyRecord<{ readonly Base64?: ReplyText }>
      }
    }
  }
}

/** Of several links for one choice the last counts. */
export const linkFor = (links: readonly PensionLink[], choice: PensionChoice): PensionLink | undefined =>
  links.filter(({ NPSVARIABLE }) => NPSVARIABLE === choice).at(-1)
