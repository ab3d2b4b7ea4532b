/*
 * Checks the sources, then compiles and runs the tests, and tells both through one tally whose
 * failures decide the exit code. The checks run side by side. One of them builds the site that the
 * journeys open later, so all checks end before the tests begin. Test files are sorted into units
 * that can share a process, units that need their own, and journeys; they are compiled in one go
 * and handed to Node's test runner.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { basename, join, relative } from 'node:path'
import { run as runTests } from 'node:test'
import { build } from 'esbuild'
import { compileBank } from '../bank-module'
import { findBrowser } from '../browser'
import { deviceDays } from '../checks/clock'
import { longComments } from '../checks/comments'
import { importProblems } from '../checks/imports'
import { unreadablePatterns } from '../checks/oldest-browsers'
import type { Problem } from '../checks/problem'
import { means } from '../checks/selection'
import { problemsOf, tools } from '../checks/tools'
import { wordProblems } from '../checks/words'
import { type Command, otherWords } from '../command'
import { filesBelow } from '../files'
import { forNode, pageBuilder } from '../for-node'
import { middlewarePageProblems } from '../middleware-page'
import { buildSite } from '../site'

/** What passed, and what failed: that is told at once, and again at the end, where a long run is read. */
interface Tally {
  passed: number
  readonly failures: string[]
}

const folders = ['bank', 'build', 'host', 'screens', 'scripts', 'styles', 'tests']

/**
 * `npm test`: types, lint, format, unused code, imports, page checks, unit tests and journeys.
 * `npm test -- scripts/app/login tests/login` looks at these folders alone; a single word such as `login` means every
 * folder and file of that name. With `--other-words` every journey meets a bank that says the same otherwise.
 */
export async function run({ root, workplace, words: given }: Command): Promise<number> {
  const words = given.filter((word) => word !== otherWords)
  const files = folders.flatMap((folder) => filesBelow(root, folder, /\.(tsx?|css)$/))
  // One unknown word stops the run, even beside known ones: a misspelt name would otherwise look
  // like a folder without problems.
  const strays = words.filter((word) => !files.some((file) => means(word, file)))
  if (strays.length) {
    console.error(`✖ No folder and no source file is called ${strays.join(' or ')}: nothing was checked`)
    return 1
  }
  const wanted = (file: string): boolean => !words.length || words.some((word) => means(word, file))
  const tally: Tally = { passed: 0, failures: [] }
  const check = async (name: string, found: readonly Problem[] | Promise<readonly Problem[]>): Promise<void> => {
    const isHere = ({ files }: Problem): boolean => !files.length || files.some(wanted)
    const problems = await found
    const elsewhere = problems.filter((problem) => !isHere(problem))
    // A problem outside the chosen folders still fails the check: with `login` chosen, one from
    // another folder is told below `Elsewhere:`. A problem that names no file counts as here,
    // whatever was chosen.
    const told = [...problems.filter(isHere), ...(elsewhere.length ? [{ text: 'Elsewhere:' }, ...elsewhere] : [])]
    if (told.length) fail(tally, name, told.map(({ text }) => `  ${text}`).join('\n'))
    else pass(tally, name)
  }

  const site = join(workplace, 'site')
  const sources = new Map(files.map((file) => [file, readFileSync(join(root, file), 'utf8')]))
  await Promise.all([
    ...tools.map((tool) => check(tool.name, problemsOf(tool))),
    check('imports', importProblems(sources)),
    check('comments', longComments(sources)),
    check("the bank's clock", deviceDays(sources)),
    check('words', wordProblems(sources)),
    check('what the oldest browsers can read', unreadablePatterns(sources)),
    check('the page for the middleware', middlewarePageProblems(root, workplace)),
    check('pages', pageProblems(root, site)),
  ])

  const tests = files.filter((file) => /\.test\.tsx?$/.test(file) && wanted(file))
  const units = tests.filter((file) => !file.startsWith('tests/'))
  // They play the globals of a page, and would take them from one another.
  const alone = units.filter((file) => sources.get(file)!.includes('globalThis'))
  const shared = units.filter((file) => !alone.includes(file))
  const journeys = tests.filter((file) => file.startsWith('tests/'))
  const opened = join(workplace, 'opened')
  if (journeys.length)
    Object.assign(process.env, {
      HALVERN_SITE: site,
      HALVERN_BANK: await compileBank(root, workplace),
      HALVERN_BROWSER: findBrowser(),
      HALVERN_OPENED: opened,
      ...(given.includes(otherWords) && { HALVERN_OTHER_WORDS: 'yes' }),
    })
  // A failure then names the line of the source, not of what was compiled.
  process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --enable-source-maps`
  await runFiles(tally, await compile(root, workplace, [...together(root, workplace, shared), ...alone, ...journeys]))
  // Only a whole run can tell this, since chosen journeys open just some of the screens. The list
  // in `opened` is read here, after the journeys have ended.
  if (journeys.length && !words.length) await check('a journey opens every screen', neverOpened(files, opened))
  const { passed, failures } = tally
  if (failures.length) console.error(`\nWhat failed:\n${failures.join('\n')}`)
  console.log(`\n${passed} passed, ${failures.length} failed`)
  return failures.length ? 1 : 0
}

function pass(tally: Tally, name: string): void {
  tally.passed += 1
  console.log(`✔ ${name}`)
}

function fail(tally: Tally, name: string, why: string): void {
  const failure = `✖ ${name}\n${why}`
  tally.failures.push(failure)
  console.error(failure)
}

async function pageProblems(root: string, out: string): Promise<Problem[]> {
  const problems = await buildSite({ root, out, development: true, phone: true })
  // The pattern has no capturing group, so a match is a list with nothing but the path and can
  // serve as `files`. A text that begins otherwise gets an empty list, which `check` counts as
  // here.
  return problems.map((text) => ({ files: text.match(/^(?:screens|scripts)\/\S+/) ?? [], text }))
}

function neverOpened(files: readonly string[], opened: string): Problem[] {
  const seen = new Set(readFileSync(opened, 'utf8').split('\n'))
  // `UIUX_TransferOwn.tsx` counts as opened whether the list has `UIUX_TransferOwn` or
  // `TransferOwn`.
  const isSeen = (name: string): boolean => seen.has(name) || seen.has(name.replace('UIUX_', ''))
  return files
    .filter((file) => /^screens\/.*\/UIUX_\w+\.tsx$/.test(file) && !isSeen(basename(file, '.tsx')))
    .map((file) => ({ files: [file], text: `${file} is opened by no journey` }))
}

/** Unit tests are done sooner than a process has begun: as many files as there are processors import them all. */
function together(root: string, workplace: string, files: readonly string[]): string[] {
  // With 10 files and 4 processors, group 0 gets the files 0, 4 and 8, and group 3 gets 3 and 7.
  // With 3 files and 8 processors there are 3 groups of one file, so that no group is empty.
  const groups = Array.from({ length: Math.min(files.length, availableParallelism()) }, (_none, at) => ({
    name: join(relative(root, workplace), `units-${at}.ts`),
    files: files.filter((_file, index) => index % availableParallelism() === at),
  }))
  return groups.map(({ name, files }) => {
    writeFileSync(join(root, name), files.map((file) => `import ${JSON.stringify(join(root, file))}\n`).join(''))
    return name
  })
}

async function compile(root: string, workplace: string, files: readonly string[]): Promise<string[]> {
  if (!files.length) return []
  const outdir = join(workplace, 'tests')
  await build({
    absWorkingDir: root,
    entryPoints: [...files],
    outdir,
    outbase: root,
    outExtension: { '.js': '.mjs' },
    ...forNode,
    sourcemap: 'inline',
    loader: { '.svg': 'text' },
    alias: {
      ...forNode.alias,
      ...pageBuilder,
      '#morvane': './scripts/morvane/kit.ts',
      '#core': './scripts/app/core/kit.ts',
    },
  })
  // `outbase` keeps the folders, so the names can be worked out: `tests/a.test.ts` becomes
  // `tests/a.test.mjs` below `outdir`.
  return files.map((file) => join(outdir, file.replace(/\.tsx?$/, '.mjs'))).filter(existsSync)
}

/** Runs test files side by side and tells each test as it ends; what fails is told whole. */
function runFiles(tally: Tally, files: readonly string[]): Promise<void> {
  if (!files.length) return Promise.resolve()
  // This promise is not rejected when a test fails: failures go into the tally, from which `run`
  // takes the exit code.
  return new Promise((resolve) => {
    const stream = runTests({ files: [...files], concurrency: availableParallelism(), timeout: 1_200_000 })
    stream.on('test:pass', (test) => {
      // A suite would be counted beside its own tests, and the runner also reports a file as a
      // test that has the path for its name.
      if (test.details.type === 'suite' || files.includes(test.name)) return
      pass(tally, test.name)
    })
    stream.on('test:fail', (test) => {
      const { error } = test.details
      // A file that fails only because of its tests says so with the word "subtest" and is left
      // out, since those tests have been told already. One that fails by itself, for instance
      // while it is being imported, is told.
      if (test.details.type === 'suite' || (files.includes(test.name) && /subtest/.test(error.message))) return
      // The runner wraps what a test has thrown; the cause holds the stack that leads to the
      // failing line.
      const cause = error.cause as Error | undefined
      fail(tally, test.name, readable(cause?.stack ?? error.stack ?? error.message))
    })
    stream.on('test:stderr', ({ message }) => process.stderr.write(message))
    stream.on('end', resolve)
    // Nobody reads the data of this stream, and a stream that does not flow never ends: without
    // this line the promise would stay open.
    stream.resume()
  })
}

/**
 * Shortens paths to those within the project, drops the frames inside Node and indents what
 * remains by four spaces, so that it stands out below the name of the test.
 */
const readable = (stack: string): string =>
  stack
    .replaceAll(`${process.cwd()}/`, '')
    .replace(/\n +at .*\(?node:(?:internal|async_hooks).*/g, '')
    .replace(/^/gm, '    ')
