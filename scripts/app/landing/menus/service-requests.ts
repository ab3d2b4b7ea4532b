import { closePanel } from '#morvane'
import { askList, refuse, whileBusy } from '#core'
import { assistedServices, type Destination, type Menu, ownServices } from './destinations'
import { open } from './numbered-menus'
import { emailRequest, refusalOf, type RequestKind } from './request-rule'

/**
 * Service requests of the landing's menu. The customer's earlier requests are asked for first: a rule looks at them.
 */
function refreshProfile(): void {
  closePanel('row_toogle_main_div')
  morvane.app.getOrvixFp()
}

function clickDIYMenu(item: string): void {
  refreshProfile()
  if (item === '9') return void openWhenAllowed(emailRequest.own, ownServices[9])
  if (item === '5' && isPremium()) return void refuse('ERR_AccountConvertion_Validation')
  if (Object.hasOwn(ownServices, item)) open((ownServices as Menu)[item]!)
}

function clickAssistServiceMenu(item: string): void {
  refreshProfile()
  if (item === '2') return void openWhenAllowed(emailRequest.assisted, assistedServices[2])
  if (Object.hasOwn(assistedServices, item)) open((assistedServices as Menu)[item]!)
}

/** Tells by an earlier answer; the screen itself refuses the premium tier, too. */
function isPremium(): boolean {
  morvane.app.checkingVelmarCustomer()
  return morvane.app.retrieveContent('CUSTOMERTYPE_FOR_VARIANT') === 'VLM'
}

async function openWhenAllowed(kind: RequestKind, destination: Destination): Promise<void> {
  const { status, rows } = await whileBusy(() => askList('GetDate'))
  if (status !== 'success') return void refuse('MRV-SVR-ERR')
  sysdate = rows.at(-1)?.SYSDATE ?? ''
  const refusal = refusalOf(kind, customerorvixResp.customerDetailsRes, gCustomerContext.customerno, sysdate)
  if (refusal) void refuse(refusal)
  else open(destination)
}

export const serviceRequestOps = { clickDIYMenu, clickAssistServiceMenu }
