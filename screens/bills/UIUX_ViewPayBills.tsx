/*
 * Pays a bill of a registered biller, from the choice of biller to the receipt. The web begins
 * with the list in `Billers`; the phone leaves that step out, so the biller has to be settled
 * before the details can be filled. `Details` shows the bill and takes account and amount; the
 * summary, the sign-off panels and the receipt follow. The steps pass nothing to each other in
 * this markup: what they show goes into places named by id.
 */
import { calls, isPhone, page, type Piece } from '#page'
import type { RegisteredBillOps } from '../../scripts/app/bills/UIUX_ViewPayBills'
import {
  AmountField,
  Beside,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  icon,
  IconButton,
  PageBody,
  RecordList,
  rupees,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Awaited } from '../shared/controls'
import { PayingAccount, PaymentPanels, PaymentSteps, PaymentSummary, type SignOffCalls } from '../shared/payments/parts'
import { paymentTitles } from '../shared/payments/titles'
import { onWeb } from '../shared/transfers/parts'
import { texts as orders } from '../shared/transfers/texts'
import { registeredBillData } from './data'
import { billDays, BillEnd, billersFact, fact, RegisteredBiller } from './parts'
import { texts } from './texts'

const on = calls<RegisteredBillOps>()
const leave = on((app) => app.viewpaybillCancel())
/**
 * Which step this leaves depends on the layout: on the web it belongs to the button below the list
 * of billers, on the phone to the one below the details. The web's details go on through
 * `fnClickPaynow` instead.
 */
const proceed = on((app) => app.benefproceed())
/**
 * A function, since the `otp` call depends on `isPhone()`: `sendOtp` on the phone,
 * `billPayConfirm` on the web. The summary and the panels each get a fresh object with the same
 * calls.
 */
const signOff = (): SignOffCalls => ({
  otp: isPhone() ? on((app) => app.sendOtp()) : on((app) => app.billPayConfirm()),
  mpin: on((app) => app.sendMpin()),
  face: on((app) => app.sendFrs()),
  otpTyped: on((app) => app.confirmproceed()),
  mpinTyped: on((app) => app.confirmMpin()),
  resend: on((app) => app.regenPassOTP()),
  change: on((app) => app.payback()),
})

export default page({
  screen: 'UIUX_ViewPayBills',
  title: paymentTitles.payBills,
  layouts: ['IB', 'MB'],
  definition: registeredBillData,
  // Two facts carry the label `texts.due`, one an amount in rupees and one plain text, so showing
  // both would repeat the label. The part amount is offered on the web alone and starts hidden. It
  // calls the same operation on change and on blur, so one entry can run it twice, the second time
  // with an unchanged value.
  view: () => (
    <>
      <TitleBar
        title={paymentTitles.payBills}
        id="HeaderValue"
        back={isPhone() ? on((app) => app.ViewPaysCancelMain()) : on((app) => app.payback())}
      />
      <PageBody>
        {isPhone() ? <PaymentSteps /> : [<PaymentSteps choice={texts.biller} />, <Billers />]}
        <Details />
        <PaymentSummary
          calls={signOff()}
          facts={[
            { name: texts.due, value: rupees('summ_due') },
            fact(texts.due, 'summ_nobill'),
            { name: texts.aboveDue, value: rupees('summ_above') },
            { name: texts.leftDue, value: rupees('summ_left') },
            fact(texts.nickname, 'summ_nickname'),
            fact(texts.registration, 'summ_registration'),
            ...billDays,
          ]}
        >
          {!isPhone() && (
            <AmountField
              id="summ_partAmount"
              label={orders.amount}
              hint={texts.partHint}
              hidden
              data-on-change={on((app, self) => app.partAmountEntered(self))}
              data-on-blur={on((app, self) => app.partAmountEntered(self))}
            />
          )}
        </PaymentSummary>
        <BillEnd
          done={on((app) => app.done())}
          facts={[{ name: texts.leftDue, value: rupees('receipt_left') }, fact(texts.nickname, 'receipt_nickname')]}
        />
      </PageBody>
      <PaymentPanels calls={signOff()} />
    </>
  ),
})

/**
 * Choosing and going on are separate presses, so the second can come with no biller chosen; the
 * text for that case waits in `data-missing`.
 */
const Billers = (): Piece => (
  <Step id="beneflist_main_div">
    <Card
      title={texts.yourBillers}
      class="billers"
      action={
        <Button
          label={paymentTitles.addBiller}
          look="quiet"
          icon="plus"
          small
          data-on-click={on((app) => app.addbiller())}
        />
      }
    >
      <Awaited
        id="billers_awaited"
        icon="payments"
        empty={texts.noBillers}
        retry={on((app) => app.viewBillerService())}
      >
        <RecordList container="billers">
          <button type="button" class="row" data-on-click={on((app, self) => app.onselectbiller(self))}>
            <span class="choice-mark">{icon('check', 'small')}</span>
            <RegisteredBiller />
          </button>
          <IconButton icon="remove" label={texts.delete} data-on-click={on((app, self) => app.deletebiller(self))} />
        </RecordList>
        <p id="chosenBiller_error" class="field-error" role="alert" data-missing={texts.chooseBiller} />
        <ButtonBar>
          <Button label={words.goOn} data-on-click={proceed} />
          {cancelButton(leave)}
        </ButtonBar>
      </Awaited>
    </Card>
  </Step>
)

function Details(): Piece {
  // The identifying facts are numbered from 1: `place` 1 gives the id `details_auth1`, and 5 gives
  // `details_auth5`.
  const biller = (
    <Card {...onWeb(texts.biller)}>
      <Summary
        facts={[
          fact(texts.biller, 'details_biller'),
          fact(texts.nickname, 'details_nickname'),
          ...[1, 2, 3, 4, 5].map((place) => billersFact(`details_auth${place}`)),
          fact(texts.registration, 'details_registration'),
          { name: texts.due, value: rupees('details_due') },
          fact(texts.due, 'details_nobill'),
          fact(texts.dueDate, 'details_duedate'),
        ]}
      />
    </Card>
  )
  const buttons = (
    <ButtonBar id="goToSummary">
      <Button label={words.goOn} data-on-click={isPhone() ? proceed : on((app) => app.fnClickPaynow())} />
      {cancelButton(leave)}
    </ButtonBar>
  )
  // `amountEntered` is called through the app-wide type here, not through this page's `on`.
  const payment = (
    <Card id="billPayment" {...onWeb(texts.payment)}>
      <PayingAccount
        id="AccNumber"
        container="selaccnumberlist"
        node="ViewPayBillsAccNo"
        open={on((app) => app.populateAccNumber())}
        pick={on((app, self) => app.selectedAccNumber(self))}
      />
      <AmountField
        id="BillerAmount"
        label={orders.amount}
        data-on-change={calls<MorvaneApp>()((app, self) => app.amountEntered(self))}
      />
    </Card>
  )
  // The phone stacks the two cards and the web sets them side by side; the buttons stay outside
  // the pair, so they follow both.
  return (
    <Step id="detailsrow_main_div" hidden>
      {isPhone() ? [biller, payment] : <Beside even>{[biller, payment]}</Beside>}
      {buttons}
    </Step>
  )
}
