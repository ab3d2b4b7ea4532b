import type { Piece, Text } from '#page'
import { describedBy, errorLine, type FieldProps, labelOf } from './field'
import { classes, type Events } from './parts'
import { words } from './words'

interface Choice {
  readonly value: string
  readonly text: Text
  readonly note?: Text
  /** Where scripts know it by another id. */
  readonly id?: string
}

/** A statement to tick. Its value is "y" or "n". */
interface CheckBoxProps extends Events {
  id: string
  label: Piece
  checked?: boolean
  disabled?: boolean
  hidden?: boolean
}
export const Tick = ({ id, label, ...input }: Omit<CheckBoxProps, 'hidden'>): Piece => (
  <label class="choice">
    <input
      type="CHECKBOX"
      id={id}
      value=""
      checkedval="y"
      uncheckedval="n"
      indeterminateval="i"
      {...describedBy({ id })}
      {...input}
    />
    <span id={`${id}_lbl`}>{label}</span>
  </label>
)
/** The same with its own line for what is wrong. */
export const CheckBox = ({ id, label, hidden, ...input }: CheckBoxProps): Piece => (
  <div id={`${id}_ctrl_grp_div`} class={classes('tostyle', hidden && 'dispnone')}>
    <Tick id={id} label={label} {...input} />
    {errorLine({ id })}
  </div>
)

/** One of a few. `tiles` puts short choices side by side. Option n has the id `<id>_option_<value>`. */
interface RadioGroupProps extends FieldProps, Events {
  /** `events`: where an option has a handler of its own. */
  options: readonly (Choice & { events?: Events })[]
  value?: string
  tiles?: boolean
}
export const RadioGroup = ({
  id,
  label,
  hint,
  hidden,
  options,
  value,
  tiles,
  optional,
  error,
  missing = words.chooseOne,
  ...events
}: RadioGroupProps): Piece => (
  <div id={`${id}_ctrl_grp_div`} class={classes('field tostyle', hidden && 'dispnone')}>
    <span id={`${id}_lbl`} class="label">
      {labelOf({ label, optional })}
    </span>
    {hint && (
      <p id={`${id}_hint`} class="hint">
        {hint}
      </p>
    )}
    <div
      id={id}
      mrvtype="radiogroup"
      aria-describedby={`${id}_error`}
      role="radiogroup"
      aria-labelledby={`${id}_lbl`}
      class={classes('choices', tiles && 'tiles')}
    >
      {options.map((option) => (
        <label class="choice">
          <input
            type="radio"
            id={option.id ?? `${id}_option_${option.value}`}
            name={id}
            value={option.value}
            checked={option.value === value}
            {...events}
            {...option.events}
          />
          <span>
            {option.text}
            {option.note && <small>{option.note}</small>}
          </span>
        </label>
      ))}
    </div>
    {errorLine({ id, error, missing })}
  </div>
)

/** On or off, at work as soon as it is moved. Two radio fields, `<id>0` (on) and `<id>1` (off). */
interface SwitchProps extends Events {
  id: string
  label: Text
  note?: Text
  on?: string
  off?: string
  checked?: boolean
}
export const Switch = ({ id, label, note, on = 'y', off = 'n', checked = false, ...events }: SwitchProps): Piece => (
  <div id={`${id}_ctrl_grp_div`} class="switch">
    <span>
      <span id={`${id}_lbl`}>{label}</span>
      {note && <span class="row-note">{note}</span>}
    </span>
    <span class="switch-control" role="radiogroup" aria-labelledby={`${id}_lbl`}>
      <div id={id} mrvtype="toggleswitch">
        <input type="radio" id={`${id}0`} name={id} value={on} checked={checked} aria-label={words.on} {...events} />
        <input type="radio" id={`${id}1`} name={id} value={off} checked={!checked} aria-label={words.off} {...events} />
        <span class="switch-track" />
      </div>
    </span>
  </div>
)
