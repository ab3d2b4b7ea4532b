import { guard } from '../names/guard'
import { lookAtSite } from './outdated'

/** Trying again is of no use once this version has left the site: the message offers a reload. */
const newVersion = 'MRV-NEW-VERSION'
const causes = { unchanged: 'MRV-VAL-009', 'moved on': newVersion, 'out of reach': 'MRV-SVR-ERR' } as const

/** A customer never stands before a blank page: what fails before the first one is there ends in words and a retry. */
export function startUpStep(step: () => void): void {
  if (!guard('Start-up', () => (step(), true))) showStartUpFailure()
}

/** A screen that cannot be opened leaves the page on display as it is. Without one, the app has not started. */
export function tellNotOpened(code: string): void {
  const { util, plugin } = morvane
  if (!document.querySelector('.rolepage')) showStartUpFailure()
  else if (code === newVersion) util.displayMessage(code, (agrees?: unknown) => agrees && plugin.refreshPageCallback())
  else util.displayMessage(code, 'E')
}

/** Why a file of the app did not come, as a message's code. */
export const whyNotFetched = async (): Promise<string> => causes[await lookAtSite()]
export const tellNotFetched = async (): Promise<void> => tellNotOpened(await whyNotFetched())

/** No catalogue may be there yet, so these words are fixed. */
function showStartUpFailure(): void {
  if (document.querySelector('.start-failure')) return
  const notice = document.createElement('div')
  notice.className = 'start-failure'
  notice.setAttribute('role', 'alert')
  const words = document.createElement('p')
  words.textContent = 'The app could not be started. Check your connection and try again.'
  const retry = document.createElement('button')
  Object.assign(retry, { type: 'button', className: 'button' })
  retry.textContent = 'Try again'
  retry.addEventListener('click', () => location.reload())
  notice.append(words, retry)
  document.body.append(notice)
}
