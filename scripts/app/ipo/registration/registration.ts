import { literal, openScreen, payingAccounts, receiptStamp, setText } from '#core'
import { accountFacts } from '../../shared/accounts/own'
import { showFacts, Stages } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { PendingOrder, tell } from '../../shared/orders/kit'
import { DematForm } from './demat-form'
import { DematList } from './demat-list'
import { toMenu } from '../doors'
import { notRegular } from '../funding'
import { type Registration, registrationRules } from './registration-rules'

const stages = {
  list: { place: 'ipolist_main_div' },
  form: { place: 'IPORegdtls_main_div', mark: 0 },
  summary: { place: 'ipodetails_main_div', mark: 1 },
  signing: { mark: 2, replaces: 'ipo_submit_navbar_ul' },
  done: { place: 'successrow_main_div' },
  unknown: { place: 'unknownrow_main_div' },
}

/** One visit: the registered demat accounts, and the registration of another. */
export class RegistrationFlow {
  readonly list = new DematList()
  readonly form = new DematForm(() => this.list.demats)
  readonly #page = byId('scr_UIUX_IPORegistration_main')
  readonly #stages = new Stages(stages, 'ipoSteps')
  readonly #pending = new PendingOrder(
    registrationRules({ isCleared: () => this.form.funding.isCleared(), opened: () => this.#stages.show('signing') }),
  )

  addNew(): void {
    if (!payingAccounts().length) return void tell(notRegular)
    this.#stages.show('form')
    // What was typed before a look at the list still stands there.
    if (!this.form.depository.chosen) this.form.open()
  }

  async confirm(): Promise<void> {
    await this.#pending.prepare(this.form.read(), (registration) => {
      if (!this.#page.isConnected) return
      this.#describe(registration)
      this.#stages.show('summary')
    })
  }

  edit(): void {
    this.#pending.drop()
    this.#stages.show('form')
  }

  async submit(): Promise<void> {
    const ending = await this.#pending.confirm(() => this.#page.isConnected)
    if (!ending) return
    if (!('order' in ending)) return this.#stages.current === 'signing' ? this.#stages.show('summary') : undefined
    setText('datetime', receiptStamp())
    setText('TextSuccessId', literal('LIT_SUCCESSS'))
    this.#stages.show(ending.outcome === 'unknown' ? 'unknown' : 'done')
  }

  reopen(): void {
    openScreen('UIUX_IPORegistration', 'IPO')
  }

  back(): void {
    const { current } = this.#stages
    if (current === 'summary' || current === 'signing') this.edit()
    else if (current === 'form') this.#stages.show('list')
    else this.leave()
  }

  leave(): void {
    this.#pending.drop()
    toMenu()
  }

  #describe({ depository, dpId, clientId, nickname, account }: Registration): void {
    const { name } = gCustomerContext
    const demat = { name, depository: depository.name, dpId, clientId, nickname }
    showFacts(this.#page, { ...demat, ...accountFacts(account.acctId) })
  }
}
