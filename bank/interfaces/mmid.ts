import type { Context, Interface } from '../bank'
import { signedInCustomer } from '../model/asking'
import { checkFields, checkHeaders } from '../model/form'
import type { Row } from '../model/lists'
import { isRestricted, ownAccount, restricted } from '../model/transfers'
import { ok, refused } from '../wire'

/** The bank's four digits, then the account's last three. */
function mmidOf(request: { getDigiMMIDRequest: { msgBdy: { getMMIDReq: Row } } }, context: Context): object {
  const customer = signedInCustomer(context)
  const asked = request.getDigiMMIDRequest.msgBdy.getMMIDReq
  checkHeaders(request)
  checkFields('the enquiry', asked, ['acctId', 'cstId', 'act', 'flgPrmryAcct'])
  const account = ownAccount(customer, asked.acctId ?? '')
  if (isRestricted(account)) throw restricted()
  if (asked.cstId !== customer.number)
    return { getDigiMMIDResponse: { msgHdr: refused('HB-M2', 'The account is not this customer’s.') } }
  return { getDigiMMIDResponse: { msgHdr: ok, msgBdy: { mmid: `9417${account.id.slice(-3)}` } } }
}

export const mmid: Record<string, Interface> = { GenerateMMID: mmidOf }
