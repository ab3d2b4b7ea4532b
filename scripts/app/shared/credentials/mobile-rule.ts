import { isMobileNumber, messageText, quietly, readText, readVerdict, type ReplyMessage, withHeader } from '#core'
import { answeredInTime, ask, showFieldError } from '#morvane'
import { inputOf, typedIn } from '../controls/parts'

type Profile = ReplyMessage<typeof customerorvixResp>

/** Where the bank has not said where the customer lives, a number may be of any country: the bank compares. */
const forms = { unknown: /^\d{10,15}$/, resident: /^\d{12}$/, abroad: /^\d{10,15}$/ }

/** How long the look-up may take: what comes later counts as failed. */
const patience = 4000

/** How long a customer's mobile number is depends on where they live, which the bank tells by their customer id. */
export class MobileRule {
  #customerId = ''
  #home: keyof typeof forms = 'unknown'
  #lookUp = Promise.resolve()

  constructor(private readonly id: string) {}

  /** The customer goes on typing meanwhile. */
  follow(customerId: string): void {
    this.#customerId = customerId
    morvane.app.storeContent('custType', '')
    this.#takeHome('unknown', 'any mobile')
    this.#lookUp = customerId ? this.#ask(customerId) : Promise.resolve()
  }

  /** An Indian number is right for everybody, any other awaits the look-up. One that cannot be right is marked. */
  async passes(): Promise<boolean> {
    if (!isMobileNumber(typedIn(this.id))) await this.#lookUp
    const mobile = typedIn(this.id)
    const isRight = forms[this.#home].test(mobile) && !/^0+$/.test(mobile)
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
    const answer = await answeredInTime(asked, undefined, patience)
    const { result, body } = readVerdict(answer?.body?.getDigiOrvCustomerDetailsResponse as Profile)
    if (!field.isConnected || ucic !== this.#customerId) return
    if (result !== 'ok') return this.#takeHome('unknown', 'own mobile')
    const kind = readText(body?.customerDetailsRes?.aboutCustomerDetails?.entityType)
    const isAbroad = /^NR[IEO]$/i.test(kind)
    morvane.app.storeContent('custType', isAbroad ? 'NRI' : 'other')
    this.#takeHome(isAbroad ? 'abroad' : 'resident', isAbroad ? 'any mobile' : 'own mobile')
  }

  /** Ten digits lack our code; but abroad, and so until the bank has answered, some are a whole number. */
  #takeHome(home: keyof typeof forms, reads: 'any mobile' | 'own mobile'): void {
    this.#home = home
    inputOf(this.id).dataset.reads = reads
  }
}
