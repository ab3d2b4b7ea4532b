import { guard } from '../names/guard'

/** A customer never stands before a blank page: what fails before the first one is there ends in words and a retry. */
export function startUpStep(step: () => void): void {
  if (!guard('Start-up', () => (step(), true))) showStartUpFailure()
}

/** A screen that cannot be opened leaves the page on display as it is. Without one, the app has not started. */
export function tellNotOpened(code: string): void {
  if (document.querySelector('.rolepage')) morvane.util.displayMessage(code, 'E')
  else showStartUpFailure()
}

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
