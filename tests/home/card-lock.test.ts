/*
 * Locks and unlocks debit cards and checks that the switch tells the truth when answers are lost,
 * late or refused; a checked switch means a locked card. `turn` moves a switch, types the OTP and
 * returns the Confirm button unpressed, which leaves room to plant or hold answers before the
 * click. The tests written out here reset the sandbox first, because a card changed at the bank
 * would otherwise carry over.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator } from 'playwright-core'
import { atBank, holdAnswer, isFree, read, sandbox } from '../app'
import { neverTwice } from '../orders'
import { press, typeOtp, way } from '../steps'
import { openLanding } from '../transfers/transfers'

/**
 * These are places in `lastDigits`, in the ids of the switches and in the bank's `cards` alike, so
 * the three must keep the same order.
 */
const [open, locked] = [0, 1]
const lastDigits = ['7811', '1111']
const switchOf = (card: number): string => `#toggleSwitch_block_${card}`
const cardsDown = { interface: 'getCMSCardList', errors: [{ errorCode: 'CMS-DOWN' }] }

/** Moves the switch of a card and types the OTP. */
async function turn(card: number): Promise<Locator> {
  const page = await openLanding()
  await way(page, 'Show my cards')
  await page.getByRole('switch', { name: lastDigits[card]! }).click()
  await typeOtp(page)
  // On the site a click beside the panel does not end it.
  await page.mouse.click(5, 5)
  return page.getByRole('button', { name: 'Confirm', exact: true })
}

neverTwice({
  order: 'the lock of a card',
  reach: () => turn(open),
  carriedBy: 'ConsumerValNProcess',
  // A lock leaves a state and no record to count, so locked becomes 1 and anything else 0.
  timesDone: async () => Number((await atBank()).cards[open]!.status === 'locked'),
  shows: (page) => page.locator(`${switchOf(open)}:checked`).waitFor(),
})

test('a card that was unlocked never looks locked, although the cards cannot be fetched afterwards', async () => {
  await sandbox('reset')
  const confirm = await turn(locked)
  const page = confirm.page()
  // Planted only after `turn`, which fetches the cards itself and would have used the failure up.
  await sandbox('next', cardsDown)
  await confirm.click()
  await press(page, 'OK')
  assert.equal(await page.isChecked(switchOf(locked)), false)
})

test('when neither the change nor the cards are answered there is no switch, but the offer to fetch them', async () => {
  await sandbox('reset')
  const confirm = await turn(locked)
  const page = confirm.page()
  // The bank unlocks the card, but its answer holds no result. As the list fails too, the page
  // cannot know the state and must not show a switch that guesses it.
  await sandbox('next', { interface: 'ConsumerValNProcess', act: 'at once', body: { updateCMSCardStatusResponse: {} } })
  await sandbox('next', cardsDown)
  await confirm.click()
  await read(page, /may have gone through/)
  await page.getByRole('button', { name: 'Show my cards' }).waitFor()
  assert.equal(await page.locator('[id^="toggleSwitch_block_"]:visible').count(), 0)
  await way(page, 'Show my cards')
  await page.locator(switchOf(locked)).waitFor()
  await isFree(page)
  assert.equal(await page.isChecked(switchOf(locked)), false)
  assert.equal(await page.locator('#id_cardmainrow_main_div :focus').count(), 1, 'the focus stays with the cards')
})

test('a card that is locked while the home is shown anew is told to be locked, and looks it', async () => {
  await sandbox('reset')
  const confirm = await turn(open)
  const page = confirm.page()
  const release = await holdAnswer('ConsumerValNProcess')
  await confirm.click()
  // A handle stays with this one element, whereas a locator would search for the button anew. Once
  // the element is detached, the home has been redrawn, and only then is the answer released.
  const panel = await confirm.elementHandle()
  await page.evaluate(() => morvane.app.showHomeScreen?.())
  await page.waitForFunction((gone) => !gone?.isConnected, panel)
  await release()
  await read(page, /card is locked/)
  await page.locator(`${switchOf(open)}:checked`).waitFor()
})

test('a card that the bank unlocks only after the cards were fetched does not go on looking locked', async () => {
  await sandbox('reset')
  const confirm = await turn(locked)
  const page = confirm.page()
  // The answer is lost at once, but the bank acts only on release. The first wait sees the switch
  // still locked; after the release the page has to find out by itself, as the test presses
  // nothing more.
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true, act: 'on release' })
  await confirm.click()
  await read(page, /may have gone through/)
  await page.locator(`${switchOf(locked)}:checked`).waitFor()
  await sandbox('release', { interface: 'ConsumerValNProcess' })
  await page.locator(`${switchOf(locked)}:not(:checked)`).waitFor()
})
