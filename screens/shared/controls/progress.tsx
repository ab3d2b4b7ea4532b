import type { Piece, Text } from '#page'
import { type Standing, stateOfStep, type StepState } from '../../../scripts/app/shared/controls/standing'
import { icon, type IconName } from '../../fragments'

const states: Record<StepState, { readonly icon?: IconName; readonly name: Text }> = {
  done: { icon: 'check', name: { en: 'Done', hi: 'पूरा हुआ', ka: 'ಮುಗಿದಿದೆ', ta: 'முடிந்தது' } },
  running: { name: { en: 'In progress', hi: 'प्रक्रिया में', ka: 'ಪ್ರಕ್ರಿಯೆಯಲ್ಲಿದೆ', ta: 'செயலாக்கத்தில்' } },
  held: { icon: 'pending', name: { en: 'On hold', hi: 'रुका हुआ', ka: 'ತಡೆಹಿಡಿಯಲಾಗಿದೆ', ta: 'நிறுத்திவைக்கப்பட்டது' } },
  refused: { icon: 'close', name: { en: 'Not completed', hi: 'पूरा नहीं हुआ', ka: 'ಪೂರ್ಣಗೊಂಡಿಲ್ಲ', ta: 'நிறைவடையவில்லை' } },
  ahead: { name: { en: 'Not started', hi: 'शुरू नहीं हुआ', ka: 'ಆರಂಭವಾಗಿಲ್ಲ', ta: 'தொடங்கவில்லை' } },
}

interface ProgressProps {
  /** In a row of records it ends in `_0`. */
  id: string
  label: Text
  steps: readonly Text[]
  /** Where it stands from the start; mostly that comes later. */
  standing?: Standing
}
/** How far the bank has come with a request or a delivery. Its script: `showProgress(id, standing, notes)`. */
export const Progress = ({ id, label, steps, standing = { at: 0, state: 'ahead' } }: ProgressProps): Piece => (
  <ol id={id} class="progress-steps" aria-label={label}>
    {steps.map((name, step) => (
      <li data-state={stateOfStep(step, standing)} aria-current={step === standing.at && 'step'}>
        <span class="progress-name">{name}</span>
        {Object.entries(states).map(([state, { icon: picture, name: said }]) => (
          <span class="progress-state" data-of={state}>
            <span class="progress-mark">{picture && icon(picture)}</span>
            <span>{said}</span>
          </span>
        ))}
        <span class="row-note" />
      </li>
    ))}
  </ol>
)
