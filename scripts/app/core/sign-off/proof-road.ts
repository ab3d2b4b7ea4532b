/*
 * Prepares a pending operation so that an MPIN or a face can be sent together with it. `start`
 * must arm the operation before it opens the camera check or the MPIN panel, because `sendProof`
 * works on whatever is armed. The reply comes back through `answered` to the opening, which either
 * ends the sign-off or leaves room for another MPIN.
 */
import type { Call, Factor, ProofRules } from './contract'
import { hasKeypad } from './keypad'
import type { Opening } from './opening'
import { arm, sendProof } from './proof'

/** Sign-off by MPIN or face of a screen's pending operation. */
export class ProofRoad {
  constructor(
    readonly opening: Opening,
    readonly factor: Exclude<Factor, 'otp'>,
  ) {}

  start = (): Promise<void> =>
    this.opening.steps.run(async () => {
      const { opening, factor } = this
      const { proof } = opening.rules
      if (!proof) throw new Error(`The rules say nothing about a sign-off by ${factor}`)
      if (await opening.isCutOff()) return
      const call = await opening.request(false)
      if (!call || !opening.isWanted) return opening.withdraw()
      this.#arm(call, proof)
      // A face never enters a typing step, so the opening has no place for another try and any
      // refusal ends the sign-off.
      if (factor === 'face') return morvane.app.verifyFrsForAuth()
      opening.enter('mpin', opening.ids.mpinPanel)
      this.#offerKeypad()
    })

  /** The keypad goes after the fourth digit and comes back for another try. */
  #offerKeypad(): void {
    const { isWanted, ids } = this.opening
    if (isWanted && hasKeypad(ids.mpinPanel)) morvane.app.openMpinAuthkeyPad()
  }

  #arm(call: Call, proof: ProofRules): void {
    const { opening, factor } = this
    const { replyId, service, before, carries = usuallyCarried } = proof
    // A sign-off that only opens something carries nothing out yet, whatever `carried` says.
    const carried = opening.rules.carried && !opening.rules.opens
    // Worked out once, so that each further try sends the same operation.
    const request = carries(call.body)
    const check = { factor, wrong: opening.texts.notAccepted, passes: proof.passes ?? (carried ? undefined : ['True']) }
    opening.atEnd(
      arm({
        interfaceId: replyId,
        service,
        before: async () => !(await opening.isCutOff()) && (await before?.()) !== false && opening.letsOut(carried),
        steps: opening.steps,
        carries: () => request,
        answered: async (_callId, _interfaceId, status, errors, body) => {
          await opening.judge({ status, errors, body: body ?? undefined }, check)
          this.#offerKeypad()
        },
        // Without a proof a face sign-off ends as given up, while an MPIN can be typed again.
        notSent: () => (factor === 'face' ? void opening.withdraw() : this.#offerKeypad()),
      }),
    )
  }

  confirm = async (): Promise<void> => {
    const { opening } = this
    // Only looks at `steps` and does not run in them: `sendProof` enters the same `steps`, and
    // from inside a running one it would be turned away and send nothing.
    if (opening.steps.isAtWork) return
    const digits = opening.mpin.read()
    if (await opening.isCutOff()) return
    if (digits.length < 4) return opening.tell(opening.texts.mpinTooShort)
    opening.mpin.empty()
    await sendMpin(digits)
  }
}

/**
 * Takes the inner `RequestJson` where the body has one, otherwise the whole body.
 */
const usuallyCarried: NonNullable<ProofRules['carries']> = (body) => body.RequestJson ?? body

export const sendMpin = (digits: string): Promise<void> =>
  sendProof({ authMode: 'MPIN', mPin: morvane.app.getPass(digits) })
