/*
 * Walks through opening a fixed or recurring deposit, from the details through the nominee to the
 * summary and the receipt, and compares what the customer sees with the order that reaches the
 * bank. Going on from the details asks the bank for a lead, and Confirm sends the order with it.
 * Replies are therefore planted with `sandbox('next')` or delayed with `holdAnswer` before the
 * press that asks for them, often after `allAnswered` has let earlier requests finish. The helpers
 * read the last order sent and count the used leads, which stand for opened deposits.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, holdAnswer, read, sandbox, sent } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, press } from '../steps'
import { open, openLanding } from '../transfers/transfers'
import { bornAgo, fixedDeposit, openForm, withoutNominee } from './steps'

type Fields = Record<string, unknown>
/**
 * Fails with a TypeError if no order was sent, so call it after the order has gone out.
 */
async function lastOrder(): Promise<Record<string, Fields>> {
  return (await sent('openDigiDepositAccount')).at(-1)!.body as Record<string, Fields>
}
/**
 * The success row appears before its last details have come from the bank, so the text is read
 * after the outstanding replies are in.
 */
async function confirm(page: Page): Promise<string> {
  await press(page, 'Confirm')
  await page.locator('#successrow_main_div').waitFor()
  await allAnswered(page)
  return page.innerText('#successrow_main_div')
}
/**
 * A lead that was asked for but never used does not count, so this tells opened deposits from mere
 * attempts.
 */
const opened = async (user: string): Promise<number> =>
  (await atBank(user)).depositLeads.filter(({ isUsed }) => isUsed).length
/**
 * Splits at any white space, so the names may run over several lines: "a b" gives { a: '', b: ''
 * }.
 */
const empty = (names: string): Fields => Object.fromEntries(names.split(/\s+/).map((name) => [name, '']))

test('a fixed deposit is opened as its summary shows it, and a nominee who turns out adult has no guardian', async () => {
  const page = await openForm('saver')
  const { number, pan, born } = await atBank('saver')
  await fixedDeposit(page)
  await enter(page, { FD_EMP_REF: '47x11', tenure_months: '1x2' })
  // Both fields hold a letter at first. Once the tenure is corrected, Continue must still refuse
  // because of the employee reference alone.
  for (const button of ['Calculate', 'Continue']) {
    await press(page, button)
    await isRefused(page, /cannot be used here: x/)
  }
  await enter(page, { tenure_months: '12' })
  await press(page, 'Continue')
  await isRefused(page, /cannot be used here: x/)
  await enter(page, { FD_EMP_REF: '4711' })
  await press(page, 'Calculate')
  // 10,000 at 7.10% compounded over four quarters: 10,000 × 1.01775⁴ = 10,729.13. The nominee page
  // and the receipt have to repeat this figure.
  await page.locator('#txtMatAmtCalc', { hasText: '10,729.13' }).waitFor()
  await assertAccessible(page)
  await press(page, 'Continue')
  await page.locator('#nomineerow_main_div', { hasText: /7\.10%.*10,729\.13/ }).waitFor()

  // At 17 the nominee needs a guardian, and one of 18 is a year too young. Making the nominee 18
  // below removes that need although the guardian's name was already typed, and the order must
  // then carry empty guardian fields.
  await enter(page, {
    nom_name: 'anjali deshpande',
    nom_dob: bornAgo(17),
    guard_name: 'Lata Rao',
    guard_dob: bornAgo(18),
  })
  assert.match(await faultOf(page, 'guard_dob'), /guardian must be at least 19/)
  await press(page, 'Continue')
  await isRefused(page, /Please choose one\./)
  await enter(page, { nom_dob: bornAgo(18), nom_addr1: '7, Palace Road' })
  await press(page, 'Find the pincode')
  await page.selectOption('#nom_find_state', 'Karnataka')
  await page.selectOption('#nom_find_city', 'Whitefield')
  await page.selectOption('#nom_find_pincode', '560066')
  await page.selectOption('#nom_relation', 'Daughter')
  // What was typed comes back.
  await page.check('#use_my_addr_checkbox')
  // The two copies, of the address and of the nominee, are laid over the typed values and undone
  // in reverse order. The summary and the order below show that name and address survived.
  await page.check('#replicateNominee')
  await page.locator('#nom_name:disabled').waitFor()
  await page.uncheck('#replicateNominee')
  await page.uncheck('#use_my_addr_checkbox')
  await assertAccessible(page)
  await press(page, 'Continue')
  // "anjali deshpande" is recognised as the holder Anjali Deshpande, so capitals do not count in
  // the comparison.
  await read(page, /same name as the holder/)
  assert.equal(await page.innerText('#sum_nom_addr1'), '7, Palace Road,Whitefield,Karnataka,560066')

  // The flag `s` lets the dots run across line breaks. The last figure fits what is left of the
  // balance: 50,000 less the 10,000 deposited.
  assert.match(await confirm(page), /\d{14}-1.*12 months.*7\.10%.*10,729\.13.*40,000\.00/s)
  const { depAcc, ...beside } = await lastOrder()
  // The comparison is strict, so types count as well as values: `depAmt` is a number, `tnrMnt` a
  // text. Place and relation go out as codes, such as WFD and 3, where the summary shows
  // Whitefield and Daughter.
  const expected = {
    accNum: '10200100015501',
    payout_freq: '0',
    cmpndFreq: '6',
    ucic: number,
    depType: 'TD',
    pdtType: '3001',
    depAmt: 10_000,
    matIns: '2',
    tnrMnt: '12',
    tnrDays: '0',
    Ifsc: 'HLVN0001021',
    accountLeadID: 'LD5001',
    prodCode: '3001',
    branchId: '1021',
    isMinor: false,
    accTtl: 'ANJALI DESHPANDE',
    amtTrns: '10,000.00',
    pan,
    NRIflag: false,
    firstname: 'Anjali',
    middlename: '',
    lastname: 'Deshpande',
    dob: format(born, 'dd-MM-yyyy'),
    ...empty(`aadhaarNum prmisesName agriInc otherInc blockNo road panAck place doa fatherName addressLine1
      addressLine2 addressLine3 district city state pincode telephone dateTrans`),
    isSameAsNominee: false,
    isSameAsGuardian: false,
    displayNominee: 'false',
    nomName: 'anjali deshpande',
    nomDob: bornAgo(18, 'dd/MM/yyyy'),
    nomRel: '3',
    nomAge: 18,
    ...empty('nomEmail nomMob nomStdcd nomTel'),
    nomAddrl1: '7, Palace Road',
    ...empty('nomAddrl2 nomAddrl3'),
    nomCnty: '6',
    nomZip: '560066',
    nomState: 'KA',
    nomCty: 'WFD',
    nomDist: 'KA-Bengaluru Urban',
    ...empty(`guardianName guardianDob guardianRel guardianEmail guardianMob guardianAddrl1 guardianAddrl2
      guardianAddrl3 guardianCnty guardianZip guardianState guardianCty guardianDist`),
  }
  // Comparing entries makes the order of the fields count, which comparing the objects themselves
  // would ignore. A field added to the order has to be inserted here at its exact place.
  assert.deepEqual(Object.entries(depAcc!), Object.entries(expected))
  // This part repeats the choices in words, such as "Daughter", and keeps the holder's name in its
  // own capitals, unlike `accTtl` above.
  assert.deepEqual(beside, {
    empRef: {
      RefEmpCode: '4711',
      maturityIns: 'Auto Renewal',
      prodName: 'FIXED DEPOSIT REGULAR',
      nomineeRel: 'Daughter',
    },
    nomineeNameIns: {
      prodCode: '3001',
      custName: 'Anjali Deshpande',
      nomineeName: 'anjali deshpande',
      UCIC: number,
      accountLeadId: '',
      channelName: 'IB',
    },
  })

  // The receipt adds "-1" to the account number; the dashboard is searched for the part before the
  // hyphen.
  const [deposit] = (await page.innerText('#OFD_OFDCompFDAccNo')).split('-')
  // The listener is set up before the press, or a quick download could be missed.
  await Promise.all([page.waitForEvent('download'), press(page, 'Download advice')])
  await press(page, 'My deposits')
  await page.locator('#scr_UIUX_AccountDashboard_main').getByText(deposit!).first().waitFor()
})

test('the first page says what keeps a deposit back; a changed amount gets a new lead, an unchanged one none', async () => {
  const page = await openForm('saver', { layout: 'phone' })
  await press(page, 'Continue')
  await isRefused(page, /choose a product/)
  await pick(page, 'selectTypeDrop', 'Fixed Deposit')
  // Earlier requests finish first, so that the planted reply goes to the check of the product
  // picked next.
  await allAnswered(page)
  await sandbox('next', { interface: 'PrdValWithinAccts', body: { validatePrdFrAccResp: { accProdType: 'NRE' } } })
  await pick(page, 'selectprodname', 'TAX SAVER')
  assert.match(await faultOf(page, 'selectprodname'), /only from an NRE account/)
  await fixedDeposit(page)
  await enter(page, { tenure_months: '11' })
  assert.match(await faultOf(page, 'tenure_months'), /at least 12 months/)
  // The limit itself is already too much: 2,00,00,000 is refused, while a later test gets past
  // this check with one rupee less.
  await enter(page, { tenure_months: '12', dep_amount: '20000000' })
  assert.match(await faultOf(page, 'dep_amount'), /below ₹2,00,00,000/)
  // One rupee more than the account holds. A single press then has to report the amount, the
  // unconfirmed lack of a nominee and the terms together, and the shortfall stays once the other
  // two are settled.
  await enter(page, { dep_amount: '50001' })
  await page.check('#fd_nominee_radio_option_no')
  await page.uncheck('#depositTerms')
  await press(page, 'Continue')
  await isRefused(page, /not enough money/)
  assert.match(await faultOf(page, 'nominee_check_cond'), /no nominee/)
  assert.match(await faultOf(page, 'depositTerms'), /accept the terms/)
  await page.check('#nominee_check_cond')
  await page.check('#depositTerms')
  await press(page, 'Continue')
  await isRefused(page, /not enough money in this account\. Amount short: ₹1\.00/)

  // Balances are kept in paise, so this is ₹50,001.00, just enough for the refused amount.
  await changeAtBank({ user: 'saver', accounts: { '10200100015501': { balance: 50_001_00 } } })
  // The first 50001, the change to 5000 and the change to 6000 each ask for a lead, the repeated
  // 5000 does not. That makes three requests, and the order carries LD5003. In the first round the
  // details page is still open, so there is nothing to go back from.
  for (const amount of ['50001', '5000', '5000', '6000']) {
    if (await page.isVisible('#summaryrow_main_div')) await press(page, 'Back')
    await enter(page, { dep_amount: amount })
    await press(page, 'Continue')
    await page.locator('#summaryrow_main_div').waitFor()
  }
  assert.match((await page.textContent('#selectacdrop_note'))!, /₹50,001\.00/)
  assert.equal(await page.isVisible('#sum_nom_guard_row_main_div'), false)
  await allAnswered(page)
  // The deposit is opened but its details cannot be fetched. The receipt must still give amount
  // and number, and leave out the rate instead of showing an invented one.
  await sandbox('next', { interface: 'getDigiDepositAccountDetail', errors: [{ errorCode: 'DOWN' }] })
  const receipt = await confirm(page)
  assert.match(receipt, /6,000\.00.*\d{14}-1/s)
  assert.doesNotMatch(receipt, /Rate of interest/)
  const { depAcc } = await lastOrder()
  // Without a nominee the name is sent empty while the relation is missing altogether, which is
  // why the last check asks for the key and not for its value.
  assert.deepEqual([depAcc!.accountLeadID, depAcc!.nomName, 'nomRel' in depAcc!], ['LD5003', '', false])
  assert.equal((await sent('CreateDigiAccountLead')).length, 3)
})

test('a guardian saves for the child without a senior’s rate, and a copied nominee goes with its account', async () => {
  const page = await openForm('guardian')
  await fixedDeposit(page, 'SENIOR CITIZEN')
  await press(page, 'Continue')
  await page.check('#replicateNominee')
  await page.locator('#nom_name:disabled').waitFor()
  assert.equal(await page.inputValue('#nom_name'), 'Anjali Kulkarni')
  // Looked up inside the nominee page's own button row, because other pages have a "Back" too.
  await page.locator('#nominee_btn_row_navbar_ul').getByRole('button', { name: 'Back' }).click()

  // Changing to the child's account discards the product and the copied nominee. What was filled
  // in for the guardian's own account must not travel on.
  await pick(page, 'selectacdrop', 'Aarav')
  assert.equal(await page.innerText('#selectacdrop_note'), 'Aarav Kulkarni · ₹35,000.00')
  await pick(page, 'selectTypeDrop', 'Fixed Deposit')
  await page.click('#selectprodname')
  // The list is read after an option has appeared; an empty list would also contain no "SENIOR"
  // and prove nothing.
  await page.getByRole('option').first().waitFor()
  const products = await page.getByRole('option').allInnerTexts()
  assert.ok(!products.join().includes('SENIOR'), products.join())
  await page.keyboard.press('Escape')
  await pick(page, 'selectTypeDrop', 'Recurring Deposit')
  await pick(page, 'selectprodname', 'RECURRING DEPOSIT')
  await enter(page, { dep_amount: '500', tenure_RDmonths: '24' })
  await press(page, 'Continue')
  await page.locator('#nom_name:enabled').waitFor()
  assert.deepEqual([await page.inputValue('#nom_name'), await page.isChecked('#replicateNominee')], ['', false])
  // A nominee for a child's account has to be an adult, while elsewhere a minor can be named
  // together with a guardian.
  await enter(page, { nom_dob: bornAgo(5) })
  assert.match(await faultOf(page, 'nom_dob'), /must be 18 or older/)
  await page.check('#replicateNominee')
  await page.locator('#nom_name:disabled').waitFor()
  await press(page, 'Continue')

  assert.match(await page.innerText('#summaryrow_main_div'), /Rate of interest\s+\d\.\d\d%.*Maturity amount\s+₹/s)
  assert.doesNotMatch(await confirm(page), /\d{14}-1/)
  // For a recurring deposit `tnrDays` is the number 0, whereas the fixed deposit in the first test
  // sends the text "0".
  const { isMinor, primaryUcic, secUserName, matIns, tnrMnt, tnrDays, nomCty } = (await lastOrder()).depAcc!
  assert.deepEqual(
    [isMinor, primaryUcic, secUserName, matIns, tnrMnt, tnrDays, nomCty],
    [true, '70020002', 'Prakash Kulkarni', '1', '24', 0, 'BLR'],
  )
})

test('of two accounts that were chosen in haste the last one pays, for what was entered', async () => {
  const page = await openForm('saver')
  await fixedDeposit(page)
  const first = await page.innerText('#OND_AccountNo')
  // Held before the accounts are changed, so both choices are made while the bank's reply is still
  // outstanding, and a late reply could overwrite the newer choice.
  const release = await holdAnswer('LOVQueryDetail')
  // Down moves to another account and Up returns to the first, so the number may equal the first
  // one only after the second round.
  for (const key of ['ArrowDown', 'ArrowUp']) {
    await page.focus('#selectacdrop')
    for (const pressed of ['Enter', key, 'Enter']) await page.keyboard.press(pressed)
    assert.equal((await page.innerText('#OND_AccountNo')) === first, key === 'ArrowUp')
    // As every message does.
    await page.evaluate(() => morvane.app.stopLoader())
  }
  await release()
  await allAnswered(page)
  await page.locator('#product_name', { hasText: 'FIXED DEPOSIT REGULAR' }).waitFor()
  // Amount and tenure were entered before the haste and have to survive both changes.
  assert.deepEqual([await page.inputValue('#dep_amount'), await page.inputValue('#tenure_months')], ['10,000.00', '12'])
  await withoutNominee(page)
  await press(page, 'Continue')
  assert.match(await page.locator('#summaryrow_main_div:visible').innerText(), new RegExp(`${first}.*10,000\\.00`, 's'))
})

test('whoever stops waiting before the order goes out opens no deposit, until the next press', async () => {
  const page = await openForm('saver')
  // For a moment the new clock stands at zero: whoever moves the pointer then has been away for years.
  await page.clock.install()
  // The refusal is used up by this pick. The same interface is held further down, so that a later
  // request for the details can be kept waiting.
  const errors = [{ errorCode: 'X', errorMessage: 'Not now.' }]
  await sandbox('next', { interface: 'getDigiAccountDetail', errors })
  await pick(page, 'selectacdrop', /20200200015502/)
  await read(page, /Not now/)
  await fixedDeposit(page)
  await withoutNominee(page)
  // Set up before Continue, since that press already asks for the lead.
  const lead = await holdAnswer('CreateDigiAccountLead')
  await press(page, 'Continue')
  // Three replies are kept back: the account details, the lead of Continue, and a further lead.
  // The branch is held separately because it is released first.
  const answers = [await holdAnswer('getDigiAccountDetail'), lead, await holdAnswer('CreateDigiAccountLead')]
  const branch = await holdAnswer('LOVQueryDetail')
  await press(page, 'Confirm')
  await branch()
  // Without the branch nobody would ask for another lead: its answer has to be in, and only the two held ones missing.
  await page.waitForFunction(() => morvane.server.serverCallCounter === 2)
  // Moves the page's clock six seconds on, so that the offer to stop waiting comes up without a
  // real wait.
  await page.clock.runFor(6000)
  await press(page, 'Stop waiting')
  // Another lead is being asked for: what is pressed meanwhile gives no order.
  await page.mouse.click(640, 400)
  // The replies arrive after the customer has stopped. None of them may resume the abandoned
  // order, so no lead is used until Confirm is pressed afresh, and then exactly one is.
  for (const release of answers) await release()
  await allAnswered(page)
  assert.equal(await opened('saver'), 0)
  await confirm(page)
  assert.equal(await opened('saver'), 1)
})

test('a tenure from the list is sent in days, and a refused lead is asked for again at Confirm', async () => {
  const page = await openForm('saver')
  await pick(page, 'selectTypeDrop', 'Fixed Deposit')
  await pick(page, 'selectprodname', 'SPECIAL TENURE')
  await pick(page, 'selecttendrop', '555 days')
  await enter(page, { dep_amount: '2000.50' })
  await withoutNominee(page)
  await page.check('#depositTerms')
  await allAnswered(page)
  // Planted for one request: Continue meets the refusal but still reaches the summary, and the
  // request made at Confirm succeeds.
  await sandbox('next', {
    interface: 'CreateDigiAccountLead',
    errors: [{ errorCode: 'X', errorMessage: 'No leads today.' }],
  })
  await press(page, 'Continue')
  await read(page, /No leads today/)
  // The bank reckons beforehand for whole rupees, and the page does not promise that for the rest.
  await page.locator('#summaryrow_main_div', { hasText: '(for ₹2,000.00)' }).waitFor()
  assert.match(await confirm(page), /2,000\.50.*555 days.*7\.35%/s)
  const { depAmt, tnrMnt, tnrDays } = (await lastOrder()).depAcc!
  // A tenure from the list fills the days as text and leaves the months at the number 0, the
  // reverse of a tenure typed in months. The paise stay in the amount although the preview reckons
  // with 2,000.
  assert.deepEqual([depAmt, tnrMnt, tnrDays], [2000.5, 0, '555'])
})

test('a relation is chosen in the customer’s language, and the bank gets its own word', async () => {
  const page = await openForm('saver', { language: 'hi' })
  await pick(page, 'selectTypeDrop', 'आवर्ती जमा')
  await pick(page, 'selectprodname', 'RECURRING DEPOSIT')
  // One rupee below the minimum of ₹100.
  await enter(page, { dep_amount: '99', tenure_RDmonths: '24', FD_EMP_REF: '4711' })
  await page.check('#depositTerms')
  await press(page, 'आगे बढ़ें')
  assert.match(await faultOf(page, 'dep_amount'), /₹100\.00/)
  await enter(page, { dep_amount: '500' })
  await press(page, 'आगे बढ़ें')
  await enter(page, { nom_name: 'Anjali Rao', nom_dob: bornAgo(30) })
  await page.selectOption('#nom_relation', 'बेटी')
  await page.click('#use_my_addr_checkbox')
  await press(page, 'आगे बढ़ें')
  await page.locator('#sum_nom_relation', { hasText: 'बेटी' }).waitFor()
  // The helper `confirm` looks for the English label, so the press and the wait are written out
  // here.
  await press(page, 'पुष्टि करें')
  await page.locator('#successrow_main_div').waitFor()
  assert.equal((await lastOrder()).empRef!.nomineeRel, 'Daughter')
})

test('from the accounts: a failed pincode offers to go on without a nominee, and a copy brings the guardian', async () => {
  // This test starts from the landing page and not through `openForm`, so it resets the sandbox
  // itself.
  await sandbox('reset')
  const page = await openLanding()
  await press(page, 'Accounts')
  await arrived(page, 'UIUX_AccountDashboard')
  // The event is dispatched directly, so the entry does not have to be visible or within reach of
  // the pointer.
  await page.locator('#scr_UIUX_AccountDashboard_main [data-opens="UIUX_OpenNewDeposit"]').dispatchEvent('click')
  await fixedDeposit(page)
  // One rupee below the upper limit, so the balance is what stands in the way.
  await enter(page, { dep_amount: '19999999' })
  await press(page, 'Continue')
  await isRefused(page, /not enough money in this account/)
  await pick(page, 'selectacdrop', '1020010000112')
  assert.equal(await page.innerText('#dep_amount_error'), '', 'that was said of the other account')
  await fixedDeposit(page)
  await enter(page, { dep_amount: '1000' })
  await press(page, 'Continue')
  const errors = [{ errorCode: 'DOWN' }]
  // Fails one lookup. Filling the field uses it up, and leaving the field asks again and gets
  // Karnataka. The space in the pincode does no harm.
  await sandbox('next', { interface: 'GeoMaster', errors })
  await page.fill('#nom_zip', '560 066')
  assert.match(await faultOf(page, 'nom_zip'), /could not be looked up/)
  await page.locator('#nom_zip').blur()
  await page.locator('#nom_state', { hasText: 'Karnataka' }).waitFor()
  assert.equal(await page.innerText('#nom_zip_error'), '', 'it was asked again, and answered')
  // This failure is held until the new pincode has been entered, so it arrives when the customer
  // has already left the field. The page then offers to go on without a nominee, and the summary
  // has no such section.
  const release = await holdAnswer('GeoMaster', { errors })
  await enter(page, { nom_zip: '560038' })
  await release()
  await read(page, /could not look up.*without a nominee/)
  await page.locator('#summaryrow_main_div').waitFor()
  assert.equal(await page.isVisible('#sum_nom_guard_row_main_div'), false)

  await press(page, 'Change details')
  await page.check('#fd_nominee_radio_option_yes')
  await press(page, 'Continue')
  // The copied nominee is nine years old, so the copy has to bring a guardian as well.
  await page.check('#replicateNominee')
  await page.locator('#guard_name:disabled').waitFor()
  await press(page, 'Continue')
  await confirm(page)
  const { nomAge, nomStdcd, guardianName, guardianDob, guardianRel, nomDist, guardianDist } = (await lastOrder())
    .depAcc!
  // The guardian's date of birth goes out empty, and each person keeps their own district.
  assert.deepEqual(
    [nomAge, nomStdcd, guardianName, guardianDob, guardianRel, nomDist, guardianDist],
    [9, '', 'Lata Rao', '', '5', 'KA-Bengaluru Urban', 'KA-Mysuru'],
  )
})

test('without a PAN a resident gets no screen, and a non-resident gets past Form 60 only by declaring it', async () => {
  await sandbox('reset')
  const resident = await openLanding({}, 'requester')
  await resident.locator('[data-opens="UIUX_OpenNewDeposit"]').first().dispatchEvent('click')
  await read(resident, /we need your PAN/)
  assert.equal(await resident.locator('#scr_UIUX_OpenNewDeposit_main').count(), 0)

  const page = await openForm('nrinopan', { layout: 'phone' })
  await read(page, /Form 60/)
  await fixedDeposit(page, 'NRE FIXED DEPOSIT')
  await withoutNominee(page)
  await press(page, 'Continue')
  // Closing the panel leads back to the details but does not settle the matter: the next Continue
  // opens it again.
  await page.locator('#form60_main_div .modaltoggle').click()
  await page.locator('#detailsrow_main_div').waitFor()
  await press(page, 'Continue')
  await page.locator('#form60_main_div.open').waitFor()
  // Dispatched to the button behind the open panel, which a pointer could not reach. Even then no
  // order may go out before the declaration.
  await page.locator('#summary_btn_row_navbar_ul button').dispatchEvent('click')
  await read(page, /Fill in Form 60 first/)
  // Each income is below the limit, but together they make 2,50,000.01, one paisa too much. The
  // second attempt adds up to exactly 2,50,000 and passes.
  await enter(page, { agricultureIncome: '200000', otherIncome: '50000.01', place: 'Dubai' })
  await press(page, 'Declare')
  await isRefused(page, /above ₹2,50,000/)
  await enter(page, { agricultureIncome: '0', otherIncome: '250000' })
  await assertAccessible(page)
  await press(page, 'Declare')

  await confirm(page)
  const { NRIflag, matIns, otherInc, agriInc, aadhaarNum, district } = (await lastOrder()).depAcc!
  const lastFour = (await atBank('nrinopan')).number.slice(-4)
  // An agricultural income of 0 is sent as an empty text, the other one with Indian digit
  // grouping. `aadhaarNum` is eight X followed by the last four digits of the customer number.
  assert.deepEqual(
    [NRIflag, matIns, otherInc, agriInc, aadhaarNum, district],
    [true, '1', '2,50,000.00', '', `XXXXXXXX${lastFour}`, 'Bengaluru Urban'],
  )
})

/**
 * Waits for the outstanding replies too, so that the lead is in before Confirm is pressed.
 */
async function toSummary(page: Page): Promise<void> {
  await fixedDeposit(page)
  await withoutNominee(page)
  await press(page, 'Continue')
  await page.locator('#summaryrow_main_div').waitFor()
  await allAnswered(page)
}
// Hands the shared check what is particular to deposits. `reach` stops short of the deed and
// returns the Confirm button unpressed, `repeat` opens the form again on the same page, and
// `timesDone` counts at the bank and not on the screen. `shows` waits for the row for an unknown
// outcome, not for the success row.
neverTwice({
  order: 'a new deposit',
  carriedBy: 'openDigiDepositAccount',
  repeat: (page) => open(page, 'UIUX_OpenNewDeposit').then(() => toSummary(page)),
  reach: async () => {
    const page = await openForm('saver')
    await toSummary(page)
    return page.getByRole('button', { name: 'Confirm' })
  },
  timesDone: () => opened('saver'),
  shows: (page) => page.locator('#unknownrow_main_div').waitFor(),
  found: { by: 'My deposits', as: '10,000.00' },
})
