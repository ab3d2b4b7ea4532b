/** The oldest browsers that the site is for. What they lack of the language is rewritten; .oxlintrc.json names methods. */
export const oldestBrowsers = ['chrome98', 'safari15.4', 'firefox104']
