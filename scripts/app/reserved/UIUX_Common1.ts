/** Request pages list this script before their own needs are known; it has nothing to do. */
export {}
