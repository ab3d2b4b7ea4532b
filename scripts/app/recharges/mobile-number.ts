import { askList, messageText, readText, readVerdict, say, withHeader } from '#core'
import { ask } from '#morvane'
import { reasonsOf } from '../shared/orders/kit'
import type { RechargeForm } from './form'

const country = '91'
const refuse = (words: string): void => void say('BA-COM-ERROR', words)

/** Only what was pasted counts: with the prefix in the field, a part of a number can have ten digits, too. */
const wholeNumberIn = ({ inputType, data }: InputEvent): string | undefined =>
  inputType === 'insertFromPaste' ? /^(?:91|0)?(\d{10})$/.exec((data ?? '').replace(/\D/g, ''))?.[1] : undefined

/** The number of a mobile recharge: it stays behind its "91", and brings its operator and circle. */
export class MobileNumber {
  #kept = country

  constructor(readonly form: RechargeForm) {}

  typed(field: HTMLInputElement, event: Event): void {
    const digits = field.value.replace(/\D/g, '')
    const pasted = wholeNumberIn(event as InputEvent)
    let value = pasted ? country + pasted : digits.length <= country.length ? country : digits
    // An edit of the prefix, or a digit too many, would shift the number into somebody else's.
    if (!/^91\d{0,10}$/.test(value)) value = this.#kept
    if (field.value !== value) field.value = value
    if (value !== this.#kept) void this.changed(field)
  }

  /** The operator of the number before is no longer to be trusted. */
  async changed(field: HTMLInputElement): Promise<void> {
    const { form } = this
    const hadNumber = form.kind.numberIn(this.#kept) !== undefined
    this.#kept = field.value
    form.questions.withdraw()
    if (hadNumber) this.#forget()
    if (form.number) await this.#validateMNum(form.number)
  }

  #forget(): void {
    for (const list of [this.form.operators, this.form.areas]) list.choose(undefined)
  }

  async #validateMNum(MobileNo: string): Promise<void> {
    const request = { GetCorporateMNPDetailsRequest: withHeader({ msgBdy: { MobileNo } }) }
    const answer = await this.form.questions.ask(() =>
      ask('MNPDetails', request, { callId: 'server', async: true, paint: true }),
    )
    if (!answer) return
    const reply = answer.body?.GetCorporateMNPDetailsResponse
    const { result, reason, body } = readVerdict(reply)
    if (result !== 'ok') {
      // A call that failed says nothing of what the customer has chosen meanwhile.
      if (answer.status === 'success') this.#forget()
      return refuse(reasonsOf(reply)[1] || reason || answer.errors[0]?.errorMessage || messageText('BA_GENERIC_ERROR'))
    }
    const [operator, circle] = [readText(body?.CurrentOperator), readText(body?.CurrentLocation)]
    if (!operator || !circle || !(await this.form.suggest(operator, circle))) refuse(messageText('POPMSG_ID_444'))
  }

  /** A mobile's plans go by the code of its circle. */
  async browsePlans(): Promise<void> {
    const { number, operators, areas, questions, plans } = this.form
    const [operator, area] = [operators.chosen, areas.chosen]
    if (!number || !operator || !area) return refuse(messageText('POPMSG_ID_348'))
    const answer = await questions.ask(() => askList('RechargeCircleCode', [area.name]))
    if (!answer) return
    const code = answer.rows[0]?.LOC_NAME
    if (code) await plans.browse(operator.name, code)
    else refuse(messageText('POPMSG_ID_353'))
  }
}
