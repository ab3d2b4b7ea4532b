import {
  Alone,
  isWeb,
  literal,
  readFailure,
  readRecord,
  type ReplyBody,
  type ReplyRecord,
  sendOperation,
  setShown,
  setText,
  signing,
} from '#core'
import type { Answer } from '#morvane'
import { byId } from '../shared/controls/parts'
import {
  type FingerprintCredential,
  isRefusal,
  leaveUnfinished,
  NewSecret,
  passOtp,
  RoadStages,
  tell,
  type Told,
  unconfirmed,
} from '../shared/credentials/kit'
import { offerSignUp } from '../shared/credentials/sign-up-offer'
import { askBank, wantsUserId } from './asking'
import type { Recognised, Recognition, RecoveryRoad } from './contract'
import { otpRules } from './otp'
import { marksId, type Places } from './places'

const toMenu = (): void => morvane.util.launchScreen('UIUX_ForgotPassword')
type StageName = 'identity' | 'questions' | 'otp' | 'secret' | 'done'

/**
 * From a customer who cannot sign in to one who can. It ends with the app starting anew.
 *
 *     recognise    the bank knows the customer, by details, card or answers, and an OTP proves their phone;
 *                  who has forgotten the user id is then sent it
 *     setPassword  a new password or MPIN, with the same proofs once more
 */
export class Recovery {
  readonly secret: NewSecret
  readonly #stages: RoadStages<StageName>
  readonly #formerUser = morvane.plugin.retrieve('USERID') ?? ''
  readonly #fields = [...byId(marksId).closest('.rolepage')!.querySelectorAll('input')]
  #proven: { readonly customer: Recognised; readonly refNo: string } | undefined
  #fingerprintSettled: (() => Promise<void>) | undefined
  #isOver = false
  #isLeaving = false
  readonly #alone = new Alone()

  constructor(
    private readonly road: RecoveryRoad,
    private readonly fingerprint: FingerprintCredential,
  ) {
    const { places } = road
    this.#stages = new RoadStages(stagesOf(places), marksId, places.title, () => this.#wipe())
    this.secret = new NewSecret({ ...road.secret, fields: { wanted: ['newmpin'], again: ['rempin'] } })
    globalThis.forgotPasswordID = 'newmpin'
    morvane.app.checkingDeviceMode()
    if (!wantsUserId()) return
    setText(places.title, literal(road.remindTitle))
    for (const id of ['userid_main_row_sec_row_div', places.secret.mark, 'pwdchanges_sec_row_div']) setShown(id, false)
    setShown('userchanges_sec_row_div', true)
  }

  showQuestions = (fetch: () => Promise<true | Told | undefined>): Promise<void> =>
    this.#alone.run(async () => {
      const found = await fetch()
      if (found === true) this.#stages.show('questions')
      else if (found && this.#stages.isOnShow) void tell(found)
    })

  showIdentity(): void {
    this.#stages.show('identity')
  }

  recognise = (byForm: () => Promise<Recognition>): Promise<void> =>
    this.#alone.run(async () => {
      const customer = await byForm()
      if (!customer || !this.#stages.isOnShow) return
      if ('code' in customer) return void tell(customer)
      if (wantsUserId() && !this.road.reminder.needsOtp) return this.#remind(customer)
      const refNo = await this.#passOtp(customer)
      if (!refNo) return
      if (wantsUserId()) return this.#remind(customer)
      this.#proven = { customer, refNo }
      this.#stages.show('secret')
    })

  setPassword = (): Promise<void> =>
    this.#alone.run(async () => {
      const proven = this.#proven
      const entry = proven && this.secret.check()
      if (!entry) return
      const name = 'ForgotPasswordUserDet'
      const body = proven.customer.reset({ password: morvane.app.getPass(entry.wanted), refNo: proven.refNo })
      this.secret.empty()
      const answer = await sendOperation({ name, reply: name, callId: 'ForgotPassCRMVal', body })
      await this.#resetPassCB(answer, entry.wanted)
    })

  /** One step back; only the first leaves. After the end there is one way out, whichever key is pressed. */
  async back(): Promise<void> {
    const { current } = this.#stages
    if (this.#isOver) await this.done()
    else if (current === 'otp') signing.giveUp()
    else if (current === 'questions') this.showIdentity()
    else if (this.#proven) await leaveUnfinished(toMenu)
    else toMenu()
  }

  async done(): Promise<void> {
    if (this.#isLeaving) return
    this.#isLeaving = true
    await this.#fingerprintSettled?.()
    this.#wipe()
    fetchCard = false
    loginMode = MPIN
    morvane.plugin.refreshPageCallback()
  }

  /** The reference of the OTP that was right. */
  async #passOtp({ mobile, emailid, ucic, user }: Recognised): Promise<string | undefined> {
    const { places, otp } = this.road
    const name = 'GenOTP'
    const answer = await passOtp({
      request: (again) => {
        morvane.plugin.store('USERID', user(again))
        return { name, reply: name, callId: name, body: { GenOTP: { mobile, emailid, ucic } } }
      },
      resend: 'rebuilt',
      opened: () => this.#stages.show('otp'),
      otp: otpRules(otp),
      say: otp.say,
      ids: { otpPanel: `${places.otp.name}_main_div`, reference: 'refno' },
    })
    if (!this.#stages.isOnShow) return undefined
    if (answer.outcome === 'done') return answer.reference
    if (answer.outcome === 'refused' && answer.leave) toMenu()
    else this.#stages.show(places.questions ? 'questions' : 'identity')
    return undefined
  }

  async #remind({ ucic, reminder }: Recognised): Promise<void> {
    const { async } = this.road.reminder
    const name = 'SelfForgotUserID'
    await this.#forgetUserIDCB(await askBank(name, { forgetUserId: { ucic }, ...reminder() }, { callId: name, async }))
  }

  async #forgetUserIDCB({ status, body }: Answer<ReplyBody>): Promise<void> {
    const { sent, notSent, leadsTo } = this.road.reminder
    if (status !== 'success') return tell({ code: 'BA_GENERIC_ERROR' }).then(toMenu)
    if (sent.includes(body?.status as string)) return this.#showDone()
    if (!(await offerSignUp(notSent))) return leadsTo === 'start' ? this.done() : toMenu()
  }

  async #resetPassCB(answer: Answer<ReplyBody>, wanted: string): Promise<void> {
    const verdict = answer.status === 'success' ? verdictIn(answer.body) : undefined
    if (!isRefusal(answer) && verdict !== 'failed') return this.#end(verdict === 'done' ? wanted : undefined)
    if (readFailure(answer.errors).code === 'USER-NOT-PRESENT')
      await offerSignUp(isWeb() ? this.road.reminder.notSent : 'ERR_SIGNUP')
    else await tell(verdict ? { code: 'BA_LOGIN_ERR_PWD_CHANGED_FAILED' } : this.secret.refusal(answer.errors))
    if (this.#stages.isOnShow) this.secret.startAnew()
  }

  /** `taken`: the new secret, where the bank has confirmed it. Without, nobody knows which one holds. */
  async #end(taken: string | undefined): Promise<void> {
    this.#proven = undefined
    if (!isWeb()) this.#fingerprintSettled = taken ? this.fingerprint.refresh(taken) : this.fingerprint.doubt()
    if (taken) return this.#showDone()
    await tell(unconfirmed[this.road.secret.kind])
    await this.done()
  }

  #showDone(): void {
    this.#isOver = true
    setText('datetime', morvane.app.generateDateTime())
    this.#stages.show('done')
  }

  #wipe(): void {
    signing.giveUp()
    this.#proven = undefined
    for (const field of this.#fields) field.value = ''
    morvane.plugin.store('USERID', this.#formerUser)
  }
}

function verdictIn(body: ReplyBody = {}): 'done' | 'failed' | undefined {
  const { subject, status } = readRecord(body.morvaneForgotPasswordResponse as ReplyRecord<ReplyBody>) ?? {}
  if (subject === 'Password Changed Successfully') return 'done'
  return status === 'failed' ? 'failed' : undefined
}

function stagesOf(places: Places): ConstructorParameters<typeof RoadStages<StageName>>[0] {
  const { identity, questions, otp, secret, done } = places
  const id = ({ name }: { name: string }): string => `${name}_main_div`
  const first = questions ? 2 : 1
  return {
    identity: { place: id(identity), mark: 0, title: 'LIT_FORGOT_MPIN' },
    questions: { place: id(questions ?? identity), mark: 1, title: 'LIT_SECURITYQUESTIONNS' },
    otp: { place: id(otp), mark: first, title: 'LIT_CONFIRM_PIN' },
    secret: { place: id(secret), mark: first + 1, title: 'LIT_UP_HDR_CHANGEPASSWORD' },
    done: { place: id(done) },
  }
}
