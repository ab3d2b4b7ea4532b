/**
 * Has nothing to register; importing it adds no operation or name.
 */
export {}
