/*
 * Carries a request for a doorstep visit from the opened page to the message for the bank. The
 * service given to the constructor decides the fields, the rules and the message body, so one
 * class serves cash and cheque visits alike. Opening starts the road and the configuration
 * question together, and the stored promise of that question later serves both the refusal of an
 * account and the freezing of the entry. Submitting hands the typed text to the road, whose rules
 * check it, freeze it into a visit and build the message from that.
 */
import { type AccountRecord, payingAccounts, setText, whileBusy, withHeader } from '#core'
import { joined } from '../../shared/accounts/own'
import { inputOf, typedIn } from '../../shared/controls/parts'
import { shownAddress } from '../../shared/details/address'
import { shownMobile } from '../../shared/details/mobile'
import { readAmount } from '../../shared/orders/kit'
import { RequestRoad, type RequestRules } from '../../shared/requests/kit'
import { backToServices } from '../../shared/service-menu/kit'
import { rupees } from '../../shared/money/rupees'
import { focusFirstRefused } from '#morvane'
import { DeliveryCheque } from './delivery-cheque'
import { accountRefusal, askConfiguration } from './doorstep-checks'
import {
  type Configuration,
  type DoorstepService,
  getCashPickupResponse,
  type Visit,
  type VisitEntry,
  visitProblems,
} from './doorstep-records'
import { doorstepPlaces } from '../places'

type Typed = Omit<VisitEntry, 'account'>

/** One opening of a request for a visit at the customer's door. */
export class Doorstep {
  readonly road: RequestRoad<Typed, Visit>
  readonly #cheque: DeliveryCheque | undefined
  #configuration: Promise<Configuration | undefined> | undefined

  constructor(readonly service: DoorstepService) {
    const { account, cheque, mobile } = service.fields
    // The road is built before #cheque is set. Its callbacks read the field at the time they are
    // called, so an account announced during this construction would find no cheque to judge.
    this.road = new RequestRoad(this.#rules(), (account) => this.#follow(account))
    this.#cheque = cheque ? new DeliveryCheque(inputOf(cheque), account) : undefined
    setText(mobile, shownMobile(gCustomerContext.mobile))
    setText('visitedAddress', shownAddress())
  }

  async open(): Promise<void> {
    await Promise.all([this.road.open(), whileBusy(() => this.#configured())])
  }

  checkCheque({ value }: HTMLInputElement): void {
    // The outcome is dropped here, as this is an early hint while the customer types. #freeze puts
    // the same question again on submit and stops there if the cheque does not pass.
    void this.#cheque?.passes(this.road.accounts?.chosen?.acctId ?? '', value.trim())
  }

  submit(): Promise<void> {
    const { amount, cheque, count } = this.service.fields
    // A field that the service lacks goes in as empty text, so the entry has the same shape for
    // each service.
    return this.road.proceed({
      typed: typedIn(amount),
      cheque: cheque ? typedIn(cheque) : '',
      count: count ? typedIn(count) : '',
    })
  }

  #rules(): RequestRules<Typed, Visit> {
    const { service } = this
    const { module, hub, fields, mandate, termsRefusal } = service
    return {
      module,
      exit: () => backToServices(module, { hub, toSearch: false }),
      places: doorstepPlaces(lmobile),
      withoutProfile: true,
      accounts: {
        // The spread copies each record, so setting foracid to the account's own acctId leaves the
        // records of payingAccounts as they were.
        offered: async () => payingAccounts().map((account) => ({ ...account, foracid: account.acctId })),
        field: fields.account,
        ...(mandate && { mandate, mandateToldIn: 'BA-COM-INFO' }),
        refusal: async ({ acctId }) => accountRefusal(acctId, service, await this.#configured()),
      },
      check: (entry) => visitProblems(service, entry),
      terms: 'DoorStepBankingTC',
      termsRefusal,
      freeze: (entry) => this.#freeze(entry),
      question: () => undefined,
      facts: ({ amount, cheque, count }) => ({ amount: rupees(amount), cheque, count }),
      signOff: (visit) => ({
        name: 'DSBServiceRequest_Req',
        reply: 'DSBServiceRequest_Res',
        body: { createDigiCaseRequest: { ...withHeader({}), msgBdy: service.body(visit) } },
        refusals: { AccRestrictionFailure: { code: 'BA_COM_ERROR' } },
      }),
      judge: getCashPickupResponse,
      pays: ({ amount, count }) => ({ to: joined(rupees(amount), count) }),
    }
  }

  /** A question that is under way is awaited. After a failure the next choice of an account asks again. */
  async #configured(): Promise<Configuration | undefined> {
    // The promise is stored before it is awaited. An account chosen while open() is still asking
    // therefore joins that question and does not send a second one.
    const configuration = await (this.#configuration ??= askConfiguration(this.service))
    if (!configuration) this.#configuration = undefined
    return configuration
  }

  #follow(account: AccountRecord | undefined): void {
    if (account) this.#cheque?.judge(account.acctId)
  }

  /**
   * The cheque is judged before anything is put together, and a refusal gives back no visit and
   * moves the focus to the refused field. After that the typed amount becomes a number, and the
   * configuration is read from the stored promise, so freezing sends no configuration question of
   * its own.
   */
  async #freeze(entry: VisitEntry): Promise<Visit | undefined> {
    const cheque = this.#cheque
    if (cheque && !(await whileBusy(() => cheque.passes(entry.account, entry.cheque)))) {
      focusFirstRefused()
      return undefined
    }
    const customer = gCustomerContext.customerno
    return { ...entry, amount: readAmount(entry.typed)!, customer, configuration: (await this.#configuration)! }
  }
}
