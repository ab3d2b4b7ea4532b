/**
 * A module without content: loading it registers nothing.
 */
export {}
