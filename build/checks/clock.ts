import type { Problem, Sources } from './problem'

const bankTime = 'scripts/app/core/page/formats/bank-time.ts'

/** A customer may be abroad: what the bank searches and books by goes by its clock, not by the device's. */
export const deviceDays = (sources: Sources): Problem[] =>
  [...sources]
    .filter(([file]) => file.startsWith('scripts/app/') && !file.endsWith('.test.ts') && file !== bankTime)
    .flatMap(([file, text]) =>
      text
        .split('\n')
        .flatMap((line, at) =>
          line.includes('new Date()')
            ? [{ files: [file], text: `${file}:${at + 1}: take bankTime(), or new Date(Date.now()) for an instant` }]
            : [],
        ),
    )
