import { type Deck, literal } from '#core'
import { availableRupees } from '../../shared/money/rupees'

/** One part of a total; pressing it brings its card into view. */
interface TotalLine {
  readonly name: string
  readonly amount?: string
  readonly row: number
}
const mostLines = 3

const firstRow = (list: string): HTMLElement | null => document.getElementById(`fgp_${list}_row_0`)

/** Rows are copies of the first one: while they are painted it must be like any other. */
export function clearTotal(list: string): void {
  firstRow(list)?.classList.remove('total')
  firstRow(list)?.querySelector('.account-lines')?.remove()
}

/** The parts that have room. The last line tells how many there are beside them, and leads to the first of these. */
function withRoom(lines: readonly TotalLine[]): readonly TotalLine[] {
  if (lines.length <= mostLines) return lines
  const shown = lines.slice(0, mostLines - 1)
  const more = lines.length - shown.length
  return [...shown, { name: literal('LIT_HOME_MORE').replace('<#>', String(more)), row: lines[shown.length]!.row }]
}

/** Makes the first card the one of the total, and says what that is made of. */
export function showTotal(list: string, id: string, lines: readonly TotalLine[], deck: Deck): void {
  const summary = Object.assign(document.createElement('ul'), { id, className: 'account-lines' })
  summary.append(...withRoom(lines).map((line) => lineItem(line, deck)))
  firstRow(list)?.classList.add('total')
  firstRow(list)?.querySelector('.account')?.append(summary)
}

function lineItem({ name, amount, row }: TotalLine, deck: Deck): HTMLElement {
  const button = Object.assign(document.createElement('button'), { type: 'button' })
  button.append(Object.assign(document.createElement('span'), { textContent: name }))
  if (amount)
    button.append(Object.assign(document.createElement('b'), { textContent: availableRupees({ avlBal: amount }) }))
  button.addEventListener('click', () => deck.show(row))
  const item = document.createElement('li')
  item.append(button)
  return item
}
