export type StepState = 'done' | 'running' | 'held' | 'refused' | 'ahead'

/** The step that a request has reached, counted from 0, and how it fares there. */
export interface Standing {
  readonly at: number
  readonly state: StepState
}

export const stateOfStep = (step: number, { at, state }: Standing): StepState =>
  step < at ? 'done' : step === at ? state : 'ahead'
