/*
 * Drives the bank's letter form in a real page against a sandbox bank. The first test takes one
 * letter through three sendings: with bad fields, with an answer that leaves its fate open, and
 * again until a reference number comes back. The second part gives answerLost a way to the Send
 * button and a count of the cases at the bank.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { assertAccessible } from '../../accessibility'
import { openAccounts } from '../../accounts/open'
import { atBank, sandbox, told } from '../../app'
import { faultOf, refusal } from '../../fields'
import { answerLost } from '../../orders'

test('a letter reaches the bank once everything is right, and is not lost on the way', async () => {
  const page = await openAccounts('resident')
  await page.getByRole('button', { name: 'Write to us' }).click()
  const form = page.getByRole('dialog')
  const send = form.getByRole('button', { name: 'Send' })
  const comment = form.getByLabel('What can we do')
  assert.equal(await form.getByLabel('Name').inputValue(), 'Meera Krishnan')
  await form.getByRole('button', { name: 'Account' }).click()
  await form.getByRole('button', { name: '3030030000114' }).click()

  // Both faults are raised by one press of Send. The three digits must still be in their field
  // afterwards, so that the customer can correct them.
  await form.getByLabel('Name').fill('')
  await comment.fill('My new card has not come.')
  await form.getByLabel('Mobile').fill('915')
  await send.click()
  assert.match(await refusal(page), /fill this in/)
  assert.match(await faultOf(page, 'id_mob'), /valid mobile number/)
  assert.equal(await form.getByLabel('Mobile').inputValue(), '915')
  await assertAccessible(page)

  await form.getByLabel('Name').fill('Meera')
  await form.getByLabel('Mobile').fill('919800000000')
  // After BANK-BUSY the customer is told that the letter may have gone through, and the form
  // closes.
  await sandbox('next', { interface: 'createDigiCase', errors: [{ errorCode: 'BANK-BUSY' }] })
  await send.click()
  assert.match(await told(page), /may have gone through/)
  assert.equal(await form.count(), 0)
  await page.getByRole('button', { name: 'Write to us' }).click()
  // The account is chosen anew in the reopened form, while the comment has to be there without
  // typing.
  await form.getByRole('button', { name: 'Account' }).click()
  await form.getByRole('button', { name: '3030030000114' }).click()
  assert.equal(await comment.inputValue(), 'My new card has not come.')

  await send.click()
  assert.match(await told(page), /reference number is SR\d+$/)
  assert.equal(await form.count(), 0)
  // findLast takes the newest letter, so an earlier one cannot satisfy the pattern, which needs
  // comment, UCIC and account in this order.
  const sent = await sandbox<{ interface: string; body: unknown }[]>('requests')
  assert.match(
    JSON.stringify(sent.findLast((request) => request.interface.startsWith('createDigiCase'))),
    /My new card.*"UCIC".*"3030030000114"/,
  )
})

answerLost({
  order: 'a letter from a panel',
  reach: async () => {
    const page = await openAccounts('resident')
    await page.getByRole('button', { name: 'Write to us' }).click()
    await page.getByLabel('What can we do').fill('My new card has not come.')
    return page.getByRole('dialog').getByRole('button', { name: 'Send' })
  },
  carriedBy: 'createDigiCase',
  // Counted in the bank's records, not on the page.
  timesDone: async () => (await atBank()).cases.length,
})
