import { formatPaise, literal, receiptStamp, setShown, setText } from '#core'
import { markStep } from '#morvane'
import { showOnly } from '../controls/steps'
import type { Payment, PaymentPlaces, PaymentStep } from './contract'

/** Only some pages begin with a choice of whom to pay. */
const usualPlaces: PaymentPlaces = {
  choice: 'beneflist_main_div',
  details: 'detailsrow_main_div',
  summary: 'summaryrow_main_div',
  receipt: 'successrow_main_div',
  unknown: 'unknownrow_main_div',
  offer: 'detailbtnow_btn_navbar_ul',
}

const marks = 'paymentSteps'

function mark(step: PaymentStep | 'signing', title: string): void {
  const order = [...(document.getElementById(usualPlaces.choice) ? ['choice'] : []), 'details', 'summary', 'signing']
  setShown(marks, order.includes(step))
  markStep(marks, order.indexOf(step))
  if (lmobile) setText('HeaderValue', literal(title))
}

/** What a payment page shows, one step at a time. */
export function showPaymentStep(step: PaymentStep, title: string, own: Partial<PaymentPlaces> = {}): void {
  const { offer, ...places } = { ...usualPlaces, ...own }
  setShown(offer, true)
  mark(step, title)
  showOnly(Object.values(places), places[step])
}

/** The customer signs off: beside the summary on the web, above it on the phone. */
export function showSigning(title: string, { offer = usualPlaces.offer }: Partial<PaymentPlaces> = {}): void {
  mark('signing', title)
  setShown(offer, false)
}

/** Who has paid how much to whom, as the receipt or the notice of an unknown outcome says it. */
export function writeSides(step: 'receipt' | 'unknown', { amount, from, to }: Payment): void {
  writeLines({
    [`${step}_amount`]: formatPaise(amount),
    [`${step}_from`]: from.foracid,
    [`${step}_name`]: to.name,
    [`${step}_number`]: to.number,
    [`${step}_time`]: receiptStamp(),
  })
}

/** Writes lines of a `Summary`. One that has nothing to say is left out with its name. */
export function writeLines(lines: Readonly<Record<string, string>>): void {
  for (const [id, text] of Object.entries(lines)) {
    setText(id, text)
    document.getElementById(id)?.closest('.summary > div')?.classList.toggle('dispnone', !text)
  }
}
