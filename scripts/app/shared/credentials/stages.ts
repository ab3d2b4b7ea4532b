import { literal, setShown, setText } from '#core'
import { keepLayout, markStep } from '#morvane'
import { byId, whenGone } from '../controls/parts'

export interface Stage {
  /** A `Step`; or a `Panel`, which its sign-off opens above the step before. */
  readonly id: string
  /** Its place among the page's `Steps`, from 0. */
  readonly mark: number
  /** The literal of the phone's title bar. */
  readonly title?: string
}
interface Places {
  readonly marks: string
  readonly title?: string
}

/** The stages of a road before the sign-in, one on show at a time. */
export class Stages<Name extends string> {
  readonly #marks: HTMLElement

  /** No reload follows these pages: `wipe` runs once the page has gone, by whichever way, and forgets what it knew. */
  constructor(
    private readonly stages: Readonly<Record<Name, Stage>>,
    private readonly places: Places,
    wipe?: () => void,
  ) {
    this.#marks = byId(places.marks)
    if (wipe) whenGone(this.#marks, wipe)
  }

  get isOnShow(): boolean {
    return this.#marks.isConnected
  }

  show(name: Name): void {
    if (!this.isOnShow) return
    const { id, mark, title } = this.stages[name]
    keepLayout()
    markStep(this.places.marks, mark)
    if (lmobile && title && this.places.title) setText(this.places.title, literal(title))
    if (isPanel(id)) return
    for (const stage of Object.values<Stage>(this.stages)) if (!isPanel(stage.id)) setShown(stage.id, stage.id === id)
  }
}

const isPanel = (id: string): boolean => byId(id).classList.contains('modalscreen')
