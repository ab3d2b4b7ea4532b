/**
 * Does nothing when loaded, and puts nothing on the app.
 */
export {}
