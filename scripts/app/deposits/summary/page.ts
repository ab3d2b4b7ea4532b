import {
  type BankRequest,
  bankTime,
  handOver,
  isSameNumber,
  literal,
  neededSetting,
  openPartnerPage,
  productCode,
  readBankDay,
  readText,
  setShown,
  setText,
  settleDoubts,
  soughtOrder,
  withHeader,
} from '#core'
import { type Days, Period, Picker, Questions, showAwaited } from '../../shared/controls/kit'
import { paintList } from '../../shared/controls/parts'
import { toDeposits } from '../../shared/deposits/exits'
import { balanceOf, shownNumber } from '../../shared/deposits/held'
import type { FileReply } from '../contract'
import { detailIds, type Line } from './lines'

export const list = 'depositList'
export const all = 'all'

/** A deposit to choose, by its number, and what tells it from the others. */
interface Choice {
  readonly key: string
  readonly note: string
}

/** What the summaries of both kinds have: a table and its period on the web, a list to choose from on the phone. */
export class SummaryPage {
  readonly lists = new Questions(list)
  readonly files = new Questions(list)
  readonly period = lmobile ? undefined : new Period('depositPeriod', { today: bankTime() })
  readonly #choices = lmobile ? new Picker<Choice & { readonly number: string }>('mb_dep_select') : undefined
  readonly #screen
  /** The deposit for which the customer has come. One that may not be open yet has no number. */
  readonly sought

  constructor(private readonly kind: 'TD' | 'RD') {
    this.#screen = ({ TD: 'UIUX_DepositSummary', RD: 'UIUX_RDepositSummary' } as const)[kind]
    this.sought = soughtOrder(this.#screen)
  }

  /** The web's period; nothing when its fields say what is wrong with them. */
  dateValidation(): Days | undefined {
    const days = this.period!.check()
    return 'kind' in days ? undefined : days
  }

  showTable(lines: readonly Line[]): void {
    paintList('depositSumm_list', lines)
    showAwaited(list, lines.length ? 'ready' : 'empty')
    this.#settle((number) => lines.some(({ dep_no }) => isSameNumber(dep_no, number)))
  }

  /** The first line stands for all of them. */
  offer(choices: readonly Choice[], chosen = all): void {
    const everything = { key: all, number: literal('LIT_DEP_ALL'), note: '' }
    const offered = [everything, ...choices.map((choice) => ({ ...choice, number: choice.key }))]
    this.#choices!.show(offered)
    this.#choices!.choose(offered.find(({ key }) => key === chosen))
    showAwaited(list, choices.length ? 'ready' : 'empty')
    if (this.sought?.lines) this.openChoices()
  }

  openChoices = (): void => {
    this.#choices?.open()
    this.#settle()
  }
  take = (row: Element): string => this.#choices!.take(row).key

  /** What the customer sees listed is in doubt no more. */
  #settle(isListed = (_number: string): boolean => true): void {
    const deposits = gCustomerContext[this.kind].filter((deposit) => isListed(shownNumber(deposit)))
    settleDoubts({
      screen: this.#screen,
      lines: deposits.map((deposit) => ({
        amount: balanceOf(deposit),
        booked: readBankDay(deposit.vluDt),
        payee: productCode(deposit),
      })),
    })
  }

  /** The statement belongs to all deposits, the details to one. */
  showChoice(choice: string, line?: Line): void {
    setShown('pdf_download_wrap_mb_main_div', choice === all)
    setShown('deposit_details_main_div', line !== undefined)
    for (const [field, id] of Object.entries(detailIds)) setText(id, line?.[field as keyof Line] ?? '')
  }
}

export const downloadFileafterSuccess = ({ fileName, file }: FileReply): void =>
  handOver({ fileName: readText(fileName), file: readText(file) }, { key: 'DepositFileName' })

/** The bank's deposit system knows the app by another name. */
export function depositMessage(msgBdy: object): BankRequest {
  const message = withHeader({ msgBdy })
  Object.assign(message.msgHdr!, { appId: 'FOS' })
  return message
}

export const openTaxPage = (): void => openPartnerPage(neededSetting('HALVERNSITE'))

/** The phone returns to the menu that led here. */
export const leaveSummary = (): void => (lmobile ? morvane.app.backFDRDSummaryMenu() : toDeposits())
