import { countryPrefix, messageText, quietly, readText, readVerdict, type ReplyMessage, withHeader } from '#core'
import { ask, showFieldError } from '#morvane'
import { inputOf } from '../controls/parts'

type Profile = ReplyMessage<typeof customerorvixResp>
const lengths = { resident: { minLength: 12, maxLength: 12 }, abroad: { minLength: 10, maxLength: 15 } }

/** How long a customer's mobile number is depends on where they live, which the bank tells by their customer id. */
export class MobileRule {
  #customerId = ''
  #lookUp = Promise.resolve()

  constructor(private readonly id: string) {}

  /** The customer goes on typing meanwhile. */
  follow(customerId: string): void {
    this.#customerId = customerId
    morvane.app.storeContent('custType', '')
    Object.assign(inputOf(this.id), lengths.resident)
    this.#lookUp = customerId ? this.#ask(customerId) : Promise.resolve()
  }

  /** Awaits a look-up that is under way. A number that cannot be right is marked. */
  async passes(): Promise<boolean> {
    const field = inputOf(this.id)
    await this.#lookUp
    const mobile = field.value.trim()
    const isRight = mobile.length >= field.minLength && !/^0+$/.test(mobile)
    if (!isRight) showFieldError(this.id, messageText('MOBILE_WITH_COUNTRY_CODE'))
    return isRight
  }

  async #ask(ucic: string): Promise<void> {
    const field = inputOf(this.id)
    const name = 'CovidGetOrvixDetails'
    const request = {
      getDigiOrvCustomerDetailsRequest: { ...withHeader({}), msgBdy: { customerDetailsReq: { ucic } } },
    }
    const reply = (await quietly(() => ask(name, request, { callId: name, async: true }))).body
    const { result, body } = readVerdict(reply?.getDigiOrvCustomerDetailsResponse as Profile)
    if (!field.isConnected || ucic !== this.#customerId || result !== 'ok') return
    const kind = readText(body?.customerDetailsRes?.aboutCustomerDetails?.entityType)
    const isAbroad = /^NR[IEO]$/i.test(kind)
    morvane.app.storeContent('custType', isAbroad ? 'NRI' : 'other')
    if (isAbroad) Object.assign(field, lengths.abroad)
    field.value ||= countryPrefix
  }
}
