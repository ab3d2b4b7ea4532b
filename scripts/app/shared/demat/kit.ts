import type { ServerCallback } from '#morvane'
import {
  foundNothing,
  messageText,
  openScreen,
  publish,
  readList,
  readText,
  reasonOf,
  releaseBusy,
  type ReplyList,
  type ReplyText,
  say,
} from '#core'

export { mayOpen } from './gate'

/** A demat account that is registered for public offers. `DpId` is empty where the client id alone names it. */
export type Demat = Readonly<Record<'AccNumber' | 'DpName' | 'NickName' | 'RegDate' | 'DpId' | 'ClientId', string>>
export interface DematReply {
  readonly BenefDetails?: ReplyList<{ readonly [Field in keyof Demat]?: ReplyText }>
}

declare global {
  interface PublishedKeys {
    BENEF: Demat[]
    BeneficiaryLength: number
  }
}

export const readDemats = (reply: DematReply | null | undefined): Demat[] =>
  readList(reply?.BenefDetails).map((row) => ({
    AccNumber: readText(row.AccNumber),
    DpName: readText(row.DpName),
    NickName: readText(row.NickName),
    RegDate: readText(row.RegDate),
    DpId: readText(row.DpId),
    ClientId: readText(row.ClientId),
  }))

export function keepDemats(demats: Demat[]): void {
  publish({ BENEF: demats, ...(demats.length && { BeneficiaryLength: demats.length + 1 }) })
}

/** Takes the answer of `IPOApply` and opens the application. A failure that finds nothing says "none is registered". */
export const openApplication =
  (noneRegistered: string): ServerCallback =>
  (_callId, _interface, status, errors, body) => {
    releaseBusy()
    if (foundNothing(errors)) return void say('BA_COM_ERROR', messageText(noneRegistered))
    if (status !== 'success') return void say('BA_COM_ERROR', reasonOf(errors))
    keepDemats(readDemats(body))
    openScreen('UIUX_IPOApply', 'IPO')
  }
