import { readPaise, setText } from '#core'
import { closePanel, openPanel } from '#morvane'
import { holderName } from '../shared/accounts/own'
import { Entries } from '../shared/controls/kit'
import type { HistoryReply } from './contract'
import { showHistoryDoubt } from './exits'
import { byDay, type TransferLine, transferLines, withinAmounts } from './lines'
import { fromPhone } from './share'

const sharePanel = 'shareModal_main_div'

/** The phone's list of what the last search found. */
export class HistoryResult {
  readonly #list = new Entries<TransferLine>('transferBankContainerList')
  /** The number ends the label; the name before it may hold hyphens of its own. */
  readonly #account = morvane.app.retrieveContent('FIL_ACCNUM')?.split('-').at(-1) ?? ''
  #shared: TransferLine | undefined

  constructor() {
    const { app } = morvane
    setText('DTST_Startdate', app.retrieveContent('FIL_STARTDATE') ?? '')
    setText('DTST_Enddate', app.retrieveContent('FIL_ENDDATE') ?? '')
    setText('accnum', this.#account)
    setText('accname', holderName(this.#account))
    showHistoryDoubt(this.#account)
    const { presp = {} } = JSON.parse(app.retrieveContent('VIEWTRANSFERHISTORY') || '{}') as { presp?: HistoryReply }
    const amount = (key: 'MINAMT' | 'MAXAMT'): number => readPaise(app.retrieveContent(key)) ?? 0
    const lines = withinAmounts(transferLines(presp), amount('MINAMT'), amount('MAXAMT'))
    this.#list.show(byDay(lines, ({ txnDate }) => txnDate))
  }

  offer(button: Element): void {
    const line = (this.#shared = this.#list.entryOf(button))
    morvane.app.storeContent('ShareREFNO', line.txnRefNo)
    morvane.app.storeContent('ShareRAMT', line.txAmt)
    morvane.app.storeContent('ShareDATE', line.txnDate)
    openPanel(sharePanel)
  }

  share(by: keyof typeof fromPhone): void {
    this.closeOffer()
    if (this.#shared) fromPhone[by](this.#account, this.#shared)
  }

  closeOffer(): void {
    closePanel(sharePanel)
  }
}
