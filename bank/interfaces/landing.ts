import { randomBytes } from 'node:crypto'
import type { Context, Interface } from '../bank'
import { brandedAccount } from '../model/branded'
import { answerLists, type Row } from '../model/lists'
import { Refusal } from '../wire'

/** News, notifications and search of the landing, and the partners to whom it leads. */
const news = {
  LOGIN: [],
  LANDING: [
    'Never share your OTP: nobody at halvern will ask for it.',
    'Branches are closed on Republic Day, 26 January. Transfers work as usual.',
    'Deposits of 12 months earn 7.10 % a year from this week on.',
  ],
}

const seen = new WeakSet<Context['customer']>()
const ownToken = (customer: Context['customer']): string =>
  Buffer.from(`${customer.number}:${randomBytes(9).toString('hex')}`).toString('base64')

export const landing: Record<string, Interface> = {
  ReportBanner: ({ place }: { place: keyof typeof news }) => ({
    tbReportBanner: (news[place] ?? []).map((message) => ({ message })),
  }),
  UpdateReadNotification: (_body, { customer }) => {
    seen.add(customer)
    return { status: 'success' }
  },
  MutualFundSso: (_body, { customer }) => ({
    MFLoginResponse: { URL: `/sandbox/partner/mutual-funds?data=${ownToken(customer)}` },
  }),
  CustomerTokenGenerationITR: (
    { RequestJson: { dataPart1 } }: { RequestJson: { dataPart1: string } },
    { customer },
  ) => {
    const [bankUser, pan] = dataPart1.split('^')
    if (!bankUser || pan !== customer.pan) throw new Refusal('BANK-ITR', 'The PAN does not belong to this customer')
    return { status: 'success', encryptedData: ownToken(customer) }
  },
}

/** Names of services with the calls that open them, on the site and on the phone. */
const searched: readonly (readonly [name: string, screen: string, phone?: string])[] = [
  ['Accounts', 'UIUX_AccountDashboard', 'morvane.app.funAccount()'],
  ['Send money (transfers)', 'UIUX_TransferMenu'],
  ['Transfer between your own accounts', 'UIUX_TransferOwn'],
  ['Transfer within halvern', 'UIUX_TransferWithin'],
  ['Transfer to another bank', 'UIUX_TransferOther'],
  ['Quick transfer within halvern', 'UIUX_TransferWithinQFT'],
  ['Quick transfer to another bank', 'UIUX_TransferOtherQFT'],
  ['Favourite transfers', 'UIUX_FavouriteTransaction'],
  ['Transfer history', 'UIUX_TransferHistory'],
  ['New standing instruction', 'UIUX_CreateSI'],
  ['My standing instructions', 'UIUX_ViewSI'],
  ['Scheduled transfers', 'UIUX_ScheduledTransHistory'],
  ['Transfer limits', 'UIUX_ManageLimit'],
  ['Share your account details (MMID)', 'UIUX_QueryGenerateMMID'],
  ['Payments and recharges', 'UIUX_PaymentsRecharge'],
  ['Mobile recharge', 'UIUX_MobileRecharge'],
  ['DTH recharge', 'UIUX_DTHRecharge'],
  ['Data-card recharge', 'UIUX_DataCardRecharge'],
  ['Recharge history', 'UIUX_RechargeHistory'],
  ['All recharges', 'UIUX_DataCardMenu'],
  // The phone lists the registered billers in a menu of their own.
  ['Pay my bills', 'UIUX_ViewPayBills', "morvane.util.launchScreen('UIUX_BillNestMenu')"],
  ['Pay a bill once', 'UIUX_InstantBillPayment'],
  ['Add a biller', 'UIUX_AddBiller'],
  ['Bill payment history', 'UIUX_PaymentHistory'],
  ['Pay GST', 'UIUX_GSTTransfer'],
  // The phone's menu says that challans are uploaded on the site.
  ['Upload a GST challan', 'UIUX_GSTChallan', "morvane.util.launchScreen('UIUX_GSTMenu')"],
  ['GST payments made', 'UIUX_GSTReport'],
  ['Add a payee', 'UIUX_AddBeneficiary'],
  ['My payees', 'UIUX_ManageBeneficiary'],
  ['Account statement', 'UIUX_BankStatement'],
  ['Tax deducted (TDS)', 'UIUX_TDSEnquiry'],
  ['Order a cheque book', 'UIUX_ChequeBookRequest'],
  ['Cheque status', 'UIUX_ChequeEnquiry'],
  ['Stop a cheque', 'UIUX_StopChequePay'],
  ['Announce a cheque (positive pay)', 'UIUX_AddPositivePay'],
  ['Announced cheques (positive pay)', 'UIUX_ViewPositivePay'],
  ['Cash delivery to your home (doorstep)', 'UIUX_DSBCashdelivery'],
  ['Cash pick-up at home (doorstep)', 'UIUX_DSBCashpickup'],
  ['Cheque pick-up at home (doorstep)', 'UIUX_DSBChequePickUp'],
  ['Open a deposit', 'UIUX_OpenNewDeposit'],
  ['Fixed deposits', 'UIUX_DepositSummary'],
  ['Recurring deposits', 'UIUX_RDepositSummary'],
  ['Redeem Deposit', 'UIUX_RedeemDeposit'],
  ['Update Maturity Instruction', 'UIUX_UpdateMaturityInstructions'],
  ['Submit Form 15G/15H', 'UIUX_Form15G15H'],
  ['Submitted Forms 15G/15H', 'UIUX_ViewSubmittedForm15G15H'],
  ['Debit cards', 'UIUX_DebitCardMain'],
  ['Cash without a card', 'UIUX_CardlessWithdrawal'],
  ['Service requests', 'UIUX_ServiceRequestMenu'],
  ['Block an account', 'UIUX_BlockAccount'],
  ['Unblock an account', 'UIUX_UnblockAccount'],
  ['Update PAN', 'UIUX_UpdatePAN'],
  ['Change e-mail address', 'UIUX_UpdateEmailID'],
  ['Change address with Aadhaar', 'UIUX_ChangeCommunicationAddr'],
  ['Manage nominees', 'UIUX_ManageNominee'],
  ['Change the type of account', 'UIUX_ChangeAccountVariant'],
  ['Demand draft', 'UIUX_DemandDraft'],
  ['Interest certificate', 'UIUX_InterestCertificate'],
  ['Balance certificate', 'UIUX_BalanceConfirmationCertificate'],
  ['Change mobile number', 'UIUX_AssistedUpdateMobileNUm'],
  ['Change address by video call', 'UIUX_Assisted_ChangeCommunicationAddr'],
  ['Change name', 'UIUX_Assisted_NameChangeRequest'],
  ['Change signature', 'UIUX_Assisted_SignatureChangeRequest'],
  ['Overdraft against a deposit', 'UIUX_Assisted_ODagainstFD'],
  ['Close an overdraft', 'UIUX_AssistedODAgainstFDClosure'],
  ['Change e-mail address by video call', 'UIUX_AssistedUpdateEmailID'],
  ['Reactivate a dormant account', 'UIUX_DormantAccountActivationRequest'],
  ['Close an account', 'UIUX_AccountClosureRequest'],
  ['Requests by video call', 'UIUX_AssistedServicesMBMenu'],
  ['Status of my requests', 'UIUX_ServiceReqStatus'],
  ['Status of self-service requests', 'UIUX_DIYServiceReqStatus'],
  ['Status of video-call requests', 'UIUX_AssistedServiceReqStatus'],
  ['Track cheque book or card', 'UIUX_TrackChqBkDebitCrdStatus'],
  ['Investments', 'UIUX_WealthManagement'],
  ['IPO', 'UIUX_IPOMenu'],
  ['Apply for an IPO', 'UIUX_IPOApply'],
  ['IPO orders', 'UIUX_IPOOrderHistory'],
  ['Register a demat account', 'UIUX_IPORegistration'],
  ['Pension scheme (NPS)', 'UIUX_NPS'],
  ['Insurance', 'UIUX_ApplyInsurance'],
  ['Government life cover (PMJJBY)', 'UIUX_PMJJBYInsurance'],
  ['COVID-19 health cover', 'UIUX_COVID19HealthInsurance'],
  ['Life insurance', 'UIUX_LifeInsurance'],
  ['General insurance', 'UIUX_GeneralInsurance'],
  ['Health insurance', 'UIUX_HealthInsurance'],
  ['Term insurance: TORVA Provident', 'UIUX_TermInsurance'],
  ['Motor insurance: Stanmere General', 'UIUX_StanGenMotorInsurance'],
  ['Travel insurance: Stanmere General', 'UIUX_StanGenTravel'],
  ['Motor insurance: Brenta MS', 'UIUX_BrentsMotorInsurance'],
  ['Home contents: Brenta MS', 'UIUX_BrentaHomeContent'],
  ['Health insurance: Stanmere General', 'UIUX_HealthStanmereGen'],
  ['Health insurance: Brenta MS', 'UIUX_BrentaMSHealthPlan'],
  ['Offers and rewards', 'UIUX_OffersMenu'],
  ['E-verify your tax return', 'UIUX_ETaxServices'],
  ['Profile and settings', 'UIUX_ProfileSettingsMain'],
  ['Change password or MPIN', 'UIUX_ChangePassword'],
  ['Help', 'UIUX_Help'],
  ['Write to us', 'UIUX_HelpWriteToUs'],
]
const ofMicrofinance: typeof searched = [
  ['Ask for a new loan', 'UIUX_MFINewProductRequest'],
  ['Change address or mobile number', 'UIUX_MFIAddressChange'],
  ['Complaint', 'UIUX_MFIRaiseGrievance'],
]
/** Found by their holders alone. */
const branded = (customer: Context['customer']): typeof searched => [
  ...(brandedAccount(customer, 'instant')
    ? [['Plimsy account and virtual card', 'UIUX_PlimsyAccount', 'morvane.app.plimsy()'] as const]
    : []),
  ...(brandedAccount(customer, 'coBranded') ? [['Ochrelan account and virtual card', 'UIUX_QZSAccount'] as const] : []),
]
const slot = 'subLaunchDiv_col_col_div'
/** What the site has as a tab of the profile. */
const profileTabs: Readonly<Record<string, string>> = { UIUX_ChangePassword: '2', UIUX_ManageLimit: '5' }
const onSite = (screen: string): string =>
  profileTabs[screen]
    ? `morvane.app.fnClickProfileSettingMenu('${profileTabs[screen]}')`
    : `morvane.util.launchSubScreen('${screen}','${slot}')`
/** The others need an account that money can leave. */
const forEverybody: readonly string[] = ['Service requests', 'Profile and settings', 'Help', 'Write to us']
const hasAccount = ({ accounts }: Context['customer']): boolean =>
  accounts.some(({ type }) => type === 'SA' || type === 'CA')

answerLists({
  getConsumerNotification: (_binds, { customer }): Row[] =>
    seen.has(customer)
      ? []
      : [
          {
            NOTIFICATION:
              'Your statement for last month is ready.~Your debit card works abroad now. Switch it off in the card settings if you don’t travel.',
          },
        ],
  getSearchCategory: (_binds, { customer }) =>
    [...searched, ...branded(customer)]
      .filter(([name]) => hasAccount(customer) || forEverybody.includes(name))
      .concat(customer.traits.microfinance ? ofMicrofinance : [])
      .map(([MODULE_NAME, screen, phone = `morvane.util.launchScreen('${screen}')`]) => ({
        MODULE_NAME,
        MODULE_LAUNCH: onSite(screen),
        MODULE_LAUNCH_MB: phone,
      })),
})
