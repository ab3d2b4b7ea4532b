/*
 * Answers the questions that decide what a customer may do: which services are allowed, whether
 * something is still unconfirmed, which transfer purposes exist, what kind of account a product is
 * and whether another payee fits. The answers come from fixed tables, from the customer's traits
 * and payees and, for products, from the accounts of the whole bank. NreNroCheckingAccounts can
 * also change a trait.
 */
import type { Interface } from '../../../bank'
import { depositProduct, residenceOf } from '../../../model/deposit-products'
import { answerLists } from '../../../model/lists'

/** What mandate holders of non-resident accounts may do: look, pay and guard their card, but order nothing. */
const services: Readonly<Record<string, 'Allowed' | 'Disallowed'>> = {
  Cheque_Book_request_Cheque_Status_Inquiry: 'Disallowed',
  Stop_Cheque_Pay_Inquiry: 'Disallowed',
  'Debit_Card-Reset_Instant_Pin': 'Allowed',
  Debit_Card_Hot_list_Self: 'Allowed',
  Debit_Card_Temp_Block_Unblock_Self: 'Allowed',
  'Card_Limit-Increase_Decrease': 'Disallowed',
  'BHARAT_PAYMENTS-Bill_Nest_Payments': 'Allowed',
  Door_Step_Banking: 'Disallowed',
  'Door_Step_Banking-Cash_Delivery_Request': 'Allowed',
  'Door_Step_Banking-Cash_Pick_up_Request': 'Allowed',
  RECHARGE: 'Allowed',
  'RECHARGE-MOBILE': 'Allowed',
  'RECHARGE-DTH': 'Allowed',
  'RECHARGE-DATA_Recharge': 'Allowed',
  GST_PAYMENTS: 'Allowed',
  'GST_PAYMENTS-Challan_Upload': 'Disallowed',
  'GST_PAYMENTS-Transfers': 'Disallowed',
  'GST_PAYMENTS-Reports': 'Allowed',
  '15_G_H_Submission': 'Disallowed',
}

/**
 * Keyed by the module named in the request; TransferPurposeFetch answers an unknown module with an
 * empty list and still reports success.
 */
const lookups: Readonly<Record<string, readonly string[]>> = {
  NRO_TRANSFER_PURPOSE: ['Family maintenance', 'Education', 'Medical treatment', 'Loan repayment'],
  NRO_PRODUCT_CODE: ['1302-NRO SAVINGS'],
}
/** As many payees as one customer may have. */
const mostPayees = 20

export const gates: Record<string, Interface> = {
  NreNroCheckingAccounts: (
    { DemoUpdate, countryCode }: { DemoUpdate?: string; countryCode?: string },
    { customer },
  ) => {
    // The trait is cleared before the answer is built, so the request that confirms already reads
    // tesk_result as false.
    if (DemoUpdate === 'Yes') customer.traits.unconfirmed = false
    // The table of services is the same for each customer, and the caller decides whether it
    // applies. An unset trait counts as confirmed, because only true is reported as unconfirmed.
    return {
      all_status: Object.entries(services).map(([serviceID, status]) => ({ serviceID, status })),
      tesk_result: customer.traits.unconfirmed === true,
      ...(countryCode === 'IN' && { countryName: 'India' }),
    }
  },
  TransferPurposeFetch: ({ FetchDataReq: { module } }: { FetchDataReq: { module: string } }) => ({
    status: 'success',
    lookup: (lookups[module] ?? []).map((value) => ({ value })),
  }),
  PrdValWithinAccts: ({ validatePrdFrAcc: { prdCode } }: { validatePrdFrAcc: { prdCode: string } }, { bank }) => {
    // The product is taken from the first account in the bank that has this code, whoever owns it;
    // depositProduct is the fallback for a code that no account uses.
    const product = bank.customers
      .flatMap(({ accounts }) => accounts)
      .find((account) => account.product.code === prdCode)?.product
    return { validatePrdFrAccResp: { accProdType: residenceOf(product ?? depositProduct(prdCode)) } }
  },
  // Asks whether one more payee may be added: 19 payees give success and 20 give failure. Nothing
  // is counted by day.
  BeneDailyLimit: (_body, { customer }) => ({
    beneCountResponse: { status: customer.payees.length < mostPayees ? 'success' : 'failure' },
  }),
}

answerLists({
  // Three rows, one for each way to transfer, with the same limits as text: from 1 to 5000 at a
  // time and 10000 a day.
  getMinorTxnLimits: () =>
    ['NEFT', 'IMPS', 'Within the bank'].map((type) => ({
      TXN_TYPE: type,
      TXN_MIN_LMT: '1',
      TXN_MAX_LMT: '5000',
      DAILY_LMT: '10000',
    })),
})
