/** Functions that the service-request screens share. Loaded with the first page, after the core. */
export {}
