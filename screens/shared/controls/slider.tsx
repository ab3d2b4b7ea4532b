import { type Call, type Piece, same } from '#page'
import { describedBy, type FieldProps, rupees } from '../../fragments'
import { classes } from '../../fragments/parts'

/** "<#>" is the place of the amount. */
const moved = {
  en: 'Set to <#>, the nearest amount that is possible.',
  hi: 'निकटतम संभव राशि, <#>, रखी गई है।',
  ka: 'ಸಾಧ್ಯವಿರುವ ಹತ್ತಿರದ ಮೊತ್ತ <#>ಕ್ಕೆ ಹೊಂದಿಸಲಾಗಿದೆ.',
  ta: 'சாத்தியமான அருகிலுள்ள தொகையான <#> அமைக்கப்பட்டது.',
}

interface SliderProps extends Pick<FieldProps, 'label' | 'hint' | 'hidden'> {
  /** Of the slider, of its field, and of the two amounts at its ends. */
  id: string
  fieldId: string
  minId?: string
  maxId?: string
  /** Run once slider and field agree again: after a move, and after a typed amount. */
  slid?: Call
  typed?: Call
}
/** Whole rupees, to slide or to type. It is disabled until its script, `new Slider(id)`, gives it a scale. */
export const Slider = ({
  id,
  fieldId,
  minId = `${id}_min`,
  maxId = `${id}_max`,
  label,
  hint,
  hidden,
  slid,
  typed,
}: SliderProps): Piece => (
  <div id={`${id}_ctrl_grp_div`} class={classes('field amount-slider', hidden && 'dispnone')}>
    <div class="slider-head">
      <label id={`${fieldId}_lbl`} for={fieldId}>
        {label}
      </label>
      <div class="control">
        <span class="lead" aria-hidden="true">
          {same('₹')}
        </span>
        <input
          type="text"
          id={fieldId}
          inputmode="decimal"
          autocomplete="off"
          data-reads="amount"
          disabled
          {...describedBy({ id: fieldId, hint })}
          data-on-change={typed}
        />
      </div>
    </div>
    <input
      type="range"
      id={id}
      min={0}
      max={1}
      value={0}
      disabled
      aria-labelledby={`${fieldId}_lbl`}
      data-on-input={slid}
    />
    <div class="slider-ends">
      <span>{rupees(minId)}</span>
      <span>{rupees(maxId)}</span>
    </div>
    {hint && (
      <p id={`${fieldId}_hint`} class="hint">
        {hint}
      </p>
    )}
    <p class="slider-moved" role="status" />
    <p id={`${fieldId}_error`} class="field-error" role="alert" />
    <span hidden data-says="moved">
      {moved}
    </span>
  </div>
)
