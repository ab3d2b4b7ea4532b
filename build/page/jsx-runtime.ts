/*
 * Turns the TSX of a page into HTML text. The `jsx` calls only build a tree of PageElement
 * objects; `write` then sets the current page, runs the view and walks the tree, calling
 * components as it meets them. Those components read layout and language from one module variable,
 * so they must do so synchronously, inside `write`. Flaws such as a repeated id or a lacking
 * translation go into the page's `problems` and the writing goes on, so the caller must look there
 * afterwards.
 */
import { pageEvents } from '../../scripts/morvane/names/page-events'
import { isText, type Language, type Text } from './text'

export type Layout = 'IB' | 'MB'

/** A piece of a page: text (always escaped), a translated text, an element, a list of pieces, or nothing. */
export type Piece = string | number | Text | Markup | PageElement | readonly Piece[] | false | null | undefined

/** Markup that is already written, such as a picture read from a file. Everything else is escaped. */
export class Markup {
  constructor(readonly html: string) {}
}

/** A call of the screen's unit or of a global operation, as text that the event dispatcher reads. */
export class Call {
  constructor(readonly text: string) {}
}

/**
 * `never` as the parameter lets components with any type of props fit here; the price is the cast
 * where `element` calls one.
 */
type Component = (props: never) => Piece
export class PageElement {
  constructor(
    readonly tag: string | Component,
    readonly props: Record<string, unknown>,
  ) {}
}

/** The page that is being written: components ask it for their layout, checks report to it. */
export interface Writing {
  readonly language: Language
  readonly layout: Layout
  /**
   * Filled during the writing and read by the caller afterwards. Ids put in beforehand count as
   * taken.
   */
  readonly ids: Set<string>
  readonly problems: string[]
}
let writing: Writing | undefined

export const layout = (): Layout => current().layout
export const isPhone = (): boolean => layout() === 'MB'
export const language = (): Language => current().language
/**
 * Throws instead of picking a default, so a page that asks for its layout while its module loads,
 * and not in its view, fails at once.
 */
function current(): Writing {
  if (!writing) throw new Error('Only a page that is being written has a layout and a language')
  return writing
}

/**
 * Remembers the page that was being written and puts it back, even after an error, so a `write`
 * inside another one leaves the outer page's layout and language intact.
 */
export function write(view: () => Piece, page: Writing): string {
  const before = writing
  writing = page
  try {
    // `html` has to run before the old page is put back: components are called there, not in
    // `view()`.
    return html(view())
  } finally {
    writing = before
  }
}

/**
 * These get no closing tag, and children given to one are dropped.
 */
const voidTags = new Set(['area', 'br', 'col', 'hr', 'img', 'input', 'link', 'meta', 'source'])
const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }
/**
 * One pass over the text, so the `&` of a fresh `&lt;` is not escaped again. Single quotes stay as
 * they are, which is why `attribute` must keep its values in double quotes.
 */
const escape = (text: string): string => text.replace(/[&<>"]/g, (sign) => escapes[sign]!)

/**
 * Zero is written as `0`: null, undefined and false are what counts as nothing. The last branch
 * takes whatever is left for a Text, so a new kind of piece needs its test above it.
 */
function html(piece: Piece): string {
  if (piece === null || piece === undefined || piece === false) return ''
  if (typeof piece === 'number') return String(piece)
  if (typeof piece === 'string') return escape(spoken(piece))
  if (piece instanceof Markup) return piece.html
  if (piece instanceof PageElement) return element(piece)
  if (Array.isArray(piece)) return piece.map(html).join('')
  return escape(translated(piece as Text))
}

function element({ tag, props }: PageElement): string {
  // The component finds `children` among its props and has to place them itself.
  if (typeof tag === 'function') return html(tag(props as never))
  const { children, ...attributes } = props
  // Attributes are written before the children, so an outer element claims its id first and a
  // nested repeat is the one reported. The empty tag of a Fragment yields its children alone.
  const start = tag
    ? `<${tag}${Object.entries(attributes)
        .map(([name, value]) => attribute(tag, name, value))
        .join('')}>`
    : ''
  if (voidTags.has(tag)) return start
  return `${start}${html(children as Piece)}${tag ? `</${tag}>` : ''}`
}

function attribute(tag: string, name: string, value: unknown): string {
  if (value === undefined || value === null || value === false) return ''
  // ARIA attributes need a value, so `aria-hidden` is written with "true", while `disabled` stands
  // bare.
  if (value === true) return name.startsWith('aria-') ? ` ${name}="true"` : ` ${name}`
  // A plain string passes unexamined here, unlike one between tags, which goes through `spoken`.
  const text = value instanceof Call ? value.text : isText(value) ? translated(value) : String(value)
  if (name === 'id') claim(text, tag)
  // `data-on-input` gives `input`; a name without that prefix gives undefined and skips the check.
  // An unknown event is reported but still written.
  const [, event] = /^data-on-(.+)/.exec(name) ?? []
  if (event && !pageEvents.includes(event)) current().problems.push(`Nobody listens for ${name}="${text}"`)
  return ` ${name}="${escape(text)}"`
}

function claim(id: string, tag: string): void {
  const { ids, problems } = current()
  if (ids.has(id)) problems.push(`<${tag} id="${id}"> stands twice`)
  ids.add(id)
}

function translated(text: Text): string {
  const { language, problems } = current()
  // An empty text counts as lacking, just like a missing one, and English stands in for it.
  if (!text[language]) problems.push(`"${text.en}" has no text in "${language}"`)
  return text[language] || text.en
}

/** Words must come as a text of four languages; signs and digits may stand as they are. */
function spoken(piece: string): string {
  // Two letters in a row make a word: `OK` is reported, `₹ 5` or a lone `A` is not.
  if (/\p{L}{2}/u.test(piece)) current().problems.push(`"${piece}" stands in one language only`)
  return piece
}

export const Fragment = ''
export function jsx(tag: string | Component, props: Record<string, unknown>): PageElement {
  return new PageElement(tag, props)
}
/**
 * TypeScript's automatic JSX mode imports these names: `jsxs` for several children, `jsxDEV` in
 * development. Further arguments that it passes, such as a key, are ignored.
 */
export { jsx as jsxs, jsx as jsxDEV }

type Words = Text | string
interface Attributes {
  id?: string
  class?: string
  style?: string
  title?: Words
  role?: string
  lang?: string
  tabindex?: number
  hidden?: boolean
  inert?: boolean
  translate?: 'yes' | 'no'
  children?: Piece
  /**
   * The wider `data-` signature below also applies to such a name, but its `unknown` lets
   * everything through, so this one decides: a plain string as a handler does not compile.
   */
  [call: `data-on-${string}`]: Call | undefined
  [data: `data-${string}`]: unknown
  [aria: `aria-${string}`]: Words | boolean | number | undefined
  rowno?: number
  mrvtype?: 'radiogroup' | 'toggleswitch'
}
interface FieldAttributes extends Attributes {
  name?: string
  value?: Words | number
  disabled?: boolean
  readonly?: boolean
  required?: boolean
  autocomplete?: string
  placeholder?: Words
  maxlength?: number
  autofocus?: boolean
  'data-reads'?: DOMStringMap['reads']
}
interface InputAttributes extends FieldAttributes {
  type:
    | 'text'
    | 'password'
    | 'tel'
    | 'email'
    | 'search'
    | 'number'
    | 'hidden'
    | 'radio'
    | 'CHECKBOX'
    | 'range'
    | 'file'
    | 'button'
    | 'submit'
  inputmode?: 'none' | 'text' | 'decimal' | 'numeric' | 'tel' | 'search' | 'email'
  pattern?: string
  min?: string | number
  max?: string | number
  step?: string | number
  checked?: boolean
  checkedval?: string
  uncheckedval?: string
  indeterminateval?: string
  accept?: string
  capture?: string
  enterkeyhint?: string
  spellcheck?: 'true' | 'false'
  autocapitalize?: string
}
/**
 * The tags that pages may use and what each accepts. This binds the compiler alone; `element`
 * writes whatever tag it is given.
 */
interface Tags {
  h1: Attributes
  h2: Attributes
  h3: Attributes
  h4: Attributes
  div: Attributes
  span: Attributes
  p: Attributes
  ul: Attributes
  ol: Attributes
  li: Attributes & { value?: number }
  section: Attributes
  header: Attributes
  footer: Attributes
  main: Attributes
  nav: Attributes
  aside: Attributes
  article: Attributes
  dl: Attributes
  dt: Attributes
  dd: Attributes
  strong: Attributes
  em: Attributes
  small: Attributes
  b: Attributes
  br: Attributes
  hr: Attributes
  a: Attributes & { href?: string; target?: string; rel?: string; download?: string }
  button: FieldAttributes & { type: 'button' | 'submit' | 'reset' }
  form: Attributes & { novalidate?: boolean; autocomplete?: string }
  fieldset: Attributes & { disabled?: boolean }
  legend: Attributes
  label: Attributes & { for?: string }
  input: InputAttributes
  textarea: FieldAttributes & { rows?: number }
  select: FieldAttributes & { multiple?: boolean; size?: number }
  option: Attributes & { value?: string; selected?: boolean; disabled?: boolean }
  optgroup: Attributes & { label?: Words }
  output: Attributes & { for?: string }
  progress: Attributes & { value?: number; max?: number }
  img: Attributes & { src: string; alt: Words; width?: number; height?: number; loading?: 'lazy' }
  video: Attributes & { src?: string; autoplay?: boolean; playsinline?: boolean; muted?: boolean; controls?: boolean }
  canvas: Attributes & { width?: number; height?: number }
  iframe: Attributes & { src?: string; allow?: string; sandbox?: string; title: Words }
  table: Attributes
  caption: Attributes
  thead: Attributes
  tbody: Attributes
  tfoot: Attributes
  tr: Attributes
  th: Attributes & { scope?: 'col' | 'row'; colspan?: number; rowspan?: number }
  td: Attributes & { colspan?: number; rowspan?: number }
  details: Attributes & { open?: boolean }
  summary: Attributes
  time: Attributes & { datetime?: string }
  dialog: Attributes
  template: Attributes
}

/**
 * TypeScript looks these names up to check TSX. `children` here must stay the prop that `element`
 * takes out of the props.
 */
export namespace JSX {
  export type Element = PageElement
  export type ElementType = keyof Tags | ((props: never) => Piece)
  export type IntrinsicElements = Tags
  export interface ElementChildrenAttribute {
    children: unknown
  }
}
