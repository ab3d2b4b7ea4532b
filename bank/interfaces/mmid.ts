/*
 * Answers with the MMID of an account, once headers, fields, account and customer number have been
 * checked.
 */
import type { Context, Interface } from '../bank'
import { checkFields, checkHeaders } from '../model/form'
import type { Row } from '../model/lists'
import { unrestricted } from '../model/asking'
import { payingAccount } from '../model/transfers'
import { ok, refused } from '../wire'

/** The bank's four digits, then the account's last three. */
function mmidOf(request: { getDigiMMIDRequest: { msgBdy: { getMMIDReq: Row } } }, { customer }: Context): object {
  const asked = request.getDigiMMIDRequest.msgBdy.getMMIDReq
  checkHeaders(request)
  checkFields('the enquiry', asked, ['acctId', 'cstId', 'act', 'flgPrmryAcct'])
  const account = unrestricted(payingAccount(customer, asked.acctId ?? ''))
  // The account is looked up before this comparison, so trouble with the account is reported
  // first.
  if (asked.cstId !== customer.number)
    return { getDigiMMIDResponse: { msgHdr: refused('HB-M2', 'The account is not this customer’s.') } }
  // An account id that ends in 042 gives 9417042.
  return { getDigiMMIDResponse: { msgHdr: ok, msgBdy: { mmid: `9417${account.id.slice(-3)}` } } }
}

export const mmid: Record<string, Interface> = { GenerateMMID: mmidOf }
