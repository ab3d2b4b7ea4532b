/*
 * Leads customers who have forgotten a password, user ID or MPIN down the roads of details, debit
 * card and security questions, and also changes an MPIN that is still known. On a recovery, choose
 * opens the road, giveOtpOnWeb or confirmOtpRead passes the OTP, setSecret gives the new secret
 * and done waits for the app to load again. assertSent then compares the last request of a name
 * with the expected one. The customer's data is read from the bank once, while the module loads,
 * and shared by the tests. One test leaves the screens aside and asks the bank directly.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, openApp, read, sandbox, sent, signIn } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { landed, openKeypad, press, signInOnWeb, solveCaptcha } from '../login/pages'
import { answer, finger, switchFingerprintOn } from '../login/phone'
import { answerLost } from '../orders'
import { typeOtp } from '../steps'

beforeEach(() => sandbox('reset'))

const { number: ucic, mobile, email, born, cards } = await atBank()
/**
 * The en-CA locale writes year-month-day, which is how the requests carry the birth date.
 * giveDetails takes this text apart again for the form.
 */
const dob = new Date(born).toLocaleDateString('en-CA')
const cardNumber = cards[0]!.number
/**
 * Presses the first button of the last visible button bar, as more than one bar may be visible at
 * a time.
 */
const go = (page: Page): Promise<void> =>
  page.locator('[id$=_navbar_ul]:visible').last().locator('button').first().click()

/**
 * Ends with the customer number filled in but not sent, so the caller can add fields before go.
 * The road's name is narrowed to what is visible, since the same text may also stand on a hidden
 * screen.
 */
async function choose(page: Page, link: string, road: string): Promise<void> {
  await page.getByRole('button', { name: link }).click()
  await page.getByText(road).locator('visible=true').click()
  await page.check('#Checkbx')
  // As it is copied from a letter, and ended on a Hindi keyboard.
  await page.fill('#custid', ` ${ucic.slice(0, 4)} ${ucic.slice(4).replaceAll('0', '०')}`)
}
/**
 * The right word is filled in first and a given captcha then replaces it, which is how a test gets
 * a wrong one in.
 */
async function giveOtpOnWeb(page: Page, captcha?: string): Promise<void> {
  await typeOtp(page)
  await solveCaptcha(page)
  if (captcha) await page.fill('#captcha_input_text', captcha)
  await go(page)
}
/**
 * The test does not type the OTP here. It waits until the open dialog has it in its box, because
 * confirming earlier would send an empty or partial code.
 */
async function confirmOtpRead(page: Page): Promise<void> {
  await page.waitForFunction(() => document.querySelector<HTMLInputElement>('.open #otpbox')?.value === '123456')
  await page.locator('.modalscreen.open').getByRole('button', { name: 'Confirm' }).click()
}
/** Behind whatever a refusal has left there. */
async function setSecret(page: Page, wanted: string, again = wanted): Promise<void> {
  for (const [field, secret] of [
    ['#newmpin', wanted],
    ['#rempin', again],
  ] as const) {
    await page.click(field)
    // The keys add to what the field holds. Had the refused fresh@456 been left standing, the next
    // try would read fresh@456Fresh@456, and the sign-in with Fresh@456 at the end would fail.
    await page.keyboard.press('End')
    await page.keyboard.type(secret)
  }
  await page.keyboard.press('Enter')
}
/**
 * The wait for the load is set up before by runs. Started afterwards, it could miss a page that
 * loads quickly.
 */
async function startAnew(page: Page, by: () => Promise<unknown>): Promise<void> {
  await Promise.all([page.waitForEvent('load'), by()])
  await page.waitForSelector('.rolepage:visible')
}
const done = (page: Page): Promise<void> => startAnew(page, () => page.getByText('Go to sign-in').click())

/** The last request of this name, in the order of its members; what differs from run to run has its name alone. */
async function assertSent(name: string, expected: object): Promise<void> {
  // Names are matched whole and without regard to case, so RefNo and refNo both count. Their
  // values become 0 on either side, which is why the expected objects below write 0 for them.
  const varies = /^(msgHdr|Eventid|refNo|browserName|browserVer|ipAddress|deviceid|cardNb|random_key)$/i
  // Comparing as text makes the order of members count, and a missing or extra member shows as
  // well. If no such request was sent, the left side is undefined and the assertion fails.
  const plain = (body: unknown): string =>
    JSON.stringify(body, (key, value: unknown) => (varies.test(key) ? 0 : value), 1)
  assert.equal(plain((await sent(name)).at(-1)?.body), plain(expected))
}
/**
 * The members are spread in last because the order counts: the address and the browser come first
 * in the block.
 */
const fraud = (members: object): object => ({
  getPreventiveReq: { prevention: { ipAddress: 0, browserName: 0, browserVer: 0, ...members } },
})
/**
 * Secrets read back from the sent requests as ***, so the expected objects use that in place of
 * the OTP, passwords and answers.
 */
const otp = { RefNo: 0, otp: '***' }

/**
 * The form wants day, short month name and year, so the month is spelled out by the en-US locale
 * and the other two parts are taken from dob. A test passes another number to be refused.
 */
async function giveDetails(page: Page, number = mobile): Promise<void> {
  const [year, , day] = dob.split('-')
  await page.fill('#dob', `${day}-${new Date(born).toLocaleDateString('en-US', { month: 'short' })}-${year}`)
  await page.fill('#mobileno', number)
  await go(page)
}

test('a forgotten password is replaced by details, OTP and captcha; only the new one signs in', async () => {
  const page = await openApp()
  await choose(page, 'Forgot password?', 'With my details')
  await page.fill('#userid', 'resident')
  await assertAccessible(page)
  // A foreign mobile number is refused first. The form stays, and the second call fills in the
  // right one, so the last validation request is the good one that assertSent looks at below.
  await giveDetails(page, '919000000000')
  await read(page, /do not match/)
  await giveDetails(page)
  await giveOtpOnWeb(page, 'wrong')
  await isRefused(page, /picture/)
  // A wrong captcha must not move the customer on: the step marked as current is still the OTP.
  assert.equal(await page.innerText('#recovery_steps [aria-current]'), 'OTP')
  const { length } = await sent('LoginCaptcha')
  // Runs the countdown out at once, so that a new OTP can be asked for without waiting.
  await page.evaluate(() => morvane.app.startTimerSeconds('otp_timeout', 0))
  await page.click('#regenerate')
  await allAnswered(page)
  assert.equal((await sent('LoginCaptcha')).length, length + 1, 'a new OTP comes with a new picture')
  await giveOtpOnWeb(page)
  await setSecret(page, 'Fresh@456', 'Fresh@465')
  await isRefused(page, /not the same/)
  // Two unlike entries are caught in the form, so no reset may have reached the bank yet.
  assert.deepEqual(await sent('ForgotPasswordUserDet'), [])
  await setSecret(page, 'fresh@456')
  await read(page, /a capital letter, a digit/)
  await setSecret(page, 'Fresh@456')
  await done(page)

  // Shared by the validation and the reset, whose fraud blocks differ only in the Eventid that the
  // reset adds at the end.
  const asking = { userid: 'resident', ucicId: ucic, mobile, deviceid: 0, maskCardNo: '' }
  const ForgotPassword = { ucic, dob, mobile, email: '', type: 'UD', userid: 'resident' }
  await assertSent('ForgotPasswordValidation', { ForgotPassword, ...fraud(asking) })
  await assertSent('GenOTP', { GenOTP: { mobile, emailid: '', ucic } })
  await assertSent('ConsumerValNProcess', {
    validateNProcessRequest: { ...otp, validateFlag: true },
    RequestJson: { captcha_user_input: 'halvern', random_key: 0 },
  })
  const who = { customerId: ucic, userId: 'resident', mobileNumber: mobile, dateOfBirth: dob, emailId: '' }
  await assertSent('ForgotPasswordUserDet', {
    UserResetPass: { ...who, password: '***', type: 'UD', refNo: 0 },
    ...fraud({ ...asking, Eventid: 0 }),
  })
  // The old password is tried first and must fail. A success with the new one alone would not show
  // that the old one has gone.
  await signInOnWeb(page, 'resident')
  await read(page, /incorrect/)
  await signInOnWeb(page, 'resident', 'Fresh@456')
  await landed(page)
})

answerLost({
  order: 'a new password for a forgotten one',
  reach: async () => {
    // The expired trait is the mark that timesDone reads: it gives 0 while the trait stands and 1
    // once a new password has cleared it.
    await changeAtBank({ user: 'resident', traits: { expired: true } })
    const page = await openApp()
    await choose(page, 'Forgot password?', 'With my details')
    await page.fill('#userid', 'resident')
    await giveDetails(page)
    await giveOtpOnWeb(page)
    // Filled in without pressing Enter, because the button is handed over for answerLost to press.
    await page.fill('#newmpin', 'Fresh@456')
    await page.fill('#rempin', 'Fresh@456')
    return page.locator('#pin_btn_row_navbar_ul button').first()
  },
  carriedBy: 'ForgotPasswordUserDet',
  timesDone: async () => Number(!(await atBank()).traits.expired),
  says: /whether your password has changed/,
  leaves: 'app',
})

test('a forgotten user id is sent; where that fails, the customer is told and led back', async () => {
  const page = await openApp()
  // Makes the next answer one that brings no user ID, which the customer must be told instead of
  // being shown a success.
  await sandbox('next', { interface: 'SelfForgotUserID', errors: [] })
  await choose(page, 'Forgot user ID?', 'With my details')
  await giveDetails(page)
  await giveOtpOnWeb(page)
  await read(page, /did not work/)
  // choose cannot be used here: the customer is led back to the choice of roads, past the link it
  // starts with. The terms and the number have to be given again.
  await page.getByText('With my details').locator('visible=true').click()
  await page.check('#Checkbx')
  await page.fill('#custid', ucic)
  await giveDetails(page)
  await giveOtpOnWeb(page)
  await page.getByText('We have sent your user ID').waitFor()
  await assertSent('SelfForgotUserID', {
    forgetUserId: { ucic },
    ...fraud({ userid: '', ucicId: ucic, mobile, deviceid: 0, maskCardNo: '', Eventid: 0 }),
  })

  await changeAtBank({ user: 'resident', password: '' })
  await done(page)
  await choose(page, 'Forgot user ID?', 'With my details')
  await giveDetails(page)
  await giveOtpOnWeb(page)
  await read(page, /no user ID for you/)
  // Unlike the failure above, this one ends on the landing page, not on the choice of roads.
  await page.locator('#scr_UIUX_UsrReg_LandingPage_main').waitFor()
})

/**
 * Fingerprint login is on before the recovery starts, so the tests can tell whether it survives:
 * it does after the card road and is off after a lost answer.
 */
async function phoneWithFinger(): Promise<Page> {
  const page = await openKeypad('resident')
  await switchFingerprintOn(page)
  return page
}
/**
 * A fresh start may show either the screen before sign-in or the keypad itself, so the launch is
 * made only for the first.
 */
async function toKeypad(page: Page): Promise<void> {
  if (await page.isVisible('#scr_UIUX_PRELOGIN_main'))
    await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.waitForSelector('.MPinRow .key1:visible')
}

test('a forgotten MPIN is replaced by the card, and the finger goes on signing in', async () => {
  const page = await phoneWithFinger()
  await choose(page, 'Forgot MPIN?', 'With my debit card')
  // Sets a dash after every four digits that have another digit behind them, so 1234567812345678
  // becomes 1234-5678-1234-5678 with none at the end.
  await page.fill('#debitno', cardNumber.replace(/(\d{4})(?=\d)/g, '$1-'))
  await page.fill('#debitpin', '1234')
  await go(page)
  // Breaks off at the OTP dialog. The card's PIN is then typed again before the second go.
  await page.locator('.modalscreen.open').getByRole('button', { name: 'Cancel' }).click()
  await page.fill('#debitpin', '1234')
  await go(page)
  await confirmOtpRead(page)
  await setSecret(page, '1234')
  await isRefused(page, /too easy/)
  await setSecret(page, '1357')
  await done(page)

  const debitCardRequest = { manageCMSPinRequest: { msgHdr: 0, msgBdy: { cardNb: 0, crntPnBlck: '***' } } }
  const maskCardNo = cardNumber.slice(-4)
  // In this block maskCardNo stands before mobile, while in the reset's block it stands after it.
  // The order is compared, so the two are written out separately.
  const checked = fraud({ ucicId: ucic, maskCardNo, mobile: '', deviceid: 0 })
  await assertSent('forgotPasswordDC', { ucic, userid: ucic, debitCardRequest, ...checked })
  await assertSent('GenOTP', { GenOTP: { mobile, emailid: email, ucic } })
  // On the phone no captcha goes with the OTP, so RequestJson is empty here where the web sends
  // the picture's word.
  await assertSent('ConsumerValNProcess', { validateNProcessRequest: { ...otp, validateFlag: true }, RequestJson: {} })
  await assertSent('ForgotPasswordUserDet', {
    UserResetPass: { userId: 'device-resident', customerId: ucic, password: '***', type: 'DC', refNo: 0 },
    debitCardRequest,
    ucic,
    ...fraud({ ucicId: ucic, mobile: '', maskCardNo, deviceid: 0, Eventid: 0 }),
  })
  await toKeypad(page)
  // The selector matches only if the fingerprint button is not disabled, so the click itself
  // proves that the finger still works after the reset.
  await page.click(`${finger}:not(.fptdisable)`)
  await answer(page, 'Touch the sensor')
  await landed(page)
})

test('by questions: a wrong answer stays to be mended, and a reset without an answer ends as unknown', async () => {
  const page = await phoneWithFinger()
  await choose(page, 'Forgot MPIN?', 'With my security questions')
  await go(page)
  await page.getByLabel('What was the name of your first school?').fill('Greenwood')
  // The curly apostrophe and the space at the end are deliberate input: after the refusal both
  // answers must stand exactly as they were typed.
  await enter(page, { ans2: 'St. Joseph’s ' })
  await go(page)
  await read(page, /could not confirm these answers/)
  assert.deepEqual([await page.inputValue('#ans1'), await page.inputValue('#ans2')], ['Greenwood', 'St. Joseph’s '])
  await page.fill('#ans2', 'Mysuru')
  await go(page)
  await confirmOtpRead(page)
  // The bank's answer to the reset is dropped, so the app cannot know the outcome and must say so.
  await sandbox('next', { interface: 'ForgotPasswordUserDet', drop: true })
  await setSecret(page, '1357')
  await read(page, /do not know yet whether your .* has changed/)
  // The load is awaited around the reading of the message, since the app starts anew once the
  // fingerprint notice has been dealt with.
  await startAnew(page, () => read(page, /fingerprint login is off/))

  // This road confirms the OTP without validateFlag and without RequestJson, unlike the other two.
  await assertSent('ConsumerValNProcess', { validateNProcessRequest: otp })
  const userQuestion = ['1', '2'].map((Question) => ({ Question, Answer: '***' }))
  await assertSent('ForgotPasswordUserDet', {
    UserResetPass: { customerId: ucic, userId: 'device-resident', userQuestion, password: '***', type: 'SQ', refNo: 0 },
    ...fraud({ ucicId: ucic, mobile: '', deviceid: 0, maskCardNo: '', Eventid: 0 }),
  })
  await toKeypad(page)
  await page.waitForSelector(`${finger}.fptdisable`)
  // The new MPIN signs in: the bank had carried out the reset, and just its answer was lost.
  await press(page, '1357')
  await landed(page)
})

/** Whether anything that the page can still reach has this text in it. */
async function remembers(page: Page, text: string): Promise<boolean> {
  // Takes a heap snapshot over the Chrome DevTools Protocol. It arrives in chunks while the
  // command runs, so the listener has to be in place before the command is sent.
  const session = await page.context().newCDPSession(page)
  let heap = ''
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => (heap += chunk))
  await session.send('HeapProfiler.takeHeapSnapshot')
  return heap.includes(text)
}

test('a recovery that is broken off leaves no answer to whoever comes next', async () => {
  const page = await openKeypad('resident')
  await choose(page, 'Forgot MPIN?', 'With my security questions')
  await go(page)
  await page.click('#ans1')
  await page.keyboard.type('Greenwood')
  await page.fill('#ans2', 'Mysuru')
  await go(page)
  await confirmOtpRead(page)
  await page.waitForSelector('#newmpin:visible')
  // Shows that the search does find the word while the recovery is under way. Without this, the
  // false at the end would prove nothing.
  assert.equal(await remembers(page, 'Greenwood'), true)
  await page.getByRole('button', { name: 'Back' }).click()
  await read(page, /have to start again/)
  // The second snapshot must wait until the form has left the document, as an attached field would
  // still hold its text.
  await page.waitForSelector('#scr_UIUX_ForogotPwdSecQue_main', { state: 'detached' })
  assert.equal(await remembers(page, 'Greenwood'), false)
})

test('the bank resets once, for the customer who has passed both the road and its OTP', async () => {
  const page = await openKeypad('resident')
  // Sends a request from inside the page and returns the answer as text, past the forms and their
  // own checks.
  const ask = (name: string, request: object): Promise<string> =>
    page.evaluate(async (call) => JSON.stringify(await morvaneKit.ask(...call)), [name, request] as const)
  // Takes the given customer through the details road and returns the members that a reset for
  // that customer needs.
  const ownerOf = async (user: string): Promise<object> => {
    const { number, mobile, born } = await atBank(user)
    const phone = `device-${user}`
    const dob = new Date(born).toLocaleDateString('en-CA')
    const ForgotPassword = { ucic: number, dob, mobile, userid: phone }
    assert.match(await ask('ForgotPasswordValidation', { ForgotPassword }), /"status":true/)
    return { customerId: number, userId: phone, mobileNumber: mobile, dateOfBirth: dob }
  }
  // Both customers pass the road, but the OTP below is asked for the resident alone. What another
  // lacks is therefore just the OTP.
  const [own, another] = [await ownerOf('resident'), await ownerOf('face')]
  const refNo = /"RefNo":"(\w+)"/.exec(await ask('GenOTP', { GenOTP: { ucic } }))![1]
  const password = await page.evaluate(() => morvane.app.getPass('1357'))
  // The change is spread in last, so it overrides the valid members, the password included. The
  // result is true only if the bank reports the change as made.
  const resets = async (change: object = {}): Promise<boolean> => {
    const UserResetPass = { ...own, password, type: 'UD', refNo, ...change }
    return (await ask('ForgotPasswordUserDet', { UserResetPass })).includes('Changed Successfully')
  }

  assert.equal(await resets(), false, 'before the OTP')
  await ask('ConsumerValNProcess', { validateNProcessRequest: { RefNo: refNo, otp: 123456 } })
  // A password wants the word of a picture, which no phone shows.
  const onWeb = { userId: 'resident', password: await page.evaluate(() => morvane.app.getPass('Sandbox@124')) }
  // Each case spoils one thing in an otherwise valid reset, such as the user, the mobile number,
  // the type or the reference. They run after the OTP was accepted, so its absence cannot be the
  // reason for the refusal.
  for (const change of [another, { userId: 'device-face' }, { mobileNumber: '' }, { type: 'SQ' }, { refNo: '' }, onWeb])
    assert.equal(await resets(change), false, JSON.stringify(change))
  // The unaltered request still succeeds, so the refusals before it have not used up the OTP.
  assert.equal(await resets(), true)
  // Another MPIN is asked for with the same reference, which has served its one reset by now.
  assert.equal(await resets({ password: await page.evaluate(() => morvane.app.getPass('1358')) }), false, 'twice')
})

/**
 * Signs in on the phone and puts a known mobile number into the customer's context before
 * launching the form, for the fraud requests to be checked against.
 */
async function open(): Promise<Page> {
  const page = await openApp({ layout: 'phone' })
  await signIn(page)
  await page.evaluate(() => {
    gCustomerContext.mobile = '919800000001'
    morvane.util.launchScreen('UIUX_ChangePassword')
  })
  return page
}
/**
 * The rest parameter takes exactly three pins, matched by position to the old, new and repeated
 * fields.
 */
async function change(page: Page, ...pins: readonly [string, string, string]): Promise<void> {
  for (const [at, id] of ['oldpin', 'newpin', 'confpin'].entries()) await page.fill(`#${id}`, pins[at]!)
  await page.getByRole('button', { name: 'Change' }).click()
}
const signedOut = (page: Page): Promise<unknown> =>
  page.waitForSelector('#scr_UIUX_PRELOGIN_main, #scr_UIUX_LOGIN_main')

test('an MPIN is changed past the fraud check, and the customer is signed out', async () => {
  const page = await open()
  await change(page, '2580', '4321', '4321')
  // The form itself faults 4321. The next try passes that rule and is refused for its wrong old
  // MPIN.
  assert.match(await faultOf(page, 'newpin'), /too easy/)
  await change(page, '2581', '1357', '1357')
  await read(page, /not correct/)
  await page.waitForSelector('#oldpin.input-error')
  const [errorCode, errorMessage] = ['MRV-DM-033', 'Your new password should contain other digits']
  // Queued for one request: the same 1357 that is turned down on this try is accepted on the next.
  await sandbox('next', { interface: 'morvaneChangePassword', errors: [{ errorCode, errorMessage }] })
  await change(page, '2580', '1357', '1357')
  await read(page, /does not accept this MPIN/)
  await change(page, '2580', '1357', '1357')
  await read(page, /is changed/)
  await signedOut(page)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await press(page, '1357')
  await landed(page)

  // Several attempts have sent these requests, so the last three are taken, which are those of the
  // successful change.
  const requests = (await sent('customPreventiveFRM', 'morvaneChangePassword', 'customMonitoringFRM')).slice(-3)
  const [check, changed, report] = requests.map(({ body }) => Object.values(body)[0] as Record<string, unknown>)
  // Comparing the header with itself accepts whatever it holds but keeps the body's content and
  // the order of the two members fixed.
  for (const request of [check!, report!])
    assert.deepEqual(Object.entries(request), [
      ['msgBdy', { mobileNo: '919800000001' }],
      ['msgHdr', request.msgHdr],
    ])
  assert.ok(!('userId' in changed!))
})

test('the fraud check stops a change', async () => {
  const page = await open()
  await sandbox('next', { interface: 'customPreventiveFRM', errors: [{ errorCode: 'ESB-FRM-001' }] })
  await change(page, '2580', '1357', '1357')
  await read(page, /does not allow/)
  await page.waitForSelector('#scr_UIUX_ProfileSettingsMain_main')
  // The stop comes from the check that goes ahead of the change, so the bank must not have been
  // asked for the change at all.
  assert.deepEqual(await sent('morvaneChangePassword'), [])
})

answerLost({
  order: 'a change of the MPIN',
  reach: async () => {
    const page = await open()
    // Set after signing in and before the press, so that its clearing can come from this change
    // alone.
    await changeAtBank({ user: 'resident', traits: { expired: true } })
    for (const [id, pin] of Object.entries({ oldpin: '2580', newpin: '1357', confpin: '1357' }))
      await page.fill(`#${id}`, pin)
    return page.getByRole('button', { name: 'Change' })
  },
  carriedBy: 'morvaneChangePassword',
  timesDone: async () => Number(!(await atBank()).traits.expired),
  says: /whether your MPIN has changed/,
  shows: signedOut,
  leaves: 'app',
})
