import type { SecretEntry, SecretFault, SecretRefusal, SecretRules, Told } from './contract'

type Check = (entry: SecretEntry, kind: SecretRules['kind'], isWeak: (pin: string) => boolean) => boolean

const usable = { mpin: /^\d{4}$/, password: /^.{8,32}$/s }
const checks: Readonly<Record<SecretFault, Check>> = {
  incomplete: ({ current, wanted, again }) => [current, wanted, again].some(({ length }) => length < 4),
  short: ({ wanted, again }) => wanted.length < 8 || again.length < 8,
  unusable: ({ wanted }, kind) => !usable[kind].test(wanted),
  unchanged: ({ current, wanted }) => current === wanted,
  differs: ({ wanted, again }) => wanted !== again,
  weak: ({ wanted }, _kind, isWeak) => isWeak(wanted),
}

/** The first thing that is wrong with a new password or MPIN, before it is sent. */
export function secretFault(
  entry: SecretEntry,
  { kind, faults }: Pick<SecretRules, 'kind' | 'faults'>,
  isWeak: (pin: string) => boolean,
): SecretRefusal | undefined {
  const fault = (Object.keys(faults) as SecretFault[]).find((name) => checks[name](entry, kind, isWeak))
  return fault && faults[fault]
}

const againstRules = { password: { code: 'BA_PWD_LOGIC_ERR' }, mpin: { code: 'MPIN_NOT_ACCEPTED' } }
/** The bank refuses a secret that breaks its rules under a code that has other causes, too. */
export const unlessAgainstRules =
  (kind: SecretRules['kind'], otherwise: (reason: string) => Told) =>
  (reason: string): Told =>
    reason.includes('Your new password should contain') ? againstRules[kind] : otherwise(reason)
