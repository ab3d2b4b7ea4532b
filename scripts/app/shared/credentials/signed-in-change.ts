import { credentialRecord, hasStoppedWaiting, quietly, readFailure, type ReplyBody, whileBusy } from '#core'
import { type Answer, ask } from '#morvane'
import { changeRules } from './change-rules'
import type { SecretRules } from './contract'
import type { FingerprintCredential } from './fingerprint'
import { type ChangeRoad, SecretChange } from './secret-change'
import { tell } from './tell'

const { mpin, password } = changeRules
const typedAnew = { empties: ['current', 'wanted', 'again'], later: true } as const
const kinds: Readonly<Record<SecretRules['kind'], Omit<ChangeRoad, 'report'>>> = {
  password: {
    ...password,
    fields: { current: ['currpass'], wanted: ['newpass'], again: ['confpass'] },
    // The current password stays: nothing is wrong with it.
    faults: {
      unchanged: { code: password.faults.unchanged!.code },
      differs: password.faults.differs!,
      unusable: { code: password.faults.unusable.code },
    },
  },
  mpin: {
    ...mpin,
    fields: { current: ['oldpin'], wanted: ['newpin'], again: ['confpin'] },
    marksEmptied: true,
    faults: {
      ...mpin.faults,
      differs: { ...mpin.faults.differs!, ...typedAnew },
      weak: { code: 'QGMMID_QUERY_INFO', text: 'POPMSG_ID_416', ...typedAnew },
    },
    refusals: { ...mpin.refusals, REX_0: () => ({ code: 'BA-COM-ERROR', text: 'ERR_UNABL_CHNG_PWD' }) },
    done: { code: 'BA_COM_INFO', text: 'POPMSG_ID_10' },
    failed: { code: 'HLV_UP_002', text: 'BA_LOGIN_ERR_PWD_CHANGED_FAILED' },
  },
}

/**
 * The customer who is signed in changes the MPIN, on the web the password, and is then signed out. Its page part is
 * `SecretChangeFields`. `stopped`: the customer has read that the bank's fraud check does not let the change go on.
 */
export const signedInChange = (stopped: () => void, fingerprint?: FingerprintCredential): SecretChange =>
  new SecretChange({
    ...kinds[lmobile ? 'mpin' : 'password'],
    isAllowed: async () => mayGoOn(await askFraudWatch(), stopped),
    report: tellFraudWatch,
    ...(fingerprint && { fingerprint }),
  })

const askFraudWatch = (): Promise<Answer<unknown>> =>
  whileBusy(() =>
    ask('customPreventiveFRM', { preventiveFRMReq: credentialRecord() }, { callId: 'APP', paint: true, async: true }),
  )

/** True: the change may go on. */
async function mayGoOn({ status, errors, body }: Answer<unknown>, stopped: () => void): Promise<boolean> {
  if (status === 'success' && (body as ReplyBody | undefined)?.status === 'SUCCESS') return true
  if (hasStoppedWaiting()) return false
  await tell({ code: readFailure(errors).code === 'ESB-FRM-001' ? 'FRM_DENIAL_MSG' : 'ERR_POSPAYFAILURE' })
  stopped()
  return false
}

function tellFraudWatch(): void {
  const request = { MonitoringFRMReq: credentialRecord() }
  void quietly(() => ask('customMonitoringFRM', request, { callId: 'ChPass', paint: true, async: true }))
}
