/**
 * Registers nothing: importing it runs no code and adds nothing.
 */
export {}
