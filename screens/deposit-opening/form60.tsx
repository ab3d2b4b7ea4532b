/*
 * Provides the declaration form that goes with opening a deposit, and the notice that leads to it.
 * The notice starts hidden and its button calls `showForm60`; the panel then shows facts already
 * known in a folded box, above the fields still to be filled. Accepting calls `validations`, and
 * closing calls `closeForm60`.
 */
import { type Piece, same, type Text } from '#page'
import { amountEntry, Box, Button, DateField, Notice, Panel, Summary, TextField } from '../fragments'
import { words } from '../fragments/words'
import { texts as person } from '../shared/nominee/texts'
import { on } from './calls'
import { form60Texts as texts, texts as deposit } from './texts'

export const form60Link = (): Piece => (
  <Notice id="form60Link" hidden>
    <p>{texts.about}</p>
    <Button look="quiet" small label={texts.open} data-on-click={on((app) => app.showForm60())} />
  </Notice>
)

/**
 * Each entry is an id, a label and, for some, a fixed text. With a third part the span is drawn
 * filled, so `personInvolved` shows 1; without it the span stays empty until something fills it by
 * id. The `!` after the address lines only quiets the type checker: if `person.lines` had fewer
 * than three entries, a label would be undefined.
 */
const known: readonly (readonly [id: string, name: Text, fixed?: string])[] = [
  ['firstName', words.name],
  ['dob', person.born],
  ['fathername', texts.father],
  ['flatNo', person.lines[0]!],
  ['floorNo', person.lines[1]!],
  ['area', person.lines[2]!],
  ['city', person.city],
  ['district', texts.district],
  ['state', person.state],
  ['pincode', person.pincode],
  ['mobile', words.mobile],
  ['telephone', person.landline],
  ['aadhar', texts.aadhaar],
  ['idDoc', texts.idProof, 'Passport'],
  ['addressDoc', texts.addressProof, 'Passport'],
  ['amountTransaction', deposit.amount],
  ['dateOfTrans', words.time],
  ['personInvolved', texts.persons, '1'],
  ['modeOfTrans', texts.mode, 'Online Transfer'],
]

/**
 * For the address parts that may be left blank. The place has the same limit of 50 but is written
 * out below, because it is not optional and has its own check.
 */
const addressPart = (id: string, label: Text): Piece => <TextField id={id} label={label} maxlength={50} optional />
/**
 * `data-on-change` follows the spread of `amountEntry`, so this formatting handler wins over one
 * that the spread might bring. Placed before it, it could be overwritten.
 */
const income = (id: string, label: Text): Piece => (
  <TextField
    id={id}
    label={label}
    hint={texts.noIncome}
    lead={same('₹')}
    {...amountEntry}
    data-on-change={on((app, self) => app.formatNumbAmountForm60(self))}
  />
)

/**
 * The date starts disabled and is not enabled here. A change of the acknowledgement number runs
 * `panDoaValidation`, which receives no element and so must find its fields by id.
 */
export const form60 = (): Piece => (
  <Panel name="form60" title={texts.title} wide close={on((app) => app.closeForm60())}>
    <div id="form60div_main_div" class="fields">
      <p class="lede">{texts.about}</p>
      <Box title={texts.known} open={false}>
        <Summary
          facts={known.map(([id, name, fixed]) => ({ name, value: <span id={id}>{fixed && same(fixed)}</span> }))}
        />
      </Box>
      <div class="party-fields">
        {income('agricultureIncome', texts.farmIncome)}
        {income('otherIncome', texts.otherIncome)}
        <TextField
          id="panAck"
          label={texts.acknowledgement}
          optional
          maxlength={15}
          data-reads="code"
          inputmode="numeric"
          autocomplete="off"
          data-on-change={on((app) => app.panDoaValidation())}
        />
        <DateField id="dateOfApplication" label={texts.applied} labelId="doa_pan_label" disabled />
        {addressPart('premisesName', texts.premises)}
        {addressPart('blockName', texts.block)}
        {addressPart('road', texts.road)}
        <TextField
          id="place"
          label={texts.place}
          labelId="place_label"
          maxlength={50}
          data-on-change={on((app) => app.validationForPlace())}
        />
      </div>
      <p>
        {texts.declares} <strong id="cusName" />
      </p>
      <Button label={texts.accept} data-on-click={on((app) => app.validations())} />
    </div>
  </Panel>
)
