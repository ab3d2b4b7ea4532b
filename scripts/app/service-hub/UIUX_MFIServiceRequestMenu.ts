import { screenOps } from '#morvane'

/** The hub of microfinance customers: the page lists the standard hub's script after this one. */
function opened(): void {
  // The other services need an account.
  if (gCustomerContext.customer_type === 'MFI')
    for (const part of document.querySelectorAll('.service-menu .with-account')) part.remove()
  morvane.app.load_UIUX_ServiceRequestMenu?.()
}

const app = screenOps({
  load_UIUX_MFIServiceRequestMenu: opened,
  MFIcloseservicereq: (): void => {
    if (lmobile) gmenu = ''
    morvane.app.backClicked?.()
  },
})
export type MicrofinanceHubOps = typeof app
