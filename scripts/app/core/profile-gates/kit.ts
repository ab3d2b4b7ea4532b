/**
 * An empty module, from which no name can be imported.
 */
export {}
