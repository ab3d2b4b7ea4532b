import { Alone, atStake, readText, type ReplyText, setShown, whileBusy } from '#core'
import { alwaysAnswered, type Answer, keepLayout } from '#morvane'
import type { SecretEntry, SecretRules, Told } from './contract'
import type { FingerprintCredential } from './fingerprint'
import { NewSecret } from './new-secret'
import { isRefusal, tell, unconfirmed } from './tell'

/** How one screen's change of a secret that the customer still knows differs from the others. */
export interface ChangeRoad extends SecretRules {
  readonly done: Told
  /** The bank has answered "failed". */
  readonly failed: Told
  /** Asked before the change goes out. False stops it: the customer has been told. */
  readonly isAllowed?: () => Promise<boolean>
  /** Tells the bank of a change that was made. Nothing waits for it. */
  readonly report: () => void
  readonly fingerprint?: FingerprintCredential
}

/** Old and new secret go to the bank. Unless it refuses, the customer signs in anew. */
export class SecretChange {
  readonly secret: NewSecret
  readonly #alone = new Alone()

  constructor(private readonly road: ChangeRoad) {
    this.secret = new NewSecret(road)
  }

  submit = (): Promise<void> =>
    this.#alone.run(async () => {
      const entry = this.secret.check()
      if (!entry) return
      this.secret.empty()
      keepLayout()
      const isAllowed = (await this.road.isAllowed?.()) ?? true
      if (isAllowed)
        await this.#conclude(await whileBusy(() => atStake('morvaneChangePassword', send(entry))), entry.wanted)
    })

  async #conclude(answer: Answer<ChangeReply>, wanted: string): Promise<void> {
    const { kind, done, failed, report, fingerprint } = this.road
    const verdict = answer.status === 'success' && readText(answer.body?.changePasswordResponse?.status)
    if (isRefusal(answer) || verdict === 'failed') {
      await tell(verdict ? failed : this.secret.refusal(answer.errors))
      return this.secret.startAnew()
    }
    const isDone = verdict === 'success'
    const settled = isDone ? fingerprint?.refresh(wanted) : fingerprint?.doubt()
    setShown('fgp_containerKeyboard_main', false)
    const read = tell(isDone ? { ...done, look: 'info' } : unconfirmed[kind])
    if (isDone) {
      morvane.app.storeContent('isTransactionCompleted', true)
      report()
    }
    await read
    await settled?.()
    signInAnew()
  }
}

interface ChangeReply {
  readonly changePasswordResponse?: { readonly status?: ReplyText }
}
/** Only the sign-in names whose secret has expired; later the session tells whose it is. */
const send = ({ current, wanted, again }: SecretEntry): Promise<Answer<ChangeReply>> =>
  new Promise((resolve) =>
    morvane.server.changePassword(
      morvane.app.retrieveContent('CP_USERID') || undefined,
      current,
      wanted,
      again,
      alwaysAnswered((_callId, _interface, status, errors, body) => resolve({ status, errors, body: body ?? {} })),
    ),
  )

function signInAnew(): void {
  const { app, util } = morvane
  if (app.retrieveContent('EXPIREDPASSWORD') === 'true') util.launchScreen('UIUX_LOGIN')
  else app.logoutDisplayNoUser(true)
}
