import { holdsMinorProduct, say } from '#core'
import { Picker } from '../shared/controls/kit'
import { accountTypes, type Choice, choicesOf, type Payee, preferredModes } from '../shared/payees/kit'

export const accountTypeField = 'BenAcVal_opener'

/** The first is chosen at the start. */
function offered(id: string, choices: readonly Choice[]): Picker<Choice> {
  const picker = new Picker<Choice>(id)
  picker.show(choices)
  picker.choose(choices[0])
  return picker
}

/** What is chosen, not typed, of a payee at another bank. */
export class PayeeChoices {
  readonly #types = choicesOf(accountTypes, 'type')
  readonly type = offered('BenAcVal', this.#types)
  readonly mode = offered('transferMode', choicesOf(preferredModes, 'mode'))

  get chosen(): Pick<Payee, 'accountType' | 'mode'> {
    return { accountType: this.type.chosen!.value, mode: this.mode.chosen!.value }
  }

  /** Without one, the choice stays as it is. */
  suggestType(accountType: string): void {
    this.type.choose(this.#types.find(({ value }) => value === accountType) ?? this.type.chosen)
  }

  takeMode(row: Element): void {
    if (this.mode.itemOf(row).value === 'RTGS' && holdsMinorProduct()) void say('ERR_TRANSREJ')
    else this.mode.take(row)
  }
}
