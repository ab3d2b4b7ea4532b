import { type SecretRules, type Told, unlessAgainstRules } from '../shared/credentials/kit'

const inItsWords = (words: string): Told => (words ? { code: 'BA_COM_ERROR', words } : { code: 'BA_GENERIC_ERROR' })
const told = (code: string) => (): Told => ({ code })

/** The new MPIN of a phone, or the new password of the web. `weak`: whose text refuses an MPIN that is too easy. */
export function secretRules(weak = 'POPMSG_ID_416'): Omit<SecretRules, 'fields'> {
  const kind = lmobile ? 'mpin' : 'password'
  return {
    kind,
    faults: {
      differs: { code: 'MRV-SVR-PNC' },
      unusable: lmobile ? { code: 'MRV-SVR-PNL', words: 'New' } : { code: 'BA_PWD_LOGIC_ERR' },
      ...(lmobile && { weak: { code: 'QGMMID_QUERY_INFO', text: weak } }),
    },
    refusals: {
      'MRV-DM-032': told('MRV-DM-032'),
      'MRV-DM-033': unlessAgainstRules(kind, inItsWords),
      'MRV-DM-034': told(lmobile ? 'MRV-MB-034' : 'MRV-DM-034'),
    },
  }
}
