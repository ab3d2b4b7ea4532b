import {
  literal,
  mailAddress,
  neededSetting,
  type OperationAnswer,
  otpRequest,
  readText,
  readVerdict,
  refuse,
  renewProfile,
  type ReplyBody,
  type ReplyMessage,
  say,
  sendRecord,
  sendUnsigned,
  type SignOffRules,
  type UnsignedCall,
  whileBusy,
  withHeader,
  outdateBalances,
} from '#core'
import { caseCall, judgeCase } from '../shared/cases/case'
import { type EmailEntry, emailProblems } from '../shared/details/email'
import { tell, type Verdict } from '../shared/orders/kit'
import { earlierRequests, emailRequest, repeatRefusal } from '../shared/cases/earlier-requests'
import {
  bareOtpCall,
  eligibility,
  type OfAccount,
  offeredBy,
  type RequestRules,
  requestTexts,
} from '../shared/requests/kit'
import type { CardProof } from './card-proof'
import { emailPlaces } from './places'

export interface EmailOrder extends OfAccount {
  readonly address: string
  /** The address that is being replaced, as the bank holds it. */
  readonly before: string
}
/** The address is changed by then: nothing is left to do here. */
const mustLeave = { outcome: 'refused', code: '', reason: '', leave: true } as const

const tooSoon = (): string | undefined => repeatRefusal(emailRequest.own, earlierRequests(sysdate), 'to the hour')

/** Only an OTP proves that the new address is the customer's. */
function signOff({ address }: EmailOrder): SignOffRules {
  const { mobile, customerno: ucic } = gCustomerContext
  const GenOTP = {
    emailid: mailAddress(),
    newEmailID: address,
    mobile,
    CustomerGroup: 'customer',
    ucic,
    updateEmailId: true,
  }
  return {
    carried: false,
    opens: 'updateCustomerDetails',
    factor: () => 'otp',
    request: () => bareOtpCall({ ...otpRequest(), GenOTP }),
    say: {
      wrong: { code: 'BA_COM_ERROR', text: 'ERR_ValidEmail_TriggerOTP', entry: 'empty' },
      refusedRequest: { ...requestTexts.refusedRequest, 'OTP-LOCKSERVICE-FAILED': { code: 'BA-COM-ERROR' } },
      refusedCheck: { ...requestTexts.refusedCheck, 'OTP-LOCKSERVICE-FAILED': { code: 'BA_COM_ERROR' } },
    },
  }
}

/** The bank replaces the whole block: what it holds of the customer's work goes back with the address. */
function updateCall(emailID: string): UnsignedCall {
  const held = (customerorvixResp.customerDetailsRes?.individualCustomerDetails ?? {}) as Record<string, string>
  const kept = ['employeeNumber', 'occuapation'].filter((name) => readText(held[name]).trim())
  const msgBdy = {
    authenticationToken: neededSetting('HALVERNAUTHTOKEN'),
    UCIC: gCustomerContext.customerno,
    individualCustomerDetails: { emailID, ...Object.fromEntries(kept.map((name) => [name, held[name]])) },
  }
  return {
    name: 'updateCustomerDetails',
    reply: 'updateCustomerDetails',
    paint: true,
    body: { updateDigiCustomerRequest: withHeader({ msgBdy }) },
    otherwise: { code: 'BA-COM-ERROR', text: 'LIT_EmailUpdateFailure' },
  }
}

/** Writes the address. Nothing comes back when the bank has refused it, and the customer may try again. */
async function updateCustomeremail({ address }: EmailOrder): Promise<OperationAnswer | undefined> {
  const answer = await sendUnsigned(updateCall(address))
  const reply = answer.outcome === 'done' ? answer.body.updateDigiCustomerResponse : undefined
  const { result, reason } = readVerdict(reply as ReplyMessage)
  if (result === 'error') {
    await tell(reason ? { code: 'BA_COM_ERROR', detail: reason } : { code: 'BA-COM-ERROR', text: 'POPMSG_ID_293' })
    return undefined
  }
  // Whatever becomes of the case, no later OTP may go to an address that has been replaced.
  outdateBalances('order')
  return answer.outcome === 'done' && result !== 'ok' ? { outcome: 'unknown' } : answer
}

/** The case only records what has been done: whatever becomes of it, the address is changed. */
async function recordChange({ address, before }: EmailOrder, changed: ReplyBody): Promise<OperationAnswer> {
  await say('MSG_EmailUpdateSuccess')
  await whileBusy(renewProfile)
  const refusal = tooSoon()
  if (refusal) return refuse(refusal).then(() => mustLeave)
  const fields = {
    UCIC: gCustomerContext.customerno,
    'E -mail': before,
    'Additional Information': `New Email ID to update :${address}`,
  }
  const filed = await sendRecord(caseCall({ kind: emailRequest.own, subject: 'Update EmailId', fields }))
  return { outcome: 'done', body: { ...filed.body, ...changed } }
}

function judge(reply: ReplyBody): Verdict {
  const filed = judgeCase()(reply)
  return { outcome: 'accepted', reference: 'reference' in filed ? filed.reference : '' }
}

const offered = offeredBy(eligibility.ownersAndMandates)

/** `cardProven` waits until the customer has proven a debit card. Nothing comes back from who has gone back instead. */
export const emailRules = (
  card: Pick<CardProof, 'learn' | 'refusalOf'>,
  cardProven: () => Promise<true | undefined>,
): RequestRules<EmailEntry, EmailOrder> => ({
  module: 'DIYUpdateEmail',
  seenIn: 'UIUX_UpdateEmailID',
  places: emailPlaces,
  accounts: {
    ...offered,
    learn: async (profile) => {
      const [isKnown] = await Promise.all([offered.learn!(profile), card.learn()])
      return isKnown
    },
    unfit: (accounts) => card.refusalOf(accounts),
    field: 'AccountNo',
    mandate: 'Cheque_Book_request_Cheque_Status_Inquiry',
  },
  pending: { tally: () => ({ refusal: tooSoon() }), at: { filing: 'held' }, dated: true, leaves: true },
  check: emailProblems,
  terms: 'UpdateEmailidTC',
  freeze: ({ address }) => ({ account: '', address, before: mailAddress() }),
  question: () => ['BA-COM-CONFIRM', literal('LIT_CONFIRM_MSG')],
  facts: ({ address }) => ({ address }),
  signsAtOnce: true,
  signOff,
  file: async (order) => {
    while (await cardProven()) {
      const answer = await updateCustomeremail(order)
      if (answer) return answer.outcome === 'done' ? recordChange(order, answer.body) : answer
    }
    return { outcome: 'given up' }
  },
  judge,
  unreferenced: true,
})
