/*
 * Runs each browser source through esbuild for the oldest browsers and keeps only its warnings
 * about regular expressions; the rewritten code is dropped.
 */
import { transform } from 'esbuild'
import { oldestBrowsers } from '../oldest-browsers'
import type { Problem, Sources } from './problem'

const inBrowsers = /^(?:scripts|screens|host)\/.*(?<!\.test|\.d)\.tsx?$/

/** Patterns that the oldest browsers cannot read: the build can rewrite new syntax, but no regular expression. */
export async function unreadablePatterns(sources: Sources): Promise<Problem[]> {
  const found = await Promise.all(
    [...sources]
      .filter(([file]) => inBrowsers.test(file))
      .map(async ([file, text]) => {
        // `silent` stops the printing, but warnings still come back in the result. A source that
        // esbuild cannot parse rejects the whole check.
        const { warnings } = await transform(text, {
          loader: file.endsWith('x') ? 'tsx' : 'ts',
          target: oldestBrowsers,
          logLevel: 'silent',
          logOverride: { 'unsupported-regexp': 'warning' },
        })
        return warnings
          .filter(({ id }) => id === 'unsupported-regexp')
          .map(({ location, text }) => ({ files: [file], text: `${file}:${location?.line}: ${text}` }))
      }),
  )
  return found.flat()
}
