import type { Call, Piece, Text } from '#page'
import { icon, type IconName } from './icon'
import { classes, each, type Events } from './parts'
import { words } from './words'

/**
 * A panel over the page. `toggleModal('<name>_main_div')` and, in scripts, `openPanel` and `closePanel` show and hide
 * it. Sign-off panels of the phone take the class `otp-modal`.
 */
interface PanelProps {
  name: string
  title: Piece
  titleId?: string
  class?: string
  wide?: boolean
  /** Runs when the customer closes it. */
  close?: Call
  /** Where scripts know the cross by a class. */
  closeClass?: string
  /** A tap beside it hides the keyboard and ends nothing: too much would be lost. */
  staysOpen?: boolean
  /** A menu: it closes for whatever is chosen in it. */
  ofEntries?: boolean
  children: Piece
}
export const Panel = ({
  name,
  title,
  titleId,
  class: more,
  wide,
  close,
  closeClass,
  staysOpen,
  ofEntries,
  children,
}: PanelProps): Piece => (
  <div
    id={`${name}_main_div`}
    class={classes('modalscreen', wide && 'wide', staysOpen && 'stays-open', ofEntries && 'of-entries', more)}
  >
    <div class="column">
      <div id={`${name}_window`} class="modalwindow">
        <a
          class={classes('modaltoggle', closeClass)}
          role="button"
          tabindex={0}
          aria-label={words.close}
          data-on-click={close}
        >
          {icon('close')}
        </a>
        <div class="dialogqelt">
          <h2 id={titleId}>{title}</h2>
          {children}
        </div>
      </div>
    </div>
  </div>
)

/** A box that folds. In an `Accordion` it starts closed, elsewhere open; `open` says otherwise. */
interface BoxProps {
  title: Piece
  id?: string
  open?: boolean
  children: Piece
}
export const Box = ({ title, id, open = true, children }: BoxProps): Piece => (
  <div id={id} class="cbox">
    <div class="cbox-title">
      <h2>{title}</h2>
      <div class="tools">
        <a class={open ? 'collapse' : 'expand'} role="button" tabindex={0} aria-label={words.show}>
          {icon('down', 'small')}
        </a>
      </div>
    </div>
    <div class={classes('cbox-body', open && 'expandview')}>{children}</div>
  </div>
)
export const Accordion = ({ id, parts }: { id?: string; parts: readonly BoxProps[] }): Piece => (
  <div id={id} class="accordion">
    {parts.map((part) => (
      <Box open={false} {...part} />
    ))}
  </div>
)

/** Panes behind tabs, the first one open. */
interface TabsProps {
  id?: string
  tabs: readonly {
    readonly title: Piece
    readonly id?: string
    readonly paneId?: string
    readonly pane: Piece
    readonly opened?: Call
  }[]
}
export const Tabs = ({ id, tabs }: TabsProps): Piece => (
  <div id={id} class="tabsection">
    <ul class="tabs">
      {tabs.map((tab, at) => (
        <li id={tab.id} class={at ? undefined : 'current'} data-on-click={tab.opened}>
          {tab.title}
        </li>
      ))}
    </ul>
    {tabs.map((tab) => (
      <div id={tab.paneId} class="tabcontent">
        {tab.pane}
      </div>
    ))}
  </div>
)

/** Places of the app at the phone's lower edge. `name` is a class that scripts look for. */
export interface Place extends Events {
  icon: IconName
  label: Text
  id?: string
  name?: string
  current?: boolean
}
export const BottomBar = ({ places }: { places: readonly Place[] }): Piece => (
  <footer id="footer" class="footer">
    <nav aria-label={words.mainMenu}>
      <ul class="bottombar">
        {places.map(({ icon: picture, label, name, current, ...events }) => (
          <li class={classes(name, current && 'active')}>
            <button type="button" aria-current={current && 'page'} {...events}>
              {icon(picture)}
              <span>{label}</span>
            </button>
          </li>
        ))}
      </ul>
    </nav>
  </footer>
)

/** The web's menu beside the page. An entry with `entries` opens them below itself. */
interface MenuEntry extends Events {
  label: Text
  icon?: IconName
  id?: string
  hidden?: boolean
  entries?: readonly MenuEntry[]
}
export const SideMenu = ({ entries, children }: { entries: readonly MenuEntry[]; children?: Piece }): Piece => (
  <nav id="sidebar" class="page-sidebar" aria-label={words.mainMenu}>
    {children}
    <ul>{each(entries.map(menuEntry))}</ul>
  </nav>
)
const menuEntry = ({ label, icon: picture, id, hidden, entries, ...events }: MenuEntry): Piece => (
  <li id={id} class={classes(entries && 'has-sub', hidden && 'dispnone') || undefined}>
    <a role="button" tabindex={0} {...events}>
      {picture && icon(picture)}
      <span>{label}</span>
      {entries && <span class="arrow">{icon('forward', 'small')}</span>}
    </a>
    {entries && <ul class="sub">{entries.map(menuEntry)}</ul>}
  </li>
)
