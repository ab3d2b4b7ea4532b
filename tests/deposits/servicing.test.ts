/*
 * Drives the screens that look after a deposit once it exists: its maturity instructions,
 * summaries, statement and advice, and what a newly opened one changes elsewhere. A test signs a
 * customer in against a freshly reset sandbox, works the form, and checks the page, the message
 * sent or the state at the bank. Where the bank's data must differ from the usual, it is changed
 * after the reset, which would otherwise undo it, and before the page that is to show it opens.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, pressBack, read, sandbox, sent, told } from '../app'
import { fixedDeposit, withoutNominee } from '../deposit-opening/steps'
import { isRefused } from '../fields'
import { answerLost } from '../orders'
import { arrived, pick, press } from '../steps'
import { open, openLanding } from '../transfers/transfers'
import { current, fixed, lastBody, openAs, toMenu } from './deposits'

const updating = 'UpdateDigiTDMaturityDetails'

test('an unchanged pay-out names its account in Hindi too, once for two presses; a renewal needs its option', async () => {
  const page = await openAs('saver', { language: 'hi' })
  await open(page, 'UIUX_UpdateMaturityInstructions')
  // Waits until the recorded pay-out account is on the form, since the point is to send that
  // instruction back without touching it.
  await page.locator('#UMI_accountnumber', { hasText: current }).waitFor()
  await assertAccessible(page)
  await press(page, 'आगे बढ़ें')
  // Both clicks happen within one call in the page, so no answer can come between them. The check
  // below expects a single message.
  await page
    .getByRole('button', { name: 'पुष्टि करें' })
    .evaluate((button: HTMLElement) => [button.click(), button.click()])
  await page.locator('#successpage_main_div').waitFor()
  // Yields two entries, with pytTp 1 and 2 and prtryNb 1 in both.
  const crntTDMtrtyDtls = ['1', '2'].map((pytTp) => ({ pytTp, prtryNb: '1' }))
  const update = {
    tdAcctNb: fixed,
    dpstNb: '1',
    pytTp: '3',
    pytFrq: '0',
    pytOpt: '1',
    pytAcctNb: current,
    crntTDMtrtyDtls,
  }
  assert.equal(await lastBody(updating), JSON.stringify(update))
  assert.equal((await sent(updating)).length, 1)

  await press(page, 'हो गया')
  await page.locator('#scr_UIUX_AccountDashboard_main').waitFor()
  await open(page, 'UIUX_UpdateMaturityInstructions')
  await pick(page, 'section_row_11_ul', 'नवीनीकरण')
  // Pressed before an option is chosen, to see that renewal alone is refused.
  await press(page, 'आगे बढ़ें')
  await isRefused(page, /विकल्प चुनें/)
  // Anchored at both ends, so that an option whose label merely contains these words is not taken.
  await pick(page, 'section_row_14_ul', /^जमा राशि$/)
  await press(page, 'आगे बढ़ें')
  await press(page, 'पुष्टि करें')
  await page.locator('#successpage_main_div').waitFor()
  // Positions 2 and 3 are the two fixed deposits of one account. The first now renews its
  // principal; the second, which nobody touched, has no such value.
  const renewed = (await atBank('saver')).accounts.map(({ deposit }) => deposit?.atMaturity?.renews)
  assert.deepEqual(renewed.slice(2, 4), ['principal', undefined])

  await open(page, 'UIUX_DepositSummary')
  await page.getByRole('row', { name: /\d दिन .*मूलधन का नवीनीकरण, ब्याज का भुगतान/ }).waitFor()
})

test('twelve recurring deposits come five at a time, and their statement waits in a queue', async () => {
  const page = await openAs('thrifty')
  await open(page, 'UIUX_RDepositSummary')
  const rows = page.locator('#depositSumm_list_tbody tr:visible')
  // Twelve deposits make steps of 5, 5 and 2. Waiting for the last expected row comes before
  // counting, and the button is not pressed after the twelfth, when it must have gone.
  for (const count of [5, 10, 12]) {
    await rows.nth(count - 1).waitFor()
    assert.equal(await rows.count(), count)
    if (count < 12) await press(page, 'Show more')
  }
  assert.equal(await page.isVisible('#loadmore_page_wrap_navbar_ul'), false)
  assert.match(await rows.nth(1).innerText(), /01-Apr-\d{4} – 31-Mar/)
  await assertAccessible(page)
  await page.fill('#TH_startdate', '01-Jan-2001')
  await page.fill('#TH_enddate', '01-Feb-2001')
  await press(page, 'Search')
  await page.locator('.empty:visible', { hasText: 'no deposits' }).waitFor()

  // This writes today as 05/03/2030, unlike the 01-Feb-2001 style above. The start stays at
  // 01-Jan-2001, so the period now reaches to today.
  await page.fill('#TH_enddate', new Date().toLocaleDateString('en-GB'))
  await press(page, 'Statement as PDF')
  await told(page)
  await press(page, 'Search')
  await read(page, /still being prepared/)
  // Leaves the summary and returns, so the waiting statement has to be found again and not merely
  // kept on the screen.
  await open(page, 'UIUX_AccountDashboard')
  await open(page, 'UIUX_RDepositSummary')
  // Set up before the click, or a quick download could pass unnoticed.
  const download = page.waitForEvent('download')
  await page.locator('#sch_list_main_div').getByRole('button', { name: 'Download' }).click()
  assert.match((await download).suggestedFilename(), /^DEPOSITS_.*\.pdf$/)
  await page.locator('#sch_list_main_div').waitFor({ state: 'hidden' })
})

test('the phone tells two deposits of one account apart', async () => {
  const page = await openAs('saver', { layout: 'phone' })
  await page.locator('[data-opens="UIUX_FDRDSummaryMenu"]:visible').click()
  await page.getByRole('button', { name: 'Fixed deposits' }).click()
  await arrived(page, 'UIUX_DepositSummary')
  for (const [number, amount] of [
    ['1', '1,00,000.00'],
    ['2', '20,000.00'],
  ]) {
    // The account number is the same in both rounds; the part after the hyphen and the amount tell
    // them apart. The first pattern fits a label such as 30300300015503-1 ₹1,00,000.00 · 7.1% · 3.
    await pick(page, 'mb_dep_select_opener', new RegExp(`${fixed}-${number}\\s*₹${amount} · [\\d.]+% · \\d`))
    assert.equal(await page.innerText('#amount'), amount)
  }
  await press(page, 'Back')
  await arrived(page, 'UIUX_FDRDSummaryMenu')
})

test('a microfinance customer gets the advice of a deposit from its menu, and comes back to that menu', async () => {
  const page = await openAs('microdepositor', { layout: 'phone' })
  await toMenu(page, 0, 'UIUX_MFIDepositMenu')
  assert.equal(await page.innerText('#accnum'), '30300300017701-1')
  await page.click('.downloadFDAdviceBtn')
  // The name may be absent until the advice has come, hence the optional call; undefined simply
  // keeps the wait going.
  await page.waitForFunction(() => morvane.app.retrieveContent('FDAdviceFileName')?.startsWith('FD_ADVICE'))
  await open(page, 'UIUX_UpdateMaturityInstructions')
  await pressBack(page)
  await arrived(page, 'UIUX_MFIDepositMenu')
})

test('a child’s deposit says so, and is paid out to the child unless the parent chooses otherwise', async () => {
  await sandbox('reset')
  const [childs, deposit, another] = ['1020010000112', '3030030000114', '3030030000115']
  const relation = 'GUR'
  // The child's deposit and savings account get the same relation; the third number is left as it
  // was and serves as the contrast.
  await changeAtBank({ user: 'resident', accounts: { [deposit]: { relation }, [childs]: { relation } } })
  const page = await openLanding()
  await open(page, 'UIUX_UpdateMaturityInstructions')
  // The second pattern accepts text without a capital A anywhere, which rules out the child's
  // name. That deposit is expected to pay out to another account than the child's.
  for (const [number, whose, account] of [
    [deposit, /Aarav Kulkarni/, childs],
    [another, /^[^A]*$/, '1020010000111'],
  ] as const) {
    await pick(page, 'UMI_DepositNo_opener', number)
    assert.match(await page.innerText('#UMI_DepositNo_opener_note'), whose)
    await pick(page, 'section_row_11_ul', 'Redemption')
    assert.equal(await page.innerText('#UMI_accountnumber'), account)
  }
})

test('the first deposit counts at once, also when another device has opened it since the sign-in', async () => {
  await sandbox('reset')
  // 50_000_00 hundredths are ₹50,000, enough for the deposit of 10,000 opened below.
  await changeAtBank({ user: 'single', accounts: { '10200100005501': { balance: 50_000_00 } } })
  const doors = [
    'UIUX_RedeemDeposit',
    'UIUX_UpdateMaturityInstructions',
    'UIUX_Form15G15H',
    'UIUX_Assisted_ODagainstFD',
  ] as const
  // These four pages are open before the deposit exists. A different page then opens it, so they
  // can learn of it only by asking the bank again.
  const pages = await Promise.all(doors.map(() => openLanding({}, 'single')))
  const other = await openLanding({}, 'single')
  await open(other, 'UIUX_OpenNewDeposit')
  await fixedDeposit(other)
  await withoutNominee(other)
  await press(other, 'Continue')
  await press(other, 'Confirm')
  await other.locator('#successrow_main_div').waitFor()
  for (const [at, door] of doors.entries()) {
    await open(pages[at]!, door)
    await allAnswered(pages[at]!)
    // Checked after the requests are answered, since a popup about a missing deposit could
    // otherwise still be on its way.
    assert.equal(await pages[at]!.locator('#popup_message').count(), 0, door)
  }
})

answerLost({
  order: 'a change of what happens at maturity',
  reach: async () => {
    const page = await openAs('saver')
    await open(page, 'UIUX_UpdateMaturityInstructions')
    await page.locator('#UMI_accountnumber', { hasText: current }).waitFor()
    await pick(page, 'section_row_11_ul', 'Renew')
    // Takes whichever option matches first; the test needs a valid renewal, not a particular one.
    await pick(page, 'section_row_14_ul', /./)
    await press(page, 'Continue')
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: updating,
  // Looks at the first fixed deposit and gives 1 once it renews anything, 0 while it is still paid
  // out.
  timesDone: async () => Number((await atBank('saver')).accounts[2]!.deposit!.atMaturity!.renews !== 'nothing'),
  found: { by: 'Fixed deposits', as: /Auto Renew/ },
})
