import { formatPaise, literal, refuseEntry, typedPaise } from '#core'
import { showFieldError, startRangeSlider } from '#morvane'
import { Picker } from '../shared/controls/kit'
import { inputOf } from '../shared/controls/parts'
import { isHeldBack, markProblems, type Problem } from '../shared/orders/kit'
import { reversedAmounts } from '../shared/statements/reversed-amounts'
import type { Filter } from './search'

/** `txnType` is the code of a literal, or the text itself. */
interface TransactionType {
  readonly txnType: string
  readonly val: string
}
/** Where the slider ends. Beyond it there is no limit. */
const sliderEnd = 1_00_00_000
const mostTypedPaise = 1_99_99_999_99
const mostDigits = 16

const shown = (rupees: number): string => formatPaise(Math.round(rupees * 100))

const shownBound = (rupees: number): string => (rupees === Infinity ? literal('LIT_NO_LIMIT') : `₹${shown(rupees)}`)

/** Why an amount cannot be searched for. An empty field and zero are no bounds. */
function faultIn({ value }: HTMLInputElement): string | undefined {
  if (value.length > mostDigits) return 'POPMSG_ID_309'
  const paise = value.trim() ? typedPaise(value) : 0
  if (paise === undefined || (paise > 0 && paise < 100)) return 'POPMSG_ID_231'
  return paise > mostTypedPaise ? 'FD_STAFF_INFO' : undefined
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
    this.#max.value = ''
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
    if (!this.#passes(field)) return
    const paise = typedPaise(field.value)
    // A highest amount of zero sets no limit: the empty field says so.
    const isOpen = paise === undefined || (paise === 0 && field === this.#max)
    field.value = isOpen ? '' : formatPaise(paise)
    const reversed = this.#reversed()
    void markProblems(reversed)
    if (reversed.length || faultIn(this.#min) || faultIn(this.#max)) return
    this.#slider?.set(...this.#bounds)
  }

  get typed(): Filter {
    const { val = '', txnType = '' } = this.#types.chosen ?? {}
    return { type: val, typeName: txnType, min: this.#min.value, max: this.#max.value, remarks: this.#remarks.value }
  }

  /** Whether amounts and words can be searched for. What cannot says so. */
  check(): boolean {
    const passed = [this.#min, this.#max].map((field) => this.#passes(field))
    return !isHeldBack(this.#reversed()) && !passed.includes(false)
  }

  /** In rupees. */
  get #bounds(): [low: number, high: number] {
    return [(typedPaise(this.#min.value) ?? 0) / 100, (typedPaise(this.#max.value) || Infinity) / 100]
  }

  #reversed(): readonly Problem[] {
    return reversedAmounts(this.#bounds, [this.#min.id, this.#max.id])
  }

  #passes(field: HTMLInputElement): boolean {
    const fault = faultIn(field)
    if (fault) void refuseEntry(field, fault)
    return !fault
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
      max: sliderEnd,
      isOpen: true,
      write: shownBound,
      released: (low, high) => {
        this.#min.value = shown(low)
        this.#max.value = high === Infinity ? '' : shown(high)
        for (const { id } of [this.#min, this.#max]) showFieldError(id, '')
      },
    })
  }
}
