/*
 * Looks at each line by itself: over 120 characters it is told only if its pattern shows a
 * comment, so long code passes.
 */
import type { Problem, Sources } from './problem'

const columns = 120
const holdsComment = /^\s*(\/\/|\{?\/\*|\* )| \/\/ |\*\/\}?$/

/** The formatter leaves comments as they are written. */
export const longComments = (sources: Sources): Problem[] =>
  [...sources].flatMap(([file, text]) =>
    text
      .split('\n')
      .flatMap((line, at) =>
        line.length > columns && holdsComment.test(line)
          ? [{ files: [file], text: `${file}:${at + 1}: fold this comment at ${columns} columns` }]
          : [],
      ),
  )
