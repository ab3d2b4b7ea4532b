import { Alone, isWeb, readText, type ReplyText, sendOperation, setShown, setText, signing, whileBusy } from '#core'
import { byId, typedIn } from '../shared/controls/parts'
import {
  leaveUnfinished,
  NewSecret,
  passOtp,
  questionCount,
  QuestionRound,
  RoadStages,
  tell,
  type Told,
} from '../shared/credentials/kit'
import { isRefusal } from '../shared/credentials/tell'
import { checkBinding, recordBinding } from './binding'
import type { Recognised, SignUpRoad } from './contract'
import { creationCall } from './creation'
import { forgetSim, otpCall, otpTexts, signedUpBefore, tellDestination, whyNoOtp } from './otp'
import { marksId, stageIds, type StageName } from './places'
import { secretRules } from './secret-rules'
import { whyNotFree } from './user-id'

export const LaunchLogin = (): void => morvane.util.launchScreen('UIUX_LOGIN')

/**
 * From a customer without digital banking to one who can sign in. What is done stays done: after a failure the same
 * button repeats only what is still open.
 *
 *     recognise    the bank knows the customer, by details or by card
 *     answer       three security questions
 *     confirm      an OTP; a phone then asks whether it may be bound
 *     create       user id and password, or an MPIN; a phone is then bound
 */
export class SignUp {
  readonly round: QuestionRound
  readonly #stages: RoadStages<StageName>
  readonly #secret: NewSecret
  readonly #identity: HTMLElement
  readonly #formerUser = morvane.plugin.retrieve('USERID') ?? ''
  #customer: Recognised | undefined
  /** Whose answers the questions hold. */
  #answering = ''
  /** Of the OTP that was right. */
  #reference = ''
  /** The OTP was right, and a phone may be bound: only then can a user be created. */
  #isAdmitted = false
  #isCreated = false
  readonly #alone = new Alone()

  constructor(readonly road: SignUpRoad) {
    const { places } = road
    const ids = stageIds(places, lmobile)
    const stages = {
      identity: { place: ids.identity, mark: 0, title: 'LIT_SIGN_UP' },
      questions: { place: ids.questions, mark: 1, title: 'LIT_SECURITYQUESTIONNS' },
      summary: { place: ids.summary, mark: 1, title: 'LIT_SECURITYQUESTIONNS' },
      otp: { place: ids.otp, mark: 2, title: 'LIT_CONFIRM_PIN' },
      secret: { place: ids.secret, mark: 3, title: 'LIT_MRV_LITCODE_22' },
      done: { place: ids.done, mark: 4, title: 'LIT_SIGN_UP' },
    }
    this.#stages = new RoadStages(stages, marksId, places.title, () => this.#wipe())
    this.#identity = byId(ids.identity)
    this.round = new QuestionRound({ ...places, letters: 'lower', missing: road.answerMissing })
    this.#secret = new NewSecret(secretRules(lmobile ? 'mpin' : 'password', places))
    morvane.plugin.store('channel', road.channel)
    forgetFlags()
    forgetSim()
  }

  recognise = (byForm: () => Promise<Recognised | Told | undefined>): Promise<void> =>
    this.#alone.run(async () => {
      // An OTP proves the customer for whom it was sent: nobody takes their place on this visit.
      if (this.#customer) return
      const found = await byForm()
      if (!this.#stages.isOnShow) return forgetFlags()
      if (!found) return
      if ('code' in found) return void tell(found)
      this.#customer = found
      this.#stages.show('questions')
      if (found.customerId === this.#answering) return
      this.#answering = found.customerId
      this.round.empty()
      void this.round.start()
    })

  async answer(): Promise<void> {
    await this.round.next()
    if (this.round.given.length < questionCount) return
    for (const [at, { desc, answer }] of this.round.given.entries()) {
      setText(`security_confrim_q${at + 1}`, desc)
      setText(`security_confrim_a${at + 1}`, answer)
    }
    this.#stages.show('summary')
  }

  confirm = (): Promise<void> =>
    this.#alone.run(async () => {
      const customer = this.#customer
      if (!customer || this.round.given.length < questionCount) return
      if (!this.#reference && !(await this.#passOtp(customer))) return
      const phone = isWeb() ? 'free' : await checkBinding(customer, this.road.tellsSim)
      if (phone === 'no') return LaunchLogin()
      this.#isAdmitted = phone === 'free'
      this.#stages.show(this.#isAdmitted ? 'secret' : 'summary')
    })

  create = (): Promise<void> =>
    this.#alone.run(async () => {
      const customer = this.#customer
      if (!customer || !this.#isAdmitted) return
      if (!this.#isCreated && !(await this.#createUser(customer))) return
      if (!isWeb() && !(await recordBinding(customer))) return
      recordFlags(customer)
      setText('dateTime', morvane.app.generateDateTime())
      this.#stages.show('done')
      this.#forget()
    })

  /** One step back; only the first leaves. Behind the right OTP there is nothing left to correct. */
  async back(): Promise<void> {
    const { current } = this.#stages
    if (current === 'otp') signing.giveUp()
    else if (this.#reference) await leaveUnfinished(LaunchLogin)
    else if (!this.#customer) LaunchLogin()
    else if (this.round.back()) this.#stages.show('questions')
    else {
      this.#customer = undefined
      this.#stages.show('identity')
    }
  }

  async #passOtp(customer: Recognised): Promise<boolean> {
    const { places, resent } = this.road
    morvane.plugin.store('USERID', customer.customerId)
    const answer = await passOtp({
      request: () => {
        forgetSim()
        return otpCall(customer, this.round.given)
      },
      resend: 'rebuilt',
      withoutReference: whyNoOtp,
      opened: () => this.#stages.show('otp'),
      otp: { replyId: 'IntraTransfer_Res', passes: ['True', 'P'], sent: tellDestination },
      say: otpTexts(resent),
      ids: { otpPanel: stageIds(places, lmobile).otp, reference: places.reference, countdown: 'seconds' },
    })
    if (!this.#stages.isOnShow) return false
    if (answer.outcome === 'done') this.#reference = answer.reference
    else if (answer.outcome === 'refused' && answer.code === signedUpBefore) LaunchLogin()
    else this.#stages.show('summary')
    return answer.outcome === 'done'
  }

  async #createUser(customer: Recognised): Promise<boolean> {
    const userId = lmobile ? morvane.plugin.deviceId() : typedIn(this.road.places.userId)
    const fault = lmobile ? undefined : await whileBusy(() => whyNotFree(userId))
    if (fault) {
      if (this.#stages.isOnShow) this.#secret.lacksSome()
      return this.#refuse(fault.text ? { ...fault, field: this.road.places.userId } : fault)
    }
    const entry = this.#stages.isOnShow && this.#secret.check()
    if (!entry) return false
    const call = creationCall(this.road, customer, { userId, secret: entry.wanted, reference: this.#reference })
    this.#secret.empty()
    const answer = await sendOperation(call)
    if (isRefusal(answer)) return this.#refuse(this.#secret.refusal(answer.errors))
    // What fingerprint login signs in with may be the MPIN of whoever had this phone before.
    if (!isWeb()) clearFingerprint()
    const notice = answer.status === 'success' ? readText(answer.body?.accessGrant as ReplyText) : undefined
    if (notice === '') return this.#created(customer)
    await tell(notice ? { code: 'QGMMID_QUERY_INFO', words: notice } : { code: 'SIGNUP_UNKNOWN' })
    LaunchLogin()
    return false
  }

  #created(customer: Recognised): true {
    this.#isCreated = true
    if (lmobile) {
      setShown('new_secret_card', false)
      setShown('secret_is_set', true)
    }
    if (isIOS) recordFlags(customer)
    return true
  }

  async #refuse(told: Told): Promise<false> {
    await tell(told)
    if (this.#stages.isOnShow) this.#focusUserId()
    return false
  }

  /** A phone has none to type. */
  #focusUserId(): void {
    const { userId, mpin } = this.road.places
    byId(lmobile ? mpin[0]! : userId).focus()
  }

  #forget(): void {
    this.#customer = undefined
    this.#answering = ''
    this.#reference = ''
    this.#isAdmitted = false
    this.round.forget()
    for (const field of this.#identity.querySelectorAll('input')) field.value = ''
    forgetSim()
    for (const at of [1, 2, 3]) setText(`security_confrim_a${at}`, '')
    forgetFlags()
  }

  #wipe(): void {
    signing.giveUp()
    this.#forget()
    morvane.plugin.store('USERID', this.#formerUser)
  }
}

const forgetFlags = (): void =>
  void Object.assign(gCustomerContext, { ucic: '', isMFIEnabled: '', isIBEnabled: '', isMBEnabled: '' })

/** Which channels the customer may use. Only the bank's record of this very customer tells; a card does not. */
function recordFlags({ customerId }: Recognised): void {
  const { ucic, isMFIEnabled, isIBEnabled, isMBEnabled } = gCustomerContext
  if (ucic === customerId) morvane.app.saveMFIDetails?.(ucic, isMFIEnabled, isIBEnabled, isMBEnabled)
}

function clearFingerprint(): void {
  fptdeletion = true
  morvane.app.regdeleteSqliteFPTtable()
}
