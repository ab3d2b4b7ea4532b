/*
 * Tests the sandbox bank itself: that its records can be changed and reset, that it rejects
 * malformed requests, and that it answers the app's lists. Changes are made from the test side
 * with changeAtBank, and their effect is read back through requests sent from the page. The
 * rejection test sends a table of bad bodies through morvaneKit.ask and looks at the first error
 * of each. The list tests check both the answer and the request as the bank logged it.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { changeAtBank, expectError, openApp, sandbox, signIn, speakInOtherWords } from '../../app'

await speakInOtherWords(false)

test("a change reaches a feature's records of a customer and of the bank, and a reset takes it back", async () => {
  const page = await openApp()
  // Each reading signs in afresh and sends a TrialUnsigned of its own, which counts towards the
  // carriedOut it returns.
  const atBank = async (): Promise<unknown> => {
    await signIn(page, 'resident')
    return page.evaluate(async () => {
      const ask = morvaneKit.ask as (name: string, body: object) => Promise<{ body: Record<string, unknown> }>
      const loans = (await ask('AsstCCCustomer360Details', {})).body.assetLoanInfo as { loanAccNo: string }[]
      const trial = await ask('TrialUnsigned', { note: '' })
      return [
        loans.map(({ loanAccNo }) => loanAccNo),
        (trial.body.trialOrderResponse as { carriedOut: string }).carriedOut,
      ]
    })
  }
  await changeAtBank({ user: 'resident', loans: { AL00111881: { status: 'closed' } } })
  // With six orders on record, the one sent by atBank is the seventh, hence '7'; after the reset
  // it is the first. The closed loan AL00111881 drops out of the list until then.
  await changeAtBank({ bank: { trialOrders: 6 } })
  assert.deepEqual(await atBank(), [['AL00112047'], '7'])
  await sandbox('reset')
  assert.deepEqual(await atBank(), [['AL00111881', 'AL00112047'], '1'])
})

test('the bank does not agree with everything', async () => {
  const page = await openApp({ layout: 'phone' })
  expectError(page, /Malformed request/)
  await signIn(page)
  // buildMsgHeader fills the given object in place, so message holds the finished header when it
  // is returned.
  const { msgHdr, mPin } = await page.evaluate(() => {
    const message = { msgHdr: {} }
    morvane.app.buildMsgHeader(message as never)
    return { ...message, mPin: morvane.app.getPass('2580') }
  })
  const msgBdy = { initiateOrderReq: { dbtrAcctId: '1020010000111', cdtrAcctId: '2020020000113', amt: '1.00' } }
  const byMpin = (initiateDigiOrderRequest: object): object => ({
    authMode: 'MPIN',
    mPin,
    valInterface: 'TransferOwn',
    RequestJson: { initiateDigiOrderRequest },
  })
  // The bad value may sit outside the interface's own node, deep in a list or inside a longer
  // text. The last two rows differ only in msgHdr: without it the header is the fault, with it the
  // check gets as far as the order's missing fields.
  const cases: [name: string, body: object, fault: RegExp][] = [
    ['GenOTP', { GenOTP: { emailid: 'undefined' } }, /emailid holds "undefined"/],
    ['GenOTP', { GenOTP: {}, rows: [{ day: 'NaN-NaN-NaN' }] }, /day holds "NaN"/],
    ['GenOTP', { GenOTP: { note: 'to [object Object]' } }, /note holds/],
    ['GenOTP', { GenOTP: { custucic: '' } }, /custucic "" is not the number/],
    ['TransferOwn', { GenOTP: {}, RequestJson: { initiateDigiOrderRequest: { msgBdy } } }, /header .* lacks msgId/],
    ['validateMpinFRS', byMpin({ msgBdy }), /header .* lacks msgId/],
    ['validateMpinFRS', byMpin({ msgBdy, msgHdr }), /order lacks txnId, dbtrNm/],
  ]
  for (const [name, body, fault] of cases) {
    const { errors } = await page.evaluate(({ name, body }) => morvaneKit.ask(name, body), { name, body })
    // A request that passes has no error and gives 'agreed', which matches none of the patterns,
    // so a missing rejection fails the test.
    assert.match(errors[0]?.errorMessage ?? 'agreed', fault)
  }
})

test('a list comes whole with one call, whatever was typed as its bind value', async () => {
  const page = await openApp()
  await signIn(page, 'resident')
  const ask = (id: string, ...binds: string[]): Promise<unknown> =>
    page.evaluate(
      ([list, values]) =>
        new Promise((resolve) =>
          morvane.lov.prepareLOVrequestC(
            list,
            (_callId, interfaceId, status, _errors, body) =>
              resolve([interfaceId, status, body?.morvaneLOVReqResponse]),
            values,
          ),
        ),
      [id, binds.join('|')] as const,
    )
  assert.deepEqual(await ask('getIFSCBranch', '1021'), [
    'LOVQueryDetail',
    'success',
    { totalpages: '1', result: { resultset: [{ IFSC_CODE: 'HLVN0001021' }] } },
  ])
  const typed = await page.evaluate(() =>
    (halvernKit as { askList: (id: string, binds: string[]) => Promise<object> }).askList('getIFSCBranch', ['1021|x']),
  )
  assert.deepEqual(typed, { status: 'success', rows: [], errors: [] })

  const sent =
    await sandbox<{ interface: string; body: { morvaneLOVReqRequest?: Record<string, string> } }[]>('requests')
  // A pagesize of '75000' with currpage '1' asks for the whole list at once, in line with the
  // totalpages of '1' above.
  const query = sent.findLast((request) => request.interface === 'LOVQueryDetail')?.body.morvaneLOVReqRequest
  assert.deepEqual(
    [query?.lovid, query?.bindvariablevaluestr, query?.resultfieldcolumnstr, query?.pagesize, query?.currpage],
    ['getIFSCBranch', '1021', 'IFSC_CODE', '75000', '1'],
  )
})

test('the sandbox bank answers every list that the app can ask for', async () => {
  const page = await openApp()
  await signIn(page, 'resident')
  const unanswered = await page.evaluate(async () => {
    const { askList } = halvernKit as { askList: (id: string) => Promise<{ status: string }> }
    // The lists are asked for at the same time, and one ask that rejects would fail the whole
    // evaluation.
    const answers = await Promise.all(
      Object.keys(morvane.data.lovs).map(async (id) => [id, (await askList(id)).status]),
    )
    return answers.filter(([, status]) => status !== 'success')
  })
  assert.deepEqual(unanswered, [])
})
