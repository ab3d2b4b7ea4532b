/*
 * Takes a biller, its identifying fields and a paying account, then leads through summary,
 * sign-off and receipt on one page. `Details` starts with the button that calls `paynow`; a second
 * row of buttons goes on through `nodetailsconfirm`. The summary and the sign-off panels are given
 * the same `signOff` object, so a change to one of its calls reaches both.
 */
import { calls, isPhone, page, type Piece } from '#page'
import type { InstantBillOps } from '../../scripts/app/bills/UIUX_InstantBillPayment'
import { AmountField, backButton, Button, ButtonBar, cancelButton, Card, PageBody, Step, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { PayingAccount, PaymentPanels, PaymentSteps, PaymentSummary, type SignOffCalls } from '../shared/payments/parts'
import { paymentTitles } from '../shared/payments/titles'
import { onWeb } from '../shared/transfers/parts'
import { texts as orders } from '../shared/transfers/texts'
import { instantBillData } from './data'
import { AuthenticatorFields, billDays, BillEnd, billersFact, fact } from './parts'
import { texts } from './texts'

const on = calls<InstantBillOps>()
/**
 * None of these calls depends on the layout, so the object can be built once at import.
 */
const signOff: SignOffCalls = {
  otp: on((app) => app.sendotp()),
  mpin: on((app) => app.sendMpin()),
  face: on((app) => app.sendfrs()),
  otpTyped: on((app) => app.confirmproceed()),
  mpinTyped: on((app) => app.confirmMpin()),
  resend: on((app) => app.regenerate()),
  change: on((app) => app.payback()),
  referenceId: 'refno',
}
/**
 * A function, so that `isPhone()` is asked when the view runs and not at import. The title bar and
 * the second button row both use it: on a phone they call `backfunc`, on the web `payback`, the
 * same operation as `signOff.change`.
 */
const back = (): ReturnType<typeof on> => (isPhone() ? on((app) => app.backfunc()) : on((app) => app.payback()))

export default page({
  screen: 'UIUX_InstantBillPayment',
  title: paymentTitles.instantBill,
  layouts: ['IB', 'MB'],
  definition: instantBillData,
  // `billDays` is a list of facts, so it is spread among the single ones and keeps its place right
  // after the bill number.
  view: () => (
    <>
      <TitleBar title={paymentTitles.instantBill} id="HeaderValue" back={back()} />
      <PageBody>
        <PaymentSteps />
        <Details />
        <PaymentSummary
          calls={signOff}
          facts={[
            billersFact('insta_pay_auth_2'),
            billersFact('insta_pay_auth_3'),
            fact(texts.billerId, 'BillerDropDown__BillerListVal'),
            fact(texts.billNumber, 'insta_pay_billNumber'),
            ...billDays,
            fact(texts.takesWithoutBill, 'insta_pay_paywithoutbill'),
            fact(texts.takesParts, 'insta_pay_partialPayment'),
          ]}
        />
        <BillEnd done={on((app) => app.done())} />
      </PageBody>
      <PaymentPanels calls={signOff} />
    </>
  ),
})

/**
 * The amount field and the second button row begin with the class `dispnone`, not the `hidden`
 * attribute, so showing them means taking the class away. The six identifying fields sit in a
 * `fieldset`, which lets them be disabled as one; each passes itself to `validation`.
 */
const Details = (): Piece => (
  <Step id="detailsrow_main_div">
    <Card class="bill-form lone-form" {...onWeb(texts.whichBill)}>
      <Picker
        id="Biller"
        label={texts.biller}
        missing={texts.chooseBiller}
        container="selectbillerlist"
        text="BillerDropDown__BillerListDesc"
        note="BillerDropDown__BillerListNote"
        keepsNote
        open={on((app) => app.showBiller())}
        choose={on((app, self) => app.setbillervalue(self))}
        retry={on((app) => app.fetchbillerlist())}
      />
      <fieldset id="billDetails">
        <AuthenticatorFields stem="insta_fetch_auth_" count={6} typed={on((app, self) => app.validation(self))} />
      </fieldset>
      <PayingAccount
        id="AccNo"
        container="selaccnumberlist"
        node="AccountDtls"
        field="AccNo"
        open={on((app) => app.showAccount())}
        pick={on((app, self) => app.setAccnumber(self))}
      />
      <div id="AmounRow_main_div" class="dispnone">
        <AmountField
          id="amountval"
          label={orders.amount}
          hint={texts.ownAmountHint}
          data-on-change={on((app, self) => app.amountEntered(self))}
        />
      </div>
    </Card>
    <ButtonBar id="benefbtnow_btn_navbar_ul">
      <Button id="benefproceeds" label={texts.fetchBill} enter="fields" data-on-click={on((app) => app.paynow())} />
      {cancelButton(on((app) => app.cancelIB()))}
    </ButtonBar>
    <ButtonBar id="ConfirmNavbar_navbar_div" class="dispnone">
      <Button id="nodetailcnfm" label={words.goOn} data-on-click={on((app) => app.nodetailsconfirm())} />
      {backButton(back())}
    </ButtonBar>
  </Step>
)
