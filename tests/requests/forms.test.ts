/*
 * Fills in the service request forms and checks the exact message that each sends to the bank, by
 * OTP on the web and by MPIN on the phone. The table of requests holds, for each form, how it is
 * filled and both expected messages; one loop runs it in both layouts, and another takes its forms
 * through a lost answer. The remaining tests cover failed look-ups, stale profiles and balances,
 * and the balance certificate, which is asked for without a sign-off. Expected texts are built
 * from what the bank says of the customer as the module loads.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, holdAnswer, read, sandbox, sent, told } from '../app'
import { faultOf, isRefused } from '../fields'
import { answerLost, neverTwice } from '../orders'
import { pick, press, signedInByFace, wire } from '../steps'
import {
  accounts,
  agree,
  arrive,
  besideOtp,
  byCodes,
  bySubject,
  call,
  caseNumber,
  filedAlone,
  hasLeft,
  launch,
  openRequest,
  signByMpin,
  signByOtp,
  user,
} from './requests'

/**
 * Read once, before the tests reset the bank, so a reset has to bring back the same number, e-mail
 * and address.
 */
const { number: UCIC, email } = await atBank(user)
const acctId = accounts.open
const address = `${(await atBank(user)).address.lines.join()},Bengaluru,Karnataka,560038,IN`
/**
 * The last financial year that is complete, from April to March. In February 2025 start is 2023,
 * giving 2023-24 and 1-Apr-2023 to 31-Mar-2024; in May 2025 it is 2024. getMonth() counts from 0,
 * so below 3 means January to March.
 */
const start = new Date().getFullYear() - (new Date().getMonth() < 3 ? 2 : 1)
const [year, Fromdate, Todate] = [`${start}-${(start + 1) % 100}`, `1-Apr-${start}`, `31-Mar-${start + 1}`]
const [currentProd, futureProd] = ['1001-SAVINGS REGULAR', '1005-SAVINGS ADVANTAGE']
const branch = 'Chennai-T. Nagar'

/**
 * Leaves the terms unticked, so that callers can go on with agree or expect a refusal. The default
 * amount has one decimal to show both forms of it: 250000.5 beside an OTP, and 2,50,000.50 in the
 * text of a case after an MPIN.
 */
async function fillDraft(
  page: Page,
  amount = '2,50,000.5',
  account: string = acctId,
  payee = 'City College',
): Promise<void> {
  await pick(page, 'AccountNo_opener', account)
  await allAnswered(page)
  await page.fill('#DDAmount', amount.replaceAll(',', ''))
  await pick(page, 'DDPayableLocation_opener', branch)
  await page.fill('#FavBenefiName', payee)
}

const requests = [
  {
    screen: 'UIUX_UpdatePAN',
    // The first number is refused for its fourth letter, D, and the same press also points out the
    // terms. The second is typed in small letters and must reach the bank as ABCPE1234F.
    fill: async (page: Page) => {
      await page.fill('#panno', 'ABCDE1234F')
      await press(page, 'Continue')
      await isRefused(page, /the fourth a P/)
      assert.match(await faultOf(page, 'agreesstoerms'), /accept the terms/)
      await page.fill('#panno', 'abcpe1234f')
    },
    withOtp: bySubject({ sbjct: 'Update Your PAN', UCIC, pan: 'ABCPE1234F' }, {}),
    alone: byCodes('2:304:896', 'Update Your PAN', { UCIC, 'Additional Information': 'PAN Number:ABCPE1234F' }),
  },
  {
    screen: 'UIUX_ChangeAccountVariant',
    fill: async (page: Page) => {
      await pick(page, 'CAVaccno_opener', acctId)
      await page.locator('#CurProduct', { hasText: currentProd }).waitFor()
      await pick(page, 'futureProductDetails_opener', futureProd)
      // The look at the charges is left to the web run.
      if (await page.evaluate(() => lmobile)) return
      // Set on the context, because the charges open in another page, which a route on this page
      // would not cover.
      await page.context().route('https://halvern.example/**', (route) => route.fulfill({ body: 'Charges' }))
      // The popup is awaited from before the press, or it could open unnoticed. Its address ends
      // in 1005, the code at the start of futureProd.
      const opened = page.waitForEvent('popup')
      await press(page, 'See its charges')
      await (await opened).waitForURL('https://halvern.example/charges/1005')
      await (await opened).close()
    },
    withOtp: bySubject({ UCIC, acctId, currentProd, futureProd, sbjct: 'Change Account Variant' }),
    alone: byCodes('2:304:898', 'Change Account Variant', {
      UCIC,
      'Account Number': acctId,
      'Additional Information': `Current Product: ${currentProd} | Future Product: ${futureProd}`,
    }),
  },
  {
    screen: 'UIUX_DemandDraft',
    fill: fillDraft,
    withOtp: bySubject({
      UCIC,
      acctId,
      DDAmount: '250000.5',
      DDPayableLocation: branch,
      FavBenefiName: 'City College',
      DispatchFlag: address,
      sbjct: 'Demand Draft',
    }),
    alone: byCodes('6:303:895', 'Demand Draft', {
      UCIC,
      'Account Number': acctId,
      'Additional Information': `DD Amount:2,50,000.50|DD Payable Location:${branch}|Favoring (Beneficiary Name):City College|Despatch Address:${address}`,
    }),
  },
  {
    screen: 'UIUX_InterestCertificate',
    // The year is all that is chosen; the two dates in the expected messages have to follow from
    // it.
    fill: (page: Page) => pick(page, 'form15g_assessment_year_opener', year),
    withOtp: bySubject({ sbjct: 'interest certificate', UCIC, gmail: email, year, Fromdate, Todate }),
    alone: byCodes('30:306:903', 'Term deposits interest certificate', {
      UCIC,
      'E -mail': email,
      'Additional Information': `Email ID :${email}|Financial Year : ${year}|From Date :${Fromdate}|To Date :${Todate}`,
    }),
  },
] as const

for (const layout of ['web', 'phone'] as const) {
  test(`each request reaches the bank as it was confirmed, on the ${layout}`, async () => {
    const page = await arrive({ layout })
    if (layout === 'phone') await signedInByFace(page)
    // One page goes through all the forms in turn, so cases pile up at the bank and the newest is
    // the last.
    for (const { screen, fill, withOtp, alone } of requests) {
      await launch(page, screen)
      await fill(page)
      await agree(page)
      await (await (layout === 'web' ? signByOtp(page) : signByMpin(page))).click()
      assert.equal(await caseNumber(page), (await atBank(user)).cases.at(-1)!.id)
      if (layout === 'web') assert.equal(await besideOtp(), withOtp)
      else assert.equal((await filedAlone()).at(-1), alone)
      await press(page, 'Done')
      await hasLeft(page, screen)
    }

    await launch(page, 'UIUX_DemandDraft')
    // 250000 alone would pass, as 250000.50 did in the loop. It is the sum with that earlier draft
    // that is refused.
    await fillDraft(page, '2,50,000')
    await pick(page, 'AccountNo_opener', acctId)
    await page.check('#agreesstoerms')
    await press(page, 'Continue')
    await read(page, /would come to more than/)
  })
}

test('a draft leaves something for its charges, of what the account holds by now', async () => {
  const page = await openRequest('UIUX_DemandDraft')
  await fillDraft(page, '75,000', accounts.current)
  await page.check('#agreesstoerms')
  await press(page, 'Continue')
  await isRefused(page, /not enough for the amount and any charges/)
  // Balances are kept in hundredths: 75_100_00 is ₹75,100.00, which leaves 100 rupees above the
  // draft.
  await changeAtBank({ user, accounts: { [accounts.current]: { balance: 75_100_00 } } })
  // Nothing is entered again, so the press itself has to fetch the new balance.
  await press(page, 'Continue')
  await read(page, /want to make this request/)
  assert.equal(await page.innerText('#draftBalance'), '₹75,100.00')
})

test('a look-up that fails is never told as "not eligible", and leads out of the screen', async () => {
  const page = await arrive()
  const errors = [{ errorCode: 'ESB-504', errorMessage: 'Down.' }]
  for (const [screen, name] of [
    ['UIUX_BalanceConfirmationCertificate', 'fetchNetBalance'],
    ['UIUX_ChangeAccountVariant', 'DynamicChequeLeaves'],
  ] as const) {
    // Each screen loses a look-up that it makes while opening. The customer must read that loading
    // failed, which says nothing of whether the request is allowed.
    await sandbox('next', { interface: name, errors })
    await page.evaluate((id) => morvane.app.customScreenLaunch('Test', 'Front', id), screen)
    await read(page, /could not load/)
    await hasLeft(page, screen)
    // A request left over from this screen could otherwise take the failure prepared for the next
    // one.
    await allAnswered(page)
  }
})

test('a customer of the premium tier is turned away, whatever tier the session knew before', async () => {
  const page = await arrive({ layout: 'phone' }, 'premium')
  // Plants an outdated tier and marks the profile as not fetched, so that the launch has to ask
  // again.
  await page.evaluate(() => {
    morvane.app.storeContent('CUSTOMERTYPE_FOR_VARIANT', 'REG')
    gInterfaceCovidGetOrvixDetails = false
  })
  const release = await holdAnswer('CovidGetOrvixDetails')
  await call(page, 'UIUX_ChangeAccountVariant')
  // The tier is corrected while the profile is still held, so it comes from another answer. The
  // loader has to stay until the held one is in too.
  await page.waitForFunction(() => morvane.app.retrieveContent('CUSTOMERTYPE_FOR_VARIANT') === 'VLM')
  assert.equal(await page.isVisible('#mrvloader'), true, 'the menu takes no press until all answers are in')
  await release()
  await read(page, /relationship manager/)
})

test('the balance certificate comes as a file with its case, once', async () => {
  const screen = 'UIUX_BalanceConfirmationCertificate'
  const page = await openRequest(screen)
  const ask = async (): Promise<void> => {
    await pick(page, 'BCC_AccountNo_opener', acctId)
    await press(page, 'Get the certificate')
  }
  // Awaited from before the press, since the download may start at once.
  const download = page.waitForEvent('download')
  await ask()
  assert.match((await download).suggestedFilename(), /^BALANCE_CERTIFICATE.*\.pdf$/)
  assert.equal(await page.innerText('#BCC_ReferenceNumber'), (await atBank(user)).cases[0]!.id)
  await press(page, 'Done')
  await hasLeft(page, screen)
  await launch(page, screen)
  await ask()
  await read(page, /still in progress/)

  const createdigicaseReq = [{ UCIC, accountId: acctId, sbjct: 'Balance Confirmation Certificate' }]
  const request = {
    getDigiNetBalByAcctIdReq: { msgBdy: { accountId: acctId, ucic: UCIC } },
    createDigiCaseRequest: { msgHdr: {}, msgBdy: { createdigicaseReq } },
  }
  // The same interface also serves requests with a mopreq, which are no certificates. One entry
  // remains, so the second attempt was stopped before it reached the bank.
  const asked = (await sent('fetchNetBalance')).filter(({ body }) => !body.mopreq)
  assert.deepEqual(
    asked.map(({ body }) => wire(body)),
    [wire(request)],
  )
})

test('a certificate that could not be made leaves its open case, with the number for the branch', async () => {
  const page = await openRequest('UIUX_BalanceConfirmationCertificate')
  await pick(page, 'BCC_AccountNo_opener', acctId)
  // One answer carries two results, the case and the certificate. The number of the case has to be
  // shown even when there is no file to go with it.
  const createDigiCaseResponse = { msgHdr: { rslt: 'OK' }, msgBdy: { createcaseRes: [{ csId: '5100999' }] } }
  const BCCAdviceResponse = { status: 'success', file: '', fileName: '' }
  await sandbox('next', { interface: 'fetchNetBalance', body: { createDigiCaseResponse, BCCAdviceResponse } })
  await press(page, 'Get the certificate')
  await page.getByText('the certificate could not be made').waitFor()
  await page.locator('#without_file_main_div', { hasText: '5100999' }).waitFor()
})

test('a profile from before the last request does not let a second one pass', async () => {
  const page = await openRequest('UIUX_BalanceConfirmationCertificate', { layout: 'phone' })
  await pick(page, 'BCC_AccountNo_opener', acctId)
  const noProfile = { interface: 'CovidGetOrvixDetails', errors: [{ errorCode: 'ESB-504' }] }
  // The bank files the case and yet answers with a failure, so the page cannot tell from the
  // answer that a request is open.
  await sandbox('next', { interface: 'fetchNetBalance', act: 'at once', body: { status: 'failure' } })
  // The look at the profile after that failure fails as well, which leaves the page with the
  // profile from before the request.
  await sandbox('next', noProfile)
  const askAnd = async (words: RegExp): Promise<void> => {
    await press(page, 'Get the certificate')
    await read(page, words)
    // The look must be over before the next failure is prepared, or the two would be taken by the
    // wrong requests.
    await allAnswered(page)
  }
  await askAnd(/could not complete/)
  // Without a fresh profile the second attempt ends in a failed load. The third gets one, finds
  // the open case and is refused, so a single request is sent.
  await sandbox('next', noProfile)
  await askAnd(/could not load/)
  await askAnd(/still in progress/)
  assert.equal((await sent('fetchNetBalance')).filter(({ body }) => !body.mopreq).length, 1)
})

/**
 * Stops before the MPIN, so that it serves both the first order and its repetition. Without a
 * payee, fillDraft uses City College.
 */
async function orderDraft(page: Page, payee?: string): Promise<void> {
  await launch(page, 'UIUX_DemandDraft')
  await fillDraft(page, '1000', acctId, payee)
  await agree(page)
  await page.getByRole('button', { name: 'Confirm with MPIN' }).waitFor()
}
neverTwice({
  order: 'a demand draft',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => {
    const page = await arrive({ layout: 'phone' })
    await signedInByFace(page)
    await orderDraft(page)
    return signByMpin(page)
  },
  // Other capitals and a doubled blank still name the same payee, so this counts as the same
  // draft.
  repeat: (page) => orderDraft(page, 'CITY  college'),
  carriedBy: 'CreateMbSr',
  timesDone: async () => (await atBank(user)).cases.length,
})

// The draft is left out because neverTwice covers it above.
for (const { screen, fill } of requests.filter((request) => request.screen !== 'UIUX_DemandDraft')) {
  answerLost({
    order: `the request of ${screen}`,
    found: { by: 'Status of my requests', as: 'Open' },
    reach: async () => {
      const page = await openRequest(screen)
      await fill(page)
      await agree(page)
      return signByOtp(page)
    },
    carriedBy: 'ConsumerValNProcess',
    timesDone: async () => (await atBank(user)).cases.length,
  })
}

answerLost({
  order: 'a balance certificate',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => {
    const page = await openRequest('UIUX_BalanceConfirmationCertificate')
    await pick(page, 'BCC_AccountNo_opener', acctId)
    // The look-ups of the screen use fetchNetBalance too. They have to be over, so that the answer
    // lost is that of the certificate.
    await allAnswered(page)
    return page.getByRole('button', { name: 'Get the certificate' })
  },
  carriedBy: 'fetchNetBalance',
  timesDone: async () => (await atBank(user)).cases.length,
})

test('a line that is dead as a request opens is told once', async () => {
  const page = await arrive()
  // Marks what the session knows as outdated, so that opening the draft really asks, and each of
  // the dropped interfaces has its part in the failure.
  await page.evaluate(() => {
    gCustomerContext.refreshFlag = true
    gInterfaceCovidGetOrvixDetails = gInterfacefetchNetBalance = false
  })
  for (const name of ['CovidGetOrvixDetails', 'fetchNetBalance', 'Customer360SummaryView'])
    await sandbox('next', { interface: name, drop: true })
  await call(page, 'UIUX_DemandDraft')
  await told(page)
  await hasLeft(page, 'UIUX_DemandDraft')
  // Later failures could still bring up a second message, so the count waits until none is
  // outstanding.
  await allAnswered(page)
  assert.equal(await page.locator('#popup_container').count(), 0)
})
