import { say } from '../../page/messages/kit'
import { sendForm } from '../../page/elements/elements'

/**
 * The answer to the form goes into a frame that nobody sees: a file is saved by the browser, and a page that comes in
 * its place (the file is gone, the server is down) leaves the app and its session as they are.
 */
const frameName = 'documentDownload'

function answerFrame(): HTMLIFrameElement {
  const known = document.querySelector<HTMLIFrameElement>(`iframe[name="${frameName}"]`)
  if (known) return known
  const frame = Object.assign(document.createElement('iframe'), { name: frameName, hidden: true, title: '' })
  document.body.append(frame)
  frame.addEventListener('load', () => {
    if (!isBlank(frame)) void say('ACC_DWNLD_FAIL')
  })
  return frame
}

function isBlank({ contentDocument }: HTMLIFrameElement): boolean {
  return contentDocument?.URL === 'about:blank'
}

export const download: MorvaneApp['download'] = (address, fields, method = 'get') => {
  if (!address || !fields) throw new Error('A download needs an address and the fields to send')
  answerFrame()
  sendForm(address, frameName, fields, method)
}

/** Has the browser save a file that the page already holds. */
export function saveInBrowser(fileName: string, base64: string): void {
  const href = `data:application/octet-stream;base64,${base64}`
  Object.assign(document.createElement('a'), { href, download: fileName }).click()
}
