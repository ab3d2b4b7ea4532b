import { formatPaise, readTypedDay, shownAmount as plainAmount } from '#core'
import { type Problem, readAmount } from '../shared/orders/kit'
import type { Change, NewInstruction } from './requests'
import { amendFields, newFields } from './vocabulary'

export interface NewEntry extends NewInstruction {
  readonly hasAgreed: boolean
}
/** What stands below the two sides. Its payee may not be chosen yet: that is told beside it. */
export type NewTerms = Omit<NewEntry, 'account' | 'payee'> & { readonly payee?: NewEntry['payee'] }

/** A new instruction pays whole rupees: "1,000.75" is "1000.00". Empty for what is no amount. */
export const wholeRupees = (typed: string): string =>
  plainAmount(typed)
    .replaceAll(',', '')
    .replace(/\.\d\d$/, '.00')

/** As it will be sent. A closure may bear what is no amount. */
export function shownAmount(amount: string): string {
  const paise = readAmount(amount)
  return paise ? formatPaise(paise) : amount
}

const isPriority = (typed: string): boolean => /^\d{1,5}$/.test(typed) && Number(typed) >= 1 && Number(typed) <= 999

export function reversedDays(start: string, end: string): Problem | undefined {
  const [first, last] = [readTypedDay(start), readTypedDay(end)]
  const fields = [newFields.start, newFields.end]
  return first && last && last < first ? { code: 'BA_COM_ERROR', text: 'POPMSG_ID_311', fields } : undefined
}

const noDay = (field: string): Problem => ({ code: 'SI-INV-DATE', fields: [field] })
const wrong = (text: string, field: string): Problem => ({ code: 'BA-COM-ERROR', text, fields: [field] })

const unagreed = { code: 'BA-COM-ERROR', text: 'POPMSG_ID_220', fields: [newFields.terms] }

/** What keeps the entry from being an instruction. */
export const checkNew = (entry: NewTerms): Problem[] =>
  [firstProblem(entry) ?? [], entry.hasAgreed ? [] : unagreed].flat()

function firstProblem(entry: NewTerms): Problem | undefined {
  const needsReason = entry.payee?.kind === 'other' && entry.purpose === 'Others'
  const needed = [
    ...(needsReason ? (['reason'] as const) : []),
    'amount',
    'frequency',
    'start',
    'end',
    'priority',
  ] as const
  const fields = needed.filter((name) => !entry[name]).map((name) => newFields[name])
  if (fields.length) return { code: 'BA-COM-ERROR', text: 'POPMSG_ID_227', fields, missing: true }
  if (Number(entry.amount) < 1) return wrong('POPMSG_ID_86', newFields.amount)
  if (entry.amount.length > 16) return wrong('POPMSG_ID_89', newFields.amount)
  if (!isPriority(entry.priority)) return wrong('POPMSG_ID_275', newFields.priority)
  const unreadable = (['start', 'end'] as const).find((name) => !readTypedDay(entry[name]))
  if (unreadable) return noDay(newFields[unreadable])
  return reversedDays(entry.start, entry.end)
}

/** All that is wrong with a change; each problem is of one field. */
export function checkChange({ amount, frequency, priority, end }: Change): Problem[] {
  const missing = (field: string): Problem => ({ code: '', fields: [field], missing: true })
  const tooSmall = { code: 'BA-COM-ERROR', text: 'POPMSG_ID_86', fields: [amendFields.amount] }
  const noPriority = { code: 'SI-INV-PRIORITY', fields: [amendFields.priority] }
  return [
    amount ? (readAmount(amount) ?? 0) < 100 && tooSmall : missing(amendFields.amount),
    !frequency && missing(`${amendFields.frequency}_opener`),
    end ? !readTypedDay(end) && noDay(amendFields.end) : missing(amendFields.end),
    priority ? !isPriority(priority) && noPriority : missing(amendFields.priority),
  ].filter((problem) => problem !== false)
}
