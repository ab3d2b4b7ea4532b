/*
 * Drives the screens for closing an account, waking a dormant one, asking for or closing an
 * overdraft against a deposit, and changing a signature or an e-mail address. A test fills the
 * form through the page, queues an unusual answer with sandbox where it needs one, and checks the
 * message shown or the text that uploads() returns. closing and wake bring a page to a known point
 * and stop short of sending. The answerLost blocks at the end reuse those paths, with a reach that
 * hands over the button that files the request, still unpressed.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, holdAnswer, read, sandbox, sent } from '../app'
import { enter, faultOf, isRefused, refusedFields } from '../fields'
import { answerLost } from '../orders'
import {
  accounts,
  agree,
  call,
  caseNumber,
  fileCases,
  hasLeft,
  launch,
  openRequest,
  signByOtp,
  user,
} from '../requests/requests'
import { pick, press, typeOtp, wire } from '../steps'
import { deposit, filed, paper, photograph, prove, uploads } from './assisted'

const closure = 'UIUX_AccountClosureRequest'

/**
 * Leaves the form with a paper, an account and a reason, but chooses no payout and does not tick
 * the terms; callers do that. A page passed in is used as it stands, otherwise a closure request
 * is opened.
 */
async function closing(opened?: Page): Promise<Page> {
  const page = opened ?? (await openRequest(closure))
  const conditions = page.locator('#closureAcceptance_main_div')
  await prove(page)
  // Going Back from the conditions has to empty #AccountNo, so the account is picked a second time
  // before Continue; without that the form would have none.
  await pick(page, 'AccountNo_opener', accounts.open)
  await conditions.getByRole('button', { name: 'Back' }).click()
  assert.equal(await page.innerText('#AccountNo'), '', 'who does not go on has chosen none')
  await pick(page, 'AccountNo_opener', accounts.open)
  await conditions.getByRole('button', { name: 'Continue' }).click()
  await page.fill('#accClosureReason', 'Moving abroad.')
  return page
}

test('an account is closed with a payout to a branch that the search has found; a refusal costs nothing that was typed', async () => {
  const page = await closing()
  const accountNumber = [accounts.open, '10200100025505', accounts.current]
  const assistedMOPValidation = { entityType: 'I', accountNumber, Subject: 'Account_Closure_Request' }
  // Index 0 is the first check that the screen sent, and it names three account numbers in one
  // request.
  assert.equal(wire((await sent('AssistedMOPValidation'))[0]!.body), wire({ assistedMOPValidation }))
  await page.check('#transferBalanceOptions_option_neftRtgs')
  const [account, name] = ['A/c No. 5010 0234 5678 9012 3456', 'Anil Purushottam Venkataraman Joshi and Sons']
  // The account number loses its words and spaces and keeps all 20 digits, while the name has 44
  // characters against a limit of 35. The refusal must leave those 44 in the field.
  await enter(page, { benefAccNo: account, benefName: name })
  await press(page, 'Continue')
  await isRefused(page, /35 characters at most/)
  assert.deepEqual(
    [await page.inputValue('#benefAccNo'), await page.inputValue('#benefName')],
    ['50100234567890123456', name],
    'what is typed is never cut',
  )
  await enter(page, { benefAccNo: 'AB1234', benefName: 'Anil Joshi' })
  await press(page, 'Continue')
  await isRefused(page, /Enter the IFSC, or find it below\./)
  await page.click('#findIfsc')
  // Object.entries keeps the order written for keys like these, so the lists are gone through from
  // the bank down to the branch.
  for (const [list, name] of Object.entries({
    Bank: 'Northriver Bank',
    State: 'Karnataka',
    City: 'Mysuru',
    Branch: 'Devaraja Market',
  })) {
    await pick(page, `${list}Input_ul`, name)
  }
  await press(page, 'Confirm')
  // The answer carries two reasons, and the one about the locker stands second; a page that showed
  // just the first would fail the wait below.
  const msgHdr = { rslt: 'ERROR', error: [{ rsn: 'Noted.' }, { rsn: 'A locker is tied to this account.' }] }
  await sandbox('next', { interface: 'AssistedDocumentUpload', body: { createDigiCaseResponse: { msgHdr } } })
  await agree(page, new RegExp(`close account SAVINGS REGULAR · ${accounts.open}.* Anil Joshi, AB1234, NRVB0000451`))
  await page.getByText('A locker is tied').waitFor()
  await read(page, /locker/)
  assert.equal(await page.inputValue('#benefName:visible'), 'Anil Joshi')
  const sbjct = 'Account Closure Request'
  const addInfo =
    `Account Number:${accounts.open} , IDProof:Passport , Mode of Transaction:NEFT / RTGS to other Bank A/C , ` +
    'Beneficiary AccountNo:AB1234 , Beneficiary Name:Anil Joshi , Beneficiary BankName:Northriver Bank , ' +
    'Beneficiary BranchName:Devaraja Market , Beneficiary BankIfsc:NRVB0000451 , Account Closure Reason:Moving abroad.'
  const addDocRq = [paper('Passport', `Passport_${accounts.open}_time_0.pdf`, 'front.pdf', sbjct)]
  // The refused attempt is the single upload, so the list has one entry. The number inside the
  // file name is that of the account, not the UCIC.
  assert.deepEqual(await uploads(), [
    wire({ UCIC: (await atBank(user)).number, accountId: accounts.open, sbjct, addInfo, addDocRq }),
  ])
})

test('a payout account counts only once the bank has accepted it; its refusal hides nothing else that is missing', async () => {
  const page = await openRequest(closure)
  await page.check('#transferBalanceOptions_option_casaAcc')
  // The hold is set before the number is typed, so Continue is pressed while the check on
  // 10200100099999 is still unanswered. After release the list of faults has to be complete, with
  // casaAccNo among the fields that were left empty.
  const release = await holdAnswer('SameBnkAccValidation')
  await page.fill('#casaAccNo', '10200100099999')
  await press(page, 'Continue')
  await release()
  assert.match(await faultOf(page, 'casaAccNo'), /no open account/)
  assert.deepEqual(await refusedFields(page), [
    'AccountNo_opener',
    'BCC_IDProof_opener',
    'uploadIDProof',
    'casaAccNo',
    'accClosureReason',
    'agreesstoerms',
  ])
  // closing gets the same page as an argument, so the payout chosen above stays and no second
  // request is opened.
  await closing(page)
  await page.check('#agreesstoerms')
  // The customer's own current account is faulted on leaving the field, and Continue then has to
  // stop as well, with nothing uploaded.
  await page.fill('#casaAccNo', accounts.current)
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'casaAccNo'), /is your own/)
  await press(page, 'Continue')
  await isRefused(page, /cannot go to this account/)
  assert.deepEqual(await uploads(), [])

  // atBank() without user gives an account that passes where the customer's own was refused.
  // allAnswered waits for that verdict before the terms are agreed to.
  const { id } = (await atBank()).accounts[0]!
  await page.fill('#casaAccNo', id)
  await page.keyboard.press('Tab')
  await allAnswered(page)
  await agree(page, /close account/)
  await caseNumber(page)
  assert.match(
    (await uploads())[0]!,
    new RegExp(`CASA Account , Other Halvern Bank CASA Account Number:${id} , Account Closure`),
  )
})

test('a typed IFSC goes out with the bank and the branch of its own look-up, and never without them', async () => {
  const page = await closing()
  await page.check('#agreesstoerms')
  await page.check('#transferBalanceOptions_option_neftRtgs')
  await page.fill('#benefAccNo', 'AB1234')
  await page.fill('#benefName', 'Anil Joshi')
  // Leaving the field with Tab starts the look-up, and allAnswered waits for its result, so that
  // Continue is judged on a finished look-up.
  const lookUp = async (ifsc: string): Promise<void> => {
    await page.fill('#IfscCodeEnq__ifscCode', ifsc)
    await page.keyboard.press('Tab')
    await allAnswered(page)
  }
  // A bank name with a null address yields no branch, so this look-up does not count and Continue
  // asks for the IFSC although one has been typed.
  const morvaneLOVReqResponse = { result: { resultset: [{ bank_name: 'Hill Bank', bank_address: null }] } }
  await sandbox('next', { interface: 'LOVQueryDetail', body: { morvaneLOVReqResponse } })
  await lookUp('HILL0000001')
  await press(page, 'Continue')
  await isRefused(page, /Enter the IFSC, or find it below\./)
  // Typed in small letters, the code goes out in capitals: nrvb0000451 becomes NRVB0000451 in
  // addInfo, next to the names from its own look-up.
  await lookUp('nrvb0000451')
  await agree(page, /close account/)
  await caseNumber(page)
  assert.match(
    (await uploads())[0]!,
    /BankName:Northriver Bank , Beneficiary BranchName:Devaraja Market , Beneficiary BankIfsc:NRVB0000451 ,/,
  )
})

const dormant = '10200100025504'
/**
 * Returns the button that sends the request, not yet pressed: the test below clicks it, while
 * answerLost takes it as it is. The account is picked in here, so a caller need not have chosen
 * one.
 */
async function wake(page: Page): Promise<Locator> {
  await pick(page, 'AccountNo_opener', dormant)
  await prove(page)
  await page.fill('#accClosureReason', 'Back home')
  await agree(page)
  return signByOtp(page)
}

test('only a dormant account is offered for waking, and its request follows the OTP', async () => {
  const page = await openRequest('UIUX_DormantAccountActivationRequest')
  await page.click('#AccountNo_opener')
  assert.deepEqual(await page.locator('[id^="AccountDtls__AccNo_"]:visible').allInnerTexts(), [dormant])
  await page.keyboard.press('Escape')
  // The queued answer serves a single check. After its message wake picks the same account anew,
  // which the queued answer no longer touches.
  await sandbox('next', { interface: 'AssistedMOPValidation', body: { AssistedMopValidation: { status: 'true' } } })
  await pick(page, 'AccountNo_opener', dormant)
  await read(page, /account that you have chosen/)
  await (await wake(page)).click()
  await page.locator('.iframecallbtn').waitFor()
  const { number: UCIC } = await atBank(user)
  const sbjct = 'Dormant Account Activation'
  // The upload is compared as text, so the double spaces after the dashes count, and so does the
  // order of the keys: sbjct leads here, UCIC in the closing of an account.
  const addInfo = `UCIC - ${UCIC}, ID Proof -  Passport, Account No -  ${dormant}, Reason  - Back home`
  const addDocRq = [paper('Passport', `Passport_${UCIC}_time_0.pdf`, 'front.pdf', sbjct)]
  assert.deepEqual(await uploads(), [wire({ sbjct, addInfo, UCIC, addDocRq, accountId: dormant })])
})

test('the closing of an overdraft is asked for once for each deposit', async () => {
  const screen = 'UIUX_AssistedODAgainstFDClosure'
  const page = await openRequest(screen)
  await pick(page, 'BCC_AccountNo_opener', deposit)
  await prove(page)
  await agree(page)
  await page.locator('#BCC_ReferenceNumber:visible').waitFor()
  const sbjct = 'Overdraft Against FD Closure'
  const addDocRq = [
    paper('Passport', `Passport_${deposit}_time_0.pdf`, 'front.pdf', `Addition of document for ${sbjct}`),
  ]
  const addInfo = `AC.NO - ${deposit}, ID Proof -  Passport`
  assert.deepEqual(await uploads(), [
    wire({ UCIC: (await atBank(user)).number, sbjct, addInfo, addDocRq, accountId: deposit }),
  ])
  await page.getByRole('button', { name: 'Back' }).click()
  await hasLeft(page, screen)
  // The only deposit is chosen from the start: asked about for the list, and again for the choice.
  await sandbox('next', { interface: 'AssistedMOPValidation' })
  // The entry without a body takes the first of the two checks, so that status false meets the
  // second.
  await sandbox('next', { interface: 'AssistedMOPValidation', body: { AssistedMopValidation: { status: false } } })
  await launch(page, screen)
  await read(page, /still in progress/)
  await hasLeft(page, screen)
})

test('two deposits in one account are told apart in the list and on the receipt', async () => {
  const page = await openRequest('UIUX_Assisted_ODagainstFD', {}, 'saver')
  // The list and the receipt show the number with -2, while the upload carries 30300300015503
  // alone. The closing quote in the last pattern makes sure that no suffix follows.
  await pick(page, 'BCC_AccountNo_opener', /30300300015503-2\s+Fixed deposit · ₹20,000.00/)
  await prove(page)
  await agree(page, /make this request\? Fixed deposit · ₹20,000.00.*30300300015503-2/)
  await page.locator('.receipt:visible', { hasText: '30300300015503-2' }).waitFor()
  assert.match((await uploads()).join(), /"accountId":"30300300015503"/)
})

test('what another channel has filed meanwhile is told once the form is complete, and before its terms', async () => {
  const screen = 'UIUX_Assisted_SignatureChangeRequest'
  const page = await openRequest(screen)
  await pick(page, 'BCC_AccountNo_opener', accounts.open)
  // The case is filed after the account was picked, so the check made for that choice could not
  // know of it, and it has to come to light at Continue.
  await fileCases(page, '50:309:920')
  await page.evaluate(() => morvane.app.getOrvixFp())
  await allAnswered(page)
  await press(page, 'Continue')
  // The missing paper is reported first. Once prove has added it, the next Continue brings the
  // message about the other case, although the terms were never ticked.
  await isRefused(page, /Choose the kind of document\./)
  await prove(page)
  await press(page, 'Continue')
  await read(page, /still in progress/)
  await hasLeft(page, screen)
})

test('on the phone a new e-mail address is proved before its papers, and cannot be changed again within five days', async () => {
  const screen = 'UIUX_AssistedUpdateEmailID'
  const page = await openRequest(screen, { layout: 'phone' })
  // The spaces around the address are dropped and its capital A is kept, as newEmailID below
  // shows.
  await page.fill('#nemail', ' Anil@example.co.in ')
  await agree(page)
  await page.locator('.code-sent', { hasText: /new e-mail address/ }).waitFor()
  const { number: UCIC, mobile } = await atBank(user)
  const GenOTP = {
    newEmailID: 'Anil@example.co.in',
    mobile,
    CustomerGroup: 'customer',
    ucic: UCIC,
    updateEmailId: true,
    opens: 'AssistedDocumentUpload',
  }
  assert.equal(wire((await sent('GenOTP'))[0]!.body), wire({ GenOTP, generateKey: 'Y', RegenerateKey: 'N' }))
  await typeOtp(page)
  await page.locator('#otpRow_main_div').getByRole('button', { name: 'Continue' }).click()
  await pick(page, 'BCC_IDProof_opener', 'Passport')
  await photograph(page, 0)
  await press(page, 'Send the request')
  const id = await caseNumber(page)
  assert.equal(await page.locator('[data-fact=papers]:visible').innerText(), 'Passport')
  const addInfo = 'ID Proof -  Passport, New Email Id -  Anil@example.co.in'
  const addDocRq = [
    paper('Passport', `Passport_${UCIC}_time_0.pdf`, '%PDF-1.4', 'Uploading Id Proof for Update Email ID'),
  ]
  // The photograph arrives as a PDF: uploads() keeps the first nine characters of its content and
  // trims them, which leaves %PDF-1.4. This request belongs to no account and has no accountId.
  assert.deepEqual(await uploads(), [wire({ UCIC, sbjct: 'Update Email ID', addInfo, addDocRq })])

  // Closing the case does not open the screen again: the customer is now turned away because of
  // the five days.
  await changeAtBank({ user, cases: { [id]: { status: 'Closed' } } })
  await press(page, 'Done')
  await hasLeft(page, screen)
  await call(page, screen)
  await read(page, /five days|5 days/)
})

answerLost({
  order: 'the request to wake a dormant account',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => wake(await openRequest('UIUX_DormantAccountActivationRequest')),
  ...filed,
})

answerLost({
  order: 'the request to close an account',
  found: { by: 'Status of my requests', as: 'Open' },
  // Ends at #popup_ok with the confirmation still open, because closing an account uploads its
  // papers on that press, with no OTP in between.
  reach: async () => {
    const page = await closing()
    await page.check('#transferBalanceOptions_option_casaAcc')
    await page.fill('#casaAccNo', (await atBank()).accounts[0]!.id)
    await page.keyboard.press('Tab')
    await allAnswered(page)
    await page.check('#agreesstoerms')
    await press(page, 'Continue')
    return page.locator('#popup_ok')
  },
  ...filed,
})

// Both screens use the same ids for account, paper and terms, so one path serves them. as const
// keeps each screen name a literal type instead of string.
for (const [order, screen, account] of [
  ['the request to change a signature', 'UIUX_Assisted_SignatureChangeRequest', accounts.open],
  ['the request to close an overdraft', 'UIUX_AssistedODAgainstFDClosure', deposit],
] as const) {
  answerLost({
    order,
    reach: async () => {
      const page = await openRequest(screen)
      await pick(page, 'BCC_AccountNo_opener', account)
      await prove(page)
      await page.check('#agreesstoerms')
      await press(page, 'Continue')
      return page.locator('#popup_ok')
    },
    ...filed,
  })
}
