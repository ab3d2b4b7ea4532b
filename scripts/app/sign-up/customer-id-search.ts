/*
 * Runs the panel in which a customer gives a mobile number and birth date to have their customer
 * id sent to them. The chosen country decides what the number field starts with, which pattern it
 * must match and which message a wrong number gets. A search checks the fields, then puts the
 * request through the panel's questions, and tells the outcome. The panel closes by itself after a
 * success and stays open after a refusal.
 */
import { countryPrefix, literal, messageText, readFailure, setShown } from '#core'
import { ask, closePanel, openPanel, showFieldError, showFieldMissing } from '#morvane'
import { Picker, Questions } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { birthDayIn, refusal, refuseAt, tell, type Told } from '../shared/credentials/kit'

interface Country {
  readonly Country: string
  /** What the field begins with, and how it is read. */
  readonly prefix: string
  readonly reads: 'mobile' | 'foreign number'
  readonly number: RegExp
  readonly wrong: (mobile: string) => string
}
const panel = 'customerid_popup_row_main_div'
const fields = { mobile: 'Mobile_Number', born: 'datepicker_popup' }
const ids = Object.values(fields)

/** Who has forgotten their customer id has the bank send it to the mobile number on its record. */
export class CustomerIdSearch {
  readonly picker = new Picker<Country>('country_val')
  readonly #asking = new Questions(panel)
  readonly #india: Country = {
    Country: literal('LIT_SIGNUP_INDIA'),
    prefix: countryPrefix,
    reads: 'mobile',
    number: /^91[6-9]\d{9}$/,
    // A full number has 12 digits, 91 and ten more. '9198765' is too short and gets the first
    // message; '915123456789' is long enough but has a 5 where 6 to 9 is needed, and gets the
    // second.
    wrong: ({ length }) => (length < 12 ? 'POPMSG_ASST_ID_004' : 'POPMSG_ID_339'),
  }
  /**
   * Takes 8 to 20 digits with the country code included. The lookahead turns down a number made of
   * zeros alone, such as '00000000'.
   */
  readonly #abroad: Country = {
    Country: literal('LIT_SIGNUP_OTHER'),
    prefix: '',
    reads: 'foreign number',
    number: /^(?!0+$)\d{8,20}$/,
    wrong: () => 'MOBILE_WITH_COUNTRY_CODE',
  }

  open(): void {
    this.picker.show([this.#india, this.#abroad])
    this.picker.choose(this.#india)
    inputOf(fields.born).value = ''
    showFieldError(fields.born, '')
    this.#follow(this.#india)
    openPanel(panel)
  }

  close = (): void => closePanel(panel)

  choose = (row: HTMLElement): void => this.#follow(this.picker.take(row))

  async search(): Promise<void> {
    const { prefix, number, wrong } = this.#country
    const mobile = typedIn(fields.mobile)
    // The prefix counts as empty too, since #follow puts it in the field before anything is typed.
    const empty = ids.filter((id) => ['', prefix].includes(typedIn(id)))
    empty.forEach(showFieldMissing)
    if (empty.length) return refuseAt(ids, refusal('BA_UPS_ERR_MANDATORY_FLD_MISSING'))
    if (!number.test(mobile)) {
      showFieldError(fields.mobile, messageText(wrong(mobile)))
      return refuseAt(ids, refusal(wrong(mobile)))
    }
    const dob = birthDayIn(fields.born)
    if (!dob) return refuseAt(ids, refusal('POPMSG_ID_380'))
    const told = await this.#asking.ask(() => searchCustomerId(mobile, dob))
    if (!told) return
    await tell(told)
    // Closes after the message has been told, and for a success alone, so that a refused search
    // can be corrected and repeated.
    if (told.code === 'BA_COM_INFO') this.close()
  }

  get #country(): Country {
    return this.picker.chosen ?? this.#india
  }

  /**
   * Drops the number typed so far, which the other country's pattern would judge wrongly, and
   * clears its error with it.
   */
  #follow({ prefix, reads }: Country): void {
    const field = inputOf(fields.mobile)
    field.value = prefix
    field.dataset.reads = reads
    showFieldError(fields.mobile, '')
    setShown('message', prefix === '')
  }
}

async function searchCustomerId(phoneNumber: string, dob: string): Promise<Told> {
  const options = { callId: '123', paint: true, async: true }
  const { status, errors, body } = await ask('SearchDigiCustomerReq', { phoneNumber, dob }, options)
  const { code, reason } = readFailure(errors)
  if (status === 'success' && body?.successCode === 'INF_SUCCESS') return { code: 'BA_COM_INFO', text: 'INF_SUCCESS' }
  // These codes have texts of their own, so they are tested before the bank's wording is used.
  if (['ERR_NOCUSTID', 'ERR_MORECUSTID'].includes(code)) return { code: 'BA_COM_ERROR', text: code }
  return reason ? { code: 'BA_COM_ERROR', words: reason } : { code: 'POPMSG_ID_292' }
}
