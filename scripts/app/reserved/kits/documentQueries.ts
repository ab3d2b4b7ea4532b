/** Listed for a library that the page has from its start: running it again would drop what stands on it. */
export {}
