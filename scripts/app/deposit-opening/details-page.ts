import { type AccountRecord, askList, completedYears, literal, quietly, shownPeriod } from '#core'
import { accountNote, ownAccount } from '../shared/accounts/own'
import { showFieldError } from '#morvane'
import { Picker, Questions } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { askProductType, mismatch } from '../shared/deposits/product-match'
import { mandateRefusal, markProblems, type Notice, tell } from '../shared/orders/kit'
import { DebitAccount } from './debit-account'
import { type Details, fields } from './plan'
import {
  type DepositType,
  type Instruction,
  instructionsFor,
  type Product,
  productKey,
  type TenureMode,
  tenureMode,
} from './product'
import { showBounds, showTenure, showType, typeName } from './view'

interface AccountLine {
  readonly acctId: string
  readonly avlBal: string
  readonly record: AccountRecord
}
interface ProductLine {
  readonly prodname: string
  readonly product: Product
}

const productLists = { TD: 'FdProdListSrCz', RD: 'depTypeChangeDP' } as const

/**
 * Account, kind, product, then amount and tenure: each choice empties what depended on the one before. Only another
 * account keeps what it may have as well.
 */
export class DetailsPage {
  readonly accounts = new Picker<AccountLine>('OND_AccountNo')
  readonly types = new Picker<{ type: string; val: DepositType }>('DEP_type')
  readonly products = new Picker<ProductLine>('product_name')
  readonly dayCounts = new Picker<{ days: string; count: string }>('tenure_daydd')
  readonly instructions = new Picker<{ instruction: string; chosen: Instruction }>('mat_ins')
  /** Of each list its own: a question about one withdraws none about another. */
  readonly #products = new Questions('detailsrow_main_div')
  readonly #matches = new Questions('detailsrow_main_div')
  readonly #tenures = new Questions('detailsrow_main_div')
  #debit: DebitAccount
  #mode: TenureMode | undefined
  /** What the form is to come back to, once the bank has answered for another account. */
  #kept: { readonly code: string | undefined; readonly mode: TenureMode | undefined } | undefined

  constructor(
    private readonly offered: readonly [AccountRecord, ...AccountRecord[]],
    private readonly onForm60: boolean,
  ) {
    this.#debit = new DebitAccount(offered[0])
    const lines = this.#accountLines()
    this.accounts.offer(lines)
    this.accounts.choose(lines[0])
    this.types.show((['TD', 'RD'] as const).map((val) => ({ type: typeName(val), val })))
  }

  /** With what they hold now. */
  #accountLines(): readonly AccountLine[] {
    return this.offered.map((record) => {
      const { acctId } = record
      return { acctId, avlBal: accountNote(ownAccount(acctId) ?? record), record }
    })
  }

  readonly renewAccounts = (): void => this.accounts.renew(this.#accountLines(), ({ acctId }) => acctId)

  get debit(): DebitAccount {
    return this.#debit
  }

  read(): Details {
    const mode = this.#mode
    const { record } = this.#debit
    const days = { months: typedIn(fields.days) || '0', days: typedIn(fields.days), list: this.dayCounts.chosen?.count }
    return {
      account: ownAccount(record.acctId) ?? record,
      type: this.types.chosen?.val,
      product: this.products.chosen?.product,
      mode,
      amount: typedIn(fields.amount),
      months: mode === 'months' || mode === 'instalments' ? typedIn(fields[mode]) : '',
      days: (mode && mode !== 'instalments' && days[mode]) || '',
      instruction: this.instructions.chosen?.chosen,
      referral: typedIn('FD_EMP_REF'),
    }
  }

  /** What the bank has said holds for the account before: all is asked anew for the one that the list shows. */
  async accountChosen(): Promise<void> {
    const { record } = this.accounts.chosen!
    const debit = (this.#debit = new DebitAccount(record))
    forgetFaults()
    if (this.types.chosen) void this.#offerAnew()
    else this.#showNone()
    this.#tellMandate()
    const [detail] = await Promise.all([debit.detail(), debit.flags(), debit.type()])
    if (!detail && debit === this.#debit && this.#products.isOnShow) await tell(debit.whyNoDetail)
  }

  #showNone(): void {
    this.#dropProduct()
    showType(undefined)
  }

  async typeChosen(): Promise<void> {
    this.#dropProduct()
    showType(this.types.chosen!.val)
    if (await this.#listProducts()) this.#pressOnly()
  }

  /** The product stays where the new account may have it as well, with all that was typed for it. */
  async #offerAnew(): Promise<void> {
    const { code, mode } = this.#kept ?? { code: this.products.chosen?.product.PROD_CODE, mode: this.#mode }
    const kept = (this.#kept = { code, mode })
    this.#mode = undefined
    const lines = await this.#listProducts()
    const same = mode && lines?.find(({ product }) => product.PROD_CODE === code)
    // A mandate holder may have fewer products.
    const match = same && !this.#debit.isMandate && (await this.#match(same.product))
    // The customer has chosen anew meanwhile, and that is being answered.
    if (kept !== this.#kept) return
    if (!match || match.refusal) {
      this.#dropProduct()
      return this.#pressOnly()
    }
    this.#kept = undefined
    this.products.choose(same)
    this.#mode = mode
    showBounds(same.product, mode)
  }

  /** A mandate holder may be refused the only one, too: that is theirs to try. */
  #pressOnly(): void {
    if (!this.#debit.isMandate) this.products.pressOnly()
  }

  /** Nothing comes back when the bank has not told. */
  async #listProducts(): Promise<readonly ProductLine[] | undefined> {
    const type = this.types.chosen!.val
    const debit = this.#debit
    this.products.wait()
    const answer = await this.#products.askBeside(async () => {
      const flags = await debit.flags()
      const key = flags && productKey(flags, completedYears(gCustomerContext.dob), debit.isMinor)
      return key ? quietly(() => askList(productLists[type], key)) : { status: 'failure', rows: [] }
    })
    if (answer && answer.status !== 'success') this.products.fail()
    if (answer?.status !== 'success') return undefined
    const products: readonly Product[] = answer.rows
    const lines = products.flatMap((product) => (product.PROD_NAME ? { prodname: product.PROD_NAME, product } : []))
    this.products.offer(lines)
    return lines
  }

  #match(product: Product): Promise<{ readonly refusal: Notice | undefined } | undefined> {
    return this.#matches.ask(async () => {
      const types = await Promise.all([askProductType(product.PROD_CODE ?? ''), this.#debit.type()])
      return { refusal: mismatch('opening', ...types) }
    })
  }

  /** Amount and tenure open only for a product that suits the account. */
  async prodTypChange(): Promise<void> {
    const [type, { product }] = [this.types.chosen!.val, this.products.chosen!]
    this.#dropProduct()
    const match = await this.#match(product)
    if (!match) return
    if (!match.refusal) return this.#accept(type, product)
    this.products.choose(undefined)
    await markProblems([{ ...match.refusal, fields: [fields.product] }])
  }

  async loadDayCounts(): Promise<void> {
    this.dayCounts.wait()
    const answer = await this.#tenures.askBeside(() => askList('funTenureDays'))
    if (!answer) return
    if (answer.status !== 'success') return this.dayCounts.fail()
    const rows = answer.rows.map(({ DISPLAYVALUE: text = '' }) => ({
      days: shownPeriod(text),
      count: text.split(' ')[0]!,
    }))
    this.dayCounts.show(rows)
    this.dayCounts.choose(rows[0])
  }

  async #accept(type: DepositType, product: Product): Promise<void> {
    const mode = (this.#mode = tenureMode(type, product))
    const offered = type === 'TD' ? instructionsFor(product, this.onForm60) : []
    const rows = offered.map((chosen) => ({ instruction: literal(chosen.choice), chosen }))
    this.instructions.show(rows)
    this.instructions.choose(rows[0])
    if (mode === 'months') inputOf(fields.days).value = '0'
    showBounds(product, mode)
    showTenure(mode)
    if (mode === 'list') await this.loadDayCounts()
  }

  /** With the product goes all that was found wrong for it, or for the account. */
  #dropProduct(): void {
    for (const questions of [this.#products, this.#matches, this.#tenures]) questions.withdraw()
    this.#kept = undefined
    this.#mode = undefined
    this.instructions.show([])
    for (const id of [fields.days, fields.months, fields.instalments]) inputOf(id).value = ''
    forgetFaults()
    this.#tellMandate()
    showTenure(undefined)
  }

  /** Whoever acts for a non-resident can open nothing from that account. */
  #tellMandate(): void {
    const { isMandate, record } = this.#debit
    const refusal = mandateRefusal(record.acctId) ?? { code: 'BA-COM-ERROR', text: 'POPMSG_ID_295' }
    if (isMandate) void markProblems([{ ...refusal, fields: [fields.account] }])
  }
}

function forgetFaults(): void {
  for (const id of Object.values(fields)) showFieldError(id, '')
}
