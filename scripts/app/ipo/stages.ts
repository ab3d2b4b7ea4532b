import { setShown } from '#core'
import { markStep } from '#morvane'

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
    for (const stage of Object.values<Stage>(this.stages)) setShown(stage.place, stage.place === place)
    setShown('ipoSteps_main_div', mark !== undefined)
    markStep('ipoSteps', mark ?? 0)
    guiutils.readjustHeight()
    window.scrollTo(0, 0)
  }
}
