/*
 * Feeds `importProblems` with small projects made up in memory and checks the texts that come
 * back. One test goes through the table of rules import by import, the other through circles among
 * files and among shared topics. No target has to exist as a source: a path that resolves to no
 * file is judged by its beginning all the same.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { posix } from 'node:path'
import { importProblems } from './imports'

const told = (sources: Record<string, string>): string[] =>
  importProblems(new Map(Object.entries(sources))).map(({ text }) => text)
const app = 'scripts/app'

test('an import against the table is told with the rule that it breaks', () => {
  // A case without `broken` must give no problem at all. With it, the pattern has to fit the words
  // of the rule, which shows that the right rule has spoken.
  const cases: [file: string, statement: string, target: string, broken?: RegExp][] = [
    [`${app}/core/session/a.ts`, 'import { b } from', `${app}/core/bank/b`],
    [`${app}/core/bank/a.ts`, 'import type { B } from', `${app}/core/session/b`, /wings before it/],
    [`${app}/core/page/a.ts`, 'import { b } from', '#core', /wings before it/],
    [`${app}/core/kit.ts`, 'export * from', `${app}/core/services/kit`],
    [`${app}/core/kit.ts`, 'export * from', `${app}/shared/orders/b`, /no shared code/],
    [`${app}/core/drawer/a.ts`, 'import { b } from', '#morvane', /one of its wings/],
    [`${app}/shared/orders/a.ts`, 'import', `${app}/cards/b`, /never a feature/],
    [`${app}/cards/lock/a.ts`, 'import b, { c } from', `${app}/cards/b`],
    [`${app}/cards/a.ts`, 'import {\n  b,\n  c,\n} from', `${app}/cards-extra/b`, /never another feature/],
    [`${app}/cards/a.ts`, 'import type { B } from', `${app}/core/page/b`],
    [`${app}/cards/a.ts`, 'import { type B } from', `${app}/core/page/b`, /by #core/],
    [`${app}/cards/a.ts`, 'import * as keys from', 'bank/keys', /a feature knows/],
    [`${app}/cards/a.test.ts`, 'import * as keys from', 'bank/keys'],
    ['screens/cards/a.tsx', 'import type { Ops } from', `${app}/cards/UIUX_Cards`],
    ['screens/cards/a.tsx', 'import { B } from', 'screens/login/b', /never another feature/],
    ['scripts/ui/a.ts', 'const later = import(', `${app}/core/kit`, /nothing of banking/],
    ['bank/a.ts', 'export type { B } from', `${app}/core/bank/b`, /wire/],
  ]
  for (const [file, statement, target, broken] of cases) {
    // Relative names are built from the file's folder, as a source would spell them: from
    // `core/session/a.ts` to `core/bank/b` gives `./../bank/b`.
    const name = target.startsWith('#') ? target : `./${posix.relative(posix.dirname(file), target)}`
    const problems = told({ [file]: `${statement} '${name}'` })
    if (broken) assert.match(problems.join(), broken, `${file} → ${target}`)
    else assert.deepEqual(problems, [])
  }
})

test('files may not load each other in a circle, and shared topics may not know each other in one', () => {
  // `./b` is found only by way of `bank/b/index.ts`, so the circle also depends on folders being
  // resolved to their index.
  const two = { 'bank/a.ts': "import { b } from './b'", 'bank/b/index.ts': "export * from '../c'" }
  assert.deepEqual(told({ ...two, 'bank/c.ts': "import type { A } from './a'" }), [])
  assert.deepEqual(told({ ...two, 'bank/c.ts': "import { a } from './a'" }), [
    'a circle of imports: bank/a.ts → bank/b/index.ts → bank/c.ts → bank/a.ts',
  ])
  // Four different files, so no file loads itself again; the topics still form a circle, and there
  // even an `import type` counts.
  const [orders, payees] = [`${app}/shared/orders/`, `${app}/shared/payees/`]
  assert.deepEqual(
    told({
      [`${orders}a.ts`]: "import { b } from '../payees/b'",
      [`${payees}c.ts`]: "import type { D } from '../orders/d'",
    }),
    [`a circle of imports: ${orders} → ${payees} → ${orders}`],
  )
})
