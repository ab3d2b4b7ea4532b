// Starts one of the project's commands. Needs nothing but Node: it installs the packages first
// where they are not those of the lock file, then compiles the command and runs it.
import { spawnSync } from 'node:child_process'
import { copyFileSync, existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'

const [name = 'start', ...words] = process.argv.slice(2)
const root = import.meta.dirname
process.chdir(root)
// The sandbox bank is in India, whatever clock the machine keeps; so are its customers in the journeys.
process.env.TZ = 'Asia/Kolkata'

mkdirSync('.build', { recursive: true })
const installedFrom = join(root, 'node_modules', '.installed-from.json')
const isInstalled = () =>
  existsSync(installedFrom) && readFileSync(installedFrom).equals(readFileSync('package-lock.json'))
if (!isInstalled()) installOnce()

for (const folder of readdirSync('.build'))
  if (isLeftBehind(folder)) rmSync(join('.build', folder), { recursive: true, force: true })
const workplace = mkdtempSync(join(root, '.build', `${name}-${process.pid}-`))
process.on('exit', () => rmSync(workplace, { recursive: true, force: true }))
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(130))
// Who ends npm ends this command, too: npm passes no signal on, and the port would stay taken.
const { ppid } = process
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === ppid || process.exit(130), 500).unref()

const { build } = await import('esbuild')
const outfile = join(workplace, 'command.mjs')
await build({
  entryPoints: [`build/commands/${name}.ts`],
  outfile,
  bundle: true,
  platform: 'node',
  format: 'esm',
  packages: 'external',
  sourcemap: 'inline',
  logLevel: 'warning',
})
const { run } = await import(pathToFileURL(outfile).href)
const code = await run({ root, workplace, words })
if (typeof code === 'number') process.exit(code)

/** A command that was killed could not clear its folder. */
function isLeftBehind(folder) {
  const [, owner] = /^[a-z]+-(\d+)-/.exec(folder) ?? []
  try {
    return Boolean(owner) && !process.kill(Number(owner), 0)
  } catch (failure) {
    return failure.code === 'ESRCH'
  }
}

/**
 * Installing empties the packages' folder first:
 * of several commands started together, one installs and the others wait.
 */
function installOnce() {
  const lock = join(root, '.build', 'installing')
  const started = Date.now()
  for (let first = true; ; first = false) {
    try {
      mkdirSync(lock)
      break
    } catch {
      if (first) console.log('Waiting for the packages …')
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 500)
      if (Date.now() - started > 300_000) rmSync(lock, { recursive: true, force: true })
    }
  }
  try {
    if (isInstalled()) return
    console.log('Installing packages …')
    const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm'
    const { status } = spawnSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { stdio: 'inherit' })
    if (status === 0) copyFileSync('package-lock.json', installedFrom)
    else process.exitCode = status ?? 1
  } finally {
    rmSync(lock, { recursive: true, force: true })
  }
  if (process.exitCode) process.exit()
}
