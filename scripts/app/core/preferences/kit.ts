/**
 * Has nothing to import; the empty export keeps it a module.
 */
export {}
