/*
 * Runs the screen in two stages around one variable, shown: unset means the entry, set means the
 * confirmation of that account. Loading builds the picker, the terms and the questions and fills
 * in name and PAN for both stages. Continue moves to the confirmation, and Confirm hands the
 * account on show to verifyWith. Back returns from the confirmation to the entry, and from the
 * entry it leaves.
 */
import { screenOps } from '#morvane'
import { type AccountRecord, setText } from '#core'
import { withNotes } from '../shared/accounts/own'
import { backKey, Picker, Questions, Stages, Terms } from '../shared/controls/kit'
import { backToServices } from '../shared/service-menu/kit'
import { verifyWith } from './verification'

/** E-verification of a tax return: an account and the terms, a look at what is sent, then the tax portal. */
const stages = new Stages(
  {
    entry: { place: 'EntryRow_main_div', mark: 0 },
    confirm: { place: 'ConfirmDetailsRow_main_div', mark: 1 },
  },
  'eTaxSteps',
)
let account: Picker<AccountRecord>
let terms: Terms
let questions: Questions
/** The account on the confirmation, while that is on show. */
let shown: AccountRecord | undefined

const leave = (): void => backToServices('etax')
const back = (): void => (shown ? show(undefined) : leave())

function load(): void {
  const { name, panNumber, SavingsAccount, CurrentAccount } = gCustomerContext
  const accounts = withNotes([...SavingsAccount, ...CurrentAccount])
  account = new Picker('Accnum')
  terms = new Terms('termscheckbox', 'TaxDetails')
  questions = new Questions('scr_UIUX_ETaxServices_main')
  shown = undefined
  for (const id of ['customername', 'confirmcustomername']) setText(id, name)
  for (const id of ['pannumber', 'confirmpannumber']) setText(id, panNumber)
  account.show(accounts)
}

/**
 * Both directions pass through here, so shown and the visible stage cannot drift apart, and
 * questions are withdrawn at each change. Without an account the number on the confirmation is
 * emptied.
 */
function show(chosen: AccountRecord | undefined): void {
  shown = chosen
  questions.withdraw()
  setText('confirmAccountNumber', chosen?.acctId ?? '')
  stages.show(chosen ? 'confirm' : 'entry')
}

const app = screenOps(
  {
    load_UIUX_ETaxServices: load,
    populateAccountnumber: (): void => account.open(),
    clickAcclistselect: (row: HTMLElement): void => void account.take(row),
    UIUX_ETaxServices: (): void => void terms.open(),
    UIUX_ETaxServicesOK: (choice: string): void => (choice === 'ok' ? terms.agree() : terms.decline()),
    UIUX_ETaxServicesContinue: (): void => {
      // Runs before the condition on purpose of order: inside the && the terms would go unchecked
      // whenever the account fails, and the customer would learn of the two gaps one after the
      // other.
      const isAgreed = terms.check('POPMSG_ID_220')
      if (account.check() && isAgreed) show(account.chosen)
    },
    // Does nothing while no account is on the confirmation.
    Confirm: (): void => void (shown && verifyWith(shown, questions)),
    Cancel: leave,
    back,
  },
  { window: { backPressed: backKey(back) } },
)
export type ETaxOps = typeof app
