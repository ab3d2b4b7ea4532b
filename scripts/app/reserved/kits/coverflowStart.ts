/**
 * The wide landing pages list this script. Their cards pass in the carousel that every page has, so it starts nothing.
 */
export {}
