import { toPng } from 'html-to-image'

/**
 * What a picture of the page leaves out: the customer's secrets, whatever lies over the page, and pictures of others.
 */
const leftOut = [
  'input[type="password"]',
  'input[autocomplete="one-time-code"]',
  '.otp_field_col input',
  '.otp-modal input',
  '[id^="mpin"]',
  '#otpbox',
  '.unmasked',
  '.attachment-view',
  '#popup_container',
  '#mrvloader',
  '.modalscreen',
].join()
const isForeign = (node: Element): boolean =>
  node instanceof HTMLImageElement && /^https?:/.test(node.src) && !node.src.startsWith(`${location.origin}/`)

export const pictureOfPage = (): Promise<string> =>
  toPng(document.body, {
    pixelRatio: 1,
    skipFonts: true,
    backgroundColor: '#fff',
    filter: (node) => !(node instanceof Element && (node.matches(leftOut) || isForeign(node))),
  })
