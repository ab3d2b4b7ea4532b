import { isNoMobile, type Paise, plainPaise } from '#core'
import { readAmount } from '../shared/orders/amount'
import type { Challan, ChallanEntry } from './contract'

/** What holds for a challan, whether it was typed or read from its PDF. */
export const leastOfRtgs: Paise = 2_00_000_00
export const cpinvalid = (text: string): boolean => /^\d{14}$/.test(text)

export const paiseOf = ({ amount }: Pick<ChallanEntry, 'amount'>): Paise => readAmount(amount) ?? 0

/** The fields that are still to be filled. Less than a rupee is no amount. */
export function gapsOf(entry: ChallanEntry): (keyof ChallanEntry)[] {
  const { cpin, mobile, email } = entry
  const isFilled = { cpin, amount: paiseOf(entry) >= 100, mobile: !isNoMobile(mobile), email }
  return (['cpin', 'amount', 'mobile', 'email'] as const).filter((field) => !isFilled[field])
}

/** The amount goes out as it was written, without its grouping, as long as that is plain figures. */
export function frozen(entry: ChallanEntry): Challan {
  const { cpin, mobile, email } = entry
  const [amount, bare] = [paiseOf(entry), entry.amount.trim().replaceAll(',', '')]
  return { cpin, mobile, email, amount, amt: /^\d+(\.\d\d?)?$/.test(bare) ? bare : plainPaise(amount) }
}
