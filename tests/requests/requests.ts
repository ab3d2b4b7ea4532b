/*
 * Opens the service request screens as a given customer, takes a filled form to its last button,
 * and turns what the bank received into text for comparison. A journey runs from arrive or
 * openRequest through the form to agree, then to one of the sign-offs, whose button the test
 * presses itself, and ends at caseNumber. Expected and received messages pass through the same
 * wire, so they can be compared as plain strings.
 */
import type { Locator, Page } from 'playwright-core'
import { allAnswered, type AppOptions, atBank, read, sandbox, sent } from '../app'
import { press, typeMpin, typeOtp, wire } from '../steps'
import { openLanding } from '../transfers/transfers'

/** The steps that journeys of service requests have in common. */
export const user = 'requester'
/**
 * After a reset, blocked is the one that the bank holds as blocked; the screens take the other two
 * as open.
 */
export const accounts = { open: '10200100025501', current: '20200200025502', blocked: '10200100025503' }

/** As a menu does. The screen's gate may refuse. */
export const call = (page: Page, screen: ScreenId): Promise<void> =>
  page.evaluate((id) => {
    // lmobile and morvane belong to the page. This function runs there, so the id has to be handed
    // in as an argument.
    if (lmobile) morvane.app.common_launchscreen(id)
    else morvane.app.customScreenLaunch('Test', 'Front', id)
  }, screen)

/**
 * Waits for the screen to appear, so it times out where the gate refuses. Use call for those
 * cases.
 */
export async function launch(page: Page, screen: ScreenId): Promise<void> {
  await call(page, screen)
  await page.locator(`#scr_${screen}_main`).waitFor()
}

/** A fresh bank, and its customer at the landing. */
export async function arrive(options: AppOptions = {}, who = user): Promise<Page> {
  // Comes before the page opens, so that the page never holds data of the earlier bank. It also
  // means that changes at the bank and prepared answers must follow arrive, not precede it.
  await sandbox('reset')
  // The options are spread last, so a device given in them replaces the one made from who.
  const page = await openLanding({ device: `user=${who}`, ...options }, who)
  await allAnswered(page)
  return page
}

export async function openRequest(screen: ScreenId, options: AppOptions = {}, who = user): Promise<Page> {
  const page = await arrive(options, who)
  await launch(page, screen)
  // With the requests of the opening over, an answer prepared next goes to what the test does, not
  // to them.
  await allAnswered(page)
  return page
}

/** Files cases as any screen would, and answers their numbers. */
export async function fileCases(page: Page, ...codes: string[]): Promise<string[]> {
  const cstmFlds = { cstmFld: [{ nm: 'Account Number', vlu: accounts.open }] }
  // One after the other, so that the cases arise in the order of the codes. The answer lists all
  // cases of the customer, including those from before this call.
  for (const code of codes) {
    const [ctgry, sbCtgry, sbSbCtgry] = code.split(':')
    await page.evaluate(
      async (entry) => {
        const createDigiCaseRequest = { msgBdy: { createcaseReq: [entry] } }
        morvane.app.buildMsgHeader(createDigiCaseRequest as object)
        await morvaneKit.ask<string>('createDigiCase', { createDigiCaseRequest })
      },
      { ctgry, sbCtgry, sbSbCtgry, sbjct: `Request ${code}`, cstmFlds },
    )
  }
  return (await atBank(user)).cases.map(({ id }) => id)
}

/**
 * Waits until the screen is gone from the page; being hidden is not enough.
 */
export const hasLeft = (page: Page, screen: ScreenId): Promise<void> =>
  page.locator(`#scr_${screen}_main`).waitFor({ state: 'detached' })

/** From the filled form to the sign-off. */
export async function agree(page: Page, question = /want to make this request/): Promise<void> {
  // check leaves a ticked box ticked, so agree can be called again after a refusal.
  await page.check('#agreesstoerms')
  await press(page, 'Continue')
  await read(page, question)
}

/** Each hands back the last button. */
export async function signByOtp(page: Page, digits?: string): Promise<Locator> {
  // The code must have been sent before digits are typed. Without digits of its own, the caller
  // leaves the choice to typeOtp.
  await page.locator('.code-sent', { hasText: /OTP/ }).waitFor()
  await typeOtp(page, digits)
  return page.locator('#confirm_button_navbar_ul button').first()
}
export async function signByMpin(page: Page): Promise<Locator> {
  await press(page, 'Confirm with MPIN')
  await typeMpin(page)
  return page.locator('#mpinRow_main_div .button')
}

export const caseNumber = (page: Page): Promise<string> => page.locator('#sr_reference_no:visible').innerText()

/** What travelled beside the digits of the last OTP. */
export async function besideOtp(): Promise<string> {
  // Takes the latest request, so it has to be read before another one is signed. It throws when
  // none was sent.
  const { validateNProcessRequest: _digits, ...beside } = (await sent('ConsumerValNProcess')).at(-1)!.body
  return wire(beside)
}
/**
 * An empty header leaves msgHdr out of the message, as the request for a PAN does.
 */
export const bySubject = (entry: object, header: object = { msgHdr: {} }): string =>
  wire({ createDigiCaseRequest: { ...header, msgBdy: { createdigicaseReq: [entry] } } })

export const filedAlone = async (): Promise<string[]> => (await sent('CreateMbSr')).map(({ body }) => wire(body))
export function byCodes(codes: string, sbjct: string, fields: Record<string, string>): string {
  // For example, 1:305:901 gives ctgry 1, sbCtgry 305 and sbSbCtgry 901. The fields keep the order
  // in which the caller writes them.
  const [ctgry, sbCtgry, sbSbCtgry] = codes.split(':')
  const cstmFlds = { cstmFld: Object.entries(fields).map(([nm, vlu]) => ({ nm, vlu })) }
  const msgBdy = { createcaseReq: [{ ctgry, sbCtgry, sbSbCtgry, sbjct, cstmFlds }] }
  return wire({ createDigiCaseRequest: { msgHdr: {}, msgBdy } })
}
