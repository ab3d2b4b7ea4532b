import { messageText, refuse, setShown } from '#core'
import { showFieldError } from '#morvane'
import { byId } from '../controls/parts'
import { Questions } from '../controls/questions'
import { askPlaces, type Places } from './look-ups'
import {
  type Choice,
  type ChosenField,
  chosenFields,
  idOf,
  nobody,
  none,
  type Party,
  type Role,
  type TypedField,
  typedFields,
} from './party'

const typed = Object.keys(typedFields) as TypedField[]
const chosen = Object.keys(chosenFields) as ChosenField[]
const homeBoxes = { nominee: 'use_my_addr_checkbox', guardian: 'use_my_addr_checkbox_guard' }

/** The fields of one person. */
export class PartyFields {
  readonly #homeBox: HTMLInputElement
  readonly #questions: Questions
  #countries: readonly Choice[] = []

  constructor(readonly role: Role) {
    this.#homeBox = byId(homeBoxes[role])
    this.#questions = new Questions(`${role}_address`)
    const today = new Date()
    const born = idOf(role, 'born')
    const years = { startYear: today.getFullYear() - 120, endYear: today.getFullYear() }
    guiutils.initCalendar(born, born, { ...years, maxDate: today, closeOnSelect: true })
  }

  read(): Party {
    const choiceOf = ({ selectedIndex, value, options }: HTMLSelectElement): Choice =>
      selectedIndex > 0 ? { id: value, name: options[selectedIndex]!.text } : none
    return {
      ...nobody,
      ...Object.fromEntries(typed.map((field) => [field, this.#input(field).value.trim()])),
      ...Object.fromEntries(chosen.map((field) => [field, choiceOf(this.#list(field))])),
      livesWithHolder: this.#homeBox.checked,
    }
  }

  /** Shows a person of the bank's records, which nobody can change here. */
  showRecorded(party: Party): void {
    this.empty()
    for (const field of typed) this.#input(field).value = party[field]
    this.#list('relation').value = party.relation.id
    for (const field of ['country', 'state', 'city'] as const) this.#offer(field, [party[field]])
    this.#lock(true)
  }

  empty(): void {
    for (const field of typed) this.#input(field).value = ''
    for (const field of [...typed, ...chosen]) showFieldError(idOf(this.role, field), '')
    this.#list('relation').selectedIndex = 0
    this.#homeBox.checked = false
    this.#lock(false)
    this.homeChanged()
  }

  offer(relations: readonly Choice[], countries: readonly Choice[]): void {
    this.#countries = countries
    this.#offer('relation', relations)
    this.#offer('country', countries)
    this.countryChanged()
  }

  homeChanged(): void {
    setShown(`${this.role}_address`, !this.#homeBox.checked)
    if (this.#homeBox.checked) return
    for (const line of ['line1', 'line2', 'line3'] as const) this.#input(line).value = ''
    this.#offer('country', this.#countries)
    this.countryChanged()
  }

  countryChanged(): void {
    this.#questions.withdraw()
    Object.assign(this.#input('pincode'), { value: '', disabled: !this.read().country.id })
    this.#showPlaces()
  }

  /** Fills state and city from the pincode. Answers false when the bank could not be asked. */
  async lookUpPincode(): Promise<boolean> {
    const { pincode, country } = this.read()
    this.#questions.withdraw()
    this.#showPlaces()
    if (!pincode) return refuse('NOMINEE_PIN_EMPTY').then(() => true)
    const answer = await this.#questions.ask(async () => ({ places: await askPlaces(pincode, country.id) }))
    if (!answer) return true
    this.#showPlaces(answer.places)
    if (answer.places?.cities.length === 0)
      showFieldError(idOf(this.role, 'pincode'), messageText('NOMINEE_PIN_UNKNOWN'))
    return answer.places !== undefined
  }

  #showPlaces({ states, cities }: Places = { states: [], cities: [] }): void {
    this.#offer('state', states)
    this.#offer('city', cities)
  }

  /** What has no alternative is chosen. */
  #offer(field: ChosenField, choices: readonly Choice[]): void {
    const list = this.#list(field)
    list.replaceChildren(list.options[0]!, ...choices.map(({ id, name }) => new Option(name, id)))
    list.selectedIndex = choices.length === 1 ? 1 : 0
    showFieldError(list.id, '')
  }

  #lock(isLocked: boolean): void {
    byId<HTMLFieldSetElement>(`${this.role}_fields`).disabled = isLocked
    setShown(`${this.#homeBox.id}_ctrl_grp_div`, !isLocked)
  }

  #input(field: TypedField): HTMLInputElement {
    return byId(idOf(this.role, field))
  }

  #list(field: ChosenField): HTMLSelectElement {
    return byId(idOf(this.role, field))
  }
}
