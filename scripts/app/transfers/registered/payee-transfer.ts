import {
  askList,
  type DebitAccount,
  messageText,
  type Paise,
  publish,
  reasonOf,
  refuse,
  replaceContent,
  say,
  setText,
  shownAmount,
  takeContent,
  whileBusy,
} from '#core'
import { fromChooseRow, fromHandOver, newPayeeLimit, type Payee, type PayeeKind } from '../../shared/payees/kit'
import { leaveWithoutAccounts, type PayeeSide, TransferFlow, type TransferRules } from '../../shared/transfers/kit'
import { shortRupees } from '../../shared/money/rupees'
import { PayeeChoice } from './payee-choice'
import { readStoredOrder, type StoredOrder } from '../favourites/stored-order'

interface LookUp {
  readonly wait?: typeof whileBusy
  /** Nobody reads why it failed for a payee whom they have left. */
  readonly isWanted?: () => boolean
}

/**
 * A transfer to a registered payee: picked from the list, handed over by the payees' screen, or named by a favourite.
 * One record of the payee feeds the form, the summary and the order.
 */
export abstract class PayeeTransfer extends TransferFlow<PayeeSide> {
  readonly payees: PayeeChoice

  constructor(rules: TransferRules<PayeeSide>, kind: PayeeKind) {
    super(rules)
    this.payees = new PayeeChoice(kind, () => this.isOpen && this.step === 'credit')
  }

  protected abstract picked(payee: Payee): Promise<void>
  /** Both answer whether the form is filled; if not, the customer has been told why. */
  protected abstract populateManageBeneficiaries(payee: Payee): Promise<boolean>
  protected abstract repeat(order: StoredOrder, payer: DebitAccount): Promise<boolean>

  async start(): Promise<void> {
    const favourite = this.takeKept()
    const handed = fromHandOver(takeContent('FromManToTransfer'))
    mirror(undefined)
    await this.open()
    if (!this.isOpen) return
    if (!this.debit.accounts.length) return leaveWithoutAccounts(() => this.leave())
    const isFilled = favourite
      ? await this.#fillFrom(favourite)
      : handed && (await this.populateManageBeneficiaries(handed))
    if (!isFilled && this.isOpen) this.listCredits()
  }

  async #fillFrom(favourite: string): Promise<boolean> {
    const order = readStoredOrder(favourite)
    const payer = this.debit.accounts.find(({ foracid }) => foracid === order?.from)
    if (!order || !payer) return refuse(order ? 'FT-FAVOURITE-NO-ACCOUNT' : 'POPMSG_ID_371').then(() => false)
    if (!(await this.repeat(order, payer))) return false
    this.repeatsFavourite = !this.comesBack
    this.fillIn({ ...order, amount: shownAmount(order.amount) })
    return true
  }

  protected override mostFor(to: PayeeSide | undefined): Paise | undefined {
    return to && newPayeeLimit(to)
  }

  override listCredits(): void {
    void this.payees.load()
  }

  pick(row: Element): void {
    const payee = this.payees.payeeIn(row)
    if (payee) void this.picked(payee)
    else void say('BA_COM_ERROR', messageText('POPMSG_ID_262'))
  }

  override creditTo(to: PayeeSide, payer?: DebitAccount): void {
    const [name, nick] = lmobile ? ['details_toaccNum', 'details_toaccType'] : ['ToAccount', 'to_nickname']
    setText(name, to.name)
    setText(nick, to.nick === to.name ? '' : to.nick)
    setText('toaccnum', to.account)
    setText('to_bankadd', to.bank)
    showNewPayeeLimit(to)
    super.creditTo(to, payer)
    mirror(to)
  }

  /** The payee of a favourite, found by their account in the list. Who is not there any more cannot be paid. */
  protected async listed(order: Pick<Payee, 'account' | 'ifsc'>): Promise<Payee | undefined> {
    const all = await this.payees.load()
    const payee = all?.find((one) => isSamePayee(one, order))
    if (all && !payee) await say('Halv-CHOOSEBEN-NoBenDet')
    return payee
  }

  /** The payee as the bank has them now. Names may occur twice: only the row with their account and branch counts. */
  protected async lookUp(
    list: 'getlovname' | 'getloviname',
    name: string,
    known: Pick<Payee, 'account' | 'ifsc'>,
    { wait = whileBusy, isWanted = () => this.isOpen }: LookUp = {},
  ): Promise<Payee | 'gone' | 'failed'> {
    const { status, rows, errors } = await wait(() => askList(list, [gCustomerContext.customerno, name.toUpperCase()]))
    if (status !== 'success') {
      if (isWanted()) await say('BA_COM_ERROR', reasonOf(errors))
      return 'failed'
    }
    const found = rows.map((row) => fromChooseRow(row, this.payees.kind))
    // Within the bank a nick name occurs once, and its row may tell nothing but the ids.
    const isOnly = (payee: Payee): boolean => list === 'getloviname' && found.length === 1 && !payee.account
    return found.find((payee) => isSamePayee(payee, known) || isOnly(payee)) ?? 'gone'
  }
}

export function showNewPayeeLimit(payee: Pick<Payee, 'createdTs'>): void {
  const most = newPayeeLimit(payee)
  setText('newPayeeLimit', most ? shortRupees(most) : '')
}

const isSamePayee = (payee: Payee, { account, ifsc }: Pick<Payee, 'account' | 'ifsc'>): boolean =>
  payee.account === account && (!ifsc || payee.ifsc === ifsc)

/** Other screens know the payee by these names; nothing here reads them. */
export function mirror(to: Payee | undefined): void {
  replaceContent('FTBenId-Ts', to?.id ? `${to.id}#${to.createdTs}` : '')
  gotbenefdtails = []
  if (!to) return
  const { account, name, nick, bank, branch, ifsc, accountType, mode, id = '', createdTs = '' } = to
  publish({
    SelectedPayeeDetails: {
      payee_name: name,
      payee_nickname: nick,
      payee_bankName: bank,
      payee_bankAdd: bank,
      accNo: account,
      payeeIfsc: ifsc,
      payeeBenId: id,
      payeeRecCurrTs: createdTs,
      payeeAddress: branch,
      payeAccType: accountType,
      payeTransferMode: mode,
    },
  })
  gotbenefdtails = [
    {
      beneficiary_account_no: account,
      beneficiary_name: name,
      beneficiary_ifsc: ifsc,
      beneficiary_bank_name: bank,
      beneficiary_bank_address: branch,
      nick_name: nick,
      ben_id: id,
      rec_curr_ts: createdTs,
      BenfAccType: accountType,
      BenfTransferMode: mode,
    },
  ]
}
