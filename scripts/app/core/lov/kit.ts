/**
 * Offers no names to importers; the empty export makes it a module.
 */
export {}
