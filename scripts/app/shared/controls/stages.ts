import { literal, setShown, setText } from '#core'
import { markStep, whenBuilt } from '#morvane'

/** What stands under another id in each layout. */
type Place = string | { readonly web: string; readonly phone: string }

/** One step of a page. */
export interface Stage {
  /** Its `Step`. A sign-off may have none, or a panel: it opens beside or above the step before, which stays. */
  readonly place?: Place | undefined
  /** Which of the marks above the page it stands at, from 0. Without one the customer has arrived: they are hidden. */
  readonly mark?: number | undefined
  /** The literal of the phone's title. */
  readonly title?: string | undefined
  /** The buttons of the step before, which are gone meanwhile. */
  readonly replaces?: Place | undefined
}

/** The steps of a page, of which one is on show, from its top. */
export class Stages<Name extends string> {
  current: Name | undefined
  #place: string | undefined

  /** `marks` is the id of the page's `Steps`. */
  constructor(
    private readonly stages: Readonly<Record<Name, Stage>>,
    private readonly marks = '',
    private readonly titleBar = 'HeaderValue',
  ) {}

  show(name: Name, title = this.stages[name].title): void {
    const stage: Stage = this.stages[name]
    this.current = name
    this.#mark(stage.mark)
    if (lmobile && title) setText(this.titleBar, literal(title))
    for (const row of this.#all('replaces')) setShown(row, row !== idOf(stage.replaces))
    const place = idOf(stage.place)
    if (!place || isPanel(place)) return
    // Who comes back from a sign-off finds the step as they left it.
    showOnly(this.#all('place'), place, place !== this.#place)
    this.#place = place
  }

  /** A page without the first step has no mark for it. */
  #mark(at: number | undefined): void {
    setShown(this.marks, at !== undefined)
    if (at === undefined) return
    const first = idOf(Object.values<Stage>(this.stages).find(({ mark }) => mark === 0)?.place)
    const isLacking = first && !document.getElementById(first)
    markStep(this.marks, isLacking ? at - 1 : at)
  }

  #all(part: 'place' | 'replaces'): readonly string[] {
    return Object.values<Stage>(this.stages).flatMap((stage) => idOf(stage[part]) ?? [])
  }
}

const idOf = (place: Place | undefined): string | undefined =>
  typeof place === 'object' ? place[lmobile ? 'phone' : 'web'] : place
const isPanel = (id: string): boolean => document.getElementById(id)?.classList.contains('modalscreen') === true

/** Shows one of a page's steps in place of the others, a new one from its top. Both are given by their ids. */
export function showOnly(steps: readonly string[], shown: string, isNew = true): void {
  for (const step of steps) if (!isPanel(step)) setShown(step, step === shown)
  guiutils.readjustHeight()
  if (isNew) whenBuilt(() => window.scrollTo(0, 0))
}
