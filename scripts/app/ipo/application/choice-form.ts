/*
 * Gathers the four picks that an application starts from and hands them on as one `Choice`. One
 * request fills both the demat and the issue list; taking an issue then fetches its categories,
 * and choosing a demat account presets the paying account. The pickers and `Funding` hold what is
 * chosen, and `validateipodtls` reads it from them at the end, so the categories can only be
 * fetched once an issue is chosen.
 */
import { areAccountsKnown, askList, readList, readText, reasonOf, say, setShown, settleAccounts } from '#core'
import { ask } from '#morvane'
import { isRegular, ownAccount } from '../../shared/accounts/own'
import { Picker, Questions } from '../../shared/controls/kit'
import { byId } from '../../shared/controls/parts'
import { type Demat, keepDemats, readDemats } from '../../shared/demat/kit'
import { tellProblems, wentWell } from '../../shared/orders/kit'
import type { Choice } from './application'
import { captionsOf, type Category, readCategories } from './categories'
import { turnAway } from '../doors'
import { Funding, restriction } from '../funding'

interface Issue {
  readonly IssueName: string
  readonly IssueCategory: string
}
const lineOf = (category: Category): Category & { InvestCategory: string; note: string } => {
  const { name, note } = captionsOf(category.label)
  return { ...category, InvestCategory: name, note }
}
/**
 * The keys are those of the picks in `validateipodtls`, which looks up here the element to mark
 * for a pick that is missing.
 */
const openers = {
  demat: 'benefrow_ul',
  issue: 'iponamerow_ul',
  category: 'investorchangerow_ul',
  account: 'populaterow_ul',
}

/** The first step: which issue, as what kind of investor, for which demat account, with whose money. */
export class ChoiceForm {
  readonly demat = new Picker<Demat & { note: string }>('IPObd')
  readonly issue = new Picker<Issue>('IPOname')
  readonly category = new Picker<Category>('IPOinvestorchangecategory')
  readonly funding = new Funding(restriction)
  readonly #lists = new Questions('IPObd')
  readonly #categories = new Questions('IPOinvestorchangecategory')

  async fetchLists(): Promise<void> {
    const pickers = [this.demat, this.issue]
    for (const picker of pickers) picker.wait()
    const answer = await this.#lists.askBeside(() => ask('ipoapplydtls', { custid: gCustomerContext.customerno }))
    if (!answer) return
    if (!wentWell(answer)) {
      for (const picker of pickers) picker.fail()
      return void say('BA-COM-ERROR', reasonOf(answer.errors))
    }
    const demats = readDemats(answer.body)
    keepDemats(demats)
    // Without a demat account nobody can apply, so the customer is told and sent to the menu
    // before any list is shown.
    if (!demats.length) return turnAway({ code: 'BA_COM_ERROR', text: 'IPOPOPMSG_ID_08' })
    const lines = demats.map((demat) => ({ ...demat, note: `${demat.DpName} · ${demat.DpId} ${demat.ClientId}` }))
    this.demat.show(lines)
    this.issue.show(
      readList(answer.body?.IssueDetails).map(({ IssueName, IssueCategory }) => ({
        IssueName: readText(IssueName),
        IssueCategory: readText(IssueCategory),
      })),
    )
  }

  chooseDemat(demat: Demat & { note: string }): void {
    this.demat.choose(demat)
    // The preset does not ask the bank about the account; that waits until `isCleared`. A customer
    // with a single account gets that one, whatever number the demat account carries.
    this.funding.preset(demat.AccNumber)
  }

  takeIssue(row: Element): Promise<void> {
    this.issue.take(row)
    setShown('investorcategorychange_row_main_div', true)
    return this.fetchCategories()
  }

  /** Where the bank names no categories, the issue's own is the only one. */
  async fetchCategories(): Promise<void> {
    const { IssueName, IssueCategory } = this.issue.chosen!
    this.category.wait()
    const answer = await this.#categories.askBeside(() => askList('getInvestorCategory', [IssueName]))
    if (!answer) return
    if (answer.status !== 'success') return this.category.fail()
    const lines = readCategories(answer.rows[0]).map(lineOf)
    // An empty list is shown only if the issue has no category of its own to fall back on.
    if (lines.length || !IssueCategory) return this.category.show(lines)
    const own = lineOf({ label: IssueCategory, discount: '0' })
    this.category.show([own])
    byId<HTMLButtonElement>(openers.category).disabled = true
  }

  /** The picks, once all four are made and the account may pay. */
  async validateipodtls(): Promise<Choice | undefined> {
    const { account } = this.funding
    const picks = {
      demat: this.demat.chosen,
      issue: this.issue.chosen?.IssueName,
      category: this.category.chosen,
      account,
    }
    const fields = Object.entries(openers).flatMap(([pick, id]) => (picks[pick as keyof Choice] ? [] : id))
    // A function, because it is asked again after `settleAccounts`, when `ownAccount` may find a
    // newer record than the one picked.
    const isBarred = (): boolean => account !== undefined && !isRegular(ownAccount(account.acctId) ?? account)
    if (isBarred()) await settleAccounts(true)
    // An irregular account goes before missing picks, but counts only once the accounts are known.
    // With the accounts unknown and all four picks made, no text results and the funding check
    // decides.
    const text = areAccountsKnown() && isBarred() ? 'POPMSG_ID_500' : fields.length > 0 && 'POPMSG_ID_347'
    if (text) await tellProblems([{ code: 'QPLD-ERROR-001', text, fields, missing: true }])
    // The bank's check on the account is awaited only when nothing was told above. By then no pick
    // is missing, which is what the cast to `Choice` rests on.
    return !text && (await this.funding.isCleared()) ? (picks as Choice) : undefined
  }
}
