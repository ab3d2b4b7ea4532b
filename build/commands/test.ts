import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { run as runTests } from 'node:test'
import { build } from 'esbuild'
import { chromium } from 'playwright-core'
import { compileBank } from '../bank-module'
import { findBrowser } from '../browser'
import type { Command } from '../command'
import { filesBelow } from '../files'
import { buildSite } from '../site'

/**
 * `npm test`: types, lint, page checks, unit tests and journeys. `npm test -- scripts/app/login tests/login` looks at
 * these folders alone; a single word such as `login` means every folder of that name.
 */
export async function run({ root, workplace, words }: Command): Promise<number> {
  const wanted = (file: string): boolean =>
    !words.length || words.some((word) => file.startsWith(word.replace(/\/?$/, '/')) || file === word || file.includes(`/${word}/`))
  const count = { passed: 0, failed: 0 }
  const check = (name: string, problems: readonly string[]): void => {
    if (problems.length) console.error(`✖ ${name}\n${problems.map((problem) => `  ${problem}`).join('\n')}`)
    else console.log(`✔ ${name}`)
    count[problems.length ? 'failed' : 'passed'] += 1
  }

  check('types', typeProblems(wanted))
  check('lint', lintProblems(wanted))
  const site = join(workplace, 'site')
  check('pages', (await buildSite({ root, out: site, development: true, phone: true })).filter((problem) => wanted(problem.split(' ')[0]!)))

  const units = ['bank', 'build', 'host', 'screens', 'scripts'].flatMap((folder) => filesBelow(root, folder, /\.test\.tsx?$/)).filter(wanted)
  const journeys = filesBelow(root, 'tests', /\.test\.ts$/).filter(wanted)
  await runFiles(count, await compile(root, workplace, units), 8)
  if (journeys.length) {
    const browser = await chromium.launchServer({ executablePath: findBrowser(), args: ['--disable-gpu', '--disable-background-networking'] })
    const bank = await compileBank(root, workplace)
    Object.assign(process.env, { HALVERN_SITE: site, HALVERN_BANK: bank, HALVERN_BROWSER: browser.wsEndpoint() })
    await runFiles(count, await compile(root, workplace, journeys), 4)
    await browser.close()
  }
  console.log(`\n${count.passed} passed, ${count.failed} failed`)
  return count.failed ? 1 : 0
}

function typeProblems(wanted: (file: string) => boolean): string[] {
  const { stdout, status } = spawnSync(process.execPath, ['node_modules/typescript/bin/tsc', '--pretty', 'false'], { encoding: 'utf8', maxBuffer: 1e8 })
  const lines = stdout.split('\n').filter((line) => /^\S.*error TS/.test(line))
  return status === 0 ? [] : lines.length ? lines.filter((line) => wanted(line.split('(')[0]!)) : [stdout || 'The compiler did not run']
}

function lintProblems(wanted: (file: string) => boolean): string[] {
  const { stdout, stderr } = spawnSync('node_modules/.bin/oxlint', ['--type-aware', '--format', 'unix', '--deny-warnings'], { encoding: 'utf8', maxBuffer: 1e8 })
  const lines = stdout.split('\n').filter((line) => /^\S+:\d+:\d+/.test(line))
  if (!lines.length && !/^\s*$|0 problems/.test(stdout) ) return [stdout, stderr]
  return lines.map((line) => line.replace(`${process.cwd()}/`, '')).filter((line) => wanted(line.split(':')[0]!))
}

async function compile(root: string, workplace: string, files: readonly string[]): Promise<string[]> {
  if (!files.length) return []
  const outdir = join(workplace, 'tests')
  await build({
    absWorkingDir: root, entryPoints: [...files], outdir, outbase: root, outExtension: { '.js': '.mjs' }, bundle: true, platform: 'node', format: 'esm',
    packages: 'external', sourcemap: 'inline', logLevel: 'warning', loader: { '.svg': 'text' },
    alias: { '#page': './build/page/index.ts', '#page/jsx-runtime': './build/page/jsx-runtime.ts', '#morvane': './scripts/morvane/kit.ts', '#core': './scripts/app/core/kit.ts' },
  })
  return files.map((file) => join(outdir, file.replace(/\.tsx?$/, '.mjs'))).filter(existsSync)
}

/** Runs test files side by side and tells each test as it ends; what fails is told whole. */
function runFiles(count: { passed: number; failed: number }, files: readonly string[], concurrency: number): Promise<void> {
  if (!files.length) return Promise.resolve()
  return new Promise((resolve) => {
    const stream = runTests({ files: [...files], concurrency, timeout: 120_000 })
    stream.on('test:pass', (test) => {
      if (test.details.type === 'suite' || files.includes(test.name)) return
      count.passed += 1
      console.log(`✔ ${test.name}`)
    })
    stream.on('test:fail', (test) => {
      const { error } = test.details
      if (test.details.type === 'suite' || (files.includes(test.name) && /subtest/.test(error.message))) return
      count.failed += 1
      const cause = error.cause as Error | undefined
      console.error(`✖ ${test.name}\n${(cause?.stack ?? error.stack ?? error.message).replace(/^/gm, '    ')}`)
    })
    stream.on('test:stderr', ({ message }) => process.stderr.write(message))
    stream.on('end', resolve)
    stream.resume()
  })
}
