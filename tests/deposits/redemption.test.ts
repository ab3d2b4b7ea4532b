/*
 * Checks in a browser that money leaves the right deposit, in the amount shown, and that doubt
 * about an order is told to the customer. Opening the customer's page also resets the sandbox, so
 * expected balances count from its starting figures. From there a test goes through form, summary
 * and OTP towards the last button, and compares the page with the messages sent and the balances
 * at the bank. Prepared, held or dropped answers are set up just before the step that asks for
 * them.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, holdAnswer, pressBack, read, sandbox, sent, speakInOtherWords } from '../app'
import { faultOf, isRefused } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, press, typeOtp, way } from '../steps'
import { open } from '../transfers/transfers'
import { fixed, lastBody, openAs, recurring, savings, toMenu } from './deposits'

// Awaited at the top level, so it has finished before the first test below is registered.
await speakInOtherWords()

const redeeming = 'RedeemDigiDeposit'
/** The last button. */
const redeem = 'Redeem the deposit'
/**
 * The bank counts in hundredths of a rupee. The order is that of the customer's accounts: savings,
 * current, the two fixed deposits, then the recurring one, so index 3 is the second fixed deposit
 * and index 4 the recurring one.
 */
const balances = async (): Promise<number[]> => (await atBank('saver')).accounts.map(({ balance }) => balance / 100)

async function toSecondDeposit(): Promise<Page> {
  const page = await openAs('saver')
  // The flag is a global of the page itself. With void the assignment hands nothing back to the
  // test.
  await page.evaluate(() => void (fromDeposit = true))
  await open(page, 'UIUX_AccountDashboard')
  await page.locator('li[rowno="2"]:visible', { hasText: fixed }).getByRole('button').first().click()
  await page.click('#depositemod_main_div [data-opens="UIUX_RedeemDeposit"]')
  // This wait proves the choice as well as the loading: both fixed deposits have the same account
  // number, but the first one holds 1,00,000.00.
  await page.locator('#partialWithDrawAmount', { hasText: '20,000.00' }).waitFor()
  await pick(page, 'RD_creditacc_opener', savings)
  return page
}
/**
 * Stops with the OTP typed and the last button not yet pressed, so that a caller can prepare an
 * answer for the order itself. Without digits, typeOtp falls back on its own.
 */
async function toOtp(page: Page, digits?: string): Promise<void> {
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await typeOtp(page, digits)
}

test('a part of the deposit that was opened is redeemed, not of the first one in its account', async () => {
  const page = await toSecondDeposit()
  assert.match(await page.innerText('#RD_redeemamount_hint'), /whole deposit enter ₹20,000.00/)
  // One rupee above the 20,000.00 that the deposit holds, the smallest whole amount that must be
  // refused.
  await page.fill('#RD_redeemamount', '20001')
  await press(page, 'Continue')
  await isRefused(page, /more than the value of this deposit/)
  await page.fill('#RD_redeemamount', '5000')
  await assertAccessible(page)
  await toOtp(page, '111111')
  // Read before the order goes out, since the receipt is later held against these figures. Sign
  // and commas are stripped to make numbers: ₹5,000.00 becomes 5000.
  const [interest, tax, paid] = await Promise.all(
    ['interest_amount', 'interest_tax', 'netredeemamount'].map(async (id) =>
      Number((await page.innerText(`#${id}`)).replace(/[₹,]/g, '')),
    ),
  )
  // The first press carries the wrong digits 111111. The customer must be told so and find the
  // field empty, and a second OTP then completes the same order.
  await press(page, redeem)
  await read(page, /OTP/)
  assert.equal(await page.inputValue('#otp1'), '')
  await typeOtp(page)
  await press(page, redeem)
  const sum = page.locator('#redeemsuccess_main_div .amount')
  await sum.waitFor()
  assert.equal(Number((await sum.innerText()).replace(/[₹,]/g, '')), paid, 'the receipt names what arrives')
  const { number: userId } = await atBank('saver')
  // Both fixed deposits would give the same acctId, so dpstNb is what names the second one. The
  // comparison is between JSON strings, which makes the order of these fields part of the check:
  // moving one here fails the test.
  const order = {
    acctId: fixed,
    dpstNb: '2',
    rdmptnAmt: '5000.00',
    txnTp: 'R',
    rdmptnToAcct: savings,
    userId,
    custRltnshp: 'SOW',
  }
  assert.equal(await lastBody(redeeming), JSON.stringify({ RedeemDigiDepositReq: order }))
  // Interest is added and tax taken off: with 12.30 and 1.23 the customer would get 5,011.07.
  // Rounding to two decimals removes the residue of floating-point sums.
  assert.equal(paid, Number((5_000 + interest! - tax!).toFixed(2)))
  assert.ok(tax! > 0)
  // The second deposit falls from 20,000 to 15,000 while the first keeps its 1,00,000. The slice
  // leaves out the recurring deposit.
  assert.deepEqual((await balances()).slice(0, 4), [Number((50_000 + paid).toFixed(2)), 80_000, 1_00_000, 15_000])
})

test('a deposit that cannot be redeemed says why in place of its figures, an account that does not suit at its field', async () => {
  const page = await openAs('saver')
  // Two reasons under one code: the page is expected to show the second, more telling one.
  const error = [
    { cd: '118', rsn: 'Not permitted.' },
    { cd: '118', rsn: 'This deposit is locked.' },
  ]
  const body = { redeemDigiDepositResponse: { msgHdr: { rslt: 'ERROR', error } } }
  // The figures of a deposit are asked for over the same interface as its redemption, so this
  // error meets the first deposit picked below.
  await sandbox('next', { interface: redeeming, body })
  await open(page, 'UIUX_RedeemDeposit')
  await press(page, 'Continue')
  assert.match(await faultOf(page, 'RD_depositnumber_opener'), /choose/, 'of several deposits none is chosen')
  await pick(page, 'RD_depositnumber_opener', '1,00,000.00')
  await page.locator('#Avalbal_main_div', { hasText: 'This deposit is locked.' }).waitFor()
  await pick(page, 'RD_depositnumber_opener', '20,000.00')
  await page.locator('#partialWithDrawAmount:visible', { hasText: '20,000.00' }).waitFor()
  await page.fill('#RD_redeemamount', '5000')
  // Answers the check of the receiving account with a type that does not suit. The fault must
  // stand at that field and leave the amount typed before it in place.
  await sandbox('next', { interface: 'PrdValWithinAccts', body: { validatePrdFrAccResp: { accProdType: 'NRE' } } })
  await pick(page, 'RD_creditacc_opener', savings)
  assert.match(await faultOf(page, 'RD_creditacc_opener'), /NRE/)
  assert.equal(await page.inputValue('#RD_redeemamount'), '5,000.00')
  await pick(page, 'RD_depositnumber_opener', '1,00,000.00')
  assert.equal(await page.innerText('#RD_creditacc_opener_error'), '', 'that was said of the other deposit')
})

test('after the OTP nothing is sent without both product types, and the summary has its buttons back', async () => {
  const page = await toSecondDeposit()
  await page.fill('#RD_redeemamount', '5000')
  await toOtp(page)
  // Lets earlier requests finish, so that none of them takes the failure prepared below or changes
  // the count taken before it.
  await allAnswered(page)
  const mark = page.locator('#depositSteps [aria-current]')
  assert.deepEqual([await mark.innerText(), await page.isVisible('#buttonrow2_navbar_ul')], ['Confirm', false])
  // Counted rather than expected to be zero, because looking up the deposit's figures has already
  // used this interface.
  const before = (await sent(redeeming)).length
  await sandbox('next', { interface: 'PrdValWithinAccts', errors: [{ errorCode: 'DOWN' }] })
  await press(page, redeem)
  await read(page, /try again/)
  await page.getByRole('button', { name: 'Confirm with OTP' }).waitFor()
  assert.equal(await mark.innerText(), 'Check')
  assert.equal((await sent(redeeming)).length, before)
})

test('a recurring deposit is closed from its menu on the phone, for the amount that the bank names', async () => {
  const page = await openAs('saver', { layout: 'phone' })
  await toMenu(page, 3)
  assert.equal(await page.isVisible('#updateDeposit_ul'), false)
  // Goes through each entry and back, which also shows that the menu still knows its deposit when
  // the closing starts below.
  for (const [entry, screen] of [
    ['Redeem this deposit', 'UIUX_RedeemDeposit'],
    ['Tax deducted (TDS)', 'UIUX_TDSEnquiry'],
  ] as const) {
    await way(page, entry)
    await arrived(page, screen)
    await pressBack(page)
    await arrived(page, 'UIUX_DepositMenu')
  }
  const release = await holdAnswer('getDigiAccountDetail')
  await press(page, 'Redeem this deposit')
  await arrived(page, 'UIUX_RedeemDeposit')
  // The figures keep nobody from the form: "Continue" awaits them.
  await pick(page, 'RD_creditacc_opener', savings)
  // Pressed while the bank's answer is still held, so the summary can appear only after the
  // release on the next line.
  await press(page, 'Continue')
  await release()
  const confirm = page.getByRole('button', { name: 'Confirm with OTP' })
  await confirm.waitFor()
  // A recurring deposit is closed whole, so the customer cannot alter the amount. The test takes
  // it from the field and expects exactly that sum to be added to the savings account.
  assert.equal(await page.isEditable('#RD_redeemamount'), false)
  const amount = Number((await page.inputValue('#RD_redeemamount')).replaceAll(',', ''))
  await confirm.click()
  await typeOtp(page)
  await press(page, redeem)
  await press(page, 'Done')
  await page.locator('#id_depositac_rowtab_row_div').waitFor()
  const { number: userId } = await atBank('saver')
  const closure = { acctNb: recurring, rsn: '70', trnsfrAcctNb: savings, userId, custRltnshp: 'SOW' }
  assert.equal(await lastBody('closeDigiRDAccount'), JSON.stringify(closure))
  assert.deepEqual(await balances(), [Number((50_000 + amount).toFixed(2)), 80_000, 1_00_000, 20_000, 0])
})

test('who has left before the answer still reads that the deposit was redeemed', async () => {
  const page = await toSecondDeposit()
  await page.fill('#RD_redeemamount', '5000')
  await toOtp(page)
  const answer = await holdAnswer(redeeming)
  // The wait is set up before the press and awaited after it; set up later, it could miss a
  // request that had already left.
  const goneOut = page.waitForRequest((request) => request.postData()?.includes(redeeming) === true)
  await press(page, redeem)
  await goneOut
  // Leaves the screen while the answer is held. Once the screen is gone from the page, the message
  // has to appear without it.
  await page.evaluate(() => morvane.app.customScreenLaunch('Deposit', 'Back', 'UIUX_AccountDashboard'))
  await page.locator('#scr_UIUX_RedeemDeposit_main').waitFor({ state: 'detached' })
  await answer()
  await read(page, /request has been accepted/)
})

test('a redemption that the bank may still be working on is warned of while its deposit holds as much', async () => {
  const page = await toSecondDeposit()
  const warning = page.locator('#repeated_main_div')
  // Takes a deposit by the value it shows and goes as far as the summary, where the warning would
  // stand. The amount is 4,000 and not the earlier 5,000, so the warning cannot depend on equal
  // amounts.
  const redeemAgain = async (held: string, isRepeated: boolean): Promise<void> => {
    await open(page, 'UIUX_RedeemDeposit')
    await pick(page, 'RD_depositnumber_opener', held)
    await pick(page, 'RD_creditacc_opener', savings)
    await page.fill('#RD_redeemamount', '4000')
    await press(page, 'Continue')
    await page.getByRole('button', { name: 'Confirm with OTP' }).waitFor()
    assert.equal(await warning.isVisible(), isRepeated, held)
  }
  await page.fill('#RD_redeemamount', '5000')
  await toOtp(page)
  // The answer is lost at once, but the bank carries out the order only when released further
  // down. Until then the deposit still shows 20,000.00.
  await sandbox('next', { interface: redeeming, drop: true, act: 'on release' })
  await press(page, redeem)
  await page.locator('#redeemunknown_main_div').waitFor()
  await redeemAgain('1,00,000.00', false)
  await redeemAgain('20,000.00', true)
  assert.equal(await page.innerText('#repeated_order'), `${fixed}-2`)
  await sandbox('release', { interface: redeeming })
  await warning.getByRole('button', { name: 'My deposits' }).click()
  await page.locator('[rowno]:visible', { hasText: '15,000.00' }).first().waitFor()
  // The deposit now shows 15,000.00, so the earlier order is known to be done and a new one needs
  // no warning.
  await redeemAgain('15,000.00', false)
})

neverTwice({
  order: 'a redemption',
  reach: async () => {
    const page = await toSecondDeposit()
    await page.fill('#RD_redeemamount', '5000')
    await toOtp(page)
    return page.getByRole('button', { name: redeem })
  },
  carriedBy: redeeming,
  // Reads the number of redemptions from what is missing: 15,000 left gives 1, and 10,000 left
  // would give 2.
  timesDone: async () => (20_000 - (await balances())[3]!) / 5_000,
  shows: (page) => page.locator('#redeemunknown_main_div').waitFor(),
  found: { by: 'My deposits', as: '15,000.00' },
})

neverTwice({
  order: 'the closing of a recurring deposit',
  reach: async () => {
    const page = await openAs('saver', { layout: 'phone' })
    await toMenu(page, 3)
    await press(page, 'Redeem this deposit')
    await arrived(page, 'UIUX_RedeemDeposit')
    // The figures move the fields below them.
    await allAnswered(page)
    await pick(page, 'RD_creditacc_opener', savings)
    await toOtp(page)
    return page.getByRole('button', { name: redeem })
  },
  carriedBy: 'closeDigiRDAccount',
  // An emptied deposit cannot be emptied again, so this is 0 or 1 and tells whether the closing
  // happened, not how often.
  timesDone: async () => Number((await balances())[4] === 0),
  shows: (page) => page.locator('#redeemunknown_main_div').waitFor(),
})
