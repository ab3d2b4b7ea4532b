/**
 * Exports no names; the statement only marks a module.
 */
export {}
