/**
 * The bank app's core: loaded with the first page, there for every screen until the session ends. The prescribed names
 * of each part are in its `register.ts`; the build gathers them behind this file.
 */
import * as kit from './kit'
import './page/state/initial'

globalThis.halvern = { app: {} as HalvernApp }
globalThis.halvernKit = kit

declare global {
  /** The bank's own launch operations. */
  interface HalvernApp {}
  interface PageGlobals {
    halvern: { readonly app: HalvernApp }
  }
  var halvern: PageGlobals['halvern']
}
