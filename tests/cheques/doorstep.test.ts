/*
 * Drives the doorstep banking screens in a browser and compares what the app sends with what the
 * sandboxed bank should receive. A scenario opens a screen, chooses an account and fills in
 * fields; `send` then checks the number on the page against the bank's newest case and hands back
 * the request body. The expected body comes from `request`, `head` and `cash`, so two `wire`
 * strings are compared. Answers are failed or held back before the step that asks for them. The
 * last part hands the orders to the shared checks for repeats and lost answers.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { allAnswered, type AppOptions, atBank, holdAnswer, read, sandbox, sent } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { answerLost, neverTwice } from '../orders'
import { accounts, arrive, launch, user } from '../requests/requests'
import { pick, press, wire } from '../steps'
import { bodies, chooseAccount } from './steps'

const { number: ucic } = await atBank(user)
const acctNb = accounts.open

async function open(page: Page, screen: ScreenId): Promise<Page> {
  await launch(page, screen)
  await read(page, /Doorstep banking is for/)
  await allAnswered(page)
  return page
}
const begin = async (screen: ScreenId, options?: AppOptions): Promise<Page> => open(await arrive(options), screen)

/**
 * Compares the case number on the page with the newest case in the bank's records, so a success
 * page that shows a stale or invented number fails before the body is looked at.
 */
async function send(page: Page): Promise<string | undefined> {
  await page.check('#agreesstoerms')
  await press(page, 'Send the request')
  assert.equal(await page.innerText('#dsb_sr_num:visible'), (await atBank(user)).cases.at(-1)!.id)
  return (await bodies('DSBServiceRequest')).at(-1)
}

/**
 * `more` lands beside `createcaseReq`, not inside the visit; the cheque pickup uses that place for
 * its `docDtlsReq`.
 */
const request = (visit: object, more = {}): string =>
  wire({ createDigiCaseRequest: { msgHdr: {}, msgBdy: { createcaseReq: [visit], ...more } } })
const head = (authenticationToken: string, sbSbCtgry: string): object => ({
  authenticationToken,
  acctNb,
  ucic,
  ctgry: '17',
  sbCtgry: '48',
  sbSbCtgry,
  channel: '1',
})
const cash = (kind: string, sbjct: string, transactionAmt: string, chequeNumber: string): string =>
  request({
    ...head(`doorstep-${ucic}`, kind),
    serviceType: '2',
    source: '7',
    sbjct,
    dtls: `ON CALL ${sbjct}`,
    onCallServiceSRDetails: { transactionAmt, chequeNumber, accountID: acctNb },
  })

test('cash is brought only against a cheque that was checked for its account', async () => {
  const page = await begin('UIUX_DSBCashdelivery')
  // Without an account the fault belongs to the account field, and the bank must not be asked
  // about the cheque at all.
  await enter(page, { DSB_chequeno: '123456' })
  assert.match(await faultOf(page, 'DSB_AccountNo_opener'), /Choose the account/)
  assert.deepEqual(await sent('getDigiChequeBookStatus'), [])

  for (const [account, refusal] of [
    [accounts.blocked, /restricted/],
    [accounts.current, /not registered/],
  ] as const) {
    await pick(page, 'DSB_AccountNo_opener', account)
    await read(page, refusal)
  }
  await chooseAccount(page, 'DSB_AccountNo', '10200100025505')
  const interfaceName = 'getDigiChequeBookStatus'
  // An answer that fails without a reason says nothing about the cheque, so the page reports it
  // while the field stays without a fault. With a reason, as in the next round, the bank's own
  // words go to the field and no popup opens.
  await sandbox('next', { interface: interfaceName, errors: [] })
  await enter(page, { DSB_chequeno: '123455' })
  await read(page, /could not answer/)
  assert.equal(await page.innerText('#DSB_chequeno_error'), '')
  const errors = [{ errorCode: 'AccRestrictionFailure', errorMessage: 'Only the branch can look at this cheque.' }]
  await sandbox('next', { interface: interfaceName, errors })
  await enter(page, { DSB_chequeno: '123457' })
  assert.match(await faultOf(page, 'DSB_chequeno'), /Only the branch/)
  assert.equal(await page.locator('#popup_container').count(), 0)
  await chooseAccount(page, 'DSB_AccountNo', acctNb)
  // What was typed is judged by the new account.
  assert.deepEqual(
    [await page.inputValue('#DSB_chequeno'), await page.innerText('#DSB_chequeno_error')],
    ['123457', ''],
  )

  // What is too much is said of the digits; the right amount is taken however it is written.
  await page.click('#DSB_txnamount')
  // Eleven digits are refused here. The grouped text typed afterwards is eleven characters long
  // too but holds only eight digits, so a limit that counted characters would wrongly refuse it.
  await page.keyboard.type('10000000000')
  assert.match(await faultOf(page, 'DSB_txnamount'), /10/)
  await page.fill('#DSB_txnamount', '')
  await page.keyboard.type('1,00,000.00')
  assert.equal(await page.innerText('#DSB_txnamount_error'), '')
  await enter(page, { DSB_txnamount: '100000' })
  // Formatting must survive repetition: `100000` becomes `1,00,000.00`, and passing through the
  // fields three times must not group it again or add decimals.
  for (let time = 0; time < 3; time++) {
    await page.focus('#DSB_chequeno')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
  }
  assert.equal(await page.inputValue('#DSB_txnamount'), '1,00,000.00')

  // The answer about the cheque is held while the request is sent, so the click comes before the
  // verdict. The order has to wait for it: once the cheque turns out to be paid, no
  // `DSBServiceRequest` may have left.
  const release = await holdAnswer('getDigiChequeBookStatus')
  await page.check('#agreesstoerms')
  await enter(page, { DSB_chequeno: '000101' })
  // `dispatchEvent` reaches the button even if something covers it, where an ordinary click would
  // wait.
  await page.getByRole('button', { name: 'Send the request' }).dispatchEvent('click')
  await release()
  await isRefused(page, /paid already/)
  assert.equal(await page.inputValue('#DSB_chequeno'), '000101')
  assert.deepEqual(await sent('DSBServiceRequest'), [])

  // The refusal must leave the form usable: a good cheque number alone completes it, and the
  // amount typed earlier goes out as `100000.00`.
  await enter(page, { DSB_chequeno: '123456' })
  assert.equal(await send(page), cash('387', 'Cash Delivery', '100000.00', '123456'))
})

test('cash and cheques are fetched, also when the configuration fails at first', async () => {
  const page = await arrive({ layout: 'phone' })
  // The failure has to be set between arriving and opening the screen, which is why `begin` is not
  // used here.
  await sandbox('next', { interface: 'GetDSBConfiguration', errors: [] })
  await open(page, 'UIUX_DSBCashpickup')
  await chooseAccount(page, 'DSB_AccountNo', acctNb)
  await enter(page, { DSB_txnamount: '2500.5' })
  // Cash that is fetched has no cheque, and its number goes out as the text `null`. The amount is
  // filled up to two decimals, from `2500.5` to `2500.50`.
  assert.equal(await send(page), cash('388', 'Cash Pickup', '2500.50', 'null'))
  await press(page, 'Done')
  await page.locator('#scr_UIUX_DSBMenu_main').waitFor()

  await open(page, 'UIUX_DSBChequePickUp')
  await chooseAccount(page, 'DSB_AccountNo_Chq', acctNb)
  await enter(page, { DSB_no_of_chq: '91', DSB_txnamount_Cheq: '1200000' })
  // For cheques the money stands in `totalAmountOfAllCheques`, while `transactionAmt` stays `0`.
  const onCallServiceSRDetails = {
    transactionAmt: '0',
    accountID: acctNb,
    numberOfChequesPickup: '91',
    totalAmountOfAllCheques: '1200000.00',
  }
  const visit = {
    ...head('sandbox-token', '389'),
    source: '7',
    sbjct: 'Cheque Pickup',
    assignToBranch: 'false',
    onCallServiceSRDetails,
  }
  assert.equal(await send(page), request(visit, { docDtlsReq: [null] }))
})

test('an account that is chosen early waits for the configuration under way', async () => {
  const page = await arrive()
  const release = await holdAnswer('GetDSBConfiguration')
  await launch(page, 'UIUX_DSBCashpickup')
  await read(page, /Doorstep banking is for/)
  // The overlay stands above both.
  await page.dispatchEvent('#DSB_AccountNo_opener', 'click')
  // `includeHidden` is needed because a role query otherwise skips elements that are hidden from
  // assistive technology.
  await page.getByRole('option', { name: acctNb, includeHidden: true }).dispatchEvent('click')
  // Seeing the account in the field before the release proves that the choice was taken while the
  // configuration was still outstanding.
  await page.locator('#DSB_AccountNo', { hasText: acctNb }).waitFor()
  await release()
  await allAnswered(page)
  // The order of the two names is the point: the account check has to follow the configuration,
  // though the account was chosen first.
  const asked = await sent('GetDSBConfiguration', 'DSBAccountNumberCheck')
  assert.deepEqual(
    asked.map((request) => request.interface),
    ['GetDSBConfiguration', 'DSBAccountNumberCheck'],
  )
})

/**
 * Stops just short of the order and returns its button unpressed, so `reach` can leave the click
 * to the shared check while `asksBefore` clicks at once.
 */
async function askForCash(page: Page): Promise<Locator> {
  await open(page, 'UIUX_DSBCashdelivery')
  await chooseAccount(page, 'DSB_AccountNo', acctNb)
  await enter(page, { DSB_chequeno: '123456', DSB_txnamount: '5000' })
  await page.check('#agreesstoerms')
  await allAnswered(page)
  return page.locator('#DSB_ButtonRow1_navbar_ul button').first()
}
neverTwice({
  order: 'a request for cash at the door',
  reach: async () => askForCash(await arrive()),
  asksBefore: async (page) => (await askForCash(page)).click(),
  carriedBy: 'DSBServiceRequest',
  timesDone: async () => (await atBank(user)).cases.length,
})

// The cheque screen has field ids of its own, so the account field travels with each row.
for (const [order, screen, field, entry] of [
  ['a request to fetch cash', 'UIUX_DSBCashpickup', 'DSB_AccountNo', { DSB_txnamount: '2500' }],
  [
    'a request to fetch cheques',
    'UIUX_DSBChequePickUp',
    'DSB_AccountNo_Chq',
    { DSB_no_of_chq: '2', DSB_txnamount_Cheq: '2500' },
  ],
] as const) {
  answerLost({
    order,
    reach: async () => {
      const page = await begin(screen)
      await chooseAccount(page, field, acctNb)
      await enter(page, entry)
      await page.check('#agreesstoerms')
      await allAnswered(page)
      return page.getByRole('button', { name: 'Send the request' })
    },
    carriedBy: 'DSBServiceRequest',
    timesDone: async () => (await atBank(user)).cases.length,
  })
}
