import type { InstructionEntry } from '../contract'

/** What is renewed at maturity; the rest is paid out. */
export type Renews = 'nothing' | 'principal' | 'all'
export type Renewal = Exclude<Renews, 'nothing'>
type Entry = Readonly<Record<keyof InstructionEntry, string>>

export interface Instruction {
  /** Missing where the bank holds no instruction. */
  readonly renews?: Renews
  readonly paidTo?: string
  /** Those that an update replaces. */
  readonly entries: readonly Pick<Entry, 'pytTp' | 'prtryNb'>[]
}

const payOut = '1'
const renew = '3'

/** The entries of the top priority count, two at most. The bank orders priorities as texts. */
export function readInstruction(all: readonly Entry[]): Instruction {
  const top = all.reduce((most, { prtryNb }) => (prtryNb > most ? prtryNb : most), '0')
  const chosen = all.filter(({ prtryNb }) => prtryNb === top).slice(0, 2)
  const entries = chosen.map(({ pytTp, prtryNb }) => ({ pytTp, prtryNb }))
  const options = chosen.map(({ pytOpt }) => pytOpt)
  if (!chosen.length) return { entries }
  if (options.every((option) => option === payOut))
    return { renews: 'nothing', paidTo: chosen[0]!.pytAcctNb.trim(), entries }
  return { renews: options.includes(payOut) && options.includes(renew) ? 'principal' : 'all', entries }
}

/** What a product lets the customer renew. One that says nothing allows both. */
export function renewalsOf(product?: { readonly RNWL_OPTNS2?: string; readonly RNWL_OPTNS3?: string }): Renewal[] {
  if (!product || (product.RNWL_OPTNS2 === 'N' && product.RNWL_OPTNS3 === 'N')) return ['principal', 'all']
  const flags = { all: product.RNWL_OPTNS2, principal: product.RNWL_OPTNS3 }
  return (['all', 'principal'] as const).filter((renewal) => flags[renewal] === 'Y')
}

/** Whether the update names an account of the customer's: for everything, or for the interest that no longer renews. */
export const needsAccount = (from: Renews | undefined, to: Renews | undefined): boolean =>
  to === 'nothing' || (from === 'all' && to === 'principal')

const principalAlone = [{ pytTp: '2', prtryNb: '1' }]

/** The bank's codes for a change depend on the instruction that it holds as much as on the new one. */
export function changeOf(
  { renews: from, entries }: Instruction,
  to: Renews,
): { pytTp: string; pytOpt: string; entries: Instruction['entries'] } {
  if (to === 'all') return { pytTp: '2', pytOpt: renew, entries }
  if (to === 'nothing')
    return from === 'principal'
      ? { pytTp: '2', pytOpt: payOut, entries: principalAlone }
      : { pytTp: '3', pytOpt: payOut, entries }
  if (from === 'all') return { pytTp: '3', pytOpt: '0', entries }
  return { pytTp: '2', pytOpt: renew, entries: from ? principalAlone : entries }
}
