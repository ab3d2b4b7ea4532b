/*
 * Draws charts, gauges and maps in the running app and checks them by what reaches the page:
 * coloured shapes, texts, markers and the values handed back. Charts are drawn from the records of
 * the screen, either when it opens or by calls from the test, and their drawing ends later than
 * the call. The tests therefore wait for a change in the page. Maps stand in a frame within a
 * dialog and take their position from the browser.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page, Route } from 'playwright-core'
import { barriers } from '../../accessibility'
import { expectError, openApp } from '../../app'
import { openCharts } from './open'

/**
 * The columns have no names of their own, so they are found by the colour of the first figure.
 */
const columns = '#fgp_spending_chart path[fill="#0b4f5c"]'

test('a chart flips to its table and back, tells a click, and leaves the form beside it its record', async () => {
  const page = await openCharts({ layout: 'phone', language: 'hi' })
  await page.locator(columns).nth(1).click()
  assert.equal(await page.innerText('#clicked'), 'May,44050.5')
  // The figures can also be reached as buttons with the keyboard. The button reads 30,000, but the
  // page is told the plain number.
  await page.getByRole('button', { name: '30,000' }).first().press('Enter')
  assert.equal(await page.innerText('#clicked'), 'April,30000')

  const shown = (): Promise<boolean[]> =>
    Promise.all(['chart', 'tablebox'].map((box) => page.isVisible(`#fgp_spending_${box}`)))
  await page.click('#fgp_spending_flip_btn')
  assert.deepEqual(await shown(), [false, true])
  await page.click('#fgp_spending_flip_btn')
  assert.deepEqual(await shown(), [true, false])

  await page.fill('#Month__note', 'Typed')
  // The chart and the form use the same records of months. The typed note has to arrive in the
  // first, and the last must still have its own.
  const notes = await page.evaluate(() =>
    (morvane.data.buildScreen().Month as { note: string }[]).map(({ note }) => note),
  )
  assert.deepEqual([notes[0], notes.at(-1)], ['Typed', 'A note on July'])

  assert.equal(await page.innerText('#fgp_spending_chart strong'), 'महीना')
  // The caption is translated for the drawing only. The description keeps its key, so the same
  // chart can be drawn again from it.
  assert.equal(await page.evaluate(() => morvane.data.scrmetadata.chartsmap.spending?.caption), 'LIT_UI_MONTH')
  assert.deepEqual(await barriers(page), [])
})

test('every type of chart and gauge draws its figures, and none fails without any', async () => {
  const page = await openCharts({ layout: 'web' })
  const { count, empty } = await page.evaluate(async () => {
    const { chart, guage, data } = morvane
    const { chartsmap, gaugemap } = data.scrmetadata
    // Picks the sample description whose data suit a type. A data model not listed here uses the
    // one called series.
    const models: Record<string, string> = { SC: 'stacks', MP: 'tree', SB: 'scatter', BS: 'bubble' }
    const box = document.getElementById('fgp_series_chart')!
    const draws = [
      ...Object.entries(chart.chartdetails).map(([charttype, { datamodel }]) => ({
        type: charttype,
        // The id is replaced so that every type draws into the same box. A chart adds the rest of
        // the box's id itself, while a gauge below needs it whole.
        draw: () => chart.prepareChart({ ...chartsmap[models[datamodel] ?? 'series'], id: 'series', charttype }),
      })),
      ...Object.keys(guage.guagedetails).map((type) => ({
        type,
        draw: () => guage.prepareGuage({ ...gaugemap[type], id: box.id }),
      })),
    ]
    const drawn = (draw: () => void): Promise<unknown> =>
      new Promise((resolve) => {
        // The observer is set before the drawing starts, or a change made at once would be missed.
        // A type that changes nothing in the box leaves this waiting, and the test does not pass.
        new MutationObserver(resolve).observe(box, { childList: true })
        draw()
      })
    // The drawing that belongs to the screen has to be over, or it would be taken for that of the
    // first type.
    while (!box.querySelector('svg')) await new Promise(requestAnimationFrame)
    // Axes and empty scales are grey: these are the colours of the first figure, a rise, the bulb and the lamps.
    const marks = ['#0b4f5c', '#1a6a3f', '#e9c46a', 'rgb(90,169,181)'].map(
      (colour) => `[fill="${colour}"], [stroke="${colour}"]`,
    )
    const empty = []
    for (const { type, draw } of draws) {
      await drawn(draw)
      if (!box.querySelector(`svg :is(${marks.join()})`)) empty.push(type)
    }
    // Without data a type need not show a figure. It only has to put something into the box and
    // not throw.
    data.scrdata = {}
    for (const { draw } of draws) await drawn(draw)
    return { count: draws.length, empty }
  })
  // The number guards against a list that lost types, as an empty list would leave nothing to
  // fail.
  assert.deepEqual({ count, empty }, { count: 73 + 9, empty: [] })
})

test('names from outside stay text, a long one hides no other, and ten parts get ten colours', async () => {
  const page = await openCharts({ layout: 'phone' })
  const names = ['<img id="smuggled">', 'Rent and maintenance of the house', 'Food', 'Fuel', 'Gifts']
  await page.evaluate((names) => {
    const { chart, data } = morvane
    const monthsOf = (names: string[]): object[] => names.map((name) => ({ name, Spent: [{ amount: 100 }] }))
    const { spending } = data.scrmetadata.chartsmap
    Object.assign(data.scrdata, { Month: monthsOf('A B C D E F G H I J'.split(' ')) })
    // The pie has to take its ten months during this call, since the records are replaced right
    // after it.
    chart.prepareChart({ ...spending, id: 'series', charttype: 'Pie2D' })
    Object.assign(data.scrdata, { Month: monthsOf(names) })
    chart.prepareChart(spending!)
  }, names)
  // The short names must be in the drawing itself. The first one is looked for in full when the
  // pointer is on its column, where its markup has to appear as plain text.
  for (const name of names.slice(2)) await page.locator('#fgp_spending_chart svg').getByText(name).waitFor()
  await page.locator(columns).first().hover()
  await page.locator('#fgp_spending_chart .chart-drawing').getByText(names[0]!).waitFor()
  assert.equal(await page.locator('#smuggled').count(), 0)
  const fills = await page
    .locator('#fgp_series_chart path[stroke="#fff"]')
    .evaluateAll((parts) => parts.map((part) => part.getAttribute('fill')))
  assert.equal(new Set(fills).size, 10)
})

test('the kit comes with the first chart; the loader counts each until it is drawn, or known to fail', async () => {
  const fetched: string[] = []
  const page = await openApp({
    path: '/fragments/',
    prepare: (page) => page.on('request', (asked) => fetched.push(asked.url())),
  })
  assert.deepEqual(
    fetched.filter((address) => /chart-kit|Map\./.test(address)),
    [],
  )

  // The handler only keeps the request and does not answer it. The kit stays on its way until the
  // abort below, which leaves time to read the counter at 9.
  const held = new Promise<Route>((resolve) => void page.route(/chart-kit/, resolve))
  await page.evaluate(() => morvane.util.launchScreen('UIUX_Charts'))
  await page.waitForSelector('#Month__note:visible')
  assert.equal(await page.evaluate(() => morvane.chart.renderingcnount), 9)
  await (await held).abort()
  // A failed kit has to count down as well, or the loader would wait for charts that never come.
  await page.waitForFunction(() => morvane.chart.renderingcnount <= 0)
  assert.equal(await page.innerText('#fgp_spending_chart'), 'The chart could not be loaded.')
})

test('hooks change a chart before it is drawn; one that fails, and a type that nobody knows, stop nothing', async () => {
  const page = await openCharts({ layout: 'phone' })
  expectError(page, /manipulatechart|no chart or gauge/)
  await page.evaluate(() => {
    const { chart, data } = morvane
    // This hook fails each time. The prefix in ₹44,050.50 shows that the other one still ran and
    // that its change was drawn.
    chart.manipulatechart = () => JSON.parse('')
    chart.updateChartBeforeRender = (_type, description) => (description.chart.numberPrefix = '₹')
    chart.prepareChart({ id: 'spark', charttype: 'Unheard' })
    chart.prepareChart(data.scrmetadata.chartsmap.spending!)
  })
  // The table lies hidden behind the chart, so its cell is awaited in the document and not on the
  // screen.
  await page.locator('#fgp_spending_chart td', { hasText: '₹44,050.50' }).waitFor({ state: 'attached' })
  await page.waitForSelector('#fgp_spark_chart .chart-excuse')
})

async function onPhoneAt(latitude: number, longitude: number): Promise<Page> {
  const page = await openCharts({ layout: 'phone' })
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({ latitude, longitude })
  return page
}
const mapOf = (page: Page): ReturnType<Page['frameLocator']> => page.frameLocator('dialog iframe')
/**
 * The colour is read from the file name of the icon, so red-dot gives red. An icon named otherwise
 * makes this throw.
 */
const dots = (page: Page): Promise<string[]> =>
  mapOf(page)
    .locator('.leaflet-marker-icon')
    .evaluateAll((icons) => icons.map((icon) => /(\w+)-dot/.exec(icon.getAttribute('src')!)![1]!))

test('the map shows the screen’s markers and the position, and hands the last picked point back', async () => {
  const page = await onPhoneAt(12.97, 77.64)
  const map = mapOf(page)
  await page.click('#showBranches')
  await map.getByText('Double tap on the map to capture the location').click()
  assert.deepEqual(await dots(page), ['red', 'blue'])

  await map.getByTitle('Click to recenter the map').click()
  await map.getByAltText('12.97, 77.64').waitFor()
  // Two points are picked, one below the other, but only one plain marker may remain.
  for (const y of [300, 600]) await map.locator('#map_canvas').dblclick({ position: { x: 180, y } })
  assert.deepEqual(await dots(page), ['blue', 'plain'])
  const take = map.getByRole('button', { name: 'Get Location' })
  // The first popup may still be closing. Only when one is left do the lines below make exactly
  // one latitude and one longitude.
  await map.locator('.leaflet-popup').nth(1).waitFor({ state: 'detached' })
  const [latitude, longitude] = (await map.locator('.leaflet-popup p').allInnerTexts()).map((line) =>
    Number(line.split(': ')[1]),
  )
  await take.click()
  assert.deepEqual(JSON.parse(await page.innerText('#said:not(:empty)')), { latitude, longitude })
  // The last point lies below the middle of the map, so its latitude is a little smaller than that
  // of the position.
  assert.ok(latitude! < 12.97 && latitude! > 12.95, 'south of the position')
})

test('a route is drawn, or the map says that there is none', async () => {
  const page = await onPhoneAt(12.97, 77.64)
  await page.click('#showRoute')
  await mapOf(page).locator('.map-route').waitFor()
  await page.click('dialog >> text=Close')
  const findsNone = async (button: string): Promise<void> => {
    // The listener has to be there before the click. An open alert stops the page, and the click
    // would not come to an end.
    const told = new Promise((resolve) =>
      page.once('dialog', (alert) => void alert.accept().then(() => resolve(alert.message()))),
    )
    await page.click(button)
    assert.equal(await told, 'No Route found')
    assert.equal(await mapOf(page).locator('.map-route').count(), 0)
    await page.click('dialog >> text=Close')
  }
  await findsNone('#showNoRoute')
  // An answer may hold a route that is nothing, or a line without points. Both count as no route.
  // The handler added last is asked first, so the second round gets its own answer.
  for (const garbled of [null, { type: 'Feature', geometry: { type: 'LineString', coordinates: [] } }]) {
    await page.route(/map\/route/, (route) => route.fulfill({ json: { features: [garbled] } }))
    await findsNone('#showRoute')
  }
})

test('only places within the radius are shown, each with its address; a tap moves the centre', async () => {
  const page = await onPhoneAt(12.975, 77.638)
  const map = mapOf(page)
  await page.click('#showNearby')
  await map.getByAltText('12.9784, 77.6408').click()
  await map.getByText(/^Cross \d+, Main/).waitFor()
  // One place lies within the radius, in red, and green marks the centre.
  assert.deepEqual(await dots(page), ['red', 'green'])
  await map.locator('#map_canvas').click({ position: { x: 180, y: 545 } })
  // The tap below the middle moves the centre south, from 12.975 to 12.961. The same two colours
  // afterwards show that it moved and that no second centre was added.
  await map.getByAltText('12.961, 77.6387').waitFor()
  assert.deepEqual(await dots(page), ['red', 'green'])
})
