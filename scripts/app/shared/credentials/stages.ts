import { keepLayout } from '#morvane'
import { byId, whenGone } from '../controls/parts'
import { yesOrNo } from '../controls/yes-or-no'
import { type Stage, Stages } from '../controls/stages'

/** The stages of a road before the sign-in. No reload follows these pages, so they forget by themselves. */
export class RoadStages<Name extends string> extends Stages<Name> {
  readonly #marks: HTMLElement

  /** `wipe` runs once the page has gone, by whichever way. */
  constructor(stages: Readonly<Record<Name, Stage>>, marks: string, title: string | undefined, wipe: () => void) {
    super(stages, marks, title)
    this.#marks = byId(marks)
    whenGone(this.#marks, wipe)
  }

  get isOnShow(): boolean {
    return this.#marks.isConnected
  }

  override show(name: Name): void {
    if (!this.isOnShow) return
    keepLayout()
    super.show(name)
  }
}

/** An OTP is spent only once: who leaves behind it begins anew, and is asked first. */
export async function leaveUnfinished(leave: () => void): Promise<void> {
  if (await yesOrNo('LEAVE_UNFINISHED')) leave()
}
