import { calls, type Piece, same, type Text } from '#page'
import type { JSX } from '#page/jsx-runtime'
import { IconButton } from './button'
import { classes, type Events } from './parts'
import { words } from './words'

const on = calls<MorvaneApp>()
const widgets = calls<GuiUtils>('guiutils')
type Input = Omit<JSX.IntrinsicElements['input'], 'id' | 'children' | 'type'>

/** What every field has. Say what is wrong in `<id>_error`: `showFieldError(id, text)` does it and marks the field. */
export interface FieldProps {
  id: string
  label: Text
  hint?: Text
  /** What is wrong from the start; mostly it comes later. */
  error?: Text
  /** What stands below it when it was left empty, where "Please fill this in" says too little. */
  missing?: Text
  /** Where scripts know the label by another id than `<id>_lbl`. */
  labelId?: string
  /** Says so beside the label; fields without it are needed. */
  optional?: boolean
  hidden?: boolean
}
interface FrameProps extends FieldProps {
  /** Of the group; the class of a ready-made field is that of its control, where scripts look for it. */
  class?: string
  children: Piece
}
/** Label, hint and refusal around a control of your own; spread `describedBy(…)` on that control. */
export const Field = ({ class: more, children, ...field }: FrameProps): Piece => (
  <div id={`${field.id}_ctrl_grp_div`} class={classes('field tostyle', more, field.hidden && 'dispnone')}>
    <label id={field.labelId ?? `${field.id}_lbl`} for={field.id}>
      {labelOf(field)}
    </label>
    {children}
    {field.hint && (
      <p id={`${field.id}_hint`} class="hint">
        {field.hint}
      </p>
    )}
    {errorLine(field)}
  </div>
)
export const labelOf = ({ label, optional }: Pick<FieldProps, 'label' | 'optional'>): Piece => (
  <>
    {label}
    {optional && (
      <span class="optional">
        {same(' · ')}
        {words.optional}
      </span>
    )}
  </>
)
export const errorLine = ({ id, error, missing }: Pick<FieldProps, 'id' | 'error' | 'missing'>): Piece => (
  <p id={`${id}_error`} class="field-error" role="alert" data-missing={missing}>
    {error}
  </p>
)
/** What is the frame's, and what is left for the control. */
function parted<Props extends FieldProps>(props: Props): [FieldProps, Omit<Props, keyof FieldProps>] {
  const { id, label, labelId, hint, error, missing, optional, hidden, ...control } = props
  return [{ id, label, labelId, hint, error, missing, optional, hidden }, control]
}
export const describedBy = ({
  id,
  hint,
  note,
}: Pick<FieldProps, 'id' | 'hint'> & { note?: boolean }): { 'aria-describedby': string } => ({
  'aria-describedby': `${note ? `${id}_note ` : ''}${hint ? `${id}_hint ` : ''}${id}_error`,
})

/**
 * Whoever goes beyond it reads so at the field, and the form does not go on. The browser would cut without a word: it
 * still does so with passwords, also those of one time.
 */
const limit = (most: number | undefined, isSecret: boolean): Pick<Input, 'maxlength' | `data-${string}`> =>
  isSecret ? { maxlength: most } : { 'data-most': most }

/** A line of text. `lead` stands before the entry (a sign), `end` is an `IconButton` in the field's right edge. */
interface TextFieldProps extends FieldProps, Input {
  type?: 'text' | 'password' | 'tel' | 'email' | 'search'
  lead?: Piece
  end?: Piece
  look?: string
  'data-reads'?: DOMStringMap['reads']
}
export function TextField({ look, type = 'text', lead, end, maxlength, ...props }: TextFieldProps): Piece {
  const [field, input] = parted(props)
  return (
    <Field {...field} class={look}>
      <div class={classes('control', end !== undefined && 'with-end')}>
        {lead && (
          <span class="lead" aria-hidden="true">
            {lead}
          </span>
        )}
        <input
          type={type}
          id={field.id}
          aria-invalid={field.error && true}
          {...describedBy(field)}
          {...limit(maxlength, type === 'password' || input.autocomplete === 'one-time-code')}
          {...input}
        />
        {end}
      </div>
    </Field>
  )
}

/**
 * A mobile number behind its country's code. It takes what people type, however they group it; `typedIn` reads it.
 * `anyCountry`: the code can be typed over.
 */
type MobileFieldProps = Omit<TextFieldProps, 'label' | 'type'> & { label?: Text; anyCountry?: boolean }
export const MobileField = ({ anyCountry, ...props }: MobileFieldProps): Piece => (
  <TextField
    type="tel"
    label={words.mobile}
    value="91"
    autocomplete="off"
    data-reads={anyCountry ? 'any mobile' : 'mobile'}
    {...props}
  />
)

/** Several lines in the customer's own words. */
export const TextArea = ({ maxlength, ...field }: FieldProps & { maxlength: number }): Piece => (
  <Field {...field}>
    <div class="control">
      <textarea id={field.id} rows={4} data-most={maxlength} {...describedBy(field)} />
    </div>
  </Field>
)

/** Of every field for rupees: it takes an amount as people write it, and groups its digits once it is left. */
export const amountEntry = {
  class: 'tamount',
  inputmode: 'decimal',
  autocomplete: 'off',
  'data-reads': 'amount',
  'data-on-input': on((app, self, event) => app.AmountValidation(self, event)),
  'data-on-focus': on((app, self) => app.onFocusUnformatNo(self)),
  'data-on-blur': on((app, self) => app.formatNumberamount(self)),
} as const

/** An amount of rupees, the largest thing of its form. */
type AmountFieldProps = FieldProps & Input
export const AmountField = (props: AmountFieldProps): Piece => (
  <TextField
    {...amountEntry}
    lead={same('₹')}
    missing={words.enterAmount}
    {...props}
    look="amount-field"
    class={classes(amountEntry.class, props.class)}
  />
)

/**
 * A date: typed in any usual way, or chosen in the calendar. Both take the days that `initCalendar` names, or for a
 * `birthday` those of a lifetime; a form with another day does not go on.
 */
type DateFieldProps = FieldProps & Input & { birthday?: boolean }
export const DateField = ({ birthday, ...props }: DateFieldProps): Piece => (
  <TextField
    autocomplete="off"
    data-reads="day"
    data-birthday={birthday}
    placeholder={same(birthday ? '05-Mar-1990' : 'dd-mmm-yyyy')}
    missing={words.enterDate}
    {...props}
    end={
      <IconButton
        id={`${props.id}_btn`}
        icon="calendar"
        label={words.openCalendar}
        data-on-click={widgets((guiutils) => guiutils.showCalendar(props.id))}
      />
    }
  />
)

/** One of a list. The first line is the placeholder; options may also come later, from a script. */
interface DropListProps extends FieldProps, Events {
  placeholder?: Text
  options?: readonly { readonly value: string; readonly text: Text }[]
  disabled?: boolean
  class?: string
}
export function DropList({ placeholder = words.pleaseSelect, options = [], ...props }: DropListProps): Piece {
  const [field, select] = parted({ missing: words.chooseOne, ...props })
  return (
    <Field {...field}>
      <div class="control">
        <select id={field.id} {...describedBy(field)} {...select}>
          <option value="select">{placeholder}</option>
          {options.map(({ value, text }) => (
            <option value={value}>{text}</option>
          ))}
        </select>
      </div>
    </Field>
  )
}
