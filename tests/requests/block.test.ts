import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { atBank, changeAtBank, read, sandbox, sent } from '../app'
import { choose, signsByMpin, wire } from '../cards/cards'
import { neverTwice } from '../orders'
import { press } from '../transfers/transfers'
import {
  accounts,
  agree,
  besideOtp,
  byCodes,
  caseNumber,
  filedAlone,
  hasLeft,
  launch,
  openRequest,
  typeMpin,
  typeOtp,
  user,
} from './requests'

const screen = 'UIUX_BlockAccount'
const noDebits = { accountStatusOptionStr: '2', reasonCode: '155', branchCode: '1021' }

async function askToBlock(page: Page, account = accounts.open): Promise<void> {
  await choose(page, 'AccountNo', account)
  await agree(page)
}

test('the OTP blocks the account, which cannot be picked again', async () => {
  const page = await openRequest(screen)
  await askToBlock(page)
  await (await typeOtp(page)).click()
  await caseNumber(page)
  const { number: UCIC, accounts: held } = await atBank(user)
  assert.equal(held[0]!.status, '3')
  const change = { msgHdr: {}, UCIC, sbjct: 'Account Block', acctId: accounts.open, ...noDebits }
  assert.equal(await besideOtp(), wire({ mntCCAccountStatusReq: change }))

  await press(page, 'Done')
  await hasLeft(page, screen)
  await launch(page, screen)
  await choose(page, 'AccountNo', accounts.open)
  await read(page, /blocked already/)
  await hasLeft(page, screen)
})

test('after an MPIN the customer reads what became of the account, whatever became of the case', async () => {
  const page = await openRequest(screen, { layout: 'phone' })
  await signsByMpin(page)
  await askToBlock(page)
  await sandbox('next', { interface: 'CreateMbSr', errors: [{ errorCode: 'ESB-504', errorMessage: 'Down.' }] })
  await (await typeMpin(page)).click()
  await page.getByRole('heading', { name: 'The account is blocked' }).waitFor()
  const msgBdy = { accountId: accounts.open, ...noDebits }
  const changes = (await sent('MntCCAccountStatus')).map(({ body }) => wire(body))
  assert.deepEqual(changes, [wire({ mntCCAccountStatusReq: { msgHdr: {}, msgBdy } })])
  const fields = {
    UCIC: (await atBank(user)).number,
    'Account Number': accounts.open,
    'Additional Information': 'Status:Account has been blocked (Debit frozen) successfully',
  }
  assert.deepEqual(await filedAlone(), [byCodes('1:305:900', 'Account Block', fields)])

  await press(page, 'Done')
  await hasLeft(page, screen)
  await launch(page, screen)
  await askToBlock(page, accounts.current)
  await changeAtBank({ user, accounts: { [accounts.current]: { status: '7' } } })
  await (await typeMpin(page)).click()
  await read(page, /not open for that/)
  await page.locator('#failure_page_main_div').waitFor()
  assert.equal((await filedAlone()).length, 1)
})

neverTwice({
  order: 'the block of an account',
  reach: async () => {
    const page = await openRequest(screen, { layout: 'phone' })
    await signsByMpin(page)
    await askToBlock(page)
    return typeMpin(page)
  },
  carriedBy: 'MntCCAccountStatus',
  timesDone: async () => Number((await atBank(user)).accounts[0]!.status === '3'),
  found: { by: 'See whether it is blocked', as: new RegExp(`${accounts.open}.*Blocked`, 's') },
})
