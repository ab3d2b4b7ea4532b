import {
  getEncryptValue,
  neededSetting,
  passesVerhoeff,
  readRecord,
  readText,
  type ReplyRecord,
  type ReplyText,
  setShown,
} from '#core'
import { ask, showFieldError } from '#morvane'
import { Questions } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { type Problem, somethingMissing, tellProblems } from '../shared/orders/kit'
import { aadhaarOtpRequest, type Identity, verificationRequest } from './aadhaar-requests'
import { addressLines, type Lines } from './address-lines'

const parts = ['house', 'street', 'landMark', 'location', 'village', 'subdistrict', 'post'] as const
type Told<Name extends string> = Partial<Record<Name, ReplyText>>
declare global {
  interface BankInterfaces {
    sevrantaAadhar: {
      request: object
      reply: {
        OtpResponse?: ReplyRecord<{ TransactionInfo?: ReplyRecord<Told<'ResponseCode' | 'ResponseMsg' | 'Stan'>> }>
      }
    }
    sevrantaValidateAadhaar: {
      request: object
      reply: Told<(typeof parts)[number] | 'resMsg' | 'district' | 'state' | 'pincode' | 'aadhaarPdf'> & {
        aadharDtls?: ReplyRecord<Told<'resCode' | 'resMsg'>>
      }
    }
  }
}

/** What the Aadhaar service holds of the customer. */
export interface AadhaarRecord extends Lines {
  readonly city: string
  readonly state: string
  readonly pincode: string
  readonly document: string
}

const kinds = {
  U: { field: 'AadharID', form: /^\d{12}$/, text: 'MSG_aadhntvald' },
  V: { field: 'VirID', form: /^91\d{14}$/, text: 'MSG_virntvald' },
}
const otpField = 'AadharVirID'

const refuseWith = (problem: Omit<Problem, 'code'>, code = 'BA-COM-ERROR'): Promise<undefined> =>
  tellProblems([{ code, ...problem }]).then(() => undefined)

/** The customer names an Aadhaar number or a virtual id, and proves it with the OTP of that service. */
export class AadhaarProof {
  readonly #questions = new Questions(otpField)
  #type: Identity['type'] = 'U'
  /** The OTP that is on its way. It belongs to the number that it was asked for. */
  #sent: { readonly identity: Identity; readonly trace: string } | undefined

  choose(type: Identity['type']): void {
    this.#type = type
    for (const [name, { field }] of Object.entries(kinds)) {
      inputOf(field).value = ''
      showFieldError(field, '')
      setShown(`${field}_ctrl_grp_div`, name === type)
    }
    this.edited()
  }

  edited(): void {
    this.#questions.withdraw()
    this.#await(undefined)
  }

  async sendOtp(): Promise<void> {
    const { field, form, text } = kinds[this.#type]
    const digits = typedIn(field).replaceAll('-', '')
    if (!digits) return refuseWith({ text: somethingMissing, fields: [field], missing: true })
    if (!form.test(digits) || !passesVerhoeff(digits)) return refuseWith({ text, fields: [field] })
    const sealed = getEncryptValue(digits, neededSetting('HALVERNAADHAARKEY'), neededSetting('HALVERNAADHAARIV'))
    const identity = { type: this.#type, sealed }
    const answer = await this.#questions.ask(() => ask('sevrantaAadhar', aadhaarOtpRequest(identity), { async: true }))
    if (!answer) return
    const { ResponseCode, ResponseMsg, Stan } = readRecord(readRecord(answer.body?.OtpResponse)?.TransactionInfo) ?? {}
    const [words, trace] = [readText(ResponseMsg), readText(Stan)]
    const isSent = answer.status === 'success' && ResponseCode === '00' && words === 'Approved' && trace !== ''
    this.#await(isSent ? { identity, trace } : undefined)
    if (isSent) inputOf(otpField).focus()
    else await refuseWith(words && words !== 'Approved' ? { detail: words } : { text: 'POPMSG_ID_292' })
  }

  /** Nothing, when the customer has been told why not. */
  async verify(): Promise<AadhaarRecord | undefined> {
    const [sent, otp] = [this.#sent, typedIn(otpField)]
    if (!sent || !otp) return refuseWith({ text: somethingMissing, fields: [otpField], missing: true })
    if (!/^\d{6}$/.test(otp)) return refuseWith({ text: 'MSG_otpntvld', fields: [otpField] })
    const request = verificationRequest(sent.identity, sent.trace, otp)
    const answer = await this.#questions.ask(() => ask('sevrantaValidateAadhaar', request, { async: true }))
    if (!answer) return undefined
    const reply = (answer.status === 'success' && answer.body) || {}
    if (reply.resMsg !== 'Approved') {
      const { resCode, resMsg } = readRecord(reply.aadharDtls) ?? {}
      if (resCode === 'K1') return refuseWith({ text: 'MSG_AADHAR_INVALID_OTP', fields: [otpField] })
      const detail = readText(resMsg)
      return detail ? refuseWith({ detail, fields: [otpField] }, 'BA_COM_ERROR') : refuseWith({ text: 'POPMSG_ID_292' })
    }
    // The bank would record it as the customer's address, to which no letter can go.
    if (!readText(reply.state) || !readText(reply.pincode)) return refuseWith({ text: 'POPMSG_ID_292' })
    this.choose(this.#type)
    return {
      ...addressLines(parts.map((part) => readText(reply[part]))),
      city: readText(reply.district),
      state: readText(reply.state),
      pincode: readText(reply.pincode),
      document: readText(reply.aadhaarPdf).replace(/[\r\n]/g, ''),
    }
  }

  #await(sent: { readonly identity: Identity; readonly trace: string } | undefined): void {
    this.#sent = sent
    inputOf(otpField).value = ''
    setShown('aadhaarOtpRow', sent !== undefined)
    setShown('aadhaarSendRow', !sent)
  }
}
