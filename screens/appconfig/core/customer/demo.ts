/*
 * Builds the canned bank answers the demo runs on and files them under the datafile names that
 * hold them. Small builders turn names and amounts into rows, and the same customer id, savings
 * number and payee names feed several answers, so a payee chosen in one list has the same account
 * number in another. Everything is computed once, when the module loads, in the order written,
 * because later constants read earlier ones. A change to a shared value therefore reaches the
 * summary, payee lists, standing instruction and favourite together.
 */
import { feature } from '#page'
import { emptied, holdingsOf, personOf } from '../../../../scripts/app/core/customer/context/context'
import type { AccountRecord, CustomerSummary } from '../../../../scripts/app/core/customer/context/contract'

/** What the offline demo shows: one customer, their accounts, and one statement for all of them. */
const customer = '70000001'
/**
 * Also the account given in both transfer-limit answers, so the limits belong to an account the
 * summary lists.
 */
const savings = '10200000000001'
const branch = {
  brnchId: '1021',
  brnchNm: 'Bengaluru, Indiranagar',
  crncyCd: 'INR',
  curShrtNm: 'INR',
  custName: 'Asha Rao',
  custRltnsp: 'SOW',
}
type Listed = NonNullable<CustomerSummary['acctDtlsRp']>[number]
/**
 * The balance serves as both available and net balance, with no uncleared funds. The branch fields
 * and then more are spread last, so more can override any default; the fixed deposit adds its term
 * fields this way.
 */
const account = (
  acctId: string,
  acctTp: AccountRecord['acctTp'],
  prdNm: string,
  balance: string,
  more: Partial<AccountRecord> = {},
): Listed => ({
  acctDtlsRsp: { srcCustId: customer },
  acctAddtnlDtlsRp: [
    {
      acctId,
      acctTp,
      crntSts: '8',
      crntStsDesc: 'ACCOUNT OPEN REGULAR',
      prdNm,
      avlBal: balance,
      netBalance: balance,
      unclearFunds: '0.00',
      acctOpngDt: '2022-04-04T00:00:00',
      ...branch,
      ...more,
    },
  ],
})
/**
 * Keeps the demo from ageing: with a clock in 2030, years(-1) gives '2029' and years(2) gives
 * '2032'. The callers run at load, so a session that crosses New Year keeps the old dates.
 */
const years = (ahead: number): string => String(new Date().getFullYear() + ahead)
/**
 * The term must agree with the dates: 4 April of last year to 4 April two years ahead is three
 * years, the 36 months given here.
 */
const deposit = {
  dpstSts: 'ACCOUNT OPEN REGULAR',
  depCdNb: '1',
  tnrInMnth: 36,
  vluDt: `${years(-1)}-04-04`,
  rltnDt: `${years(-1)}-04-04`,
  mtrtyDt: `${years(2)}-04-04`,
}

const summary: CustomerSummary = {
  custDtlsRp: [
    {
      custId: customer,
      custmrNm: 'Asha Rao',
      mblNb: '919800000000',
      emailId: 'asha@example.in',
      dob: '1990-05-17',
      incomeTaxNumber: 'ABCPR1234F',
    },
  ],
  custImg: '',
  addrDtls: {
    addrLn1: '12, 4th Cross',
    addrLn2: 'HAL 2nd Stage',
    addrLn3: 'Indiranagar',
    cty: 'Bengaluru',
    cntrySbDvsn: 'Karnataka',
    cntry: 'IN',
    pnCd: '560038',
  },
  acctDtlsRp: [
    account(savings, 'SA', '1001-SAVINGS REGULAR', '48250.00'),
    account('20200000000002', 'CA', '2001-CURRENT REGULAR', '125000.00'),
    account('30300000000003', 'TD', '3001-FIXED DEPOSIT', '200000.00', deposit),
  ],
  acctSumry: ['SA', 'CA', 'TD'].map((acctTp) => ({ acctTp, ttlAcctCnt: 1, ttlBal: '0' })),
}

const profile = {
  customerDetailsRes: {
    aboutCustomerDetails: {
      entityFlag: 'I',
      entityType: 'I',
      homeBranch: `${branch.brnchId}-${branch.brnchNm}`,
      ucic: customer,
    },
    srPendingList: [],
    srCompletedList: [],
  },
}

/**
 * The amount appears twice: as transactionAmount, and under deposit for a credit or withdrawal for
 * a debit, so a row has just one of those two keys. The balance is passed in, not calculated.
 */
const entry = (
  id: string,
  date: string,
  description: string,
  amount: string,
  credit: boolean,
  balanceAmount: string,
): object => ({
  id,
  instrumentNumber: id,
  transactionCurrency: 'INR',
  description,
  bookingDateTime: `${date}T10:30:00`,
  balanceAmount,
  transactionAmount: amount,
  creditDebitIndicator: credit ? 'CR' : 'DR',
  [credit ? 'deposit' : 'withdrawal']: amount,
})
/**
 * Rows run from newest to oldest and the balances must add up by hand: 1700.00 plus the salary of
 * 47000.00 is 48700.00, and less 450.00 is 48250.00, the savings balance in the summary.
 */
const statement = {
  getDigiAccountStatementResponse: {
    msgHdr: { rslt: 'OK' },
    msgBdy: {
      account: [
        entry('DEMO3', `${years(-1)}-12-28`, 'UPI/Corner Store', '450.00', false, '48250.00'),
        entry('DEMO2', `${years(-1)}-12-24`, 'NEFT/Salary', '47000.00', true, '48700.00'),
        entry('DEMO1', `${years(-1)}-12-20`, 'Electricity bill', '1300.00', false, '1700.00'),
      ],
    },
  },
}

const elsewhere = { beneficiaryIfsc: 'NRVB0000412', beneficiaryBankName: 'Northriver Bank', transferMode: 'NEFT' }
const atOtherBanks = ['Kiran Joshi', 'Leela Nair', 'Omar Ali'] as const
const atThisBank = ['Maya Sen', 'Tarun Bose']
/**
 * Ends the number with the character code of the first letter: K is 75, so Kiran Joshi gets
 * 501002003075. Two names with the same initial would share an account number, so give a new payee
 * an unused initial.
 */
const accountOf = (name: string): string => `5010020030${name.charCodeAt(0)}`
const nickOf = (name: string): string => name.split(' ')[0]!.toUpperCase()
const payees = (status: 'A' | 'U', bank: object, ...names: string[]): object[] =>
  names.map((name) => ({
    beneficiaryAccountNo: accountOf(name),
    beneficiaryName: name,
    nickName: nickOf(name),
    status,
    ...bank,
  }))
/**
 * The column name is a parameter because the two lists call the account number differently:
 * BENEFICIARY_ACC_NO for other banks, BENEFICIARY_ACCOUNT_NO within the bank.
 */
const chooseRows = (names: readonly string[], column: string, bank: object = {}): object[] =>
  names.map((name) => ({
    [column]: accountOf(name),
    BENEFICIARY_NAME: name,
    NICK_NAME: nickOf(name),
    ...bank,
  }))
const listed = (resultset: readonly object[]): object => ({ morvaneLOVReqResponse: { result: { resultset } } })
const toOtherBanks = chooseRows(atOtherBanks, 'BENEFICIARY_ACC_NO', {
  BENEFICIARY_IFSC: elsewhere.beneficiaryIfsc,
  BENEFICIARY_BANK_NAME: elsewhere.beneficiaryBankName,
})
const withinBank = chooseRows(atThisBank, 'BENEFICIARY_ACCOUNT_NO')

/**
 * Pays the first payee within the bank, so its account is found in that list too. The dates span
 * three full years around the current one, which keeps the instruction running.
 */
const pocketMoney = {
  id: '7001',
  counterpartyIban: accountOf(atThisBank[0]!),
  instructedAmount: '1500.00',
  instructedCurrency: 'INR',
  startDate: `${years(-1)}-04-01`,
  endDate: `${years(2)}-03-31`,
  priority: '1',
  schedule: { frequency: '4' },
}
const ok = { rslt: 'OK' }

const [landlord] = atOtherBanks
/**
 * The debited account repeats the savings number as a literal, so change both together. The
 * payee's account, nickname and bank code come from the same sources as the payee lists.
 */
const initiateOrderReq = {
  dbtrAcctId: '10200000000001',
  cdtrAcctId: accountOf(landlord),
  acctNm: landlord,
  amt: '12000.00',
  txnTp: 'NEFT',
  pmtDesc: 'Rent',
  finInstnId: elsewhere.beneficiaryIfsc,
  nckNm: nickOf(landlord),
}
/**
 * The order is kept as JSON text inside the favourite, so a reader has to parse scrjson before it
 * can use the fields.
 */
const rent = {
  txntype: 'NEFT',
  nickname: 'Rent',
  scrid: 'FT_INTERBANKTRANSFER',
  userid: customer,
  scrjson: JSON.stringify({ initiateDigiOrderRequest: { msgBdy: { initiateOrderReq } } }),
}

const transactionTypeLimits = ['NEFT', 'IMPS', 'WITHIN_BANK'].map((txnType) => ({
  txnType,
  txnMinLimit: '1',
  txnMaxLimit: '200000',
  txnMaxLimitPerDay: '500000',
}))

/**
 * In CONTEXT_DATA the later spreads win over the earlier ones, so emptied() has to come first or
 * it could overwrite the customer's values.
 */
export default feature({
  datafiles: {
    Customer_Data: { offlineData: { getDigiCustomer360ViewResponse: { msgBdy: summary } } },
    getDigiAccountStatementResponse: statement,
    CONTEXT_DATA: { ...emptied(), ...personOf(summary), ...holdingsOf(summary), cust360resp: summary },
    DEMO_DATA: {
      offlineData: {
        AppVersion: { allowed: 'Y' },
        UserUpdateService: { nickname: 'Asha' },
        CovidGetOrvixDetails: { getDigiOrvCustomerDetailsResponse: { msgHdr: { rslt: 'OK' }, msgBdy: profile } },
        FavouritesInt: { tbKorbFavourites: [rent] },
        OtherBankBeneficiary: { BeneficiarydetailsResp: toOtherBanks },
        InterBankBeneficiary: { BeneficiarydetailsResp: withinBank },
        IntraBeneficiary: listed(toOtherBanks),
        getLovSI: listed(withinBank),
        QueryStandingInstructions_Res: {
          enquireDigiStandingInstructionRes: { msgHdr: ok, resMsgBdy: { enquiretStdInstrRes: [pocketMoney] } },
        },
        GetSIOtherBank: { enquireDigiStandingInstructionNEFTRes: { msgHdr: ok, msgBdy: {} } },
        GenOTP: { generateOTPResponse: [{ RefNo: '1234567890' }] },
        BeneDailyLimit: { beneCountResponse: { status: 'success' } },
        viewBenfDetails_Res: {
          tbZolpBeneficiaryDetails: payees('A', elsewhere, ...atOtherBanks),
        },
        viewbenfIntrabank1_Query: { tbZolpIntrabankBeneficiary: payees('A', {}, ...atThisBank) },
        viewInactiveBenfList_Res: {
          tbZolpInactiveBeneficiaryDetails: payees('U', elsewhere, 'Gita Das', 'Hari Om', 'Zoya Khan'),
        },
        viewInactiveBenfIntrabank1_Query: {
          tbZolpInactiveIntrabankBeneficiary: payees('U', {}, 'Balu Raj', 'Isha Jain', 'Noor Mir'),
        },
        ctlimitAccountList: { accountList: { accounts: [savings] } },
        CtlimitAccount: { CtlLimitAccountDto: { accountNo: savings, transactionTypeLimits } },
        morvaneLogoutRequest: { status: 'success' },
      },
    },
  },
  literals: {
    LIT_NOT_IN_DEMO: {
      en: 'This is not part of the demo.',
      hi: 'यह डेमो में शामिल नहीं है।',
      ka: 'ಇದು ಡೆಮೊದಲ್ಲಿ ಇಲ್ಲ.',
      ta: 'இது டெமோவில் இல்லை.',
    },
  },
})
