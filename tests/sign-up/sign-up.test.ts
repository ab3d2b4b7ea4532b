/*
 * Takes a new customer through sign-up, by personal details or by debit card, on the web and on
 * the phone, up to the first sign-in with the chosen secret. The helpers each complete one page,
 * so a test reads as the path details or card, security answers, OTP, then password or MPIN. In
 * between, the tests make the sandbox hold, drop or refuse single answers, and then check what the
 * customer is told and which requests went out. The sandbox is reset before each test, because a
 * completed sign-up changes the customer's record there.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, holdAnswer, openApp, read, sandbox, sent } from '../app'
import { isRefused, refusedFields } from '../fields'
import { landed, openKeypad, press, signInOnWeb } from '../login/pages'
import { finger, switchFingerprintOn } from '../login/phone'
import { answerLost } from '../orders'
import { typeOtp } from '../steps'

beforeEach(() => sandbox('reset'))

const ucic = '70020001'
const mobile = '919812345678'
const cardNb = '4000001234560001'
/**
 * A bar can hold several buttons; the first one is the button that moves the sign-up on.
 */
const go = (page: Page, bar: string): Promise<void> => page.click(`#${bar}_button_row_navbar_ul button >> nth=0`)

/** The last request of this name, in the order of its members; what differs from run to run has its name alone. */
async function assertSent(name: string, expected: object): Promise<void> {
  // These members are masked as 0 in both the sent and the expected body, at any depth, so a 0 in
  // an expected object means that the member must be present, whatever its value. Because the
  // bodies are compared as text, a member in another position fails the test as well.
  const varies = new Set(['msgHdr', 'sysDate', 'Eventid', 'refNo', 'browserName', 'browserVer', 'ipAddress', 'appId'])
  const plain = (body: unknown): string =>
    JSON.stringify(body, (key, value: unknown) => (varies.has(key) ? 0 : value), 1)
  // If no such request was sent, the left side is undefined and the comparison fails, so a missing
  // request cannot pass unnoticed.
  assert.equal(plain((await sent(name)).at(-1)?.body), plain(expected))
}
const client = { ipAddress: 0, browserName: 0, browserVer: 0 }
const customerQuery = (entry: object): object => ({
  getDigiCustomerDetailsRequest: { msgHdr: 0, msgBdy: { customerDetailsReq: [entry] } },
})

/**
 * Leads from the sign-in page over the landing page to one of the two forms and accepts the
 * agreement. It returns the page, so that a test can open and assign it in one expression.
 */
async function open(screen: 'RegByUserDtls' | 'RegByDebitCardDtls', page: Page): Promise<Page> {
  await page.click('#scr_UIUX_LOGIN_main [data-opens=UIUX_UsrReg_LandingPage]')
  await page.click(`[data-opens=UIUX_${screen}]`)
  await page.check('#agreementCheckBox')
  return page
}
/**
 * The defaults match the customer in the sandbox. A test passes another birth date to be refused,
 * or undefined to keep the date and change the number alone.
 */
async function giveDetails(page: Page, born = '05-Mar-1990', number = mobile): Promise<void> {
  await page.fill('#userDtls_custId', ucic)
  await page.fill('#user_mobile', number)
  await page.fill('#user_dob', born)
  await go(page, 'dbtCardDtls')
}
async function giveCard(page: Page, customerId: string, pin = '1234'): Promise<void> {
  await page.fill('#debitCardDetails__debitNumber', cardNb)
  await page.fill('#debitCardDetails__debitPin', pin)
  await page.fill('#debitCardDetails__ucic', customerId)
  await go(page, 'dbtCardDtls')
}
/** One step back after the other, each with what was typed there. */
async function goBack(page: Page, ...steps: readonly (readonly [field: string, typed: string])[]): Promise<void> {
  // Going back swaps the content of the page, so the field is awaited as visible before its value
  // is read. The steps must be given in reverse order of filling in: the answers 3, 2, 1, then the
  // mobile number.
  for (const [field, typed] of steps) {
    await page.getByRole('button', { name: 'Back' }).first().click()
    await page.waitForSelector(`${field}:visible`)
    assert.equal(await page.inputValue(field), typed)
  }
}
/**
 * Starts at the first question and ends by confirming the summary of the answers. The first answer
 * has blanks around it on purpose: a step back later shows it as Greenfield without them.
 */
async function answer(page: Page, field: string): Promise<void> {
  await page.waitForSelector('.question-box >> text=first school')
  for (const words of [' Greenfield ', 'Udupi', 'Tiger']) {
    await page.fill(field, words)
    await go(page, 'dbtCardDtls_Security')
  }
  await go(page, 'userReg_secconf')
}
async function giveOtp(page: Page, digits: string): Promise<void> {
  await typeOtp(page, digits)
  await go(page, 'dbtCardDtls_otp')
}
/**
 * Types the same secret into both fields, so a refusal here is about the secret itself and never
 * about two entries that differ.
 */
async function choose(page: Page, fields: readonly string[], secret: string): Promise<void> {
  for (const field of fields) await page.fill(field, secret)
  await go(page, 'dbtCardDtls_password')
}
/**
 * On the phone nobody types the OTP: the test waits until the box of the open panel holds it.
 * Confirming earlier would send an incomplete code.
 */
const otpRead = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => document.querySelector<HTMLInputElement>('.open #otpbox')?.value === '123456')

test('on the web a customer signs up by their details, and signs in with what they chose', async () => {
  const page = await open('RegByUserDtls', await openApp())
  // One day off the birth date that the bank holds, 05-Mar-1990, is enough to be refused; the form
  // stays open and is then filled in again correctly.
  await giveDetails(page, '06-Mar-1990')
  await read(page, /do not match/)
  await giveDetails(page)
  await page.waitForSelector('.question-box >> text=first school')
  await page.fill('#user_question_answer', '   ')
  await go(page, 'dbtCardDtls_Security')
  await isRefused(page, /Please enter your answer\./)
  const answered = '#user_question_answer'
  await answer(page, answered)
  assert.match(await page.innerText('#txtMailMobile:visible'), /registered mobile number/)
  // The first step back leads from the OTP page to the summary of the answers, which has no field
  // to compare, so it is taken apart from goBack.
  await page.getByRole('button', { name: 'Back' }).first().click()
  await page.waitForSelector('text=Please check your answers')
  await goBack(page, [answered, 'Tiger'], [answered, 'Udupi'], [answered, 'Greenfield'], ['#user_mobile', mobile])
  // On the way forward the answers are still there and only need confirming. The three questions
  // share one field, so the question number is awaited first; otherwise the value of the previous
  // question could be read.
  await go(page, 'dbtCardDtls')
  await page.waitForSelector(`${answered}:visible`)
  for (const [at, words] of ['Greenfield', 'Udupi', 'Tiger'].entries()) {
    await page.waitForSelector(`#user_question_number:text("${at + 1}")`)
    assert.equal(await page.inputValue(answered), words)
    await go(page, 'dbtCardDtls_Security')
  }
  await go(page, 'userReg_secconf')
  await page.waitForSelector('#txtMailMobile:visible')
  await giveOtp(page, '654321')
  await read(page, /OTP/)
  await giveOtp(page, '123456')

  await go(page, 'dbtCardDtls_password')
  assert.deepEqual(await refusedFields(page), ['user_userName', 'user_pass', 'user_retypepass'])
  const passwords = ['#user_pass', '#user_retypepass']
  // The user name belongs to somebody else and is refused even with a good password. After that
  // the name is right and the password monsoonrain has neither digit nor special character, so
  // each refusal has a single cause.
  await page.fill('#user_userName', 'resident')
  await choose(page, passwords, ' Monsoon@24')
  await isRefused(page, /is taken/)
  await page.fill('#user_userName', ' sanjay90 ')
  await choose(page, passwords, 'monsoonrain')
  await read(page, /a digit and a special character/)
  await choose(page, passwords, ' Monsoon@24')
  await go(page, 'dbtCardDtls_success')

  // The date typed as 05-Mar-1990 travels in ISO form.
  const dob = '1990-03-05'
  await assertSent('ValidateUserESB', {
    ...customerQuery({ ucic, mobile, dob, email: '' }),
    getPreventiveReq: {
      prevention: { ...client, deviceid: await page.evaluate(() => morvane.plugin.deviceId()), ucicId: ucic, mobile },
      interfaceId: 'ValidateUserESB',
      sysDate: 0,
      appId: 0,
    },
  })
  // On the web there is no device, so the customer ID stands in for both userId and deviceID. The
  // e-mail address was never typed here; it comes from the customer's record at the bank.
  await assertSent('SignUpValidation', {
    debitCardRequest: {},
    custDetails: customerQuery({ ucic }),
    regType: 'P',
    reqType: 'S',
    ucic,
    HashKey: '',
    mobile,
    email: 'unregistered@example.in',
    dob,
    userId: ucic,
    deviceID: ucic,
    SecretQuestion: '***',
  })
  await assertSent('UserCreation', {
    morvaneCreateUserRequest: userRecord('sanjay90'),
    refNo: 0,
    channel: 'P',
    getPreventiveReq: {
      prevention: { ...client, ucicId: ucic, mobile, userid: 'sanjay90', maskCardNo: '', Eventid: 0 },
    },
  })
  // Neither the password nor an answer may appear in readable form in any request the sandbox has
  // received, while the bank must still have stored three answers under the question numbers 1, 2
  // and 3.
  assert.doesNotMatch(JSON.stringify(await sandbox('requests')), /Monsoon|Udupi/)
  assert.equal((await atBank('unregistered')).securityAnswers.map(({ question }) => question).join(), '1,2,3')

  await page.waitForSelector('#username')
  await allAnswered(page)
  // The password is typed with the same leading blank as at sign-up, so this fails if the two
  // pages treat blanks differently.
  await signInOnWeb(page, 'sanjay90', ' Monsoon@24')
  await landed(page)
})

// Hands the last step of the sign-up to the shared check for a lost answer: reach stops with
// everything filled in and returns the button that sends UserCreation, without pressing it.
answerLost({
  order: 'a sign-up',
  reach: async () => {
    const page = await open('RegByUserDtls', await openApp())
    await giveDetails(page)
    await answer(page, '#user_question_answer')
    await giveOtp(page, '123456')
    await page.fill('#user_userName', 'sanjay90')
    for (const field of ['#user_pass', '#user_retypepass']) await page.fill(field, 'Monsoon@24')
    return page.locator('#dbtCardDtls_password_button_row_navbar_ul button').first()
  },
  carriedBy: 'UserCreation',
  // A password at the bank is the trace of a completed sign-up, so this yields 0 before and 1
  // after it.
  timesDone: async () => Number((await atBank('unregistered')).password !== ''),
  says: /may already be signed up/,
  leaves: true,
})

test('on another’s phone the customer is asked first; a step that failed is repeated alone', async () => {
  // The phone starts out as that of another customer with the fingerprint switched on, which is
  // why the new customer is warned before taking it over.
  const page = await openKeypad('single')
  await switchFingerprintOn(page)
  await open('RegByUserDtls', page)
  await giveDetails(page)
  await answer(page, '#user_question_answer')
  await otpRead(page)
  // The OTP is accepted but the binding check that follows is lost. The next press must repeat
  // that check alone, since the OTP has been used already.
  await sandbox('next', { interface: 'SimRegisterCheck', drop: true })
  await go(page, 'dbtCardDtls_otp')
  await read(page, /./)
  await go(page, 'userReg_secconf')
  await read(page, /Another customer uses the app/)

  const mpins = ['#user_new_mpin', '#user_re_mpin']
  await choose(page, mpins, '1234')
  await isRefused(page, /easy to guess/)
  await choose(page, mpins, '13')
  await isRefused(page, /four digits/)
  // Here the user has been created and only the registration of the phone is lost. Pressing the
  // button again must not send a second UserCreation.
  await sandbox('next', { interface: 'SimInfoInsertion', drop: true })
  await choose(page, mpins, '1357')
  await read(page, /not registered yet/)
  await go(page, 'dbtCardDtls_password')
  await go(page, 'dbtCardDtls_success')

  const once = ['SignUpValidation', 'ConsumerValNProcess', 'UserCreation', 'MFILoginChkReq']
  await page.waitForSelector('#scr_UIUX_LOGIN_main')
  await allAnswered(page)
  // Four names and four requests in all: despite the two dropped answers, none of these steps was
  // repeated.
  assert.equal((await sent(...once)).length, once.length)
  const deviceid = 'device-single'
  await assertSent('SimRegisterCheck', { custId: ucic, deviceId: deviceid, mobNo: mobile, level: 'Initial' })
  await assertSent('SimInfoInsertion', { custId: ucic, deviceId: deviceid, MobNo: mobile, level: 'Initial' })
  await assertSent('UserCreation', {
    morvaneCreateUserRequest: userRecord(deviceid),
    refNo: 0,
    channel: 'P',
    getPreventiveReq: {
      prevention: { ipAddress: 0, deviceid, ucicId: ucic, mobile, maskCardNo: '', Eventid: 0 },
      interfaceId: 'ValidateUserESB',
      appId: 0,
    },
    inserSIMData: { SIMID: '' },
  })
  // The fingerprint of the previous customer must no longer open the app. The new MPIN does, and
  // the context then holds the new customer's ID.
  await page.waitForSelector(`${finger}.fptdisable`)
  await press(page, '1357')
  await landed(page)
  assert.equal(await page.evaluate(() => gCustomerContext.customerno), ucic)
})

test('a card signs up its own holder alone, and a lost answer leads to the sign-in', async () => {
  const page = await open('RegByDebitCardDtls', await openKeypad('unregistered'))
  await page.click('text=Forgot your customer ID? >> nth=0')
  // The customer ID is looked up by mobile number and birth date. The wrong date comes first, to
  // show that the number alone does not bring the message.
  await page.fill('#Mobile_Number', `+${mobile}`)
  await page.fill('#datepicker_popup', '06-Mar-1990')
  const search = '#customerid_popup_row_main_div .actions button >> nth=0'
  await page.click(search)
  await read(page, /no customer with this mobile number/)
  await page.fill('#datepicker_popup', '05-Mar-1990')
  await page.click(search)
  await read(page, /sent your customer ID/)

  await giveCard(page, ucic, '123')
  await isRefused(page, /4 digits/)
  assert.deepEqual(await sent('validateCMSPin'), [], 'a PIN that is cut short costs no try')
  // A customer ID that is not the card holder's is refused and the PIN box is emptied, so giveCard
  // has to type the PIN again for the next try.
  await giveCard(page, '70010000')
  await read(page, /does not belong/)
  assert.equal(await page.inputValue('#debitCardDetails__debitPin'), '')
  await giveCard(page, ucic)
  await answer(page, '#question_answer')
  await otpRead(page)
  await go(page, 'dbtCardDtls_otp')
  // The answer is lost after the order has left, so the app cannot know whether the user exists.
  // It says so and goes to the sign-in page instead of offering another try.
  await sandbox('next', { interface: 'UserCreation', drop: true })
  await choose(page, ['#debitcard_newmpin', '#debitcard_rempin'], '1357')
  await read(page, /may already be signed up/)
  await page.waitForSelector('#scr_UIUX_LOGIN_main')

  const deviceId = 'device-unregistered'
  // Sign-up by card sends regType D in place of P. Mobile number, e-mail address and birth date
  // stay empty because this form does not ask for them, and the device ID takes the place that the
  // customer ID has on the web.
  await assertSent('SignUpValidation', {
    custDetails: customerQuery({ ucic }),
    debitCardRequest: { manageCMSPinRequest: { msgHdr: 0, msgBdy: { cardNb, crntPnBlck: '***' } } },
    regType: 'D',
    reqType: 'S',
    ucic,
    mobile: '',
    email: '',
    dob: '',
    HashKey: 'SandboxHash',
    userId: deviceId,
    deviceID: deviceId,
    SecretQuestion: '***',
  })
  const SimId = '89910000000000000011'
  await assertSent('SimRegisterCheck', { custId: ucic, deviceId, mobNo: '', SimId, level: 'Initial' })
})

test('nobody waits for a late profile, and who has signed up before is sent to the sign-in', async () => {
  // A password makes this customer one who has signed up before. The stored number 6591234567 must
  // match the typed 0065 9123 4567, that is, without the leading zeros and the blanks.
  await sandbox('change', { user: 'unregistered', password: 'Sandbox@123', mobile: '6591234567' })
  const page = await open('RegByUserDtls', await openApp())
  // Both answers are held before the details are sent. The first question is answered while the
  // list of questions is still outstanding, and the profile is released only after the last
  // answer, so a page that waited for either would hang here.
  const release = await holdAnswer('CovidGetOrvixDetails')
  const questionsCome = await holdAnswer('LOVQueryDetail')
  await giveDetails(page, undefined, '0065 9123 4567')
  await page.fill('#user_question_answer', 'Greenfield')
  await go(page, 'dbtCardDtls_Security')
  await questionsCome()
  await page.waitForSelector('#user_question_number:text("2")')
  await goBack(page, ['#user_question_answer', 'Greenfield'])
  await answer(page, '#user_question_answer')
  await release()
  await read(page, /signed up before/)
  await page.waitForSelector('#scr_UIUX_LOGIN_main')
})

test('an iPhone tells no SIM card; a second OTP opens no second panel, and its reference is the proof', async () => {
  const page = await open('RegByDebitCardDtls', await openKeypad('unregistered', '&os=ios'))
  await giveCard(page, ucic)
  await answer(page, '#question_answer')
  await page.waitForSelector('.open #otpbox')
  // Sets the countdown to zero, so that a new OTP can be asked for without waiting for the time to
  // pass.
  await page.evaluate(() => morvane.app.startTimerSeconds('seconds', 0))
  await page.click('#regenerate')
  await page
    .getByText(/new OTP/)
    .first()
    .waitFor()
  await page.fill('#otpbox', '123456')
  await go(page, 'dbtCardDtls_otp')
  // This refusal is told on the page and keeps it open, so the same MPIN can be sent again; the
  // second order goes through with the OTP already given.
  await sandbox('next', { interface: 'UserCreation', errors: [{ errorCode: 'MRV-DM-035' }] })
  await choose(page, ['#debitcard_newmpin', '#debitcard_rempin'], '1357')
  await read(page, /already registered/)
  await choose(page, ['#debitcard_newmpin', '#debitcard_rempin'], '1357')
  await go(page, 'dbtCardDtls_success')
  await press(page, '1357')
  await landed(page)
  // Compared as text, this also proves that SimId is left out altogether, where the other phone
  // sends one.
  await assertSent('SimRegisterCheck', { custId: ucic, deviceId: 'device-unregistered', mobNo: '', level: 'Initial' })
  assert.deepEqual(await sent('MFILoginChkReq'), [], 'a card tells nothing of the customer’s channels')
})

test('no user is created before the OTP and the binding check, and the next visitor finds nothing', async () => {
  const page = await open('RegByUserDtls', await openKeypad('unregistered'))
  // A snapshot of what a sign-up leaves behind on the phone and in memory. It is taken before the
  // first entry and compared after the refused sign-up.
  const known = (): Promise<unknown[]> =>
    page.evaluate(() => [morvane.plugin.retrieve('USERID'), gCustomerContext.ucic, regSimSubid, isSimPresent])
  const before = await known()
  const createNow = async (): Promise<void> => {
    // Calls the creation directly, past the pages that normally lead to it. The code is a string
    // because it uses the ids of the fields as global names, which the browser provides but the
    // type checker does not know.
    await page.evaluate(`user_new_mpin.value = user_re_mpin.value = '1357'; morvane.app.creatUser()`)
    await allAnswered(page)
    assert.deepEqual(await sent('UserCreation'), [])
  }
  await giveDetails(page)
  await page.waitForSelector('.question-box >> text=first school')
  await createNow()
  await answer(page, '#user_question_answer')
  await otpRead(page)
  await sandbox('next', { interface: 'SimRegisterCheck', drop: true })
  await go(page, 'dbtCardDtls_otp')
  await read(page, /./)
  // Now the OTP has been accepted, but the binding check has had no answer; that must still hold
  // back the creation.
  await createNow()

  // A phone that is registered already ends the sign-up. The form is waited for until it has left
  // the document, since the values are compared after that clean-up.
  await sandbox('next', { interface: 'SimRegisterCheck', errors: [{ errorCode: 'REG_EXIST' }] })
  await go(page, 'userReg_secconf')
  await read(page, /on this phone before/)
  await page.waitForSelector('#scr_UIUX_RegByUserDtls_main', { state: 'detached' })
  assert.deepEqual(await known(), before)
})

/**
 * The expected user record, in the exact order of its members because assertSent compares text.
 * Only userId differs between the ways in: the chosen name on the web, the device ID on the phone.
 */
const userRecord = (userId: string): object => ({
  smsRequired: 'N',
  smsRequiredPhone1: 'N',
  smsRequiredPhone2: 'N',
  ussdRequired: 'N',
  profilePic: '',
  appId: 0,
  Devices: [{ deviceName: '', status: 'ACTIVE', deviceId: 'test' }],
  phone2: '',
  extIdentifier: 'ucic',
  email1: 'emlid',
  password: '***',
  phone1: 'mbnb',
  email2: '',
  addr1: '',
  addr2: '',
  addr3: '',
  addr4: '',
  addInfo1: '',
  addInfo2: '',
  addInfo3: '',
  addInfo4: '',
  addInfo5: '',
  roles: [],
  userId,
  userStatus: { loginTime: '', loginStatus: '', userLocked: '' },
  userName: 'user_name',
  language: 'en',
  secondarySmsRequired: '',
})
