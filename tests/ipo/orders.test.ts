/*
 * Follows an application for shares from the choice of an issue to its change or withdrawal, and
 * checks what the pages show against what the sandbox bank has blocked. `begin` opens the form,
 * `toBids` takes it to the bids and `bid` fills in one of them; they are called in that order,
 * since each builds on the page that the one before has left. `toExecutedOrder` starts from an
 * order that the bank already holds. Balances and holds are kept in hundredths of a rupee, while
 * the pages and requests speak of rupees.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format } from 'date-fns'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import {
  allAnswered,
  atBank,
  changeAtBank,
  holdAnswer,
  pressBack,
  read,
  sandbox,
  sent,
  speakInOtherWords,
} from '../app'
import { faultOf, isRefused } from '../fields'
import { answerLost, neverTwice } from '../orders'
import { arrived, pick, pickUnanswered, press } from '../steps'
import { current, savings } from '../transfers/transfers'
import { askOtp, choose, openMenu } from './steps'

await speakInOtherWords()

/**
 * The demat account appears only once the lists have been answered, so waiting for it keeps later
 * picks from coming too early.
 */
async function begin(page: Page): Promise<void> {
  await choose(page, 'UIUX_IPOApply')
  await page.locator('#IPObd', { hasText: 'MY SHARES' }).waitFor()
}
async function toBids(page: Page): Promise<void> {
  await pick(page, 'iponamerow_ul', 'Kaveri')
  await pick(page, 'investorchangerow_ul', 'Retail')
  await press(page, 'Continue')
  await page.locator('#IPO_IssueName:visible').waitFor()
  // Some layouts put a page with the issue before the bids, which takes a second Continue. `count`
  // does not wait, so the issue name must be visible before it is asked.
  if (await page.locator('#Bid_row_main_div').count()) await press(page, 'Continue')
  await page.check('#tcCheckbox')
}
/**
 * Without a price the field keeps what it holds. Tab leaves the last field, as a customer would,
 * before anything is read from the page.
 */
async function bid(page: Page, number: number, shares: string, price?: string): Promise<void> {
  if (price) await page.fill(`#bid${number}_price`, price)
  await page.fill(`#bid${number}_Noofshares`, shares)
  await page.keyboard.press('Tab')
}
/**
 * A hold of 266000 gives 2660. It reads the first account only, so the journeys have to be funded
 * from that one.
 */
const blocked = async (): Promise<number> => (await atBank()).accounts[0]!.hold / 100
const act = (page: Page, issue: string, name: string): Promise<void> =>
  page.locator('tr', { hasText: issue }).getByRole('button', { name }).click()

test('an account that the customer has chosen stays, and one that they left while the bank was asked can be chosen again', async () => {
  const page = await openMenu()
  // With the lists held back, the customer can choose an account before the demat account arrives
  // and suggests its own.
  const lists = await holdAnswer('ipoapplydtls')
  await choose(page, 'UIUX_IPOApply')
  const release = await holdAnswer('RestrictionCheckIface')
  await pickUnanswered(page, 'populaterow_ul', current)
  await lists()
  await page.locator('#IPObd', { hasText: 'MY SHARES' }).waitFor()
  await pick(page, 'benefrow_ul', 'MY SHARES')
  assert.equal(await page.innerText('#AccNo'), current, 'the demat account only suggests its own')
  // The customer turns to `savings` while the check of `current` is still open. Its late answer
  // must neither undo the new choice nor leave `current` barred, so `current` is picked once more
  // and the form has to go on.
  await pick(page, 'populaterow_ul', savings)
  await release()
  await allAnswered(page)
  await pick(page, 'populaterow_ul', current)
  await toBids(page)
})

test('an application blocks exactly its highest bid, and its withdrawal frees the money', async () => {
  const page = await openMenu()
  const { mobile, email, number, name, pan } = await atBank()
  await begin(page)
  // Tunga leaves a single category, so the list is disabled. `toBids` then changes the issue to
  // Kaveri, where Retail can be chosen.
  await pick(page, 'iponamerow_ul', 'Tunga')
  await page.locator('#investorchangerow_ul:disabled', { hasText: 'Non-institutional bidder' }).waitFor()
  await toBids(page)
  await bid(page, 1, '20', '100')
  assert.match(await faultOf(page, 'bid1_Noofshares'), /multiple of: 14/)
  // At a price of 100 with the discount of 5, a share costs 95. 1400 shares make 1,33,000, which
  // is 1,23,000 more than the 10,000 in the account.
  await bid(page, 1, '1400')
  await press(page, 'Confirm with OTP')
  await isRefused(page, /Amount short: ₹1,23,000\.00/)
  // The balance is changed behind the app's back. The shortfall has to drop to 1,13,000 on the
  // next press, which proves that the bank is asked again.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 20_000_00 } } })
  await press(page, 'Confirm with OTP')
  await isRefused(page, /Amount short: ₹1,13,000\.00/)
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 10_000_00 } } })
  // The leading zero is dropped: 014 counts as 14 shares, 14 × 95 = 1,330, and the request below
  // carries '14'.
  await bid(page, 1, '014')
  assert.equal(await page.innerText('#bid1_value'), '₹1,330.00')
  // Goes to another category and returns to Retail, so the discount of the bid is the same again
  // at the end. The terms have to be ticked anew.
  for (const category of ['Non-institutional', 'Retail']) {
    await press(page, 'Back')
    await pick(page, 'investorchangerow_ul', category)
    await press(page, 'Continue')
    await page.locator('#IPO_IssueName:visible').waitFor()
  }
  await page.check('#tcCheckbox')
  assert.equal(await page.innerText('#bid1_value'), '₹1,330.00', 'another category costs no bid')
  // This box makes the second bid one at the cut-off price, sent as `CutOffPrice: 'y'`, so no
  // price is typed. The same box of the first bid is then disabled.
  await page.check('#bid2_checkbox')
  await bid(page, 2, '28')
  assert.equal(await page.isDisabled('#bid1_checkbox'), true)
  // The highest bid counts, not the sum: 28 × 95 = 2,660 against 14 × 95 = 1,330.
  assert.equal(await page.innerText('#maxbidval'), '₹2,660.00')
  await assertAccessible(page)
  // The application has to succeed although this query fails.
  await sandbox('next', { interface: 'LOVQueryDetail', errors: [{ errorCode: 'DOWN' }] })
  await askOtp(page)
  await press(page, 'Confirm')
  await page.locator('#si_success_main_div', { hasText: '₹2,660.00' }).waitFor()
  const id = await page.innerText('#ApplicationID_suc')
  assert.match(id, /^75601021\d{8}$/)
  const retail = 'Retail Individual Bidders~Individual Investors / NRI/ HUF (Bid amount does not exceed Rs 2 lacs)'
  const inDays = (days: number, pattern = 'dd-MM-yyyy'): string => format(addDays(new Date(), days), pattern)
  // The text is compared, so the order of the keys counts too. `HoldAmount` and `MaxShares` are
  // those of the larger bid. The dates are counted from the day of the test run: the issue opened
  // three days ago and closes in two.
  assert.equal(
    JSON.stringify((await sent('ipoApplyOTPGeneration')).at(-1)!.body),
    JSON.stringify({
      GenOTP: { mobile, emailid: email, ucic: number },
      RequestJson: {
        CustId: number,
        AccNumber: savings,
        ApplicationId: id,
        ifscCode: 'HLVN0001021',
        isEntryModified: 'N',
        CustName: name,
        CutOffTime: `${inDays(2, 'yyyy-MM-dd')} 15:30:00`,
        DpId: 'IN300999',
        ClientId: '10445511',
        DpName: 'NSDL',
        InvestorCategory: retail,
        InvestorName: name,
        InvestorPan: pan,
        IssueName: 'Kaveri Sunfields Ltd',
        IssueStartDate: inDays(-3),
        IssueEndDate: inDays(2),
        IssueType: 'Book Building',
        MarketLot: '14',
        MinOrderQuantity: '14',
        QuantityMultiple: '1',
        ScripCode: 'KAVSUN',
        DiscountType: retail,
        DiscountValue: '5',
        PriceBand: '95.00-100.00',
        Status: 'Ordered',
        AccType: 'Single',
        CustEntity: 'individual',
        Mobile: mobile,
        BitDetails: [
          { BidNumber: '1', CutOffPrice: 'n', NoOfShares: '14', BidPrice: '100', BidValue: '1330.00' },
          { BidNumber: '2', CutOffPrice: 'y', NoOfShares: '28', BidPrice: '100', BidValue: '2660.00' },
        ],
        HoldAmount: '2660.00',
        MaxShares: '28',
      },
    }),
  )
  assert.equal(await blocked(), 2660)

  await press(page, 'IPO orders')
  await act(page, 'Kaveri', 'Withdraw')
  await read(page, /cannot be withdrawn yet/)
  // The bank executes the order while the list is open. Only a new 'Show orders' brings the status
  // that allows a withdrawal.
  await changeAtBank({ user: 'resident', ipoOrders: { [id]: { status: 'Success' } } })
  await press(page, 'Show orders')
  await page.locator('#OrderDtlsList__Status_0', { hasText: 'Executed' }).waitFor()
  await act(page, 'Kaveri', 'View')
  await page.locator('#benAppliedvalue', { hasText: '₹2,660.00' }).waitFor()
  await page.click('#orderdonenavbar_navbar_div .secondary')
  await act(page, 'Kaveri', 'Withdraw')
  await read(page, /withdraw this order.*Kaveri Sunfields Ltd, application number \d/)
  await read(page, /deleted/)
  // Kaveri stood in row 0; with it gone, Deccan moves up.
  await page.locator('#OrderDtlsList__DpName_0', { hasText: 'Deccan' }).waitFor()
  assert.equal(await blocked(), 0)
})

test('on the phone an executed order is changed; an amount that cannot be blocked leads back to the bids', async () => {
  const page = await openMenu({ layout: 'phone' })
  const open = async (issue: string): Promise<void> => {
    await arrived(page, 'UIUX_IPOOrderHistory')
    await page.getByRole('button', { name: issue }).click()
    await arrived(page, 'UIUX_OrderHistoryStatement')
  }
  await choose(page, 'UIUX_IPOOrderHistory')
  await arrived(page, 'UIUX_IPOOrderHistory')
  await press(page, 'Last 1 month')
  await press(page, 'Show orders')
  const from = await page.inputValue('#OH_startdate')
  await open('Deccan')
  await press(page, 'Change the order')
  await read(page, /cannot be changed yet/)
  await pressBack(page)
  await arrived(page, 'UIUX_IPOOrderHistory')
  // Coming back from an order must keep the period that was chosen.
  assert.equal(await page.inputValue('#OH_startdate'), from)
  await open('Nilgiri')
  await assertAccessible(page)
  await press(page, 'Change the order')
  await page.locator('#IPO_IssueName:visible').waitFor()
  await page.getByRole('heading', { name: 'Change the order' }).waitFor()
  await press(page, 'Continue')
  assert.deepEqual([await page.isChecked('#bid1_checkbox'), await page.inputValue('#bid2_price')], [true, '210'])
  // Nothing has been edited yet, so no code is sent for an order that would stay as it is.
  await press(page, 'Confirm with OTP')
  await read(page, /not changed anything/)

  // The price stays at 210, so 50 shares come to 10,500, which is turned down only after the code
  // is confirmed. The bids stay open to editing: 40 shares make 8,400 and go through with a new
  // code.
  await bid(page, 2, '50')
  await askOtp(page)
  await press(page, 'Confirm')
  await read(page, /could not be blocked/)
  await bid(page, 2, '40')
  await askOtp(page)
  await press(page, 'Confirm')
  await page.locator('#success_msg', { hasText: 'changed' }).waitFor()
  const { ipoOrders } = await atBank()
  // Still four orders, and the same number in front: the change replaces the bids of the order
  // instead of adding another.
  assert.deepEqual([ipoOrders.length, ipoOrders[0]!.id, await blocked()], [4, '7560102140110001', 8400])
})

neverTwice({
  order: 'an application for shares',
  reach: async () => {
    const page = await openMenu({ layout: 'phone' })
    await begin(page)
    await toBids(page)
    await bid(page, 1, '14', '100')
    await askOtp(page)
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'ConsumerValNProcess',
  // One application blocks 14 × 95 = 1,330, so a second one would show as 2.
  timesDone: async () => (await blocked()) / 1330,
  shows: async (page) => {
    await press(page, 'IPO orders')
    await page.locator('#OrderDtlsList__DpName_0', { hasText: 'Kaveri' }).waitFor()
  },
})

/**
 * Returns right after the click on the action, without waiting for what it opens; the callers wait
 * for the page or popup that they need.
 */
async function toExecutedOrder(action: string): Promise<Page> {
  const page = await openMenu({ layout: 'phone' })
  await choose(page, 'UIUX_IPOOrderHistory')
  await arrived(page, 'UIUX_IPOOrderHistory')
  await press(page, 'Last 1 month')
  await press(page, 'Show orders')
  await page.getByRole('button', { name: 'Nilgiri' }).click()
  await arrived(page, 'UIUX_OrderHistoryStatement')
  await page.getByRole('button', { name: action }).click()
  return page
}

answerLost({
  order: 'the change of an application for shares',
  reach: async () => {
    const page = await toExecutedOrder('Change the order')
    await page.locator('#IPO_IssueName:visible').waitFor()
    await press(page, 'Continue')
    await bid(page, 2, '40')
    await askOtp(page)
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'ConsumerValNProcess',
  // The changed second bid, 40 × 210 = 8,400, is the highest, so one change gives exactly 1.
  timesDone: async () => (await blocked()) / 8400,
})

answerLost({
  order: 'the withdrawal of an application for shares',
  reach: async () => (await toExecutedOrder('Withdraw')).locator('#popup_ok'),
  carriedBy: 'IPOOrderDelete',
  // The reset bank has four orders; three left means one withdrawal.
  timesDone: async () => 4 - (await atBank()).ipoOrders.length,
})
