import { holdsMinorProduct, literal, say } from '#core'
import { Picker } from '../shared/controls/kit'
import type { Payee } from '../shared/payees/kit'

interface Choice {
  /** As the bank takes it. */
  readonly value: string
}
const accountTypes = ['Saving', 'Current', 'Overdraft', 'Loan', 'Card', 'NRE']
const modes = ['NEFT', 'RTGS', 'IMPSP2A']

/** An account type or a mode in the customer's language. */
export const captionOf = (value: string): string =>
  [...accountTypes, ...modes].includes(value) ? literal(`LIT_PAYEE_${value.toUpperCase()}`) : value

/** The first is chosen at the start. */
function offered(id: string, field: string, values: readonly string[]): Picker<Choice> {
  const picker = new Picker<Choice>(id)
  const choices = values.map((value) => ({ value, [field]: captionOf(value) }))
  picker.show(choices)
  picker.choose(choices[0])
  return picker
}

/** What is chosen, not typed, of a payee at another bank. */
export class PayeeChoices {
  readonly type = offered('BenAcVal', 'type', accountTypes)
  readonly mode = offered('transferMode', 'mode', modes)

  get chosen(): Pick<Payee, 'accountType' | 'mode'> {
    return { accountType: this.type.chosen!.value, mode: this.mode.chosen!.value }
  }

  takeMode(row: Element): void {
    if (this.mode.itemOf(row).value === 'RTGS' && holdsMinorProduct()) void say('ERR_TRANSREJ')
    else this.mode.take(row)
  }
}
