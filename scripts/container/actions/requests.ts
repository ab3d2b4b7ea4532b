/*
 * Builds the records that ask the device for a text message, a mail or a picture. The text fields
 * share one rule: the value of a named element goes before the fixed value from the settings, and
 * with neither the field is empty.
 */
import type { ActionSettings } from '../../morvane/screen-data/definition'

/** What each action asks of the device, besides its callbacks. */
const valueOf = (element: string | undefined, otherwise = ''): string =>
  element ? morvane.data.getElemValue(element) : otherwise

export const smsRequest = ({ htmlid, defaultvalue }: ActionSettings): object => ({
  phoneNo: valueOf(htmlid, defaultvalue),
  type: 'UI',
  message: '',
})

/**
 * An interface id among these counts as none: '' gives "morvaneMailRequest", while "PAY" gives
 * "PAY_Req".
 */
const frameworkNames = ['', 'MORVANE', 'Morvane', 'morvane']

export const mailRequest = ({ interfaceid = '', ...mail }: ActionSettings): object => ({
  body: valueOf(mail.bodyhtmlid, mail.bodyvalue),
  ccIdList: valueOf(mail.cchtmlid, mail.ccvalue),
  id: valueOf(mail.mailhtmlid, mail.mailvalue),
  recipientMailId: valueOf(mail.rechtmlid, mail.recvalue),
  internal: mail.internal,
  senderMailId: valueOf(mail.sendhtmlid, mail.sendvalue),
  subject: valueOf(mail.subhtmlid, mail.subvalue),
  interfaceID: frameworkNames.includes(interfaceid) ? 'morvaneMailRequest' : `${interfaceid}_Req`,
})

export function cameraRequest({ htmlid, defaultvalue = '' }: ActionSettings): object {
  // An empty htmlid also falls back to the default value.
  const htmlId = htmlid || defaultvalue
  const image = document.getElementById(htmlId)
  // The width is set before the request is returned; without such an element the request goes out
  // all the same.
  if (image?.parentElement && needsFitting(image)) image.style.width = `${image.parentElement.clientWidth}px`
  return { action: 'srcUrl', fileName: 'MRV_IMG', htmlId }
}

/** Too large, without a size, or as small as the sign that a browser shows for a missing picture. */
const needsFitting = ({ offsetWidth: width, offsetHeight: height }: HTMLElement): boolean =>
  !width || !height || width > innerWidth || height > innerHeight || (width === 28 && height === 30)
