import { inUseUntil, messageText, quietly, refuse, releaseBusy, say, whileBusy } from '#core'
import { askBeforeLeaving, keepLayout } from '#morvane'
import { yesOrNo } from '../controls/yes-or-no'
import { callEnds } from './end'
import { callSteps } from './places'
import { getTokenID, callPage, isClosed, isReachable } from './service'

export type CallKind = 'ODSignODClose' | 'ChangeComm' | 'History'
const pollEvery = 60_000

function stopPoll(): void {
  clearInterval(statInterval || undefined)
  statInterval = ''
}

/** Whatever was to come next may have asked the customer to wait. */
function mayEnd(): Promise<boolean> {
  releaseBusy()
  return yesOrNo('MSG_END_CALL')
}

/** The call with an officer, for one opening of a page that holds `CallSteps`. */
export class VideoCall {
  readonly #box = document.querySelector<HTMLElement>(`#${callSteps.call} .iframebox`)!
  #caseNumber = ''
  #isStarting = false

  /** `show` puts a step in the place of whatever the page shows. From `home` the customer can call. */
  constructor(
    private readonly show: (step: string) => void,
    private readonly home: string,
  ) {}

  get isOpen(): boolean {
    return this.#box.isConnected && this.#box.hasChildNodes()
  }

  /** A success page writes the case on its button; a list has it in the button's row. */
  async start(button: Element, kind: CallKind): Promise<void> {
    if (this.#isStarting || this.isOpen) return
    if (kind === 'History' && !videoOfficeTiming)
      return void say(
        'BA_COM_INFO',
        messageText('MSG_VDI_REINI_CALL').replace('<#>', () => videochatTimeMSG),
      )
    const caseNumber = button.getAttribute('SRno') ?? button.closest('[rowno]')!.querySelector('.srID')!.textContent
    this.#isStarting = true
    const [reachable, { token, reason }] = await whileBusy(() => Promise.all([isReachable(), getTokenID(caseNumber)]))
    this.#isStarting = false
    if (!this.#box.isConnected) return
    if (!token) return void say('BA-COM-ERROR', reason || messageText('BA_GENERIC_ERROR'))
    if (!reachable) return void refuse('MSG_URL_ACTIVE')
    SRNum = this.#caseNumber = caseNumber
    pageName = kind
    this.#frame(token)
    this.#watchTicket(caseNumber)
  }

  /** Camera and microphone are released before the bank is asked anything. */
  async close(): Promise<void> {
    if (!this.isOpen) return
    stopPoll()
    this.#box.replaceChildren()
    const isDone = await whileBusy(() => isClosed(this.#caseNumber, true))
    if (!this.#box.isConnected) return
    this.show(isDone ? callSteps.completed : this.home)
  }

  /** The page's way back: out of a call it leads to where the call began. */
  async leave(leavePage: () => void): Promise<void> {
    if (!this.isOpen) leavePage()
    else if (await mayEnd()) await this.close()
  }

  #frame(token: string): void {
    const frame = Object.assign(document.createElement('iframe'), {
      id: 'iframeurl',
      title: this.#box.getAttribute('aria-label') ?? '',
      allow: 'camera;microphone;geolocation',
      src: `${callPage()}?jwtInfo=${encodeURIComponent(token)}`,
    })
    // Whatever the call's page does, it cannot put another page in the place of the bank's.
    frame.sandbox.add('allow-scripts', 'allow-same-origin', 'allow-forms', 'allow-modals', 'allow-popups')
    this.#box.replaceChildren(frame)
    inUseUntil(callEnds(frame))
    askBeforeLeaving(frame, mayEnd)
    keepLayout()
    this.show(callSteps.call)
  }

  /** The one timer that outlives its page. It ends with the ticket or the session, and touches no other page. */
  #watchTicket(caseNumber: string): void {
    const { customerno } = gCustomerContext
    const look = async (): Promise<void> => {
      if (gCustomerContext.customerno !== customerno) return stopPoll()
      if (!(await quietly(() => isClosed(caseNumber, false))) || statInterval !== poll) return
      stopPoll()
      if (!this.isOpen) return
      this.#box.replaceChildren()
      this.show(callSteps.completed)
    }
    stopPoll()
    const poll = (statInterval = setInterval(() => void look(), pollEvery))
  }
}

export interface CallOps {
  callinitiate: (button: HTMLElement, kind: CallKind) => void
  closeififrame: () => void
}
export const callOps = (call: () => VideoCall): CallOps => ({
  callinitiate: (button, kind) => void call().start(button, kind),
  closeififrame: () => void call().close(),
})
