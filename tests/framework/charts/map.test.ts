import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openCharts } from './open'

async function onPhoneAt(latitude: number, longitude: number): Promise<Page> {
  const page = await openCharts({ layout: 'phone' })
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({ latitude, longitude })
  return page
}
const mapOf = (page: Page): ReturnType<Page['frameLocator']> => page.frameLocator('dialog iframe')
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
  for (const y of [300, 600]) await map.locator('#map_canvas').dblclick({ position: { x: 180, y } })
  assert.deepEqual(await dots(page), ['blue', 'plain'])
  const take = map.getByRole('button', { name: 'Get Location' })
  await map.locator('.leaflet-popup').nth(1).waitFor({ state: 'detached' })
  const [latitude, longitude] = (await map.locator('.leaflet-popup p').allInnerTexts()).map((line) =>
    Number(line.split(': ')[1]),
  )
  await take.click()
  assert.deepEqual(JSON.parse(await page.innerText('#said:not(:empty)')), { latitude, longitude })
  assert.ok(latitude! < 12.97 && latitude! > 12.95, 'south of the position')
})

test('a route is drawn, or the map says that there is none', async () => {
  const page = await onPhoneAt(12.97, 77.64)
  await page.click('#showRoute')
  await mapOf(page).locator('.map-route').waitFor()
  await page.click('dialog >> text=Close')
  const findsNone = async (button: string): Promise<void> => {
    const told = new Promise((resolve) =>
      page.once('dialog', (alert) => void alert.accept().then(() => resolve(alert.message()))),
    )
    await page.click(button)
    assert.equal(await told, 'No Route found')
    assert.equal(await mapOf(page).locator('.map-route').count(), 0)
    await page.click('dialog >> text=Close')
  }
  await findsNone('#showNoRoute')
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
  assert.deepEqual(await dots(page), ['red', 'green'])
  await map.locator('#map_canvas').click({ position: { x: 180, y: 545 } })
  await map.getByAltText('12.961, 77.6387').waitFor()
  assert.deepEqual(await dots(page), ['red', 'green'])
})
