import { build, type BuildOptions, type Plugin } from 'esbuild'
import { cpSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from './files'
import type { SiteOptions } from './site'

/**
 * Shared code exists once in the page: other scripts take it from the global that its own script fills. They inherit
 * its names, since copying them all would cost a millisecond at every visit of a page.
 */
const globals: Readonly<Record<string, string>> = { '#morvane': 'morvaneKit', '#core': 'halvernKit' }
const shared = (...names: string[]): Plugin => ({
  name: 'shared code',
  setup(builder) {
    builder.onResolve({ filter: /^#/ }, ({ path }) =>
      names.includes(path) ? { path, namespace: 'shared' } : undefined,
    )
    builder.onLoad({ filter: /.*/, namespace: 'shared' }, ({ path }) => ({
      contents: `module.exports = Object.create(${globals[path]})`,
    }))
  },
})

/** What few pages need is a file of its own, fetched when a page asks for it: `import('../later/calendar')`. */
const later: Plugin = {
  name: 'fetched later',
  setup(builder) {
    builder.onResolve({ filter: /\/later\/[\w-]+$/ }, ({ path, kind }) =>
      kind === 'dynamic-import' ? { path: `./ui/${path.split('/').at(-1)}.js`, external: true } : undefined,
    )
  },
}

export async function buildScripts({ root, out, development, phone }: SiteOptions): Promise<void> {
  const common: BuildOptions = {
    absWorkingDir: root,
    bundle: true,
    format: 'iife',
    target: ['chrome97', 'safari15.4', 'firefox104'],
    platform: 'browser',
    minify: !development,
    sourcemap: development ? 'inline' : false,
    logLevel: 'warning',
    legalComments: 'none',
  }
  const parts = filesBelow(root, 'scripts/app/core', /\/register\.ts$/)
  const core = [
    "import './scripts/app/core/UIUX_HalvernConsumerAppCommon'",
    ...parts.map((part) => `import './${part}'`),
  ].join('\n')
  const units = filesBelow(
    root,
    'scripts/app',
    /^scripts\/app\/(?!core\/|common\/)[^/]+\/(UIUX_\w+|kits\/\w+)\.ts$/,
  ).filter((unit) => development || !unit.includes('/bench/'))
  const hosts = filesBelow(root, 'host', /^host\/(web|phone|shell)\.ts$/)

  await Promise.all([
    build({
      ...common,
      entryPoints: ['scripts/morvane/index.ts'],
      outfile: join(out, 'scripts/morvane.js'),
      plugins: [later],
    }),
    build({
      ...common,
      format: 'esm',
      entryPoints: [...filesBelow(root, 'scripts/ui/later', /(?<!\.test)\.ts$/)],
      outdir: join(out, 'scripts/ui'),
      plugins: [shared('#morvane')],
    }),
    build({
      ...common,
      stdin: { contents: core, resolveDir: root, loader: 'ts' },
      outfile: join(out, 'scripts/app/UIUX_HalvernConsumerAppCommon.js'),
      plugins: [shared('#morvane')],
    }),
    build({
      ...common,
      entryPoints: ['scripts/app/common/UIUX_Common.ts'],
      outfile: join(out, 'scripts/app/UIUX_Common.js'),
      plugins: [shared('#morvane', '#core')],
    }),
    build({
      ...common,
      entryPoints: [...units],
      outdir: join(out, 'scripts/app'),
      entryNames: '[name]',
      plugins: [shared('#morvane', '#core')],
      banner: { js: 'morvaneUnit(()=>{' },
      footer: { js: '});' },
    }),
    // Fetched by the core with the first error report.
    build({
      ...common,
      format: 'esm',
      entryPoints: ['scripts/app/core/page/messages/picture.ts'],
      outdir: join(out, 'scripts/app'),
    }),
    build({
      ...common,
      entryPoints: phone ? [...hosts, 'host/shell.css'] : ['host/web.ts'],
      outdir: join(out, 'host'),
      entryNames: '[name]',
    }),
    ...(phone ? phoneKits(common, out) : []),
  ])
}

/** The phone's database and its viewer of documents: files of their own, fetched when a phone needs them. */
function phoneKits(common: BuildOptions, out: string): Promise<unknown>[] {
  const kit: BuildOptions = {
    ...common,
    minify: false,
    sourcemap: false,
    external: ['fs', 'path', 'crypto'],
    loader: { '.wasm': 'file' },
  }
  cpSync(join(common.absWorkingDir!, 'node_modules/sql.js/dist/sql-wasm.wasm'), join(out, 'host/workers/sql-wasm.wasm'))
  return [
    build({ ...kit, entryPoints: ['host/workers/database.ts'], outdir: join(out, 'host/workers') }),
    build({
      ...kit,
      format: 'esm',
      entryPoints: ['host/workers/pdf.ts', 'host/viewer.ts'],
      outdir: join(out, 'host'),
      outbase: 'host',
    }),
  ]
}
