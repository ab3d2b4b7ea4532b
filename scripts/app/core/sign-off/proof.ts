import { alwaysAnswered, type ServerCallback } from '#morvane'
import { whileBusy } from '../page/busy/kit'
import { callBank } from '../bank/call-bank'
import { atStake } from '../page/busy/at-stake'
import { screenRoot } from './digits'
import { Steps } from './steps'

/**
 * Sign-off by MPIN or face: the proof travels together with the operation, and the bank carries it out if the proof
 * passes. One operation is armed at a time, by the page on display; once that page is gone nothing can be signed with
 * it.
 */
interface Armed {
  readonly interfaceId: string
  readonly service: string
  readonly carries: () => object
  readonly answered: (...reply: Parameters<ServerCallback>) => void | Promise<void>
  /** Runs just before the proof is sent; false stops there. */
  readonly before?: (() => boolean | Promise<boolean>) | undefined
  /** The device gave no proof or no way to send it, or it was stopped. */
  readonly notSent?: () => void
  readonly steps?: Steps
}
type Proof =
  | { readonly authMode: 'MPIN'; readonly mPin: string }
  | { readonly authMode: 'FRS'; readonly base64String: string }
  | { readonly authMode: 'FACEID' }

let armed: (Armed & { readonly steps: Steps; readonly page: Element | null }) | undefined

/** Hands back what disarms it again. */
export function arm(operation: Armed): () => void {
  const own = { steps: new Steps(), ...operation, page: screenRoot() }
  armed = own
  gInterface = own.interfaceId
  gJavaInterface = own.service
  return () => {
    if (armed === own) armed = undefined
  }
}

export const proofNotSent = (): void => armed?.notSent?.()

export async function sendProof(proof: Proof): Promise<void> {
  const operation = armed
  if (!operation || operation.page?.isConnected === false) return morvane.util.displayMessage('BA_GENERIC_ERROR')
  await operation.steps.run(async () => {
    if ((await operation.before?.()) === false) return operation.notSent?.()
    await operation.answered(...(await whileBusy(() => send(operation, proof))))
  })
}

function send({ interfaceId, service, carries }: Armed, proof: Proof): Promise<Parameters<ServerCallback>> {
  authMode = proof.authMode
  const name = proof.authMode === 'FACEID' ? 'validateMpinFaceId' : 'validateMpinFRS'
  const alone = interfaceId === '' && { custOTP: 'false' }
  const body = { ...proof, ...alone, valInterface: service, RequestJson: carries() }
  const answer = new Promise<Parameters<ServerCallback>>((resolve) => {
    callBank(
      name,
      body,
      alwaysAnswered((...reply) => resolve(reply)),
      { reply: interfaceId, callId: 'server', async: true },
    )
  })
  return atStake(name, answer)
}
