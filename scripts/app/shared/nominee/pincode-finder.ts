import { messageText, setShown } from '#core'
import { showFieldError } from '#morvane'
import { byId } from '../controls/parts'
import { Questions } from '../controls/questions'
import { askNames } from '../details/places'
import { finderId, type Role } from './party'

const steps = ['state', 'city', 'pincode'] as const
type Step = (typeof steps)[number]

/** For those who do not know a pincode by heart: a state, one of its cities, one of the city's pincodes. */
export class PincodeFinder {
  readonly #questions: Questions

  constructor(
    private readonly role: Role,
    private readonly picked: (pincode: string, city: string) => void,
  ) {
    this.#questions = new Questions(finderId(role, 'state'))
  }

  offer(isOffered: boolean): void {
    this.#close()
    setShown(finderId(this.role, 'opener'), isOffered)
  }

  stateLoadOption = (): Promise<void> => this.#fill('state')
  cityLoadOption = (): Promise<void> => this.#fill('city', { state: this.#chosen('state') })
  ZipOption = (): Promise<void> => this.#fill('pincode', { city: this.#chosen('city') })

  found(): void {
    const [pincode, city] = [this.#chosen('pincode'), this.#chosen('city')]
    if (!pincode) return
    this.#close()
    // The list that had the focus is gone. Whoever meant its next line finds the way back to it here.
    byId(finderId(this.role, 'opener')).focus()
    this.picked(pincode, city)
  }

  async #fill(step: Step, within?: Readonly<Record<string, string>>): Promise<void> {
    this.#questions.withdraw()
    for (const later of steps.slice(steps.indexOf(step))) this.#show(later, [])
    if (within && !Object.values(within)[0]) return
    const answer = await this.#questions.ask(async () => ({ names: await askNames(step, within) }))
    if (!answer) return
    const { names = [] } = answer
    this.#show(step, names)
    if (names.length) return
    setShown(`${this.#list(step).id}_ctrl_grp_div`, true)
    showFieldError(this.#list(step).id, messageText('PLACES_UNANSWERED'))
  }

  #close(): void {
    this.#questions.withdraw()
    for (const step of steps) this.#show(step, [])
  }

  #show(step: Step, names: readonly string[]): void {
    const list = this.#list(step)
    list.replaceChildren(list.options[0]!, ...names.map((name) => new Option(name, name)))
    list.selectedIndex = 0
    showFieldError(list.id, '')
    setShown(`${list.id}_ctrl_grp_div`, names.length > 0)
  }

  #chosen(step: Step): string {
    const list = this.#list(step)
    return list.selectedIndex > 0 ? list.value : ''
  }

  #list = (step: Step): HTMLSelectElement => byId(finderId(this.role, step))
}
