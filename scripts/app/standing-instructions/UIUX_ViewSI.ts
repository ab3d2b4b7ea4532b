/*
 * Binds the handlers of the screen to one InstructionList, made anew on each load. Choosing an
 * account or a type loads the listing again, and a click on a row hands that instruction over to
 * the screen that changes it.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { leaveForHub } from '../shared/payees/kit'
import { leaveForMenu } from './exits'
import { InstructionList } from './instruction-list'

let list: InstructionList
const done = (): void => leaveForMenu('ViewSI')

const app = screenOps(
  {
    load_UIUX_ViewSI: (): void => {
      list = new InstructionList()
      void list.open()
    },
    openFromList: (): void => list.account.open(),
    dropFromChoose: (row: HTMLElement): void => {
      // Take the row first: `load` reads the account that is chosen at that moment.
      list.account.take(row)
      void list.load()
    },
    openFromTransferList: (): void => list.type.open(),
    dropTransferChoose: (row: HTMLElement): void => {
      list.type.take(row)
      void list.load()
    },
    listInstructionsAgain: (): void => void list.load(),
    showInstructionsElsewhere: (): void => void list.showElsewhere(),
    SIrowClicked: (row: HTMLElement): void => list.handOver(row),
    backClickEvent: (): void => leaveForHub('ViewSI'),
    done,
    DONE: done,
  },
  { window: { backPressed: backKey(done) } },
)
export type ViewSIOps = typeof app
