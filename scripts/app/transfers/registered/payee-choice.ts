import { quietly, readList, reasonOf, replaceContent, rowOf, say, setShown } from '#core'
import { screenView } from '#morvane'
import { showAwaited } from '../../shared/controls/kit'
import { askRegistered, fromChooseRow, type Payee, type PayeeKind, soughtPayees } from '../../shared/payees/kit'
import type { payeeTransferData } from '../../../../screens/transfers/payee-data'
import { ownBankName } from './within-rules'

declare global {
  /** The payees as the bank lists them, and as the page does. */
  interface ContentKeys extends Record<(typeof kinds)[PayeeKind]['rows' | 'lines'], readonly object[]> {}
}

const page = screenView<typeof payeeTransferData>()
const place = 'payees_awaited'
const kinds = {
  other: { rows: 'OtherBankBeneficiary', lines: 'OtherBankListBeneficiary' },
  same: { rows: 'InterBankBeneficiary', lines: 'InterBankListBeneficiary' },
} as const

const lineOf = (payee: Payee): Record<string, string> => ({
  AccNum: payee.account,
  PayeeName: payee.name,
  BankName: payee.bank,
  PayeeNickName: payee.nick,
  Payeeifsc: payee.ifsc,
  PayeeBenId: payee.id ?? '',
  PayeeRecCurrTs: payee.createdTs ?? '',
  BankAdd: payee.branch,
  payeAccType: payee.accountType,
  TransferMode: payee.mode,
})

/** The registered payees of one kind, to choose from. */
export class PayeeChoice {
  #all: readonly Payee[] = []
  #shown: readonly Payee[] = []
  #asked = 0

  constructor(
    readonly kind: PayeeKind,
    /** The customer is still at the list: its rows and those of the debit accounts share their node. */
    readonly isInView: () => boolean,
  ) {}

  /** Asks the bank and shows them. Undefined when it did not answer, which has been told. */
  async load(): Promise<readonly Payee[] | undefined> {
    const turn = (this.#asked += 1)
    const { rows: rowsKey, lines } = kinds[this.kind]
    showAwaited(place, 'waiting')
    setShown('nobenef_row_main_div', false)
    // The demo finds its answers by the reply's name, and has one for each kind.
    const { status, errors, body } = await quietly(() => askRegistered(this.kind, gOffline ? { reply: rowsKey } : {}))
    if (turn !== this.#asked || !this.isInView()) return undefined
    if (status !== 'success') {
      showAwaited(place, 'failed')
      await say('BA_COM_ERROR', reasonOf(errors))
      return undefined
    }
    const rows = readList(body?.BeneficiarydetailsResp)
    this.#all = rows.map((row) => ({
      ...fromChooseRow(row, this.kind),
      ...(this.kind === 'same' && { bank: ownBankName }),
    }))
    replaceContent(rowsKey, rows)
    replaceContent(lines, this.#all.map(lineOf))
    page.write('searchPayee', '')
    this.search('')
    showAwaited(place, rows.length ? 'ready' : 'empty')
    setShown('nobenef_row_main_div', rows.length === 0)
    return this.#all
  }

  search(text: string): void {
    this.#shown = soughtPayees(this.#all, text)
    page.data().Account = this.#shown.map(lineOf)
    page.paint('AccountDtls')
    setShown('fgp_benef_to_list_main', this.#shown.length > 0)
    setShown('noPayeeFound', this.#shown.length === 0)
  }

  payeeIn(row: Element): Payee | undefined {
    return this.#shown[rowOf(row)]
  }
}
