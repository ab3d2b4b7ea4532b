/*
 * Recognises a customer by holding the typed customer id, mobile number and birth date against the
 * bank's record. After the checks on the page comes the customer check, then the request for the
 * record. Its answer passes through esbValUser, which turns failures into messages, and compare,
 * which looks at the channel flags before the contact data. compare also leaves those flags in the
 * shared gCustomerContext, from which the sign-up saves them once the user is created.
 */
import { firstUse, isWeb, readFailure, readList, readRecord, readText, readVerdict, whileBusy, withHeader } from '#core'
import { type Answer, ask } from '#morvane'
import { typedIn } from '../shared/controls/parts'
import {
  bankingTerms,
  birthDayIn,
  inWords,
  MobileRule,
  prevention,
  refusal,
  refuseAt,
  type Told,
} from '../shared/credentials/kit'
import type { CustomerRecord, Recognised, RecordReply, SignUpRoad } from './contract'
import { CheckAllowedCustomer } from './customer-check'
import { detailsPlaces } from './places'

export const byDetails: SignUpRoad = {
  channel: 'P',
  places: detailsPlaces,
  answerMissing: 'POPMSG_ID_347',
  resent: 'POPMSG_ID_422',
  tellsSim: false,
  onPhone: () => ({ prevention: { appId: morvane.plugin.appId() }, body: { inserSIMData: { SIMID: '' } } }),
}

interface Details {
  readonly ucic: string
  readonly mobile: string
  readonly dob: string
}
const fields = { customerId: 'userDtls_custId', mobile: 'user_mobile', born: 'user_dob' }
const ids = Object.values(fields)
const missing = refusal('BA_UPS_ERR_MANDATORY_FLD_MISSING')

/** Customer id, mobile number and date of birth, held against the bank's record. */
export class DetailsForm {
  readonly terms = bankingTerms('agreementCheckBox')
  readonly #mobile = new MobileRule(fields.mobile)

  customerTyped = (): void => this.#mobile.follow(typedIn(fields.customerId))

  recognise = async (): Promise<Recognised | Told | undefined> => {
    const isAgreed = this.terms.check('POPMSG_ID_225')
    if (!morvane.app.validateMandatory(ids)) return refuseAt(ids, missing)
    // Both values are worked out before either is judged, so a mobile number that fails does not
    // keep the birth date from being read. One bad value is enough to refuse the form.
    const isMobile = await whileBusy(() => this.#mobile.passes())
    const dob = birthDayIn(fields.born)
    if (!isMobile || !dob) return refuseAt(ids, missing)
    if (!isAgreed) return undefined
    // Taken once, so the request and the later comparison use the same values even if the fields
    // change during the wait.
    const details = { ucic: typedIn(fields.customerId), mobile: typedIn(fields.mobile), dob }
    return whileBusy(async () => (await CheckAllowedCustomer(details.ucic)) ?? validate(details))
  }
}

/**
 * Serves two requests: the record is asked for with the full details, the OTP with the customer id
 * alone.
 */
function customerQuery(entry: object): object {
  const msgHdr = { ...withHeader({}).msgHdr, appId: morvane.plugin.appId() }
  return { getDigiCustomerDetailsRequest: { msgHdr, msgBdy: { customerDetailsReq: [entry] } } }
}

async function validate(details: Details): Promise<Recognised | Told> {
  const asking = { ucicId: details.ucic, mobile: details.mobile }
  const request = {
    ...customerQuery({ ...details, email: '' }),
    getPreventiveReq: {
      prevention: prevention(['ipAddress', 'browser', 'deviceid', 'ucicId', 'mobile'], asking),
      interfaceId: 'ValidateUserESB',
      sysDate: firstUse(),
      appId: morvane.plugin.appId(),
    },
  }
  return esbValUser(await ask('ValidateUserESB', request, { callId: 'esbcall', async: true }), details)
}

function esbValUser({ status, errors, body }: Answer<RecordReply>, details: Details): Recognised | Told {
  if (status !== 'success' || !body) return inWords(readFailure(errors).reason, refusal('POPMSG_ID_292'))
  // A header at the top level of the body is taken as a refusal even though the status is success,
  // so it is looked at before the record.
  if (readRecord(body.msgHdr)) return inWords(readVerdict(body).reason)
  const verdict = readVerdict(body.getDigiCustomerDetailsResponse)
  const [record] = readList(verdict.body?.customerDetailsRes)
  return verdict.result === 'error' || !record ? inWords(verdict.reason) : compare(details, record)
}

function compare({ ucic, mobile, dob }: Details, record: CustomerRecord): Recognised | Told {
  const isMFIEnabled = readText(record.isMfiCstmr)
  const isIBEnabled = readText(record.inBnkngFlg)
  const isMBEnabled = readText(record.mbBnkngFlg)
  // Stored before the checks below, so a refused customer's flags stay here too. That is why
  // recordFlags compares the ucic before it saves them.
  Object.assign(gCustomerContext, { ucic, isMFIEnabled, isIBEnabled, isMBEnabled })
  const access = isWeb() ? isIBEnabled : isMBEnabled
  // On a phone, isMFIEnabled '1' lets a customer through whose mobile flag is 'false'; on the web
  // the same customer needs isIBEnabled 'true'. A refusal for a flag of 'false' gives
  // POPMSG_ID_420, for an empty flag POPMSG_ID_419.
  if (access !== 'true' && (isWeb() || isMFIEnabled !== '1')) return refusal(access ? 'POPMSG_ID_420' : 'POPMSG_ID_419')
  const contact = readRecord(record.customerContactDetails)
  // Compared as exact text, so the record's date must be written the way birthDayIn writes it.
  // Either mismatch gives the same message, which does not say which value differed.
  if (readText(contact?.mbNb) !== mobile || readText(record.dtOfBrth) !== dob) return refusal('POPMSG_ID_419')
  const email = readText(contact?.emlId)
  return {
    customerId: ucic,
    mobile,
    // HashKey is taken out of the fields to stand between ucic and mobile; the others follow at
    // the end.
    otpRequest: ({ HashKey, ...rest }) => ({
      debitCardRequest: {},
      custDetails: customerQuery({ ucic }),
      regType: 'P',
      reqType: 'S',
      ucic,
      HashKey,
      mobile,
      email,
      dob,
      ...rest,
    }),
  }
}
