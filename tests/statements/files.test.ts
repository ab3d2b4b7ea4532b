/*
 * Drives the statement and tax screens in a browser and compares both ends: what the customer sees
 * or saves, and the bodies that went to the bank. A test starts with `openStatement`, which resets
 * the sandbox and opens the screen. Expected bodies go through `message` and `asWire` into the
 * form that `wire` gives the real ones, and the two are compared as text. Faulty answers are
 * arranged before the step that sends the request, so those lines cannot change places.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format, subMonths } from 'date-fns'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { address, allAnswered, atBank, changeAtBank, holdAnswer, isFree, read, sandbox, sent } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { pick, pickUnanswered, press } from '../steps'
import { current, joint, openStatement, own, saved, wire } from './statements'

/**
 * `wire` puts the same '…' in place of a request's header, so a match does not depend on what the
 * header held. The body stands before the header because JSON text is compared, where the order of
 * keys counts.
 */
const message = (msgBdy: object): object => ({ msgBdy, msgHdr: '…' })
const asWire = (...bodies: object[]): string[] => bodies.map((body) => JSON.stringify(body))
/**
 * Takes the expected period from the page's own fields, so the presets are not calculated a second
 * time here. With the suffix 'two' it reads `#startdatetwo` and `#enddatetwo`, and 05-Mar-2024
 * becomes 2024-03-05. Parsing and formatting use the same local zone, which keeps the day from
 * shifting.
 */
async function periodIn(page: Page, suffix: string): Promise<object> {
  const day = async (id: string): Promise<string> => format(new Date(await page.inputValue(id + suffix)), 'yyyy-MM-dd')
  return { frDt: await day('#startdate'), toDt: await day('#enddate') }
}

test("a joint account's statement names its other holder and its nominee, and only its owner can fetch it", async () => {
  const page = await openStatement()
  const { number, name } = await atBank('joint')
  await pick(page, 'accidtwo_opener', joint)
  await press(page, 'Last 3 months')
  await press(page, 'PDF')
  // The wait begins after the button is pressed but before the message is read, so it counts on
  // the request going out no earlier than that reading.
  const posted = page.waitForRequest('**/ReportDownload/DownloadReport')
  const { content } = await saved(page, () => read(page, /as a PDF/))
  // Latin-1 turns each byte into one character, so the binary parts of the PDF do no harm to the
  // search. The `s` flag lets the pattern run across line breaks, and the names must come in this
  // order.
  assert.match(content.toString('latin1'), /^%PDF.*Joseph Thomas.*Anjali Thomas.*NEFT\/SALARY/s)

  const period = await periodIn(page, 'two')
  const facts = { acctId: joint, custId: number, customerName: name, avlBal: '86500.00', customerId: number }
  assert.deepEqual(
    await wire('GetDigiNomineeDetails', 'getDigiDepositAccountDetail', 'SameBnkAccValidation', 'AccStatementDownload'),
    asWire(
      {
        getDigiNomineeDetailsReq: {
          accountIdList: [own, current, joint].map((acctId) => ({ acctId })),
          depositId: '0',
        },
      },
      { getDigiAccountDetailRequest: message({ accountNo: joint, acctTp: 'CASA', depositNo: '1' }) },
      { getCCAccountRelationshipReq: message({ accountNo: joint }) },
      {
        getDigiAccountStatementRequest: message({
          JOINTFIRSTNAME: 'Joseph Thomas(JOO)',
          ...period,
          ...facts,
          nomineeName: 'Anjali Thomas',
          fileType: 'pdf',
        }),
      },
    ),
  )
  // Node's `fetch` does not carry the browser's cookies. The same body that brought the page its
  // file must therefore get a 404 here.
  const body = (await posted).postData()!
  assert.match(body, /Retail%2FSTATEMENT_\w+-temp\.pdf$/)
  assert.equal((await fetch(`${address}/ReportDownload/DownloadReport`, { method: 'POST', body })).status, 404)
})

test('a filtered spreadsheet leaves empty bounds open; a download that stops says why', async () => {
  const page = await openStatement()
  const { number, name } = await atBank('joint')
  await page.getByRole('tab', { name: 'Advanced search' }).click()
  await pick(page, 'accidthree_opener', current)
  await press(page, 'Last 3 months')
  await enter(page, { miniAmntthree: '1000', maxAmntthree: '', id_narrativethree: 'rent' })
  await press(page, 'Spreadsheet')
  const file = await saved(page, () => read(page, /as a spreadsheet/))
  // The spreadsheet holds its text in UTF-16LE, two bytes to a character, so the search has to use
  // that encoding. Finding the rent entry proves that the search works, which gives the absence of
  // SALARY its meaning.
  const holds = (text: string): boolean => file.content.includes(Buffer.from(text, 'utf16le'))
  assert.deepEqual([file.name.slice(-4), holds('NEFT/HOUSE RENT'), holds('SALARY')], ['.xls', true, false])
  const holders = { JOINTCUSTID: number, JOINTFIRSTNAME: 'NA', JOINTSECONDNAME: 'NA' }
  const facts = { acctId: current, custId: number, customerName: name, avlBal: '120000.00', customerId: number }
  assert.deepEqual(
    await wire('SameBnkAccValidation', 'AccStatementDownload'),
    asWire({
      getDigiAccountStatementRequest: message({
        ...holders,
        ...(await periodIn(page, 'three')),
        ...facts,
        fileType: 'xls',
      }),
      filter: { maxAmt: '-1', minAmt: '1000.00', remarks: 'rent', transType: '' },
    }),
  )

  // The expectation above has no `SameBnkAccValidation` request for `current`. The joint account
  // does send one, and the second stop below needs it to fail.
  await pick(page, 'accidthree_opener', joint)
  // The numbers are running totals, so the rows depend on their order. The spreadsheet made the
  // first download; the first two stops end before another is requested, the dropped one makes it
  // 2 and the restricted account 3.
  const stops: [() => Promise<unknown>, RegExp, downloads: number][] = [
    [() => sandbox('next', { interface: 'getDigiDepositAccountDetail', body: {} }), /did not work/, 1],
    [() => sandbox('next', { interface: 'SameBnkAccValidation', body: {} }), /did not work/, 1],
    [() => sandbox('next', { interface: 'AccStatementDownload', drop: true }), /try again/i, 2],
    [() => changeAtBank({ user: 'joint', accounts: { [joint]: { status: '3' } } }), /account is restricted/, 3],
  ]
  for (const [arrange, words, downloads] of stops) {
    await arrange()
    await press(page, 'PDF')
    await read(page, /as a PDF/)
    await read(page, words)
    await isFree(page)
    assert.equal((await sent('AccStatementDownload')).length, downloads, String(words))
  }
})

test('an iPhone saves the list that is on show, in the newer format, whatever the filter has become since', async () => {
  const page = await openStatement({ layout: 'phone', device: 'os=ios' })
  await press(page, 'View or download statement')
  await press(page, 'Last 1 month')
  await enter(page, { id_minAmount: '15000' })
  await press(page, 'View statement')
  await press(page, 'Filter')
  // The new amount is typed, but the filter is closed without viewing the statement again. The
  // list on show still belongs to 15000, and the download must ask for that.
  await enter(page, { id_minAmount: '1' })
  await press(page, 'Close')
  await press(page, 'Spreadsheet')
  await read(page, /as a spreadsheet/)
  // Here the file is offered by a button that carries its name, so the test waits for the button
  // and not for a download of the browser.
  await page.getByRole('button', { name: /^Save STATEMENT_\w+\.xlsx/ }).waitFor()
  assert.match((await wire('AccStatementDownload')).join(), /"xlsx".*"maxAmt":"-1","minAmt":"15000.00"/)
})

test('a monthly statement is read in the page, saved and mailed', async () => {
  const page = await openStatement()
  const { number, name, email } = await atBank('joint')
  await page.getByRole('tab', { name: 'Monthly e-statement' }).click()
  await allAnswered(page)
  await press(page, 'View statement')
  await isRefused(page, /Choose the month\./)
  // One date gives the option, the heading, the file name and the document index. On 15 May 2025
  // these are 'Mar 2025', 'March 2025', '01-03-25.pdf' and an index ending in 2503. Where the
  // earlier month is shorter, `subMonths` takes its last day, so the month stays right.
  const month = subMonths(new Date(), 2)
  await pick(page, 'idmonthValue_opener', format(month, 'MMM yyyy'))
  await press(page, 'View statement')
  // The text inside a canvas element is not drawn, but `textContent` reads it all the same.
  assert.match(
    (await page.textContent('#BankStmntRowone_main_div canvas'))!,
    new RegExp(`Statement for ${format(month, 'MMMM yyyy')}`),
  )
  await assertAccessible(page)
  const file = await saved(page, () => press(page, 'PDF'))
  assert.deepEqual(
    [file.name.slice(-12), file.content.toString('latin1', 0, 4)],
    [`01-${format(month, 'MM-yy')}.pdf`, '%PDF'],
  )
  await press(page, 'E-mail it to me')
  await read(page, /We have sent/)

  const ssnAuth = { usrTkn: '***', usrNm: '0', usrPwd: '***' }
  const wanted = { ssnAuth, docIndx: number + format(month, 'yyMM') }
  const Pgnt = { nbOfRec: '10', totalNbofRec: '1', prevDocIndx: '1', nxtPgInd: '1' }
  const kind = {
    docTp: 'CUSTOMER',
    docNm: 'Qx_SAVINGS_ACCOUNT_STATEMENT',
    docRefId: [{ idTp: 'CSTID', id: '' }],
    docTypCd: '358',
  }
  // One search is followed by three requests of the same kind: viewing adds nothing, saving adds
  // the file type, and mailing adds address, name and period. `custId` is written after `more`
  // because it goes out last.
  assert.deepEqual(
    await wire('searchDigiDocument', 'downloadDigiDocument', 'OnlineAccStmtEmail'),
    asWire(
      { srchDocumentReq: message({ ssnAuth, Pgnt, orderBy: '1', ...kind }) },
      ...[{}, { fileType: 'pdf' }, { emailId: email, name, period: format(month, 'MMM yyyy') }].map((more) => ({
        dwnldDocumentReq: message({ ...wanted, ...more, custId: number }),
      })),
    ),
  )

  await pick(page, 'idmonthValue_opener', format(subMonths(month, 1), 'MMM yyyy'))
  assert.equal(await page.locator('canvas').count(), 0, "no month's pages stand under another")
  // The word 'null' as a string must count as having no address. The total below stays at 1, from
  // the mail sent before, so nothing went out this time.
  await page.evaluate(() => (gCustomerContext.mail = 'null'))
  await press(page, 'E-mail it to me')
  await read(page, /do not have your e-mail address/)
  assert.equal((await sent('OnlineAccStmtEmail')).length, 1)
})

test('a mail that the bank did not confirm is not called sent', async () => {
  const page = await openStatement()
  // An outright failure, an error in the header and an empty status must all end in the same fault
  // below the month. The tab and the month are chosen anew for each, before the answer is
  // arranged.
  for (const dwnldDocumentRep of [{ status: 'fail' }, { msgHdr: { rslt: 'ERROR' } }, { status: null }]) {
    await page.getByRole('tab', { name: 'Monthly e-statement' }).click()
    await pick(page, 'idmonthValue_opener', format(subMonths(new Date(), 2), 'MMM yyyy'))
    await sandbox('next', { interface: 'OnlineAccStmtEmail', body: { dwnldDocumentRep } })
    await press(page, 'E-mail it to me')
    assert.match(await faultOf(page, 'idmonthValue_opener'), /could not do this/)
  }
})

test('a store without statements says so below the field; one that fails is not called empty', async () => {
  const page = await openStatement({ layout: 'phone' })
  await press(page, 'View or download statement')
  // Choosing 'By month' is what starts the search, so the failure has to be in place before that
  // click.
  await sandbox('next', { interface: 'searchDigiDocument', drop: true })
  await page.getByText('By month').click()
  await read(page, /could not answer/)
  await page.click('#idmonthValue_opener')
  const none = { srchDocumentRep: { msgHdr: { rslt: 'OK' }, msgBdy: { pgnt: { nbOfRec: '0' } } } }
  await sandbox('next', { interface: 'searchDigiDocument', body: none })
  await press(page, 'Try again')
  await page.keyboard.press('Escape')
  await page.getByText('no monthly e-statements').waitFor()
  const view = page.getByRole('button', { name: 'View statement' })
  assert.equal(await view.isVisible(), false, 'without a month there is nothing to view')
  await page.getByText('By period').click()
  await view.waitFor()

  // A single record comes as an object and not as a list of one. Its index of '1' tells no month,
  // so 'Mar 2024' has to come from the 01-03-24 at the end of the name.
  const docDtls = { docIndx: '1', docNm: 'Qx_SAVINGS_ACCOUNT_STATEMENT_01-03-24.pdf' }
  const single = { srchDocumentRep: { msgHdr: { rslt: 'OK' }, msgBdy: { pgnt: { nbOfRec: '1' }, docDtls } } }
  await sandbox('next', { interface: 'searchDigiDocument', body: single })
  await page.getByText('By month').click()
  await page.locator('#idmonthValue', { hasText: 'Mar 2024' }).waitFor()
  await page.getByRole('heading', { name: 'Monthly e-statement', exact: true }).waitFor()
})

test("one year's tax never stands under the other", async () => {
  const page = await openStatement()
  const { number } = await atBank('joint')
  await page.evaluate(() => morvane.app.menuScreenLaunch?.('6'))
  const deducted = page.locator('#msgBdy_1__ttlTxDductd')
  await deducted.waitFor()
  // Going back 15 months finds the starting year of the last complete April-to-March year. March
  // 2025 leads to December 2023 and so to 2023; April 2025 leads to January 2024 and so to 2024.
  const finYear = String(subMonths(new Date(), 15).getFullYear())
  assert.deepEqual(
    await wire('getDigiTDSDetails'),
    asWire({ getDigiTDSDetailsRequest: message({ getDigiTDSDetailsReq: [{ custId: number, finYear }] }) }),
  )
  assert.match(await deducted.innerText(), /^5,6\d\d\.\d\d$/)
  await assertAccessible(page)

  // The answer is held so that the page can be looked at between the choice and the reply. `pick`
  // would wait for that reply, hence `pickUnanswered`; the old amount must be gone by then.
  const release = await holdAnswer('getDigiTDSDetails', { errors: [{ errorCode: 'ESB-1' }] })
  await pickUnanswered(page, 'SelectFinancialYear', `${Number(finYear) + 1}-`)
  assert.equal(await deducted.isVisible(), false)
  await release()
  await read(page, /did not work/)
  // An answer without a header counts as a failure, while the one after it, with a header that
  // says ERROR, is shown as a year without tax details.
  await sandbox('next', { interface: 'getDigiTDSDetails', body: { getDigiTDSDetailsResponse: { msgHdr: null } } })
  await press(page, 'Try again')
  await read(page, /did not work/)
  await sandbox('next', {
    interface: 'getDigiTDSDetails',
    body: { getDigiTDSDetailsResponse: { msgHdr: { rslt: 'ERROR' } } },
  })
  await press(page, 'Try again')
  await page.locator('.empty:visible', { hasText: 'no tax details' }).waitFor()
  assert.equal(await deducted.isVisible(), false)
  await page.locator('.actions').getByRole('button', { name: 'Back' }).click()
  await page.getByRole('tab', { name: /Deposits/, selected: true }).waitFor()
})
