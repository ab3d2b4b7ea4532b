/** What screens import of the core as `#core`, wing by wing. What a part offers is in its own `kit.ts`. */
export * from './page/busy/kit'
export * from './page/content-store/kit'
export * from './page/device'
export * from './page/elements/kit'
export * from './page/formats/kit'
export * from './page/messages/kit'
export * from './page/open-screen'
export * from './page/state/kit'
export * from './page/validators/kit'

export * from './bank/aadhaar'
export * from './bank/call-bank'
export * from './bank/days/kit'
export * from './bank/fraud/kit'
export * from './bank/headers/kit'
export * from './bank/lov/kit'
export * from './bank/partners/kit'
export * from './bank/replies'
export * from './bank/statement-request/kit'
export * from './bank/unknown-user'

export * from './customer/account-carousel/kit'
export * from './customer/asset-loans/kit'
export * from './customer/balances/kit'
export * from './customer/context/kit'
export * from './customer/mandate-gate/kit'
export * from './customer/payee-limit/kit'
export * from './customer/profile-gates/kit'

export * from './session/device-tables/kit'
export * from './session/launch/kit'
export * from './session/lifetime/kit'
export * from './session/login-chain/kit'
export * from './session/preferences/kit'
export * from './session/sim/kit'

export * from './sign-off/kit'

export * from './services/cards/kit'
export * from './services/documents/kit'
export * from './services/insurance-schemes/kit'
export * from './services/operations/kit'
export * from './services/whereabouts/kit'
export * from './services/write-to-us/kit'

/**
 * The global block is allowed because the exports make this a module. It adds a type only: no
 * value is created here, and whoever uses the name relies on it having been assigned at run time.
 */
declare global {
  // `var` is needed for the name to be typed as a member of `globalThis`, which `let` or `const`
  // would not do. The type `object` rules out primitives, null and undefined under strict checks,
  // and shows no members of its own, so a reader must narrow or cast before using one.
  var halvernKit: object
}
export type { ReportedTransaction } from './services/report-transaction/contract'
