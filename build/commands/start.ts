/*
 * Serves a development site and keeps it up to date. A request for a document first waits for a
 * look at the sources, and for a build if one of them is newer than the last build. Two folders
 * take turns, one served while the other is written, and the variables in `run` hold which one is
 * current, so that a switch is a single assignment.
 */
import { join } from 'node:path'
import { loadBank } from '../bank-module'
import { type Command, otherWords } from '../command'
import { listen, serveSite, type Handler } from '../server'
import { buildSite, newestChange } from '../site'

/** `npm start`: builds, serves the site, the phone and the sandbox bank, and builds again when a source has changed. */
export async function run({ root, workplace, words }: Command): Promise<number | undefined> {
  const port = Number(process.env.PORT ?? 8080)
  // Port 0 passes: the system then picks a free one, which is why the message prints `taken`.
  if (!Number.isInteger(port) || port < 0 || port > 65_535) {
    console.error(`PORT=${process.env.PORT} is no port. Set a number: PORT=8081 npm start`)
    return 1
  }
  let site = ''
  let built = 0
  let bank: Handler | undefined
  let building: Promise<void> | undefined

  const bankChange = (): number => newestChange(root, ['bank'])
  let bankBuilt = 0
  /** A build takes the folder that is not served: whatever is wrong with a source, the last whole site stays. */
  async function refresh(): Promise<void> {
    const change = newestChange(root)
    if (change <= built) return
    const out = join(workplace, site.endsWith('a') ? 'site-b' : 'site-a')
    const problems = await buildSite({ root, out, development: true, sourceMaps: true, phone: true })
    for (const problem of problems) console.warn(`! ${problem}`)
    if (bankChange() > bankBuilt) {
      bank = (await loadBank(root, workplace)).bankServer(words.includes(otherWords))
      bankBuilt = bankChange()
    }
    // Reached only when nothing above has thrown; otherwise the next document tries again.
    // `change` was read before the build, so a source saved meanwhile is newer and brings on
    // another one.
    built = change
    site = out
  }
  // Requests that arrive during a build wait for that same build; two at once would write into one
  // folder.
  const fresh = (): Promise<void> => (building ??= refresh().finally(() => (building = undefined)))

  // A failure here is not caught, because there is no earlier site to fall back on. It also sets
  // `bank` before the first request, which `bank!` relies on.
  await fresh()
  // `/phone/app.html?user=resident` is a document; a script or a stylesheet is not, and starts no
  // build.
  const isDocument = (url = '/'): boolean =>
    /^\/(index\.html|phone(\/(app\.html)?)?|fragments(\/\w*(\.html)?)?)?(\?|$)/.test(url)
  const server = serveSite(
    () => site,
    async (request, response) => {
      if (isDocument(request.url)) await fresh().catch((failure: unknown) => console.error(String(failure)))
      return bank!(request, response)
    },
  )
  try {
    const taken = await listen(server, port, process.env.HOST || undefined)
    console.log(
      `
  Internet banking   http://localhost:${taken}/
  Phone app          http://localhost:${taken}/phone
  Sign in as resident: password Sandbox@123, captcha halvern, MPIN 2580, OTP 123456
`,
    )
    return undefined
  } catch (failure) {
    if ((failure as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw failure
    console.error(`Port ${port} is taken. Set another one: PORT=8081 npm start`)
    return 1
  }
}
