/**
 * An empty module: importing it has no effect.
 */
export {}
