import {
  isMobileNumber,
  messageText,
  quietly,
  readText,
  readVerdict,
  type ReplyMessage,
  showEntry,
  withHeader,
} from '#core'
import { answeredSoon, ask, showFieldError } from '#morvane'
import { inputOf, typedIn } from '../controls/parts'

type Profile = ReplyMessage<typeof customerorvixResp>

/**
 * A number may be of any country, wherever the customer lives: the bank compares. Of a resident's, one that may be ours
 * has to be whole; none of ours begins with 1 to 5. One that was written with its + is.
 */
const forms = {
  unknown: /^\d{10,15}$/,
  resident: /^(?:\d{12}|[1-5]\d{9,14})$/,
  abroad: /^\d{10,15}$/,
  written: /^\d{8,15}$/,
}
type Home = Exclude<keyof typeof forms, 'written'>

/** How long a customer's mobile number is depends on where they live, which the bank tells by their customer id. */
export class MobileRule {
  #customerId = ''
  #home: Home = 'unknown'
  #lookUp = Promise.resolve()

  constructor(private readonly id: string) {}

  /** The customer goes on typing meanwhile. */
  follow(customerId: string): void {
    this.#customerId = customerId
    morvane.app.storeContent('custType', '')
    this.#takeHome('unknown', 'any mobile')
    this.#lookUp = customerId ? this.#ask(customerId) : Promise.resolve()
  }

  /** An Indian number is right for everybody, and one with its + is whole; any other awaits the look-up. */
  async passes(): Promise<boolean> {
    const field = inputOf(this.id)
    showEntry(field)
    const isWritten = field.value.startsWith('+')
    if (!isWritten && !isMobileNumber(typedIn(this.id))) await this.#lookUp
    // What goes to the bank is what the customer sees.
    showEntry(field)
    const mobile = typedIn(this.id)
    const isRight = forms[isWritten ? 'written' : this.#home].test(mobile) && !/^0+$/.test(mobile)
    if (!isRight) showFieldError(this.id, messageText('MOBILE_WITH_COUNTRY_CODE'))
    return isRight
  }

  async #ask(ucic: string): Promise<void> {
    const field = inputOf(this.id)
    const name = 'CovidGetOrvixDetails'
    const request = {
      getDigiOrvCustomerDetailsRequest: { ...withHeader({}), msgBdy: { customerDetailsReq: { ucic } } },
    }
    const asked = quietly(() => ask(name, request, { callId: name, async: true }))
    const answer = await answeredSoon(asked)
    const { result, body } = readVerdict(answer?.body?.getDigiOrvCustomerDetailsResponse as Profile)
    if (!field.isConnected || ucic !== this.#customerId) return
    if (result !== 'ok') return this.#takeHome('unknown', 'own mobile')
    const kind = readText(body?.customerDetailsRes?.aboutCustomerDetails?.entityType)
    const isAbroad = /^NR[IEO]$/i.test(kind)
    morvane.app.storeContent('custType', isAbroad ? 'NRI' : 'other')
    this.#takeHome(isAbroad ? 'abroad' : 'resident', isAbroad ? 'any mobile' : 'own mobile')
  }

  /** Ten digits lack our code; but abroad, and so until the bank has answered, some are a whole number. */
  #takeHome(home: Home, reads: 'any mobile' | 'own mobile'): void {
    this.#home = home
    inputOf(this.id).dataset.reads = reads
  }
}
