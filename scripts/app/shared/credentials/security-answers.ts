import { Alone, readFailure, sendOperation, setShown } from '#core'
import { byId, whenGone } from '../controls/parts'
import { questionCount, questionOps, QuestionRound } from './question-round'
import { tell } from './tell'

const places = { question: 'user_question', answer: 'user_question_answer' }

/** The customer who is signed in sets three security answers anew. Its page part is `SecurityAnswersForm`. */
export class SecurityAnswers {
  readonly round = new QuestionRound({ ...places, letters: 'upper', missing: 'POPMSG_ID_237' })
  readonly #alone = new Alone()

  /** `saved`: the customer has read that the bank has them. The form stands at its beginning again. */
  constructor(private readonly saved: () => void) {
    whenGone(byId(places.answer), () => this.round.forget())
  }

  async start(): Promise<void> {
    await this.round.start()
    this.#showButtons()
  }

  async next(): Promise<void> {
    if (!this.#isAtLast) await this.round.next()
    this.#showButtons()
  }

  /** To the question before; from the first the customer leaves. */
  back(leave: () => void): void {
    if (!this.round.back()) return leave()
    this.#showButtons()
  }

  startAnew(): void {
    this.round.startAnew()
    this.#showButtons()
  }

  /** Saving twice does no harm, so whatever goes wrong, the last question stays for another try. */
  save = (): Promise<void> => this.#alone.run(() => this.#save())

  async #save(): Promise<void> {
    const last = this.#isAtLast && this.round.current()
    if (!last) return
    const form = byId(places.answer)
    const SecretQuestion = [...this.round.given, last].map(({ val, desc, answer }) => ({
      ucic: gCustomerContext.customerno,
      quesDesc: desc,
      question: val,
      answer,
    }))
    const name = 'SetUserSecretAnswerCustom'
    const call = { name, reply: name, callId: name, paint: true, async: false, body: { SecretQuestion } }
    const { status, errors, body } = await sendOperation(call)
    const { code, reason } = readFailure(errors)
    if (status !== 'success' || body?.SecurityQuesStatus !== 'success')
      return void tell(
        status === 'failure' && code ? { code: 'BA_COM_ERROR', words: reason } : { code: 'ANSWERS_UNKNOWN' },
      )
    if (form.isConnected) this.startAnew()
    await tell({ code: 'BA_RATEUS_INFO_SUCCESSFULLY_SUBMITTED', title: 'LIT_SECURITY_ANSWER' })
    if (form.isConnected) this.saved()
  }

  get #isAtLast(): boolean {
    return this.round.given.length === questionCount - 1
  }

  #showButtons(): void {
    setShown('secquestion_navbar_ul', !this.#isAtLast)
    setShown('secquestion_save_navbar_ul', this.#isAtLast)
  }
}

type AnswerOps = ReturnType<typeof questionOps> & { nextQuestion: () => void; saveSecurityAnswers: () => void }
/** What `SecurityAnswersForm` calls; for the table of its screen. */
export const securityAnswerOps = (answers: () => SecurityAnswers): AnswerOps => ({
  ...questionOps(() => answers().round),
  getsecurityQuestsDb: () => void answers().start(),
  nextQuestion: () => void answers().next(),
  saveSecurityAnswers: () => void answers().save(),
})
