/**
 * Loading it has no effect, as it holds no statements.
 */
export {}
