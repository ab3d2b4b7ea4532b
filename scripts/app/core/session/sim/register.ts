/*
 * Asks an Android phone for its SIM cards and keeps the answer in globals, which the matching of a
 * message to a card reads later. The request names successCB and failureCB as the receivers of the
 * answer; until one of them has run, the flag stays false.
 */
import './contract'
import { provide } from '#morvane'
import { replaceContent } from '../../page/content-store/kit'
import { answeredBy } from '../../page/device'
import type { SimReply } from './contract'

Object.assign(globalThis, {
  sid1: undefined,
  simId1: undefined,
  sid2: '',
  simId2: '',
  regSimSubid: undefined,
  simbindingflag: false,
  isSimPresent: false,
  fromLogin: false,
})

/**
 * The order counts: successCB unpacks the values by position.
 */
const simFields = [
  'SIM1-Subscription ID',
  'SIM1-ID',
  'SIM2-Subscription ID',
  'SIM2-ID',
] as const satisfies readonly (keyof SimReply)[]

/** The phone may put another app in front for its answer: that is no leaving of the page. */
function askPhone(action: string, success: string, failure: string): void {
  morvane.plugin.nativeServiceExt({ action, ...answeredBy(success, failure) })
  // oxlint-disable-next-line unicorn/prefer-add-event-listener
  window.onbeforeunload = null
}

provide(morvane.app, {
  simbinding: () => {
    if (morvane.plugin.deviceType() === 'ANDROID') morvane.app.SimID()
  },
  SimID: () => askPhone('simDeatils', 'successCB', 'failureCB'),
  successCB: (reply) => {
    // A reply with none of the four fields leaves the stored reply and the globals as they were.
    if (!simFields.some((name) => name in reply)) return
    replaceContent('simDeatils', reply)
    const [subscription1, id1, subscription2, id2] = simFields.map((name) => reply[name])
    Object.assign(globalThis, { sid1: subscription1, simId1: id1 || '', sid2: subscription2, simId2: id2 || '' })
    // Must follow the assignment, as it reads the new globals. Subscriptions 0 and 0 without ids
    // give false; one id beside them is enough for true.
    simbindingflag = [sid1, sid2].some((subscription) => String(subscription) !== '0') || Boolean(simId1 || simId2)
  },
  failureCB: () => {
    simbindingflag = false
  },
  getCamera: () => askPhone('getCamera', 'cameraAnswered', 'cameraAnswered'),
  cameraAnswered: () => {},
})
