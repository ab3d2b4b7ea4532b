/*
 * Walks through the app in a browser that has been made to lack what the oldest supported ones
 * lack. Scripts lose the listed names, lookbehind patterns and module workers before the app
 * starts, and style sheets are rewritten on their way to the page. The same customer journey then
 * runs in both layouts: loans, cards and a part payment of a bill. The web layout goes on to a tax
 * upload and a check of how panels are stacked.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { unknownToOldest } from '../../../build/oldest-browsers'
import { pressBack, sandbox } from '../../app'
import { shows } from '../../bills/bills'
import { enter, isRefused } from '../../fields'
import { arrived, press, typeOtp, way } from '../../steps'
import { first, upload } from '../../taxes/taxes'
import { openLanding } from '../../transfers/transfers'

/** Runs in the page before anything else: the browser forgets what the oldest ones have not learnt yet. */
function grownOld(unknown: typeof unknownToOldest): void {
  // Follows a dotted path down from window. A holder that is missing gives undefined, and the
  // deletion then falls on an empty object instead of failing.
  const valueAt = (path: string): object | undefined =>
    path
      .split('.')
      .reduce<unknown>((holder, name) => (holder as Record<string, unknown> | undefined)?.[name], window) as
      | object
      | undefined
  for (const [path, names] of Object.entries(unknown))
    for (const name of names) Reflect.deleteProperty(valueAt(path) ?? {}, name)
  // The build writes the patterns that those browsers cannot read as calls.
  window.RegExp = new Proxy(RegExp, {
    // Lookbehind such as (?<=a) or (?<!a) throws here, while a named group such as (?<year>a)
    // passes, since the character after the bracket is neither = nor !. Passing on the constructor
    // that was called keeps subclasses of RegExp intact.
    construct(target, [pattern, ...flags]: [unknown, ...unknown[]], made) {
      if (/\(\?<[=!]/.test(String(pattern)))
        throw new SyntaxError('Invalid regular expression: invalid group specifier name')
      return Reflect.construct(target, [pattern, ...flags], made) as RegExp
    },
  })
  // Firefox before 114 takes every worker for a plain script.
  window.Worker = new Proxy(Worker, {
    // The second argument is dropped, and with it a type of module.
    construct: (target, [address]: [string]) => new target(address),
  })
}

/** However often Tab is pressed, it does not reach what stands behind an open panel. */
async function staysInPanel(page: Page): Promise<void> {
  await press(page, 'Home')
  await press(page, 'Write to us')
  const letter = page.getByRole('dialog')
  await letter.waitFor()
  for (let presses = 0; presses < 20; presses++) {
    await page.keyboard.press('Tab')
    // After the last field comes the browser's own bar.
    assert.equal(await page.locator('body :focus:not([role="dialog"], [role="dialog"] *)').count(), 0)
  }
  await letter.getByRole('button', { name: 'Cancel' }).click()
}

/** A rule with a selector that the browser does not know is none. */
async function growOld(page: Page): Promise<void> {
  // Playwright sends the function to the page as text, so it may use nothing from this module; the
  // list has to travel as its argument.
  await page.addInitScript(grownOld, unknownToOldest)
  await page.route(/\.css(\?|$)/, async (route) => {
    const response = await route.fetch()
    // A browser drops the whole rule when it meets an unknown selector, so renaming the
    // pseudo-class takes the declarations away as well.
    await route.fulfill({ response, body: (await response.text()).replaceAll(':has(', ':unknown(') })
  })
}

for (const layout of ['web', 'phone'] as const)
  test(`the oldest browsers show loans and cards, and pay a bill: ${layout}`, async () => {
    await sandbox('reset')
    const page = await openLanding({ layout, prepare: growOld })
    await page.getByRole('tab', { name: 'Loans' }).click()
    await page.getByText('48 Months', { exact: true }).first().waitFor()

    await page.getByRole('button', { name: 'Debit cards' }).first().click()
    await page.getByText('4000 **** **** 7811').first().waitFor()
    if (layout === 'phone') await pressBack(page)
    else await staysInPanel(page)

    await press(page, 'Payments')
    await way(page, layout === 'web' ? 'Pay my bills' : 'My bills')
    await way(page, 'Deccan Electricity')
    await press(page, layout === 'web' ? 'Continue' : 'Pay')
    // The amount due has to be in place first, or a late answer could overwrite what is typed
    // below.
    await page.waitForFunction(() => morvane.data.getElemValue('BillerAmount') === '1,250.50')
    // The web layout has a field of its own for a part payment; on the phone the amount due is
    // itself changed.
    const [field, onward] = layout === 'web' ? ['summ_partAmount', 'Confirm with OTP'] : ['BillerAmount', 'Continue']
    if (layout === 'web') await press(page, 'Continue')
    await enter(page, { [field]: '0' })
    await press(page, onward)
    await isRefused(page, /₹1 or more|above zero/)
    await enter(page, { [field]: '300' })
    await press(page, onward)
    if (layout === 'phone') await press(page, 'Confirm with OTP')
    await page.locator('.code-sent', { hasText: 'sent an OTP' }).waitFor()
    await typeOtp(page)
    await press(page, 'Pay now')
    // 1,250.50 due less 300.00 paid leaves 950.50.
    assert.match(await shows(page, 'success'), /300\.00.*Left to pay\s+₹950\.50/s)
    if (layout === 'phone') return

    await press(page, 'Payments')
    await way(page, 'GST')
    await way(page, 'Upload a GST challan')
    await arrived(page, 'UIUX_GSTChallan')
    await upload(page, 0, first, 2500)
    await page.locator('#fgp_container_table_1_row_0.is-read').waitFor()
    await press(page, 'Read the terms')
    // The point lies near the left edge, where the site's menu stands. If the menu were on top, no
    // modalscreen would be found around the element, and the empty string would fail the match.
    const atMenu = await page.evaluate(() => document.elementFromPoint(20, 300)?.closest('.modalscreen')?.className)
    assert.match(atMenu ?? '', /open/, 'a panel lies above the whole page, the menu of the site, too')
  })
