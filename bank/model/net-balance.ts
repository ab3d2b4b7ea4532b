import type { Interface } from '../bank'
import { Refusal } from '../wire'

/** `fetchNetBalance` serves purposes that have nothing in common. A member of the body tells which. */
const purposes: Record<string, Interface> = {}
export const netBalanceServes = (more: Readonly<Record<string, Interface>>): void => void Object.assign(purposes, more)

export const byMember: Interface = (body: object, context) => {
  const member = Object.keys(body).find((name) => Object.hasOwn(purposes, name))
  if (!member) throw new Refusal('BANK-UNKNOWN', 'The request does not say what it asks for')
  return purposes[member]!(body as never, context)
}
