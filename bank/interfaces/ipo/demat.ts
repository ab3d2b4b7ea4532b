/*
 * Registers, lists and deletes the demat accounts that IPO applications are booked to. check vets
 * a registration and register stores it, handed over as a pair. Comparisons between accounts go
 * through numberOf, so the test for duplicates and the deletion agree on what the same account is.
 */
import { format } from 'date-fns'
import type { Context, Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import { checkFields } from '../../model/form'
import { checkedAndSignedOff } from '../../model/held-orders'
import type { Demat } from '../../model/ipo'
import { Refusal } from '../../wire'

const fields = [
  'AccNumber',
  'CustName',
  'CustId',
  'DpName',
  'DpId',
  'ClientId',
  'AccType',
  'CustEntity',
  'MobileNo',
  'CustPan',
  'RequestNumber',
  'NickName',
  'RegistrationDate',
] as const
type Registration = Readonly<Record<(typeof fields)[number], string>>

/** The DP id and the client id, one after the other. */
const shapes: Readonly<Record<string, RegExp>> = { NSDL: /^[A-Za-z\d]{8}\d{8}$/, CDSL: /^\d{16}$/ }
/**
 * Joins the two ids into one comparable number: "ab-123456" and "00000001" become
 * "AB12345600000001". A missing DpId adds nothing, so a 16-digit number may stand in ClientId
 * alone.
 */
const numberOf = ({ DpId = '', ClientId }: Pick<Demat, 'DpId' | 'ClientId'>): string =>
  (DpId.replace('-', '') + ClientId).toUpperCase()

function check(registration: Registration, context: Context): void {
  checkFields('the registration', registration, fields)
  const { demats, pan } = context.customer
  unrestricted(ownAccount(registration.AccNumber, context))
  // A customer without a PAN is turned away first, as a missing one could otherwise match an
  // equally empty field.
  if (!pan || registration.CustPan !== pan) throw new Refusal('IPO-PAN', 'The PAN does not belong to this customer')
  // An unknown depository has no pattern, so the test yields undefined and is refused just like a
  // number of the wrong shape.
  if (!shapes[registration.DpName]?.test(numberOf(registration)))
    throw new Refusal('IPO-DEMAT', 'The depository knows no such account')
  if (demats.some((demat) => numberOf(demat) === numberOf(registration)))
    throw new Refusal('IPO-DEMAT', 'This demat account is already registered')
}

function register({ AccNumber, DpName, NickName, DpId, ClientId }: Registration, { customer }: Context): object {
  const RegDate = format(new Date(), 'dd-MM-yyyy')
  // The date of registration is today's, not the one in the request. An empty DpId is left out of
  // the record instead of being stored.
  customer.demats.push({ AccNumber, DpName, NickName, RegDate, ...(DpId && { DpId }), ClientId })
  return {}
}

export const demat: Record<string, Interface> = {
  ...checkedAndSignedOff('ipoGenotp', check, register),
  // Having no demat account is an error here, whereas ipoBeneficiarydetails answers with an empty
  // list.
  IPOApply: (_body, { customer }) => {
    const { demats } = customer
    if (!demats.length) throw new Refusal('MRV_FM_EX_038', 'No demat account is registered')
    return { BenefDetails: demats }
  },
  ipoBeneficiarydetails: (_body, { customer }) => ({ BenefDetails: customer.demats }),
  ipoBeneficiaryDelete: (wanted: Pick<Demat, 'DpId' | 'ClientId'>, { customer }) => {
    checkFields('the deletion', wanted, ['CustId', 'ClientId', 'DpId', 'BenefId', 'AccNum', 'DpName'])
    const { demats } = customer
    const at = demats.findIndex((one) => numberOf(one) === numberOf(wanted))
    // Needed before the splice, where an index of -1 would remove the last account in the list.
    if (at < 0) throw new Refusal('IPO-DEMAT', 'This demat account is not registered')
    demats.splice(at, 1)
    return {}
  },
}
