/*
 * Plays four transfers press by press and yields, for each press, the trips to the bank that the
 * customer has to wait through. Each order signs in on a page of its own, where a Rounds line
 * holds the bank's answers. Its presses then run in sequence on that page, so each needs the state
 * that the one before has left.
 */
import type { Page } from 'playwright-core'
import type { Figure } from './figure'
import { askedIn, Rounds, tripsOf } from './rounds'

/**
 * Two questions asked one after the other, the second answer changing the text, make 2 trips and
 * exceed this.
 */
const limit = 1
const savings = '1020010000111'

interface Order {
  readonly name: string
  /** Its entry in the menu of transfers. */
  readonly screen: ScreenId
  /** Chosen from the list of payees. */
  readonly payee: string
  readonly amount: string
  /**
   * Goes unchanged into the selector of the radio button; an order without it skips that choice.
   */
  readonly mode?: 'NEFT' | 'RTGS' | 'IMPSP2A'
}
const orders: readonly Order[] = [
  { name: 'a transfer to an own account', screen: 'UIUX_TransferOwn', payee: '1020010000112', amount: '100' },
  { name: 'a transfer within the bank', screen: 'UIUX_TransferWithin', payee: '10200100077711', amount: '100' },
  { name: 'NEFT', screen: 'UIUX_TransferOther', payee: '564738291002', amount: '100', mode: 'NEFT' },
  { name: 'IMPS', screen: 'UIUX_TransferOther', payee: '564738291002', amount: '100', mode: 'IMPSP2A' },
]

/** What each press of a transfer waits for, from the choice of the payee to the receipt. */
export async function* tripsOfOrders(signIn: () => Promise<Page>, layout: string): AsyncGenerator<Figure> {
  for (const order of orders) {
    const page = await signIn()
    const line = await Rounds.on(page)
    // The rounds of the launch are played out and dropped, so that the first press starts with
    // nothing held and is not charged for them.
    await line.after(() => page.evaluate((screen) => morvane.util.launchScreen(screen), order.screen))
    for (const [press, act] of pressesOf(page, order)) {
      const rounds = await line.after(act)
      yield {
        what: `${layout}: trips of ${order.name}, ${press}`,
        value: tripsOf(rounds),
        unit: '',
        limit,
        note: askedIn(rounds),
      }
    }
    if (!(await page.locator('#successrow_main_div').isVisible())) throw new Error(`${order.name} has no receipt`)
    await page.close()
  }
}

type Press = readonly [name: string, act: () => Promise<void>]

/**
 * Nothing is pressed here: each act looks up its elements only when it is called.
 */
function pressesOf(page: Page, { payee, amount, mode }: Order): readonly Press[] {
  const button = (name: string) => (): Promise<void> => page.getByRole('button', { name, exact: true }).click()
  return [
    [
      'the payee',
      () => page.locator('#fgp_benef_list_ul button, #fgp_benef_to_list_ul button', { hasText: payee }).click(),
    ],
    [
      'the account',
      async () => {
        // On a phone an account is chosen from the start.
        const accounts = page.locator('#selectacdrop')
        // If this press asks nothing, there are no rounds, and tripsOf gives -1 + 1 = 0.
        if (!(await accounts.isVisible())) return
        await accounts.click()
        await page.locator('#fgp_selaccnumberlist_ul li', { hasText: savings }).click()
      },
    ],
    [
      '"Continue"',
      async () => {
        if (mode) await page.check(`[name=transfermode_type][value=${mode}]`)
        await page.fill('#amt', amount)
        await page.fill('#desc', 'rent')
        await button('Continue')()
      },
    ],
    [
      '"Confirm with OTP"',
      async () => {
        if (await page.locator('#tcCheckbox').count()) await page.check('#tcCheckbox')
        await button('Confirm with OTP')()
      },
    ],
    [
      '"Send the money"',
      async () => {
        // The click puts the focus in whichever field is on display, since the keyboard types into
        // the focused element.
        await page.click('#otp1:visible, #otpbox:visible')
        await page.keyboard.type('123456')
        await button('Send the money')()
      },
    ],
  ]
}
