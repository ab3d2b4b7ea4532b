/**
 * Offers no names to importers, and is a module nonetheless.
 */
export {}
