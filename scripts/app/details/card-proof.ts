import {
  type AccountRecord,
  literal,
  readList,
  readVerdict,
  refuse,
  type ReplyList,
  type ReplyMessage,
  say,
  setShown,
} from '#core'
import { ask } from '#morvane'
import { Picker, Questions } from '../shared/controls/kit'
import { byId, inputOf, typedIn } from '../shared/controls/parts'
import { isHeldBack, reasonOr, tell, tellProblems } from '../shared/orders/kit'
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
  /** What has passed once is what a second try sends: the block is kept, never the digits. */
  #passed: PinBody | undefined
  #answer: ((isProven: boolean) => void) | undefined

  constructor() {
    this.cards.disable()
  }

  /** False when the card system cannot be asked, and the customer has been told. */
  proven(): Promise<boolean> {
    return new Promise((answer) => (this.#answer = answer))
  }

  async offerCardsOf(account: AccountRecord | undefined): Promise<void> {
    this.#account = account?.acctId ?? ''
    this.#questions.withdraw()
    this.cards.disable()
    if (!account) return
    const request = {
      getCMSCardListRequest: { msgHdr: mailChangeHeader(), msgBdy: { extrnlCIF: gCustomerContext.customerno } },
    }
    const answer = await this.#questions.ask(() => ask('CovidGetCardList', request, { paint: true, async: true }))
    if (!answer) return
    const { result, code, reason, body } = readVerdict(answer.body?.getCMSCardListResponse)
    const cards = result === 'ok' ? provingCards(readList(body?.getCardListResp), account.acctId) : []
    setShown('proceedBtn', cards.length > 0)
    if (cards.length) return this.cards.show(cards)
    if (result === 'ok') await refuse('ERR_NoDebitMapped_UnableToValidate')
    else if (code === 'LC07') await refuse('ERR_NoDebitToEmail')
    else await tell({ code: 'BA-COM-ERROR', ...reasonOr(reason, 'MRV-SVR-ERR') })
  }

  async check(): Promise<void> {
    const waiting = this.#answer
    this.#answer = undefined
    const isProven = waiting && (await this.#ask())
    if (isProven === undefined) this.#answer ??= waiting
    else waiting?.(isProven)
  }

  /** Nothing, when the customer is to correct the entry. */
  async #ask(): Promise<boolean | undefined> {
    const body = this.#passed ?? (await this.#read())
    const answer =
      body &&
      (await this.#questions.ask(() => ask('CovidValidatePin', mailChangeRecord(body), { paint: true, async: true })))
    if (!answer) return undefined
    const { result, reason } = readVerdict(answer.body?.manageCMSPinResponse)
    if (answer.status !== 'success') return refuse('ERR_AUTHFAILED').then(() => false)
    if (result !== 'ok') {
      const problem = { code: 'BA-COM-ERROR', ...reasonOr(reason), fields: ['debitCardPIN'] }
      return tellProblems([problem]).then(() => undefined)
    }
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
    inputOf('debitCardPIN').value = ''
    return pinBody('mailChange', { cardNumber, expiry: entry.expMonth + entry.expYear, presentPin: entry.debitCardPIN })
  }
}
