import {
  type BankRequest,
  bankTime,
  handOver,
  neededSetting,
  openPartnerPage,
  readText,
  setShown,
  setText,
  withHeader,
} from '#core'
import { type Days, Period, Questions, showAwaited } from '../../shared/controls/kit'
import { byId, paintList } from '../../shared/controls/parts'
import type { FileReply } from '../contract'
import { detailIds, type Line } from './lines'

export const list = 'depositList'
export const all = 'all'

/** What the summaries of both kinds of deposit have: a table and its period on the web, a drop-down on the phone. */
export class SummaryPage {
  readonly lists = new Questions(list)
  readonly files = new Questions(list)
  readonly period = lmobile ? undefined : new Period('depositPeriod', { today: bankTime() })

  /** The web's period; nothing when its fields say what is wrong with them. */
  dateValidation(): Days | undefined {
    const days = this.period!.check()
    return 'kind' in days ? undefined : days
  }

  showTable(lines: readonly Line[]): void {
    paintList('depositSumm_list', lines)
    showAwaited(list, lines.length ? 'ready' : 'empty')
  }

  /** After the drop-down's own first line, which stands for all of them. */
  offer(numbers: readonly string[]): void {
    const choice = byId<HTMLSelectElement>('mb_dep_select')
    choice.replaceChildren(choice.options[0]!, ...numbers.map((number) => new Option(number, number)))
    showAwaited(list, numbers.length ? 'ready' : 'empty')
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
