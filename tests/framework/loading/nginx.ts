/*
 * Starts a real nginx on a free local port for a built site, with the rules the build generates
 * for the given middleware. The configuration goes into a folder beside the site before the
 * process is spawned, and the caller gets the address once a request has been answered. Call stop
 * when done, as nginx runs in the foreground until it is killed.
 */
import { spawn, spawnSync } from 'node:child_process'
import { mkdirSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { join } from 'node:path'
import { nginxConfiguration } from '../../../build/nginx'

/**
 * Where the command is not found the status is null, so this is false and nothing is thrown.
 */
export const hasNginx = spawnSync('nginx', ['-v']).status === 0

interface Host {
  readonly address: string
  readonly stop: () => void
}

/** A host as a bank would have it: the site's files, what the build says of them, and a middleware elsewhere. */
export async function startNginx(site: string, middleware: string): Promise<Host> {
  const folder = join(site, '../nginx')
  mkdirSync(folder, { recursive: true })
  const port = await freePort()
  writeFileSync(join(folder, 'site.conf'), nginxConfiguration(middleware))
  const places = ['client_body', 'proxy', 'fastcgi', 'uwsgi', 'scgi'].map(
    (name) => `${name}_temp_path ${folder}/${name};`,
  )
  writeFileSync(
    join(folder, 'nginx.conf'),
    `user root; daemon off; pid ${folder}/pid; error_log stderr crit; events {}
    http { access_log off; ${places.join(' ')}
      server { listen 127.0.0.1:${port}; root ${site}; include ${folder}/site.conf; } }`,
  )
  const nginx = spawn('nginx', ['-p', folder, '-c', join(folder, 'nginx.conf')], {
    stdio: ['ignore', 'inherit', 'inherit'],
  })
  const address = `http://localhost:${port}`
  await answers(address)
  return { address, stop: () => void nginx.kill() }
}

const freePort = (): Promise<number> =>
  new Promise((resolve) => {
    const server = createServer()
    // Port 0 lets the system choose; the number is passed on after the probe has closed, so that
    // nginx can bind it.
    server.listen(0, '127.0.0.1', () => {
      const { port } = server.address() as { port: number }
      server.close(() => resolve(port))
    })
  })

async function answers(address: string): Promise<void> {
  for (let tries = 0; tries < 50; tries++) {
    // An error status counts as an answer, too. A failed connection is tried again after 100 ms,
    // up to 50 times.
    if (await fetch(address).catch(() => undefined)) return
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  throw new Error('nginx does not answer')
}
