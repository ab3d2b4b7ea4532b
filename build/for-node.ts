import type { BuildOptions } from 'esbuild'

/** How TypeScript is compiled that runs here in Node and not in a browser. */
export const forNode = {
  bundle: true,
  platform: 'node',
  format: 'esm',
  packages: 'external',
  // Node would read every one of its three hundred files, for a few functions.
  alias: { 'date-fns': './node_modules/date-fns/index.js' },
  logLevel: 'warning',
} as const satisfies BuildOptions

/** What pages import by these names. */
export const pageBuilder = { '#page': './build/page/index.ts', '#page/jsx-runtime': './build/page/jsx-runtime.ts' }
