import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Message } from '../../../bank/bank'
import type { ReplyEnvelope } from '../../../bank/wire'
import { address, atBank, openApp, sandbox, speakInOtherWords } from '../../app'

await speakInOtherWords(false)

const page = await openApp()
const pin = await page.evaluate(() => morvane.app.getPass('Sandbox@123'))
const lists = await page.evaluate(() => Object.keys(morvane.data.lovs))
const { all, beforeSignIn, untilOtp } =
  await sandbox<Record<'all' | 'beforeSignIn' | 'untilOtp', string[]>>('interfaces')

/** Asks the bank by hand, as anybody can who knows its address. */
async function post(interfaceId: string, morvaneBody: object, sessionId = ''): Promise<ReplyEnvelope> {
  const { serverNonce } = (await (await fetch(`${address}/bank/nonce`)).json()) as { serverNonce: string }
  const morvaneHeader = { interfaceId, sessionId, userId: 'resident', deviceId: 'device-resident' }
  const answer = await fetch(`${address}/bank`, {
    method: 'POST',
    headers: { 'x-server-nonce': serverNonce },
    body: JSON.stringify({ morvaneHeader, morvaneBody }),
  })
  return (await answer.json()) as ReplyEnvelope
}
const codeOf = ({ morvaneErrors }: ReplyEnvelope): string | undefined => morvaneErrors?.[0]?.errorCode
const ended = 'MRV-SMS-EX-003'

async function signIn(userId: string): Promise<string> {
  const { random_key } = (await post('LoginCaptcha', {})).morvaneBody as { random_key: string }
  const { morvaneHeader } = await post('morvaneAuthenticationRequest', {
    loginRequest: { userId, deviceType: 'WEBCONTAINER', pin },
    RequestJson: { random_key, captcha_user_input: 'halvern' },
  })
  return morvaneHeader.sessionId
}

async function typeOtp(reply: ReplyEnvelope, sessionId: string): Promise<ReplyEnvelope> {
  const RefNo = /"RefNo":"(\d+)"/.exec(JSON.stringify(reply))?.[1]
  return post('ConsumerValNProcess', { validateNProcessRequest: { RefNo, otp: '123456' } }, sessionId)
}

test('nobody learns or orders anything before the sign-in, nor with half of one', async () => {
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
    assert.ok(codes.length > 200)
    assert.deepEqual(
      codes.filter(([, code]) => code !== ended),
      [],
    )
  }
  // The name of an open list opens no interface.
  assert.equal(codeOf(await post('CustViewDashboard', { morvaneLOVReqRequest: { lovid: 'getprodlov' } })), ended)

  assert.equal(codeOf(await typeOtp(await post('AdaptiveOTP', { GenOTP: {} }, half), half)), undefined)
  assert.equal(codeOf(await post('CustViewDashboard', {}, half)), undefined)
})

test('a step-up check that is given up ends the session, and a session that has ended can sign out', async () => {
  const half = await signIn('stepup')
  const asked = await post('AdaptiveOTP', { GenOTP: {} }, half)
  await post('AdaptiveLoginreupdate', {}, half)
  await typeOtp(asked, half)
  assert.equal(codeOf(await post('CustViewDashboard', {}, half)), ended)

  const whole = await signIn('resident')
  await sandbox('expire')
  assert.equal(codeOf(await post('CustViewDashboard', {}, whole)), ended)
  assert.equal(codeOf(await post('morvaneLogoutRequest', {}, whole)), undefined)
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

test('an OTP goes to what the bank has on record; one for a new address opens the change to that address alone', async () => {
  await sandbox('reset')
  const { accounts, number, mobile, email } = await atBank()
  const session = await signIn('resident')
  const order = limits(accounts[0]!.id, number)
  const sentTo = async (): Promise<string[]> => (await sandbox<Message[]>('messages')).map(({ to }) => to)

  const stranger = { newMobileNo: '919899999999', newEmailID: 'stranger@example.com', mobile: '919899999999' }
  await post('TrialOrder', { GenOTP: stranger, RequestJson: { note: '' } }, session)
  assert.deepEqual(await sentTo(), [mobile, email])

  const newEmailID = 'stranger@example.com'
  await typeOtp(await post('GenOTP', { GenOTP: { newEmailID } }, session), session)
  assert.deepEqual((await sentTo()).slice(2), [newEmailID])
  assert.equal(codeOf(await post('CtlimitCreate', order, session)), 'BANK-UNSIGNED')

  const other = await signIn('resident')
  await typeOtp(await post('GenOTP', { GenOTP: {} }, session), session)
  assert.equal(codeOf(await post('CtlimitCreate', order, other)), 'BANK-UNSIGNED')
  const codes = (await Promise.all([session, session].map((id) => post('CtlimitCreate', order, id)))).map(codeOf)
  assert.deepEqual(new Set(codes), new Set(['BANK-UNSIGNED', undefined]), 'it serves one order')
})
