/**
 * What is fetched before a customer can sign in. Everything else comes while they type, so whatever is added to the app
 * is late unless it is named here. Texts, lists, interfaces, layouts and styles follow by `mentions.ts`.
 */
export const firstScreens: readonly ScreenId[] = ['UIUX_PRELOGIN', 'UIUX_LOGIN']

/** The parts of the core whose names these screens and the framework call. A journey tells when one is missing. */
const firstParts = [
  'page/',
  'bank/app-context/',
  'bank/demo/',
  'bank/headers/',
  'bank/lov/',
  'bank/partners/',
  'customer/balances/',
  'customer/context/',
  'customer/mandate-gate/',
  'customer/profile-gates/',
  'session/device-tables/',
  'session/framework/',
  'session/launch/',
  'session/lifetime/',
  'session/login-chain/',
  'session/preferences/',
  'session/sim/',
  'sign-off/',
]
/** Takes a path below `scripts/app/core/`. A file that stands in a wing, outside its parts, serves them all. */
export const comesFirst = (path: string): boolean =>
  path.split('/').length === 2 || firstParts.some((part) => path.startsWith(part))

/** Where the families of the framework stand that come with the rest, each with a `register.ts`. */
export const lateFamilies = ['scripts/morvane/rest/', 'scripts/charts/', 'scripts/container/actions/']

/** Paths as the pages spell them, from the screens folder. */
export const frameworkScript = '../scripts/morvane.js'
export const coreScript = '../scripts/app/UIUX_HalvernConsumerAppCommon.js'
/** The late families, the rest of the core, and behind it what request pages share. */
export const restScript = '../scripts/app/UIUX_Common.js'
