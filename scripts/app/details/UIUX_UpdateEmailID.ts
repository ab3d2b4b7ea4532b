import { mailAddress, messageText, say, setText, signing } from '#core'
import { screenOps } from '#morvane'
import { inputOf, keepDigits, typedIn } from '../shared/controls/parts'
import type { EmailEntry } from '../shared/details/email'
import { markProblems } from '../shared/orders/kit'
import { requestOps, RequestRoad } from '../shared/requests/kit'
import { fieldProblems } from './card-checks'
import { CardProof } from './card-proof'
import { type EmailOrder, emailRules } from './email-rules'
import { emailPlaces } from './places'

let road: RequestRoad<EmailEntry, EmailOrder>
let card: CardProof
const shared = requestOps(() => road)

async function load(): Promise<void> {
  setText('gucic', gCustomerContext.customerno)
  setText('gemail', mailAddress())
  const proof = (card = new CardProof())
  const rules = emailRules(() => {
    visit.view.show(emailPlaces.extra.id)
    return proof.proven()
  })
  const visit: typeof road = (road = new RequestRoad(rules, (account) => proof.offerCardsOf(account)))
  if ((await visit.open()) && visit.comesToLook) setText('gemail', mailAddress())
}

/** There is but one way to sign, so the phone asks for its OTP at once, too. */
async function submit(): Promise<void> {
  const visit = road
  inputOf('nemail').value = typedIn('nemail')
  await visit.proceed({ address: typedIn('nemail'), registered: mailAddress() })
  if (lmobile && visit.view.isAt('confirm')) await visit.sign()
}

/** The way through an officer is another screen's: choosing it says where, and the choice springs back. */
function chooseRoute(): void {
  const byCard = inputOf('radioGRP_option_One')
  void say('BA-COM-INFO', messageText(byCard.checked ? 'MSG_VALIDREQDBT' : 'MSG_THRUASIST'))
  byCard.checked = true
}

const app = screenOps(
  {
    ...shared,
    load_UIUX_UpdateEmailID: (): void => void load(),
    chooseRoute,
    termspopEmail: (): void => void road.terms?.open(),
    termsOKEmail: (): void => road.terms?.agree(),
    termsCancelEmail: (): void => road.terms?.decline(),
    submitForm: (): void => void submit(),
    populateDebitCardList: (): void => card.cards.open(),
    onClickDebitCardList: (row: HTMLElement): void => void card.cards.take(row),
    validateExpMonth: keepDigits,
    validateExpYear: keepDigits,
    validateDebitCardPIN: keepDigits,
    Month: (): void => void markProblems(fieldProblems('expMonth', typedIn('expMonth'))),
    Year: (): void => void markProblems(fieldProblems('expYear', typedIn('expYear'))),
    verifyOTP: (): void => (road.view.isAt('extra') ? void card.check() : signing.confirm()),
    closeUpdateEmail: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type UpdateEmailOps = typeof app
