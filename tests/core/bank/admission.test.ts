/*
 * Checks by hand-made requests what the bank lets through, without the app's screens in between.
 * The open page serves as a toolbox: it encodes passwords and PINs, builds message headers and
 * knows the list names. Tests open sessions with `signIn` or `signInByPhone`, ask with `post`,
 * complete a sign-off with `typeOtp`, and mostly judge the reply by `codeOf`, where `undefined`
 * means that no error came back. They share one bank and one clock that moves forward, so changes
 * to records are undone with `sandbox('reset')`, and order matters within a test.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { Message } from '../../../bank/bank'
import type { ReplyEnvelope } from '../../../bank/wire'
import { address, atBank, openApp, sandbox, speakInOtherWords } from '../../app'

await speakInOtherWords(false)

const page = await openApp()
const pin = await page.evaluate(() => morvane.app.getPass('Sandbox@123'))
/**
 * `buildMsgHeader` fills the object it is given, so the header is read from that object and not
 * from a return value.
 */
const msgHdr = await page.evaluate(() => {
  const message = { msgHdr: {} }
  morvane.app.buildMsgHeader(message as never)
  return message.msgHdr
})
const lists = await page.evaluate(() => Object.keys(morvane.data.lovs))
const { all, beforeSignIn, untilOtp } =
  await sandbox<Record<'all' | 'beforeSignIn' | 'untilOtp', string[]>>('interfaces')

/** Asks the bank by hand, as anybody can who knows its address. */
async function send(
  interfaceId: string,
  morvaneBody: object,
  sessionId = '',
  headers: Readonly<Record<string, string>> = {},
): Promise<Response> {
  // A fresh nonce is fetched for every request. The `userId` and `deviceId` sent with it stay
  // those of `resident` even when the session is somebody else's, so the answers tested here have
  // to depend on the session.
  const { serverNonce } = (await (await fetch(`${address}/bank/nonce`)).json()) as { serverNonce: string }
  const morvaneHeader = { interfaceId, sessionId, userId: 'resident', deviceId: 'device-resident' }
  return fetch(`${address}/bank`, {
    method: 'POST',
    headers: { 'x-server-nonce': serverNonce, ...headers },
    body: JSON.stringify({ morvaneHeader, morvaneBody }),
  })
}
const post = async (...request: Parameters<typeof send>): Promise<ReplyEnvelope> =>
  (await (await send(...request)).json()) as ReplyEnvelope
/** The bank's clock is that of this process. */
const { now } = Date
/**
 * Moves `Date.now` alone; `new Date()` keeps the real time. The offset only grows, and a reset of
 * the sandbox does not take it back.
 */
let passed = 0
Date.now = () => now() + passed
const letPass = (minutes: number): void => void (passed += minutes * 60_000)
const codeOf = ({ morvaneErrors }: ReplyEnvelope): string | undefined => morvaneErrors?.[0]?.errorCode
const ended = 'MRV-SMS-EX-003'

const login = (loginRequest: object, RequestJson = {}): Promise<ReplyEnvelope> =>
  post('morvaneAuthenticationRequest', { loginRequest, RequestJson })
/**
 * Does not check that the sign-in succeeded. For `stepup` the id it returns belongs to a session
 * that still lacks its OTP.
 */
async function signIn(userId: string): Promise<string> {
  const { random_key } = (await post('LoginCaptcha', {})).morvaneBody as { random_key: string }
  const { morvaneHeader } = await login({ userId, pin }, { random_key, captcha_user_input: 'halvern' })
  return morvaneHeader.sessionId
}

/**
 * Looks for the reference in the reply as text, so it works wherever an interface puts it. If
 * there is none, `RefNo` is undefined and drops out of the JSON. What is given as `beside` stands
 * next to the validation in the same body.
 */
async function typeOtp(reply: ReplyEnvelope, sessionId: string, beside = {}): Promise<ReplyEnvelope> {
  const RefNo = /"RefNo":"(\d+)"/.exec(JSON.stringify(reply))?.[1]
  return post('ConsumerValNProcess', { validateNProcessRequest: { RefNo, otp: '123456' }, ...beside }, sessionId)
}

test('nobody learns or orders anything before the sign-in, nor with half of one', async () => {
  // Lists share one interface, so they are told apart by `lovid`; that name is what gets compared
  // with the open ones.
  const questions = [
    ...all.map((name) => [name, name, {}] as const),
    ...lists.map((lovid) => [lovid, 'LOVQueryDetail', { morvaneLOVReqRequest: { lovid } }] as const),
  ]
  const half = await signIn('stepup')
  for (const [session, open] of [
    ['', beforeSignIn],
    [half, [...beforeSignIn, ...untilOtp]],
  ] as const) {
    const closed = questions.filter(([name]) => !open.includes(name))
    const codes = await Promise.all(
      closed.map(async ([name, id, body]) => [name, codeOf(await post(id, body, session))]),
    )
    // Guards against passing on nothing: with an empty set of names the comparison below would
    // succeed as well.
    assert.ok(codes.length > 200)
    // Keeps the name with the code, so that a failure shows which interface answered.
    assert.deepEqual(
      codes.filter(([, code]) => code !== ended),
      [],
    )
  }
  // The name of an open list opens no interface.
  assert.equal(codeOf(await post('CustViewDashboard', { morvaneLOVReqRequest: { lovid: 'getprodlov' } })), ended)

  // The OTP completes the session under the id it already had; the same `half` opens the dashboard
  // on the next line.
  assert.equal(codeOf(await typeOtp(await post('AdaptiveOTP', { GenOTP: {} }, half), half)), undefined)
  assert.equal(codeOf(await post('CustViewDashboard', {}, half)), undefined)
})

test('a step-up check that is given up ends the session, and a session that has ended can sign out', async () => {
  const half = await signIn('stepup')
  // The OTP is asked for before the check is given up and typed afterwards. A right code that
  // comes too late must not revive the session.
  const asked = await post('AdaptiveOTP', { GenOTP: {} }, half)
  await post('AdaptiveLoginreupdate', {}, half)
  await typeOtp(asked, half)
  assert.equal(codeOf(await post('CustViewDashboard', {}, half)), ended)

  const whole = await signIn('resident')
  await sandbox('expire')
  assert.equal(codeOf(await post('CustViewDashboard', {}, whole)), ended)
  // Signing out must succeed here, or someone whose session ran out would be stuck with an error.
  assert.equal(codeOf(await post('morvaneLogoutRequest', {}, whole)), undefined)
})

test('a name opens no session: a password wants its picture, and a face the phone of its owner', async () => {
  const { number } = await atBank('face')
  const picture = { base64String: 'a face' }
  // The rows differ by one thing at a time. A password without the picture fails whatever device
  // it claims to come from, a face fails for the bare user id, and `device-face` gets in only once
  // a picture is there.
  const requests: [request: object, code: string | undefined][] = [
    [{ userId: 'face', pin, deviceType: 'WEBCONTAINER' }, 'BANK-CAPTCHA'],
    [{ userId: 'face', pin, deviceType: 'ANDROID' }, 'BANK-CAPTCHA'],
    [{ userId: 'face', loginMode: 'FACEID' }, 'USR_NOT_REG'],
    [{ userId: number, loginMode: 'FACEID' }, 'USR_NOT_REG'],
    [{ userId: 'device-unregistered', loginMode: 'FACEID' }, 'USR_NOT_REG'],
    [{ userId: 'face', loginMode: 'FRS', frs: picture }, 'USR_NOT_REG'],
    [{ userId: 'device-face', loginMode: 'FRS' }, 'BANK-FACE'],
    [{ userId: 'device-face', loginMode: 'FRS', frs: picture }, undefined],
  ]
  for (const [request, code] of requests) assert.equal(codeOf(await login(request)), code, JSON.stringify(request))
})

const trialOrder = { valInterface: 'TrialOrder', RequestJson: { note: '' } }
const signInByPhone = async (userId: string): Promise<string> =>
  (await login({ userId: `device-${userId}`, loginMode: 'FACEID' })).morvaneHeader.sessionId

test('MPIN and face sign off on the phone alone: a password that was spied out moves no money', async () => {
  const mPin = await page.evaluate(() => morvane.app.getPass('2580'))
  // The same person with the same proofs in two sessions, so the way of signing in is the only
  // thing that can explain the different answers.
  const [onWeb, onPhone] = [await signIn('face'), await signInByPhone('face')]
  for (const [check, proof] of [
    ['validateMpinFRS', { authMode: 'MPIN', mPin }],
    ['validateMpinFRS', { authMode: 'FRS', base64String: 'a face' }],
    ['validateMpinFaceId', { authMode: 'FACEID' }],
  ] as const) {
    assert.equal(codeOf(await post(check, { ...proof, ...trialOrder }, onWeb)), 'VAL-FAIL-FRS-Score', proof.authMode)
    assert.equal(codeOf(await post(check, { ...proof, ...trialOrder }, onPhone)), undefined, proof.authMode)
  }
})

test('a session ends when nobody uses it, and all others with a new password', async () => {
  await sandbox('reset')
  // The second session belongs to the user who changes the password, the third to somebody else.
  // Only the second may end; the first made the change and stays.
  const sessions = [await signIn('resident'), await signIn('resident'), await signIn('single')]
  const ask = async (): Promise<unknown[]> =>
    Promise.all(sessions.map(async (id) => codeOf(await post('CustViewDashboard', {}, id))))
  const newPassword = await page.evaluate(() => morvane.app.getPass('Sandbox@124'))
  await post('morvaneChangePassword', { changePasswordRequest: { userId: 'resident', pin, newPassword } }, sessions[0])
  assert.deepEqual(await ask(), [undefined, ended, undefined])

  // Asking counts as use. After 65 and another 65 minutes the sessions still answer, though 130
  // have passed in all, because the question in between renewed them; 71 minutes without one end
  // them.
  for (const [minutes, answer] of [
    [65, undefined],
    [65, undefined],
    [71, ended],
  ] as const) {
    letPass(minutes)
    assert.deepEqual(await ask(), [answer, ended, answer])
  }
  // Later tests sign in as `resident` with the first password, so the new one must not outlast
  // this test.
  await sandbox('reset')
})

test('an expired password is changed by whoever has just signed in with it, once and within ten minutes', async () => {
  const newPassword = await page.evaluate(() => morvane.app.getPass('Sandbox@124'))
  const change = async (session: string, current = pin): Promise<string | undefined> => {
    const changePasswordRequest = { userId: 'expired', pin: current, newPassword }
    return codeOf(await post('morvaneChangePassword', { changePasswordRequest }, session))
  }
  const [late, session] = [await signIn('expired'), await signIn('expired')]
  // The session is good for the change of password and not for the dashboard.
  assert.equal(codeOf(await post('CustViewDashboard', {}, session)), ended)
  // The elements are awaited from left to right, and that order carries the test: no session, then
  // the one permitted change, then a second attempt in the same session.
  assert.deepEqual([await change(''), await change(session), await change(session)], [ended, undefined, ended])
  await sandbox('reset')
  // Signed in after the reset and not yet used for a change, so the eleven minutes alone explain
  // why it is refused.
  const other = await signIn('expired')
  letPass(11)
  assert.deepEqual([await change(late), await change(other)], [ended, ended])

  const byFace = (await login({ userId: 'device-expired', loginMode: 'FACEID' })).morvaneHeader.sessionId
  const codes: unknown[] = []
  // One after the other, because the bank counts the tries: three wrong guesses get the ordinary
  // refusal, the fourth gets `BANK-TRIES`.
  for (const guess of ['1111', '2222', '3333', '2580']) codes.push(await change(byFace, guess))
  assert.deepEqual(codes, ['MRV-DM-033', 'MRV-DM-033', 'MRV-DM-033', 'BANK-TRIES'])
})

test('before the sign-in nobody is named, and details are guessed ten times at most', async () => {
  const lead = { getDigiLeadSummaryReq: { msgBdy: { leadSummaryReq: { ldId: '5100101' } } } }
  assert.doesNotMatch(JSON.stringify(await post('GetDigiLeadSummary', lead)), /Deepa|Nambiar/)
  const { number: ucic, mobile, born } = await atBank('single')
  const dob = format(born, 'yyyy-MM-dd')
  const ask = (guess: string): Promise<ReplyEnvelope> =>
    post('ForgotPasswordValidation', { ForgotPassword: { ucic, userid: '~', mobile: guess, dob } })
  assert.deepEqual((await ask(mobile)).morvaneBody, { status: true })
  // The right answer before the loop uses up no try, since ten wrong ones still get a plain
  // `false`. After them even the right number is turned away, so the refusal gives no hint, until
  // eleven minutes have passed.
  for (let at = 0; at < 10; at += 1) assert.deepEqual((await ask(`91980000000${at}`)).morvaneBody, { status: false })
  assert.equal(codeOf(await ask(mobile)), 'BANK-TRIES')
  letPass(11)
  assert.deepEqual((await ask(mobile)).morvaneBody, { status: true })
})

test('an answer is given again to its session alone, and to nobody who only knows the id of the request', async () => {
  const session = await signIn('resident')
  const again = { 'x-request-id': 'known' }
  const order = ['TrialUnsigned', { note: '' }] as const
  const first = await post(...order, session, again)
  assert.deepEqual(await post(...order, session, again), first)
  // Neither a request without a session nor one from another customer may receive the stored
  // answer, although the request id and the order are the same.
  for (const other of ['', await signIn('single')])
    assert.notDeepEqual((await post(...order, other, again)).morvaneBody, first.morvaneBody)

  const request = { loginRequest: { userId: 'device-face', loginMode: 'FACEID' } }
  const opened = await post('morvaneAuthenticationRequest', request, 'none', again)
  assert.deepEqual(await post('morvaneAuthenticationRequest', request, 'none', again), opened)
  // The id and the session `none` match the sign-in above, but the interface differs. The reply
  // must not carry the session that was opened there.
  assert.equal((await post('preLoginParams', {}, 'none', again)).morvaneHeader.sessionId, 'none')
})

test('an OTP carries out one order at most, and none that is held for its own', async () => {
  await sandbox('reset')
  const session = await signIn('resident')
  const carriedOut = async (): Promise<number> => (await sandbox<BankRecords>('look', {})).trialOrders
  const note = { note: '' }
  // Two kinds of OTP: `way` names an interface whose order comes along when the code is typed,
  // while `held` already has its order waiting at the bank.
  const way = await post('GenOTP', { GenOTP: { opens: 'TrialUnsigned' } }, session)
  const held = await post('TrialOrder', { GenOTP: {}, RequestJson: note }, session)
  // Two orders beside `way`, or one beside `held`, make one too many. The bank refuses the whole
  // message instead of choosing one.
  for (const [asked, beside] of [
    [way, { trialBeside: note, createcaseReq: note }],
    [held, { trialBeside: note }],
  ] as const)
    assert.equal(codeOf(await typeOtp(asked, session, beside)), 'BANK-MALFORMED')
  assert.equal(await carriedOut(), 0)
  // An OTP that was asked for without naming an order carries out none, whichever key the order is
  // put under afterwards.
  for (const unnamed of [{ TrialOrder: note }, { trialBeside: note }])
    await typeOtp(await post('GenOTP', { GenOTP: {} }, session), session, unnamed)
  assert.equal(await carriedOut(), 0)
  // Both OTPs still work, so the malformed attempts did not use them up. One order each brings the
  // count from 0 to 2.
  await typeOtp(way, session, { trialBeside: note })
  await typeOtp(held, session)
  assert.equal(await carriedOut(), 2)
})

test('before the sign-in a customer id brings no contact details, only the proof that both are known', async () => {
  const { number: ucic, mobile, email, born } = await atBank()
  const dob = format(born, 'yyyy-MM-dd')
  // Tells whether any of the three details appears in the answer. The flag inside is expected
  // every time, so a bare customer id is confirmed without revealing more.
  const known = async (details: object): Promise<boolean> => {
    const request = { msgBdy: { customerDetailsReq: [{ ucic, ...details }] }, msgHdr }
    const answer = JSON.stringify(await post('ValidateUserESB', { getDigiCustomerDetailsRequest: request }))
    assert.match(answer, /"inBnkngFlg":"true"/)
    return [mobile, email, dob].some((detail) => answer.includes(detail))
  }
  // One right detail is not enough, nor is a right mobile with a wrong date of birth; only the
  // last pair brings the details.
  const answers = [{}, { mobile }, { dob }, { mobile, dob: '1990-01-01' }, { mobile, dob }].map(known)
  assert.deepEqual(await Promise.all(answers), [false, false, false, false, true])
  assert.match(JSON.stringify(await post('SignUpValidation', { ucic, regType: 'neither' })), /No customer has these/)
})

test('whoever has no MPIN yet signs nothing off with an empty one', async () => {
  // Opened by phone because a web session refuses an MPIN anyway, with another code, and would
  // hide the reason tested here.
  const session = await signInByPhone('resident')
  await sandbox('change', { user: 'resident', mpin: '' })
  const mPin = await page.evaluate(() => morvane.app.getPass(''))
  const proof = { authMode: 'MPIN', mPin, ...trialOrder }
  assert.equal(codeOf(await post('validateMpinFRS', proof, session)), 'VAL-FAIL-MPIN')
  await sandbox('reset')
})

test('the cookie for documents names nobody, and goes with its session', async () => {
  const session = await signIn('resident')
  // Without the header this gives an empty string, so a missing cookie fails the match with a
  // readable message.
  const cookieFor = async (name: string, headers = {}): Promise<string> =>
    (await send(name, {}, session, headers)).headers.get('set-cookie') ?? ''
  // The `https` origin accompanies the expected `Secure` in the cookie.
  const cookie = await cookieFor('CustViewDashboard', { origin: 'https://netbanking.example' })
  assert.match(cookie, /^documents-[\da-f]{8}=.+; HttpOnly; SameSite=Strict; Secure$/)
  // Only the name and value go back to the bank, as a browser would send them; the attributes
  // after the first semicolon stay behind.
  const [kept] = cookie.split(';')
  assert.match(await cookieFor('morvaneLogoutRequest', { cookie: kept }), /^documents-[\da-f]{8}=; Max-Age=0/)
})

const limits = (accountNo: string, modifiedBy: string): object => ({
  ctlTxnTypeUserLimit: {
    accountNo,
    txnType: 'NEFT',
    txnMinLimit: '1',
    txnMaxLimit: '5000',
    txnMaxLimitPerDay: '5000',
    modifiedBy,
  },
})

test('the PIN of a card opens the change of the e-mail address alone', async () => {
  await sandbox('reset')
  const { accounts, number, cards } = await atBank()
  const card = cards.find(({ status }) => status === 'active')!
  const session = await signIn('resident')
  const crntPnBlck = await page.evaluate(
    (of) => String(morvane.app.cardPinBlk(4, '1234', of)).toUpperCase(),
    card.number,
  )
  const msgBdy = { cardNb: card.number, expDt: card.expiry.replace('/', ''), crntPnBlck }
  const proven = await post('CovidValidatePin', { manageCMSPinRequest: { msgHdr, msgBdy } }, session)
  // Makes sure that the PIN was accepted. Otherwise the refusal below could come from a failed
  // proof and would say nothing about its reach.
  assert.match(JSON.stringify(proven), /"OK"/)
  assert.equal(codeOf(await post('CtlimitCreate', limits(accounts[0]!.id, number), session)), 'BANK-UNSIGNED')
})

test('an OTP goes to what the bank has on record, and opens what it was asked for alone', async () => {
  await sandbox('reset')
  const { accounts, number, mobile, email } = await atBank()
  const session = await signIn('resident')
  const order = limits(accounts[0]!.id, number)
  // Lists the recipients of every message since the reset, which is why the later check skips the
  // first two.
  const sentTo = async (): Promise<string[]> => (await sandbox<Message[]>('messages')).map(({ to }) => to)

  // Contact details that come with an order must not redirect its OTP; it goes to the mobile and
  // the e-mail address on record.
  const stranger = { newMobileNo: '919899999999', newEmailID: 'stranger@example.com', mobile: '919899999999' }
  await post('TrialOrder', { GenOTP: stranger, RequestJson: { note: '' } }, session)
  assert.deepEqual(await sentTo(), [mobile, email])

  const newEmailID = 'stranger@example.com'
  // Here the new address itself receives the OTP. Typing it must not sign off a limit as well.
  await typeOtp(await post('GenOTP', { GenOTP: { newEmailID } }, session), session)
  assert.deepEqual((await sentTo()).slice(2), [newEmailID])
  assert.equal(codeOf(await post('CtlimitCreate', order, session)), 'BANK-UNSIGNED')

  const other = await signIn('resident')
  await typeOtp(await post('GenOTP', { GenOTP: { opens: 'CtlimitCreate' } }, session), session)
  // The sign-off belongs to the session that typed the OTP; a second session of the same customer
  // gains nothing.
  assert.equal(codeOf(await post('CtlimitCreate', order, other)), 'BANK-UNSIGNED')
  const amendStandingInstructionIFTReq = { msgHdr, msgBdy: { amendStdInstrReq: {} } }
  // These refusals must also leave the sign-off unspent, because the limit below still needs it.
  for (const [name, another] of [
    ['closeDigiRDAccount', {}],
    ['StandingInstructions', { amendStandingInstructionIFTReq }],
    ['CreateMbSr', {}],
  ] as const)
    assert.equal(codeOf(await post(name, another, session)), 'BANK-UNSIGNED', name)
  // Sent together, so both may arrive before either is finished. Exactly one may succeed, and the
  // sets are compared because which one it is does not matter.
  const codes = (await Promise.all([session, session].map((id) => post('CtlimitCreate', order, id)))).map(codeOf)
  assert.deepEqual(new Set(codes), new Set(['BANK-UNSIGNED', undefined]), 'it serves one order')
  // A case records the order that the sign-off has served, and no other needs none.
  const asked = (ctgry: string, sbCtgry: string, sbSbCtgry: string): object => {
    const cstmFlds = { cstmFld: [{ nm: 'Account Number', vlu: accounts[0]!.id }] }
    const createcaseReq = [{ ctgry, sbCtgry, sbSbCtgry, sbjct: 'Draft', cstmFlds }]
    return { createDigiCaseRequest: { msgHdr, msgBdy: { createcaseReq } } }
  }
  for (const name of ['CreateMbSr', 'createDigiCase'])
    assert.equal(codeOf(await post(name, asked('6', '303', '895'), session)), 'BANK-UNSIGNED', name)
  // Goes through without another OTP, as the case that belongs to the limit just changed, while
  // the category above is refused under both names.
  assert.equal(codeOf(await post('createDigiCase', asked('1694', '1695', '1696'), session)), undefined)

  // Whoever needs another OTP gets one that opens the same way.
  const askForOtp = (RegenerateKey = 'Y'): Promise<ReplyEnvelope> =>
    post('GenOTP', { GenOTP: { opens: 'CreateMbSr' }, RegenerateKey }, session)
  await askForOtp('N')
  // The second round asks again after an OTP of the first was already accepted, and the new one
  // has to be accepted too.
  for (const reason of ['the first did not come', 'the answer to the second got lost'])
    assert.equal(codeOf(await typeOtp(await askForOtp(), session)), undefined, reason)
})
