import { type Call, Markup, type Piece, same, type Text } from '#page'
import { IconButton } from './button'
import { classes, each } from './parts'
import { words } from './words'

/** The top of a page. `back` shows the arrow; `actions` are at most two `IconButton`s. */
interface TitleBarProps {
  title: Text
  id?: string
  back?: Call
  actions?: Piece
}
export const TitleBar = ({ title, id, back, actions }: TitleBarProps): Piece => (
  <header id="header" class="header titlebar titled">
    {back && <IconButton icon="back" label={words.back} data-on-click={back} />}
    <h1 id={id}>{title}</h1>
    {actions}
  </header>
)

/** The top of a page before signing in: the bank's name, and what stands at its right. */
export const BrandBar = ({ back, children }: { back?: Call; children?: Piece }): Piece => (
  <header id="header" class="header titlebar">
    {back && <IconButton icon="back" label={words.back} data-on-click={back} />}
    <Brand />
    {children}
  </header>
)
export const Brand = (): Piece => (
  <span class="brandmark" translate="no">
    {mark}
    {same('halvern')}
  </span>
)
const mark = new Markup(
  '<svg width="28" height="28" viewBox="0 0 28 28" aria-hidden="true"><path fill="currentColor" d="M3 3h6v8.5c1.5-1.7 3.6-2.5 6-2.5 5.5 0 10 3.8 10 10v6h-6v-6c0-2.7-1.9-4.5-4.8-4.5-3 0-5.2 2-5.2 5V25H3z"/><circle cx="21" cy="5.5" r="2.5" fill="#e08a4f"/></svg>',
)

/** What stands between header and footer. `narrow` is for a single short form, such as signing in. */
interface PageBodyProps {
  narrow?: boolean
  children: Piece
}
export const PageBody = ({ narrow, children }: PageBodyProps): Piece => (
  <div id="page-body" class="page-body">
    <div id="body_wrapper_div" class={classes('wrapper', narrow && 'narrow')}>
      {children}
    </div>
  </div>
)

/**
 * One step of a page (entry, confirmation, result), shown and hidden as a whole. Id: `<name>_main_div`. When it
 * appears, the focus goes to its heading.
 */
interface StepProps {
  id?: string
  hidden?: boolean
  children: Piece
}
export const Step = ({ id, hidden, children }: StepProps): Piece => (
  <section id={id} class={classes('step', hidden && 'dispnone')}>
    {children}
  </section>
)

/**
 * On the web the other children stand beside the first one and stay in view; on the phone they follow it. `even` gives
 * both sides the same width: a summary and its sign-off.
 */
export const Beside = ({ even, children }: { even?: boolean; children: Piece }): Piece => {
  const [main, ...aside] = each(children)
  return (
    <div class={classes('beside', even && 'even')}>
      <div class="step">{main}</div>
      <div class="aside step">{aside}</div>
    </div>
  )
}
