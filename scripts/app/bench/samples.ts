import { formatPaise } from '#core'
import { writeDate } from '#morvane'

/** What a bank might answer, for the examples of the developers' page. */
const regions = ['Malabar', 'Deccan', 'Konkan', 'Kaveri', 'Narmada', 'Nilgiri', 'Sahyadri', 'Vindhya']
const kinds = ['Bank', 'Gramin Bank', 'Small Finance Bank', 'District Central Co-operative Bank (Urban & Rural) Ltd.']
export const banks = regions.flatMap((region) => kinds.map((kind) => ({ name: `${region} ${kind}` })))

const wards = Array.from({ length: 200 }, (_ward, at) => `Ward ${at + 1}`)
/** One bank has as many as a real one. */
export const branchesOf = (bank: string): { name: string; ifsc: string }[] =>
  (bank === 'Nilgiri Bank' ? wards : ['Anna Nagar', 'Fort', 'Main Road', 'Main Road']).map((name, at) => ({
    name,
    ifsc: `${bank.slice(0, 4).toUpperCase()}0000${100 + at}`,
  }))

export const operators = ['Aakash', 'Meghdoot', 'Tarang', 'Aakash Mobile'].map((name) => ({ name }))

export const today = new Date(2026, 2, 2)
const purposes = [
  ['Rent for March', -24_000_00],
  ['UPI/<b>Sri Lakshmi</b> Stores/groceries and household', -1_932_50],
  ['Salary', 1_18_450_00],
  ['Electricity', -2_310_00],
  ['Interest', 412_75],
] as const

/** Two entries every other day, the latest first. */
export function bookingsOfAYear(): Booking[] {
  let balance = 1_24_53_208_75
  return Array.from({ length: 366 }, (_, at) => {
    const [text, paise] = purposes[at % purposes.length]!
    const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() - (at - (at % 2)))
    const shown = {
      day: writeDate(date, 'dd-M-yy'),
      amount: formatPaise(Math.abs(paise)),
      balance: formatPaise(balance),
    }
    balance -= paise
    return { ...shown, date, text, isCredit: paise > 0, reference: text === 'Interest' ? '' : `HLV${260_302_900 - at}` }
  })
}
export interface Booking extends Record<'day' | 'text' | 'amount' | 'reference' | 'balance', string> {
  readonly date: Date
  readonly isCredit: boolean
}
