import type { Section } from './section'

/** The default exports of this folder's files named `<name>.bench.tsx`; the build gathers them. */
export const sections: readonly Section[]
