/*
 * Takes a customer from the name on a new virtual card through sign-off to the issued card.
 * `issueRules` tells the pending order how to check the name, freeze it into a request, sign that
 * off and judge the reply. `CardIssue` drives that order and switches the page parts to match, so
 * `proceed` has to prepare an order before `sign` can confirm it.
 */
import { messageText, refuseEntry, say } from '#core'
import { accountFacts } from '../shared/accounts/own'
import { byId } from '../shared/controls/parts'
import { type OrderRules, PendingOrder, type Problem } from '../shared/orders/kit'
import type { Brand } from './brands'
import { commonPlaces, nameField } from './places'
import { cardRequest, checkNameRegex, issuedFace, judgeIssue } from './records'
import type { AccountView } from './view'

const { account, marks, proceed, summary, unknown, done } = commonPlaces
const service = 'IssuanceCMSVirtualCard'

export function NameCheckfunc(field: HTMLInputElement): void {
  // An empty field passes here, so that leaving it is no error; `check` refuses it once the
  // customer proceeds.
  if (field.value && !checkNameRegex(field.value)) void refuseEntry(field, 'POPMSG_ID_128')
}

function issueRules(brand: Brand, view: AccountView): OrderRules<string, object> {
  const problem = (text: string): Problem[] => [{ code: 'BA-COM-ERROR', text, fields: [nameField] }]
  return {
    // The blank test comes first because the name pattern accepts spaces: three spaces would match
    // it, yet are refused with 'POPMSG_ID_246'.
    check: (name) => (name.trim() ? (checkNameRegex(name) ? [] : problem(brand.oddName)) : problem('POPMSG_ID_246')),
    freeze: (name) => cardRequest(name, brand.account(), gCustomerContext),
    signOff: (VirCardReqObj) => ({
      request: () => {
        const ucic = gCustomerContext.customerno
        const body = { GenOTP: { mobile: '', emailid: '', ucic, custucic: ucic }, RequestJson: { VirCardReqObj } }
        return { name: `${service}_Req`, reply: `${service}_Res`, callId: brand.screen, async: false, body }
      },
      carried: true,
      factor: brand.factor,
      proof: { replyId: `${service}_Res`, service },
      say: brand.say,
      ids: view.signOffIds,
    }),
    judge: judgeIssue,
    whereabouts: 'own list',
    unreferenced: true,
    refresh: () => void (fetchCard = false),
  }
}

/** From the name on the card to the new card, which is shown in full. */
export class CardIssue {
  readonly #pending: PendingOrder<string, object>

  constructor(
    private readonly brand: Brand,
    private readonly view: AccountView,
  ) {
    this.#pending = new PendingOrder(issueRules(brand, view))
  }

  askName(): void {
    this.drop()
    this.view.show(marks, account, this.view.places.name, proceed)
  }

  /** From what is to be signed off back to the name; false where the way back leads out. */
  backToName(): boolean {
    // Has to be read before `askName`, which drops the order and would lose the answer.
    const isAsked = this.#pending.order !== undefined
    if (isAsked) this.askName()
    return isAsked
  }

  /** The site goes straight on to its OTP; the phone first shows what is to be signed. */
  async proceed(): Promise<void> {
    const name = byId<HTMLInputElement>(nameField).value
    const order = await this.#pending.prepare(name, () =>
      this.view.offer('issue', this.brand.factor(), [marks, summary], { name, ...accountFacts(this.brand.account()) }),
    )
    if (order && !lmobile) await this.sign()
  }

  async sign(): Promise<void> {
    const ending = await this.#pending.confirm(() => this.view.isOpen)
    if (!ending) return
    // The card is painted from the reply before its place is shown, and the message waits until
    // both are done.
    if ('reply' in ending && ending.outcome === 'accepted') {
      this.view.paint(issuedFace(ending.reply))
      this.view.show(this.view.places.card, done)
      await say('BA_COM_INFO', messageText('POPMSG_ID_324'))
    } else if (ending.outcome === 'unknown') this.view.show(unknown, done)
    else if (!lmobile || 'reply' in ending) this.askName()
  }

  drop(): void {
    this.#pending.drop()
  }
}
