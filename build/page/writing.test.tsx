/*
 * Checks the HTML writer and the script order. The first test expects a given problem from each
 * flawed view and none from a sound one; the second gives `scriptsOf` a made-up file check, so it
 * needs no built site.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { scriptsOf } from '../page-scripts'
import { onPage, type Piece, same } from './index'
import { write } from './jsx-runtime'

/**
 * Ids and problems start empty for each view, so no case sees another's. The language is `ta`
 * because the first flaw is an empty `ta` text.
 */
const written = (view: () => Piece): { html: string; problems: string[] } => {
  const problems: string[] = []
  return { html: write(view, { language: 'ta', layout: 'MB', ids: new Set(), problems }), problems }
}

test("a page's flaws are told: a lacking text, an id twice, words in one language, a call never made", () => {
  const flaws: [view: () => Piece, problem: RegExp][] = [
    [() => <p>{{ ...same('Balance'), ta: '' }}</p>, /"Balance" has no text in "ta"/],
    [
      () => (
        <>
          <p id="total" />
          <b id="total" />
        </>
      ),
      /<b id="total"> stands twice/,
    ],
    [() => <p>Balance</p>, /"Balance" stands in one language only/],
    [() => <p data-on-clik={onPage((page) => page.toggleModal('terms'))} />, /Nobody listens for data-on-clik/],
  ]
  // The problems are joined into one string, so a case passes if the expected one is among them.
  for (const [view, problem] of flaws) assert.match(written(view).problems.join(), problem)
  // Both texts come from `same`, so they count as translated and raise no problem; they are
  // escaped all the same.
  assert.deepEqual(
    written(() => <p title={same('"A" & <b>')}>{same('<i>')}</p>),
    { html: '<p title="&quot;A&quot; &amp; &lt;b&gt;">&lt;i&gt;</p>', problems: [] },
  )
})

test('a page lists its own script first, then the others that are there, in the order that decides who wins', () => {
  // The default `absent` matches the empty string alone, so all scripts are taken to be there.
  const names = (screen: string, layout: 'IB' | 'MB', absent = /^$/): string[] =>
    scriptsOf(screen, layout, (path) => !absent.test(path)).map((path) => /\/(\w+)\.js$/.exec(path)![1]!)
  assert.deepEqual(names('UIUX_MFISADashboardHome', 'IB'), [
    'UIUX_MFISADashboardHome',
    'UIUX_DashboardHome',
    'UIUX_AssetTabDetails',
    'UIUX_MFISADashboardHome',
    'UIUX_DashboardLanding',
  ])
  assert.deepEqual(names('UIUX_LOGIN', 'MB', /MFIDetails/), ['UIUX_LOGIN', 'tripleDes'])
  assert.deepEqual(names('UIUX_LOGIN', 'IB'), ['UIUX_LOGIN', 'UIUX_MFIDetails'])
  assert.deepEqual(names('UIUX_ForgotUserID', 'MB'), [])
})
