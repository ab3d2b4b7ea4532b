import type { SecretPart, SecretRules, Told } from './contract'
import type { ChangeRoad } from './secret-change'
import { unlessAgainstRules } from './secret-checks'

const all: readonly SecretPart[] = ['current', 'wanted', 'again']
const failed = { code: 'BA_LOGIN_ERR_PWD_CHANGED_FAILED' }
const told = (code: string) => (): Told => ({ code })

function faultsOf(prefix: string, unusable?: string): SecretRules['faults'] {
  const incomplete = { code: `${prefix}_CURPWD_NEWPWD_RETYP_NEWPWD`, empties: all }
  return {
    incomplete,
    unchanged: { code: `${prefix}_CURPWD_NEWPWD_SAME_PLZCHANG`, empties: all },
    differs: { code: `${prefix}_NEWPWD_RETYPPWD_NOTMATCH` },
    unusable: unusable ? { code: unusable, empties: all } : incomplete,
  }
}

/** The change of a secret that the customer still knows. A screen adds its fields. */
export const changeRules: Readonly<Record<SecretRules['kind'], Omit<ChangeRoad, 'fields' | 'report'>>> = {
  password: {
    kind: 'password',
    done: { code: 'INFO_PSWD_CHNGD_SUCESS' },
    failed,
    faults: faultsOf('BA_LOGIN_ERR', 'BA_PWD_LOGIC_ERR'),
    refusals: {
      'MRV-DM-032': told('MRV-DM-032'),
      'MRV-DM-033': unlessAgainstRules('password', told('MRV-DM-033')),
      'MRV-DM-034': told('MRV-DM-034'),
      REX_0: told('ERR_UNABL_CHNG_PWD'),
    },
  },
  mpin: {
    kind: 'mpin',
    done: { code: 'POPMSG_ID_10' },
    failed,
    faults: { ...faultsOf('BA_LOGIN_MB_ERR'), weak: { code: 'ERR_PIN_NOT_CONS_SEQ', empties: all, later: true } },
    refusals: {
      'MRV-DM-032': told('MRV-MB-032'),
      'MRV-DM-033': unlessAgainstRules('mpin', told('MRV-MB-033')),
      'MRV-DM-034': told('MRV-MB-034'),
      REX_0: told('ERR_UNABL_CHNG_PWD'),
    },
  },
}
