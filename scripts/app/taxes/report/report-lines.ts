import { formatPaise, readPaise, readText } from '#core'
import type { ReportedPayment } from '../contract'

export type ReportLine = Readonly<Record<keyof ReportedPayment, string>>

/** The core system gives a payment's UTR only inside its narration. The first shape that fits counts. */
const utrShapes = new Map([
  ['NEFT', [/DR-(N.*)-GST/, /DR-(N.*)-CGST/]],
  ['RTGS', [/BANK-(HVRN.*)/, /-(HVRN.*)/]],
])
const utrIn = ({ mode, description }: ReportedPayment): string | undefined =>
  utrShapes
    .get(readText(mode))
    ?.map((shape) => shape.exec(readText(description))?.[1])
    .find(Boolean)

/** The second half of an RTGS is a line that reads just "GST". */
function referenceOf(payment: ReportedPayment, before: ReportedPayment | undefined): string {
  const isSecondHalf = before?.mode === 'RTGS' && readText(payment.description).trim() === 'GST'
  return utrIn(payment) ?? (isSecondHalf ? utrIn(before) : undefined) ?? readText(payment.instrumentNumber)
}

/** The payments as they are listed: those of one day together, the days in the order in which they first appear. */
export function reportLines(payments: readonly ReportedPayment[], shownDay: (day: string) => string): ReportLine[] {
  const lines = payments.map((payment, at): ReportLine => {
    const amount = readPaise(readText(payment.transactionAmount))
    return {
      bookingDateTime: shownDay(readText(payment.bookingDateTime)),
      description: readText(payment.description),
      transactionAmount: amount === undefined ? '' : formatPaise(amount),
      instrumentNumber: referenceOf(payment, payments[at - 1]),
      mode: readText(payment.mode),
      cpin: readText(payment.cpin),
      mobileNo: readText(payment.mobileNo),
      emailID: readText(payment.emailID),
    }
  })
  const days = new Set(lines.map(({ bookingDateTime }) => bookingDateTime))
  return [...days].flatMap((day) => lines.filter(({ bookingDateTime }) => bookingDateTime === day))
}
