import type { Call, Piece, Text } from '#page'
import { describedBy, type FieldProps, icon, IconButton } from '../../fragments'
import { classes } from '../../fragments/parts'
import { words as common } from '../../fragments/words'
import { Awaited } from './awaited'

const words = {
  search: { en: 'Search', hi: 'खोजें', ka: 'ಹುಡುಕಿ', ta: 'தேடு' },
  found: { en: 'Found:', hi: 'मिले:', ka: 'ಕಂಡುಬಂದವು:', ta: 'கிடைத்தவை:' },
  empty: {
    en: 'There is nothing to choose from.',
    hi: 'चुनने के लिए कुछ नहीं है।',
    ka: 'ಆಯ್ಕೆಮಾಡಲು ಏನೂ ಇಲ್ಲ.',
    ta: 'தேர்ந்தெடுக்க எதுவும் இல்லை.',
  },
}

interface PickerProps extends Pick<FieldProps, 'label' | 'labelId' | 'hint' | 'hidden'> {
  /** Of the caption, which shows what is chosen and is empty until then. */
  id: string
  /** Of the button around the caption, which takes the mark of a refusal. Without it: `<id>_opener`. */
  openerId?: string
  openerClass?: string
  /** A LIST container of the screen's data, with `paginationstyle: 'NONE'`. */
  container: string
  /** The bound field that a row shows, `Details__BankName`, and one for a second line. The filter reads both. */
  text: string
  note?: string
  /** The second line of the chosen row stays, below the field. */
  keepsNote?: boolean
  /** For a few rows, which need no filter. */
  short?: boolean
  disabled?: boolean
  /** Stands in the button until something is chosen. */
  prompt?: Text
  /** What is said when nothing was chosen ("Choose the bank."), and when there is nothing to choose. */
  missing: Text
  empty?: Text
  /** Answered with `picker.open()`. */
  open: Call
  /** Runs at the chosen row. Answered with `picker.take(row)`, unless the screen refuses that choice. */
  choose: Call
  retry?: Call
}
/**
 * One of the bank's records (a bank, a branch, a biller, an account), found by typing.
 * Its script: `new Picker(id)`.
 */
export const Picker = ({
  id,
  openerId = `${id}_opener`,
  openerClass,
  label,
  labelId = `${id}_lbl`,
  hint,
  hidden,
  disabled,
  prompt = common.pleaseSelect,
  missing,
  keepsNote,
  open,
  ...list
}: PickerProps): Piece => (
  <div id={`${id}_ctrl_grp_div`} class={classes('field picker', hidden && 'dispnone')} data-container={list.container}>
    <span id={labelId} class="label">
      {label}
    </span>
    <button
      type="button"
      id={openerId}
      class={classes('input picker-opener', openerClass)}
      role="combobox"
      aria-haspopup="dialog"
      aria-expanded="false"
      aria-controls={`${id}_window`}
      aria-labelledby={labelId}
      {...describedBy({ id: openerId, hint, note: keepsNote })}
      disabled={disabled}
      data-on-click={open}
    >
      <span id={id} />
      <span class="picker-prompt">{prompt}</span>
      {icon('down', 'small')}
    </button>
    {keepsNote && <p id={`${openerId}_note`} class="hint picker-note" />}
    {hint && (
      <p id={`${openerId}_hint`} class="hint">
        {hint}
      </p>
    )}
    <p id={`${openerId}_error`} class="field-error" role="alert" data-missing={missing} />
    <Choices id={id} label={label} {...list} />
  </div>
)

const Choices = ({
  id,
  label,
  container,
  text,
  note,
  short,
  empty = words.empty,
  choose,
  retry,
}: Omit<PickerProps, 'open' | 'missing' | 'keepsNote'>): Piece => (
  <dialog id={`${id}_window`} class={classes('picker-window', short && 'short')} aria-label={label}>
    <div class="picker-head">
      <h2>{label}</h2>
      <IconButton icon="close" label={common.close} />
    </div>
    {!short && (
      <div class="control">
        <span class="lead">{icon('search', 'small')}</span>
        <input
          type="text"
          id={`${id}_filter`}
          role="combobox"
          aria-expanded="true"
          aria-autocomplete="list"
          aria-controls={`fgp_${container}_ul`}
          aria-label={words.search}
          placeholder={words.search}
          inputmode="search"
          autocomplete="off"
          spellcheck="false"
        />
      </div>
    )}
    <Awaited id={`${id}_choices`} empty={empty} retry={retry}>
      <div id={`fgp_${container}_main`}>
        <div id={`${container}_list_div`}>
          <ul id={`fgp_${container}_ul`} role="listbox" aria-label={label} tabindex={0}>
            <li
              id={`fgp_${container}_row_0`}
              class="viewhidden"
              rowno={0}
              role="option"
              aria-selected="false"
              data-on-click={choose}
            >
              <span class="row-main">
                <span id={`${text}_0`} data-text="" />
                {note && <span id={`${note}_0`} class="row-note" />}
              </span>
              {icon('check', 'small')}
            </li>
          </ul>
        </div>
      </div>
      <div role="status">
        <p class="picker-none dispnone">{common.noMatch}</p>
        <p class="for-readers">
          {words.found} <span class="picker-count" />
        </p>
      </div>
    </Awaited>
  </dialog>
)
