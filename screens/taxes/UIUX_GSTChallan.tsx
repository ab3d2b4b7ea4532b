/*
 * Builds the screen that pays several GST challans in one order. The customer adds a row for each
 * challan with its PDF, amount and contacts, checks a read-only copy, signs off and gets a result
 * for each challan. Details, ToConfirm, Result and PaymentUnknown are all drawn together, and the
 * GstChallanOps script fills them. The same challan passes through three nodes, GSTUploadChallan,
 * GSTUploadChallanConfirm and GSTUploadChallanSuccess, so that the ids of the stages stay apart.
 */
import { calls, page, type Piece, same } from '#page'
import type { GstChallanOps } from '../../scripts/app/taxes/UIUX_GSTChallan'
import {
  AmountField,
  Beside,
  Button,
  ButtonBar,
  Card,
  icon,
  IconButton,
  LeaveButton,
  MobileField,
  Notice,
  RecordList,
  Row,
  rupees,
  Step,
  Summary,
  TextField,
} from '../fragments'
import { words } from '../fragments/words'
import { PaymentSummary, PaymentUnknown } from '../shared/payments/parts'
import { texts as payments } from '../shared/payments/texts'
import { paymentTitles } from '../shared/payments/titles'
import { figures, twoLines } from '../shared/transfers/parts'
import { texts as orders } from '../shared/transfers/texts'
import { challansData } from './data'
import {
  AccountAndMode,
  EmailField,
  GstPage,
  GstTerms,
  Help,
  lookUp,
  payee,
  Proceed,
  RemarksField,
  signOffCalls,
} from './parts'
import { texts } from './texts'
import { SeeOrder } from '../shared/orders/see-order'

const on = calls<GstChallanOps>()
/**
 * One call for three exits: cancelling the details, leaving the receipt and closing the step for
 * an unknown outcome.
 */
const leave = on((app) => app.UIUX_GSTChallanback())

export default page({
  screen: 'UIUX_GSTChallan',
  title: paymentTitles.gstChallan,
  layouts: ['IB', 'MB'],
  definition: challansData,
  // Details, ToConfirm and Result are constants declared further down. That works because this
  // function runs after the module has loaded; called while the module is still loading, it would
  // throw a ReferenceError.
  view: () => (
    <GstPage title={paymentTitles.gstChallan}>
      <Details />
      <ToConfirm />
      <Result />
      <PaymentUnknown done={leave} lookUp={lookUp} />
    </GstPage>
  ),
})

/**
 * The first step, and the one not marked hidden. The order's total has the plain id Amount, while
 * the amount of a row is GSTUploadChallan__Amount_0, so the two must not be confused in a script.
 * ChallanRow is written once inside the record list as the template of a row, and the button below
 * it asks the script for another through addChallan.
 */
const Details = (): Piece => (
  <Step id="detailsrow_main_div">
    <Beside>
      <>
        <Card title={texts.payment} action={<Help />}>
          <AccountAndMode modePicked={on((app) => app.CheckTransaction())} />
          <RemarksField id="rmrks" />
        </Card>
        <Card class="challans">
          <RecordList container="container_table_1">
            <ChallanRow />
          </RecordList>
          <Button
            id="container_table_1_add_btn"
            look="secondary"
            icon="plus"
            label={texts.add}
            data-on-click={on((app) => app.addChallan())}
          />
        </Card>
      </>
      <Card>
        <Summary
          facts={[
            { name: texts.total, value: rupees('Amount'), total: true },
            { name: texts.challans, value: figures('ChallanCount') },
            ...payee('Account_type', 'ifscCode'),
            { name: payments.balanceAfter, value: <span id="AfterGstAvailableBalance" /> },
          ]}
        />
        <GstTerms />
      </Card>
      <Proceed cancel={leave} />
    </Beside>
  </Step>
)

/**
 * The _0 ending is on every id of the row and also on the aria-labelledby references, which have
 * to follow the ids when a row gets another number, or a screen reader would announce the wrong
 * challan. The CPIN field is read-only and its messages point to the PDF: the number is to come
 * from the upload, not from typing. Handlers that work on one row pass self, so the script can
 * find that row. The amount is recalculated on blur, once the customer leaves the field, not at
 * each key. The accept attribute only filters the file chooser.
 */
const ChallanRow = (): Piece => (
  <div class="challan" role="group" aria-labelledby="challanName_0">
    <div class="card-head">
      <h2 id="challanName_0">
        {texts.challan} <span id="challanNumber_0" />
      </h2>
      <IconButton icon="remove" label={texts.remove} data-on-click={on((app, self) => app.DeleteRow(self))} />
    </div>
    <div class="attachment-drop">
      <input
        type="file"
        id="fileBrowseBtn_0"
        accept="application/pdf"
        aria-labelledby="challanPrompt_0"
        data-on-change={on((app, self) => app.challanUpload(self))}
      />
      <span id="challanPrompt_0">
        {icon('upload')}
        <span class="until-read">{texts.choosePdf}</span>
        <span class="once-read">{texts.otherPdf}</span>
      </span>
    </div>
    <TextField
      id="GSTUploadChallan__CPIN_0"
      class="cpinNo"
      label={texts.cpin}
      placeholder={texts.fromPdf}
      missing={texts.pdfMissing}
      readonly
    />
    <AmountField
      id="GSTUploadChallan__Amount_0"
      class="amt-field"
      label={orders.amount}
      missing={texts.leastAmount}
      data-on-blur={on((app, self) => app.GSTChallanCalculateValues(self))}
    />
    <MobileField
      id="GSTUploadChallan__MobileNumber_0"
      data-on-change={on((app, self) => app.validateNProcessMobile(self))}
    />
    <EmailField id="GSTUploadChallan__EmailID_0" />
  </div>
)

/**
 * Gives the CPIN label, a space and the number. For GSTUploadChallanConfirm the number goes into
 * the id GSTUploadChallanConfirm__CPIN_0.
 */
const cpinOf = (node: string): Piece => [texts.cpin, same(' '), figures(`${node}__CPIN_0`)]
/**
 * One span for each field, in the order given. With GSTUploadChallanSuccess and 'Reason' the id
 * becomes GSTUploadChallanSuccess__Reason_0. Field names are those of the node in question and can
 * differ between stages: the entry row has EmailID, the confirm node Email.
 */
const lines = (node: string, ...fields: readonly string[]): Piece =>
  fields.map((field) => <span id={`${node}__${field}_0`} class="challan-line" />)

/**
 * Shows the order as it is about to be signed. Its ids are separate from those of the details,
 * such as confirmamount beside Amount, since both steps are in the page at once. The script
 * therefore has to fill this copy anew after each edit. The edit button sits with the challans and
 * goes back through editDetails, while the sign-off itself comes from signOffCalls.
 */
const ToConfirm = (): Piece => (
  <PaymentSummary
    calls={signOffCalls()}
    lead={[
      { name: texts.total, value: rupees('confirmamount'), total: true },
      { name: words.from, value: twoLines('fromacc_name', 'fromaccountnumber') },
      ...payee('fromaccounttype', 'confirmifsccode'),
      { name: texts.mode, value: <span id="confirmtxntype" /> },
      { name: orders.remarks, value: <span id="confirmremarks" /> },
    ]}
    below={
      <>
        <RecordList container="challansToConfirm">
          <Row
            title={cpinOf('GSTUploadChallanConfirm')}
            note={lines('GSTUploadChallanConfirm', 'MobileNumber', 'Email')}
            amount={rupees('GSTUploadChallanConfirm__Amount_0')}
          />
        </RecordList>
        <Button look="quiet" small icon="edit" label={texts.edit} data-on-click={on((app) => app.editDetails())} />
      </>
    }
  />
)

/** How the order ended is known only from its challans: the script gives the receipt its look. */
const Result = (): Piece => (
  <Step id="successrow_main_div" hidden>
    <div id="challansReceipt" class="card receipt">
      <div class="receipt-head" role="status">
        {(['check', 'warning', 'close'] as const).map((name) => icon(name))}
        <h2>
          <span id="transfer_status" data-text="" />
        </h2>
        <p class="amount large">{rupees('receipt_amount')}</p>
        <p id="challansLeftOver" class="lede">
          {texts.notAll}
        </p>
      </div>
      <Summary
        facts={[
          { name: words.from, value: figures('receipt_from') },
          { name: texts.wentThrough, value: figures('receipt_count') },
          { name: texts.ordered, value: rupees('Transfer_no') },
          { name: payments.balanceAfter, value: <span id="Bal_Trxn" /> },
        ]}
      />
    </div>
    <Notice id="challansInDoubt" kind="warning" hidden>
      {texts.unknownNote}
    </Notice>
    <Card title={texts.challans}>
      <RecordList container="challanResults">
        <Row
          title={cpinOf('GSTUploadChallanSuccess')}
          note={lines('GSTUploadChallanSuccess', 'Reason', 'TxnRefNo', 'DateTime')}
          amount={rupees('GSTUploadChallanSuccess__Amount_0')}
          amountNote={<span id="GSTUploadChallanSuccess__TxnStatus_0" />}
        />
      </RecordList>
    </Card>
    <ButtonBar id="donebtnow_btn_navbar_ul">
      <LeaveButton data-on-click={leave} />
      <SeeOrder id="challansLookUp" look="secondary" label={lookUp.label} opens={lookUp.opens} />
      <Button
        id="shareChallans"
        look="secondary"
        label={texts.share}
        data-on-click={on((app) => app.ShareGSTTransaction())}
      />
    </ButtonBar>
  </Step>
)
