import { literal } from '#core'

/** An entry of one of the bank's lists. Both are empty while none is chosen. */
export interface Choice {
  readonly id: string
  readonly name: string
}
export const none: Choice = { id: '', name: '' }

/** In the customer's language, where the bank's word for it is known. */
export function relationName({ name }: Choice): string {
  const code = `LIT_RELATION_${name.toUpperCase()}`
  const text = literal(code)
  return text === code ? name : text
}

export interface Country extends Choice {
  /** As the bank's records have it: "IND". */
  readonly code: string
}
export const indianCode = '91'

/** The nominee, or the guardian of a nominee who is a minor. */
export type Role = 'nominee' | 'guardian'

/** The ends of the element ids; they begin with "nom_" or "guard_". */
export const typedFields = {
  name: 'name',
  born: 'dob',
  email: 'email',
  mobile: 'mobile',
  areaCode: 'land_area_code',
  landline: 'land_phone_no',
  line1: 'addr1',
  line2: 'addr2',
  line3: 'addr3',
  pincode: 'zip',
} as const
export const chosenFields = {
  relation: 'relation',
  phoneCode: 'country_code',
  country: 'country',
  state: 'state',
  city: 'city',
} as const
export type TypedField = keyof typeof typedFields
export type ChosenField = keyof typeof chosenFields

/** The date of birth is written as "dd-MMM-yyyy". */
export interface Party extends Readonly<Record<TypedField, string>>, Readonly<Record<ChosenField, Choice>> {
  /** The address is the account holder's own. */
  readonly livesWithHolder: boolean
}
export interface Nomination {
  readonly nominee: Party
  /** Only for a nominee who is a minor. */
  readonly guardian?: Party
  /** The nominee's name is printed on the bank's papers. */
  readonly isNamePrinted: boolean
}

export type Address = Pick<Party, 'line1' | 'line2' | 'line3' | 'pincode' | 'country' | 'state' | 'city'>

export const idOf = (role: Role, field: TypedField | ChosenField): string =>
  `${role === 'nominee' ? 'nom' : 'guard'}_${{ ...typedFields, ...chosenFields }[field]}`

/** Of what finds a pincode by its place: the button that opens it, and its lists. */
export const finderId = (role: Role, part: 'opener' | 'state' | 'city' | 'pincode'): string =>
  `${role === 'nominee' ? 'nom' : 'guard'}_find_${part}`

export const nobody: Party = {
  name: '',
  born: '',
  email: '',
  mobile: '',
  areaCode: '',
  landline: '',
  line1: '',
  line2: '',
  line3: '',
  pincode: '',
  relation: none,
  phoneCode: none,
  country: none,
  state: none,
  city: none,
  livesWithHolder: false,
}

export const addressOf = ({ line1, line2, line3, city, state, pincode }: Party): string =>
  [line1, line2, line3, city.name, state.name, pincode].filter(Boolean).join(',')
