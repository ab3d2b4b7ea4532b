/** The microfinance home lists this script; it has nothing to do. */
export {}
