import {
  lacksAccounts,
  type MandateService,
  mayAddPayee,
  mayEnrol,
  passesMandateGate,
  payingAccounts,
  refuse,
  settleAccounts,
} from '#core'
import { provide } from '#morvane'
import {
  eTaxRefusal,
  maturityRefusal,
  offersRefusal,
  pensionRefusal,
  redemptionRefusal,
  type Refusal,
  taxFormRefusal,
} from '../shared/admission/refusals'
import { holdsLimits } from '../shared/limits/kit'
import { tell } from '../shared/orders/kit'
import { requestGates } from '../shared/service-menu/kit'
import { bookAndStatus, cashDelivery, cashPickup, gstReport, stopping } from '../shared/admission/mandates'
import { mayOpenDeposit } from './deposit-gate'

/** Whether the customer may enter. A no has been told. */
type Gate = () => boolean | Promise<boolean>

const unless =
  (reason: Refusal): Gate =>
  () => {
    const refusal = reason()
    if (refusal) void tell(refusal)
    return !refusal
  }

/** For a service that wants a deposit: the first may have been opened on another device since the sign-in. */
const unlessStill =
  (reason: Refusal): Gate =>
  () =>
    !reason() || settleAccounts(true).then(unless(reason))

/** For a service that wants an account: the customer must hold one, or a mandate that the bank lets them use for it. */
const withAccount =
  (service?: MandateService): Gate =>
  () => {
    const accounts = payingAccounts()
    const account = accounts.find(({ custRltnsp }) => custRltnsp !== 'AUS') ?? accounts[0]
    if (!account) void refuse('POPMSG_ID_464')
    return account !== undefined && (!service || passesMandateGate(service, account.acctId))
  }

const both =
  (first: Gate, second: Gate): Gate =>
  async () =>
    (await first()) && second()

const gates = {
  UIUX_OpenNewDeposit: mayOpenDeposit,
  UIUX_RedeemDeposit: unlessStill(redemptionRefusal),
  UIUX_UpdateMaturityInstructions: unlessStill(maturityRefusal),
  UIUX_Form15G15H: unless(taxFormRefusal),
  UIUX_ETaxServices: unless(eTaxRefusal),
  UIUX_IPORegistration: unless(offersRefusal),
  UIUX_IPOApply: unless(offersRefusal),
  UIUX_IPOOrderHistory: unless(offersRefusal),
  UIUX_NPS: unless(pensionRefusal),
  UIUX_PMJJBYInsurance: () => mayEnrol('PMJJBY'),
  UIUX_PMSBYInsurance: () => mayEnrol('PMSBY'),
  UIUX_AddBeneficiary: mayAddPayee,
  UIUX_ManageLimit: holdsLimits,
  UIUX_StopChequePay: withAccount(stopping),
  UIUX_ChequeBookRequest: withAccount(bookAndStatus),
  UIUX_ChequeEnquiry: withAccount(bookAndStatus),
  UIUX_TrackChqBkDebitCrdStatus: withAccount(bookAndStatus),
  UIUX_AddPositivePay: withAccount(),
  UIUX_ViewPositivePay: withAccount(),
  UIUX_DSBCashdelivery: withAccount(cashDelivery),
  UIUX_DSBCashpickup: withAccount(cashPickup),
  UIUX_DSBChequePickUp: withAccount(),
  UIUX_GSTReport: withAccount(gstReport),
  ...requestGates,
  UIUX_UpdateEmailID: both(withAccount(bookAndStatus), requestGates.UIUX_UpdateEmailID),
} satisfies Partial<Record<ScreenId, Gate>>

/** What the phone does not have for customers of microfinance alone. */
const forAccounts = [
  'UIUX_TransferOwn',
  'UIUX_TransferWithin',
  'UIUX_TransferOther',
  'UIUX_CardlessWithdrawal',
  'UIUX_FDRDSummaryMenu',
  'UIUX_DepositSummary',
  'UIUX_RDepositSummary',
  'UIUX_WealthManagement',
  'UIUX_IPOMenu',
  'UIUX_IPORegistration',
  'UIUX_IPOApply',
  'UIUX_IPOOrderHistory',
  'UIUX_PlimsyAccount',
  'UIUX_AssistedServicesMBMenu',
] as const satisfies readonly ScreenId[]

/** @public For the journey that finds each of them shut. */
export type GatedScreen = keyof typeof gates | (typeof forAccounts)[number]

function mayEnter(screen: ScreenId): boolean | Promise<boolean> {
  const gate = (gates as Partial<Record<ScreenId, Gate>>)[screen]
  const needsAccounts = lmobile && forAccounts.some((one) => one === screen)
  if (!gate && !needsAccounts) return true
  if (!morvane.app.access_restriction_minoraccnt(screen) || (needsAccounts && lacksAccounts())) return false
  return gate?.() ?? true
}

/** The launch that was asked for last: an earlier one, whose gate still waits for the bank, opens nothing any more. */
let latest = 0

/**
 * Who may enter is asked here, once, whoever opens the screen: a menu, the search, a favourite or a way back. A refused
 * customer stays where they are.
 */
function enter(screen: ScreenId, open: () => void): void {
  const launch = ++latest
  const answer = mayEnter(screen)
  if (answer === true) open()
  else if (answer) void answer.then((isAdmitted) => isAdmitted && launch === latest && open())
}

const { launchScreen, launchSubScreen, launchCallForm } = morvane.util
provide(morvane.util, {
  launchScreen: (screen, ...how) => enter(screen, () => launchScreen(screen, ...how)),
  launchSubScreen: (screen, ...how) => enter(screen, () => launchSubScreen(screen, ...how)),
  launchCallForm: (screen, ...how) => enter(screen, () => launchCallForm(screen, ...how)),
})
