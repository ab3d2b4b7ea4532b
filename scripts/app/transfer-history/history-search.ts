import {
  askList,
  formatPaise,
  fullProductName,
  isWeb,
  leadToList,
  literal,
  orderInDoubt,
  publish,
  quietly,
  readBankDay,
  readPaise,
  readText,
  recentDays,
  refuse,
  replaceContent,
  say,
  setShown,
  settleDoubts,
  soughtOrder,
} from '#core'
import { writeDay } from '#morvane'
import { holderName } from '../shared/accounts/own'
import { Entries, Picker } from '../shared/controls/kit'
import { restrictionOf } from '../shared/transfers/debit-checks'
import { AmountRange } from './amount-range'
import type { HistoryReply } from './contract'
import { backToHub, cancelTrans, showHistoryDoubt } from './exits'
import { viewTransferHistory } from './history-request'
import { type TransferLine, transferLines, withinAmounts } from './lines'
import { type Search, SearchForm } from './search-form'
import { fromWeb } from './share'

interface Payee {
  readonly desc: string
  /** Empty for the line that stands for all of them. */
  readonly account: string
}

const screen = 'UIUX_TransferHistory'
const results = 'TransferhistoryRow_main_div'

/** The search for transfers. The web lists them below it, the phone on a page of their own. */
export class HistorySearch {
  readonly form = new SearchForm(
    (account) => ({
      acctId: `${holderName(account.acctId)}-${account.acctId}`,
      note: fullProductName(account),
    }),
    () => void this.search(),
  )
  readonly payee = new Picker<Payee>('TH_BenfName')
  readonly #range = lmobile ? new AmountRange() : undefined
  readonly #list = lmobile ? undefined : new Entries<TransferLine>('txnDtls')
  readonly #sought = soughtOrder(screen)
  /** The account whose transfers are listed. */
  #listed = ''

  constructor() {
    publish({ ACCLENGTH: this.form.accounts.length })
    replaceContent('HISTORY_LEADS_TO', this.#sought?.soughtFrom ?? '')
    // A browser writes no text messages.
    if (isWeb()) document.querySelector(`#${results} .by-sms`)?.remove()
    this.#turnToDoubt()
    void this.#CustAccChange()
    void this.fetchPayees()
  }

  async fetchPayees(): Promise<void> {
    this.payee.wait()
    const { status, rows } = await quietly(() => askList('fetchBeneficiaries', [gCustomerContext.customerno]))
    if (!this.form.questions.isOnShow) return
    if (status !== 'success') return this.payee.fail()
    const payees = rows.map((row) => {
      const account = readText(row.beneficiary_account_no)
      return { desc: `${readText(row.nick_name)}-${account}`, account }
    })
    const all = { desc: literal('LIT_ALL_PAYEES'), account: '' }
    this.payee.show([all, ...payees])
    this.payee.choose(all)
  }

  takeAccount(row: Element): void {
    this.form.account.take(row)
    this.changed()
    void this.#CustAccChange()
  }

  takePayee(row: Element): void {
    this.payee.take(row)
    this.changed()
  }

  /** A list never stands below another question than its own. */
  changed(): void {
    this.form.questions.withdraw()
    setShown(results, false)
  }

  async search(askedAt: 'form' | 'transfer' = 'form'): Promise<void> {
    replaceContent('HISTORY_ASKED_AT', askedAt)
    this.changed()
    if (this.#range && !this.#range.check()) return
    const search = this.form.check()
    if (!search) return
    const answer = await this.form.questions.ask(() => viewTransferHistory(search, this.payee.chosen?.account ?? ''))
    if (answer?.outcome === 'listed') return this.#show(search, answer.reply)
    if (answer?.outcome === 'none') return this.#show(search, {})
    if (!answer) return
    const isRestricted = answer.code === 'AccRestrictionFailure'
    await say(lmobile || isRestricted ? 'BA-COM-ERROR' : 'FT-IMPS-ERR', answer.reason)
    // Any other search can be tried again, and must be: the customer may have come to see whether their money is gone.
    if (!lmobile && isRestricted) backToHub()
  }

  /** Who comes from a transfer sees at once what the bank lists: on the phone, without having seen this form. */
  seek(): void {
    if (this.#sought) void this.search('transfer')
  }

  share(by: keyof typeof fromWeb, button: Element): void {
    fromWeb[by](this.#listed, this.#list!.entryOf(button))
  }

  async #show({ account, from, to }: Search, reply: HistoryReply): Promise<void> {
    const { app } = morvane
    const [least, most] = this.#range?.amounts ?? [0, 0]
    // Only what the customer gets to see ends a doubt.
    const lines = withinAmounts(transferLines(reply), least, most)
    settleDoubts({
      screen,
      account: account.number,
      lines: lines.map(({ txAmt, txnDate, credit_account }) => ({
        amount: readPaise(txAmt),
        booked: readBankDay(txnDate),
        payee: credit_account,
      })),
    })
    showHistoryDoubt(account.number)
    app.storeContent('FIL_STARTDATE', writeDay(from))
    app.storeContent('FIL_ENDDATE', writeDay(to))
    if (!this.#range) {
      this.#listed = account.number
      this.#list!.show(lines)
      setShown(results, true)
      return leadToList(results, 'thscroll1')
    }
    app.storeContent('FIL_ACCNUM', account.acctId)
    app.storeContent('MINAMT', formatPaise(least))
    app.storeContent('MAXAMT', formatPaise(most))
    app.storeContent('VIEWTRANSFERHISTORY', JSON.stringify({ status: 'success', presp: reply }))
    app.common_launchscreen('UIUX_DepTransferStatement')
  }

  /** The account that paid stands there until the bank has listed its transfer. */
  #turnToDoubt(): void {
    const order = this.#sought ?? orderInDoubt(screen)
    const account = this.form.accounts.find(({ number }) => number === order?.account)
    if (account) {
      this.form.account.choose(account)
      this.form.period.set(recentDays())
    }
    showHistoryDoubt(this.form.account.chosen?.number)
  }

  /** Whether the account is restricted. A check that fails stops nothing: the bank refuses the search itself. */
  async #CustAccChange(): Promise<void> {
    const { form } = this
    const account = form.account.chosen
    if (!account) return
    const restriction = await restrictionOf('ViewTransferHistory', account.number, false)
    if (!restriction || restriction.isFailure || !form.questions.isOnShow || form.account.chosen !== account) return
    await refuse('POPMSG_ID_295')
    if (form.accounts.length === 1) cancelTrans()
  }
}
