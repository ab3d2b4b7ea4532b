/*
 * Arranges for cash to be brought to or fetched from the customer. GetDSBConfiguration hands out a
 * token and the codes of the chosen service, DSBAccountNumberCheck tells whether an account is
 * registered, and DSBServiceRequest files the visit as a case. The last two refuse a request
 * without a token, and both judge the account by isRegistered.
 */
import type { Interface } from '../../bank'
import { ownAccount } from '../../model/asking'
import { fileCase, refusedCase } from '../../model/cases'
import { chequeStatus } from '../../model/cheques'
import type { Account } from '../../model/customer'
import { checkHeaders } from '../../model/form'
import { paise, plain } from '../../model/money'
import { ok, Refusal } from '../../wire'

/**
 * The name must match exactly; it leads to the last of the three codes that describe a visit.
 */
const kinds = new Map([
  ['ON CALL Cash Delivery', '387'],
  ['ON CALL Cash Pickup', '388'],
])

/** Savings accounts are; current accounts are not. */
const isRegistered = ({ type, status }: Account): boolean => type === 'SA' && status === '8'

/**
 * Throws for an absent or empty token, so the callers run it before they look at the account.
 */
function checkToken(token: string | undefined): void {
  if (!token) throw new Refusal('BANK-TOKEN', 'This service wants its token')
}

interface AccountRequest {
  readonly getDigiAccount360Request: {
    readonly msgBdy: { readonly accountNumber: string; readonly authorizationToken?: string }
  }
}
interface Visit extends Readonly<
  Record<'authenticationToken' | 'acctNb' | 'ctgry' | 'sbCtgry' | 'sbSbCtgry' | 'sbjct', string>
> {
  readonly onCallServiceSRDetails: Readonly<
    Partial<Record<'transactionAmt' | 'chequeNumber' | 'totalAmountOfAllCheques', string>>
  >
}

export const doorstep: Record<string, Interface> = {
  GetDSBConfiguration: ({ CategoryName }: { CategoryName: string }, { customer }) => {
    const subsubCategory = kinds.get(CategoryName)
    if (!subsubCategory) throw new Refusal('BANK-CATEGORY', 'No such service')
    const authToken = `doorstep-${customer.number}`
    const codes = { category: '17', subCategory: '48', subsubCategory, subsubCategoryName: CategoryName }
    return { DSBConfiguration: [{ authToken, ...codes, channel: '1', serviceType: '2', source: '7' }] }
  },

  DSBAccountNumberCheck: (request: AccountRequest, context) => {
    checkHeaders(request)
    const { accountNumber, authorizationToken } = request.getDigiAccount360Request.msgBdy
    checkToken(authorizationToken)
    const flag = isRegistered(ownAccount(accountNumber, context))
    // The same flag goes out in two forms, as a boolean twice and as text in cashPickUp: true,
    // 'true', true.
    const onCallServiceDetails = [{ cashDelivery: flag, cashPickUp: String(flag), isRegistered: flag }]
    return { getDigiAccount360Response: { msgHdr: ok, msgBdy: { onCallServiceDetails } } }
  },

  DSBServiceRequest: (request: { createDigiCaseRequest: { msgBdy: { createcaseReq: [Visit] } } }, context) => {
    checkHeaders(request)
    const [visit] = request.createDigiCaseRequest.msgBdy.createcaseReq
    checkToken(visit.authenticationToken)
    const account = ownAccount(visit.acctNb, context)
    const { transactionAmt, totalAmountOfAllCheques, chequeNumber = '' } = visit.onCallServiceSRDetails
    // The total of the cheques takes precedence, and transactionAmt counts only when that total is
    // absent.
    const amount = paise(totalAmountOfAllCheques ?? transactionAmt)
    // From here on refusals are returned as cases that failed, while a missing token or an unknown
    // service is thrown.
    if (!isRegistered(account)) return refusedCase('Account is not registered for doorstep banking')
    // A delivery takes money out of the account, so it needs an unused cheque and enough balance.
    // Other visits skip both tests.
    if (visit.sbjct === 'Cash Delivery') {
      if (chequeStatus(context.customer, account.id, chequeNumber) !== 'U')
        return refusedCase('This cheque cannot be used.')
      // Money on hold is left out. With a balance of 5000 and 1000 on hold, 4000 passes and 4001
      // does not.
      if (amount > account.balance - account.hold) return refusedCase('The account does not cover this amount.')
    }
    // With the codes from GetDSBConfiguration a cash delivery becomes '17:48:387' and a pickup
    // '17:48:388'.
    const codes = [visit.ctgry, visit.sbCtgry, visit.sbSbCtgry].join(':')
    return fileCase(
      { codes, subject: visit.sbjct, account: account.id, description: `Amount: ${plain(amount)}` },
      context,
    )
  },
}
