/*
 * Builds dialog parts as DOM nodes and puts finished dialogs on the screen. The builders for
 * buttons, fields and icons rest on one element maker, so their results nest as its children. A
 * dialog is known by its id alone: installing and removing look it up in the document, and the
 * table readers find their table in the same way.
 */
import { closePanel } from '#morvane'

/** What the framework's own dialogs are made of. They are built when first opened, so that no page carries them. */
type Child = Node | string

export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Readonly<Record<string, string>> = {},
  ...children: Child[]
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag)
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, value)
  // Strings are appended as text nodes, so markup in a label shows as characters.
  element.append(...children)
  return element
}

export const words = (code: `LIT_${string}`): string => morvane.data.lits?.[code]?.Description ?? ''
export const byId = <Kind extends HTMLElement = HTMLElement>(id: string): Kind | null =>
  document.getElementById(id) as Kind | null
/**
 * Falls back to the body while no element has the id in scrdiv.
 */
const screenRoot = (): HTMLElement => byId(morvane.data.scrdiv) ?? document.body

const drawings = {
  close: 'm6 6 12 12M18 6 6 18',
  previous: 'M15 5.5 8.5 12l6.5 6.5',
  next: 'm9 5.5 6.5 6.5L9 18.5',
  go: 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0M8 12h8m-3.5-3.5L16 12l-3.5 3.5',
  search: 'M16.5 10.5a6 6 0 1 1-12 0 6 6 0 0 1 12 0M15 15l5 5',
  list: 'M9 7h11M9 12h11M9 17h11M4.5 7h.5M4.5 12h.5M4.5 17h.5',
} as const
export type Drawing = keyof typeof drawings

export function icon(name: Drawing): Node {
  // A template's parser puts the svg and its path into the SVG namespace, which createElement
  // would not do. Its content is a fragment that empties when appended, so each use needs its own
  // call.
  const holder = make('template')
  holder.innerHTML = `<svg class="icon" viewBox="0 0 24 24" aria-hidden="true"><path d="${drawings[name]}"/></svg>`
  return holder.content
}

export function button(attributes: Record<string, string>, press: () => void, ...children: Child[]): HTMLElement {
  // The default type keeps a button inside a form from submitting it; the caller's attributes come
  // later and can override it.
  const element = make('button', { type: 'button', ...attributes }, ...children)
  element.addEventListener('click', press)
  return element
}

/** Escape and the phone's back key press it, too. */
export const closeButton = (close: () => void, name = ''): HTMLElement =>
  button({ class: `modaltoggle ${name}`.trim(), 'aria-label': words('LIT_UI_CLOSE') }, close, icon('close'))

export function textField(id: string, label: string, enter: () => void): HTMLElement {
  const input = make('input', { id, type: 'text', autocomplete: 'off' })
  onEnter(input, enter)
  return make('div', { class: 'field' }, make('label', { for: id }, label), make('div', { class: 'control' }, input))
}

export function onEnter(element: HTMLElement, act: () => void): void {
  element.addEventListener('keydown', (event) => {
    // Enter during composition confirms the input method's text and must not act yet.
    if (event.key !== 'Enter' || event.isComposing) return
    // Without this, Enter in a form's field could also submit the form.
    event.preventDefault()
    act()
  })
}

export function remove(dialog: string): void {
  closePanel(dialog)
  byId(dialog)?.remove()
}

/** Puts a dialog into the screen on display, in place of an earlier one of its id. */
export function install(dialog: HTMLElement): void {
  // Clearing the id first keeps it unique, so later lookups by id find the new dialog.
  remove(dialog.id)
  screenRoot().append(dialog)
}

/** The rows of a table whose box, in the first cell, is ticked. */
export const tickedRows = (table: string): HTMLTableRowElement[] =>
  [...(byId<HTMLTableElement>(table)?.tBodies[0]?.rows ?? [])].filter(
    (row) => !row.matches('.viewhidden, .dispnone') && row.cells[0]?.querySelector('input:checked'),
  )
export const multiSelected = (table: string): boolean => tickedRows(table).length > 1
export const valueIn = (row: HTMLTableRowElement, cell: number): string =>
  row.cells[cell]?.querySelector('input')?.value ?? ''
