/*
 * Drives Forms 15G and 15H through the browser, then compares what the page sent with what the
 * sandbox bank recorded. A form goes out in three requests, for document, case and link, and the
 * tests break that chain at different points to see what the customer is told and what is sent
 * again. filledForm stops before the amounts and lastButton before the final press, so a test can
 * set a fault in the sandbox ahead of the step that is to meet it.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { allAnswered, type AppOptions, atBank, holdAnswer, pressBack, read, sandbox, sent } from '../app'
import { fixedDeposit, openForm, withoutNominee } from '../deposit-opening/steps'
import { isRefused } from '../fields'
import { neverTwice } from '../orders'
import { arrive, byCodes, caseNumber, hasLeft, launch, openRequest, signByMpin, signByOtp } from '../requests/requests'
import { pick, press, signedInByFace, wire } from '../steps'

const screen = 'UIUX_Form15G15H'
const [fixed, recurring] = ['30300300015503', '40400400015504']
/**
 * The financial year begins in April, so January to March (months 0 to 2) belong to the year that
 * began the spring before. In February 2026 start is 2025 and year is '2025-26'; in May 2026 they
 * are 2026 and '2026-27'.
 */
const start = new Date().getFullYear() - (new Date().getMonth() < 3 ? 1 : 0)
const year = `${start}-${(start + 1) % 100}`
/**
 * Kept in the order in which the requests go out. The tests index into it, 0 for the document and
 * 2 for the link, so an entry put in between would shift them.
 */
const steps = ['getForm15GHRequest', 'createDigiCase', 'UpdateDigiDocumentDetails']

const tick = (page: Page, row: number): Promise<void> => page.click(`#fgp_depositList_row_${row} input`)
/**
 * The row counts among the deposits that were ticked, not among those on offer: lastButton ticks
 * row 2 of the list and then fills amount 0.
 */
const income = (page: Page, row: number, form = '15G'): Locator =>
  page.locator(`#form${form}SelectedDepositAc__amount_of_income_${row}`)

/**
 * The stem chooses the form, form15g or form15h. Tab leaves the last field, and the wait holds the
 * test until the page has reacted with its notice.
 */
async function fillIncomes(page: Page, stem: string): Promise<void> {
  await page.fill(`#${stem}_est_income`, '9000')
  await page.fill(`#${stem}_est_tot_income`, '100000')
  await page.fill(`#${stem}_tot_form_filled`, '0')
  await page.keyboard.press('Tab')
  await page.getByText(/taken as 0/).waitFor()
}

/** The site's Form 15G for these rows of the deposits, filled but for the interest. */
async function filledForm(rows: readonly number[], options?: AppOptions): Promise<Page> {
  const page = await openRequest(screen, options, 'saver')
  for (const row of rows) await tick(page, row)
  await press(page, 'Continue')
  await page.fill('#form15g_area', 'East')
  await fillIncomes(page, 'form15g')
  return page
}
/**
 * Stops with the OTP given and the final button unpressed, so that a caller can prepare a fault
 * first. Callers get the page back through button.page().
 */
async function lastButton(): Promise<Locator> {
  const page = await filledForm([2])
  await income(page, 0).fill('900')
  await press(page, 'Continue')
  return signByOtp(page)
}

test('Form 15G goes out as document, case and link, and is then found and downloaded', async () => {
  const page = await filledForm([0, 1, 2])
  // 249000 and 1000.01 make 250000.01, one paisa over the limit, and the form is held back before
  // an OTP is asked for. With 1,000 the sum is exactly 250000 and goes through, so the limit
  // itself is allowed. The third ticked deposit gets no amount, and detailsOfIncome below has no
  // entry for it.
  await income(page, 0).fill('249000')
  await income(page, 1).fill('1000.01')
  await press(page, 'Continue')
  await read(page, /more than ₹2,50,000/)
  assert.deepEqual(await sent('GenOTP'), [])
  await income(page, 1).focus()
  await income(page, 1).fill('1,000')
  await press(page, 'Continue')
  await (await signByOtp(page)).click()
  const csId = await caseNumber(page)

  const { number: custId, name, pan, address, email, mobile, taxForms } = await atBank('saver')
  const { index, uinno } = taxForms[0]!
  const msgBdy = {
    custId,
    custAccno: '',
    TANNo: 'SAND00000X',
    custName: name,
    custPan: pan,
    custDOB: '',
    custStatus: 'INDIVIDUAL',
    declarePY: year,
    addrResi: 'Y',
    addrFlatno: address.lines[0],
    addrNamePremises: address.lines[1],
    addrRoad: address.lines[2],
    addrArea: 'East',
    addrTown: address.city,
    addrState: address.state,
    addrEmail: email,
    addrContact: mobile,
    pnCd: '560038',
    assessStatus: 'N',
    assessReason: 'Please Select',
    estIncome: '9000.00',
    estTotIncome: '100000.00',
    formTotNo: '0',
    estAggrAmt: '0',
    detailsOfIncome: [
      { deposit_acc_no: fixed, serial_no: 1, amount_of_income: '249000.00' },
      { deposit_acc_no: recurring, serial_no: 2, amount_of_income: '1000.00' },
    ],
    currFinYear: year,
    currAssessYear: 'NA',
  }
  // The requests are taken by position: an extra OTP request would move the later ones into the
  // wrong variables and fail the comparisons.
  const [otp, form, filed, link] = await sent('GenOTP', ...steps)
  assert.equal(
    wire(otp!.body),
    wire({ GenOTP: { mobile, emailid: email, CustomerGroup: 'customer', ucic: custId, opens: 'getForm15GHRequest' } }),
  )
  assert.equal(
    wire(form!.body),
    wire({
      RequestJson: { fileType: 'pdf', reportType: 'N', formType: 'FORM_15G_' },
      getForm15GHRequest: { msgHdr: {}, msgBdy },
    }),
  )
  assert.equal(
    wire(filed!.body),
    byCodes('19:87:382', 'Form 15G Updation', {
      UCIC: custId,
      'Service Type': 'Request',
      'Additional Information': `Form 15G Updation ${fixed}, ${recurring}`,
      Source: 'Customer',
      Channel: 'Self Service',
      Uinno: uinno,
    }),
  )
  const attached = {
    dmsDocumentId: index,
    categoryCode: '70',
    documentId: '',
    documentNo: '',
    documentType: '194',
    associatedWith: '2',
    subcategoryCode: '13',
    mappedServiceRequest: csId,
  }
  // Only this entry of the link is compared, as serialized text; the second argument prints the
  // whole body when the entry is not found.
  assert.ok(wire(link!.body).includes(wire([attached])), wire(link!.body))

  await launch(page, 'UIUX_ViewSubmittedForm15G15H')
  await pick(page, 'financial_year_opener', year)
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Download' }).click()
  assert.equal((await download).suggestedFilename(), `FORM_15G_${uinno}.pdf`)
  // Looks under a neighbouring year, which must hold no form. From April on that is the year
  // before (start 2026 gives '2025-'), from January to March the one after (start 2025 gives
  // '2026-').
  await pick(page, 'financial_year_opener', start === new Date().getFullYear() ? `${start - 1}-` : `${start + 1}-`)
  await page.locator('.empty:visible', { hasText: /no form from you/ }).waitFor()
  assert.equal(await page.getByText(uinno).isVisible(), false)

  await launch(page, screen)
  await read(page, /no deposit for which a form can still be submitted/)
  await hasLeft(page, screen)
})

test('a form that the bank refuses stays filled, and goes out with a new OTP', async () => {
  const button = await lastButton()
  const page = button.page()
  const msgHdr = { rslt: 'ERROR', error: { cd: '1', rsn: 'Closed for today' } }
  // The refusal serves one request, so the second round needs no further preparation. It hits the
  // case, which comes after the document. Continue then has to work with nothing typed again,
  // though a fresh OTP is needed.
  await sandbox('next', { interface: 'createDigiCase', body: { createDigiCaseResponse: { msgHdr } } })
  await button.click()
  await read(page, /Closed for today/)
  await press(page, 'Continue')
  await (await signByOtp(page)).click()
  await caseNumber(page)
})

test('at sixty the phone leads through Form 15H, and a refused link is all that is repeated', async () => {
  const page = await arrive({ layout: 'phone' }, 'senior')
  await signedInByFace(page)
  await launch(page, 'UIUX_Form15G15HMenu')
  await page.getByRole('button', { name: 'Form 15H Submission' }).click()
  await tick(page, 0)
  await press(page, 'Continue')
  await page.locator('#form15h_area').waitFor()
  await press(page, 'Continue')
  await isRefused(page, /Please fill this in\./)
  await page.fill('#form15h_area', 'East')
  // The message names the one character that does not belong, x. The space is no fault, as '560
  // 038' goes on.
  await page.fill('#form15h_pin', '560 0x38')
  await press(page, 'Continue')
  await isRefused(page, /cannot be used here: x/)
  await page.fill('#form15h_pin', '560 038')
  await press(page, 'Continue')
  await page.check('#form15h_assess_year_radio_option_Y')
  await pick(page, 'form15h_assessment_year_opener', year)
  await fillIncomes(page, 'form15h')
  await press(page, 'Continue')
  await income(page, 0, '15H').fill('300000')
  await press(page, 'Continue')
  // Back has to undo one page at a time, from the amounts to the estimates to the address. The
  // three presses of Continue afterwards type nothing, so the answers must have been kept.
  for (const field of ['HSelectedDepositAc__amount_of_income_0', 'h_est_income', 'h_area']) {
    await pressBack(page)
    await page.locator(`#form15${field}`).waitFor()
  }
  for (let step = 0; step < 3; step += 1) await press(page, 'Continue')
  // Document and case succeed and only the link fails, so the repeat may send nothing but the
  // link: the expected list is the three steps followed by the third once more.
  await sandbox('next', { interface: steps[2], errors: [{ errorCode: 'DMS-1', errorMessage: 'The store is closed.' }] })
  await (await signByMpin(page)).click()
  await read(page, /store is closed/)

  const { cases } = await atBank('senior')
  await page.locator('#unlinked_page_main_div', { hasText: cases[0]!.id }).waitFor()
  await press(page, 'Attach the form again')
  await page.getByText('Form 15H Submitted Successfully').waitFor()
  const requests = await sent(...steps)
  assert.deepEqual(
    requests.map((request) => request.interface),
    [...steps, steps[2]],
  )
  // Unlike the 15G above, this body has a date of birth, an empty status and a real assessment
  // year in place of 'NA'.
  assert.match(
    wire(requests[0]!.body),
    new RegExp(`FORM_15H_.*"custDOB":"\\d{4}-\\d\\d-\\d\\d","custStatus":"".*"currAssessYear":"${year}"`),
  )
  assert.match(wire(requests.slice(1)), /"sbSbCtgry":"383".*"categoryCode":"93".*"documentType":"195"/)
})

test('a deposit that was just opened is chosen already, and a failed look-up is not told as having none', async () => {
  const page = await openForm('saver')
  await fixedDeposit(page)
  await withoutNominee(page)
  await press(page, 'Continue')
  await press(page, 'Confirm')
  await page.click('#form15ghLink')
  const opened = (await atBank('saver')).accounts.at(-1)!.id
  await page.locator('#form15GSelectedDepositAc__deposit_acc_no_0', { hasText: opened }).waitFor()
  await page.getByText('Back', { exact: true }).locator('visible=true').click()
  // The box is ticked already, so this click clears it, and Continue must then ask for a deposit.
  await page.click('#fgp_depositList_ul input:checked')
  await press(page, 'Continue')
  await isRefused(page, /at least one deposit/)
  await press(page, 'Cancel')
  await hasLeft(page, screen)

  await allAnswered(page)
  const reason = 'The core is down.'
  // The same reason comes once as an error of the call and once inside the header of the answer.
  // Both times the page must show the bank's words and not say that there is no deposit.
  const failures = [
    { errors: [{ errorCode: 'ESB-1', errorMessage: reason }] },
    { body: { GetTaxWaiverDetailsRep: { msgHdr: { rslt: 'ERROR', error: [{ cd: '91', rsn: reason }] } } } },
  ]
  for (const failure of failures) {
    await sandbox('next', { interface: 'TDSDetails', ...failure })
    await launch(page, screen)
    await read(page, /core is down/)
    await hasLeft(page, screen)
    await allAnswered(page)
  }
})

test('who has left before the end still reads that the case is filed, and that it lacks its form', async () => {
  const button = await lastButton()
  const page = button.page()
  // The link's answer is held back until answer() is called, which leaves time to go to another
  // screen. goneOut is created before the click so that the request cannot be missed, and awaited
  // before leaving so that it is really on its way.
  const answer = await holdAnswer(steps[2]!, { errors: [{ errorCode: 'DMS-1' }] })
  const goneOut = page.waitForRequest((request) => request.postData()?.includes(steps[2]!) === true)
  await button.click()
  await goneOut
  await launch(page, 'UIUX_AccountDashboard')
  await hasLeft(page, screen)
  await answer()
  await read(page, new RegExp(`request ${(await atBank('saver')).cases[0]!.id} is filed`))
})

neverTwice({
  order: 'the document of a tax form',
  reach: lastButton,
  carriedBy: steps[0]!,
  timesDone: async () => (await atBank('saver')).taxForms.length,
  shows: (page) => page.locator('#unknownrow_main_div').waitFor(),
  repeatable: true,
})

// The break comes one step later here, so cases are counted, and the list of submitted forms is
// expected to show its empty text.
neverTwice({
  order: 'the case of a tax form',
  reach: lastButton,
  carriedBy: 'createDigiCase',
  timesDone: async () => (await atBank('saver')).cases.length,
  shows: (page) => page.locator('#unknownrow_main_div').waitFor(),
  found: { by: 'Submitted Forms 15G/15H', as: /no form from you/, at: '.empty' },
})
