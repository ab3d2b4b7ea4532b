/*
 * Recognises a customer by customer id, date of birth and mobile number, with the user id where
 * the form asks for it. The user id is first looked up against the customer id; then the fields
 * are checked and the bank is asked. What was entered is kept in a `Details` and reused by the
 * reminder and the reset, so later typing does not alter them.
 */
import { isWeb, readFailure, type ReplyBody, whileBusy } from '#core'
import type { Answer } from '#morvane'
import { typedIn } from '../shared/controls/parts'
import { bankingTerms, birthDayIn, inWords, MobileRule, refusal, refuseAt } from '../shared/credentials/kit'
import { askBank, fraudBlock, needsUserId, termsMissing, whyNotTheirs, userInForm, usualKeys } from './asking'
import type { Recognised, Recognition, RecoveryRoad } from './contract'
import { notSent, otpTexts } from './otp'
import { detailsPlaces } from './places'
import { secretRules } from './secret-rules'

export const byDetails = (): RecoveryRoad => ({
  places: detailsPlaces(lmobile),
  remindTitle: 'LIT_MRV_LITCODE_7',
  otp: { say: otpTexts(isWeb() ? { code: 'BA-COM-ERROR' } : notSent) },
  secret: secretRules(),
  reminder: { sent: ['True', 'success'], notSent: 'POPMSG_ID_417', leadsTo: 'start', async: true, needsOtp: true },
})

interface Details {
  readonly ucic: string
  readonly dob: string
  readonly mobile: string
  readonly userid: string
}

/** Customer id, date of birth and mobile number; on the web the user id, too. */
export class DetailsForm {
  readonly terms = bankingTerms('Checkbx')
  readonly #mobile = new MobileRule('mobileno')

  getOrvixFp(): void {
    // Tells the mobile rule which customer id stands in the form; the same rule is asked about the
    // number when the form is validated.
    this.#mobile.follow(typedIn('custid'))
  }

  validateUser = (): Promise<Recognition> =>
    whileBusy(async () => {
      // `~` goes out as the user id of a web customer who is asking for it, and `whyNotTheirs`
      // lets it pass without a lookup.
      const entered = { userid: userInForm('~'), ucic: typedIn('custid') }
      // A refusal ends the check here. Undefined means that nothing speaks against the user id,
      // and the fields come next.
      return (await whyNotTheirs(entered.userid, entered.ucic)) ?? this.#validateUser1(entered)
    })

  async #validateUser1({ userid, ucic }: Pick<Details, 'userid' | 'ucic'>): Promise<Recognition> {
    // The user id is mandatory just where the customer can type it: on the web, when it is not the
    // thing forgotten.
    const ids = [...(needsUserId() ? ['userid'] : []), 'custid', 'dob', 'mobileno']
    const isAgreed = this.terms.check(termsMissing)
    if (!morvane.app.validateMandatory(ids)) return refuseAt(ids, refusal('POPMSG_ID_347', 'BA_COM_ERROR'))
    const dob = birthDayIn('dob')
    // A wrong number and an unreadable date get the same message, with all the fields marked. This
    // comes before the terms, so their refusal takes effect last.
    if (!(await this.#mobile.passes()) || !dob) return refuseAt(ids, refusal('POPMSG_ID_39', 'BA_COM_ERROR'))
    if (!isAgreed) return undefined
    const mobile = typedIn('mobileno')
    const request = {
      ForgotPassword: { ucic, dob, mobile, email: '', type: 'UD', userid },
      ...fraudBlock(usualKeys, { ucicId: ucic, mobile, userid }),
    }
    const answer = await askBank('ForgotPasswordValidation', request, { async: true })
    return validationCallback(answer, { ucic, dob, mobile, userid })
  }
}

function validationCallback({ status, errors, body }: Answer<ReplyBody>, details: Details): Recognition {
  if (status !== 'success') return inWords(readFailure(errors).reason, { code: 'SI_VIEW_GENERIC_ERROR' })
  // Two different values share a name: the outer `status` is a word about the call, the one in the
  // body must be the boolean true.
  return body?.status === true ? ownerOf(details) : { code: 'BA_LP_FGTPWD_INVALIDUSRDETAILS' }
}

function ownerOf({ ucic, dob, mobile, userid }: Details): Recognised {
  // Built at each call from the kept details, so the reminder and the reset each get a block of
  // their own.
  const asking = (): object => fraudBlock([...usualKeys, 'Eventid'], { ucicId: ucic, mobile, userid })
  return {
    ucic,
    mobile,
    emailid: '',
    user: () => userid,
    reminder: asking,
    // On iOS the reset names the user by `hashKey1()`, while the OTP request and the fraud block
    // keep the user id that was validated.
    reset: ({ password, refNo }) => ({
      UserResetPass: {
        customerId: ucic,
        userId: isIOS ? morvane.plugin.hashKey1() : userid,
        mobileNumber: mobile,
        dateOfBirth: dob,
        emailId: '',
        password,
        type: 'UD',
        refNo,
      },
      ...asking(),
    }),
  }
}
