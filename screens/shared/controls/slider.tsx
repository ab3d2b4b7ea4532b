import { type Call, type Piece, same } from '#page'
import { describedBy, type FieldProps, rupees } from '../../fragments'
import { classes } from '../../fragments/parts'

/** "<#>" is the place of the amount. */
const moved = {
  en: 'The amount you typed is not possible. It is now <#>.',
  hi: 'आपकी दर्ज की गई राशि संभव नहीं है। अब यह <#> है।',
  ka: 'ನೀವು ನಮೂದಿಸಿದ ಮೊತ್ತ ಸಾಧ್ಯವಿಲ್ಲ. ಈಗ ಅದು <#> ಆಗಿದೆ.',
  ta: 'நீங்கள் உள்ளிட்ட தொகை சாத்தியமில்லை. இப்போது அது <#>.',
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
