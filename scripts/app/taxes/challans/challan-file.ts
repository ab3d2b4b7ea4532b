import { paiseOf } from '../challan'
import type { ChallanEntry } from '../contract'

export type ChallanFile = Readonly<Pick<ChallanEntry, 'cpin' | 'amount'>>

const mostBytes = 5 * 1024 * 1024
const hasExtension = (name: string, endings: readonly string[]): boolean => endings.some((end) => name.endsWith(end))

/** The message that keeps a file from being opened. */
export function fileFault({ name, size }: Pick<File, 'name' | 'size'>): string | undefined {
  if (!hasExtension(name, ['.pdf', 'PDF'])) return 'GST_NO_PDF'
  return size > mostBytes ? 'GST_FILE_TOO_LARGE' : undefined
}

/** The CPIN and the amount in a challan's text. Challans are in whole rupees; one that has paise keeps them. */
export function challanIn(text: string): ChallanFile | undefined {
  const cpin = /\(CPIN\)\s(\d{14})/.exec(text)?.[1]
  const [, rupees = '', decimals = ''] = /Amount\s([\d,]+)(\.\d+)?/.exec(text) ?? []
  const written = Number(decimals) ? rupees + decimals : rupees
  const amount = [written, written.replaceAll(',', '')].find((amount) => paiseOf({ amount }))
  return cpin && amount ? { cpin, amount } : undefined
}
