/*
 * Draws the fields for an account's nominee and for the guardian, in a short form and in a fuller
 * upkeep form. Both exported components call `party` once per role; it draws the name, birth date
 * and relation, then hands over to `address` and `contact`. The `roles` table supplies what
 * differs by role, and the `upkeep` flag switches lengths, visibility and which fields are
 * optional. The two exports share ids such as `guardian_row_main_div`, so a page can hold only one
 * of them. The guardian's part starts hidden in both.
 */
import { calls, type Piece, same } from '#page'
import type { NomineeOps } from '../../../scripts/app/shared/nominee/ops'
import { Button, Card, CheckBox, DateField, DropList, Summary, TextField } from '../../fragments'
import { words } from '../../fragments/words'
import { texts } from './texts'

const on = calls<NomineeOps>()

/**
 * What sets the two parties apart. `prefix` begins the ids of most fields, so `nom` gives
 * `nom_zip` and `guard` gives `guard_zip`. The checkbox ids follow no such pattern and are
 * therefore written out. `born` differs because each birth date goes to its own check.
 */
const roles = {
  nominee: {
    prefix: 'nom',
    relation: texts.relationToYou,
    homeBox: 'use_my_addr_checkbox',
    born: on((app, self) => app.gaurdian_validation(self)),
  },
  guardian: {
    prefix: 'guard',
    relation: texts.relationToNominee,
    homeBox: 'use_my_addr_checkbox_guard',
    born: on((app, self) => app.gaurdian_major_validation(self)),
  },
}
/**
 * The keys do more than index this table: they also form ids such as `guardian_address` and pick
 * the caption `texts[role]`, so a new role needs a caption of the same name.
 */
type Role = keyof typeof roles

/**
 * Line ids count from one while `at` counts from zero: for the nominee `at` 0 gives `nom_addr1`,
 * which is required, and the later lines are optional. The pincode field starts disabled, and a
 * change of country calls `enablePin`. The three hidden lists are the steps of a pincode lookup,
 * each with its own handler: opener, state, city, then pincode.
 */
function address(role: Role, upkeep: boolean): Piece {
  const { prefix } = roles[role]
  return (
    <div id={`${role}_address`} class="party-fields">
      {texts.lines.map((label, at) => (
        <TextField
          id={`${prefix}_addr${at + 1}`}
          label={label}
          optional={at > 0}
          maxlength={upkeep ? 35 : undefined}
          autocomplete="off"
          data-on-input={on((app, self) => app.validateAddressNomGuar(self))}
          data-on-change={on((app, self) => app.validateAddress(self))}
        />
      ))}
      <DropList
        id={`${prefix}_country`}
        label={texts.country}
        data-on-change={on((app, self) => app.enablePin(self))}
      />
      <TextField
        id={`${prefix}_zip`}
        label={texts.pincode}
        maxlength={10}
        autocomplete="off"
        disabled
        data-reads="pincode"
        data-on-input={on((app, self) => app.pincodeTyped(self))}
        data-on-blur={on((app, self) => app.loadCityDataFromPincode(self))}
      />
      <Button
        id={`${prefix}_find_opener`}
        look="quiet"
        small
        label={texts.findPincode}
        data-on-click={on((app, self) => app.stateLoadOption(self))}
      />
      <DropList
        hidden
        id={`${prefix}_find_state`}
        label={texts.findState}
        data-on-change={on((app, self) => app.cityLoadOption(self))}
      />
      <DropList
        hidden
        id={`${prefix}_find_city`}
        label={texts.findCity}
        data-on-change={on((app, self) => app.ZipOption(self))}
      />
      <DropList
        hidden
        id={`${prefix}_find_pincode`}
        label={texts.itsPincodes}
        data-on-change={on((app, self) => app.pincodeFound(self))}
      />
      <DropList id={`${prefix}_state`} label={texts.state} />
      <DropList id={`${prefix}_city`} label={texts.city} />
    </div>
  )
}

function contact(role: Role, upkeep: boolean): Piece {
  const { prefix } = roles[role]
  // Attributes common to the mobile and landline fields. They are spread in, and what is written
  // after the spread wins, which is how the mobile field replaces `optional` and `data-reads`.
  const phone = {
    type: 'tel',
    inputmode: 'numeric',
    autocomplete: 'off',
    optional: true,
    'data-reads': 'code',
  } as const
  // Used for both the area code and the number, so a change here reaches both. They are hidden
  // only for a guardian outside upkeep, and the limit of 10 holds only for a nominee in upkeep.
  const landline = {
    ...phone,
    hidden: role === 'guardian' && !upkeep,
    maxlength: upkeep && role === 'nominee' ? 10 : undefined,
    'data-on-change': on((app, self) => app.validateLandLinePhoneNumber(self)),
  }
  // The mobile number is required in one case only, the nominee in upkeep: `!true || false` is
  // false. Outside upkeep, or for a guardian, the expression is true and the field is optional.
  return (
    <div class="party-fields">
      <DropList
        id={`${prefix}_country_code`}
        label={texts.phoneCode}
        hidden={!upkeep}
        optional={role === 'guardian'}
        options={[
          { value: '91', text: same('+91') },
          { value: 'Other ISD Code', text: texts.otherCode },
        ]}
        data-on-change={on((app, self) => app.countryCodeChange(self))}
      />
      <TextField
        id={`${prefix}_mobile`}
        label={words.mobile}
        {...phone}
        optional={!upkeep || role === 'guardian'}
        data-reads="ten digits"
        data-on-change={on((app, self) => app.validateMobile(self))}
      />
      <TextField id={`${prefix}_land_area_code`} label={texts.areaCode} {...landline} />
      <TextField id={`${prefix}_land_phone_no`} label={texts.landline} {...landline} />
      <TextField
        id={`${prefix}_email`}
        label={words.email}
        type="email"
        maxlength={upkeep ? 40 : undefined}
        autocomplete="off"
        optional
        data-on-change={on((app, self) => app.validateEmailid(self))}
      />
    </div>
  )
}

/**
 * Without the second argument the short form is drawn. The name takes 50 characters only for a
 * guardian in upkeep, and 40 in the other three cases.
 */
function party(role: Role, upkeep = false): Piece {
  const { prefix, relation, homeBox, born } = roles[role]
  return (
    <fieldset id={`${role}_fields`} class="party" aria-label={texts[role]}>
      <div class="party-fields">
        <TextField
          id={`${prefix}_name`}
          label={words.name}
          maxlength={upkeep && role === 'guardian' ? 50 : 40}
          autocomplete="off"
          data-on-change={on((app, self) => app.nameValidation(self))}
        />
        <DateField birthday id={`${prefix}_dob`} label={texts.born} data-on-change={born} />
        <DropList id={`${prefix}_relation`} label={relation} />
      </div>
      <CheckBox
        id={homeBox}
        label={texts.myAddress}
        data-on-change={on((app, self) => app.useMyPrimaryAddress(self))}
      />
      {address(role, upkeep)}
      {contact(role, upkeep)}
    </fieldset>
  )
}

/** A nominee, and a guardian while that is a minor. The children stand above the fields. Its script: `NomineeForm`. */
export const NomineeFields = ({ children }: { children?: Piece }): Piece => (
  <>
    <Card title={texts.nominee}>
      {children}
      {party('nominee')}
      <CheckBox id="disp_nam_acc_stmt" label={texts.printOnAdvice} />
    </Card>
    <Card id="guardian_row_main_div" title={texts.guardian} hidden>
      <p class="hint">{texts.whyGuardian}</p>
      {party('guardian')}
    </Card>
  </>
)

/** The same inside a card of the page, with all that the bank keeps of an account's nominee. */
export const NomineeUpkeepFields = (): Piece => (
  <>
    <section class="party">
      <h2>{texts.nominee}</h2>
      {party('nominee', true)}
      <Summary
        facts={[
          { name: texts.age, value: <span id="age" /> },
          { name: texts.share, value: <span id="sharePercentage">{same('100')}</span> },
        ]}
      />
      <CheckBox id="disp_nam_acc_stmt" label={texts.printName} />
    </section>
    <section id="guardian_row_main_div" class="party dispnone">
      <h2>{texts.guardian}</h2>
      <p class="hint">{texts.whyGuardian}</p>
      {party('guardian', true)}
    </section>
  </>
)
