/*
 * Asks for another kind of debit card and checks that a case is filed at the bank once the OTP or
 * MPIN has passed, and not before. The kinds on offer depend on the account, the customer's tier
 * and the balance, so they are read again after a change of card. Faked answers are queued in the
 * sandbox just before the press that triggers the call. A refusal can arrive inside an ordinary
 * answer, without an error entry, and several tests rely on that.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { atBank, changeAtBank, isFree, read, sandbox, sent, told } from '../app'
import { isRefused, refusedFields } from '../fields'
import { neverTwice } from '../orders'
import { arrived, pick, press, signedInByFace, typeMpin, typeOtp, way, wire } from '../steps'
import { current, savings } from '../transfers/transfers'
import { openHub, pickCard } from './cards'

async function openUpgrade(page: Page): Promise<void> {
  await way(page, 'Upgrade a card')
  await arrived(page, 'UIUX_CardUpgrade')
}
/**
 * Lists the kinds without choosing one. The wait is needed because allInnerTexts returns at once,
 * with an empty list if no option has been drawn; Escape then closes the list for the next step.
 */
async function offered(page: Page): Promise<string[]> {
  await page.click('#cardVariant_opener')
  await page.getByRole('option').first().waitFor()
  const names = await page.getByRole('option').allInnerTexts()
  await page.keyboard.press('Escape')
  return names
}
async function askFor(page: Page, variant: string): Promise<void> {
  await pick(page, 'cardVariant_opener', variant)
  await page.check('#consentAgree')
}
/**
 * Stops at the MPIN entry with nothing typed, so that the caller decides what is entered. It picks
 * no card, which suits the phone, where the card in view counts.
 */
async function askForPlatinum(page: Page): Promise<void> {
  await openUpgrade(page)
  await askFor(page, 'Platinum')
  await press(page, 'Confirm with MPIN')
}

test('an upgrade offers the cards of the account, and only a passed OTP files its case', async () => {
  const page = await openHub()
  await pick(page, 'accno_opener', current)
  await pickCard(page, 0)
  await openUpgrade(page)
  assert.deepEqual(await offered(page), ['Classic', 'Business'])
  await press(page, 'Confirm with OTP')
  // Both missing parts are reported together; once the kind is chosen, the consent is still
  // refused on its own.
  assert.deepEqual(await refusedFields(page), ['cardVariant_opener', 'consentAgree'])
  await pick(page, 'cardVariant_opener', 'Business')
  await press(page, 'Confirm with OTP')
  await isRefused(page, /agree to the charges/)
  await page.check('#consentAgree')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  // An answer without any error, but with a status that does not mean success. Treating the mere
  // arrival of an answer as a pass would file the case here.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { OTPValServiceResponse: { status: 'Pending' } } })
  await press(page, 'Send the request')
  await read(page, /OTP is not correct/)
  assert.equal((await sent('CreateMbSr')).length, 0)
  // The code has to be entered again after the refusal, and this time the bank's own answer is
  // used.
  await typeOtp(page)
  await press(page, 'Send the request')
  await page.locator('#upgradeSuccess_main_div').waitFor()

  const { number, name, mobile, email, cases } = await atBank()
  assert.equal(await page.innerText('#carduprefNo'), cases[0]!.id)
  // The first OTP request names in opens the call that the code is meant for.
  assert.equal(
    wire((await sent('GenOTP'))[0]!.body),
    wire({ GenOTP: { mobile, emailid: email, ucic: number, opens: 'CreateMbSr' } }),
  )
  // Written as pairs and turned into nm and vlu entries below. The code of the chosen kind, DC40,
  // appears twice, under ProductCode and Debit Card Lnk Cs.
  const cstmFld = [
    ['Customer ID', number],
    ['UCIC', number],
    ['Channel', 'Self Service'],
    ['Account Number', current],
    ['Service Type', 'Request'],
    ['Complainant Name', name],
    ['Logging Branch Name', ''],
    ['Reported On ', ''],
    ['ProductCode', 'DC40'],
    ['ProductName', 'Business'],
    ['Name on Card Cs', name],
    ['Additional Information', 'Card Upgrade or downgrade'],
    ['Debit Card Lnk Cs', 'DC40'],
  ].map(([nm, vlu]) => ({ nm, vlu }))
  const filed = { ctgry: '5', sbCtgry: '19', sbSbCtgry: '102', sbjct: 'Card Upgrade/Downgrade', cstmFlds: { cstmFld } }
  assert.equal(
    wire((await sent('CreateMbSr'))[0]!.body),
    wire({ createDigiCaseRequest: { msgHdr: {}, msgBdy: { createcaseReq: [filed] } } }),
  )
  await press(page, 'Status of my requests')
  await page.getByText(cases[0]!.id).waitFor()
})

test('another card empties the offer; the premium tier has its own; ₹500 is not enough', async () => {
  const page = await openHub()
  await pickCard(page, 0)
  await openUpgrade(page)
  await askFor(page, 'Gold')
  // The offer for the second card cannot be fetched. Gold was chosen for the first card and must
  // not be kept, so the confirmation is refused for want of a kind.
  await sandbox('next', { interface: 'FetchGFSProduct', errors: [{ errorCode: 'GFS-DOWN' }] })
  await pick(page, 'cardNum_opener', '1111')
  await read(page, /could not find out/)
  await press(page, 'Confirm with OTP')
  await isRefused(page, /choose the kind of card/)

  // The stored tier takes effect at the next pick, which fetches the offer anew.
  await page.evaluate(() => morvane.app.storeContent('CUSTOMERTYPE_FOR_VARIANT', 'VLM'))
  await pick(page, 'cardNum_opener', '7811')
  await isFree(page)
  assert.deepEqual(await offered(page), ['Velmar Metal'])

  // The balance must be above ₹500, so 500_00 hundredths are refused and 501_00 are enough. The
  // page is told to refresh after the first change but not after the second: there the pick itself
  // has to find the new balance.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 500_00 } } })
  await page.evaluate(() => morvane.app.setRefreshContext())
  await pick(page, 'cardNum_opener', '1111')
  await read(page, /more than ₹500/)
  // It has been paid in since.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 501_00 } } })
  await pick(page, 'cardNum_opener', '7811')
  assert.deepEqual(await offered(page), ['Velmar Metal'])
})

test('a refused case is told in the bank’s words, and the form is as it was', async () => {
  const page = await openHub()
  await pickCard(page, 0)
  await openUpgrade(page)
  await askFor(page, 'Gold')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  // The refusal sits in the header of the answer, and its reason is the text that the customer
  // must see.
  const msgHdr = { rslt: 'ERROR', error: { cd: '1', rsn: 'A request is open already' } }
  await sandbox('next', { interface: 'CreateMbSr', body: { createDigiCaseResponse: { msgHdr } } })
  await press(page, 'Send the request')
  await read(page, /open already/)
  await page.locator('#cardVariant_opener:visible', { hasText: 'Gold' }).waitFor()
})

test('an MPIN that is answered with a refusal files no case', async () => {
  const page = await openHub({ layout: 'phone' })
  await signedInByFace(page)
  await openUpgrade(page)
  await askFor(page, 'Gold')
  await press(page, 'Confirm with MPIN')
  // Two shapes of refusal, one from the face check and one from the MPIN check. The MPIN is typed
  // afresh in each round, and the count of cases is taken after both.
  for (const body of [
    { FRSauthenticationResp: { FRSauthStatus: false } },
    { validateMpinResponse: { msgHdr: { rslt: 'ERROR' } } },
  ]) {
    await typeMpin(page)
    await sandbox('next', { interface: 'validateMpinFRS', body })
    await press(page, 'Send the request')
    await told(page)
  }
  assert.equal((await sent('CreateMbSr')).length, 0)
})

neverTwice({
  order: 'the request for another card',
  // Returns the final button unpressed, with the MPIN already typed.
  reach: async () => {
    const page = await openHub({ layout: 'phone' })
    await signedInByFace(page)
    await askForPlatinum(page)
    await typeMpin(page)
    return page.getByRole('button', { name: 'Send the request' })
  },
  carriedBy: 'CreateMbSr',
  // Starts from the result page and walks the whole way back to the MPIN entry, so the repeated
  // request is a new one and not a second press.
  asksBefore: async (page) => {
    await press(page, 'Back to my cards')
    await arrived(page, 'UIUX_DebitCardMain')
    await askForPlatinum(page)
  },
  timesDone: async () => (await atBank()).cases.length,
})
