/*
 * Times the step to the next page in a table of 1,000 records. The screen's markup and definition
 * are made here and served through routes, then the loader brings it in. One run inside the page
 * fills the records, pages through them and returns the times, of which the median counts.
 */
import type { Page } from 'playwright-core'
import { field, screenData } from '../page/screen-data'
import { type Figure, median } from './figure'

const screen = 'UIUX_BenchEntries'
const fields = {
  on: field.date(),
  details: field.text(),
  amount: field.amount(),
  balance: field.amount(),
  reference: field.text(),
}
const definition = screenData({
  nodes: { Entry: { list: true, fields } },
  containers: { entries: { type: 'TABLE', nodes: ['Entry'], paginationstyle: 'PAGE1', pagesize: 20 } },
})
/**
 * Gives the ids of row 0, such as Entry__on_0, in the order of the fields.
 */
const cells = Object.keys(fields)
  .map((name) => `<td><input type="text" id="Entry__${name}_0" rowno="0"></td>`)
  .join('')
/**
 * The 5 headings are counted by hand, so another field needs another heading.
 */
const markup = `<div id="scr_${screen}_main" class="rolepage"><header id="header" class="header"></header><table id="fgp_entries_table"><thead><tr>${'<th></th>'.repeat(5)}</tr></thead>
  <tbody id="entries_tbody"><tr id="fgp_entries_row_0" rowno="0" class="viewhidden">${cells}</tr></tbody></table></div>`

/** From the press on "next" to the new page being laid out, what was typed on the old one kept. */
export async function tablePaging(page: Page): Promise<Figure> {
  // Both routes must be in place before the loader asks for the screen.
  await page.route(`**/${screen}_*.html`, (route) => route.fulfill({ contentType: 'text/html', body: markup }))
  await page.route(`**/${screen}_*.json`, (route) => route.fulfill({ json: definition }))
  await page.evaluate((name) => loader.loadScreen(name, 'IB', 0), screen)
  await page.locator(`[id="scr_${screen}_main"]:visible`).waitFor()
  const times = await page.evaluate(() => {
    const { data } = morvane
    // The days stay within 01 to 28: record 27 gets 28, and record 28 starts again at 28 % 28 + 1
    // = 1.
    data.scrdata.Entry = Array.from({ length: 1000 }, (_, at) => ({
      on: `2024-01-${String((at % 28) + 1).padStart(2, '0')}`,
      details: `Entry ${at}`,
      amount: at * 1234.5,
      balance: 500000 + at,
      reference: `R${at}`,
    }))
    data.loadData()
    // 1,000 records at 20 a page make 50 pages, so 49 steps lead from the first to the last.
    return Array.from({ length: 49 }, () => {
      const start = performance.now()
      data.changePage('entries', 'N')
      // Reading the box forces the layout at once, which would otherwise fall outside the measured
      // time.
      document.body.getBoundingClientRect()
      return performance.now() - start
    })
  })
  return { what: 'Next page of a table of 1,000 records, 20 a page', value: median(times), unit: 'ms', limit: 16 }
}
