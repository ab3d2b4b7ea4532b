import {
  type Call,
  readFields,
  readRecord,
  type ReplyBody,
  type ReplyRecord,
  type Saying,
  type SignOffRules,
} from '#core'

/** Face login is turned on with a picture and off without one; the bank does either once the OTP is right. */
export interface FaceChange {
  readonly request: (customer: string) => Call
  readonly say: SignOffRules['say']
  /** What the customer reads at the end. */
  readonly done: string
  readonly failed: string
  readonly result: 'registerFRSresp' | 'deRegFRSresp'
}
interface FaceResult {
  readonly status?: string
  readonly result?: string | boolean
  readonly error?: string | { readonly message?: string }
}

/** The picture was judged: the next try begins with a new one. */
const bankWords = { code: 'BA_COM_ERROR', leave: true } satisfies Saying
/** `unexplained`: the bank refused without a word. */
const texts = (failed: string, unexplained = failed): SignOffRules['say'] => ({
  sent: { code: 'DCRP_OTP_SENT' },
  tooShort: { code: 'BA_LESS_THAN_SIX_DIGIT', entry: 'empty' },
  refusedRequest: { INVALIDCUSTOMER: bankWords, other: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_210' } },
  refusedCheck: {
    INVALIDCUSTOMER: bankWords,
    'FRS-REG-PRESENT': bankWords,
    '': { ...bankWords, text: unexplained },
    other: { ...bankWords, text: failed },
  },
})
const call = (name: string, customer: string, RequestJson: object): Call => ({
  name,
  reply: name,
  callId: name,
  body: { GenOTP: { mobile: '', emailid: '', ucic: customer }, RequestJson },
})

export const registration = (faceBase64: string, imei?: string): FaceChange => ({
  request: (custID) =>
    call('FrsUserRegister', custID, {
      FRSoption: { action: 'register' },
      registerFRSreq: { custID, ...(imei && { imei }), faceBase64 },
      option: 'register',
    }),
  say: texts('POPMSG_ID_284', 'FACE_NO_ANSWER'),
  done: 'POPMSG_ID_121',
  failed: 'POPMSG_ID_284',
  result: 'registerFRSresp',
})
export const removal: FaceChange = {
  request: (custID) =>
    call('FrsUserDeRegister', custID, { FRSoption: { action: 'deregister' }, deRegFRSreq: { custID } }),
  say: texts('POPMSG_ID_120'),
  done: 'POPMSG_ID_288',
  failed: 'POPMSG_ID_120',
  result: 'deRegFRSresp',
}

/** Whether the bank did it, and its reason when it did not. */
export function outcomeOf(
  { result: name }: FaceChange,
  body: ReplyBody,
): { readonly done: boolean; readonly reason: string } {
  const { status, result, error = '' } = readFields(readRecord(body[name] as ReplyRecord<FaceResult>) ?? {})
  return {
    done: status === 'success' && String(result) === 'true',
    reason: typeof error === 'string' ? error : (error.message ?? ''),
  }
}
