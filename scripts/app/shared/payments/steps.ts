import { formatPaise, receiptStamp } from '#core'
import { writeLines } from '../controls/facts'
import { Stages } from '../controls/stages'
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

function stagesAt(own: Partial<PaymentPlaces>): Stages<PaymentStep | 'signing'> {
  const { choice, details, summary, receipt, unknown, offer } = { ...usualPlaces, ...own }
  return new Stages(
    {
      choice: { place: choice, mark: 0 },
      details: { place: details, mark: 1 },
      summary: { place: summary, mark: 2 },
      signing: { mark: 3, replaces: offer },
      receipt: { place: receipt },
      unknown: { place: unknown },
    },
    'paymentSteps',
  )
}

/** What a payment page shows, one step at a time. */
export const showPaymentStep = (step: PaymentStep, title: string, own: Partial<PaymentPlaces> = {}): void =>
  stagesAt(own).show(step, title)

/** The customer signs off: beside the summary on the web, above it on the phone. */
export const showSigning = (title: string, own: Partial<PaymentPlaces> = {}): void =>
  stagesAt(own).show('signing', title)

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
