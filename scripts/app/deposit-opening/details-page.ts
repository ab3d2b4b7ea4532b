import { type AccountRecord, askList, completedYears, literal, refuse, shownPeriod } from '#core'
import { accountNote } from '../shared/accounts/own'
import { showFieldError } from '#morvane'
import { Picker, Questions } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { askProductType, mismatch } from '../shared/deposits/product-match'
import { tell } from '../shared/orders/kit'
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

const productLists = { TD: 'FdProdListSrCz', RD: 'depTypeChangeDP' } as const

/** Account, kind, product, then amount and tenure: each choice empties what depended on the one before. */
export class DetailsPage {
  readonly accounts = new Picker<{ acctId: string; avlBal: string; record: AccountRecord }>('OND_AccountNo')
  readonly types = new Picker<{ type: string; val: DepositType }>('DEP_type')
  readonly products = new Picker<{ prodname: string; product: Product }>('product_name')
  readonly dayCounts = new Picker<{ days: string; count: string }>('tenure_daydd')
  readonly instructions = new Picker<{ instruction: string; chosen: Instruction }>('mat_ins')
  readonly #questions = new Questions('detailsrow_main_div')
  #debit: DebitAccount
  #mode: TenureMode | undefined

  constructor(
    accounts: readonly [AccountRecord, ...AccountRecord[]],
    private readonly onForm60: boolean,
  ) {
    const rows = accounts.map((record) => ({ acctId: record.acctId, avlBal: accountNote(record), record }))
    this.accounts.show(rows)
    this.accounts.choose(rows[0])
    this.types.show((['TD', 'RD'] as const).map((val) => ({ type: typeName(val), val })))
    this.#debit = new DebitAccount(accounts[0])
  }

  get debit(): DebitAccount {
    return this.#debit
  }

  read(): Details {
    const mode = this.#mode
    const days = { months: typedIn(fields.days) || '0', days: typedIn(fields.days), list: this.dayCounts.chosen?.count }
    return {
      account: this.#debit.record,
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

  /** Begins anew with the account that the list shows. */
  async accountChosen(): Promise<void> {
    const { record } = this.accounts.chosen!
    const debit = (this.#debit = new DebitAccount(record))
    this.types.choose(undefined)
    this.products.show([])
    this.#dropProduct()
    showType(undefined)
    if (record.custRltnsp === 'AUS') void refuse('POPMSG_ID_295')
    const [detail] = await Promise.all([debit.detail(), debit.flags(), debit.type()])
    if (!detail && debit === this.#debit && this.#questions.isOnShow) await tell(debit.whyNoDetail)
  }

  /** What the customer typed for the account before. */
  empty(): void {
    for (const id of [fields.amount, 'FD_EMP_REF']) {
      inputOf(id).value = ''
      showFieldError(id, '')
    }
  }

  async typeChosen(): Promise<void> {
    const type = this.types.chosen!.val
    const debit = this.#debit
    this.products.wait()
    this.#dropProduct()
    showType(type)
    const answer = await this.#questions.ask(async () => {
      const flags = await debit.flags()
      const key = flags && productKey(flags, completedYears(gCustomerContext.dob), debit.isMinor)
      return key ? askList(productLists[type], key) : { status: 'failure', rows: [] }
    })
    if (!answer) return
    if (answer.status !== 'success') return this.products.fail()
    const products: readonly Product[] = answer.rows
    this.products.show(
      products.flatMap((product) => (product.PROD_NAME ? { prodname: product.PROD_NAME, product } : [])),
    )
    this.products.pressOnly()
  }

  /** Amount and tenure open only for a product that suits the account. */
  async prodTypChange(): Promise<void> {
    const [type, { product }] = [this.types.chosen!.val, this.products.chosen!]
    this.#dropProduct()
    const types = await this.#questions.ask(() =>
      Promise.all([askProductType(product.PROD_CODE ?? ''), this.#debit.type()]),
    )
    if (!types) return
    const refusal = mismatch('opening', ...types)
    if (!refusal) return this.#accept(type, product)
    this.products.choose(undefined)
    await tell(refusal)
  }

  async loadDayCounts(): Promise<void> {
    this.dayCounts.wait()
    const answer = await this.#questions.ask(() => askList('funTenureDays'))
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
    this.#questions.withdraw()
    this.#mode = undefined
    this.instructions.show([])
    for (const id of [fields.days, fields.months, fields.instalments]) inputOf(id).value = ''
    for (const id of Object.values(fields)) showFieldError(id, '')
    showTenure(undefined)
  }
}
