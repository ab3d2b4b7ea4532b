import { byId, partOf } from './parts'
import { type Standing, stateOfStep } from './standing'

/** Moves a `Progress` to where the request stands. The notes, one a step, are the bank's dates and remarks. */
export function showProgress(id: string, standing: Standing, notes: readonly (string | undefined)[] = []): void {
  for (const [step, item] of [...byId(id).children].entries()) {
    item.setAttribute('data-state', stateOfStep(step, standing))
    item.setAttribute('aria-current', step === standing.at ? 'step' : 'false')
    partOf(item, '.row-note').textContent = notes[step] ?? ''
  }
}
