import { openInBrowser, say } from '#core'

/** The bank's site for branches and cash machines, and its partners' offers: both lie outside the app. */
const leaveFor = (setting: string): boolean => openInBrowser(morvane.plugin.retrieve(setting) ?? '')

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
