import { openPartnerPage, partnerAddress, say } from '#core'
import { isWeb } from './entry'

/** The bank's site for branches and cash machines, and its partners' offers: both lie outside the app. */
function leaveFor(setting: string): void {
  const address = partnerAddress(morvane.plugin.retrieve(setting) ?? '', location.href)
  if (!address) return void say('BA_GENERIC_ERROR')
  if (isWeb()) openPartnerPage(address)
  else morvane.app.redirectToPage(address)
}

/** Phones of one maker ask by themselves before they leave an app. */
const askFirst = (question: string, open: (confirmed: unknown) => void): void => {
  if (isIOS) open(true)
  else void say(question).then(open)
}

export const siteOps = {
  loadSiteMap: () => askFirst('POPMSG_ID_2', (confirmed) => morvane.app.redirecttoAtmLocator?.(confirmed)),
  redirecttoAtmLocator: (confirmed) => {
    if (confirmed === true) leaveFor('LOCATORSITE')
  },
  slideHotList: () => askFirst('POPMSG_ID_3', (confirmed) => morvane.app.redirecttoDealNook?.(confirmed)),
  redirecttoDealNook: (confirmed) => {
    if (confirmed === true) leaveFor('OFFERSSITE')
  },
} satisfies Partial<MorvaneApp>
