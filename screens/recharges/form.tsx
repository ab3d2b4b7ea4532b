/*
 * Lays out the page that the three kinds of recharge share, from details through summary to
 * receipt. Each page brings its own calls and number field, while operator, area, account, plan
 * and terms calls are common to all and bound here. Places, chosen by device, supply the ids and
 * list names for every step. The sign-off calls are gathered once and given to both the summary
 * and the panels, so starting a sign-off and confirming it use the same set.
 */
import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { RechargeOps } from '../../scripts/app/recharges/form'
import type { Choice, PlacesOf, RechargePlaces } from '../../scripts/app/recharges/places'
import {
  AmountField,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  Notice,
  PageBody,
  Panel,
  RecordList,
  Row,
  rupees,
  Step,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Picker, Terms } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import {
  PayingAccount,
  PaymentEnd,
  PaymentPanels,
  PaymentSteps,
  PaymentSummary,
  type SignOffCalls,
  usualLead,
} from '../shared/payments/parts'
import { texts as orders } from '../shared/transfers/texts'
import { texts } from './texts'

/**
 * getCoupon comes from the app, not the recharge operations, and serves the coupons button on the
 * receipt.
 */
const on = calls<RechargeOps & Pick<MorvaneApp, 'getCoupon'>>()
/**
 * Shared by the cancel button of the details and the done button of the receipt; the title bar
 * uses the page's own back call instead.
 */
const leave = on((app) => app.backClickEvent())

interface RechargePageProps {
  title: Text
  placesOf: PlacesOf
  browse: Call
  proceed: Call
  /** Start the sign-off: by OTP, and by MPIN or face. */
  otp: Call
  /**
   * One call serves both MPIN and face, so it has to work for either.
   */
  proof: Call
  otpTyped: Call
  resend: Call
  back: Call
  amountEntered: Call
  /** The field of the number. */
  children: Piece
}
/**
 * Picks the places for the device, bundles the sign-off calls and renders the steps in order.
 * Panels stand outside PageBody, beside the steps they serve. Details gets places first and props
 * second, so a prop would win over a place of the same name.
 */
export function RechargePage(props: RechargePageProps): Piece {
  const { title, placesOf, otp, proof, otpTyped, resend, back } = props
  const places = placesOf(isPhone())
  const { bars, ids, lines, lists, steps } = places
  // MPIN and face both start with proof, and a typed MPIN goes to the common confirmMpin(). The
  // OTP calls come from the page, as they differ by kind and device. change reuses back, so
  // altering the details and going back run the same call.
  const signOff: SignOffCalls = {
    otp,
    mpin: proof,
    face: proof,
    otpTyped,
    mpinTyped: on((app) => app.confirmMpin()),
    resend,
    change: back,
    otpPanel: places.otpPanel,
    referenceId: ids.reference,
    bars,
  }
  // The refusal notice is rendered hidden along with the receipt, so a failed recharge is shown by
  // revealing rechargeFailed rather than by building new markup.
  return (
    <>
      <TitleBar title={title} id="HeaderValue" back={back} />
      <PageBody>
        <PaymentSteps />
        <Details {...places} {...props} />
        <PaymentSummary id={steps.summary} offerId={steps.offer} calls={signOff} lead={usualLead(lines)} />
        <PaymentEnd
          id={steps.receipt}
          barId={bars.receipt}
          title={texts.paid}
          done={leave}
          ids={lines}
          facts={[
            { name: texts.operatorReference, value: <span id="receipt_operator" class="figures" /> },
            { name: texts.status, value: <span id="receipt_status" /> },
          ]}
          notice={
            <Notice id="rechargeFailed" kind="refusal" title={texts.failed} hidden>
              {texts.moneyReturns}
            </Notice>
          }
          lookUp={{ note: texts.unknownNote, label: serviceNames.statement, opens: 'UIUX_BankStatement' }}
        >
          <Button
            label={texts.coupons}
            look="secondary"
            icon="offers"
            small
            data-opens="UIUX_RechargeCoupons"
            data-on-click={on((app) => app.getCoupon())}
          />
        </PaymentEnd>
      </PageBody>
      <PlansPanel {...lists} />
      <PaymentPanels calls={signOff} />
    </>
  )
}

/**
 * Turns a choice into the two props a Picker needs. A node 'op' with field 'name' gives the text
 * reference op__name, the same joining that the list rows use.
 */
const listOf = ({ container, node, field }: Choice): Record<'container' | 'text', string> => ({
  container,
  text: `${node}__${field}`,
})

/**
 * The page's number field comes first, as children, then operator, area, amount, plans, account
 * and terms. Each picker has separate calls to open, choose and retry, so a list that failed to
 * load can be asked for again in place. The amount is checked on change, not on each key.
 * plansNotice has the role status, so text put there later is announced without moving the focus.
 */
const Details = ({
  bars,
  ids,
  lists,
  steps,
  browse,
  proceed,
  amountEntered,
  children,
}: RechargePageProps & RechargePlaces): Piece => (
  <Step id={steps.details}>
    <Card class="lone-form">
      {children}
      <Picker
        id={ids.operator}
        {...listOf(lists.operator)}
        label={texts.operator}
        missing={texts.operatorMissing}
        short
        open={on((app) => app.operatorClick())}
        choose={on((app, self) => app.selectOperator(self))}
        retry={on((app) => app.loadProviderTypes())}
      />
      <Picker
        id={ids.area}
        {...listOf(lists.area)}
        label={texts.circle}
        missing={texts.circleMissing}
        open={on((app) => app.areaClick())}
        choose={on((app, self) => app.selectArea(self))}
        retry={on((app) => app.addLocation())}
      />
      <AmountField id={ids.amount} label={orders.amount} hint={texts.wholeRupees} data-on-change={amountEntered} />
      <Button label={texts.browse} look="secondary" small icon="search" class="browse-plans" data-on-click={browse} />
      <p id="plansNotice" class="hint" role="status" />
      <PayingAccount
        id={ids.account}
        {...lists.account}
        open={on((app) => app.showAccounts())}
        pick={on((app, self) => app.showFromSelected(self))}
      />
      <Terms
        id="Checkboxterms"
        panel="rechargeTC"
        textId="rechargeTC_modal"
        open={on((app) => app.rechargeTC())}
        agree={on((app) => app.agreeTerms())}
        decline={on((app) => app.declineTerms())}
      />
    </Card>
    <ButtonBar id={bars.details}>
      <Button label={words.goOn} data-on-click={proceed} />
      {cancelButton(leave)}
    </ButtonBar>
  </Step>
)

/**
 * Works in two stages: a plan type button runs loadPlans(), and a row of the second list runs
 * selectPlan(). Both pass self, because the template is shared by all records and the element
 * tells which was tapped. The field names TyPln, description, talktime, amount and validity must
 * match those that rechargeData declares; the _0 ending is the row index.
 */
const PlansPanel = ({ planTypes, plans }: RechargePlaces['lists']): Piece => (
  <Panel name="browsePlanTypes" title={texts.plans}>
    <div class="plan-types">
      <RecordList container={planTypes.container}>
        <button type="button" aria-pressed="false" data-on-click={on((app, self) => app.loadPlans(self))}>
          <span id={`${planTypes.node}__TyPln_0`} data-text="" />
        </button>
      </RecordList>
    </div>
    <RecordList container={plans.container}>
      <Row
        title={<span id={`${plans.node}__description_0`} />}
        note={
          <span class="plan-talk">
            {texts.talkTime}
            {same(': ')}
            <span id={`${plans.node}__talktime_0`} />
          </span>
        }
        amount={rupees(`${plans.node}__amount_0`)}
        amountNote={<span id={`${plans.node}__validity_0`} />}
        data-on-click={on((app, self) => app.selectPlan(self))}
      />
    </RecordList>
  </Panel>
)
