/*
 * Reports transactions from the statement and writes letters from the help, checking both what the
 * page says and what `atBank()` has on record. `describe` leads to a filled-in report, and
 * `blockByMpin` carries it on to the button that sends it on the phone. Helpers stop before that
 * last press, so a test can first plant the bank's answer with `sandbox('next')`. `neverTwice` and
 * `answerLost` get the same kind of helper, together with a count of the cases at the bank.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { Page } from 'playwright-core'
import { allAnswered, type AppOptions, atBank, isFree, read, sandbox, sent } from '../app'
import { answerLost, neverTwice } from '../orders'
import { besideOtp, caseNumber, signByMpin, signByOtp } from '../requests/requests'
import { openStatement } from '../statements/statements'
import { press, signedInByFace, wire } from '../steps'

const [account, card, blockedBefore] = ['1020010000111', '4000001234567811', '4000001234565511']

async function describe(narration: string, options: AppOptions = {}): Promise<Page> {
  const page = await openStatement(options, 'resident')
  if (!options.layout) await press(page, 'Last 1 month')
  await press(page, options.layout ? 'Recent transactions' : 'View statement')
  await page.locator('[rowno]:visible', { hasText: narration }).first().locator('[data-opens]').click()
  // Either block will do here, so the helper serves a card payment as well as a debit that offers
  // to block the account.
  await page.locator('#cardBlock:visible, #accountBlock:visible').waitFor()
  await isFree(page)
  await page.check('#queryCat_option_0')
  await page.fill('#queryDescription', ' I was\n  at home ')
  return page
}

test('a card payment is reported with the OTP, and only the ticked card is blocked', async () => {
  const page = await describe('CITY PHARMACY')
  const line = await page.evaluate(() => transobj || assert.fail())
  await page.getByLabel('4000 **** **** 7811').check()
  await press(page, 'Continue')
  // A refused OTP must leave the report standing, since the second `signByOtp` signs on the same
  // page without filling anything in again.
  await (await signByOtp(page, '000000')).click()
  await read(page, /not correct/)
  await (await signByOtp(page)).click()
  const number = await caseNumber(page)
  await page.getByText('Your card is blocked.').waitFor()

  const { cases, cards, number: ucic, name } = await atBank()
  // Exactly one case, under the number the page showed: the attempt with the wrong OTP must not
  // have opened another.
  assert.deepEqual(
    cases.map(({ id }) => id),
    [number],
  )
  // `blockedBefore` was hotlisted before the report, so only `card` is new in this list.
  assert.deepEqual(
    cards.filter(({ status }) => status === 'hotlisted').map((one) => one.number),
    [card, blockedBefore],
  )
  // Each entry becomes a pair of `nm` and `vlu`. The space that ends 'Reported On ' and the one
  // that ends the 'Additional Information' text are part of what is expected.
  const cstmFld = Object.entries({
    'Logging Branch Name': '1021',
    'Additional Information': `Account NO : ${account}, Reference No : 604810031676, Transaction Amount : Rs.2,340.50, Narration : POS/CITY PHARMACY, Transaction date : ${line.transdate}, queryCat : I did not make this payment, Description : I was at home. `,
    'Customer ID': ucic,
    'Complainant Name': name,
    'Reported On ': format(new Date(), 'yyyy-MM-dd'),
    Channel: 'Self Service',
    'Customer Band': 'Silver',
    'Service Type': 'Request',
    'Account Number': account,
    UCIC: ucic,
  }).map(([nm, vlu]) => ({ nm, vlu }))
  const about = { accNum: account, crdNum: [card], blockedCards: [blockedBefore] }
  const codes = { sbCtgry: '44', ctgry: '14', assgnToBrnchId: '1021', sbSbCtgry: '1434' }
  const sbjct = 'Report for fradulent transaction'
  const createcaseReq = { ...codes, sbjct, ucic, ...about, refNum: '604810031676', cstmFlds: { cstmFld } }
  assert.equal(await besideOtp(), wire({ isBlockDbtCrd: true, ...about, assgnToBrnchId: '1021', createcaseReq }))

  await press(page, 'Done')
  await page.locator('#scr_UIUX_BankStatement_main').waitFor()
})

async function blockByMpin(): ReturnType<typeof signByMpin> {
  const page = await describe('HOUSE RENT', { layout: 'phone' })
  await signedInByFace(page)
  await page.check('#blockAccount')
  await press(page, 'Continue')
  return signByMpin(page)
}

test('any other debit offers to block the account; a block that the bank does not confirm is not told as done', async () => {
  const button = await blockByMpin()
  const page = button.page()
  await button.click()
  await page.getByText('Your account is blocked.').waitFor()
  assert.equal((await atBank()).accounts[0]!.status, '3')
  assert.equal((await sent('CommonInterface'))[0]!.body.isBlockAcc, true)

  const next = await blockByMpin()
  // This answer accepts the report as SR1 but gives the string 'null' for the blocked account. The
  // case exists, the block is unconfirmed, and `#accountBlocked` must therefore stay hidden.
  const createDigiCaseResponse = { msgHdr: { rslt: 'OK' }, msgBdy: { createcaseRes: { csId: 'SR1' } } }
  await sandbox('next', { interface: 'CommonInterface', body: { createDigiCaseResponse, blockedAccNum: 'null' } })
  await next.click()
  await next.page().getByText('has not confirmed the block of this account').waitFor()
  assert.equal(await next.page().isVisible('#accountBlocked'), false)
})

neverTwice({
  order: 'the report of a transaction',
  found: { by: 'Status of my requests', as: /Report a transaction.*HOUSE RENT · .* · I was at home/s },
  reach: blockByMpin,
  carriedBy: 'CommonInterface',
  timesDone: async () => (await atBank()).cases.length,
  shows: (page) => page.getByText('this may not have happened').waitFor(),
})

test('a letter from the help keeps its text after a refusal, and ends at the help with its number', async () => {
  const page = await openStatement({}, 'resident')
  await page.click('.helpnotch button')
  await page.click('#helpWriteToUs')
  await page.fill('#id_comment', 'Please call me')
  await allAnswered(page)
  // Two reasons in one refusal must be read out one after the other, "Too short. No subject." The
  // second Send follows without refilling the comment, so it succeeds only if the text was kept.
  const msgHdr = { rslt: 'ERROR', error: [{ rsn: 'Too short.' }, { rsn: 'No subject.' }] }
  await sandbox('next', { interface: 'createDigiCase', body: { createDigiCaseResponse: { msgHdr } } })
  await press(page, 'Send')
  await read(page, /could not accept your message: Too short. No subject./)
  await press(page, 'Send')
  await read(page, /reference number is SR\d+/)
  await page.locator('#scr_UIUX_Help_main').waitFor()
  assert.match((await atBank()).cases[0]!.details.description, /^Comments is Please call me,Name is {2}Meera/)
})

answerLost({
  order: 'a letter from the help',
  reach: async () => {
    const page = await openStatement({}, 'resident')
    await page.click('.helpnotch button')
    await page.click('#helpWriteToUs')
    await page.fill('#id_comment', 'Please call me')
    await allAnswered(page)
    return page.getByRole('button', { name: 'Send', exact: true })
  },
  carriedBy: 'createDigiCase',
  leaves: true,
  timesDone: async () => (await atBank()).cases.length,
})
