/**
 * The bank app's core: there for every screen until the session ends. The prescribed names of each part are in its
 * `register.ts`. The build gathers behind this file the parts that the sign-in needs; the others come while the
 * customer types.
 */
import './page/state/initial'

globalThis.halvern = { app: {} as HalvernApp }

declare global {
  /** The bank's own launch operations. */
  interface HalvernApp {}
  interface PageGlobals {
    halvern: { readonly app: HalvernApp }
  }
  var halvern: PageGlobals['halvern']
}
