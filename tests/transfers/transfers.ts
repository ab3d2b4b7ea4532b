import type { Locator, Page } from 'playwright-core'
import { allAnswered, type AppOptions, isFree, openApp, signIn } from '../app'
import { press, typeMpin, typeOtp } from '../steps'

/** The steps that journeys of transfers have in common. */
export const savings = '1020010000111'
export const second = '1020010000112'
export const current = '2020020000113'
/** Two payees of another bank who have one name, and one of this bank. */
export const ravi = '918273645501'
export const landlord = '564738291002'
export const anita = '10200100077711'

/** Signs in and goes on to the landing, as customers do. */
export async function openLanding(options: AppOptions = {}, user?: string): Promise<Page> {
  const page = await openApp(options)
  await enterLanding(page, user)
  return page
}

export async function enterLanding(page: Page, user?: string): Promise<void> {
  await signIn(page, user)
  await page.evaluate(() => {
    triggeredfunction = 'dashboard'
    morvane.app.fetchaccount()
  })
  await page.locator('[id^=scr_][id$=DashboardHome_main]').waitFor()
  await isFree(page)
}

/** Signs out, as the menu does, and in again. */
export async function signInAgain(page: Page): Promise<void> {
  const restarted = page.waitForEvent('load')
  await page.evaluate(() => morvane.app.logoutDisplay())
  await restarted
  await page.waitForSelector('.rolepage:visible')
  await enterLanding(page)
}
/** The phone has ended the app, whatever it was at, and the customer opens it again. */
export async function startAgain(page: Page): Promise<void> {
  await page.reload()
  await page.waitForSelector('.rolepage:visible')
  await enterLanding(page)
}

export async function open(page: Page, screen: ScreenId): Promise<void> {
  await page.evaluate((id) => {
    if (lmobile) morvane.util.launchScreen(id)
    else morvane.app.customScreenLaunch('Transfers', 'Front', id)
  }, screen)
  await page.locator(`#scr_${screen}_main`).waitFor()
  await isFree(page)
}
export const openOwnTransfer = (page: Page): Promise<void> => open(page, 'UIUX_TransferOwn')

/** What the list of own accounts shows. */
export const balances = (page: Page): Promise<string[]> =>
  page.locator('#fgp_benef_list_ul .ownbankaccavlbal:visible').allInnerTexts()

/** The phone's next card is the account that pays. */
export async function nextAccount(page: Page): Promise<void> {
  await page.click('.deck-next')
  await allAnswered(page)
}

export interface Wish {
  readonly to: string
  /** The web's choice; the phone begins with the default account, and goes on to the next. */
  readonly from?: string
  readonly amount: string
  readonly remarks?: string
  /** To another bank; without it the payee's own. */
  readonly mode?: 'NEFT' | 'RTGS' | 'IMPSP2A'
  readonly phone?: { readonly mobile: string; readonly mmid: string }
}
/** Fills the form, with all that the bank has to say of each choice, and asks to go on. */
export async function ask(page: Page, { to, from, amount, remarks = 'rent', mode, phone }: Wish): Promise<void> {
  await page.locator('#fgp_benef_list_ul button, #fgp_benef_to_list_ul button', { hasText: to }).click()
  await allAnswered(page)
  if (from === 'next') await nextAccount(page)
  else if (from) {
    await page.click('#selectacdrop')
    await page.locator('#fgp_selaccnumberlist_ul li', { hasText: from }).click()
    await allAnswered(page)
  }
  if (mode) await page.check(`[name=transfermode_type][value=${mode}]`)
  if (phone) {
    await page.check('[value=IMPSMMID]')
    await page.fill('#mob', phone.mobile)
    await page.fill('#mmid', phone.mmid)
  }
  await page.fill('#amt', amount)
  await page.fill('#desc', remarks)
  await press(page, 'Continue')
}
/** Strangers, whom a quick transfer can pay, by the ids of their fields. */
export const kiran = { QVMAccNo: '10200100077733', QVMAccNoconf: '10200100077733', QVMBeneName: 'Kiran Shetty' }
export const lata = {
  OTHAccNo: '445566778899',
  OTHAccNoConf: '445566778899',
  IfscCodeEnq__ifscCode: 'nrvb0000620',
  OTHName: 'Lata Deshpande',
}
/** Leaves each field, and waits for what the bank says of it. */
export async function typeIn(page: Page, fields: Readonly<Record<string, string>>): Promise<void> {
  for (const [id, text] of Object.entries(fields)) {
    await page.fill(`#${id}`, text)
    await page.locator(`#${id}`).blur()
    await isFree(page)
  }
}

/** From the summary to the last button, with the terms accepted where there are some. */
export async function reachLastButton(page: Page, factor: 'OTP' | 'MPIN' = 'OTP'): Promise<Locator> {
  await page.locator('#summaryrow_main_div').waitFor()
  if (await page.locator('#tcCheckbox').count()) await page.check('#tcCheckbox')
  await press(page, `Confirm with ${factor}`)
  if (factor === 'OTP') await typeOtp(page)
  else await typeMpin(page)
  return page.getByRole('button', { name: 'Send the money' })
}
/** Answers what the receipt says. */
export async function send(page: Page, factor?: 'OTP' | 'MPIN'): Promise<string> {
  await (await reachLastButton(page, factor)).click()
  await page.locator('#successrow_main_div').waitFor()
  return page.innerText('#successrow_main_div')
}

/** A request in one line, field for field. Headers and fraud records show only the fields that are named. */
export function spelt(record: object, ...named: string[]): string {
  const spell = ([name, value]: [string, unknown]): string => {
    if (typeof value !== 'object' || !value) return `${name}=${name.endsWith('TS') && value ? 'date' : String(value)}`
    const isAbridged = name === 'msgHdr' || name === 'preventiveFRMReq'
    const fields = Object.entries(value).filter(([field]) => !isAbridged || named.includes(field))
    return `${name}{${fields.map(spell).join(' ')}}`
  }
  return Object.entries(record)
    .map(spell)
    .join(' ')
    .replace(/DIG\d+/g, 'DIG')
}

/** Signs in and opens a screen by its entry in the transfers menu. */
export async function openFromHub(
  entry: string,
  screen: string,
  options: AppOptions = {},
  user?: string,
): Promise<Page> {
  const page = await openLanding(options, user)
  if (options.layout === 'phone') await page.click('#transfer-id')
  else await page.evaluate(() => morvane.app.common_launchsubscreen('UIUX_TransferMenu', 'subLaunchDiv_col_col_div'))
  const hub = page.locator('#scr_UIUX_TransferMenu_main')
  await hub.waitFor()
  await isFree(page)
  const button = hub.getByRole('button', { name: entry })
  if (!(await button.isVisible())) await hub.getByText('Payees', { exact: true }).click()
  await button.click()
  await page.locator(`#scr_${screen}_main`).waitFor()
  await isFree(page)
  return page
}
