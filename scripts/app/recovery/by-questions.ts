/*
 * Recognises a customer by two secret questions, in two trips to the bank. The first checks the
 * ids, fetches the questions and puts them in the page; the second sends the answers. Between them
 * `#asked` remembers for whom the questions were fetched, and the answers cannot go out without
 * it. Questions, labels and inputs belong together by position. A customer who is recognised
 * carries the answers along for the reset.
 */
import {
  isWeb,
  readList,
  readRecord,
  readText,
  type ReplyBody,
  type ReplyList,
  type ReplyRecord,
  type ReplyText,
  setText,
  whileBusy,
} from '#core'
import type { Answer } from '#morvane'
import { inputOf, typedIn } from '../shared/controls/parts'
import { bankingTerms, refusal, refuseAt, type Told } from '../shared/credentials/kit'
import { askBank, fraudBlock, needsUserId, termsMissing, whyNotTheirs, userInForm, usualKeys } from './asking'
import type { Recognised, Recognition, RecoveryRoad } from './contract'
import { otpTexts } from './otp'
import { questionPlaces } from './places'
import { secretRules } from './secret-rules'

/**
 * Web and phone differ twice: on a phone the OTP check goes bare and the reminder needs no OTP, on
 * the web neither holds.
 */
export const byQuestions = (): RecoveryRoad => ({
  places: questionPlaces(lmobile),
  remindTitle: 'LIT_MRV_LITCODE_9',
  otp: {
    replyId: 'IntraTransfer_Res',
    isBare: !isWeb(),
    say: {
      ...otpTexts(),
      tooShort: { code: 'BA_FGTPWD_ENTEROTP' },
    },
  },
  secret: secretRules(),
  reminder: { sent: ['True'], notSent: 'POPMSG_ID_417', leadsTo: 'start', async: false, needsOtp: isWeb() },
})

/**
 * Kept from the moment the questions are shown, so a customer id edited afterwards does not change
 * whose answers are sent.
 */
interface Asked {
  readonly ucic: string
  readonly userid: string
  /** The ids of the two questions on show. */
  readonly questions: readonly ReplyText[]
}
const answerIds = ['ans1', 'ans2']

/** The customer id, on the web the user id; then two of the questions that this customer once answered. */
export class QuestionsForm {
  readonly terms = bankingTerms('Checkbx')
  /**
   * The inputs are looked up once, when the form is made, so they must be in the page by then.
   */
  readonly #answers = answerIds.map(inputOf)
  #asked: Asked | undefined

  /** True: the questions stand in the page. */
  validateUser = (): Promise<true | Told | undefined> =>
    whileBusy(async () => {
      // An empty text stands for the user id that a web customer is asking for; `whyNotTheirs`
      // lets it pass.
      const [userid, ucic] = [userInForm(''), typedIn('custid')]
      return (await whyNotTheirs(userid, ucic)) ?? this.#validateUserSecq(ucic, userid)
    })

  /** The answers go as typed: what the bank has stored may hold blanks. */
  submitSecurityQuestion = async (): Promise<Recognition> => {
    const asked = this.#asked
    if (!asked) return undefined
    if (!morvane.app.performValidation(answerIds)) return refuseAt(answerIds, refusal('POPMSG_ID_43'))
    // Pairs by position: question ids 7 and 12 go with the values of `ans1` and `ans2`. There are
    // two inputs and two questions are kept, so the assertion holds.
    const answers = asked.questions.map((Question, at) => ({ Question, Answer: this.#answers[at]!.value }))
    const request = { tbKorbUserQuestions: answers, ucic: asked.ucic }
    const answer = await askBank('ValidateSecretAnswer', request, { callId: 'validateanswer', async: true })
    // The owner is put together before the verdict is read and is dropped if the bank says no.
    return validateSecAnsCB(answer, ownerOf(asked, answers))
  }

  async #validateUserSecq(ucic: string, userid: string): Promise<true | Told | undefined> {
    const ids = [...(needsUserId() ? ['userid'] : []), 'custid']
    const isAgreed = this.terms.check(termsMissing)
    if (!morvane.app.performValidation(ids)) return refuseAt(ids, refusal('POPMSG_ID_237', 'BA_COM_ERROR'))
    if (!isAgreed) return undefined
    const request = { ForgotPassword: { ucic, type: 'SQ', userid }, ...fraudBlock(usualKeys, { ucicId: ucic, userid }) }
    const answer = await askBank('getSecQueForPass', request, { callId: 'getquestion', async: true })
    // The customer may have left while the bank was answering. If the first input is no longer in
    // the document, the reply is dropped without a word.
    return this.#answers[0]!.isConnected ? this.#getQuestionCB(answer, ucic, userid) : undefined
  }

  #getQuestionCB({ status, body }: Answer<ReplyBody>, ucic: string, userid: string): true | Told {
    if (status === 'failure') return refusal(isWeb() ? 'POPMSG_ID_436' : 'POPMSG_ID_437', 'BA_COM_ERROR')
    if (status !== 'success') return { code: 'SI_VIEW_GENERIC_ERROR' }
    // Entries without an id or a text are removed before the cut to two, so they take no place: if
    // the first of three is blank, the second and third are shown.
    const questions = readList(body?.tbKorbUserQuestion as ReplyList<Record<'id' | 'Question', ReplyText>>)
      .map(({ id, Question }) => ({ id, question: readText(Question) }))
      .filter(({ id, question }) => readText(id) && question)
      .slice(0, 2)
    if (questions.length < 2) return { code: 'NO_SECURITY_QUESTIONS' }
    this.#asked = { ucic, userid, questions: questions.map(({ id }) => id) }
    for (const [at, { question }] of questions.entries()) {
      // "WHAT IS YOUR PET" becomes "What is your pet". Labels count from 1, positions from 0.
      setText(`que${at + 1}`, question.charAt(0) + question.slice(1).toLowerCase())
      // Clears what was typed for earlier questions, which would otherwise be sent as the answer
      // to these.
      this.#answers[at]!.value = ''
    }
    return true
  }
}

function validateSecAnsCB({ status, body }: Answer<ReplyBody>, owner: Recognised): Recognition {
  const verdict = readRecord(body?.SecretAnswer as ReplyRecord<{ ValidateAnswer?: unknown }>)
  // A failed call, a missing verdict and a wrong answer all end in the same refusal.
  return status === 'success' && verdict?.ValidateAnswer === true ? owner : refusal('POPMSG_ID_438')
}

function ownerOf({ ucic, userid }: Asked, userQuestion: readonly object[]): Recognised {
  const asking = (): object => fraudBlock([...usualKeys, 'Eventid'], { ucicId: ucic, userid })
  return {
    ucic,
    mobile: '',
    emailid: '',
    // On the web a repeated request goes out under the customer id instead of the user id; a phone
    // keeps its device id both times.
    user: (again) => (again && isWeb() ? ucic : userid),
    reminder: asking,
    reset: ({ password, refNo }) => ({
      UserResetPass: { customerId: ucic, userId: userid, userQuestion, password, type: 'SQ', refNo },
      ...asking(),
    }),
  }
}
