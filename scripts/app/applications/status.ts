import {
  appDay,
  literal,
  readList,
  readText,
  readVerdict,
  type ReplyList,
  type ReplyMessage,
  type ReplyText,
  rowOf,
  setShown,
  setText,
  withHeader,
} from '#core'
import { ask, keepLayout } from '#morvane'
import { paintList, Questions } from '../shared/controls/kit'
import { typedIn } from '../shared/controls/parts'
import { isHeldBack, missing, reasonsOf, tellProblems } from '../shared/orders/kit'

type Field = 'ldId' | 'ldNm' | 'ldStsCd' | 'ldStsCdId' | 'ldCrtdOnDt' | 'ldLstMdfdOnDt' | 'ldOwnrNm' | 'ldPrdctNm'
type Lead = Readonly<Partial<Record<Field, ReplyText>>>
type Summary = ReplyMessage<{ readonly leadSummaryRp?: ReplyList<Lead> }>
declare global {
  interface BankInterfaces {
    GetDigiLeadSummary_Req: { request: object; reply: { readonly getDigiLeadSummaryRep?: Summary } }
  }
}

const places: Readonly<Record<string, readonly [Field, ((value: string) => string)?]>> = {
  leadRefNo: ['ldId'],
  leadName: ['ldNm'],
  leadStatus: ['ldStsCd'],
  leadCreatedOn: ['ldCrtdOnDt', appDay],
  leadUpdatedOn: ['ldLstMdfdOnDt', appDay],
  leadAssignedTo: ['ldOwnrNm'],
  leadProductName: ['ldPrdctNm'],
}

const fields = ['refno']

/** How far the bank is with the applications that answer to a number. */
export class ApplicationStatus {
  readonly #asking = new Questions('refno')
  #leads: readonly Lead[] = []

  async search(): Promise<void> {
    const ldId = typedIn('refno')
    if (isHeldBack(missing(ldId ? [] : fields))) return
    const request = { getDigiLeadSummaryReq: withHeader({ msgBdy: { leadSummaryReq: { ldId } } }) }
    const answer = await this.#asking.ask(() =>
      ask('GetDigiLeadSummary_Req', request, { reply: 'GetDigiLeadSummary_Res', paint: true }),
    )
    if (!answer) return
    const summary = answer.status === 'success' ? answer.body?.getDigiLeadSummaryRep : undefined
    const { result, body } = readVerdict(summary)
    this.#leads = result === 'ok' ? readList(body?.leadSummaryRp) : []
    if (this.#leads.length > 1) return this.#launchASLeadList()
    return this.#leads[0] ? launchASDetails(this.#leads[0]) : tellWhyNone(summary)
  }

  choose = (row: HTMLElement): void => launchASDetails(this.#leads[rowOf(row)]!)

  #launchASLeadList(): void {
    const rows = this.#leads.map(({ ldId, ldNm, ldPrdctNm, ldStsCd, ldStsCdId }) => ({
      ldId: readText(ldId),
      ldNm: readText(ldNm),
      ldPrdctNm: readText(ldPrdctNm),
      ldStsCd: morvane.data.lits?.[`LIT_${readText(ldStsCdId)}`]?.Description || readText(ldStsCd),
    }))
    paintList('lead_list', rows)
    show('list')
  }
}

function launchASDetails(lead: Lead): void {
  for (const [id, [field, shown = String]] of Object.entries(places)) {
    const value = shown(readText(lead[field]))
    setText(id, value)
    setShown(`${id}_ctrl_grp_div`, value !== '')
  }
  show('details')
}

function show(view: 'list' | 'details'): void {
  keepLayout()
  setShown('requestrow_main_div', false)
  setShown('srdetailslist_main_div', view === 'list')
  setShown(lmobile ? 'srdetailsrow_main_div' : 'srdetails_main_div', view === 'details')
}

function tellWhyNone(summary: Summary): Promise<void> {
  const reasons = reasonsOf(summary)
  const detail = [literal('LIT_BA_ELE_ERROR_AppStatus'), ...reasons].join(' ')
  return tellProblems([
    { ...(reasons.length ? { code: 'BA_COM_ERROR', detail } : { code: 'BA_COM_SRINVDET' }), fields },
  ])
}
