/*
 * Drives the payee list in a browser page: search, swipe, deletion, activation, a list that fails
 * to load, and handing a payee on to a transfer. A test gets its page from landing, which resets
 * the sandbox, and then opens the list; faults and held answers are set up after the reset and
 * before the step they must hit. Results are read from the page through rowOf and listed, and from
 * the bank through sent and activeNicknames. The answerLost calls at the end supply steps and a
 * count to a shared scenario.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, type AppOptions, atBank, holdAnswer, isFree, read, sandbox, sent } from '../app'
import { answerLost } from '../orders'
import { press, stopWaiting, typeMpin, typeOtp } from '../steps'
import { openLanding } from '../transfers/transfers'
import { activeNicknames, openList } from './payees'

async function landing(options?: AppOptions, user?: string): Promise<Page> {
  await sandbox('reset')
  return openLanding(options, user)
}
const rowOf = (page: Page, nickname: string): Locator =>
  page.locator('#fgp_manageBen_list_ul > li:visible').filter({ has: page.getByText(nickname, { exact: true }) })
/**
 * Reads the nicknames at once, without waiting for a redraw. After a step that reloads the list,
 * wait for a row first, as the deletion test does with ANITA.
 */
const listed = (page: Page): Promise<string[]> =>
  page.locator('[id^=beneficiaryDtls__nickName]:visible').allInnerTexts()
/**
 * Looks inside the dialog because the cards carry buttons with the same names, such as Delete and
 * Activate.
 */
const inPanel = (page: Page, name: string): Promise<void> =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click()

test('on the phone a found payee is deleted, and their namesake stays', async () => {
  const page = await openList(await landing({ layout: 'phone' }))
  assert.deepEqual(await listed(page), ['ANITA', 'RAVI', 'LANDLORD', 'UMA', 'JOSEPH'])
  await page.fill('#payeeSearch', 'landl')
  assert.deepEqual(await listed(page), ['LANDLORD'])
  // A swipe to the left made by hand: the finger goes down at 300 and comes up at 200. The events
  // bubble, so a listener on a parent of the row hears them too.
  await rowOf(page, 'LANDLORD').evaluate((target) => {
    for (const [type, pageX] of [
      ['touchstart', 300],
      ['touchend', 200],
    ] as const) {
      const changedTouches = [new Touch({ identifier: 1, target, pageX })]
      target.dispatchEvent(new TouchEvent(type, { changedTouches, bubbles: true }))
    }
  })
  await assertAccessible(page)
  await press(page, 'Delete')
  assert.equal(await page.innerText('#delete_ben_name'), 'Ravi Kumar')
  await inPanel(page, 'Delete')
  await read(page, /has been deleted/)
  // The search had hidden ANITA, so her row coming back shows that the list was redrawn without
  // the filter.
  await rowOf(page, 'ANITA').waitFor()
  assert.deepEqual(await listed(page), ['ANITA', 'RAVI', 'UMA', 'JOSEPH'])
  const { number: userId } = await atBank()
  // The exact match also proves that each request went out once, the deletion before the message.
  // The payee is identified by account number and IFSC, since the name Ravi Kumar would not tell
  // the namesakes apart.
  assert.deepEqual(
    (await sent('deleteBenfDetails_Delete', 'DeleteBeneMessage')).map(({ body }) => body),
    [
      { tbZolpBeneficiaryDetails: { userId, beneficiaryAccountNo: '564738291002', beneficiaryIfsc: 'NRVB0000451' } },
      { MSG: { nickname: 'LANDLORD' } },
    ],
  )
})

test('two payees are activated in a row, the first with a resend that is refused once', async () => {
  const page = await openList(await landing())
  await page.fill('#payeeSearch', 'uma')
  // The search looks at full names as well as nicknames: "uma" is inside "Kumar", so RAVI and
  // LANDLORD are found along with UMA.
  assert.deepEqual(await listed(page), ['RAVI', 'LANDLORD', 'UMA'], 'two of them are Kumars')
  await page.fill('#payeeSearch', 'josep')
  await assertAccessible(page)
  for (const nickname of ['JOSEPH', 'UMA']) {
    // Installed before the panel opens, so that the panel's timers run on the clock that is moved
    // forward below. Once is enough, as the clock stays for UMA's turn.
    if (nickname === 'JOSEPH') await page.clock.install()
    await rowOf(page, nickname).getByRole('button', { name: 'Activate' }).click()
    await inPanel(page, 'Continue')
    await inPanel(page, 'Confirm with OTP')
    await page.locator('#otp1').waitFor()
    if (nickname === 'JOSEPH') {
      await page.clock.fastForward(181_000)
      const errors = [{ errorCode: 'OTPTIME', errorMessage: 'Wait 30 seconds' }]
      // Queued after the first OTP was requested, so the refusal meets the resend. The later jump
      // of 31 seconds just passes the 30 that the message asks for.
      await sandbox('next', { interface: 'addIntraBenfDetails_New', errors })
      await inPanel(page, 'New OTP')
      await read(page, /Please wait/)
      await page.clock.fastForward(31_000)
      await inPanel(page, 'New OTP')
      await allAnswered(page)
      await isFree(page)
    }
    await typeOtp(page)
    await inPanel(page, 'Activate')
    await press(page, 'Done')
    // isVisible answers at once, so without this wait the next check would pass on a page where
    // the row is not there yet.
    await rowOf(page, nickname).waitFor()
    assert.equal(await rowOf(page, nickname).getByText('Not active').isVisible(), false)
  }
  // The order is that of the bank's list, not of the activations: JOSEPH was activated first and
  // still comes last.
  assert.deepEqual(await activeNicknames(), ['ANITA', 'RAVI', 'LANDLORD', 'UMA', 'JOSEPH'])
  // All three are JOSEPH's: the first OTP, the refused resend and the accepted one. UMA's
  // activation goes by addBenfDetails_New, as in the next test.
  assert.equal((await sent('addIntraBenfDetails_New')).length, 3)
})

for (const [factor, loginMode, proof] of [
  ['face', 'MPIN', 'validateMpinFaceId'],
  ['MPIN', 'FACEID', 'validateMpinFRS'],
] as const)
  test(`the ${factor} activates a payee, but not for whoever stops waiting before it goes out`, async () => {
    const page = await openList(await landing({ layout: 'phone', device: 'user=face&os=ios' }, 'face'))
    await page.clock.install()
    // Both runs land as the same user, so the login mode is set by hand, to the opposite of the
    // factor that is to confirm.
    await page.evaluate((mode) => Object.assign(globalThis, { loginMode: mode, lFrsReg: true }), loginMode)
    await rowOf(page, 'UMA').locator('.row').click()
    await press(page, 'Activate')
    await inPanel(page, 'Continue')
    if (factor === 'MPIN') await inPanel(page, 'Confirm with MPIN')
    const confirm = async (): Promise<void> => {
      if (factor === 'MPIN') await typeMpin(page)
      await inPanel(page, factor === 'MPIN' ? 'Activate' : 'Confirm with face')
    }
    // Held before the first attempt, so the customer stops waiting while that request is still
    // unanswered. The late answer is let through before the second attempt.
    const release = await holdAnswer('addBenfDetails_New')
    await confirm()
    await stopWaiting(page)
    await release()
    await confirm()
    if (factor === 'face') await page.getByRole('button', { name: /Show your face|Touch the sensor/ }).click()
    await page.locator('#success_row_main_div', { hasText: 'Uma Shankar' }).waitFor()
    // Two attempts but one proof: the late answer to the abandoned attempt must not send its proof
    // after all.
    assert.deepEqual(
      (await sent('addBenfDetails_New', proof)).map((request) => request.interface),
      ['addBenfDetails_New', 'addBenfDetails_New', proof],
    )
    assert.ok((await activeNicknames('face')).includes('UMA'))
  })

test('a list that did not come is never told as "no payees"', async () => {
  const failing = (name: string, errorCode = 'ESB-500'): Promise<unknown> =>
    sandbox('next', { interface: name, errors: [{ errorCode }] })
  const page = await landing()
  // Only this one query fails, so RAVI and LANDLORD are missing while the other three stay listed
  // beside the offer to try again.
  await failing('viewBenfDetails_Query')
  await openList(page)
  assert.deepEqual(await listed(page), ['ANITA', 'UMA', 'JOSEPH'])
  await press(page, 'Try again')
  await rowOf(page, 'RAVI').waitFor()
  assert.equal(await page.isVisible('#incomplete_row_main_div'), false)

  // This user has no payees, so the list is empty after the failure and after the retry alike. The
  // words "no payees yet" may come only after the retry.
  const single = await landing({}, 'single')
  await failing('viewbenfIntrabank1_Query')
  await openList(single)
  await press(single, 'Try again')
  await single.getByText('You have no payees yet').waitFor()

  await failing('viewBenfDetails_Query', 'INVALIDCUSTOMER')
  await single.evaluate(() => morvane.util.launchSubScreen('UIUX_ManageBeneficiary', 'subLaunchDiv_row_main_div'))
  await single.locator('#subLaunchDiv_col_col_div #scr_UIUX_ManageBeneficiary_main').waitFor()
  await read(single, /INVALIDCUSTOMER/)
  await single.locator('#username').waitFor()
})

test('an active payee is handed to the transfer of their kind, an inactive one is not', async () => {
  const page = await openList(await landing())
  const pay = (row: number): Promise<string> =>
    page.evaluate((row) => {
      let opened = 'nothing'
      // Records the launch instead of carrying it out, so the page stays on the list and the next
      // row can be tried.
      morvane.app.customScreenLaunch = (module, _direction, screen) => void (opened = `${module} ${screen}`)
      morvane.app.storeContent('FromManToTransfer', '')
      document.querySelector<HTMLElement>(`#fgp_manageBen_list_row_${row} .payee-pay`)!.click()
      const handed = JSON.parse(morvane.app.retrieveContent('FromManToTransfer') || '{}') as Record<string, string>
      // Read in the same turn as the click, so the handler must launch and store without waiting.
      // Fields that were not handed over join as nothing, which gives "nothing,,," for the
      // inactive row 3.
      return [opened, handed.benId, handed.transferMode, handed.benAccType].join()
    }, row)
  assert.equal(await pay(0), 'IntraBank UIUX_TransferWithin,P111,,Saving')
  assert.equal(await pay(2), 'OtherBank UIUX_TransferOther,P113,IMPSP2A,Current')
  assert.equal(await pay(3), 'nothing,,,')
  await read(page, /not active/)
})

test('"Send money" opens the transfer to the payee of that card, wherever the strip has scrolled', async () => {
  const page = await openList(await landing())
  // Selecting ANITA and focusing a button of JOSEPH leave the strip at other cards than the one
  // whose button is then pressed by keyboard.
  await rowOf(page, 'ANITA').locator('.row').click()
  await rowOf(page, 'JOSEPH').getByRole('button', { name: 'Delete' }).focus()
  await rowOf(page, 'LANDLORD').getByRole('button', { name: 'Send money' }).press('Enter')
  const transfer = page.locator('#scr_UIUX_TransferOther_main')
  await transfer.locator('#amt').waitFor()
  assert.match(await transfer.innerText(), /LANDLORD\s+564738291002/)
  assert.equal(await page.isChecked('[name=transfermode_type][value=IMPSP2A]'), true)
})

answerLost({
  order: 'the deletion of a payee',
  // Goes up to the last button and returns it unpressed. ANITA is in the same bank, hence another
  // interface than the one that deletes LANDLORD above.
  reach: async () => {
    const page = await openList(await landing())
    await rowOf(page, 'ANITA').getByRole('button', { name: 'Delete' }).click()
    return page.getByRole('dialog').getByRole('button', { name: 'Delete', exact: true })
  },
  carriedBy: 'deleteBenfIntrabank_Delete',
  timesDone: async () => Number(!(await activeNicknames()).includes('ANITA')),
  shows: (page) => rowOf(page, 'ANITA').waitFor({ state: 'hidden' }),
})

answerLost({
  order: 'the activation of a payee',
  reach: async () => {
    const page = await openList(await landing())
    await rowOf(page, 'UMA').getByRole('button', { name: 'Activate' }).press('Enter')
    await inPanel(page, 'Continue')
    await inPanel(page, 'Confirm with OTP')
    await typeOtp(page)
    return page.getByRole('dialog').getByRole('button', { name: 'Activate', exact: true })
  },
  carriedBy: 'ConsumerValNProcess',
  // UMA starts inactive, so this is 0 until the order has been carried out and 1 afterwards.
  timesDone: async () => Number((await activeNicknames()).includes('UMA')),
})
