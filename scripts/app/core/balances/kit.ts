/**
 * Exports nothing; `export {}` just makes it a module.
 */
export {}
