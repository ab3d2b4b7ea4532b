import { add, type Duration, startOfDay } from 'date-fns'
import { bankTime, readBankDay } from '#core'
import type { frequencies } from './vocabulary'

type Frequency = (typeof frequencies)[number]
const steps: Readonly<Record<Frequency, readonly [count: number, unit: keyof Duration]>> = {
  Daily: [1, 'days'],
  Weekly: [1, 'weeks'],
  Fortnightly: [2, 'weeks'],
  Monthly: [1, 'months'],
  Bimonthly: [2, 'months'],
  Quarterly: [3, 'months'],
  Halfyearly: [6, 'months'],
  Yearly: [1, 'years'],
}

interface Schedule {
  readonly start: string
  readonly frequency: Frequency | undefined
  readonly end: string
}

/** The first due day from today on. Each is counted from the first: a 31st comes back after a shorter month. */
export function nextDay({ start, frequency, end }: Schedule, now = bankTime()): Date | undefined {
  const [first, last, today] = [readBankDay(start), readBankDay(end), startOfDay(now)]
  if (!first || !frequency) return undefined
  const [count, unit] = steps[frequency]
  let due = first
  for (let turn = 1; due < today; turn += 1) due = add(first, { [unit]: turn * count })
  return last && due > last ? undefined : due
}
