/*
 * Lets a customer prove themselves with a debit card: the cards come from the bank, those of the
 * chosen account are offered, and the expiry and PIN are checked here before the bank checks them.
 * `proven` hands out a promise that only a successful `check` resolves; a failed one leaves it
 * open for another try. The card list and the block that passed are kept on the instance, so later
 * steps can use them without asking again.
 */
import {
  type AccountRecord,
  literal,
  readList,
  readVerdict,
  refuse,
  type ReplyList,
  type ReplyMessage,
  say,
} from '#core'
import { ask } from '#morvane'
import { Picker, Questions } from '../shared/controls/kit'
import { byId, inputOf, typedIn } from '../shared/controls/parts'
import { isHeldBack, type Notice, reasonOr, tell, tellProblems } from '../shared/orders/kit'
import { type PinBody, pinBody } from '../shared/pins/body'
import { mailChangeHeader, mailChangeRecord } from '../shared/pins/record'
import { cardProblems, type CardRow, type OfferedCard, provingCards } from './card-checks'

declare global {
  interface BankInterfaces {
    CovidGetCardList: {
      request: object
      reply: { getCMSCardListResponse?: ReplyMessage<{ getCardListResp?: ReplyList<CardRow> }> }
    }
    CovidValidatePin: { request: object; reply: { manageCMSPinResponse?: ReplyMessage } }
  }
}

/** The customer shows that a debit card of theirs is in their hands, by its expiry and its PIN. */
export class CardProof {
  readonly cards = new Picker<OfferedCard>('DebitcardNo')
  readonly #questions = new Questions('DebitcardNo')
  #account = ''
  /** The customer's cards, once the bank has told them. */
  #held: readonly CardRow[] | undefined
  /**
   * Set by `learn` when it gets no list, and told by `offerCardsOf`.
   */
  #whyUnknown: Notice | undefined
  /** What has passed once is what a second try sends: the block is kept, never the digits. */
  #passed: PinBody | undefined
  /**
   * Resolves the promise from `proven`. It is empty while nobody waits and while a check is
   * running.
   */
  #answer: ((isProven: true) => void) | undefined

  constructor() {
    this.cards.disable()
  }

  /** Asks for the cards. Where the bank does not answer, the step that needs them asks again. */
  async learn(): Promise<void> {
    const msgBdy = { extrnlCIF: gCustomerContext.customerno }
    const request = { getCMSCardListRequest: { msgHdr: mailChangeHeader(), msgBdy } }
    const answer = await ask('CovidGetCardList', request, { paint: true, async: true })
    const { result, code, reason, body } = readVerdict(answer.body?.getCMSCardListResponse)
    // The code LC07 counts as an answer too: the list is set, and choosing an account does not ask
    // for it again.
    if (result === 'ok' || code === 'LC07') this.#held = readList(body?.getCardListResp)
    else this.#whyUnknown = { code: 'BA-COM-ERROR', ...reasonOr(reason, 'MRV-SVR-ERR') }
  }

  /** Why the customer cannot prove themselves with any of these accounts. */
  refusalOf(accounts: readonly AccountRecord[]): string | undefined {
    const held = this.#held
    // An unknown list refuses nobody, because the cards can still be asked for later. A known but
    // empty list refuses every account.
    const canProve = !held || accounts.some(({ acctId }) => provingCards(held, acctId).length > 0)
    return canProve ? undefined : 'ERR_NoDebitToEmail'
  }

  proven(): Promise<true> {
    return new Promise((answer) => (this.#answer = answer))
  }

  async offerCardsOf(account: AccountRecord | undefined): Promise<void> {
    this.#account = account?.acctId ?? ''
    this.#questions.withdraw()
    this.cards.disable()
    if (!account) return
    if (!this.#held) {
      this.cards.wait()
      // `learn` returns nothing, so `true` marks that it ran to its end; anything falsy stops
      // here.
      if (!(await this.#questions.askBeside(() => this.learn().then(() => true)))) return
    }
    // Looked at a second time because `learn` can end without a list. It has then set the reason,
    // which the next lines rely on.
    if (!this.#held) {
      this.cards.fail()
      return void tell(this.#whyUnknown!)
    }
    const cards = provingCards(this.#held, account.acctId)
    if (cards.length) this.cards.show(cards)
    else await refuse('ERR_NoDebitMapped_UnableToValidate')
  }

  async check(): Promise<void> {
    // The resolver is taken out before the first wait, so a second call in the meantime finds
    // nobody waiting and sends no second PIN.
    const waiting = this.#answer
    this.#answer = undefined
    // After a failure the resolver goes back, unless `proven` has stored a newer one during the
    // wait.
    if (waiting && (await this.#isRight())) waiting(true)
    else this.#answer ??= waiting
  }

  /** If not, the customer has been told, and can try again. */
  async #isRight(): Promise<boolean> {
    // Once a block has passed, the fields are not read again: the PIN has been emptied and the
    // fields are disabled.
    const body = this.#passed ?? (await this.#read())
    const answer =
      body &&
      (await this.#questions.ask(() => ask('CovidValidatePin', mailChangeRecord(body), { paint: true, async: true })))
    if (!answer) return false
    const { result, reason } = readVerdict(answer.body?.manageCMSPinResponse)
    if (answer.status !== 'success') return refuse('ERR_AUTHFAILED').then(() => false)
    if (result !== 'ok') {
      const problem = { code: 'BA-COM-ERROR', ...reasonOr(reason), fields: ['debitCardPIN'] }
      return tellProblems([problem]).then(() => false)
    }
    // Stored only after both tests above, so a rejected PIN is never sent again from here.
    this.#passed = body
    byId<HTMLFieldSetElement>('cardFields').disabled = true
    await say('BA-COM-INFO', literal('LIT_AUTHSUCCESS'))
    return true
  }

  async #read(): Promise<PinBody | undefined> {
    const entry = {
      expMonth: typedIn('expMonth'),
      expYear: typedIn('expYear'),
      debitCardPIN: inputOf('debitCardPIN').value,
    }
    const cardNumber = this.cards.chosen?.debitcardfull ?? ''
    const problems = cardProblems(entry, { AccountNo_opener: this.#account, DebitcardNo_opener: cardNumber })
    if (isHeldBack(problems)) return undefined
    // Emptied only when the local checks have passed; `entry` still holds the digits for the block
    // below.
    inputOf('debitCardPIN').value = ''
    return pinBody('mailChange', { cardNumber, expiry: entry.expMonth + entry.expYear, presentPin: entry.debitCardPIN })
  }
}
