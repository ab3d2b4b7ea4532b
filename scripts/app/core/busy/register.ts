/**
 * The empty export makes this a module; importing it runs nothing.
 */
export {}
