import { readList, readRecord, readText } from '#core'
import { ask, showFieldError } from '#morvane'
import { Questions } from '../controls/kit'
import { markProblems } from '../orders/notice'

/** A single choice is made for the customer. */
function offer(id: string, names: readonly string[]): void {
  const list = document.getElementById(id) as HTMLSelectElement
  list.replaceChildren(list.options[0]!, ...names.map((name) => new Option(name, name)))
  list.selectedIndex = names.length === 1 ? 1 : 0
  showFieldError(id, '')
}

/** State and city always belong to the pincode that stands in the field. */
export class Pincode {
  readonly #questions: Questions
  #last = ''

  constructor(private readonly field: string) {
    this.#questions = new Questions(field)
  }

  async typed(pincode: string): Promise<void> {
    if (pincode === this.#last) return
    this.#last = pincode
    this.#questions.withdraw()
    this.#show('', [])
    if (pincode.length < 6) return
    const answer = await this.#questions.ask(() => ask('GeoMaster', { input: 'pincode', pincode }, { async: true }))
    if (!answer) return
    const found = answer.status === 'success' ? readRecord(answer.body?.data) : undefined
    const [state, cities] = [readText(found?.state), readList(found?.city)]
    if (state && cities.length) return this.#show(state, cities)
    this.#last = ''
    await this.#refuse('MSG_pnNtAvl')
  }

  async left(pincode: string): Promise<void> {
    if (pincode && pincode.length < 6) await this.#refuse('MSG_ComAddrPincod')
  }

  #refuse(text: string): Promise<void> {
    return markProblems([{ code: 'BA-COM-ERROR', text, fields: [this.field] }])
  }

  #show(state: string, cities: readonly string[]): void {
    offer('usrSelState1', state ? [state] : [])
    offer('usrSelCity1', cities)
  }
}

/** What stands in a field of the address. The first line of a list is no choice. */
export function entered(id: string): string {
  const field = document.getElementById(id) as HTMLInputElement | HTMLSelectElement
  return field instanceof HTMLSelectElement && field.selectedIndex < 1 ? '' : field.value.trim()
}
