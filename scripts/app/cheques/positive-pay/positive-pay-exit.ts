import { backToServices, serviceMenu } from '../../shared/service-menu/kit'

declare global {
  interface ContentKeys {
    /** "EDIT" opens the form of positive pay for the registered cheque whose JSON text stands in `PPDATA`. */
    PPACTION: string
    PPDATA: string
  }
}

export function forgetEdit(): void {
  morvane.app.storeContent('PPDATA', '')
  morvane.app.storeContent('PPACTION', '')
}

/** Positive pay has a menu of its own on the web, too. */
export function backToPositivePay(module: 'ADDPOSPAY' | 'VIEWPOSPAY'): void {
  forgetEdit()
  if (lmobile || gmenu === 'search') return backToServices(module)
  gBackNavigation.screen = { subScreen: serviceMenu(), fromModule: module }
  morvane.app.customScreenLaunch(module, 'Back', 'UIUX_PositivePayMenu')
}
