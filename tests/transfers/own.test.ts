/*
 * Walks a browser page through transfers between a customer's own accounts, and checks both what
 * the screen says and what the bank was sent. Each test signs in with `openLanding` and reaches
 * the form, which `ask` fills and sends on with Continue, so that a summary or a refusal comes
 * next. `sandbox('next', …)` lines up an answer before the step that needs it, and `sent` reads
 * the requests back afterwards. The sandbox is state that all tests share, so it is reset before
 * each of them.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import { assertAccessible } from '../accessibility'
import { allAnswered, expectError, isFree, pressBack, read, sandbox, sent, speakInOtherWords } from '../app'
import { faultOf, isRefused } from '../fields'
import { press, typeMpin, typeOtp } from '../steps'
import { ask, balances, current, nextAccount, openLanding, openOwnTransfer, savings, second } from './transfers'

// Awaited at the top level, so the hook and the tests below are registered only when it is done.
await speakInOtherWords()

// The figures below count on this: savings starts with 10,000, so a payment of 2,500 leaves
// 7,500.00. A check that nothing was sent would also see the requests of earlier tests without it.
beforeEach(() => sandbox('reset', {}))

/**
 * Names just the parts of a body that the tests read; nothing checks it at run time.
 * `preventiveFRMReq` arrives as an object, although the record type calls every value a string.
 */
interface Order {
  readonly RequestJson: {
    readonly initiateDigiOrderRequest: {
      readonly msgHdr: { readonly extRefId: string }
      readonly msgBdy: { readonly initiateOrderReq: Record<string, string> }
    }
  }
}
/**
 * Takes the two wrappers off an order. A body without `RequestJson` throws here, so a request of
 * another shape fails its test at once.
 */
const orderOf = ({ body }: { body: object }): Order['RequestJson']['initiateDigiOrderRequest'] =>
  (body as Order).RequestJson.initiateDigiOrderRequest

test('money goes from one account to the other; the receipt tells it, and both balances are new wherever they show', async () => {
  const page = await openLanding()
  await openOwnTransfer(page)
  await assertAccessible(page, '#scr_UIUX_TransferOwn_main')
  await ask(page, { from: savings, to: current, amount: '2500' })
  await page.locator('#summaryrow_main_div').waitFor()
  // `[\s\S]*` runs across line breaks, which a plain dot would not, and the pattern fixes the
  // order: amount, paying account, receiving account, remarks.
  assert.match(
    await page.innerText('#summaryrow_main_div'),
    /2,500\.00[\s\S]*Meera Krishnan\s+1020010000111[\s\S]*Meera Krishnan\s+2020020000113[\s\S]*rent/,
  )
  // Nothing is typed again between these two steps, so the form must have kept its values; the
  // comparison of the whole order further down would show a loss.
  await press(page, 'Change details')
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  assert.match(await page.innerText('#Terms_tc_main_div:visible'), /terms/)
  await assertAccessible(page, '#scr_UIUX_TransferOwn_main')
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  const receipt = await page.innerText('#successrow_main_div')
  assert.match(receipt, /2,500\.00[\s\S]*1020010000111[\s\S]*2020020000113[\s\S]*HLV\d+[\s\S]*rent[\s\S]*7,500\.00/)
  await assertAccessible(page, '#scr_UIUX_TransferOwn_main')

  const [request] = await sent('TransferOwn_Req', 'TransferOwn')
  const { msgHdr, msgBdy } = orderOf(request!)
  // The nested record is set apart because it would read `[object Object]` in the joined line; its
  // amount is checked by itself below.
  const { preventiveFRMReq, ...order } = msgBdy.initiateOrderReq
  // Joined into one string, the fields are compared in their order too, which a deep comparison of
  // objects would let pass. The typed 2500 goes out as 2500.00 without grouping, and `brnchNm=`
  // with nothing behind it is a field sent empty.
  assert.equal(
    Object.entries(order)
      .map(([name, value]) => `${name}=${value}`)
      .join(' '),
    'txnId=UNIQUE_TXN_REF_NO dbtrAcctId=1020010000111 cdtrAcctId=2020020000113 dbtrNm=Meera Krishnan acctNm=Meera Krishnan amt=2500.00 ccy=INR txnTp=3 ' +
      'pmtMd=NON_RECURRING pmtDesc=rent pmtTyp=BANK cstId=1 onDt=TXN_DATE finInstnId=1 lmt=2500.00 acctTp=10 brnchNm= brnchAddr=Bengaluru, Indiranagar bnkNm=Halvern',
  )
  assert.match(msgHdr.extRefId, /^DIG\d+$/)
  assert.equal((preventiveFRMReq as unknown as Record<string, string>).txnAmt, '2500.00')

  await press(page, 'Done')
  await page.locator('#SameAcc.active').waitFor()
  await page.click('#SameAcc')
  await page.locator('#scr_UIUX_TransferOwn_main').waitFor()
  // `balances` reads what is there without waiting, so the answers must be in before it is called.
  await allAnswered(page)
  assert.deepEqual(await balances(page), ['₹7,500.00', '₹2,500.00', '₹5,02,500.00'])
  // The optional call does nothing where `homeClick` is not set; the wait on the next line would
  // then run out and fail the test.
  await page.evaluate(() => morvane.app.homeClick?.())
  await page.locator('#homeMoney', { hasText: '7,500.00' }).waitFor()
})

test('what cannot be sent is refused with its reason, and nothing leaves the phone', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  // Each row has a single cause of refusal. 10000.01 is 0.01 more than the balance of 10,000, and
  // the `$` makes that shortfall the end of the message; 0.99 lies just under the least amount.
  const cases: [to: string, amount: string, remarks: string, words: RegExp][] = [
    [current, '10000.01', 'rent', /not enough money.*₹0\.01$/],
    [current, '0.99', 'rent', /at least ₹1/],
    [current, '', 'rent', /enter the amount/],
    [current, '100', 'rent-may', /cannot be used here: -/],
    [current, '100', '', /letters, digits and spaces/],
    [savings, '100', 'rent', /same account/],
  ]
  // No `from` is given, so the card that the phone begins with pays throughout. That is savings,
  // which is why paying to savings in the last row meets the refusal for one and the same account.
  for (const [to, amount, remarks, words] of cases) {
    await ask(page, { to, amount, remarks })
    // That both sides are one account is no field's fault.
    await (to === savings ? read : isRefused)(page, words)
    assert.equal(await page.locator('#summaryrow_main_div').isVisible(), false)
    // `ask` begins with a click in the list of accounts, so each round has to go back there.
    await pressBack(page)
  }
  // One count after the loop covers all the rounds, as the sandbox was last reset before this test
  // began.
  assert.equal((await sent('TransferOwn_Req', 'TransferOwn')).length, 0)

  // The whole balance may go: 10000 reaches the summary, and 0.01 more is refused.
  await ask(page, { to: current, amount: '10000' })
  await page.locator('#summaryrow_main_div').waitFor()
  await pressBack(page)
  await page.fill('#amt', '10000.01')
  await press(page, 'Continue')
  await isRefused(page, /not enough money/)
  await nextAccount(page)
  assert.equal(await page.locator('[aria-invalid]').count(), 0, 'that was said of the other account')
})

test('Enter goes on from a field, once its checks have passed, but never sends the money', async () => {
  const page = await openLanding()
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '0.50' })
  await isRefused(page, /at least ₹1/)
  // Nothing here clicks into the amount, so the refusal itself must have put the focus there.
  // Selecting all lets the new text replace 0.50, and the sign typed before 250 must do no harm.
  await page.keyboard.press('ControlOrMeta+a')
  await page.keyboard.type('₹250')
  await page.keyboard.press('Enter')
  await page.locator('#summaryrow_main_div', { hasText: '250.00' }).waitFor()
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await page.keyboard.press('Enter')
  // The button still stands after Enter, and the empty list of requests shows that the key did not
  // press it.
  await page.getByRole('button', { name: 'Send the money' }).waitFor()
  assert.deepEqual(await sent('ConsumerValNProcess'), [])
})

test('the summary names a child as the holder of its account', async () => {
  const page = await openLanding({}, 'guardian')
  await openOwnTransfer(page)
  await ask(page, { from: '10200100035101', to: '10200100035102', amount: '250' })
  // The pattern wants the holder of the paying account first and the holder of the receiving one
  // after it.
  await page.locator('#summaryrow_main_div', { hasText: /Prakash Kulkarni.*Aarav Kulkarni/ }).waitFor()
})

test('where the summary breaks off, the customer is told and can go on', async () => {
  const page = await openLanding()
  await openOwnTransfer(page)
  // `ask` presses Continue itself. With an empty amount it stops at the form, which leaves time to
  // plant the fault before the summary is prepared.
  await ask(page, { from: savings, to: current, amount: '' })
  await page.fill('#amt', '250')
  expectError(page, /could not be prepared/)
  await page.evaluate(() => {
    // Bound to the document, because the browser refuses `getElementById` when it is called
    // without its object.
    const find = document.getElementById.bind(document)
    document.getElementById = (id) => {
      if (id !== 'summary_amt') return find(id)
      // The true function is put back before the throw, so the fault strikes once and the second
      // Continue can succeed.
      document.getElementById = find
      throw new Error('no such field')
    }
  })
  await press(page, 'Continue')
  await read(page, /did not work/)
  await press(page, 'Continue')
  await page.locator('#summaryrow_main_div', { hasText: '250.00' }).waitFor()
})

test('the card in view is the account that pays, and one that the bank restricts is told but stays chosen', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await page.locator('#fgp_benef_list_ul button', { hasText: current }).click()
  // The form has to be at rest before the answer is lined up, or a check still under way could
  // take it.
  await isFree(page)
  await sandbox('next', { interface: 'RestrictionCheckIface', body: { RestCheckVal: 'Restricted' } })
  await page.click('.deck-next')
  await read(page, /restricted this account/)
  await page.fill('#amt', '2500')
  await page.fill('#desc', 'rent')
  await press(page, 'Continue')
  await page.locator('#summaryrow_main_div').waitFor()
  // The restricted account is still the one that pays, although the customer was told of the
  // restriction.
  assert.equal(await page.innerText('#fromacc_num'), second)
})

test('who signed in by face confirms with the MPIN, and sends nothing before its fourth digit', async () => {
  const page = await openLanding({ layout: 'phone', device: 'user=face' }, 'face')
  // Set after `openLanding`, which signs in, and before the transfer screen is opened.
  await page.evaluate(() => {
    loginMode = 'FRS'
    lFrsReg = true
  })
  await openOwnTransfer(page)
  await ask(page, { to: '2020020000223', amount: '2500' })
  await press(page, 'Confirm with MPIN')
  // Three digits are refused on the page, and the count below shows that no request was made with
  // them.
  await typeMpin(page, '258')
  await press(page, 'Send the money')
  await read(page, /all four digits/)
  assert.equal((await sent('validateMpinFRS')).length, 0)
  await typeMpin(page)
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div', { hasText: '7,500.00' }).waitFor()
  // With the MPIN the order travels inside the request that proves it, so `orderOf` can read it
  // there. Its reference is the fixed word `SERVER_TXN_REF_NO`, not `DIG` and a number as with the
  // OTP.
  const [proof] = await sent('validateMpinFRS')
  assert.equal(orderOf(proof!).msgHdr.extRefId, 'SERVER_TXN_REF_NO')
})

test('a customer with a single account is told that it takes two', async () => {
  const phone = await openLanding({ layout: 'phone', device: 'user=single' }, 'single')
  // Launched directly, because `openOwnTransfer` would wait for a screen while the phone goes to
  // the menu instead. The web does open the screen, and tells the customer once an account is
  // chosen.
  await phone.evaluate(() => morvane.util.launchScreen('UIUX_TransferOwn'))
  await read(phone, /only one account/)
  await phone.locator('#scr_UIUX_TransferMenu_main').waitFor()

  const web = await openLanding({}, 'single')
  await openOwnTransfer(web)
  await web.locator('#fgp_benef_list_ul button').first().click()
  await read(web, /only one account/)
})

test('only an NRE account pays into an NRE account, whichever was chosen first', async () => {
  const page = await openLanding({}, 'nri')
  await openOwnTransfer(page)
  const [nre, nro] = ['10200100011101', '10200100011102']
  // The receiving NRE account is chosen first and the NRO payer second, so the rule must be
  // applied again when the payer changes. The same pair the other way round then reaches the
  // summary.
  await page.locator('#fgp_benef_list_ul button', { hasText: nre }).click()
  await allAnswered(page)
  await page.click('#selectacdrop')
  await page.locator('#fgp_selaccnumberlist_ul li', { hasText: nro }).click()
  await read(page, /from another NRE account/)
  await press(page, 'Back')
  await ask(page, { from: nre, to: nro, amount: '100' })
  await page.locator('#summaryrow_main_div').waitFor()
})

test('the kind of an account that the bank did not tell is asked for again, and never guessed', async () => {
  const page = await openLanding({}, 'nri')
  const [nre, nro] = ['10200100011101', '10200100011102']
  const down = { interface: 'PrdValWithinAccts', errors: [{ errorCode: 'DOWN' }] }
  const nothing = { interface: 'PrdValWithinAccts', body: { validatePrdFrAccResp: { accProdType: null } } }
  // Failures and answers without a kind take turns, and each is awaited to keep that order. They
  // must last until the first Continue and be used up by the second, which needs a true answer; a
  // change in how often the screen asks changes the number needed.
  for (const answer of [down, nothing, down, nothing, down]) await sandbox('next', answer)
  await openOwnTransfer(page)
  await allAnswered(page)
  await ask(page, { from: nro, to: nre, amount: '100' })
  await read(page, /could not check/)
  await press(page, 'Continue')
  await read(page, /from another NRE account/)
  assert.equal(await page.locator('#summaryrow_main_div').isVisible(), false)
})

test('a pasted amount is taken as it is meant or not at all', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await page.locator('#fgp_benef_list_ul button', { hasText: current }).click()
  await isFree(page)
  const amounts = {
    '₹ 1,200.5': '1,200.50',
    '१२३': '123.00',
    '500/-': '500.00',
    'Rs. 500': '500.00',
    '250000 only': '2,50,000.00',
  }
  // Each of these leaves more than one reading or none: a letter among the digits, a third
  // decimal, a comma in an odd place. The last mixes Kannada digits with a Latin letter.
  const others = ['1e3', '-5', '1.5k', '10O', '2 lakh', '2500.555', '2,50', '೨೫x೦']
  // An empty second part marks a text that must be refused.
  const entries = [...Object.entries(amounts), ...others.map((other) => [other, ''] as const)]
  for (const way of ['pasted', 'typed'])
    for (const [text, shown] of entries) {
      await page.focus('#amt')
      // `fill` sets the whole text at once, as pasting does; for typing it first empties the
      // field, and the keys then come one by one.
      await page.fill('#amt', way === 'pasted' ? text : '')
      if (way === 'typed') await page.keyboard.type(text)
      // Leaving the field is what has the amount judged and written out.
      await page.focus('#desc')
      const [stands, fault] = [await page.inputValue('#amt'), await page.innerText('#amt_error')]
      // A good amount shows its formatted value and no fault: '500/-' gives '500.00'. A bad one
      // stays for the customer to correct, with the fault beside it: '1e3' stays '1e3'.
      assert.deepEqual([stands, /in digits/.test(fault)], [shown || plainDigits(text), !shown], `${text}, ${way}`)
    }
  // The last entry was a refused one and still stands in the field, so Continue must stop at it.
  await press(page, 'Continue')
  await isRefused(page, /in digits/)
  assert.equal(await page.locator('#summaryrow_main_div').isVisible(), false)
})
/**
 * Gives the refused Kannada sample as the field shows it, '25x0', and leaves the other samples as
 * they are. `replace` with a string changes the first match only, which is enough here.
 */
const plainDigits = (text: string): string => text.replace('೨೫', '25').replace('೦', '0')

test('a transfer is kept as a favourite, at most five, and repeated with what it said', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await ask(page, { to: current, amount: '1250.5', remarks: 'monthly savings' })
  await press(page, 'Confirm with OTP')
  // No code is typed in this test; the box has to fill by itself before the money can be sent.
  await page.waitForFunction(() => (document.getElementById('otpbox') as HTMLInputElement).value === '123456')
  await press(page, 'Send the money')
  // The count of five holds for one question. The first attempt is turned away, and the second
  // gets the sandbox's own answer and goes on to the name.
  await sandbox('next', {
    interface: 'LOVQueryDetail',
    body: { morvaneLOVReqResponse: { result: { resultset: [{ FAVORITES_COUNT: '5' }] } } },
  })
  await press(page, 'Keep as favourite')
  await read(page, /already keep five/)
  await press(page, 'Keep as favourite')
  await press(page, 'Save')
  assert.match(await faultOf(page, 'nickNameFav'), /give the favourite a name/)
  await page.fill('#nickNameFav', ' savings ')
  await press(page, 'Save')
  await read(page, /Saved/)
  const [saved] = await sent('Favorites_New')
  const { tbKorbFavourites } = saved!.body as { tbKorbFavourites: Record<string, string> }
  const { scrjson, ...record } = tbKorbFavourites
  // `userid` is blanked, so its value plays no part. The name was typed with spaces around it and
  // must be kept without them.
  assert.deepEqual(
    { ...record, userid: '' },
    { txntype: 'OWN', nickname: 'savings', scrid: 'FT_TransferOwn', userid: '' },
  )
  assert.doesNotMatch(scrjson!, /preventiveFRMReq/)

  // The order must be stored before the screen opens, so that the form can be filled from it.
  const repeat = (): Promise<void> =>
    page.evaluate((order) => morvane.app.storeContent('FAVJSON', order), scrjson!).then(() => openOwnTransfer(page))
  await repeat()
  assert.deepEqual(
    [await page.inputValue('#amt'), await page.inputValue('#desc'), await page.innerText('#toaccnum')],
    ['1,250.50', 'monthly savings', current],
  )
  await press(page, 'Continue')
  await page.locator('#summaryrow_main_div', { hasText: savings }).waitFor()
  // With the list emptied, the paying account in the favourite can no longer be found, and the
  // customer must hear of it.
  await page.evaluate(() => Object.assign(gCustomerContext, { CurrentAccount: [] }))
  await repeat()
  await read(page, /pays is no longer among yours/)
})
