/*
 * Lets customers change their e-mail address and postal address after proving who they are. For
 * the e-mail address, a card's PIN and expiry date can be checked first, which is noted for
 * updateCustomerDetails. For the postal address, sevrantaAadhar opens an OTP step,
 * sevrantaValidateAadhaar completes it and issues a document, and commAddressChangeReq files a
 * case only if that document comes back. The state between these steps is kept in the customer's
 * aadhaar record.
 */
import { createDecipheriv } from 'node:crypto'
import type { Context, Interface } from '../bank'
import { sharedKeys } from '../keys'
import { caseKinds, fileCase } from '../model/cases'
import { hasPin } from '../model/credentials'
import { checkFields, checkHeaders } from '../model/form'
import { checkContact, justSignedOff, notePassed } from '../model/held-orders'
import { netBalanceServes } from '../model/net-balance'
import { customersHave } from '../model/records'
import { ok, Refusal, refused } from '../wire'

/** The changes of e-mail address and postal address that customers prove by themselves. */
type Fields = Readonly<Record<string, string>>
/**
 * Used both to register the kind of case and to file one, so that the subject and codes cannot
 * drift apart.
 */
const addressCase = { codes: '2:304:899', subject: 'Change your Communication Address' }
caseKinds({
  'Update EmailId': { codes: '2:304:902', signedFor: 'updateCustomerDetails', oneFor: 'customer' },
  [addressCase.subject]: { codes: addressCase.codes, oneFor: 'customer' },
})

declare global {
  interface CustomerRecords {
    /** The OTP that the Aadhaar service has sent last, and the document that it has handed out. */
    readonly aadhaar: { identity?: string; trace?: string; document?: string }
  }
}
customersHave('aadhaar', () => ({}))

function checkPin(request: { manageCMSPinRequest: { msgBdy: Fields } }, context: Context): object {
  checkHeaders(request)
  const { cardNb, expDt, crntPnBlck } = request.manageCMSPinRequest.msgBdy
  const card = context.customer.cards.find(({ number, status }) => number === cardNb && status === 'active')
  if (!card) return refused('LC12', 'This card is not active')
  // The card has its expiry with a slash and the request without: 08/27 is compared as 0827. One
  // answer covers both errors and does not tell which was wrong.
  if (!hasPin(card, crntPnBlck, context.customer) || expDt !== card.expiry.replace('/', ''))
    return refused('LC22', 'The expiry date or the PIN is not correct')
  // Reached only when card, PIN and expiry all agree. The name must stay that of the service it is
  // meant for.
  notePassed(context, 'updateCustomerDetails')
  return ok
}

interface CustomerUpdate {
  readonly updateDigiCustomerRequest: {
    readonly msgBdy: { readonly authenticationToken?: string; readonly individualCustomerDetails: { emailID: string } }
  }
}

const bytes = (base64: string): Buffer => Buffer.from(base64, 'base64')
/** An Aadhaar number or a virtual id; nothing for what was not sealed with the bank's key. */
function identityIn(sealed = '', type = ''): string | undefined {
  try {
    // Key and vector are kept as base64 and must each decode to 16 bytes for this cipher.
    // Otherwise createDecipheriv throws, and the catch below makes every identity look invalid.
    const { HALVERNAADHAARKEY: key, HALVERNAADHAARIV: vector } = sharedKeys
    const decipher = createDecipheriv('aes-128-cbc', bytes(key), bytes(vector))
    // Undoes three layers: base64, then the cipher, then hex digits that spell out the number.
    // Wrong padding makes final throw, which also ends in undefined.
    const identity = Buffer.from(decipher.update(sealed, 'base64', 'utf8') + decipher.final('utf8'), 'hex').toString()
    // Type V needs 16 digits starting with 91; any other type needs exactly 12.
    return (type === 'V' ? /^91\d{14}$/ : /^\d{12}$/).test(identity) ? identity : undefined
  } catch {
    return undefined
  }
}

const aadhaarOtp = '123456'
const onAadhaar = {
  house: '14/2',
  street: 'Temple Street',
  landMark: 'Near the Clock Tower',
  location: 'Chamundipuram',
  village: '',
  subdistrict: 'Mysuru',
  post: 'Mysuru Fort',
  district: 'Mysuru',
  state: 'Karnataka',
  pincode: '570001',
}

netBalanceServes({
  commAddressChangeReq: (
    { commAddressChangeReq: asked }: { commAddressChangeReq: Fields & { addDocRq: Fields[] } },
    context,
  ) => {
    checkFields('a change of address', asked, ['ucic', 'addDocRq', 'ADDRESS1', 'CUST_CITY', 'STATE', 'PIN_CODE'])
    const { document } = context.customer.aadhaar
    // The comparison is exact and the stored document has no line breaks, whereas
    // sevrantaValidateAadhaar sends it with one after each 76 characters. They have to be removed
    // before it is sent back.
    if (!document || asked.addDocRq[0]?.aadhaarPDF !== document)
      return {
        srResp: { createDigiCaseResponse: { msgHdr: refused('CASE-REFUSED', 'The Aadhaar record is missing.') } },
      }
    // Empty lines are dropped so that no double commas arise: 14/2 Temple Street, Mysuru,
    // Karnataka and 570001 with nothing between them give four parts.
    const lines = [asked.ADDRESS1, asked.ADDRESS2, asked.ADDRESS3, asked.CUST_CITY, asked.STATE, asked.PIN_CODE]
    return { srResp: fileCase({ ...addressCase, description: lines.filter(Boolean).join(',').trim() }, context) }
  },
})

export const details: Record<string, Interface> = {
  CovidValidatePin: (request: Parameters<typeof checkPin>[0], context) => ({
    manageCMSPinResponse: { msgHdr: checkPin(request, context) },
  }),
  updateCustomerDetails: justSignedOff((request: CustomerUpdate, context) => {
    checkHeaders(request)
    const { authenticationToken, individualCustomerDetails } = request.updateDigiCustomerRequest.msgBdy
    if (!authenticationToken) throw new Refusal('BANK-TOKEN', 'This service wants the app’s token')
    // Comes before the assignment, so an address that makes it throw is not stored.
    checkContact(individualCustomerDetails.emailID, context)
    context.customer.email = individualCustomerDetails.emailID
    return { updateDigiCustomerResponse: { msgHdr: ok } }
  }),
  sevrantaAadhar: ({ OtpRequest }: { OtpRequest: { TransactionInfo: Fields } }, { customer }) => {
    const { UID, UID_type, Stan } = OtpRequest.TransactionInfo
    const identity = identityIn(UID, UID_type)
    if (!identity)
      return { OtpResponse: { TransactionInfo: { ResponseCode: '998', ResponseMsg: 'Invalid Aadhaar number' } } }
    // A new request replaces the identity and trace of the last one, so only the latest can be
    // completed.
    Object.assign(customer.aadhaar, { identity, trace: Stan })
    return { OtpResponse: { TransactionInfo: { ResponseCode: '00', ResponseMsg: 'Approved', Stan } } }
  },
  sevrantaValidateAadhaar: (
    { uidi, uidi_type, otp, aadhaarVerify }: Fields & { aadhaarVerify: Fields },
    { customer },
  ) => {
    const { aadhaar, name } = customer
    // The test for a trace comes first because a missing authTxn would otherwise equal a missing
    // trace.
    if (!aadhaar.trace || aadhaarVerify.authTxn !== aadhaar.trace || identityIn(uidi, uidi_type) !== aadhaar.identity)
      return { aadharDtls: { resCode: 'K2', resMsg: 'No OTP has been sent for this number.' } }
    if (otp !== aadhaarOtp) return { aadharDtls: { resCode: 'K1', resMsg: 'Invalid OTP' } }
    // Ends this OTP step once it has succeeded. A wrong code returns earlier and keeps the trace,
    // so the customer can try again.
    delete aadhaar.trace
    aadhaar.document = Buffer.from(JSON.stringify({ name, ...onAadhaar })).toString('base64')
    return { resMsg: 'Approved', ...onAadhaar, aadhaarPdf: aadhaar.document.replace(/.{76}/g, '$&\r\n') }
  },
}
