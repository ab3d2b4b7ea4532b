import assert from 'node:assert/strict'
import { basename } from 'node:path'
import { test } from 'node:test'
import { filesBelow } from '../../build/files'
import { barriers } from '../accessibility'
import { openApp } from '../app'

const pages = filesBelow(process.env.HALVERN_SITE!, '.', /_en\.html$/).map((file) => basename(file))

for (const [layout, code] of [
  ['web', 'IB'],
  ['phone', 'MB'],
] as const) {
  test(`no ${layout} page, in any state, keeps out a customer with a screen reader or a keyboard`, async () => {
    const page = await openApp({ layout, path: layout === 'web' ? '/fragments/' : '/fragments/phone.html' })
    const found: string[] = (await barriers(page)).map((barrier) => `the running page: ${barrier}`)
    await page.addStyleTag({
      content:
        '.modalscreen { display: block !important; position: static !important } ' +
        '.tabcontent, .cbox-body { display: block !important }',
    })
    for (const file of pages.filter((file) => file.includes(`_${code}_`))) {
      await page.evaluate(async (file) => {
        const markup = new DOMParser().parseFromString(await (await fetch(file)).text(), 'text/html')
        for (const hidden of markup.querySelectorAll('.dispnone, .viewhidden'))
          hidden.classList.remove('dispnone', 'viewhidden')
        for (const place of markup.querySelectorAll('[data-text]')) place.textContent = 'A text of the bank'
        document.getElementById(loader.currdiv)!.replaceChildren(markup.querySelector('.rolepage')!)
      }, file)
      found.push(...(await barriers(page)).map((barrier) => `${file}: ${barrier}`))
    }
    assert.deepEqual(found, [])
  })
}
