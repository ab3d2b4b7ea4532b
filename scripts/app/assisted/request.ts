/*
 * Joins the shared road of a request to the lists of papers and the video call that an assisted
 * request adds. Papers enter an order in one of three ways: frozen with the entry, handed in at an
 * extra step before the order is complete, or handed in when it is filed. The last two wait on a
 * promise that handIn() settles through #handIn. When the road ends with an order, the lists are
 * cleared and a case number leads to the offer of a call.
 */
import { type AccountRecord, literal, type OperationAnswer, setShown, type UnsignedCall } from '#core'
import { hasMicrofinance } from '../shared/accounts/microfinance'
import type { Problem } from '../shared/orders/kit'
import { tellProblems } from '../shared/orders/notice'
import { type OfAccount, RequestRoad } from '../shared/requests/kit'
import { askCallHours, VideoCall } from '../shared/video-call/kit'
import type { AssistedRules, Bundle, Filed } from './contract'
import { Papers } from './papers/papers'
import { callOffer, type PaperKind } from './places'
import { SRrequestCB, DMSRequest } from './papers/upload'

const phoneMenu = (): ScreenId => (hasMicrofinance() ? 'UIUX_MFIServiceRequestMenu' : 'UIUX_AssistedServicesMBMenu')

const typesOf = ({ papers }: Filed<unknown>): string => papers.map(({ type }) => type).join(', ')

/** One opening of a request that an officer completes: the road of every request, with papers and a call. */
export class AssistedRequest<Entry> {
  readonly road: RequestRoad<Entry, Filed<Entry>>
  readonly call: VideoCall
  readonly #lists: readonly Papers[]
  /** Takes the papers of the extra step, while the customer is at it. */
  #handIn: ((papers: readonly Bundle[]) => void) | undefined
  /**
   * False until open() has asked, so that no call is offered without an answer about the hours.
   */
  #hours = Promise.resolve(false)
  /** Of papers that follow the sign-off: the order that was signed has none. */
  #lateTypes = ''

  constructor(
    private readonly rules: AssistedRules<Entry>,
    accountChanged?: (account: AccountRecord | undefined) => unknown,
  ) {
    const { signOff, facts, filing, places } = rules
    this.#lists = rules.papers.map((list) => new Papers(list))
    this.road = new RequestRoad<Entry, Filed<Entry>>(
      {
        ...rules,
        phoneMenu,
        check: (entry) => this.#check(entry),
        freeze: async (entry) => {
          // With an extra step the order starts with an empty list, which #file() reads as papers
          // still to come. When joining fails, undefined passes through and no order is frozen.
          const papers = places?.extra ? [] : await this.#bundles()
          return papers && { ...entry, papers }
        },
        // Papers of a step at 1 join the order here; those of a step at 2 are awaited in #file().
        complete: async (order) => (places?.extra?.at === 1 ? this.#withPapers(order) : order),
        // No papers give an empty string, which falls through to the types handed in late.
        facts: (order) => ({ ...facts?.(order), papers: typesOf(order) || this.#lateTypes }),
        // Where the rules give no sign-off, the upload call itself takes its place.
        signOff: (order) => signOff?.(order) ?? this.#upload(order),
        file: (order) => this.#file(order),
        judge: (reply) => SRrequestCB(reply, filing.ignoresStatus),
        stepAfter: (ending) => {
          // An ending without an order leaves the lists filled, and an order without a reference
          // offers no call.
          if ('order' in ending) this.#ended('reference' in ending ? ending.reference : '')
          return undefined
        },
      },
      accountChanged,
    )
    this.call = new VideoCall((step) => this.road.view.show(step), this.road.view.places.done)
  }

  async open(): Promise<void> {
    // Neither the hours nor the types of papers hold up the opening; #offerCall() awaits the hours
    // when it needs them.
    this.#hours = askCallHours()
    for (const list of this.#lists) void list.askTypes()
    await this.road.open()
  }

  papers(kind: PaperKind): Papers {
    // The rules must list papers of this kind, as a miss would come back as undefined in spite of
    // the type.
    return this.#lists.find(({ rules }) => rules.kind === kind)!
  }

  /** The button of the step that holds nothing but the papers. */
  async handIn(): Promise<void> {
    const taker = this.#handIn
    if (!taker) return
    const problems = this.#paperProblems()
    if (problems.length) return tellProblems(problems)
    // Taken away before the wait, so that a second press while the files are being joined does
    // nothing. It is put back when no bundles come of it, and the customer can try again.
    this.#handIn = undefined
    const papers = await this.#bundles()
    if (papers) taker(papers)
    else this.#handIn = taker
  }

  #check(entry: Entry & OfAccount): readonly Problem[] {
    const { check, places } = this.rules
    // Papers of an extra step are not on the form yet; handIn() checks them instead.
    return [...(check?.(entry) ?? []), ...(places?.extra ? [] : this.#paperProblems())]
  }

  #paperProblems(): Problem[] {
    return this.#lists.flatMap(({ problems }) => problems)
  }

  /** One list after the other. Nothing, once the customer has been told why not. */
  async #bundles(): Promise<Bundle[] | undefined> {
    const bundles: Bundle[] = []
    for (const list of this.#lists) {
      const bundle = await list.bundle()
      // Each bundle is waited for, and a page left meanwhile must not get a message.
      if (!this.road.view.isOpen) return undefined
      if (bundle === 'too large') return void tellProblems([list.tooLarge])
      if (bundle === 'failed') return void tellProblems([list.notJoined])
      bundles.push(bundle)
    }
    return bundles
  }

  /** Nothing comes back from who has gone back to the form. */
  #withPapers(order: Filed<Entry>): Promise<Filed<Entry> | undefined> {
    return this.road.atExtra(
      new Promise((resolve) => {
        // Only handIn() settles this promise. The papers go into a copy, so the order already
        // signed keeps its empty list.
        this.#handIn = (papers) => resolve({ ...order, papers })
      }),
    )
  }

  async #file(order: Filed<Entry>): Promise<UnsignedCall | OperationAnswer> {
    if (order.papers.length) return this.#upload(order)
    const complete = await this.#withPapers(order)
    if (!complete) return { outcome: 'given up' }
    // The road still holds the order without papers, so the types are kept here for its facts.
    this.#lateTypes = typesOf(complete)
    return this.#upload(complete)
  }

  #upload(order: Filed<Entry>): UnsignedCall {
    return DMSRequest(this.rules.filing, order, gCustomerContext.customerno)
  }

  /** The request has gone out for good; with a case number it can be finished face to face. */
  #ended(caseNumber: string): void {
    for (const list of this.#lists) list.clear()
    if (caseNumber) void this.#offerCall(caseNumber)
  }

  async #offerCall(caseNumber: string): Promise<void> {
    // With lmobile set, open hours are not enough: the rules must allow calls there too.
    const isOffered = (await this.#hours) && (!lmobile || this.rules.callsOnPhone === true)
    const { view } = this.road
    if (!view.isOpen) return
    for (const button of document.querySelectorAll('.iframecallbtn, .iframeclosebtn'))
      button.setAttribute('SRno', caseNumber)
    // The replacement is a function, so a dollar sign in the time is not read as a pattern.
    for (const line of document.querySelectorAll('.contenttime'))
      line.textContent = literal('LIT_VID_SR_TXT8').replace('<#>', () => videochatTimeMSG)
    // Either the call or the usual closing bar is shown, never both.
    setShown(callOffer, isOffered)
    setShown(view.places.doneBar, !isOffered)
  }
}
