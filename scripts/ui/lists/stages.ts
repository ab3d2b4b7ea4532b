/*
 * Turns a list's flags and definitions into the stages that its rows are swiped through, and holds
 * the actions these run. The built-in actions find their container by the list's id, change the
 * screen's data and, but for the plain delete, call a hook afterwards. A container's own stages
 * name their operation, which is looked up only when the stage runs.
 */
import { readName } from '../../morvane/names/call-reader'
import { callHook, guard } from '../../morvane/names/guard'
import type { ScreenContainer } from '../../morvane/screen-data/contract'
import { caption } from '../texts'
import type { ListWidget, RowAction, Stage, StageDefinition } from './contract'

/**
 * The list `fgp_orders_ul` belongs to the container `orders`.
 */
const containerOf = ({ list }: ListWidget): string => list.id.replace('fgp_', '').replace('_ul', '')

/** The row's record leaves the screen's data; the row itself is painted anew. */
const remove: RowAction = (row, list, index) => {
  const { data } = morvane
  const container = containerOf(list)
  // Read before the removal, while the index still belongs to this row.
  const record = data.getDataRec(container, index)
  row.classList.add('selected')
  data.removeRow(container, record)
  data.goToRecord(container, record, 'D')
}
const removeAndTell: RowAction = (row, list, index) => {
  remove(row, list, index)
  callHook('updateRemoveRowAction', row, list, index)
}
const spawn: RowAction = (row, list, index) => {
  morvane.data.createRow(containerOf(list))
  // The hook gets the row that was swiped and, as its last argument, the id of the last row found
  // after the creation.
  callHook('updateCreateRowAction', row, list, index, list.list.querySelector('li:last-of-type')?.id)
}

/** The steps of a list's rows, in the order of their kinds. */
export function stagesOf({ deletewithundo, createremoveupdate, swipeactions, stages }: ScreenContainer): Stage[] {
  const own = swipeactions === 'Y' ? ((stages ?? []) as readonly StageDefinition[]) : []
  // With both flags on, 40 % to the left reaches the delete at -30, which runs at once, and 60 %
  // the one at -50, which asks first.
  return [
    ...(deletewithundo === 'Y'
      ? [-30, 30].map((percent) => ({ percent, text: caption('LIT_UI_DELETE'), confirm: false, action: remove }))
      : []),
    ...(createremoveupdate === 'Y'
      ? ([
          {
            percent: -50,
            text: caption('LIT_UI_DELETE'),
            color: 'red',
            icon: 'remove',
            confirm: true,
            action: removeAndTell,
          },
          { percent: 50, text: caption('LIT_UI_SPAWN'), color: 'green', icon: 'plus', confirm: false, action: spawn },
        ] as const)
      : []),
    ...own.filter(({ percent }) => String(percent) !== '').map((stage) => guiutils.prepareStage(stage)),
  ]
}

/**
 * An empty `percent` would become 0 here; `stagesOf` drops such entries beforehand. Without `undo`
 * set to `Y` the stage has no `undo` at all, and so no offer is made.
 */
export const prepareStage = ({ percent, displaytext, action, undo, confirm }: StageDefinition): Stage => ({
  percent: Number(percent),
  text: displaytext,
  confirm: confirm === 'Y',
  ...(undo === 'Y' && { undo: guiutils.undofunction }),
  action: (row, list, index) => guiutils.swipeAction(row, list, index, action),
})

export const swipeAction = (row: HTMLElement, list: ListWidget, index: number, name: string): void => {
  const operation = readName(name)
  if (typeof operation === 'function') guard(name, () => (operation as RowAction)(row, list, index))
}
/**
 * A stage's undo takes the index before the list, the hook the other way round.
 */
export const undoSwipe: NonNullable<Stage['undo']> = (row, index, list) => void callHook('undoswipe', row, list, index)
