/*
 * Supplies the three cards of a scheme's application form: the premium, the account to pay from
 * and the nominee. Each card draws its fields under fixed element ids and passes input, choices
 * and retries to the operations of SchemeOps. The cards hold no values themselves and do not call
 * each other.
 */
import { calls, type Piece, type Text } from '#page'
import type { SchemeOps } from '../../scripts/app/insurance/schemes/screen'
import {
  Button,
  Card,
  DateField,
  describedBy,
  DropList,
  Field,
  RadioGroup,
  rupees,
  Summary,
  TextField,
} from '../fragments'
import { words } from '../fragments/words'
import { AccountPicker } from '../shared/accounts/picker'
import { Awaited } from '../shared/controls'
import { relations } from '../shared/nominee/relations'
import { texts as nominee } from '../shared/nominee/texts'
import { figures } from '../shared/transfers/parts'
import { texts as orders } from '../shared/transfers/texts'
import { texts } from './texts'

const on = calls<SchemeOps>()
/**
 * The value is the English word in every language, and only the text shown is translated.
 * Rewording the English therefore changes the value too. Nominee and appointee share these
 * options.
 */
const relationOptions = relations.map((text) => ({ value: text.en, text }))

/**
 * The amount and the application number stand inside Awaited, whose retry asks for the premium
 * details again.
 */
export const PremiumCard = (): Piece => (
  <Card title={texts.premium}>
    <Awaited id="premiumDetails" retry={on((app) => app.getPremiumDetails())}>
      <div class="premium">
        <p class="amount large">{rupees('premiumAmt')}</p>
        <Summary facts={[{ name: texts.application, value: figures('applicationId') }]} />
        <Button
          id="productFeatures"
          look="quiet"
          small
          class="flush"
          icon="info"
          label={texts.features}
          data-on-click={on((app) => app.redirectToProductFeatures())}
        />
      </div>
    </Awaited>
  </Card>
)

/**
 * Opening the picker runs populateAccList, and choosing an account passes the chosen element to
 * onClickAcctList. The balance line starts hidden, as there is no balance to show before an
 * account is chosen.
 */
export const AccountCard = (): Piece => (
  <Card>
    <AccountPicker
      id="AccNo"
      openerClass="selectacdrop"
      label={words.payFrom}
      hint={texts.accountHint}
      missing={orders.fromMissing}
      container="AccountListFetch"
      keepsNote={false}
      open={on((app) => app.populateAccList())}
      choose={on((app, self) => app.onClickAcctList(self))}
    />
    <Summary
      facts={[{ id: 'fgp_avlBal_main', name: orders.available, value: <span id="avlBalance" />, hidden: true }]}
    />
  </Card>
)

/**
 * Serves nominee and appointee alike, so both names keep the limit of 20 characters and the same
 * check, which is given the field itself and can so tell them apart. Only the appointee's field
 * passes a hint.
 */
const nameField = (id: string, label: Text, hint?: Text): Piece => (
  <TextField
    id={id}
    label={label}
    hint={hint}
    maxlength={20}
    autocomplete="off"
    data-on-input={on((app, self) => app.validateNomineeName(self))}
  />
)

/**
 * The disabled fieldset makes the browser lock the yes and no buttons, so the customer sees
 * whether the nominee is a minor but cannot set it; a change of the birth date runs fnNomDOBCheck.
 * The appointee's two rows start with dispnone. The address has no maxlength: its limit of 250 is
 * in data-most, and the browser does not enforce that by itself.
 */
export const NomineeCard = (): Piece => (
  <Card title={nominee.nominee}>
    <div class="fields">
      {nameField('nom_name', words.name)}
      <DropList id="nom_relation" label={nominee.relationToYou} options={relationOptions} />
      <Field id="nom_addr" label={nominee.address}>
        <div class="control">
          <textarea
            id="nom_addr"
            rows={3}
            data-most={250}
            {...describedBy({ id: 'nom_addr' })}
            data-on-input={on((app, self) => app.validateAddressNom(self))}
          />
        </div>
      </Field>
      <DateField birthday id="nom_dob" label={nominee.born} data-on-change={on((app) => app.fnNomDOBCheck())} />
      <fieldset disabled>
        <RadioGroup
          id="minorChkbx"
          label={texts.isMinor}
          tiles
          options={[
            { value: 'Y', text: texts.yes },
            { value: 'N', text: texts.no },
          ]}
        />
      </fieldset>
      <div id="appointeeNameRow_sec_row_div" class="dispnone">
        {nameField('appointee_name', texts.appointee, nominee.whyGuardian)}
      </div>
      <div id="appointeeRltnRow_sec_row_div" class="dispnone">
        <DropList id="appointee_rltn" label={nominee.relationToNominee} options={relationOptions} />
      </div>
    </div>
  </Card>
)
