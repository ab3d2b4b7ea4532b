import { formatPaise, isMobileNumber, isNoMobile, type Paise, readPaise, rowOf, setText, whileBusy } from '#core'
import { isRefused, showFieldError } from '#morvane'
import { spendable } from '../../shared/accounts/own'
import { paintList, writeLines } from '../../shared/controls/kit'
import { byId, inputOf, storeRecords } from '../../shared/controls/parts'
import { yesOrNo } from '../../shared/controls/yes-or-no'
import { settleBalance } from '../../shared/orders/debit'
import { tell, markProblems } from '../../shared/orders/kit'
import { paiseOf } from '../challan'
import type { ChallanFile } from './challan-file'
import { ChallanTable, isTooSmallForRtgs } from './challan-table'
import { fieldOf, recordOf } from './challans-rules'
import type { ChallanEntry } from '../contract'
import { readChallan } from './extract'
import { type OrderForm, validateEmail } from '../order-form'
import { wrong } from '../problems'

const accountOpener = 'AccNogst_opener'

/** For what has no field. */
async function refuse(text: string): Promise<void> {
  await tell(wrong(text))
}

/** The table of challans on its page: what the customer does goes into the table, and the page shows that. */
export class ChallanRows {
  readonly table = new ChallanTable()
  #painted = 0
  /** The field that says that the total is above the balance. */
  tooMuchAt = ''

  constructor(readonly form: OrderForm) {
    this.#paint()
  }

  add(): void {
    if (!this.table.add()) return void refuse('POPMSG_ID_108')
    this.#paint()
    byId(`fileBrowseBtn_${this.table.rows.length - 1}`).focus()
  }

  async remove(button: Element): Promise<void> {
    if (!this.table.remove(this.#rowOf(button))) return refuse('POPMSG_ID_330')
    this.#paint()
    byId('container_table_1_add_btn').focus()
    await this.recount()
  }

  /** Reads the file that was chosen for a row, and fills the row from it. */
  async upload(input: HTMLInputElement): Promise<void> {
    const [row, file] = [this.#rowOf(input), input.files?.[0]]
    input.value = ''
    if (!(await this.form.account.check())) return
    const challan = await whileBusy(() => readChallan(file))
    if (!this.#takes(row)) return
    if (typeof challan === 'string') return this.#refuseFile(row, challan)
    if (this.form.mode === 'RTGS' && isTooSmallForRtgs(challan))
      return this.#takeSmallChallan(await yesOrNo('GST_RTGS_Validation'), row, challan)
    if (this.table.holds(challan.cpin)) return this.#refuseFile(row, 'GST_CPIN_TWICE')
    await this.#write(row, challan, fieldOf('amount', this.table.rows.indexOf(row)))
    await this.#offerContactAbove(row)
  }

  async amountEntered(field: HTMLInputElement): Promise<void> {
    morvane.app.formatNumberamount(field)
    const [row, typed] = [this.#rowOf(field), { amount: field.value }]
    if (paiseOf(typed) === paiseOf(row) && !isRefused(field)) field.value = row.amount
    else await this.#write(row, typed, field.id)
  }

  mobileEntered(field: HTMLInputElement): void {
    const { id, value } = field
    if (!isNoMobile(value) && !isMobileNumber(value)) void markProblems([wrong('POPMSG_ID_177', id)])
    this.#rowOf(field).mobile = value
  }

  emailEntered(field: HTMLInputElement): void {
    validateEmail(field)
    this.#rowOf(field).email = field.value
  }

  /** Shows count and total, and says what keeps these rows from being paid: a total above the balance at the field. */
  async recount(changed: string = accountOpener): Promise<void> {
    this.showTotals()
    await this.#settle(this.table.total)
    if (!this.form.isOnShow) return
    if (this.tooMuchAt) showFieldError(this.tooMuchAt, '')
    this.tooMuchAt = this.table.total > this.#available ? changed : ''
    if (this.tooMuchAt) await markProblems([wrong('POPMSG_ID_150', changed)])
  }

  /** RTGS takes no small challan. Asks when the mode is chosen or the form goes on; true when the rows can stay. */
  async suitMode(): Promise<boolean> {
    if (this.form.mode !== 'RTGS' || !this.table.rows.some(isTooSmallForRtgs)) return true
    return this.#settleSmallRows(await yesOrNo('GST_RTGS_Validation'))
  }

  #settleSmallRows(turnsToNeft: boolean): boolean {
    if (!this.form.isOnShow) return false
    if (turnsToNeft) this.form.mode = 'NEFT'
    else this.table.emptySmallRows()
    this.#paint()
    return turnsToNeft
  }

  async #takeSmallChallan(turnsToNeft: boolean, row: ChallanEntry, challan: ChallanFile): Promise<void> {
    if (!turnsToNeft || !this.#takes(row)) return
    if (this.table.holds(challan.cpin)) return this.#refuseFile(row, 'GST_CPIN_TWICE')
    this.form.mode = 'NEFT'
    await this.#write(row, challan)
  }

  async #offerContactAbove(row: ChallanEntry): Promise<void> {
    if (!row.cpin || !this.#takes(row) || !this.table.contactAbove(row)) return
    const isWanted = await yesOrNo('GST_COPY_CONTACT')
    if (!isWanted || !this.#takes(row)) return
    Object.assign(row, this.table.contactAbove(row))
    this.#paint()
  }

  async #write(row: ChallanEntry, entry: Pick<ChallanEntry, 'amount'>, changed?: string): Promise<void> {
    Object.assign(row, entry)
    this.#paint()
    await this.recount(changed)
  }

  /** Where the file's number would stand. */
  async #refuseFile(row: ChallanEntry, text: string): Promise<void> {
    await markProblems([wrong(text, fieldOf('cpin', this.table.rows.indexOf(row)))])
  }

  /** Whether what comes late still has its row, on a form that is on show. */
  #takes(row: ChallanEntry): boolean {
    return this.form.isOnShow && this.table.rows.includes(row) && !byId('AccNogst').closest('.dispnone')
  }

  #rowOf(element: Element): ChallanEntry {
    return this.table.rows[rowOf(element)]!
  }

  /** Money may have come in since the balance was told. While that is enough, nobody waits for a newer one. */
  async #settle(total: Paise): Promise<void> {
    const { chosen } = this.form.account
    if (chosen && total > (readPaise(chosen.avlBal) ?? 0)) await settleBalance(chosen.foracid, total)
  }

  /** Without an account nothing is too much yet. */
  get #available(): Paise {
    const { chosen } = this.form.account
    return chosen ? spendable(chosen.foracid) : Infinity
  }

  /**
   * The fields are written in place: the one that the customer has moved on to keeps the focus, and what is said of a
   * typed one stays until that changes.
   */
  #paint(): void {
    const { rows } = this.table
    const isAnew = this.#painted !== rows.length
    // Whoever goes on to another row has it painted from its record.
    const write = isAnew ? paintList : storeRecords
    write('container_table_1', rows.map(recordOf))
    this.#painted = rows.length
    rows.forEach((row, at) => {
      setText(`challanNumber_${at}`, String(at + 1))
      byId(`fgp_container_table_1_row_${at}`).classList.toggle('is-read', row.cpin !== '')
      for (const name of ['cpin', 'amount', 'mobile', 'email'] as const) {
        const field = inputOf(fieldOf(name, at))
        if (isAnew || name === 'cpin' || field.value !== row[name]) showFieldError(field.id, '')
        field.value = row[name]
      }
    })
    this.showTotals()
  }

  showTotals(): void {
    const { count, total } = this.table
    const { account } = this.form
    const after = account.chosen ? account.balanceAfter(account.chosen, total) : ''
    writeLines({ ChallanCount: String(count), Amount: formatPaise(total), AfterGstAvailableBalance: after })
  }
}
