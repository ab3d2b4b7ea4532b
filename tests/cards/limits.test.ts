/*
 * Sets the limits of a debit card through the form and compares the outcome with the request sent
 * or the limits kept by the bank. Each journey picks a card where there is a choice, opens the
 * form through openLimits and ends in setByOtp or, on the phone, in an MPIN. Refusals along the
 * way are read as messages, and the form must remain usable after them. The bank counts in
 * hundredths of a rupee, while the form and the request use whole rupees.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { atBank, changeAtBank, read, sandbox, sent, speakInOtherWords } from '../app'
import { enter } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, press, signedInByFace, typeMpin, typeOtp, way, wire } from '../steps'
import { current, savings } from '../transfers/transfers'
import { numbers, openHub, pickCard, shown } from './cards'

// Awaited at module level, so it is finished before the first test is registered.
await speakInOtherWords()

async function openLimits(page: Page): Promise<void> {
  await way(page, 'Card limits')
  await page.locator('#domestic_atm_min').waitFor()
  await arrived(page, 'UIUX_CardLimit')
}
/**
 * Needs a form whose values are already acceptable: a correction at the first press would leave it
 * waiting for an OTP entry.
 */
async function setByOtp(page: Page): Promise<void> {
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Set these limits')
  await page.locator('#limitSuccess_main_div').waitFor()
}
const lastDetails = async (): Promise<Record<string, string>> =>
  ((await sent('CardlimitJVA')).at(-1)!.body.RequestJson as Record<string, Record<string, string>>).CardLimitDetails!

test('a limit is raised and a channel allowed again; what was not touched is sent as it was', async () => {
  const page = await openHub()
  // 77_000_00 hundredths are ₹77,000, which the form shows as 77,000 and the request carries as
  // 77000. The card list is loaded again below so that the page learns of it.
  await changeAtBank({ user: 'resident', cards: { [numbers.open]: { limits: { pos: 77_000_00 } } } })
  await page.evaluate(() => morvane.app.CMScardlist())
  // Row -1 stands for no pick and has to come first, because a pick made in a later round stays in
  // place.
  for (const [row, refusal] of [
    [-1, /choose a card/],
    [1, /is locked/],
    [2, /not active/],
  ] as const) {
    if (row >= 0) await pickCard(page, row)
    await way(page, 'Card limits')
    await read(page, refusal)
  }
  await pickCard(page, 0)
  await openLimits(page)
  await enter(page, { domestic_pos_min: '77000' })
  assert.equal(await page.inputValue('#domestic_pos_min'), '77,000', 'the limit that the card has is possible')
  // One key press is one step of the slider: 40,000 becomes 50,000.
  await page.press('#domestic_atm_slider', 'ArrowRight')
  assert.equal(await page.inputValue('#domestic_atm_min'), '50,000')
  await page.check('#InternatVal_option_Allowed')
  // Allowing use abroad does not open the spending limit by itself; its channel is allowed next,
  // before an amount is filled in.
  assert.equal(await page.isDisabled('#intl_pos_slider'), true)
  await page.selectOption('#intEcomSelect', 'Allowed')
  await page.selectOption('#domClessInput', 'Restricted')
  await page.fill('#intl_pos_min', '49000')
  // This press does not go on to the OTP: 49000 is turned into 25,000 and the customer is told.
  // setByOtp presses again to accept it.
  await press(page, 'Confirm with OTP')
  await page.getByText('It is now ₹25,000.').waitFor()
  await assertAccessible(page)
  await setByOtp(page)

  const { number: ucic } = await atBank()
  // The domestic spending limit was not changed, so old and new are both 77000. LimitProfile joins
  // the type with four amounts, the last two being the new domestic limits, 50000 and 77000.
  const CardLimitDetails = {
    AccNo: savings,
    ucic,
    CardNo: numbers.open,
    Old_DomAtm: '40000',
    Old_DomPos: '77000',
    New_DomAtm: '50000',
    New_DomPos: '77000',
    Type_limit: 'INT',
    OverseasValue: 'Allowed',
    Old_IntAtm: '25000',
    New_IntAtm: '0',
    New_IntPos: '25000',
    Old_IntPos: '50000',
    participationId: 'HLN',
    cardMemberNumber: '1',
    optionRestrictionFlag: 'O',
    fieldNumber: '6',
    fieldValue: 'DDBN',
    Channel_prop: '',
    LimitProfile: 'INT-25000-25000-50000-77000',
  }
  assert.equal(
    wire((await sent('CardlimitJVA'))[0]!.body),
    wire({ GenOTP: { mobile: '', emailid: '', ucic, custucic: ucic }, RequestJson: { CardLimitDetails } }),
  )
  await press(page, 'Back to my cards')
  // The card is still picked.
  await openLimits(page)
  const kept = ['domestic_atm_min', 'intEcomSelect', 'domClessInput'].map((id) => page.inputValue(`#${id}`))
  assert.deepEqual(await Promise.all(kept), ['50,000', 'Allowed', 'Restricted'])
})

test('a card stays at home without a PAN or when it is of a domestic kind, never because a look-up failed', async () => {
  const page = await openHub()
  await page.evaluate(() => void (gCustomerContext.panNumber = ''))
  await pickCard(page, 0)
  await sandbox('next', { interface: 'LOVQueryDetail', errors: [{ errorCode: 'DB-DOWN' }] })
  await way(page, 'Card limits')
  await read(page, /could not load these details/)
  await press(page, 'Try again')
  // A plain click, since Playwright's check would throw when the option does not stay chosen, and
  // here it must fall back to Restricted.
  await page.click('#InternatVal_option_Allowed')
  await read(page, /PAN/)
  assert.equal(await page.isChecked('#InternatVal_option_Restricted'), true)

  await page.locator('.actions').getByRole('button', { name: 'Back' }).click()
  await pick(page, 'accno_opener', current)
  // The only card of its account is nobody's choice.
  await openLimits(page)
  await page.click('#InternatVal_option_Allowed')
  await read(page, /India only/)
  await setByOtp(page)
  // Old_IntAtm is expected to be undefined: the request for a domestic card leaves that field out.
  const { Type_limit, OverseasValue, Old_IntAtm, New_IntAtm, fieldValue } = await lastDetails()
  assert.deepEqual(
    [Type_limit, OverseasValue, Old_IntAtm, New_IntAtm, fieldValue],
    ['DSL', '', undefined, '25000', 'DDDD'],
  )
  await press(page, 'Back to my cards')
  await arrived(page, 'UIUX_DebitCardMain')
  assert.deepEqual(await shown(page), ['3311'], 'the account is still chosen')
})

test('a partner’s customer chooses from lists, and a mandate holder may not change limits', async () => {
  const page = await openHub({}, 'nri')
  await pickCard(page, 0)
  await way(page, 'Card limits')
  await page.selectOption('#dom_ATM_DD:visible', '10000')
  assert.equal(await page.isVisible('#domestic_atm_slider'), false)
  await setByOtp(page)
  assert.equal((await atBank('nri')).cards[0]!.limits.atm, 10_000_00)

  // openHub resets the bank, so the partner's customer had to be checked before this point.
  const holder = await openHub({}, 'mandate')
  await pickCard(holder, 0)
  await way(holder, 'Card limits')
  await read(holder, /mandate/i)
})

neverTwice({
  order: 'a change of limits',
  reach: async () => {
    const page = await openHub({ layout: 'phone' })
    await signedInByFace(page)
    await openLimits(page)
    // Home moves the slider to its lowest value, ₹10,000, which is the 10_000_00 counted below.
    await page.press('#distance', 'Home')
    await press(page, 'Confirm with MPIN')
    await typeMpin(page)
    return page.getByRole('button', { name: 'Set these limits' })
  },
  carriedBy: 'validateMpinFRS',
  timesDone: async () => Number((await atBank()).cards[0]!.limits.atm === 10_000_00),
})
