/*
 * Asks for the MMID of an account and checks that the page shows and shares the number of the
 * account chosen last. The first test stages refusals by the bank, the second lets two answers
 * arrive in the wrong order. Both begin with savings and change to another account, so that
 * anything left over from the first would be noticed.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import { assertAccessible } from '../accessibility'
import { allAnswered, holdAnswer, read, sandbox, sent } from '../app'
import { pick, pickUnanswered, press } from '../steps'
import { current, openFromHub, savings } from '../transfers/transfers'

// The sandbox records requests across tests; without the reset, slice(1) below would drop the
// wrong one.
beforeEach(() => sandbox('reset'))

const chennai = '1020010000112'
const refusal = { body: { getDigiMMIDResponse: { msgHdr: { rslt: 'ERROR', error: [{ rsn: 'No IMPS for it' }] } } } }
const open = (layout: 'web' | 'phone'): ReturnType<typeof openFromHub> =>
  openFromHub('Share your account details', 'UIUX_QueryGenerateMMID', { layout })

test('a refusal is tried once more, and leaves nothing of the account before it', async () => {
  const page = await open('web')
  await pick(page, 'selectqgmdrop', savings)
  await page.getByText('9417111').waitFor()
  await assertAccessible(page, '#scr_UIUX_QueryGenerateMMID_main')
  // Two refusals are staged because the page tries twice. With a single one the second try would
  // succeed and no message would appear.
  await sandbox('next', { interface: 'GenerateMMID', ...refusal })
  await sandbox('next', { interface: 'GenerateMMID', ...refusal })
  await pick(page, 'selectqgmdrop', current)
  await read(page, /No IMPS for it/)
  assert.equal(await page.locator('#GMMID:visible, #sharebutton:visible').count(), 0)
  const asked = (await sent('GenerateMMID')).map(({ body }) =>
    JSON.stringify((body.getDigiMMIDRequest as { msgBdy: object }).msgBdy),
  )
  // The first request belongs to savings and is skipped. The two for the refused account differ in
  // flgPrmryAcct alone: 'Y' first, then 'N'. Comparing strings also fixes the order of the keys.
  assert.deepEqual(
    asked.slice(1),
    ['Y', 'N'].map((flgPrmryAcct) =>
      JSON.stringify({ getMMIDReq: { acctId: current, cstId: '70010000', act: '0', flgPrmryAcct } }),
    ),
  )
  await press(page, 'Back')
  await page.locator('#ShareMmid.active').waitFor()
})

test('what is shared belongs to one account, also when the answer for another comes late', async () => {
  const page = await open('phone')
  const release = await holdAnswer('GenerateMMID')
  // Listening begins before the choice is made, so that the request cannot slip by. Waiting for it
  // makes sure that the held answer is the one for savings.
  const asked = page.waitForRequest((request) => request.postData()?.includes('getDigiMMIDRequest') === true)
  await pickUnanswered(page, 'selectqgmdrop', savings)
  await asked
  // Clicks the row through the DOM, which does not ask whether it is visible or covered.
  await page.locator('#fgp_accountlist_row_1').evaluate((row: HTMLElement) => row.click())
  await page.getByText('9417112').waitFor()
  // The answer for savings arrives when 9417112 is already on the page. It must not replace that
  // number, neither there nor in the text that is shared.
  await release()
  await allAnswered(page)
  await press(page, 'Share')
  await press(page, 'By SMS')
  const draft = page.locator('dialog[open]', { hasText: 'Text:' })
  const lines = [
    'Account holder:Meera Krishnan',
    `Account number:${chennai}`,
    'IFSC:HLVN0001187',
    'MMID:9417112',
    'Branch code:1187',
    'Branch:Chennai, T. Nagar',
    'Mobile number:919800000000',
  ]
  // The lines are joined with line breaks and sought as one piece, so their order counts and
  // nothing may stand between them.
  assert.ok((await draft.textContent())!.includes(lines.join('\n')))
  await draft.getByRole('button', { name: 'Send' }).click()
  await press(page, 'Close')
  await page.locator('#scr_UIUX_DashboardHome_main').waitFor()
})
