/*
 * Builds the page on which a customer announces a cheque to the bank before it is paid.
 * RequestPage supplies the frame: terms, check, sending and outcome; this page supplies the fields
 * and the script's calls for each stage. The field ids come from `chequeFields` on the script's
 * side, so a rename there reaches both. While a value is typed, some fields are filtered; when it
 * is changed, each editable cheque field has a validation of its own.
 */
import { calls, isPhone, page, screenData } from '#page'
import { chequeFields, positivePayPlaces } from '../../scripts/app/cheques/places'
import type { AddPositivePayOps } from '../../scripts/app/cheques/UIUX_AddPositivePay'
import { AmountField, Button, DateField, TextField } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { texts as common } from '../shared/requests/texts'
import { NumberField } from './parts'
import { texts } from './texts'

const on = calls<AddPositivePayOps>()
/**
 * Shared by the cheque number and the payee's phone. It runs on input, so it acts on each edit,
 * and it hands over the element because one method serves both fields.
 */
const digitsOnly = on((app, self: HTMLInputElement) => app.numeriCheck(self))

export default page({
  screen: 'UIUX_AddPositivePay',
  title: serviceNames.addPositivePay,
  layouts: ['IB', 'MB'],
  definition: screenData(accountData),
  // The account has two rows: a list to choose from, and a read-only field that starts under
  // `dispnone`, for an account that is already settled. Of the fields, five come back as facts in
  // the check; the payee's phone and the purpose, both optional, do not. Their validations run on
  // change as well, which also happens when a typed value is cleared, so they can meet an empty
  // field. The amount passes the event along with the element. `finish` differs by layout:
  // donePositivePayReqMb() on a phone, donePositivePayReq() elsewhere.
  view: () => (
    <RequestPage
      title={serviceNames.addPositivePay}
      titleId="lblPositivePayTitle"
      places={positivePayPlaces}
      terms={{
        panel: 'ppTerms',
        textId: 'txtTermsConditions',
        open: on((app) => app.ppTermsPop()),
        agree: on((app) => app.ppTermsOK()),
        decline: on((app) => app.ppTermsCancel()),
      }}
      proceed={on((app) => app.submitPositivePayReq())}
      proceedLabel={common.send}
      leave={on((app) => app.cancelPositivePayReq())}
      leaveAs={words.back}
      finish={on((app) => (isPhone() ? app.donePositivePayReqMb() : app.donePositivePayReq()))}
      last={false}
      about={[texts.compared]}
      facts={{
        account: words.account,
        cheque: texts.cheque,
        date: texts.date,
        amount: texts.amount,
        payee: texts.payee,
      }}
      done={{ title: texts.announced, note: texts.compared }}
      unknownNote={texts.lookAtAnnounced}
      list={serviceNames.positivePay}
    >
      <div id="ddlAccountNumRow_main_div">
        <AccountField id="APP_AccountNo" />
      </div>
      <div id="txtAccountNumRow_main_div" class="dispnone">
        <TextField id="txtAccountNumber" label={words.account} readonly />
      </div>
      <NumberField
        id={chequeFields.number}
        labelId="lblChequeNumber"
        hint={texts.whereNumber}
        data-on-input={digitsOnly}
        data-on-change={on((app) => app.validateChequeNumber())}
      />
      <DateField id={chequeFields.date} label={texts.date} data-on-change={on((app) => app.validateChequeDate())} />
      <AmountField
        id={chequeFields.amount}
        label={texts.amount}
        data-on-input={on((app, self, event) => app.ChequeAmtKeyup(self, event))}
        data-on-change={on((app) => app.validateChequeAmount())}
      />
      <TextField
        id={chequeFields.payee}
        label={texts.payee}
        maxlength={40}
        autocomplete="off"
        data-on-change={on((app) => app.validatePayeeName())}
      />
      <NumberField
        id={chequeFields.phone}
        label={texts.phone}
        optional
        data-reads="ten digits"
        data-on-input={digitsOnly}
        data-on-change={on((app) => app.validatePayeePhoneNumber())}
      />
      <TextField
        id={chequeFields.purpose}
        label={texts.purpose}
        optional
        maxlength={25}
        autocomplete="off"
        data-on-change={on((app) => app.validatePurposeOfCheqIssuance())}
      />
      <div>
        <Button
          label={texts.sample}
          look="quiet"
          icon="cheque"
          small
          class="flush"
          data-on-click={on((app) => app.downloadSampleCheque())}
        />
      </div>
    </RequestPage>
  ),
})
