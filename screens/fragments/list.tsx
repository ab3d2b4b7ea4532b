import type { Call, Piece, Text } from '#page'
import { IconButton } from './button'
import { icon, type IconName } from './icon'
import { classes, each, type Events } from './parts'
import { words } from './words'

/**
 * A line of a list. What a script fills in later is an element of the page's own:
 * `title={<span id="payee__name_0" />}`. With an event the whole line is a button.
 */
interface RowProps extends Events {
  title: Piece
  note?: Piece
  amount?: Piece
  amountNote?: Piece
  icon?: IconName
  /** Shows that the line leads somewhere. */
  leads?: boolean
  /** Shows that further lines open below it. */
  unfolds?: boolean
  id?: string
  class?: string
}
export const Row = ({
  title,
  note,
  amount,
  amountNote,
  icon: picture,
  leads,
  unfolds,
  id,
  class: more,
  ...events
}: RowProps): Piece => {
  const inside = (
    <>
      {picture && <span class="badge">{icon(picture)}</span>}
      <span class="row-main">
        <span>{title}</span>
        {note && <span class="row-note">{note}</span>}
      </span>
      {(amount || amountNote) && (
        <span class="row-end">
          {amount && <span class="amount">{amount}</span>}
          {amountNote && <span class="row-note">{amountNote}</span>}
        </span>
      )}
      {leads && icon('forward', 'small')}
      {unfolds && icon('down', 'small')}
    </>
  )
  const name = classes('row', more)
  return Object.keys(events).length ? (
    <button type="button" id={id} class={name} {...events}>
      {inside}
    </button>
  ) : (
    <div id={id} class={name}>
      {inside}
    </div>
  )
}

/** Lines that stand in the page as they are. */
export const Rows = ({ id, children }: { id?: string; children: Piece }): Piece => (
  <ul id={id} class="rows">
    {each(children).map((row) => (
      <li>{row}</li>
    ))}
  </ul>
)

/** A list of records: the child is row 0, which is copied for each record. Its ids end in `_0`. */
interface RecordListProps extends Events {
  container: string
  hidden?: boolean
  children: Piece
}
export const RecordList = ({ container, hidden, children, ...events }: RecordListProps): Piece => (
  <div id={`fgp_${container}_main`} class={classes('listbox', hidden && 'dispnone')}>
    <div id={`${container}_list_div`}>
      <ul id={`fgp_${container}_ul`} class="rows">
        <li id={`fgp_${container}_row_0`} rowno={0} {...events}>
          {children}
        </li>
      </ul>
    </div>
  </div>
)

/** A table of records; `cell` is what stands in row 0. Columns of figures are set flush. */
export interface RecordTableProps extends Events {
  container: string
  caption: Text
  columns: readonly {
    readonly heading: Text
    readonly cell: Piece
    readonly figures?: boolean
    /** Of the column's cells. */
    readonly class?: string
  }[]
  class?: string
}
export const RecordTable = ({ container, caption, columns, class: more, ...events }: RecordTableProps): Piece => (
  <div class="table-scroll" role="region" aria-label={caption} tabindex={0}>
    <table id={`fgp_${container}_table`} class={classes('table', more)}>
      <caption class="for-readers">{caption}</caption>
      <thead>
        <tr>
          {columns.map(({ heading, figures }) => (
            <th scope="col" class={figures ? 'figures' : undefined}>
              {heading}
            </th>
          ))}
        </tr>
      </thead>
      <tbody id={`${container}_tbody`}>
        <tr id={`fgp_${container}_row_0`} rowno={0} {...events}>
          {columns.map(({ cell, figures, class: place }) => (
            <td class={classes(figures && 'figures', place)}>{cell}</td>
          ))}
        </tr>
      </tbody>
    </table>
  </div>
)

interface PagingProps {
  container: string
  /** Answered with `changePage`: to the previous page, the next, or the one that was typed. */
  turn?: (direction: 'P' | 'N' | 'S') => Call
}
/** Page n of m below a list of records, with a step in either direction. */
export const Paging = ({ container, turn }: PagingProps): Piece => (
  <div class="paging">
    <IconButton icon="back" id={`fgp_${container}_prev_btn`} label={words.previousPage} data-on-click={turn?.('P')} />
    <label for={`fgp_${container}_cp`}>{words.page}</label>
    <input
      type="text"
      id={`fgp_${container}_cp`}
      class="input pagination-input"
      data-on-change={turn?.('S')}
      inputmode="numeric"
    />
    <span>/</span>
    <span id={`fgp_${container}_tp`} />
    <input type="hidden" id={`fgp_${container}_pr`} class="pagination-input" />
    <IconButton icon="forward" id={`fgp_${container}_next_btn`} label={words.nextPage} data-on-click={turn?.('N')} />
  </div>
)

/** A way to another screen. In `TileMenu` it is a tile, in `Rows` use a `Row` that `leads`. */
interface TileProps extends Events {
  icon: IconName
  label: Text
  id?: string
  class?: string
}
export const Tile = ({ icon: picture, label, class: more, ...rest }: TileProps): Piece => (
  <button type="button" class={classes('tile', more)} {...rest}>
    <span class="badge">{icon(picture)}</span>
    <span>{label}</span>
  </button>
)
export const TileMenu = ({ id, children }: { id?: string; children: Piece }): Piece => (
  <ul id={id} class="tiles-menu">
    {each(children).map((tile) => (
      <li>{tile}</li>
    ))}
  </ul>
)

/**
 * Facts and their values, each pair a line. `total` makes a line the one that counts. An `optional` one is left out
 * while the element that is its value is empty.
 */
export interface SummaryProps {
  id?: string
  facts: readonly {
    readonly name: Piece
    readonly value: Piece
    readonly id?: string
    readonly total?: boolean
    readonly hidden?: boolean
    readonly optional?: boolean
  }[]
}
export const Summary = ({ id, facts }: SummaryProps): Piece => (
  <dl id={id} class="summary">
    {facts.map((fact) => (
      <div
        id={fact.id}
        class={
          classes(
            fact.total && 'total',
            fact.name === words.time && 'moment',
            fact.hidden && 'dispnone',
            fact.optional && 'if-known',
          ) || undefined
        }
      >
        <dt>{fact.name}</dt>
        <dd>{fact.value}</dd>
      </div>
    ))}
  </dl>
)
