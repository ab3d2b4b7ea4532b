/*
 * Puts the state of the opening on the page: the current step, the fields that suit a type and
 * tenure mode, the calculator's result, the summary and the receipt. Plans and figures are first
 * turned into flat tables of text, `Facts`, which `showFacts` then displays. Summary and receipt
 * share `planFacts`, so a change there reaches both. Apart from the receipt, which gathers its
 * late facts in a closure, the functions keep no state and show just what they are given.
 */
import { appDay, literal, onceBalanceIsIn, readPaise, receiptStamp, setShown, setText, shownPeriod } from '#core'
import { accountFacts, holderName } from '../shared/accounts/own'
import { showFacts, Stages } from '../shared/controls/kit'
import { byId } from '../shared/controls/parts'
import { availableRupees, rupees } from '../shared/money/rupees'
import { addressOf, type Nomination, type Party, relationName } from '../shared/nominee/kit'
import type { Figures } from './figures'
import type { Plan } from './plan'
import { type DepositType, type Product, redemption, type TenureMode } from './product'

export const pageId = 'scr_UIUX_OpenNewDeposit_main'

const stages = new Stages(
  {
    details: { place: 'detailsrow_main_div', mark: 0 },
    nominee: { place: 'nomineerow_main_div', mark: 1 },
    summary: { place: 'summaryrow_main_div', mark: 2 },
    opened: { place: 'successrow_main_div' },
    unknown: { place: 'unknownrow_main_div' },
  },
  'deposit_steps',
)
/**
 * Derived from the table above, so a stage added there becomes a valid step name at once.
 */
export type StepName = Parameters<typeof stages.show>[0]
export const isResult = (step: StepName): boolean => step === 'opened' || step === 'unknown'

export function showStep(step: StepName): void {
  stages.show(step)
  // The link is only ever hidden here; going back to an earlier step does not bring it back.
  if (isResult(step)) setShown('form60Link', false)
}

export const typeName = (type: DepositType): string => literal(type === 'TD' ? 'LIT_OFD_FIXED' : 'LIT_OFD_RECURRING')

export function showType(type: DepositType | undefined): void {
  // Without a type the product and both rate links are hidden, and the label falls back to the
  // plain amount.
  setShown('product_name_ctrl_grp_div', type !== undefined)
  setShown('fixed_rates', type === 'TD')
  setShown('recurring_rates', type === 'RD')
  setText('deposit_amount_label', literal(type === 'RD' ? 'LIT_OFD_INSTALMENT' : 'LIT_OFD_AMOUNT'))
}

/**
 * Maps each block's element id to the tenure modes that show it. The field for days also belongs
 * to 'months', which takes extra days.
 */
const blocks: Readonly<Record<string, readonly TenureMode[]>> = {
  deposit_terms: ['months', 'days', 'list', 'instalments'],
  fgp_tenuremonth_fm_main: ['months'],
  fgp_tenureday_fm_main: ['months', 'days'],
  fgp_TENDAY_CONTAINER_main: ['list'],
  fgp_recurringRow_main: ['instalments'],
  fgp_MATINS_CONTAINER_main: ['months', 'days', 'list'],
  grdCalcMat_main_div: ['months', 'days', 'list'],
}
export function showTenure(mode: TenureMode | undefined): void {
  // Each block is set on every call, so those of the former mode disappear; an undefined mode
  // hides them all.
  for (const [id, modes] of Object.entries(blocks)) setShown(id, mode !== undefined && modes.includes(mode))
}

const tenureBounds = {
  MONTHS: ['LIT_Minimum_Tenure_Mon', 'LIT_Maximum_Tenure_Mon'],
  DAYS: ['LIT_Minimum_Tenure_Days', 'LIT_Maximum_Tenure_days'],
} as const
export function showBounds(product: Product, mode: TenureMode): void {
  // 'list' counts in days too, so it shares the bounds of 'days'.
  const unit = mode === 'months' || mode === 'instalments' ? 'MONTHS' : 'DAYS'
  const [least, most] = tenureBounds[unit]
  setText('MinimumTenor', `${literal(least)} ${product[`MIN_TENOR_${unit}`] || 0}`)
  setText('MaximumTenor', `${literal(most)} ${product[`MAX_TENOR_${unit}`] || 0}`)
  setText('MinimumAmount', `${literal('LIT_MINAMT')}: ${rupees(readPaise(product.MIN_AMT) ?? 0)}`)
  setText('MaximumAmount', `${literal('LIT_MAXAMT')}: ${rupees(readPaise(product.MAX_AMT) ?? 0)}`)
}

/** The bank's calculator takes whole rupees: where it left out paise, its figure says what it is for. */
function reckoned({ paise }: Plan, { maturity }: Figures): string {
  // For 1,000.50 rupees, 100050 paise, `left` is 50 and the note names 1,000 rupees. A whole
  // amount shows the maturity alone.
  const left = paise % 100
  // A function as replacement is inserted as it is; in a plain string, `$` sequences would have a
  // special meaning.
  const basis = literal('LIT_OFD_RECKONED_FOR').replace('<#>', () => rupees(paise - left))
  return left ? `${rupees(maturity)} (${basis})` : rupees(maturity)
}

/** The calculator's result; without one it is taken away. */
export function showCalculation(plan?: Plan, figures?: Figures): void {
  setText('txtMatAmtCalc', plan && figures ? `${literal('LIT_MATURITYAMOUNT')}: ${reckoned(plan, figures)}` : '')
  setText('txtIntRateCalc', figures ? `${literal('LIT_RATE_OF_INTEREST')}: ${figures.rate}%` : '')
  // Compares whole rupees, because the calculator leaves out paise: 1,000.50 paid in and 1,000.00
  // at maturity count as equal, and the footnote appears. Without a plan or figures this is
  // undefined, hence the strict comparison below.
  const earnsNothing = plan && figures && Math.trunc(plan.paise / 100) === Math.trunc(figures.maturity / 100)
  setShown('lblCalcMatFootNote', earnsNothing === true)
}

/**
 * Zero and empty counts give an empty string, which `planFacts` filters out: 12 months and 0 days
 * leave no stray comma. Only '1' gets the singular.
 */
const count = (number: string, unit: string): string =>
  Number(number) ? shownPeriod(`${number} ${unit}${number === '1' ? '' : 's'}`) : ''

type Facts = Readonly<Record<string, string>>
/**
 * `amount` and `instalment` exclude each other by type, while `paid` is filled for both. The test
 * against `redemption` compares object identity, so an instruction must be the very entry of the
 * product table, not a copy.
 */
const planFacts = ({ account, type, product, paise, months, days, instruction }: Plan): Facts => ({
  ...accountFacts(account.acctId),
  holder: holderName(account.acctId),
  type: typeName(type),
  product: product.PROD_NAME ?? '',
  amount: type === 'TD' ? rupees(paise) : '',
  instalment: type === 'RD' ? rupees(paise) : '',
  paid: rupees(paise),
  tenure: [count(months, 'month'), count(days, 'day')].filter(Boolean).join(', '),
  renewed: instruction && instruction !== redemption ? `${literal('LIT_OFD_RENEWED')} ` : '',
  instruction: instruction ? literal(instruction.summary) : '',
})
const figureFacts = (figures?: Figures): Facts => ({
  rate: figures?.rate ? `${figures.rate}%` : '',
  maturity: figures ? rupees(figures.maturity) : '',
  matures: appDay(figures?.matures, ''),
})

/**
 * The order of the spreads matters: the maturity with its note has to come after `figureFacts` to
 * replace the plain one.
 */
export const showPlan = (plan: Plan, figures: Figures | undefined): void =>
  showFacts(byId(pageId), {
    ...planFacts(plan),
    ...figureFacts(figures),
    ...(figures && { maturity: reckoned(plan, figures) }),
  })

function showParty(prefix: string, party: Party, atHome: string): void {
  const missing = literal('LIT_NOT_GIVEN')
  const facts = {
    name: party.name,
    dob: party.born || missing,
    relation: relationName(party.relation),
    email: party.email || missing,
    mobile: party.mobile || missing,
    land_line: party.areaCode && party.landline ? `${party.areaCode} ${party.landline}` : missing,
    addr1: party.livesWithHolder ? literal(atHome) : addressOf(party),
  }
  for (const [fact, text] of Object.entries(facts)) setText(`${prefix}_${fact}`, text)
}

export function showNomination(nomination: Nomination | undefined): void {
  // Both rows are set before the early return, so a nominee or guardian shown earlier does not
  // stay visible once the nomination is gone.
  setShown('sum_nom_guard_row_main_div', nomination !== undefined)
  setShown('sum_guard_row_wrap_main_div', nomination?.guardian !== undefined)
  if (!nomination) return
  showParty('sum_nom', nomination.nominee, 'LIT_OFD_NOMINEE_AT_HOME')
  setText('sum_nom_advise', literal(nomination.isNamePrinted ? 'LIT_YES' : 'LIT_NO'))
  if (nomination.guardian) showParty('sum_guard', nomination.guardian, 'LIT_OFD_GUARDIAN_AT_HOME')
}

/**
 * The balance that is left is reckoned here: from one that may be old, it is left out. Answers what adds the bank's own
 * figures, which come later.
 */
export function showReceipt(plan: Plan, accountNo: string, isBalanceKnown: boolean): (figures: Figures) => void {
  const { type, account, paise } = plan
  let facts: Facts = {
    ...planFacts(plan),
    number: type === 'TD' ? `${accountNo}-1` : accountNo,
    balance: isBalanceKnown ? availableRupees(account, paise) : '',
    time: receiptStamp(),
  }
  // Merges into the facts gathered so far and shows the whole again. The balance and the bank's
  // figures can therefore arrive in either order without wiping each other out, and the time,
  // taken once above, stays the same through each redraw.
  const add = (more: Facts): void => showFacts(byId(pageId), (facts = { ...facts, ...more }))
  // Shows the receipt at once, before either late addition.
  add({})
  onceBalanceIsIn(account.acctId, byId(pageId), (balance) => add({ balance: rupees(balance) }))
  return (figures) => add(figureFacts(figures))
}
