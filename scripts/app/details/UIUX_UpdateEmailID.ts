import { mailAddress, messageText, say, setText, signing } from '#core'
import { screenOps } from '#morvane'
import { inputOf, takeDigits, typedIn } from '../shared/controls/parts'
import type { EmailEntry } from '../shared/details/email'
import { keepRoute } from '../shared/details/route'
import { markProblems } from '../shared/orders/kit'
import { expiryProblems } from '../shared/pins/expiry'
import { requestOps, RequestRoad } from '../shared/requests/kit'
import { CardProof } from './card-proof'
import { type EmailOrder, emailRules } from './email-rules'

let road: RequestRoad<EmailEntry, EmailOrder>
let card: CardProof
const shared = requestOps(() => road)

async function load(): Promise<void> {
  setText('gucic', gCustomerContext.customerno)
  setText('gemail', mailAddress())
  const proof = (card = new CardProof())
  const rules = emailRules(proof, () => visit.atExtra(proof.proven()))
  const visit: typeof road = (road = new RequestRoad(rules, (account) => proof.offerCardsOf(account)))
  if ((await visit.open()) && visit.comesToLook) setText('gemail', mailAddress())
}

function submit(): void {
  inputOf('nemail').value = typedIn('nemail')
  void road.proceed({ address: typedIn('nemail'), registered: mailAddress() })
}

function chooseRoute(): void {
  if (keepRoute('One', 'BA-COM-INFO', 'MSG_THRUASIST')) void say('BA-COM-INFO', messageText('MSG_VALIDREQDBT'))
}

const app = screenOps(
  {
    ...shared,
    load_UIUX_UpdateEmailID: (): void => void load(),
    chooseRoute,
    termspopEmail: (): void => void road.terms?.open(),
    termsOKEmail: (): void => road.terms?.agree(),
    termsCancelEmail: (): void => road.terms?.decline(),
    submitForm: submit,
    populateDebitCardList: (): void => card.cards.open(),
    fetchDebitCardsAgain: (): void => void card.offerCardsOf(road.accounts?.chosen),
    onClickDebitCardList: (row: HTMLElement): void => void card.cards.take(row),
    validateExpMonth: takeDigits,
    validateExpYear: takeDigits,
    validateDebitCardPIN: takeDigits,
    Month: (): void => void markProblems(expiryProblems('month', typedIn('expMonth'), 'expMonth')),
    Year: (): void => void markProblems(expiryProblems('year', typedIn('expYear'), 'expYear')),
    verifyOTP: (): void => (road.view.isAt('extra') ? void card.check() : signing.confirm()),
    closeUpdateEmail: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type UpdateEmailOps = typeof app
