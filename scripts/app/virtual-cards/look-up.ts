import { type CardRecord, ownLanding, readList, readRecord, readVerdict, reportFailure, withCardHeader } from '#core'
import { ask } from '#morvane'
import { Questions, showAwaited } from '../shared/controls/kit'
import { commonPlaces } from './places'

const { awaited } = commonPlaces

export function toLanding(): void {
  morvane.app.startLoader()
  morvane.util.launchScreen(ownLanding())
}

/** The customer's cards with their secrets, which is why they are not taken from the stored list nor put there. */
export class CardLookUp {
  readonly #questions = new Questions(awaited)

  /** `refused` runs once the customer has read a refusal of the card system. */
  constructor(private readonly refused: () => void = () => {}) {}

  /** Nothing, when the customer has been told of a failure or no longer waits. */
  async cards(): Promise<CardRecord[] | undefined> {
    const getCMSCardListRequest = withCardHeader({ msgBdy: { extrnlCIF: gCustomerContext.customerno } })
    const options = { reply: 'getCMSCardList_Res', callId: 'cardlimit', async: false }
    showAwaited(awaited, 'waiting')
    const answer = await this.#questions.askBeside(() => ask('getCMSCardList_Req', { getCMSCardListRequest }, options))
    if (!answer) return undefined
    const reply = answer.status === 'success' ? answer.body?.getCMSCardListResponse : undefined
    const { result, code, reason, body = readRecord(reply?.msgBdy_Res) } = readVerdict(reply)
    const isAnswered = result === 'ok' || code === 'LC07'
    showAwaited(awaited, isAnswered ? 'ready' : 'failed')
    if (isAnswered) return readList(body?.getCardListResp)
    if (!reply) void reportFailure('SI_VIEW_GENERIC_ERROR')
    else void reportFailure('BA_COM_ERROR', reason).then(this.refused)
    return undefined
  }
}
