import { formatPaise, literal, readPaise, refuse, say } from '#core'
import { startRangeSlider } from '#morvane'
import { Picker } from '../shared/controls/kit'
import { inputOf } from '../shared/controls/parts'
import type { Filter } from './search'

/** `txnType` is the code of a literal, or the text itself. */
interface TransactionType {
  readonly txnType: string
  readonly val: string
}
const mostRupees = 1_00_00_000
const mostTypedPaise = 1_99_99_999_99
const mostDigits = 16

const shown = (rupees: number): string => formatPaise(Math.round(rupees * 100))

/** Whole rupees, while they are typed. */
export function keepDigits(field: HTMLInputElement): void {
  const typed = field.value.replace(/^0+/, '')
  field.value = /\D/.test(typed) ? typed.slice(0, -1) : typed
  if (field.value.length <= mostDigits) return
  field.value = ''
  void refuse('POPMSG_ID_309')
}

/** Groups a finished amount, or takes it out and says why. An empty field is no fault. */
function finishAmount(field: HTMLInputElement): void {
  if (!field.value) return
  const paise = /^[\d.]+$/.test(field.value) ? Math.round(Number(field.value) * 100) : 0
  field.value = ''
  if (!(paise >= 100)) void refuse('POPMSG_ID_231')
  else if (paise > mostTypedPaise) void say('FD_STAFF_INFO')
  else field.value = formatPaise(paise)
}

/** Kind, amounts and words of a search. The phone has a slider beside its amounts. */
export class FilterFields {
  readonly #types = new Picker<TransactionType>('id_transType')
  readonly #min = inputOf(lmobile ? 'id_minAmount' : 'miniAmntthree')
  readonly #max = inputOf(lmobile ? 'id_maxAmount' : 'maxAmntthree')
  readonly #remarks = inputOf(lmobile ? 'id_narrative' : 'id_narrativethree')
  readonly #slider = lmobile ? this.#startSlider() : undefined

  constructor() {
    this.reset()
  }

  reset(): void {
    this.#min.value = '0'
    this.#max.value = String(mostRupees)
    this.#remarks.value = ''
  }

  openTypes(): void {
    if (!this.#types.chosen) this.#offerTypes()
    this.#types.open()
  }

  takeType(row: Element): void {
    inputOf('id_transTypeVal').value = this.#types.take(row).val
  }

  amountFinished(field: HTMLInputElement): void {
    finishAmount(field)
    if (!this.#slider) return
    const rupeesIn = ({ value }: HTMLInputElement, otherwise: number): number =>
      Math.min((readPaise(value) ?? otherwise * 100) / 100, mostRupees)
    const high = rupeesIn(this.#max, mostRupees)
    const low = Math.min(rupeesIn(this.#min, 0), high)
    this.#slider.set(low, high)
    if (this.#min.value) this.#min.value = shown(low)
    if (this.#max.value) this.#max.value = shown(high)
  }

  get typed(): Filter {
    const { val = '', txnType = '' } = this.#types.chosen ?? {}
    return { type: val, typeName: txnType, min: this.#min.value, max: this.#max.value, remarks: this.#remarks.value }
  }

  /** A search needs both bounds; the form shows those that it took. */
  completed(): Filter {
    this.#min.value ||= '0'
    this.#max.value ||= this.#min.value
    return this.typed
  }

  #offerTypes(): void {
    const file = morvane.app.getJSONfileData('TransactionTypeData') as
      | { TransactionTypeData: TransactionType[] }
      | false
    if (file) this.#types.show(file.TransactionTypeData.map(({ txnType, val }) => ({ txnType: literal(txnType), val })))
    else this.#types.fail()
  }

  #startSlider(): ReturnType<typeof startRangeSlider> {
    return startRangeSlider(document.getElementById('test-slider')!, {
      min: 0,
      max: mostRupees,
      write: (rupees) => `₹${shown(rupees)}`,
      released: (low, high) => {
        this.#min.value = shown(low)
        this.#max.value = shown(high)
      },
    })
  }
}
