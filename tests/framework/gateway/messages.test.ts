import assert from 'node:assert/strict'
import { test } from 'node:test'
import { expectError, message, openApp, read } from '../../app'

test('a message shows its arguments as text and gives its answer back', async () => {
  const page = await openApp()
  await page.evaluate(() => {
    Object.assign(morvane.data.messages!, {
      ASK: { type: 'C', Message: 'Pay <b><#></b> to <#>?' },
      TELL: { type: 'S', Message: 'Only <#>' },
      MUTE: { type: 'C' },
    })
  })
  type Second = string | undefined
  const shown = async (code: string, second: Second, answer: string): Promise<unknown[]> => {
    await page.evaluate(
      ([name, text]) => {
        const answers: unknown[] = []
        Object.assign(globalThis, { answers })
        morvane.util.displayMessage(
          name!,
          text ?? ((given: unknown) => answers.push(given)),
          text === undefined ? undefined : (given) => answers.push(given),
        )
      },
      [code, second],
    )
    const text = await message(page)
    await (answer === 'Escape' ? page.keyboard.press('Escape') : page.click(answer))
    await page.waitForFunction(() => (globalThis as unknown as { answers: unknown[] }).answers.length)
    return [text, await page.evaluate(() => (globalThis as unknown as { answers: unknown[] }).answers)]
  }
  assert.deepEqual(await shown('ASK', '10<#><img src=x>', '#popup_ok'), ['Pay 10 to <img src=x>?', [true]])
  assert.deepEqual(await shown('ASK', '10', '#popup_cancel'), ['Pay 10 to <#>?', [false]])
  assert.deepEqual(await shown('ASK', '10', 'Escape'), ['Pay 10 to <#>?', [false]])
  assert.deepEqual(await shown('TELL', 'one<#>two', '#popup_ok'), ['Only one', [true]])
  assert.deepEqual(await shown('TELL', '', '#popup_ok'), ['Only', [true]])
  for (const nothing of ['', 'null', undefined])
    assert.deepEqual(await shown('BA_COM_ERROR', nothing, '#popup_ok'), [
      'That did not work. Please try again in a moment.',
      [true],
    ])
  expectError(page, /No message has the code (NO-SUCH|MUTE)/)
  for (const code of ['NO-SUCH', 'MUTE'])
    assert.deepEqual(await shown(code, undefined, 'Escape'), [
      `Error Code ${code} is Missing. Please Contact Helpdesk.`,
      [true],
    ])
})

test('a message over another one hides it until it is answered; the same one again is told once', async () => {
  const page = await openApp()
  expectError(page, /No message has the code (FIRST|SECOND)/)
  await page.evaluate(() => {
    morvane.util.displayMessage('FIRST', () => (document.title = 'first answered'))
    morvane.util.displayMessage('SECOND')
    morvane.util.displayMessage('SECOND')
  })
  await read(page, /SECOND/)
  await read(page, /FIRST/)
  assert.deepEqual([await page.locator('#popup_container').count(), await page.title()], [0, 'first answered'])
})
