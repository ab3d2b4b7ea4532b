/*
 * Fetches an operator's plans and lets the customer pick one from a panel with tabs. `browse` asks
 * the bank; usable plans are stripped of duplicates, grouped by name and painted, with the first
 * group on show. `showType` switches groups, and `take` closes the panel and gives the price of
 * the chosen row. Rows and tabs are tied to the stored arrays by position, so what is painted and
 * what is kept must change together.
 */
import { messageText, readList, readText, readVerdict, reportFailure, rowOf, setText } from '#core'
import { type Answer, ask, closePanel, openPanel } from '#morvane'
import type { Questions } from '../shared/controls/kit'
import { byId, paintedRows, paintList } from '../shared/controls/parts'
import { amountIn } from '../shared/money/rupees'
import type { Fields } from './contract'
import type { RechargeKind } from './kinds'
import { toPartner } from './rules'

type Plan = Readonly<Record<'amount' | 'talktime' | 'validity' | 'planName' | 'description', string>>
const planOf = ({ amt, tlkTm, vldty, plnNm, desc }: Fields): Plan => ({
  amount: amountIn(amt),
  talktime: readText(tlkTm),
  validity: readText(vldty),
  planName: readText(plnNm),
  description: readText(desc),
})
const panel = 'browsePlanTypes_main_div'
/** Below the button that opens the panel. */
const notice = 'plansNotice'

/** An operator's plans, by their type, in a panel. */
export class Plans {
  #byType: readonly (readonly Plan[])[] = []
  #shown: readonly Plan[] = []

  constructor(
    readonly kind: RechargeKind,
    readonly questions: Questions,
  ) {}

  async browse(svcPrvdrNm: string, lctn: string | undefined): Promise<void> {
    // A notice from an earlier operator would otherwise stay on while the new plans are being
    // fetched.
    setText(notice, '')
    const getDigiPopularPlansRequest = toPartner({ svcNm: this.kind.type, svcPrvdrNm, lctn })
    const answer = await this.questions.ask(() =>
      ask(
        'RechargePlans_Req',
        { getDigiPopularPlansRequest },
        { reply: this.kind.lists.plans.container, callId: 'ACC' },
      ),
    )
    if (answer) this.#getRechargePlans_cb(answer)
  }

  #getRechargePlans_cb(answer: Answer<BankInterfaces['RechargePlans_Req']['reply']>): void {
    const { result, reason, body } = readVerdict(answer.body?.getDigiPopularPlansResponse)
    const plans = readList(body?.getPopularPlansResp).map(planOf)
    const words = reason || answer.errors[0]?.errorMessage
    // Plans are shown for any verdict but 'error', even one other than 'ok'. An 'ok' without plans
    // gives a quiet notice at the button; whatever remains is reported as a failure, in the bank's
    // words if it sent some.
    if (result !== 'error' && plans.length) this.#open(plans)
    else if (result === 'ok') setText(notice, messageText('PY_NO_PLAN'))
    else void (words ? reportFailure('HASH_ERR', words) : reportFailure('BA_GENERIC_ERROR'))
  }

  #open(plans: readonly Plan[]): void {
    // `planOf` writes its keys in a fixed order, so equal plans give equal JSON. The Map keeps the
    // place of the first: A, B, A becomes A, B.
    const distinct = [...new Map(plans.map((plan) => [JSON.stringify(plan), plan])).values()]
    // Types keep the order of their first plan: Topup, Data, Topup gives the tabs Topup and Data,
    // and index 0 of `#byType` then holds both Topup plans.
    const types = [...new Set(distinct.map(({ planName }) => planName))]
    this.#byType = types.map((type) => distinct.filter(({ planName }) => planName === type))
    paintList(
      this.kind.lists.planTypes.container,
      types.filter(Boolean).length ? types.map((TyPln) => ({ TyPln })) : [],
    )
    // Must follow the painting of the tabs, as it marks the painted ones. When no plan has a type
    // name there are no tabs, yet this still shows the plans.
    this.showType(0)
    openPanel(panel)
  }

  showType(chosen: number): void {
    const { planTypes, plans } = this.kind.lists
    for (const [at, tab] of paintedRows(byId(`fgp_${planTypes.container}_ul`)).entries())
      tab.firstElementChild!.setAttribute('aria-pressed', String(at === chosen))
    // An index without a group gives an empty list.
    this.#shown = this.#byType[chosen] ?? []
    paintList(plans.container, this.#shown)
  }

  /** The price of the plan in this row. */
  take(row: Element): string {
    closePanel(panel)
    // `#shown` is the group painted last, so the row's position finds the plan that the customer
    // saw.
    return this.#shown[rowOf(row)]!.amount
  }
}
