/*
 * Describes the three doorstep services as records, checks what was entered for a visit and builds
 * the body of the case. The entry is checked as typed; a Visit then adds the amount in paise, the
 * customer and the configuration, and the record's `body` function makes the request from it.
 * Shared code can therefore serve all three services and read the differences from the record.
 */
import { type CaseReply, type MandateService, type Paise, plainPaise, readVerdict } from '#core'
import * as mandates from '../../shared/admission/mandates'
import { judgeCase } from '../../shared/cases/case'
import { type Problem, readAmount, type Verdict } from '../../shared/orders/kit'
import { missingOf } from '../../shared/requests/kit'
import { type DoorstepFields, doorstepFields } from '../places'

/** The doorstep service's token, and the codes under which it files a case. */
export interface Configuration {
  readonly authToken: string
  readonly category: string
  readonly subCategory: string
  readonly subsubCategory: string
  readonly subsubCategoryName?: string
  readonly channel: string
  readonly serviceType?: string
  readonly source: string
}
/**
 * These are texts as typed. `cheque` and `count` are checked only for a service whose fields name
 * them.
 */
export interface VisitEntry {
  readonly account: string
  readonly typed: string
  readonly cheque: string
  readonly count: string
}
/**
 * The configuration is required here, so a body can be built only after the bank, or the built-in
 * values, have supplied one.
 */
export interface Visit extends VisitEntry {
  readonly amount: Paise
  readonly customer: string
  readonly configuration: Configuration
}

/** How one service at the door differs from the others. */
export interface DoorstepService {
  readonly module: 'DoorStepCash' | 'DoorStepPickUp' | 'DoorStepChequePickUp'
  /** The hub to which the web returns every type of customer. */
  readonly hub?: ScreenId
  /**
   * Besides the ids, this decides what is asked for: a service without a cheque or count field is
   * not checked for that value.
   */
  readonly fields: DoorstepFields
  /** The name under which the bank has its configuration; without one it is built in. */
  readonly category?: string
  readonly mandate?: MandateService
  /** Says that an account is registered for it. */
  readonly flag: 'cashDelivery' | 'cashPickUp' | 'isRegistered'
  readonly termsRefusal: string
  /** The most characters of an amount, while it is typed and once it has its decimals, and the text for more. */
  readonly typing: { readonly most: number; readonly text: string }
  readonly complete: { readonly most: number; readonly text: string }
  readonly body: (visit: Visit) => object
}

/**
 * Holds what the cash and the cheque cases have in common. `source` is not part of it, so each
 * body adds that itself.
 */
function head({ account, customer, configuration }: Visit): object {
  const { authToken, category, subCategory, subsubCategory, channel } = configuration
  return {
    authenticationToken: authToken,
    acctNb: account,
    ucic: customer,
    ctgry: category,
    sbCtgry: subCategory,
    sbSbCtgry: subsubCategory,
    channel,
  }
}

/**
 * Delivery and pickup of cash differ only in the subject and the cheque number. The name of the
 * configuration's last category goes out as `dtls`.
 */
function cashBody(visit: Visit, sbjct: string, chequeNumber: string): object {
  const { serviceType, source, subsubCategoryName: dtls } = visit.configuration
  const onCallServiceSRDetails = { transactionAmt: plainPaise(visit.amount), chequeNumber, accountID: visit.account }
  return { createcaseReq: [{ ...head(visit), serviceType, source, sbjct, dtls, onCallServiceSRDetails }] }
}

const cashDeliveryRequest = (visit: Visit): object => cashBody(visit, 'Cash Delivery', visit.cheque)
/**
 * No cheque belongs to a cash pickup, and the field carries the text 'null', not a null value.
 */
const cashPickupRequest = (visit: Visit): object => cashBody(visit, 'Cash Pickup', 'null')

/**
 * The amount entered is the total of the cheques, so it goes into totalAmountOfAllCheques while
 * transactionAmt stays '0'. The count is sent as it was typed.
 */
const chequePickupRequest = (visit: Visit): object => ({
  createcaseReq: [
    {
      ...head(visit),
      source: visit.configuration.source,
      sbjct: 'Cheque Pickup',
      assignToBranch: 'false',
      onCallServiceSRDetails: {
        transactionAmt: '0',
        accountID: visit.account,
        numberOfChequesPickup: visit.count,
        totalAmountOfAllCheques: plainPaise(visit.amount),
      },
    },
  ],
  docDtlsReq: [null],
})

/**
 * Ten typed characters and three for decimals such as ".00" make the 13 of `complete`. With the
 * same limit for both, a long amount that was accepted while typing could be refused once its
 * decimals are there.
 */
const cash = {
  termsRefusal: 'POPMSG_ID_40',
  typing: { most: 10, text: 'POPMSG_ID_87' },
  complete: { most: 13, text: 'POPMSG_ID_229' },
}

export const cashDelivery: DoorstepService = {
  ...cash,
  module: 'DoorStepCash',
  fields: doorstepFields.cashDelivery,
  category: 'ON CALL Cash Delivery',
  mandate: mandates.cashDelivery,
  flag: 'cashDelivery',
  body: cashDeliveryRequest,
}

export const cashPickup: DoorstepService = {
  ...cash,
  module: 'DoorStepPickUp',
  fields: doorstepFields.cashPickup,
  category: 'ON CALL Cash Pickup',
  mandate: mandates.cashPickup,
  flag: 'cashPickUp',
  body: cashPickupRequest,
}

/**
 * It has neither a category nor a mandate: askConfiguration answers with the built-in values, and
 * the limits are wider than those for cash.
 */
export const chequePickup: DoorstepService = {
  module: 'DoorStepChequePickUp',
  hub: 'UIUX_ServiceRequestMenu',
  fields: doorstepFields.chequePickup,
  flag: 'isRegistered',
  termsRefusal: 'POPMSG_ID_225',
  typing: { most: 16, text: 'POPMSG_ID_90' },
  complete: { most: 20, text: 'POPMSG_ID_230' },
  body: chequePickupRequest,
}

/**
 * Ranges are looked at only when nothing is missing. Otherwise an empty amount would be reported
 * twice, as missing and as too small.
 */
export function visitProblems(service: DoorstepService, entry: VisitEntry): Problem[] {
  const missing = lacking(service, entry)
  return missing.length ? missing : outOfRange(service, entry)
}

function lacking({ fields }: DoorstepService, { account, typed, cheque, count }: VisitEntry): Problem[] {
  // The keys are the ids of the fields, so a problem can be shown where it belongs. Spreading an
  // undefined value adds no key, which leaves out the fields that a service does not have.
  const values = {
    [`${fields.account}_opener`]: account,
    ...(fields.cheque && { [fields.cheque]: cheque }),
    [fields.amount]: typed,
    ...(fields.count && { [fields.count]: count }),
  }
  return missingOf(values, 'BA-COM-ERROR')
}

/**
 * Gives one problem at most, in a fixed order: the length of the amount, its least value, then the
 * count.
 */
function outOfRange({ fields, complete }: DoorstepService, { typed, count }: VisitEntry): Problem[] {
  const refused = (text: string, field: string): Problem[] => [{ code: 'BA_COM_ERROR', text, fields: [field] }]
  if (typed.replaceAll(',', '').length > complete.most) return refused(complete.text, fields.amount)
  // An amount that cannot be read counts as 0. The least is 1_00 paise, so "0.99" is refused and
  // "1" passes.
  if ((readAmount(typed) ?? 0) < 1_00) return refused('POPMSG_ID_252', fields.amount)
  // The pattern allows 1 to 999 without leading zeros: "12" passes, while "0", "012" and "1000"
  // are refused. A service without a count field skips this.
  return fields.count && !/^[1-9]\d{0,2}$/.test(count) ? refused('POPMSG_ID_199', fields.count) : []
}

/**
 * An error whose reason contains "not registered", in capitals or not, becomes a refusal with its
 * own notice, marked as sure. Every other reply goes to judgeCase, so a change in the bank's
 * wording would bring that general verdict instead.
 */
export function getCashPickupResponse(reply: CaseReply): Verdict {
  const { result, reason } = readVerdict(reply.createDigiCaseResponse)
  return result === 'error' && /not registered/i.test(reason)
    ? { outcome: 'refused', notice: { code: 'ERR_DSBNOTREGISTERED' }, isSure: true }
    : judgeCase()(reply)
}
