/**
 * Has no effect when loaded; the empty export makes it a module.
 */
export {}
