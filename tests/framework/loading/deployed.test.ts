/*
 * Builds the site as it is deployed and tests that build instead of the development one. It weighs
 * the first and second visits, and checks that early code does not rely on names that come later.
 * It also replaces the version under an open page, asks for unreadable addresses and compares
 * nginx with the sandbox. All tests share one address, and `deploy` decides which build stands
 * behind it, so a test that switches builds has to switch back.
 */
import assert from 'node:assert/strict'
import { extname, join } from 'node:path'
import { test } from 'node:test'
import type { JSHandle, Page } from 'playwright-core'
import { firstLoadLimit, secondVisitLimit, twoVisits } from '../../../build/bench/bytes'
import { filesBelow } from '../../../build/files'
import { headersOf } from '../../../build/headers'
import { languages } from '../../../build/page/text'
import { buildSite } from '../../../build/site'
import { address, browser, deploy, expectError, message, openApp } from '../../app'
import { landed, signInOnWeb } from '../../login/pages'
import { cutOffRest, letRestCome } from './line'
import { hasNginx, startNginx } from './nginx'

const out = join(process.env.HALVERN_SITE!, '../deployed')
// Built and deployed before any test is registered, since the tests below expect this build behind
// the shared address.
await buildSite({ root: process.cwd(), out, development: false, phone: true })
deploy(out)

for (const layout of ['web', 'phone'] as const) {
  test(`the deployed ${layout} sign-in is light in every language, gets no file twice, and next to nothing at a second visit`, async () => {
    for (const language of languages) {
      const { first, second } = await twoVisits(browser, address, { layout, language })
      const story = ({ kilobytes, files }: typeof first): string =>
        `${language}: ${kilobytes.toFixed(1)} KB\n${files.map((file) => file.join(' ')).join('\n')}`
      assert.ok(first.kilobytes <= firstLoadLimit(language), story(first))
      assert.ok(second.kilobytes < secondVisitLimit, story(second))

      const names = first.files.map(([name]) => name)
      assert.equal(new Set(names).size, names.length, story(first))
      // Collects the languages named in the files: `_en.json` gives 'en', while a layout code such
      // as `_IB.html` is in capitals and is dropped. Just the language asked for may remain.
      const tongues = new Set(
        names.flatMap((name) => /_(\w\w)\.(?:json|html)$/.exec(name)?.[1]?.match(/^[a-z]+$/) ?? []),
      )
      assert.deepEqual([...tongues], [language], story(first))
    }
  })
}

/** Every operation and value that scripts can reach by name, as `owner.name`. */
const keepNames = (page: Page): Promise<JSHandle<Map<string, unknown>>> =>
  page.evaluateHandle(() => {
    // Of most owners only functions are kept, while for `window` and the two halvern owners plain
    // values count as well.
    const owners = Object.entries({ ...morvane, loader, guiutils, uibase, halvern: halvern.app, halvernKit, window })
    return new Map(
      owners
        .filter(([, owner]) => typeof owner === 'object')
        .flatMap(([label, owner]) => Object.entries(owner).map(([name, value]) => [`${label}.${name}`, value] as const))
        .filter(
          ([name, value]) => typeof value === 'function' || name.startsWith('window.') || name.startsWith('halvern'),
        ),
    )
  })

/** Late names that are spelt like something else of the first load. */
const namesakes = [
  'app.console',
  'app.download',
  'window.base64',
  'window.rr',
  'util.camera',
  'util.mail',
  'util.map',
  'offline.loadOfflineData',
  'offline.offlineData',
  'offline.Success',
  'offline.sysDateTime',
  'iso.convertNumber',
  'template.executeSqlCallBack',
  'template.show',
  'template.cancel',
]
/** Late names in operations that come first, but that only later screens use. */
const forLaterScreens = [
  'app.CMScardlist',
  'chart.prepareChart',
  'chart.prepareMPChart',
  'guage.prepareGuage',
  'offline.requestLeaves',
  'offline.replyCame',
  'offline.takesUnanswered',
  'offline.executeSqlCallBack',
  'wf.buildWFArray',
  'window.toggleLov',
  'iso.convertRequest',
  'iso.convertResponse',
]

/** Whole from the start. What comes later asks the gates of services, which nobody opens before the sign-in. */
const gatedLater = ['util.launchScreen', 'util.launchSubScreen', 'util.launchCallForm']

test('nothing that comes first calls a name that comes with the rest of the core', async () => {
  // Gathers the texts of the scripts and screens that arrive while the rest of the core is cut
  // off. They are kept as promises and read together later.
  const texts: Promise<string>[] = []
  const prepare = async (page: Page): Promise<void> => {
    page.on(
      'response',
      (answer) => /\/(scripts|screens)\/.+\.(js|html)$/.test(answer.url()) && texts.push(answer.text()),
    )
    await cutOffRest(page)
  }
  // This page only contributes its texts; the names are compared on the phone page that follows.
  await openApp({ prepare })
  const page = await openApp({ layout: 'phone', prepare })
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.locator('.MPinRow .key1:visible').waitFor()
  const mentioned = new Set((await Promise.all(texts)).join(' ').match(/\w+/g))

  const before = await keepNames(page)
  await letRestCome(page)
  // A name counts as late if it is new, or if its function has been replaced by another one. Both
  // maps stay in the page as handles, because functions can be compared by identity only there.
  const late = await page.evaluate(
    ([before, after]) =>
      [...after]
        .filter(([name, value]) => !before.has(name) || (typeof value === 'function' && before.get(name) !== value))
        .map(([name]) => name),
    [before, await keepNames(page)] as const,
  )
  // An empty list would satisfy the next check without proving anything.
  assert.ok(late.length > 0, 'the rest has brought names')
  assert.deepEqual(
    late.filter(
      (name) => mentioned.has(name.split('.')[1]!) && ![...namesakes, ...forLaterScreens, ...gatedLater].includes(name),
    ),
    [],
    'Call these later, or add their part to build/first-load/plan.ts',
  )
})

test('a page whose version has left the site offers a reload, and goes on with the new one', async () => {
  const page = await openApp()
  expectError(page, /^404/)
  // Puts the other build behind the address while the page is open, so the files of the page's own
  // version now answer 404.
  deploy(process.env.HALVERN_SITE!)
  try {
    await signInOnWeb(page, 'single')
    assert.match(await message(page), /new version of halvern/)
    await Promise.all([page.waitForEvent('load'), page.click('#popup_ok')])
    await signInOnWeb(page, 'single')
    await landed(page)
  } finally {
    // Also runs after a failure, as the tests that follow need the deployed build again.
    deploy(out)
  }
})

test('an address that cannot be read is refused, and none leads out of the site', async () => {
  // A lone `%` cannot be decoded and gives 400. Encoded slashes that climb out of the site and a
  // version that does not exist both give 404.
  const statuses = ['/%', '/..%2f..%2f..%2fpackage.json', '/v/none/scripts/morvane.js'].map(
    async (path) => (await fetch(address + path)).status,
  )
  assert.deepEqual(await Promise.all(statuses), [400, 404, 404])
})

test('nginx serves the site with the headers of the sandbox, and leads to the bank', { skip: !hasNginx }, async () => {
  const host = await startNginx(out, `${address}/bank`)
  try {
    // One file of each kind and place stands for its like.
    const kinds = new Map(
      filesBelow(out, '.', /^(?!.*\.br$)/).map((file) => [extname(file) + JSON.stringify(headersOf(file)), file]),
    )
    assert.ok(kinds.size > 10)
    // The start page and a missing version are compared too, each file once with compression and
    // once without, so that error answers and encodings have to agree as well.
    for (const path of ['', 'v/none/scripts/morvane.js', ...kinds.values()])
      for (const encoding of ['br', 'identity'])
        assert.deepEqual(await told(host.address, path, encoding), await told(address, path, encoding), path)

    const page = await openApp({ at: host.address })
    await signInOnWeb(page, 'single')
    await landed(page)
  } finally {
    host.stop()
  }
})

/** What a host says of a file, but for what is its own affair. */
async function told(host: string, path: string, encoding: string): Promise<object> {
  const { status, headers } = await fetch(`${host}/${path}`, { headers: { 'accept-encoding': encoding } })
  // These headers depend on the server, the moment or the way of sending, and would differ between
  // two hosts that serve the same file correctly. The remaining ones have to be equal, and so does
  // the status.
  const own = [
    'connection',
    'keep-alive',
    'date',
    'server',
    'etag',
    'last-modified',
    'content-length',
    'transfer-encoding',
    'accept-ranges',
  ]
  return { status, ...Object.fromEntries([...headers].filter(([name]) => !own.includes(name))) }
}
