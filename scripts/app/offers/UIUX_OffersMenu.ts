import { callHook, screenOps } from '#morvane'
import { literal, neededSetting, openInBrowser, ownLanding, setShown } from '#core'
import { backKey, Questions } from '../shared/controls/kit'
import { postToPartner } from '../shared/partners/post'
import { signOnToLoyalty } from './loyalty'

/** Offers and rewards: every entry ends on a partner's page, and the customer stays here. */
let questions: Questions

/** A minor's product names the entries that it allows by their words. */
function mayUse(name: string): boolean {
  selected_val = literal(name)
  return morvane.app.access_restriction_minoraccnt(selected_val) === true
}

function open(name: string, setting: string, path = ''): void {
  if (!mayUse(name)) return
  morvane.app.storeContent('isTransactionCompleted', true)
  openInBrowser(neededSetting(setting) + path)
}

/** A phone's browser takes no posted form: it gets the programme's own page. */
async function enterLoyalty(): Promise<void> {
  const signOn = mayUse('LIT_LR') && (await signOnToLoyalty(questions))
  if (!signOn) return
  if (lmobile) open('LIT_LR', 'LOYALTYSITE')
  else postToPartner(signOn.address, { sso_token: signOn.token })
}

function checkWowPortalDisplay(): void {
  morvane.app.getvehicleFlag()
  const hasVehicleLoan = vehicleFlag !== '' && vehicleFlag >= 0
  const isMicrofinance = gCustomerContext.customer_type === 'MFI'
  setShown('wowportal', hasVehicleLoan)
  for (const entry of ['visa', 'rupay', 'dealnook', 'loyalty']) setShown(entry, !isMicrofinance)
  setShown('offerGroup', !isMicrofinance || hasVehicleLoan)
  setShown('rewardGroup', !(lmobile && isMicrofinance && hasVehicleLoan))
}

const leave = (): void => morvane.util.launchScreen(ownLanding())

const app = screenOps(
  {
    load_UIUX_OffersMenu: (): void => {
      questions = new Questions('scr_UIUX_OffersMenu_main')
      checkWowPortalDisplay()
    },
    UIUX_OffersMenu_Shown: (): void => {
      if (!lmobile || gDemolertShown) return
      gDemoGrapicFrom = 'Rewards'
      callHook('processDemographic')
    },
    clickVisa: (): void => open('LIT_VISA', 'OFFERSSITE', '/visa'),
    clickRupay: (): void => open('LIT_RUPAY', 'OFFERSSITE', '/rupay'),
    clickDealnook: (): void => open('LIT_DEALNOOK', 'COUPONSITE'),
    clickWowPortal: (): void => open('LIT_Wow_Portal', 'VEHICLELOANSITE'),
    redirecttoOffersList: (): void => open('LIT_Brimsel_rewards', 'REWARDSSITE'),
    clickBrimsel: (): void => void enterLoyalty(),
    backPresssed: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type OffersOps = typeof app
