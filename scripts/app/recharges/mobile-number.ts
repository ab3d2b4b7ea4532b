import { askList, canGoOn, messageText, readText, readVerdict, say, setText, withHeader } from '#core'
import { ask } from '#morvane'
import { typedIn } from '../shared/controls/parts'
import { reasonsOf } from '../shared/orders/kit'
import type { RechargeForm } from './form'

const refuse = (words: string): void => void say('BA-COM-ERROR', words)

/** The number of a mobile recharge brings its operator and circle. */
export class MobileNumber {
  #known: string | undefined

  constructor(readonly form: RechargeForm) {}

  /** While somebody types, only a number that is certainly whole is looked up. */
  async typed(): Promise<void> {
    await this.#take(canGoOn(typedIn(this.form.kind.ids.number)) ? undefined : this.form.number)
  }

  /** The operator of the number before is no longer to be trusted. */
  async changed(): Promise<void> {
    await this.#take(this.form.number)
  }

  async #take(number: string | undefined): Promise<void> {
    if (number === this.#known) return
    const hadNumber = this.#known !== undefined
    this.#known = number
    this.form.questions.withdraw()
    this.#say('')
    if (hadNumber) for (const list of [this.form.operators, this.form.areas]) list.choose(undefined)
    this.form.awaited = number ? this.#validateMNum(number) : Promise.resolve()
    await this.form.awaited
  }

  async #validateMNum(MobileNo: string): Promise<void> {
    const request = { GetCorporateMNPDetailsRequest: withHeader({ msgBdy: { MobileNo } }) }
    const [answer] =
      (await this.form.questions.askBeside(() =>
        Promise.all([
          ask('MNPDetails', request, { callId: 'server', async: true, paint: true }),
          // They would take the place of what is suggested.
          this.form.opened,
        ]),
      )) ?? []
    if (!answer) return
    const reply = answer.body?.GetCorporateMNPDetailsResponse
    const { result, reason, body } = readVerdict(reply)
    if (result !== 'ok') return this.#say(reasonsOf(reply)[1] || reason || messageText('POPMSG_ID_444'))
    const [operator, circle] = [readText(body?.CurrentOperator), readText(body?.CurrentLocation)]
    if (!operator || !circle || !this.form.suggest(operator, circle)) this.#say(messageText('POPMSG_ID_444'))
  }

  /** A message would open over the hands that type the amount; and nothing is wrong with the number. */
  #say(words: string): void {
    setText(`${this.form.kind.ids.number}_hint`, words)
  }

  /** A mobile's plans go by the code of its circle. */
  async browsePlans(): Promise<void> {
    const { number, operators, areas, questions, plans } = this.form
    await this.form.settle()
    if (!questions.isOnShow) return
    const [operator, area] = [operators.chosen, areas.chosen]
    if (!number || !operator || !area) return refuse(messageText('POPMSG_ID_348'))
    const answer = await questions.ask(() => askList('RechargeCircleCode', [area.name]))
    if (!answer) return
    const code = answer.rows[0]?.LOC_NAME
    if (code) await plans.browse(operator.name, code)
    else refuse(messageText('POPMSG_ID_353'))
  }
}
