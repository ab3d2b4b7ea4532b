/*
 * Checks the verdicts on payees against a scripted bank. `bankAnswering` installs the globals that
 * the look-ups read, so each test calls it before its first look-up, and it keeps the requests for
 * counting or comparing. The branch look-up goes another way, through `morvane.lov`, which the
 * last test puts in itself.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { ServerCallback } from '#morvane'
import { ifscRules, payeeForms } from './forms'
import { blankPayee } from './payee'
import { PayeeVerdicts } from './verdicts'

/** A gateway that gives these replies in turn; nothing stands for a lost one. Hands back the requests. */
function bankAnswering(...replies: (object | undefined)[]): string[] {
  const asked: string[] = []
  const callServer = (name: string, _reply: string, _build: string, request: string, ...rest: unknown[]): void => {
    // Taken when the request is sent, so replies match requests in the order of asking. One
    // request too many finds the list empty and fails like a lost one.
    const reply = replies.shift()
    asked.push(request)
    setTimeout(() => (rest.at(-1) as ServerCallback)('', name, reply ? 'success' : 'servererror', [], reply as never))
  }
  const morvane = { server: { callServer }, data: {}, app: { buildMsgHeader: () => {} } }
  Object.assign(globalThis, { morvane, gOffline: false, gCustomerContext: { customerno: '7' } })
  return asked
}

test('an account is asked for once, but again after a failure', async () => {
  const known = {
    exServResp: { getCCAccountRelationshipRep: { msgHdr: { rslt: 'ok' } } },
    MADPAcValresp: { AccProdType: 'NRO' },
  }
  // The first request is lost; the second succeeds, but `{}` names no account, so it is refused
  // too. Neither may be kept.
  const asked = bankAnswering(undefined, {}, known)
  const verdicts = new PayeeVerdicts()
  const verdict = async (): Promise<unknown> => {
    const answer = await verdicts.sameBankAccount('1', payeeForms.quickWithin)
    return 'found' in answer ? answer.found : 'refused'
  }
  assert.equal(await verdict(), 'refused')
  assert.equal(await verdict(), 'refused')
  // Two calls at once share the third request, and the last one reads its kept answer. A fourth
  // request would find no reply and give 'refused'.
  assert.deepEqual([...(await Promise.all([verdict(), verdict()])), await verdict()], ['NRO', 'NRO', 'NRO'])
  assert.equal(asked.length, 3)
})

test('a quick transfer goes on only when the bank says that the account is no payee', async () => {
  const asked = bankAnswering({ status: false }, { status: true }, undefined)
  const payee = { ...blankPayee('other'), account: '1', ifsc: 'I' }
  const refusal = async (): Promise<string | undefined> => {
    // The text wins over the code, since a 'true' reply carries both.
    const found = await new PayeeVerdicts().alreadyRegistered(payee, payeeForms.quickOther)
    return found?.text ?? found?.code
  }
  assert.deepEqual([await refusal(), await refusal(), await refusal()], [undefined, 'POPMSG_ID_79', 'BA_COM_ERROR'])
  assert.equal(asked[0], '{"choosebeneficiaryreq":{"userid":"7","benfType":"Other_Bank","accNo":"1","ifsc":"I"}}')
})

test('the two forms with an IFSC differ in what their look-up refuses, and in which words', async () => {
  const branch = { morvaneLOVReqResponse: { result: { resultset: [{ bank_name: 'B', bank_address: 'A' }] } } }
  // HVRN1 and HLVN1 are in the list, yet adding refuses them by its own rule; with no error from
  // the bank, the code is then `rules.failed`.
  const cases: [ifsc: string, errorCode: string, quick: string, adding: string][] = [
    ['NRVB1', '', 'B', 'B'],
    ['HVRN1', '', 'B', 'ERR_FETCHIFSC'],
    ['HLVN1', '', 'B', 'ERR_FETCHIFSC'],
    ['NRVB2', 'MRV_FM_EX_038', 'FT-BenfAdd-IFSCFailed', 'FT-BenfAdd-IFSCFailed'],
    ['NRVB3', 'ESB-500', 'ERR-ViewBenf-001', 'ERR_FETCHIFSC'],
  ]
  bankAnswering()
  for (const [ifsc, errorCode, ...expected] of cases) {
    const prepareLOVrequestC = (list: string, answer: ServerCallback): unknown =>
      errorCode
        ? answer('', list, 'failure', [{ errorCode, errorMessage: '' }], null)
        : answer('', list, 'success', [], branch)
    Object.assign(morvane, { lov: { prepareLOVrequestC } })
    // A new object for each set of rules: verdicts are kept under the IFSC alone, so a shared one
    // would give the second look-up the first's verdict.
    const verdicts = [ifscRules.quickOther, ifscRules.addOther].map((rules) => new PayeeVerdicts().ifsc(ifsc, rules))
    const told = (await Promise.all(verdicts)).map((one) => ('found' in one ? one.found.bank : one.refusal.code))
    assert.deepEqual(told, expected, ifsc)
  }
})
