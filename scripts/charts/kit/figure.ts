/*
 * Makes the page text that surrounds a drawing: caption, legend and table of figures. They are all
 * built with `make`, which skips absent children, so callers can pass optional parts on without
 * checking them.
 */
import type { Click, Point } from '../description'
import { textOf } from '../models/records'
import { colourAt, type Look, type Plot } from './plot'

/** What stands around a drawing is text of the page: it wraps in every language, and can be read aloud. */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: readonly (Node | string | undefined)[]
): HTMLElementTagNameMap[Tag] {
  // These are set as DOM properties, not attributes, hence `className`; attributes such as
  // `aria-hidden` are set afterwards.
  const element = Object.assign(document.createElement(tag), properties)
  // Empty texts are dropped along with undefined.
  element.append(...children.filter((child): child is Node | string => Boolean(child)))
  return element
}

export const captionOf = (caption?: string, below?: string): HTMLElement | undefined =>
  caption || below
    ? make('figcaption', {}, caption && make('strong', {}, caption), below && make('span', {}, below))
    : undefined

export function legendOf(names: readonly string[], look: Look): HTMLElement | undefined {
  if (!names.length) return undefined
  const legend = make('ul', { className: 'chart-legend' })
  legend.setAttribute('aria-hidden', 'true')
  // The position of a name picks its colour, so the names must come in the order in which the
  // drawing hands out its colours.
  names.forEach((name, at) => legend.appendChild(make('li', {}, name)).style.setProperty('--mark', colourAt(look, at)))
  return legend
}

/** The figures as a table, unseen until the keyboard reaches one that can be clicked. */
export function figuresOf(
  { type, labels, series, look, description }: Plot,
  press: (click: Click) => void,
): HTMLElement {
  // Without a text it is a plain cell, as an empty heading would name nothing.
  const heading = (scope: string, text?: string): HTMLElement => (text ? make('th', { scope }, text) : make('td', {}))
  // The values of this type are lists, shown as written and not formatted as one number.
  const shown = type === 'BoxAndWhisker2D' ? textOf : look.format
  const cell = (point: Point | null | undefined): HTMLElement => {
    // Only a cell with both a text and a click becomes a button, so none is ever empty.
    const [text, click] = [shown(point?.value), point?.click]
    const content = text && click ? make('button', { type: 'button', onclick: () => press(click) }, text) : text
    return make('td', { className: 'figures' }, content)
  }
  const names = [description.chart.xAxisName, ...series.map(({ name }) => name)]
  const head = make('tr', {}, ...names.map((name) => heading('col', name)))
  const rows = labels.map((label, at) =>
    make('tr', {}, heading('row', label), ...series.map(({ points }) => cell(points[at]))),
  )
  const table = make('table', { className: 'table' }, make('thead', {}, head), make('tbody', {}, ...rows))
  return make('div', { className: 'chart-figures' }, table)
}
