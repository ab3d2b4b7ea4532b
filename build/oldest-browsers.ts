/** The oldest browsers that the site is for. The build rewrites what they lack; .oxlintrc.json names the methods. */
export const oldestBrowsers = ['chrome98', 'safari15.4', 'firefox104']
