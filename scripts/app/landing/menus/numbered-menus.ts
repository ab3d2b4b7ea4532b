/*
 * Turns the codes of the landing's menu items into opened screens. A code of the main menu is
 * looked up among the steps first and in the table after that; payments and loan services go by
 * their tables alone, and a code that is found nowhere does nothing. Steps leave flags or stored
 * values for the screen they open, so these are set before it is launched.
 */
import { refuse } from '#core'
import { type Destination, loanServices, mainMenu, type Menu, paymentsMenu } from './destinations'
import { openInSlot } from '../frame/slot'

/**
 * Only a missing module means the slot. Item 3 has the module '' and goes to `customScreenLaunch`,
 * item 10 has none and goes to `openInSlot`.
 */
export function open({ screen, module, direction }: Destination): void {
  if (module === undefined) openInSlot(screen)
  else morvane.app.customScreenLaunch(module, direction ?? 'Front', screen)
}
/**
 * The check for own keys keeps inherited names such as 'constructor' from passing for a
 * destination.
 */
const chosen = (menu: Menu, code: string): Destination | undefined =>
  Object.hasOwn(menu, code) ? menu[code] : undefined

/** Items with a condition or a way of their own; all others open what the table says. */
const steps: Readonly<Record<string, () => void>> = {
  1: () => morvane.app.accountClick?.(),
  2: () => {
    // Items 1 and 2 open the same dashboard; this flag, set beforehand, chooses the tab.
    fromDeposit = true
    morvane.app.accountClick?.()
  },
  3: () => {
    morvane.app.storeContent('DASHBOARDMENUCALLED', '')
    open(mainMenu[3])
  },
  // The step exists only once a home has published it; until then the table's screen opens.
  4: () => (morvane.app.fn_addDeposit ? morvane.app.fn_addDeposit() : open(mainMenu[4])),
  5: redeemDeposit,
  6: () => {
    fromDeposit = true
    open(mainMenu[6])
  },
  7: () => openTransfer('SameAcc', mainMenu[7]),
  8: () => openTransfer('SameBank', mainMenu[8]),
  9: () => openTransfer('OtherBank', mainMenu[9]),
  12: () => morvane.app.beneAddLimit('TM'),
  21: () => morvane.app.clickForm15G15HSubmission?.(),
  Loan: () => {
    // Leaves before `fromLoan` is set, so a refusal does not change the tab of the next visit.
    if (!morvane.app.retrieveContent('ASSET_LOAN_INFO')?.length) return void refuse('MSG_NOLOAN')
    fromLoan = true
    morvane.app.accountClick?.()
  },
}

function redeemDeposit(): void {
  fromDeposit = true
  morvane.app.storeContent('storeReedemAcc', '')
  morvane.app.storeContent('fromTheGlobalmenu', true)
  open(mainMenu[5])
}

/** The transfers page shows its kinds as tabs: the chosen one is marked where that page is open. */
function openTransfer(tab: string, destination: Destination): void {
  // Null when the transfers page is not open: then nothing is marked and the screen just opens.
  const marked = document.getElementById(tab)
  for (const other of marked?.closest('ul')?.querySelectorAll('.active') ?? []) other.classList.remove('active')
  marked?.classList.add('active')
  open(destination)
}

function menuScreenLaunch(code: string): void {
  const step = Object.hasOwn(steps, code) ? steps[code] : undefined
  const destination = chosen(mainMenu, code)
  // The step wins where both exist: '7' is in both and marks its tab first, '10' is in the table
  // alone.
  if (step) step()
  else if (destination) open(destination)
}

const openFrom =
  (menu: Menu) =>
  (code: string): void => {
    const destination = chosen(menu, code)
    if (destination) open(destination)
  }
const fnClickPaymentMenu = openFrom(paymentsMenu)
const AssetMenu = openFrom(loanServices)

function fnClickProfileSettingMenu(code: string): void {
  // Exactly one digit passes: '0', '6' and '12' are ignored.
  if (!/^[1-5]$/.test(code)) return
  morvane.app.storeContent('profileNO', code)
  // The stored part counts while this flag is false. For '1' the flag stays as it was.
  if (code !== '1') launchflag = false
  morvane.app.customScreenLaunch('ProfileSettings', 'Front', 'UIUX_ProfileSettingsMain')
}

export const numberedMenuOps = { menuScreenLaunch, fnClickPaymentMenu, fnClickProfileSettingMenu, AssetMenu }
