import { callHook, closePanel, isWayOut, openPanel } from '#morvane'
import { readVerdict } from '../../bank/replies'
import { passesMandateGate } from '../../customer/mandate-gate/kit'
import { whileBusy } from '../../page/busy/kit'
import { receiptStamp } from '../../page/formats/stamps'
import { messageText, reportFailure, say } from '../../page/messages/kit'
import { setShown, setText } from '../../page/elements/elements'
import { signing, signOff, type SignOffAnswer, type SignOffRules, tellUnknown, usualFactor } from '../../sign-off/kit'
import { changeStoredCard, fetchCards, forgetCards } from './fetch'
import { isFulfilled, watchForChange } from './late-change'
import type { CardStatusReply, LockIds, LockRules, LockStage, LockWish } from './lock-contract'
import { cardStatusRequest, withOtpRequest } from './status-request'

const own = { code: 'BA_COM_ERROR' }
/** While the OTP is asked for the card is as it was: whatever goes wrong is said, and the customer may try again. */
const texts = {
  tooShort: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_242' },
  refusedRequest: { 'OTP-SERVICE_FAILED': { code: 'BA_COM_ERROR', text: 'POPMSG_ID_215' }, other: own },
} as const satisfies SignOffRules['say']

/** What is seen at each step; the rest of the panel is hidden. */
const stages = ({
  questionRow,
  questionBar,
  offers,
  otpEntry,
  otpBar,
  mpinEntry,
  mpinBar,
  result,
  resultBar,
}: LockIds): Record<LockStage, readonly string[]> => ({
  question: [questionRow, questionBar],
  'offer otp': [questionRow, offers.otp],
  'offer mpin': [questionRow, offers.mpin],
  'offer face': [questionRow, offers.face],
  // Where no factor was offered, this is the first that the customer sees.
  otp: [...(lmobile ? [] : [questionRow]), otpEntry, otpBar],
  mpin: [mpinEntry, mpinBar],
  done: [result, resultBar],
})

const usualQuestion = (locks: boolean): string => messageText(locks ? 'POPMSG_ID_325' : 'POPMSG_ID_326')

/** One change of a card's lock, from the moved switch to its end. */
class LockChange {
  #stage: LockStage = 'question'
  #panel: HTMLElement | null = null
  readonly #listening = new AbortController()

  constructor(
    readonly wish: LockWish,
    readonly rules: LockRules,
  ) {}

  /** The page can be replaced beneath its panel. Whatever shows the cards then is told by `cardsChanged`. */
  get #isOpen(): boolean {
    return this.#panel?.isConnected === true
  }

  async ask(): Promise<void> {
    const { wish, rules } = this
    morvane.app.storeContent('SUBMITTYPE', wish.locks ? 'T' : 'U')
    if (!rules.gated || (await passesMandateGate('Debit_Card_Temp_Block_Unblock_Self', wish.account, 'BA-COM-INFO')))
      this.#open()
    else this.#turnBack()
  }

  #open(): void {
    const { ids, question = usualQuestion } = this.rules
    this.#panel = document.getElementById(ids.panel)
    setText(ids.question, question(this.wish.locks))
    this.#show('question')
    openPanel(ids.panel)
    this.#panel?.addEventListener('click', (event) => isWayOut(event) && this.leave(), {
      capture: true,
      signal: this.#listening.signal,
    })
    // The switch was the answer: nobody is asked once more.
    this.goOn()
  }

  goOn(): void {
    const { offersFactor = () => lmobile } = this.rules
    if (offersFactor()) this.#show(`offer ${usualFactor()}`)
    else void this.sign()
  }

  async sign(): Promise<void> {
    const answer = await signOff(this.#signOffRules())
    if (answer.outcome === 'done') await this.#changed(answer.body)
    else if (answer.outcome === 'unknown') await tellUnknown(answer.reason, 'CARD-LOCK').then(() => this.#findOut())
    else if (mustLeave(answer)) this.leave()
  }

  #signOffRules(): SignOffRules {
    const { wish, rules } = this
    const { refusedRequest, ...say } = rules.say ?? {}
    return {
      request: () => {
        const body = withOtpRequest(cardStatusRequest(wish.account, wish.card, wish.locks ? 'T' : 'U'))
        morvane.app.storeContent('OTPLREQ', JSON.stringify(body))
        return { name: 'updateCMSCardStatus_Req', reply: 'updateCMSCardStatus_Res', callId: 'server', body }
      },
      resend: 'same',
      carried: true,
      otp: { replyId: 'resetCMSPin_Res' },
      proof: { replyId: 'updateCMSCardStatus_Res', service: 'updateCMSCardStatus', ...rules.proof?.() },
      opened: (factor) => this.#show(factor === 'mpin' ? 'mpin' : 'otp'),
      ids: { otpPanel: rules.ids.otpEntry, mpinPanel: rules.ids.mpinEntry, ...rules.entryIds },
      say: {
        ...texts,
        ...say,
        refusedRequest: { ...texts.refusedRequest, ...refusedRequest },
      },
    }
  }

  async #changed({ updateCMSCardStatusResponse: reply }: CardStatusReply): Promise<void> {
    const { result, code, reason } = readVerdict(reply)
    if (result === 'error' && (code || reason)) {
      await reportFailure('BA_COM_ERROR', reason)
      return this.leave()
    }
    if (result !== 'ok') return tellUnknown(reason, 'CARD-LOCK').then(() => this.#findOut())
    changeStoredCard(this.wish.card, { stsRsn: this.wish.locks ? 'DC' : 'NM' })
    const { ids } = this.rules
    const news = this.wish.locks ? 'POPMSG_ID_45' : 'POPMSG_ID_53'
    const message = messageText(news)
    morvane.app.storeContent('isTransactionCompleted', true)
    morvane.app.storeContent('SUBMITTYPE', null)
    morvane.app.storeContent('msg', message)
    // From here on no way out of the panel puts the switch back.
    this.#stage = 'done'
    await this.#fetch()
    if (!this.#isOpen) {
      callHook('cardsChanged')
      return void say(news)
    }
    setText(ids.message, message)
    setText(ids.time, receiptStamp())
    this.#show('done')
  }

  /** Nobody knows whether the card was changed: its switch shows what the bank says now, or is not shown. */
  async #findOut(): Promise<void> {
    forgetCards()
    await this.#fetch()
    if (!this.#isOpen) return void callHook('cardsChanged')
    this.#close()
    this.rules.finished()
  }

  async #fetch(): Promise<void> {
    if ((await whileBusy(fetchCards)) !== 'signed out') watchForChange(this.wish)
  }

  /** The switch shows what the bank last said of the card: an earlier change may have been carried out meanwhile. */
  #turnBack(): void {
    this.rules.turn(isFulfilled(this.wish) === this.wish.locks)
  }

  /** OK at the end; before it, the card stays as it is and its switch goes back. */
  leave(): void {
    if (!this.#isOpen) return
    this.#close()
    if (this.#stage === 'done') return this.rules.finished()
    signing.giveUp()
    this.#turnBack()
  }

  #close(): void {
    this.#panel = null
    this.#listening.abort()
    closePanel(this.rules.ids.panel)
  }

  #show(stage: LockStage): void {
    const all = stages(this.rules.ids)
    this.#stage = stage
    for (const id of new Set(Object.values(all).flat())) setShown(id, all[stage].includes(id))
  }
}

const mustLeave = (answer: SignOffAnswer): boolean => answer.outcome === 'refused' && answer.leave

let current: LockChange | undefined

/**
 * The lock of a debit card, for every screen that shows one. Its switch calls `begin`; the buttons of the panel call
 * the rest, and `signing.confirm` and `signing.resend` while the customer types.
 */
export const cardLock = {
  begin: (wish: LockWish, rules: LockRules): void => {
    current?.leave()
    current = new LockChange(wish, rules)
    void current.ask()
  },
  /** Continue, where an OTP could not be sent. */
  goOn: (): void => current?.goOn(),
  /** The factor that was offered. */
  sign: (): void => void current?.sign(),
  /** Cancel, and OK at the end. */
  leave: (): void => current?.leave(),
} as const
