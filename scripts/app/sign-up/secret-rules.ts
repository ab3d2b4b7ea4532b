import { inWords, type SecretRules, type Told, unlessAgainstRules } from '../shared/credentials/kit'
import { refusal } from './customer-check'
import type { Places } from './places'

const empties = ['wanted', 'again'] as const
const taken = refusal('POPMSG_ID_424')
const titled =
  (told: (reason: string) => Told) =>
  (reason: string): Told => ({ ...told(reason), title: 'LIT_SIGN_UP' })

const refusals = {
  'MRV-DM-035': titled(() => taken),
  'MRV-DM-033': titled(
    unlessAgainstRules((reason) => (reason.includes('User already exists') ? taken : inWords(reason))),
  ),
}
const faults: Readonly<Record<SecretRules['kind'], SecretRules['faults']>> = {
  password: {
    noSecret: { code: 'ERR_PASSWORD' },
    noRepetition: { code: 'ERR_CONFIRMPASSWORD' },
    short: refusal('POPMSG_ID_425'),
    unusable: { code: 'BA_PWD_LOGIC_ERR' },
    differs: { code: 'ERR_MATCHPASSWORD', empties },
  },
  mpin: {
    unusable: { code: 'ERR_MPIN' },
    noRepetition: { code: 'ERR_CONFIRMMPIN' },
    differs: { code: 'ERR_MATCHMPIN', empties },
    weak: { code: 'QGMMID_QUERY_INFO', text: 'POPMSG_ID_41', empties },
  },
}

export function secretRules(kind: SecretRules['kind'], places: Places): SecretRules {
  const [wanted = '', again = ''] = places[kind]
  return { kind, fields: { wanted: [wanted], again: [again] }, faults: faults[kind], refusals }
}
