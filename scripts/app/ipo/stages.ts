import { setShown } from '#core'
import { markStep } from '#morvane'
import { showOnly } from '../shared/controls/kit'

interface Stage {
  readonly place: string
  /** Which of the marks above the page is its own. Without one they are not shown. */
  readonly mark?: number
}

/** The steps of a page, of which one is on show. */
export class Stages<Name extends string> {
  constructor(
    private readonly stages: Readonly<Record<Name, Stage>>,
    public current: NoInfer<Name>,
  ) {}

  show(name: Name): void {
    const { place, mark } = this.stages[name]
    this.current = name
    setShown('ipoSteps_main_div', mark !== undefined)
    markStep('ipoSteps', mark ?? 0)
    showOnly(
      Object.values<Stage>(this.stages).map((stage) => stage.place),
      place,
    )
  }
}
