import { Entries } from '../shared/controls/kit'
import type { ScheduledLine } from './lines'

/** Scheduled transfers, each in the colour of what became of it. */
export class ScheduledList {
  readonly #entries = new Entries<ScheduledLine>('htmlinjectionlist')

  show(lines: readonly ScheduledLine[]): void {
    this.#entries.show(lines, (row, { state }) => (row.dataset.state = state))
  }
}
