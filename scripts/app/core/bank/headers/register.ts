/*
 * Stamps the bank's header on requests and collects what is known of the device. The header
 * builders all end in `stamp`, which writes into the request itself. On the phone the device
 * address arrives by callback in the global `MobileIp`, where `postGetHeader` picks it up; on the
 * web the plugin is not asked.
 */
import './contract'
import { provide } from '#morvane'
import { answeredBy, isWeb } from '../../page/device'
import { refuse } from '../../page/messages/kit'
import { identify } from './browser'
import type { BankRequest, MessageHeader } from './contract'
import { eventNumber, eventTime } from './event'

const placeholder = 'SERVER_TXN_REF_NO'
const channelUser = (): string => (isWeb() ? 'IBUSER' : 'MBUSER')

function stamp(node: BankRequest, changes: Partial<MessageHeader> = {}): void {
  // `changes` come last and replace whole fields: an `authInfo` given there drops the default
  // branch and user instead of merging with them.
  node.msgHdr = {
    ...node.msgHdr,
    msgId: placeholder,
    cnvId: placeholder,
    extRefId: placeholder,
    bizObjId: placeholder,
    appId: 'APP_ID',
    timestamp: new Date(Date.now()),
    authInfo: { brnchId: '9999', usrId: channelUser() },
    ...changes,
  }
}

const screensWithoutData = ['UIUX_PaymentsRecharge', 'UIUX_LOGIN']

provide(morvane.app, {
  buildMsgHeader: (node) => stamp(node),
  buildMsgHeaderCust: (node) => stamp(node, { extRefId: morvane.app.generateEventId() }),
  buildMsgHLVUSERHeader: (node) =>
    stamp(node, {
      appId: 'CMS',
      authInfo: { usrId: 'HLVUSER', brnchId: '9999', orgnCnt: 'FOS', unqId: channelUser() },
    }),
  buildDocMsgHeader: (node) => morvane.app.buildMsgHeader(node),
  postBuildData: () => {
    const { scrinterfaceData, scrid } = morvane.data
    // Only the first interface's data is looked at. An empty record is neither stamped nor
    // refused; the refusal is for a screen with no record at all, unless it is listed above.
    const [node] = Object.values(scrinterfaceData ?? {}) as (BankRequest | undefined)[]
    if (node && Object.keys(node).length) stamp(node, { authInfo: { flag: 'false' } })
    else if (!node && !screensWithoutData.includes(scrid)) void refuse('POPMSG_ID_364')
  },
  generateEventId: () => eventNumber(),
  buildDateReq: (record) => Object.assign(record ?? ({} as NonNullable<typeof record>), { tranDate: eventTime() }),

  postGetHeader: (header) => {
    if (isWeb()) return Object.assign(header, { ip: 'X.X.X.X' }, identify(navigator))
    getAndriodIP()
    // While no address is known, `Object.assign` skips the `undefined` and adds no `ip` field.
    return Object.assign(header, MobileIp && { ip: MobileIp }, { imei: morvane.plugin.retrieve('USERID') })
  },
  // An answer without `ip` clears the address learnt before, while a failure leaves it.
  IPSuccess: ({ ip }) => {
    globalThis.MobileIp = ip
  },
  IPFailure: () => {},
})

globalThis.MobileIp = undefined
/** The answer comes later: each request carries the address that an earlier one has learnt. */
globalThis.getAndriodIP = () => morvane.plugin.getIP({ ...answeredBy('IPSuccess', 'IPFailure'), vapt: true })
