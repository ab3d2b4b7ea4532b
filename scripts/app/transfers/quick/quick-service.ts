/*
 * Asks the bank which quick transfers it takes now and turns the answer into notices. The same
 * question serves two moments: noticeOnShow judges a reply for the page as it opens, and
 * verifyQFTAvail asks again for one mode. A service counts as open when its entry is exactly
 * 'True', so a missing entry reads as closed.
 */
import { messageText, readRecord, reasonOf, type ReplyRecord, type ReplyText } from '#core'
import { ask } from '#morvane'
import type { Notice } from '../../shared/orders/kit'
import type { PayeeKind } from '../../shared/payees/kit'
import type { QuickMode } from '../../shared/transfers/kit'
import { isInHoursOrAgreed } from '../../shared/transfers/working-hours'

/** Whether the bank takes quick transfers just now, and up to which amount. */
export type QuickStatus = Readonly<Record<string, ReplyText>>
declare global {
  interface BankInterfaces {
    QFTStatus: { request: object; reply: { readonly status?: ReplyRecord<QuickStatus> } }
  }
}

const modes: Readonly<Record<QuickMode, { service: string; label: string; text: string }>> = {
  NEFT: { service: 'neftRtgsScheduler', label: 'NEFT', text: 'POPMSG_ID_280' },
  IMPSP2A: { service: 'IMPS', label: 'IMPS P2A', text: 'POPMSG_ID_279' },
  IMPSMMID: { service: 'IMPSMMID', label: 'IMPS MMID', text: 'POPMSG_ID_278' },
}
export const quickModes = Object.keys(modes) as QuickMode[]

const wholeService = {
  same: { service: 'IntraTransfer', text: 'POPMSG_ID_401' },
  other: { service: 'other', text: 'POPMSG_ID_276' },
} as const

const isClosed = (status: QuickStatus, { service }: { readonly service: string }): boolean => status[service] !== 'True'
const info = (text: string): Notice => ({ code: 'BA_COM_INFO', text })

export async function askQuickStatus(): Promise<{ readonly known?: QuickStatus | undefined; readonly reason: string }> {
  const { status, errors, body } = await ask('QFTStatus', {}, { async: true })
  // A failed request leaves known undefined. The opening page then carries on, while
  // verifyQFTAvail turns it into an error that shows the reason.
  return { known: status === 'success' ? readRecord(body?.status) : undefined, reason: reasonOf(errors) }
}

/** What the customer reads before they type anything. */
export function noticeOnShow(status: QuickStatus, kind: PayeeKind): (Notice & { readonly leave?: true }) | undefined {
  // The whole service is judged first: if it is closed the customer has to leave, and its modes no
  // longer matter.
  if (isClosed(status, wholeService[kind])) return { ...info(wholeService[kind].text), leave: true }
  const closed = kind === 'other' ? Object.values(modes).filter((mode) => isClosed(status, mode)) : []
  // With NEFT and IMPSMMID closed, for example, the detail reads 'NEFT, IMPS MMID'.
  return closed.length ? { ...info('POPMSG_ID_277'), detail: closed.map(({ label }) => label).join(', ') } : undefined
}

/** A mode may have been closed while the customer typed. */
export async function verifyQFTAvail(mode: QuickMode): Promise<Notice | undefined> {
  if (gOffline) return undefined
  const { known, reason } = await askQuickStatus()
  if (!known) return { code: 'BA_COM_ERROR', detail: reason }
  return isClosed(known, modes[mode]) ? info(modes[mode].text) : undefined
}

export const NEFTWorkingHours = (): Promise<boolean> => isInHoursOrAgreed(messageText('POPMSG_ID_81'))
