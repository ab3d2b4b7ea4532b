import type { Context, Interface } from '../../../bank'
import { ownAccount } from '../../../model/asking'
import { brandedAccount } from '../../../model/branded'
import { isOpen } from '../../../model/cases'
import type { Account, Customer } from '../../../model/customer'
import { day, timestamp } from '../../../model/day'
import { ward } from '../../../model/holders'
import { answerLists, type Row } from '../../../model/lists'
import { plain } from '../../../model/money'
import { byMember, netBalanceServes } from '../../../model/net-balance'
import { ok } from '../../../wire'

/** What the app learns about the signed-in customer: summary, accounts, balances, profile. */
const available = ({ balance, hold }: Account): number => balance - hold
const isClosed = ({ status }: Account): boolean => status === '1'

const accountRecord = (account: Account, owner: Customer): object => ({
  acctId: account.id,
  acctTp: account.type,
  crntSts: account.status,
  crntStsDesc: account.statusText,
  custRltnsp: account.relation,
  avlBal: plain(available(account)),
  netBalance: plain(account.balance),
  unclearFunds: plain(account.unclear),
  prdNm: `${account.product.code}-${account.product.name}`,
  brnchId: account.branch.id,
  brnchNm: account.branch.name,
  acctOpngDt: `${day(account.opened)}T00:00:00`,
  crncyCd: 'INR',
  curShrtNm: 'INR',
  clsfctn: 'REGULAR',
  sfDpstBxID: '',
  custName: account.relation === 'GUR' ? ward.customerName : owner.name,
  codGoalName: '',
  ...(account.deposit && {
    dpstSts: isClosed(account) ? 'ACCOUNT CLOSED' : 'ACCOUNT OPEN REGULAR',
    depCdNb: account.deposit.number,
    tnrInMnth: account.deposit.months,
    vluDt: day(account.opened),
    rltnDt: day(account.opened),
    mtrtyDt: day(account.deposit.matures),
  }),
})

function familyTotals(accounts: readonly Account[]): object[] {
  const open = accounts.filter((account) => !isClosed(account))
  return [...new Set(open.map(({ type }) => type))].map((type) => {
    const family = open.filter((account) => account.type === type)
    return {
      acctTp: type,
      ttlAcctCnt: family.length,
      ttlBal: plain(family.reduce((sum, account) => sum + available(account), 0)),
    }
  })
}

function summary(customer: Customer): object {
  const { accounts, address } = customer
  return {
    msgHdr: ok,
    msgBdy: {
      custDtlsRp: [
        {
          custId: customer.number,
          custmrNm: customer.name,
          mblNb: customer.mobile,
          emailId: customer.email || null,
          dob: day(customer.born),
          incomeTaxNumber: customer.pan,
          gndr: customer.gender,
          aadharNb: customer.pan ? '' : `00${customer.number}`,
          prmryCustmr: 'Y',
        },
      ],
      custImg: '',
      addrDtls: {
        addrLn1: address.lines[0],
        addrLn2: address.lines[1],
        addrLn3: address.lines[2],
        cty: address.city,
        cntrySbDvsn: address.state,
        cntry: 'IN',
        pnCd: address.pin,
      },
      csDtlsRp: [],
      ...(accounts.length > 0 && {
        acctDtlsRp: accounts.map((account) => ({
          acctDtlsRsp: { srcCustId: customer.number },
          acctAddtnlDtlsRp: [accountRecord(account, customer)],
        })),
        acctSumry: familyTotals(accounts),
      }),
    },
  }
}

/** What holders of a product for minors may open. */
const featuresForMinors = [
  'UIUX_DashboardLanding',
  'UIUX_DashboardHome',
  'UIUX_AccountDashboard',
  'UIUX_RedeemDeposit',
  'UIUX_TransferMenu',
  'UIUX_OtherAccMenu',
  'UIUX_TransferOther',
  'UIUX_AddBeneficiary',
  'UIUX_ManageBeneficiary',
  'UIUX_TransferWithin',
  'UIUX_TransferHistory',
].map((featureName) => ({
  products: '1060',
  featureName,
}))
const holds = ({ accounts }: Customer, word: string): boolean =>
  accounts.some(({ product }) => product.name.startsWith(word))

interface HoldFundsRequest {
  readonly GetDigiHoldFundRequest: {
    readonly msgBdy: { readonly accDet: readonly { readonly accNum: string }[]; readonly accDetInfo: string }
  }
}
interface BalanceRequest {
  readonly getDigiCombBalByAcctIdReq: { readonly msgBdy: { readonly accountId: string } }
}

export const customerInterfaces: Record<string, Interface> = {
  CustViewDashboard: (_body, { customer }) => {
    return {
      Cust36resp: { getCustomer360SummaryRep: summary(customer) },
      featureAccessList: featuresForMinors,
      PlimsyAccount: brandedAccount(customer, 'instant'),
      OchrelanAccount: brandedAccount(customer, 'coBranded'),
      ...(customer.defaultAccount && { defaultAcc: customer.defaultAccount }),
      custAccPrdCdResp: {
        isNREAccountAvailable: holds(customer, 'NRE'),
        isNROAccountAvailable: holds(customer, 'NRO'),
      },
    }
  },
  Customer360SummaryView: (_body, { customer }) => ({ getCustomer360SummaryRep: summary(customer) }),

  HoldFunds: ({ GetDigiHoldFundRequest: { msgBdy } }: HoldFundsRequest, context) => ({
    msgHdr: ok,
    accDetInfo: msgBdy.accDetInfo,
    updatedArray: msgBdy.accDet.map((row) => ({
      ...row,
      holdFunds: row.accNum ? plain(ownAccount(row.accNum, context).hold) : '0.00',
    })),
  }),
  SingleCASABalanceRefresh: ({ getDigiCombBalByAcctIdReq: { msgBdy } }: BalanceRequest, context) => ({
    getDigiCombBalByAcctIdRep: {
      msgHdr: ok,
      msgBdy: { combinedWithBalance: plain(available(ownAccount(msgBdy.accountId, context))) },
    },
  }),
  TransferAuditlogService: () => ({ status: 'success' }),

  CovidGetOrvixDetails: (query: ProfileQuery, { signedIn, customer, bank }) => ({
    getDigiOrvCustomerDetailsResponse: {
      msgHdr: ok,
      msgBdy: { customerDetailsRes: signedIn ? profile(customer) : residence(query, bank) },
    },
  }),
  fetchNetBalance: byMember,
  DynamicChequeLeaves: (_body, { customer }) => ({
    dynamicChequeLeaveRep: {
      status: 'success',
      customerType: customer.traits.premium ? 'VLM' : 'REG',
      chequeLeaves: [
        { type: 'SA', chequeLeaves: '25' },
        { type: 'REG', chequeLeaves: '50' },
        { type: 'VLM', chequeLeaves: '100' },
      ],
    },
  }),
}

netBalanceServes({
  mopreq: (_body, { customer }) => ({
    mopResp: Object.fromEntries(
      customer.accounts.map(({ id, relation }) => [
        id,
        relation.startsWith('J') || relation === 'AUS' ? 'Either or Survivor' : 'Single',
      ]),
    ),
  }),
})

interface ProfileQuery {
  readonly getDigiOrvCustomerDetailsRequest?: {
    readonly msgBdy: { readonly customerDetailsReq: { readonly ucic: string } }
  }
}
const entityType = (customer?: Customer): string => (customer?.traits.nonResident === 'owner' ? 'NRI' : 'I')

/** All that is told of a profile before the sign-in. */
const residence = ({ getDigiOrvCustomerDetailsRequest: query }: ProfileQuery, bank: Context['bank']): object => ({
  aboutCustomerDetails: { entityType: entityType(bank.find(query?.msgBdy.customerDetailsReq.ucic)) },
})

function profile(customer: Customer): object {
  const [firstName = '', ...rest] = customer.name.split(' ')
  const branch = customer.accounts[0]?.branch ?? { id: '1021', name: 'Bengaluru, Indiranagar' }
  const [addressLine1, addressLine2, addressLine3] = customer.address.lines
  const address = {
    addressLine1,
    addressLine2,
    addressLine3,
    city: customer.address.city,
    country: 'IN',
    pincode: customer.address.pin,
    pobox: '',
    landline: '',
  }
  const requests = customer.cases.map(({ id, status, opened, details }) => ({
    srNumber: id,
    status,
    reportedOn: timestamp(opened),
    associatedCustomer: customer.number,
    ...details,
  }))
  return {
    aboutCustomerDetails: {
      entityFlag: 'I',
      entityType: entityType(customer),
      homeBranch: `${branch.id}-${branch.name}`,
      ucic: customer.number,
    },
    individualCustomerDetails: {
      firstName,
      middleName: '',
      lastName: rest.join(' '),
      fatherName: '',
      occuapation: 'SALARIED',
      employeeNumber: '',
      mobileNumber: customer.mobile,
    },
    addressDetails: [
      { addressType: '6', ...address },
      { addressType: '8', ...address },
    ],
    isCurrentAddressSameAsPermanent: true,
    srPendingList: requests.filter(isOpen),
    srCompletedList: requests.filter((request) => !isOpen(request)),
  }
}

const products = (context: Context): Row[] =>
  [
    ...new Map(
      context.bank.customers.flatMap(({ accounts }) => accounts).map(({ product }) => [product.code, product]),
    ).values(),
  ].map(({ code, name }) => ({
    PROD_CODE: code,
    ISNRE: name.startsWith('NRE') ? 'NRE' : '',
    ISNRO: name.startsWith('NRO') ? 'NRO' : '',
  }))
const branchCode = ([id]: readonly string[], { bank }: Context): Row[] => {
  const branch = bank.customers.flatMap(({ accounts }) => accounts).find((account) => account.branch.id === id)?.branch
  return branch ? [{ IFSC_CODE: branch.ifsc }] : []
}

answerLists({
  get_MFIDetails: (_binds, { customer }) => [{ IS_MFI_CUSTOMER: String(Boolean(customer.traits.microfinance)) }],
  getProdMaster: (_binds, context) => products(context),
  NRCASAAccounts: (_binds, context) =>
    products(context).flatMap(({ PROD_CODE = '', ISNRE, ISNRO }) =>
      ISNRE || ISNRO ? [{ NR_TYPE: ISNRE || ISNRO || '', PRODUCT_CODE: PROD_CODE }] : [],
    ),
  getIFSCBranch: branchCode,
  branchCodeBasedIFSC: branchCode,
})
