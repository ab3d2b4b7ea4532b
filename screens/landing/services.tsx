/*
 * Describes the bank's services in titled groups and draws them as the panel of all services. Most
 * come from numbered menus: `numbered` binds a menu to the operation that launches its items,
 * after which a service needs just a code, a caption and sometimes an id. The others are written
 * out with a call of their own. The same groups, flattened, are exported as a plain list, so a
 * service added to a group reaches the panel and that list together.
 */
import { type Call, calls, type Piece, type Text } from '#page'
import { type Destination, loanServices, mainMenu, paymentsMenu } from '../../scripts/app/landing/menus/destinations'
import type { LandingOps } from '../../scripts/app/landing/UIUX_DashboardLanding'
import { type ServiceGroup, serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { Panel } from '../fragments'
import { serviceNames as names } from '../shared/menus/service-names'
import { texts } from './texts'

const on = calls<LandingOps>()
/**
 * For services that are opened through `customScreenLaunch`, which takes the screen's name, in
 * place of an operation of the landing.
 */
const core = calls<MorvaneApp>()

/** A service of the bank. `id` is a name under which it is hidden from customers who cannot use it. */
interface Service {
  readonly label: Text
  /**
   * Left out where a service names no screen, as with e-filing. The item then has no `data-opens`,
   * its group loses the `data-group` mark, and `screenNames` takes no caption from it.
   */
  readonly opens?: ScreenId
  readonly call: Call
  readonly id?: string
  /**
   * Goes on the button inside the item, whereas `id` goes on the list item itself. A service can
   * have either, both or neither.
   */
  readonly textId?: string
}
interface Group {
  readonly title: Text
  readonly services: readonly Service[]
  /**
   * Put on the section as a whole. Only the loan services use it.
   */
  readonly class?: string
}

/** A numbered menu as services: the name of each item, in the order in which they stand on the page. */
const numbered =
  <Menu extends Readonly<Record<string, Destination>>>(menu: Menu, call: (code: string) => Call) =>
  (code: keyof Menu & (string | number), label: Text, id?: string): Service => ({
    label,
    id,
    opens: menu[code].screen,
    call: call(String(code)),
  })

/**
 * Turns the entries of a group into the record that `numbered` looks codes up in. If two entries
 * had the same number, `Object.fromEntries` would keep the later one and the earlier would vanish
 * without an error; the test that compares the hub's names catches such a pair.
 */
const byNumber = ({ entries }: ServiceGroup): Readonly<Record<string | number, Destination>> =>
  Object.fromEntries(entries.map((entry) => [entry.number, entry]))

/**
 * The first argument is the menu's code, not a position. `main(25, names.fixedDeposits)` takes its
 * screen from `mainMenu[25]` at once, and on a click calls `menuScreenLaunch('25')`, with the code
 * as a string.
 */
const main = numbered(mainMenu, (code) => on((app) => app.menuScreenLaunch(code)))
const pay = numbered(paymentsMenu, (code) => on((app) => app.fnClickPaymentMenu(code)))
/**
 * The record from `byNumber` has keys that are known only at run time, so the compiler accepts a
 * number that the group does not have. The lookup of `screen` would then throw while this module
 * loads, before any page is drawn. The same holds for `assisted`.
 */
const own = numbered(byNumber(serviceGroups.own), (code) => on((app) => app.clickDIYMenu(code)))
const assisted = numbered(byNumber(serviceGroups.assisted), (code) => on((app) => app.clickAssistServiceMenu(code)))
const loan = numbered(loanServices, (code) => on((app) => app.AssetMenu(code)))

/**
 * Groups and services stand on the page in the order given here, which is why the codes jump
 * about. The same caption can occur more than once with another call behind it: `names.changeMail`
 * is number 9 of the own services and number 2 of the assisted ones. Change a code and its caption
 * together, since nothing compares the two.
 */
const groups: readonly Group[] = [
  {
    title: names.accounts,
    services: [
      main(1, names.accountOverview),
      main('Loan', names.loans, 'LoanAcShowHide'),
      main(3, names.statement),
      main(6, names.tdsEnquiry),
      {
        label: texts.debitCards,
        opens: 'UIUX_DebitCardMain',
        call: core((app) => app.customScreenLaunch('', 'Front', 'UIUX_DebitCardMain')),
      },
    ],
  },
  {
    title: names.deposits,
    services: [
      main(2, names.myDeposits),
      main(25, names.fixedDeposits),
      main(27, names.recurringDeposits),
      main(4, names.openDeposit),
      main(5, names.redeemDeposit),
    ],
  },
  {
    title: names.transfers,
    services: [
      main(7, names.ownAccounts),
      main(8, names.withinBank),
      main(9, names.otherBanks),
      main(23, names.quickWithin),
      main(24, names.quickOther),
      main(10, names.favourites),
      main(11, names.scheduled),
      {
        label: names.cardlessCash,
        id: 'cardlesscash',
        opens: 'UIUX_CardlessWithdrawal',
        call: on((app) => app.funCardlessCash()),
      },
    ],
  },
  {
    title: names.payees,
    services: [
      main(12, names.addPayee),
      main(13, names.managePayees),
      main(14, names.newInstruction),
      main(15, names.instructions),
    ],
  },
  {
    title: names.payments,
    services: [
      pay(4, names.payBills),
      pay(5, names.instantBill),
      pay(3, names.addBiller),
      pay(10, names.mobileRecharge),
      pay(9, names.dthRecharge),
      pay(11, names.dataCard),
      pay(6, names.gstPayment),
      pay(7, names.gstChallan),
      pay(8, names.gstReport),
    ],
  },
  {
    title: names.cheques,
    services: [
      main(16, names.chequeBook),
      main(17, names.chequeStatus),
      main(18, names.stopCheque),
      main(28, names.addPositivePay),
      main(29, names.positivePay),
      main(30, names.chequePickup),
      main(19, names.cashPickup),
      main(20, names.cashDelivery),
      main(26, names.trackDelivery),
    ],
  },
  {
    title: names.tax,
    services: [
      main(21, names.taxForm, 'form15gSubmission_title'),
      main(22, names.submittedForms, 'view_submitted_form15g15h_title'),
      { label: texts.eFiling, textId: 'eTAX', call: on((app) => app.bankSelectModal()) },
    ],
  },
  {
    title: names.investments,
    services: [
      { label: texts.mutualFunds, call: on((app) => app.fnLaunchInvestment()) },
      { label: names.insurance, opens: 'UIUX_ApplyInsurance', call: on((app) => app.applyInsuranceIB()) },
      { label: names.ipoApply, opens: 'UIUX_IPOApply', call: on((app) => app.apply()) },
      { label: names.ipoOrders, opens: 'UIUX_IPOOrderHistory', call: on((app) => app.orderhis()) },
      { label: names.ipoRegister, opens: 'UIUX_IPORegistration', call: on((app) => app.iporegistration()) },
    ],
  },
  {
    title: names.certificates,
    services: [
      own(1, names.interestCertificate, 'interestcertificate'),
      own(2, names.balanceCertificate, 'Balconcer'),
      own(3, names.demandDraft, 'demanddraft'),
      { label: names.digiLocker, call: on((app) => app.digiLocker()) },
    ],
  },
  {
    title: names.yourAccount,
    services: [
      own(4, names.updatePan, 'updatepan'),
      own(5, names.accountVariant, 'accountvariant'),
      own(6, names.unblockAccount, 'unblockaccount'),
      own(7, names.blockAccount, 'blockacount'),
      own(9, names.changeMail),
      own(10, names.changeAddress),
      {
        label: names.nominee,
        id: 'managenominee',
        opens: 'UIUX_ManageNominee',
        call: core((app) => app.customScreenLaunch('ManageNominee', 'Front', 'UIUX_ManageNominee')),
      },
      own(8, names.ownStatus, 'diyservicestatus'),
    ],
  },
  {
    title: names.withOurHelp,
    services: [
      assisted(1, names.changeMobile),
      assisted(2, names.changeMail),
      assisted(8, names.changeAddress),
      assisted(4, names.changeName),
      assisted(5, names.changeSignature),
      assisted(3, names.reactivate),
      assisted(6, names.closeAccount),
      assisted(7, names.overdraft),
      assisted(9, names.closeOverdraft),
      assisted(10, names.assistedStatus),
    ],
  },
  {
    title: names.loanServices,
    class: 'assetMenu',
    services: [
      loan(1, names.newLoan),
      loan(2, names.topUp),
      loan(9, names.repayments),
      loan(6, names.instalmentDate),
      loan(4, names.preclosure),
      loan(5, names.noDues),
      loan(3, names.changeAddress),
      loan(7, names.changeNominee),
      loan(8, names.complaint),
    ],
  },
]

/**
 * Keeps the order of the page and drops the titles and classes of the groups. `screenNames` takes
 * captions from this list, and where two services open the same screen, the later one gives the
 * caption there. The test of the service hub reads `opens` from it, so leaving out a service that
 * the hub offers makes that test fail unless it is listed as an exception.
 */
export const services: readonly Service[] = groups.flatMap((group) => group.services)

/**
 * A section gets `data-group` only if all its services have `opens`. The tax group has e-filing
 * without one, so `some` finds it and the mark stays off. Inside the callback, `services` is the
 * list of that one group and hides the exported list of the same name.
 */
export const AllServices = (): Piece => (
  <Panel name="row_toogle" class="services" ofEntries title={texts.allServices}>
    <div class="service-groups">
      {groups.map(({ title, services, class: more }) => (
        <section data-group={services.some(({ opens }) => !opens) ? undefined : true} class={more}>
          <h3>{title}</h3>
          <ul>
            {services.map(({ label, id, textId, opens, call }) => (
              <li id={id} data-opens={opens}>
                <button type="button" id={textId} data-on-click={call}>
                  {label}
                </button>
              </li>
            ))}
          </ul>
        </section>
      ))}
    </div>
  </Panel>
)
