/*
 * Stamps a request node with the bank's header, in place. The three builders share one function
 * and differ only in the fields they override.
 */
import './contract'
import { provide } from '#morvane'
import type { BankRequest, MessageHeader } from './contract'

declare global {
  interface MorvaneApp extends MessageHeaderOps {}
}

const placeholder = 'SERVER_TXN_REF_NO'
const isWeb = (): boolean => morvane.plugin.deviceType() === 'WEBCONTAINER'
const channelUser = (): string => (isWeb() ? 'IBUSER' : 'MBUSER')

function stamp(node: BankRequest, changes: Partial<MessageHeader> = {}): void {
  // Later spreads win: unnamed fields of an older header survive, the standard ones are renewed,
  // and `changes` comes last. `authInfo` is replaced whole, so an override must bring each member
  // it needs.
  node.msgHdr = {
    ...node.msgHdr,
    msgId: placeholder, cnvId: placeholder, extRefId: placeholder, bizObjId: placeholder, appId: 'APP_ID', timestamp: new Date(),
    authInfo: { brnchId: '9999', usrId: channelUser() },
    ...changes,
  }
}

provide(morvane.app, {
  buildMsgHeader: (node) => stamp(node),
  buildMsgHeaderCust: (node) => stamp(node, { extRefId: morvane.app.generateEventId() }),
  buildMsgHLVUSERHeader: (node) =>
    stamp(node, { appId: 'CMS', authInfo: { usrId: 'HLVUSER', brnchId: '9999', orgnCnt: 'FOS', unqId: channelUser() } }),
  generateEventId: () => String(Date.now()),
  postGetHeader: (header) => (isWeb() ? { ...header, ip: 'X.X.X.X' } : { ...header, imei: morvane.plugin.retrieve('USERID') }),
})
