import type { Plugin } from 'esbuild'

/**
 * Shared code exists once in the page: other scripts take it from the global that its own script fills. They inherit
 * its names, since copying them all would cost a millisecond at every visit of a page.
 */
const globals: Readonly<Record<string, string>> = { '#morvane': 'morvaneKit', '#core': 'halvernKit' }
export const shared = (...names: string[]): Plugin => ({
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
