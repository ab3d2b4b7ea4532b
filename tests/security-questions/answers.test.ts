/*
 * Sets the three security questions on the phone and checks that they count as saved on the bank's
 * confirmation alone. The screen shows one question at a time, so the helpers answer the first two
 * and leave the test at the third, where the answers are sent.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { atBank, message, openApp, read, sandbox, sent, signIn } from '../app'
import { enter, isRefused } from '../fields'
import { answerLost } from '../orders'

/** As far as the third question, typed straight on: whoever has a question is led to its answer. */
async function answerTwo(page: Page): Promise<void> {
  // Typed at the keyboard, not filled into a field, so the test fails if the answer does not have
  // the focus.
  for (const answer of ['Scooter', 'Greenfield']) {
    await page.keyboard.type(answer)
    await page.click('#secquestion_next')
  }
}
async function open(): Promise<Page> {
  const page = await openApp({ layout: 'phone' })
  await signIn(page)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_SecurityQuestions'))
  await page.waitForSelector('.question-box:has-text("school")')
  return page
}

test('three different questions are answered, and only the bank’s word says that they are saved', async () => {
  const page = await open()
  await page.click('.question-box')
  // Row 4 is the question that the bank numbers 5, which becomes the first of the three.
  await page.click('#fgp_security_question_list_row_4')
  await answerTwo(page)
  // Going back from the third question meets the second first, and both must still show their
  // answers.
  for (const [question, answer] of [
    ['school', 'Greenfield'],
    ['vehicle', 'Scooter'],
  ]) {
    await page.getByRole('button', { name: 'Back' }).click()
    await page.waitForSelector(`.question-box:has-text("${question}")`)
    assert.equal(await page.inputValue('#user_question_answer'), answer)
  }
  for (const _question of [1, 2]) await page.click('#secquestion_next')
  // Blanks alone count as no answer.
  await page.fill('#user_question_answer', '  ')
  await page.click('#submit')
  await isRefused(page, /Please enter your answer\./)
  await enter(page, { user_question_answer: 'St. Joseph’s ' })
  assert.equal(await page.inputValue('#user_question_answer'), 'St. Joseph’s', 'the bank compares letter by letter')
  // An answer without an error is not yet a success: with the status pending, the customer must
  // not read that anything was saved.
  await sandbox('next', { interface: 'SetUserSecretAnswerCustom', body: { SecurityQuesStatus: 'pending' } })
  await page.click('#submit')
  await read(page, /not confirmed/)
  await page.click('#submit')
  assert.match(await message(page), /saved your answers/)

  const { number: ucic, securityAnswers } = await atBank()
  assert.equal(securityAnswers.map(({ question }) => question).join(), '5,1,2')
  const [first] = (await sent('SetUserSecretAnswerCustom')).at(-1)!.body.SecretQuestion as object[]
  // The recorded request shows the answer masked. Comparing as JSON also fixes the order of the
  // fields.
  const expected = { ucic, quesDesc: 'WHAT WAS YOUR FIRST VEHICLE?', question: '5', answer: '***' }
  assert.equal(JSON.stringify(first), JSON.stringify(expected))
})

answerLost({
  order: 'a change of the security answers',
  reach: async () => {
    const page = await open()
    await page.click('.question-box')
    await page.click('#fgp_security_question_list_row_4')
    await answerTwo(page)
    await page.fill('#user_question_answer', 'Udupi')
    return page.locator('#submit')
  },
  carriedBy: 'SetUserSecretAnswerCustom',
  // Gives 0 or 1: the first question is number 5 once the change has been made.
  timesDone: async () => Number((await atBank()).securityAnswers[0]!.question === '5'),
  says: /not confirmed/,
  again: /saved your answers/,
})
