import type { ServerCallback } from '../contract'

/** 0: the list names what is refused. 1: it names what is allowed. Anything else restricts nothing. */
export type PrivilegeMode = number | string
type PrivilegeKind = 'screens' | 'interfaces' | 'controls'
export type Privileges = { readonly [Kind in PrivilegeKind]: readonly string[] } & {
  readonly [Kind in PrivilegeKind as `${Kind}alwdordisalowd`]?: PrivilegeMode
}

interface PrivilegeRequests {
  fetchPrivilegeDetails: (
    screens: PrivilegeMode,
    interfaces: PrivilegeMode,
    controls: PrivilegeMode,
    callback?: ServerCallback,
  ) => void
  populateUserPreviliges: (request: object | string, body: object) => void
  interfaceAuthorization: (interfaces: string, callback?: ServerCallback) => void
  screenAuthorization: (screens: string, userId: string, callback?: ServerCallback) => void
}
interface PrivilegeChecks {
  hasPrevilege: (id: string, kind: string) => boolean
  accessScreen: (screen: string) => boolean
  accessControl: (control: string) => boolean
  /** Blocks what the customer may not use on the page. */
  applyPreviliges: () => void
  blockControl: (element: HTMLElement) => void
}

declare global {
  interface MorvaneServer extends PrivilegeRequests {}
  interface MorvaneUtil extends PrivilegeChecks {}
  interface MorvaneData {
    previliges: Privileges
  }
  interface MorvaneApp {
    preapplyPreviliges?: () => unknown
    postapplyPreviliges?: () => unknown
  }
}
