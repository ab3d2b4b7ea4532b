import { bankTime, entryIn, refuse, setShown } from '#core'
import { showFieldError } from '#morvane'
import type { Purpose } from './purposes'
import { byId } from '../controls/parts'
import { Questions } from '../controls/questions'
import { Pincode } from '../details/pincode'
import { askPlaces } from '../details/places'
import { askHome } from './look-ups'
import { PincodeFinder } from './pincode-finder'
import {
  type Address,
  type Choice,
  type ChosenField,
  chosenFields,
  type Country,
  idOf,
  indianCode,
  nobody,
  none,
  type Party,
  relationName,
  type Role,
  type TypedField,
  typedFields,
} from './party'

const typed = Object.keys(typedFields) as TypedField[]
const chosen = Object.keys(chosenFields) as ChosenField[]
const lines = ['line1', 'line2', 'line3'] as const
const places = ['country', 'state', 'city'] as const
const elsewhere = { line1: '', line2: '', line3: '', pincode: '', state: none, city: none }
const homeBoxes = { nominee: 'use_my_addr_checkbox', guardian: 'use_my_addr_checkbox_guard' }

/** Puts back what stands in these fields now, and what their lists offer. */
function kept(fields: readonly (HTMLInputElement | HTMLSelectElement)[]): () => void {
  const ways = fields.map((field) => {
    if (field instanceof HTMLInputElement) {
      const { value } = field
      return () => void (field.value = value)
    }
    const [options, at] = [[...field.options], field.selectedIndex]
    return () => {
      field.replaceChildren(...options)
      field.selectedIndex = at
    }
  })
  return () => ways.forEach((putBack) => putBack())
}

/** The fields of one person. */
export class PartyFields {
  readonly pincode: Pincode
  readonly finder: PincodeFinder
  readonly #homeBox: HTMLInputElement
  readonly #questions: Questions
  #countries: readonly Country[] = []
  #relations: readonly Choice[] = []
  #recorded: Party | undefined
  /** Puts back the address that was typed, while the holder's own stands in its place. */
  #ownAddress: (() => void) | undefined

  constructor(
    readonly role: Role,
    private readonly purpose: Purpose,
  ) {
    this.#homeBox = byId(homeBoxes[role])
    this.#questions = new Questions(`${role}_address`)
    const { noPincode: none, unknownPincode: unknown } = purpose
    this.pincode = new Pincode({
      field: idOf(role, 'pincode'),
      // The address master wants the pincode under this name.
      ask: (city) => askPlaces({ input: 'pincode,country', city, country: this.read().country.id }),
      show: ({ states, cities }) => {
        this.#offer('state', states)
        this.#offer('city', cities)
        this.#chooseRecordedCity(cities)
      },
      says: { none, unknown },
    })
    this.finder = new PincodeFinder(role, (pincode, city) => void this.#take(pincode, city))
    const today = bankTime()
    const born = idOf(role, 'born')
    const years = { startYear: today.getFullYear() - 120, endYear: today.getFullYear() }
    guiutils.initCalendar(born, born, { ...years, maxDate: today, closeOnSelect: true })
  }

  /** Whom the bank holds, once shown here. */
  get recorded(): Party | undefined {
    return this.#recorded
  }

  read(): Party {
    const choiceOf = ({ selectedIndex, value, options }: HTMLSelectElement): Choice =>
      selectedIndex > 0 ? { id: value, name: options[selectedIndex]!.text } : none
    return {
      ...nobody,
      ...Object.fromEntries(typed.map((field) => [field, entryIn(this.#input(field))])),
      ...Object.fromEntries(chosen.map((field) => [field, choiceOf(this.#list(field))])),
      // The list shows it in the customer's language, and the bank gets its own word.
      relation: this.#relations.find(({ id }) => id === this.#list('relation').value) ?? none,
      ...(this.#homeBox.checked && !this.purpose.writesHome && elsewhere),
      livesWithHolder: this.#homeBox.checked,
    }
  }

  /** Puts back all that the customer has entered so far. */
  keep(): () => void {
    const putBack = kept([...typed.map((field) => this.#input(field)), ...chosen.map((field) => this.#list(field))])
    const [{ checked }, ownAddress] = [this.#homeBox, this.#ownAddress]
    return () => {
      this.empty()
      putBack()
      this.#fitMobile()
      this.#homeBox.checked = checked
      this.#ownAddress = ownAddress
      this.#showAddress()
      if (this.#list('state').selectedIndex > 0) this.pincode.know()
    }
  }

  /** Shows a person of the bank's records, locked. */
  showRecorded(party: Party): void {
    this.empty()
    for (const field of typed) this.#input(field).value = party[field]
    this.#list('relation').value = party.relation.id
    this.#choose('phoneCode', party.phoneCode.id)
    this.#fitMobile()
    for (const field of places) this.#offer(field, [party[field]])
    this.#recorded = party
    const shown = this.read()
    for (const field of [...typed, ...chosen]) {
      const entry = shown[field]
      const isRecorded = Boolean(typeof entry === 'string' ? entry : entry.name)
      byId(idOf(this.role, field)).closest('.field')?.toggleAttribute('data-unrecorded', !isRecorded)
    }
    this.lock(true)
  }

  /** Lets the customer change the person of the records, whose places give way to the address master's. */
  async openRecorded(): Promise<boolean> {
    this.lock(false)
    if (!this.#recorded) return true
    const { country, pincode } = this.#recorded
    const known = this.#countries.find(({ id, code }) => id === country.id || code === country.name)
    this.#offer('country', this.#countries)
    this.#choose('country', known?.id)
    if (!known || !pincode) this.countryChanged()
    this.#input('pincode').disabled = !known
    this.#offerFinder()
    return !known || !pincode || this.pincode.lookUp()
  }

  empty(): void {
    for (const field of typed) this.#input(field).value = ''
    for (const field of [...typed, ...chosen]) showFieldError(idOf(this.role, field), '')
    this.#list('relation').selectedIndex = 0
    this.#choose('phoneCode', indianCode)
    this.#fitMobile()
    this.#homeBox.checked = false
    this.#ownAddress = undefined
    this.#recorded = undefined
    this.lock(false)
    this.#offer('country', this.#countries)
    this.countryChanged()
    this.#showAddress()
  }

  offer(relations: readonly Choice[], countries: readonly Country[]): void {
    this.#countries = countries
    this.#relations = relations
    this.#offer(
      'relation',
      relations.map((relation) => ({ ...relation, name: relationName(relation) })),
    )
    this.empty()
  }

  lock(isLocked: boolean): void {
    byId<HTMLFieldSetElement>(`${this.role}_fields`).disabled = isLocked
    setShown(`${this.#homeBox.id}_ctrl_grp_div`, !isLocked)
    this.#offerFinder()
  }

  homeChanged(): void {
    if (this.#homeBox.checked && this.purpose.writesHome) return void this.#takeHome()
    this.#ownAddress?.()
    this.#ownAddress = undefined
    this.#showAddress()
  }

  /** The holder's own is hidden or locked. */
  #showAddress(): void {
    const { checked } = this.#homeBox
    setShown(`${this.role}_address`, !checked || this.purpose.writesHome)
    for (const input of this.#address) input.disabled = checked && this.purpose.writesHome
    if (!this.read().country.id) this.#input('pincode').disabled = true
    this.#offerFinder()
  }

  get #address(): (HTMLInputElement | HTMLSelectElement)[] {
    return [
      ...([...lines, 'pincode'] as const).map((field) => this.#input(field)),
      ...places.map((field) => this.#list(field)),
    ]
  }

  phoneCodeChanged(): void {
    this.#input('mobile').value = ''
    this.#fitMobile()
  }

  countryChanged(): void {
    this.#questions.withdraw()
    const { country } = this.read()
    Object.assign(this.#input('pincode'), { value: '', disabled: !country.id })
    this.pincode.forget()
    this.#offerFinder()
  }

  /** Only where a pincode can be entered, and for India: the address master lists no other places. */
  #offerFinder(): void {
    const { id } = this.read().country
    const isLocked = this.#input('pincode').matches(':disabled')
    this.finder.offer(!isLocked && this.#countries.find((country) => country.id === id)?.code === 'IND')
  }

  /** Whether the places of a typed pincode are there, or nobody knows it. Where no answer came, it is asked again. */
  async hasPlaces(): Promise<boolean> {
    const { pincode, state, livesWithHolder } = this.read()
    return livesWithHolder || !pincode || state.id !== '' || this.pincode.isAnswered()
  }

  /** A pincode that was found by its city lies there, also where it is shared by others. */
  async #take(pincode: string, city: string): Promise<void> {
    this.#input('pincode').value = pincode
    await this.pincode.lookUp()
    const found = [...this.#list('city').options].find(({ text }) => text === city)
    if (found) this.#choose('city', found.value)
  }

  #chooseRecordedCity(cities: readonly Choice[]): void {
    const { pincode, city } = this.#recorded ?? nobody
    const same = cities.find(({ id, name }) => id === city.id || name === city.name)
    if (same && pincode === this.read().pincode) this.#choose('city', same.id)
  }

  /** The box is ticked only once the address stands in the fields. */
  async #takeHome(): Promise<void> {
    this.#homeBox.checked = false
    const answer = await this.#questions.ask(async () => ({ home: await askHome(this.#countries) }))
    if (answer?.home === 'unknown') await refuse('MANAGENOMINEE_PIN_NOTAVAILABLE')
    else if (answer?.home) this.#showHome(answer.home)
    else if (answer) await refuse('MRV-SVR-ERR')
  }

  #showHome(home: Address): void {
    this.#ownAddress = kept(this.#address)
    for (const field of [...lines, 'pincode'] as const) {
      this.#input(field).value = home[field]
      showFieldError(idOf(this.role, field), '')
    }
    for (const field of places) this.#offer(field, [home[field]])
    this.#homeBox.checked = true
    this.#showAddress()
  }

  #fitMobile(): void {
    const { id } = this.read().phoneCode
    const field = this.#input('mobile')
    field.disabled = !id
    field.dataset.reads = id === indianCode ? 'ten digits' : 'code'
  }

  #choose(field: ChosenField, id: string | undefined): void {
    const list = this.#list(field)
    list.selectedIndex = Math.max(
      0,
      [...list.options].findIndex(({ value }) => value === id),
    )
  }

  /** What has no alternative is chosen. */
  #offer(field: ChosenField, choices: readonly Choice[]): void {
    const list = this.#list(field)
    list.replaceChildren(list.options[0]!, ...choices.map(({ id, name }) => new Option(name, id)))
    list.selectedIndex = choices.length === 1 ? 1 : 0
    showFieldError(list.id, '')
  }

  #input(field: TypedField): HTMLInputElement {
    return byId(idOf(this.role, field))
  }

  #list(field: ChosenField): HTMLSelectElement {
    return byId(idOf(this.role, field))
  }
}
