/*
 * Supplies the fields for a payee's account number, name, mobile, email and account type. The text
 * fields set their own captions and input masks and spread the caller's props last, so a page adds
 * its id and its blur or change handlers; `NameField` takes just an id. `AccountType` is a picker
 * that works only together with `accountTypeData`, which describes its list.
 */
import { type Call, calls, onPage, type Piece, textFields } from '#page'
import { MobileField, TextField } from '../../fragments'
import { words } from '../../fragments/words'
import { Picker } from '../controls'
import { payeeTexts as texts } from './texts'

/** The fields in which a payee is typed, to be registered or paid at once. */
const on = calls<{
  /**
   * `characters` is written like the inside of a regex character class, without brackets: `!-~`
   * spans the printable ASCII signs except the blank.
   */
  regexMask: (field: HTMLInputElement, characters: string) => void
  benNameOnChange: (field: HTMLInputElement) => void
}>()
/**
 * `spellcheck` is the word 'false' because HTML reads this attribute by its value, not by its mere
 * presence.
 */
export const plain = { autocomplete: 'off', spellcheck: 'false' } as const

interface CheckedField {
  id: string
  'data-on-blur'?: Call
  'data-on-change'?: Call
}
/** The blanks and hyphens between its groups go. Any other sign may mean something: it is refused, never dropped. */
export const AccountField = ({ again, ...field }: CheckedField & { again?: boolean }): Piece => (
  <TextField
    label={again ? texts.again : texts.account}
    missing={again ? texts.againMissing : texts.accountMissing}
    class="figures"
    data-reads="code"
    data-on-input={on((app, self) => app.regexMask(self, '!-~'))}
    {...plain}
    {...field}
  />
)

/**
 * The blank at the end of the mask belongs to it: without it, first and last names could not be
 * separated.
 */
export const NameField = ({ id }: { id: string }): Piece => (
  <TextField
    id={id}
    label={words.name}
    hint={texts.nameHint}
    missing={texts.nameMissing}
    maxlength={50}
    data-on-input={on((app, self) => app.regexMask(self, 'A-Za-z0-9 '))}
    data-on-change={on((app, self) => app.benNameOnChange(self))}
    {...plain}
  />
)

export const PayeeMobile = (field: CheckedField): Piece => (
  <MobileField hint={texts.mobileHint} anyCountry optional {...field} />
)

export const EmailField = (field: CheckedField): Piece => (
  <TextField label={words.email} optional inputmode="email" {...plain} {...field} />
)

/** The page's data takes in `accountTypeData`. */
export const AccountType = ({ id }: { id: string }): Piece => (
  <Picker
    id={id}
    openerId="BenDropInput_ul"
    container="AccPopList"
    text="AccType__type"
    short
    label={texts.accountType}
    missing={words.chooseOne}
    open={onPage((page) => page.DropAccClick())}
    choose={onPage((page, self) => page.AccTypeClick(self))}
  />
)
/**
 * The names are tied to the picker above: `AccPopList` is its `container`, and `AccType__type` is
 * the node, two underscores and the field. Rename them together.
 */
export const accountTypeData = {
  nodes: { AccType: { list: true, interface: 'BenfAccType', fields: textFields('type') } },
  containers: { AccPopList: { type: 'LIST', nodes: ['AccType'], paginationstyle: 'NONE' } },
} as const
