/*
 * Holds the rules by which the choices for a matured deposit become an order. An entry is checked,
 * frozen into a change that carries only what the update needs, turned into the bank's request,
 * and the reply is judged. maturityRules bundles these steps for the pending order and takes from
 * the flow the one question that must be asked of others, whether the account suits.
 */
import { type AccountRecord, readText, type ReplyMessage, type UnsignedCall, withHeader } from '#core'
import { judgeHeader, type OrderRules, type Problem, reasonsOf, type Verdict } from '../../shared/orders/kit'
import { keyOf } from '../../shared/deposits/held'
import { changeOf, type Instruction, needsAccount, type Renewal, type Renews } from './instruction'

/**
 * Ids of the places on the page that a problem points at.
 */
export const fields = { kind: 'section_row_11_ul', renewal: 'section_row_14_ul', account: 'UMI_accountnumber_opener' }

export interface Entry {
  readonly deposit: AccountRecord
  readonly current: Instruction
  readonly kind: 'redemption' | 'renewal' | undefined
  readonly renewal: Renewal | undefined
  readonly account: string | undefined
}
export interface Change extends Pick<Entry, 'deposit' | 'current'> {
  readonly renews: Renews
  readonly paidTo: string | undefined
}

/**
 * Redemption gives "nothing" whatever renewal is still chosen. The kind "renewal" gives the chosen
 * renewal, or undefined while there is none, which check reports as missing.
 */
export const renewsOf = ({ kind, renewal }: Pick<Entry, 'kind' | 'renewal'>): Renews | undefined =>
  kind === 'redemption' ? 'nothing' : kind && renewal

/** A non-resident without a PAN cannot have a deposit renewed. */
export const mayRenew = (): boolean =>
  !isNRCustomer || readText(gCustomerContext.cust360resp.custDtlsRp?.[0]?.incomeTaxNumber) !== ''

/**
 * Reports one problem at most, in the order of the form: kind, renewal, account. An empty list
 * means that the entry can be frozen.
 */
function check(entry: Entry): Problem[] {
  const missing = (field: string): Problem[] => [
    { code: 'BA_COM_ERROR', text: 'POPMSG_ID_267', fields: [field], missing: true },
  ]
  // Goes before the missing fields, so a customer who may not renew is told so even when no kind
  // is chosen yet.
  if (!mayRenew() && entry.kind !== 'redemption')
    return [{ code: 'BA_COM_ERROR', text: 'POPMSG_NRTD_UPDATE', fields: [fields.kind] }]
  const renews = renewsOf(entry)
  if (!renews) return missing(entry.kind ? fields.renewal : fields.kind)
  // From "all" to "principal" an account is required, because the interest is now paid out; from
  // "principal" to "all" none is.
  return needsAccount(entry.current.renews, renews) && !entry.account ? missing(fields.account) : []
}

function freeze(entry: Entry): Change | undefined {
  const { deposit, current, account } = entry
  const renews = renewsOf(entry)
  // An account that was picked but is not needed is left out: with "principal" held and "all"
  // chosen, paidTo is undefined whatever the picker holds.
  return renews && { deposit, current, renews, paidTo: needsAccount(current.renews, renews) ? account : undefined }
}

function updateMatInstr({ deposit, current, renews, paidTo }: Change): UnsignedCall {
  // The codes follow from both instructions: "all" changed to "principal" gives type 3 and option
  // 0 with the held entries. Without a paidTo the deposit's own number fills the account field
  // below.
  const { pytTp, pytOpt, entries } = changeOf(current, renews)
  const msgBdy = {
    tdAcctNb: deposit.acctId,
    dpstNb: deposit.depCdNb,
    pytTp,
    pytFrq: '0',
    pytOpt,
    pytAcctNb: paidTo ?? deposit.acctId,
    crntTDMtrtyDtls: entries,
  }
  return {
    name: 'UpdateDigiTDMaturityDetails_Req',
    reply: 'UpdateDigiTDMaturityDetails_Res',
    body: { updateDigiTDMaturityDetailsRequest: withHeader({ msgBdy }) },
    otherwise: { code: 'BA_COM_ERROR', text: 'UFDM_FDMC_ERR_SERVICECALLFAIL' },
  }
}

interface Reply {
  readonly updateDigiTDMaturityDetailsResponse?: ReplyMessage
}
/**
 * The notice joins the first two reasons that are not empty: "A", "", "B", "C" become "A - B".
 */
const judge = ({ updateDigiTDMaturityDetailsResponse: reply }: Reply): Verdict =>
  judgeHeader(reply, () => ({
    notice: { code: 'BA_COM_ERROR', detail: reasonsOf(reply).filter(Boolean).slice(0, 2).join(' - ') },
  }))

/** `suits`: whether the deposit can be paid out to the account. If not, its field says so. */
export const maturityRules = (suits: (change: Change) => Promise<boolean>): OrderRules<Entry, Change> => ({
  check,
  freeze: async (entry) => {
    const change = freeze(entry)
    // Without a change the account is not asked about, and an unsuited account yields no change,
    // so nothing is prepared from it.
    return change && (await suits(change)) ? change : undefined
  },
  signOff: updateMatInstr,
  judge,
  // The accounts do not show what becomes of a deposit.
  whereabouts: ({ deposit }) => ({ screen: 'UIUX_DepositSummary', account: keyOf(deposit) }),
  unreferenced: true,
  // No balance changes.
  refresh: () => {},
})
