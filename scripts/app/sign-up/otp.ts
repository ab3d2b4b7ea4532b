import {
  type Call,
  isWeb,
  literal,
  messageText,
  otpEntry,
  readList,
  readOtpSms,
  readRecord,
  readText,
  readVerdict,
  type ReplyBody,
  type ReplyRecord,
  type ReplyText,
  setText,
  type SignOffRules,
  type SignOffTexts,
  simCardOf,
  stopListening,
} from '#core'
import type { Answered } from '../shared/credentials/kit'
import type { CardReply, Recognised, RecordReply } from './contract'

/** The request that has the bank check the whole sign-up and send its OTP. */
export function otpCall({ customerId, otpRequest }: Recognised, answers: readonly Answered[]): Call {
  const { app, plugin } = morvane
  const user = isWeb() ? customerId : plugin.deviceId()
  const SecretQuestion = app.getPass(JSON.stringify(answers.map(({ val, answer }) => ({ question: val, answer }))))
  const name = 'SignUpValidation'
  const body = otpRequest({ HashKey: HaskKey, userId: user, deviceID: user, SecretQuestion })
  return { name, reply: name, callId: 'server', paint: true, body }
}

const error = 'BA-COM-ERROR'
const wait = { code: 'QPLD-ERROR-001', entry: 'empty', wait: true } as const
export const otpTexts = (resent: string): SignOffTexts => ({
  resent: { code: 'QGMMID_QUERY_INFO', text: resent },
  expired: { code: error, text: 'POPMSG_ID_209', entry: 'empty' },
  wrong: { code: 'BA_FGTPWD_ENTERCORRECTOTP', entry: 'empty' },
  refusedRequest: { OTPTIME: wait, other: { code: error } },
  refusedCheck: {
    OTPTIME: wait,
    'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
    other: { code: error, text: 'POPMSG_ID_423', entry: 'empty' },
  },
})

/** The code of the refusal that sends the customer to the sign-in. */
export const signedUpBefore = 'ValUser'

/** In place of an OTP the bank answers with whichever of its checks has failed. */
export const whyNoOtp: NonNullable<SignOffRules['withoutReference']> = (body: ReplyBody & RecordReply & CardReply) => {
  if (readRecord(body.getDigiCustomerDetailsResponse)) return [{ code: error }, '', recordFault(body)]
  if (readRecord(body.manageCMSPinResponse)) return [{ code: 'FT-IMPS-DEBITERR-001' }]
  // Whoever has signed up before is led to the sign-in.
  return body.ValUser === false ? [{ code: error, text: 'POPMSG_ID_71', leave: true }, signedUpBefore] : undefined
}

function recordFault(reply: RecordReply): string {
  const inner = readVerdict(reply.getDigiCustomerDetailsResponse)
  const { result, reason } = readRecord(reply.msgHdr) ? readVerdict(reply) : inner
  if (result === 'error') return reason
  if (readText(readList(inner.body?.customerDetailsRes)[0]?.mbBnkngFlg) !== 'false') return messageText('POPMSG_ID_421')
  return literal(isWeb() ? 'LIT_INTRBNK' : 'LIT_LD_ELE_MOBILBANK') + messageText('POPMSG_ID_429')
}

/** A resident's OTP goes to their mobile. Of anybody else's the page's own, wider words hold. */
export function tellDestination(body: ReplyBody): void {
  const isAbroad = readRecord(body.generateOTPResponse as ReplyRecord<{ isNR?: ReplyText }>)?.isNR === 'Y'
  if (!isAbroad) setText('txtMailMobile', literal(lmobile ? 'LIT_OTP_MOBNUM' : 'LIT_MOBILENUMBER'))
}

/** The SIM card of an earlier OTP says nothing of the next. */
export function forgetSim(): void {
  regSimSubid = ''
  isSimPresent = false
}

/** An OTP that came to a SIM card of this phone is filled in, and the card is noted. Any other has to be typed. */
export function readSms(text: string, subscription: string): void {
  const found = readOtpSms(text)
  if (found === undefined) return
  stopListening()
  const card = simCardOf(subscription)
  if (found === 'stop listening' || card === undefined) return
  regSimSubid = card
  isSimPresent = true
  otpEntry.write(found.code)
}
