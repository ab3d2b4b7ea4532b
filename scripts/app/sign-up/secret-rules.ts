/*
 * Puts together what NewSecret needs for a password or an MPIN: the two fields, the messages for
 * faults found on the page and those for the bank's refusals.
 */
import { inWords, refusal, type SecretRules, type Told, unlessAgainstRules } from '../shared/credentials/kit'
import type { Places } from './places'

/** A phone is its own user: whoever is refused here has no other id to choose. */
const taken = { password: refusal('POPMSG_ID_424'), mpin: refusal('PHONE_IS_TAKEN') }
/**
 * The title is set last, so it replaces one that the message already has.
 */
const titled =
  (told: (reason: string) => Told) =>
  (reason: string): Told => ({ ...told(reason), title: 'LIT_SIGN_UP' })

/**
 * The second code covers several reasons; 'User already exists' among them gets the same message
 * as the first code, and others keep the bank's words.
 */
const refusalsOf = (kind: SecretRules['kind']): SecretRules['refusals'] => ({
  'MRV-DM-035': titled(() => taken[kind]),
  'MRV-DM-033': titled(
    unlessAgainstRules(kind, (reason) => (reason.includes('User already exists') ? taken[kind] : inWords(reason))),
  ),
})
const faults: Readonly<Record<SecretRules['kind'], SecretRules['faults']>> = {
  password: {
    short: refusal('POPMSG_ID_425'),
    unusable: { code: 'BA_PWD_LOGIC_ERR' },
    differs: { code: 'ERR_MATCHPASSWORD' },
  },
  mpin: {
    unusable: { code: 'ERR_MPIN' },
    differs: { code: 'ERR_MATCHMPIN' },
    weak: { code: 'QGMMID_QUERY_INFO', text: 'POPMSG_ID_41' },
  },
}

export function secretRules(kind: SecretRules['kind'], places: Places): SecretRules {
  const [wanted = '', again = ''] = places[kind]
  return { kind, fields: { wanted: [wanted], again: [again] }, faults: faults[kind], refusals: refusalsOf(kind) }
}
