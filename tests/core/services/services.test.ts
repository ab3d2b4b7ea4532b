/*
 * Follows what the app exchanges with the bank, with partner pages and with the phone it runs on,
 * from the customer's tap to the visible result. The bank is a sandbox: a test sets the next reply
 * for one interface just before the step that asks for it, or holds a reply back to fix the order
 * of events. Device calls are recorded by functions put in their place inside the page. Outcomes
 * are read from popups, from the app's globals, or from what the sandbox says it received, which
 * shows more than the page alone could.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type * as core from '../../../scripts/app/core/kit'
import { assertAccessible } from '../../accessibility'
import { openAccounts } from '../../accounts/open'
import { allAnswered, atBank, holdAnswer, message, openApp, sandbox, signIn, told } from '../../app'
import { faultOf, refusal } from '../../fields'
import { answerLost } from '../../orders'
import { openLanding } from '../../transfers/transfers'

test('a picked contact fills the number, and the bank finds its operator', async () => {
  const phone = await openApp({ layout: 'phone' })
  await signIn(phone)
  await phone.evaluate(() => {
    // The fields are planted because picking a contact writes the number, operator and area into
    // elements with these ids.
    const fields = ['mobileNumber1', 'operatorSelectedValue', 'areaSelectedValue']
      .map((id) => `<input id="${id}" type="text">`)
      .join('')
    document.querySelector('.rolepage')!.insertAdjacentHTML('afterbegin', fields)
  })
  const pick = async (name: string): Promise<void> => {
    await phone.evaluate(() => morvane.app.loadContacts('mobileNumber1'))
    await phone.getByRole('button', { name }).click()
  }
  await pick('Anita Rao')
  // The operator comes by a request after the tap, so the test waits for the area to be filled
  // before it reads the other two.
  await phone.waitForFunction(() => document.querySelector<HTMLInputElement>('#areaSelectedValue')?.value)
  assert.equal(await phone.inputValue('#mobileNumber1'), '919876543210')
  assert.notEqual(await phone.inputValue('#operatorSelectedValue'), '')

  await sandbox('next', {
    interface: 'MNPDetails',
    body: { GetCorporateMNPDetailsResponse: { msgHdr: { rslt: 'ERROR' } } },
  })
  await pick('Ravi Kumar')
  await phone.waitForSelector('#popup_container')
  assert.match(await message(phone), /operator of this number is not known/)
  // The operator found for the first contact must be cleared, or the second number would stand
  // beside the operator of the first.
  assert.equal(await phone.inputValue('#operatorSelectedValue'), '')
})

test('a partner page opens by its one-time address, in a window that cannot reach the bank', async () => {
  const page = await openApp()
  await signIn(page)
  // The wait starts before the call that opens the window; started afterwards, it could miss the
  // event.
  const opened = page.waitForEvent('popup')
  await page.evaluate(() => morvane.app.fnBbpsSystemReq())
  const partner = await opened
  await partner.getByRole('heading', { name: 'Bill payments' }).waitFor()
  assert.equal(await partner.evaluate(() => window.opener === null), true)
  const address = partner.url()
  // The partner window has already used this address, so asking for it a second time answers 410,
  // gone.
  assert.equal((await fetch(address)).status, 410)

  // A refusal that brings its own words is shown word for word. A status of 200 is not enough by
  // itself: a plain http address is treated like no answer at all.
  for (const [answer, said] of [
    [{ statusCode: '401', message: 'Not for this customer' }, /^Not for this customer$/],
    [{ statusCode: 200, redirectURL: '' }, /did not answer/],
    [{ statusCode: 200, redirectURL: 'http://partner.example/' }, /did not answer/],
  ] as const) {
    await sandbox('next', { interface: 'BbpsSystems', body: { BBPSResponse: answer } })
    await page.evaluate(() => morvane.app.fnBbpsSystemReq())
    await page.waitForSelector('#popup_container')
    assert.match(await message(page), said)
    await page.click('#popup_ok')
  }
})

test('bill payments tapped before the accounts are in open by themselves once they are', async () => {
  const phone = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(phone)
  // Makes sure the tap below really comes too early; with the accounts already in, the test would
  // not reach the waiting it is about.
  assert.equal(await phone.evaluate(() => gCustomerContextFlag), false)
  await phone.evaluate(() => {
    // Filled in only where the app has no such function. It runs the call kept in the global
    // triggeredfunction, which is how the tapped payment gets carried on.
    morvane.app.checkMFICustomer ??= () => void morvaneKit.runCall(triggeredfunction)
    morvane.app.fnBbpsSystemReq()
  })
  // On the phone the partner page stands in a frame inside the app, not in a window of its own as
  // on the desktop.
  await phone.frameLocator('iframe[title="Partner page"]').getByRole('heading', { name: 'Bill payments' }).waitFor()
  await phone.getByRole('button', { name: 'Close' }).click()
  assert.equal(await phone.evaluate(() => ploader), true)
})

test("the phone's SIM cards stay known when the camera answers", async () => {
  const phone = await openApp({ layout: 'phone' })
  await phone.evaluate(() => {
    morvane.app.simbinding()
    morvane.app.getCamera()
  })
  await phone.waitForFunction(() => simbindingflag)
  assert.match(await phone.evaluate(() => String(simId1)), /^\d{20}$/)
  // The camera's answer comes through successCB with nothing about SIM cards in it, and must not
  // overwrite the id learnt before.
  await phone.evaluate(() => morvane.app.successCB({}))
  assert.match(await phone.evaluate(() => String(simId1)), /^\d{20}$/)
})

test('a change of a card outlives the list of cards that was on its way before it', async () => {
  const page = await openLanding()
  await page.evaluate(() => {
    const { forgetCards } = halvernKit as typeof core
    // With the stored list forgotten, fetchCards has to ask the bank, which gives the test a
    // request to hold back.
    forgetCards()
  })
  const release = await holdAnswer('getCMSCardList', {
    body: {
      getCMSCardListResponse: {
        msgHdr: { rslt: 'OK' },
        msgBdy: { getCardListResp: [{ cardNb: '4000', stsRsn: 'NM' }] },
      },
    },
  })
  await page.evaluate(() => {
    const { fetchCards, changeStoredCard } = halvernKit as typeof core
    // The fetch is not awaited, so the change on the next line lands while the list is still on
    // its way.
    void fetchCards()
    changeStoredCard('4000', { stsRsn: 'DC' })
  })
  await page.waitForFunction(() => morvane.server.serverCallCounter === 1)
  await release()
  await allAnswered(page)
  const cards = await page.evaluate(() =>
    (halvernKit as typeof core).storedCards().cardDtlsLs.map(({ cardNb }) => cardNb),
  )
  // The late list says NM for card 4000, the change said DC. A card changed to DC is left out of
  // the stored cards, so its absence shows that the change won.
  assert.ok(!cards.includes('4000') && cards.length > 1)
})

test('a device saves a document under its own name and opens it', async () => {
  const cases = [
    [
      'android',
      { fileName: 'RD_ADVICE.v2.pdf', file: 'JVBERg==' },
      'RDAdviceFileName',
      'RD_ADVICE.v2',
      'pdf',
      { fileName: 'RD_ADVICE.v2.pdf' },
    ],
    ['ios', { fileName: '../stmt.xlsx', file: '' }, undefined, 'stmt', 'xlsx', { filePath: '/docs/saved' }],
  ] as const
  for (const [os, document, key, name, extension, opened] of cases) {
    const page = await openApp({ layout: 'phone', device: `user=resident&os=${os}` })
    const records = await page.evaluate(
      ([document, key]) => {
        const told: Record<string, unknown>[] = []
        morvane.plugin.saveBase64ToPdf = (record) => {
          told.push(record)
          const saved = morvane.app[String(record.successCallback).split('.').at(-1) as 'saveBase64ToPdfSuccess']
          saved({ filePath: '/docs/saved' })
        }
        morvane.plugin.openFile = (record) => void told.push(record)
        ;(halvernKit as { handOver: (document: object, options: object) => void }).handOver(document, { key })
        // The records are returned right after handOver, with no waiting. That works because the
        // replaced save calls back before it returns; a delayed callback would leave the second
        // record out.
        return told
      },
      [document, key] as const,
    )
    assert.deepEqual([records[0]?.fileName, records[0]?.extension, records[0]?.filePath], [name, extension, 'docs'])
    // Android opens the document by its name and iOS by the path the save reported. Both keys
    // start as undefined, so the comparison also shows that the other one was not passed.
    assert.deepEqual(
      { fileName: records[1]?.fileName, filePath: records[1]?.filePath },
      { fileName: undefined, filePath: undefined, ...opened },
    )
  }
})

test('an address of the bank opens beside the app: on Android in the browser, on iOS above the app', async () => {
  for (const [os, way] of [
    ['android', 'openUrl'],
    ['ios', 'launchWebview'],
  ] as const) {
    const page = await openApp({ layout: 'phone', device: `user=resident&os=${os}` })
    const opened = await page.evaluate(() => {
      const told: string[] = []
      Object.assign(morvane.plugin, {
        openUrl: () => told.push('openUrl'),
        launchWebview: () => told.push('launchWebview'),
      })
      morvane.app.openSOC('https://example.in/charges.pdf')
      morvane.app.openSOC('javascript:alert(1)')
      // Returned after both calls, the list would hold two entries if the javascript address had
      // been opened as well.
      return told
    })
    assert.deepEqual(opened, [way])
  }
})

test('a debit is handed to its report with its details; a credit is refused', async () => {
  const page = await openApp()
  const reported = await page.evaluate(() => {
    const opened: unknown[] = []
    // The launch is replaced by a recorder that reads transobj and the stored menu name there and
    // then, so both have to be set before the screen is launched.
    morvane.app.customScreenLaunch = (_module, _direction, screen) =>
      void opened.push(screen, transobj, morvane.app.retrieveContent('DASHBOARDMENUCALLED'))
    document.body.insertAdjacentHTML(
      'beforeend',
      '<a id="line" attAC="102" attref="HB1" attamt="1,250.00" attType="Dr" attDate="01-02-2026" description="Grocer"></a>' +
        '<p id="accidSA"> 103 </p><span id="account__instrumentNumber_1">HB2</span>' +
        '<span id="account__creditDebitIndicator_1">dr</span>',
    )
    const line = document.querySelector('#line')!
    morvane.app.repTransaction(line)
    morvane.data.scrdata.account = [
      {},
      { transactionAmount: '250000.5', bookingDateTime: '2026-02-01T10:00', description: 'Rent' },
    ]
    line.setAttribute('rowno', '1')
    // The second argument picks the element with the account number, accidSA, whose text is
    // trimmed to 103, and is itself stored as the menu name.
    morvane.app.repTransaction(line, 'SA')
    line.setAttribute('attType', 'Cr')
    // The credit comes last because its popup is read straight after; with nothing launched, the
    // records still hold only the two debits.
    morvane.app.repTransaction(line)
    return [...opened, document.querySelector('#popup_message')?.textContent]
  })
  assert.deepEqual(reported, [
    'UIUX_ReportTransaction',
    {
      AccNum: '102',
      RefNum: 'HB1',
      transamt: 'Rs.1,250.00',
      transtype: 'DR',
      transdate: '01-02-2026',
      narration: 'Grocer',
    },
    '',
    'UIUX_ReportTransaction',
    {
      AccNum: '103',
      RefNum: 'HB2',
      transamt: 'Rs.2,50,000.50',
      transtype: 'DR',
      transdate: '2026-02-01T10:00',
      narration: 'Rent',
    },
    'SA',
    'Only money that left your account can be reported.',
  ])
})

test('a letter reaches the bank once everything is right, and is not lost on the way', async () => {
  const page = await openAccounts('resident')
  await page.getByRole('button', { name: 'Write to us' }).click()
  // Locators are looked up anew at each use, so these keep working after the dialog has closed and
  // opened again.
  const form = page.getByRole('dialog')
  const send = form.getByRole('button', { name: 'Send' })
  const comment = form.getByLabel('What can we do')
  assert.equal(await form.getByLabel('Name').inputValue(), 'Meera Krishnan')
  await form.getByRole('button', { name: 'Account' }).click()
  await form.getByRole('button', { name: '3030030000114' }).click()

  await form.getByLabel('Name').fill('')
  await comment.fill('My new card has not come.')
  // Two fields are wrong at once, an empty name and a short number. Each must show its own fault,
  // and the 915 must stay for the customer to correct.
  await form.getByLabel('Mobile').fill('915')
  await send.click()
  assert.match(await refusal(page), /fill this in/)
  assert.match(await faultOf(page, 'id_mob'), /valid mobile number/)
  assert.equal(await form.getByLabel('Mobile').inputValue(), '915')
  await assertAccessible(page)

  await form.getByLabel('Name').fill('Meera')
  await form.getByLabel('Mobile').fill('919800000000')
  // After this failure nobody can tell whether the letter arrived, so the customer is told that it
  // may have, and the dialog closes.
  await sandbox('next', { interface: 'createDigiCase', errors: [{ errorCode: 'BANK-BUSY' }] })
  await send.click()
  assert.match(await told(page), /may have gone through/)
  assert.equal(await form.count(), 0)
  await page.getByRole('button', { name: 'Write to us' }).click()
  await form.getByRole('button', { name: 'Account' }).click()
  await form.getByRole('button', { name: '3030030000114' }).click()
  // The account is picked again after reopening, but the text of the letter has to be there still,
  // so that it need not be written twice.
  assert.equal(await comment.inputValue(), 'My new card has not come.')

  await send.click()
  assert.match(await told(page), /reference number is SR\d+$/)
  assert.equal(await form.count(), 0)
  // The failed attempt used the same interface, so the latest matching request is the one to look
  // at. The pattern also fixes the order within the body: the comment, then UCIC, then the account
  // number.
  const sent = await sandbox<{ interface: string; body: unknown }[]>('requests')
  assert.match(
    JSON.stringify(sent.findLast((request) => request.interface.startsWith('createDigiCase'))),
    /My new card.*"UCIC".*"3030030000114"/,
  )
})

answerLost({
  order: 'a letter from a panel',
  // Stops with the letter written and hands back the button unpressed, leaving the sending to
  // answerLost.
  reach: async () => {
    const page = await openAccounts('resident')
    await page.getByRole('button', { name: 'Write to us' }).click()
    await page.getByLabel('What can we do').fill('My new card has not come.')
    return page.getByRole('dialog').getByRole('button', { name: 'Send' })
  },
  carriedBy: 'createDigiCase',
  // Counts the cases the bank holds, not what the page says, so a letter sent twice would show.
  timesDone: async () => (await atBank()).cases.length,
})
