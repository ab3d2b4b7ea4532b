import type { ReplyText } from '#core'

/** A kind of card that the customer can ask for. */
export interface Variant {
  readonly code: string
  readonly desc: string
}

/** A kind of card in the bank's catalogue. Its flags are "true" in any case. */
export interface CatalogueEntry {
  readonly value: string
  readonly label: string
  readonly ifPANbased?: ReplyText
  readonly isVelmar?: ReplyText
  readonly ifMinor?: ReplyText
}
export interface Applicant {
  readonly hasPAN: boolean
  /** "VLM" is the premium tier. */
  readonly tier: string
  readonly isMinor: boolean
}

const isSet = (flag: ReplyText): boolean => String(flag).toLowerCase() === 'true'

/**
 * What the catalogue has for this customer among the codes of an account's product. Premium customers and minors get
 * their own cards alone. Nothing when an entry does not say whom it is for.
 */
export function eligibleVariants(
  catalogue: readonly CatalogueEntry[],
  codes: string,
  { hasPAN, tier, isMinor }: Applicant,
): Variant[] | undefined {
  const entries = catalogue.filter(({ value }) => codes.split(',').includes(value))
  if (entries.some(({ ifPANbased, isVelmar, ifMinor }) => [ifPANbased, isVelmar, ifMinor].some((flag) => flag == null)))
    return undefined
  return entries
    .filter(({ ifPANbased }) => hasPAN || !isSet(ifPANbased))
    .filter(({ isVelmar, ifMinor }) => isSet(isVelmar) === (tier.toUpperCase() === 'VLM') && isSet(ifMinor) === isMinor)
    .map(({ value, label }) => ({ code: value, desc: label }))
}

/** The premium tier's cards stand in parameters, "group|code|name". NRE accounts have a group of their own. */
export const premiumVariants = (parameters: readonly string[], isNre: boolean): Variant[] =>
  parameters
    .map((parameter) => parameter.split('|'))
    .filter(([group]) => group === (isNre ? 'NRE' : 'OTHERS'))
    .map(([, code = '', desc = '']) => ({ code, desc }))
