import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { RechargeOps } from '../../scripts/app/recharges/form'
import {
  AmountField,
  Button,
  ButtonBar,
  Card,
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
import type { Choice, Names } from './data'
import { texts } from './texts'

const on = calls<RechargeOps & Pick<MorvaneApp, 'getCoupon'>>()
const leave = on((app) => app.backClickEvent())

interface RechargePageProps {
  title: Text
  names: Names
  browse: Call
  proceed: Call
  /** Start the sign-off: by OTP, and by MPIN or face. */
  otp: Call
  proof: Call
  otpTyped: Call
  resend: Call
  back: Call
  amountEntered: Call
  /** The field of the number. */
  children: Piece
}
export function RechargePage(props: RechargePageProps): Piece {
  const { title, names, otp, proof, otpTyped, resend, back } = props
  const places = isPhone() ? names.phone : names.web
  const signOff: SignOffCalls = {
    otp,
    mpin: proof,
    face: proof,
    otpTyped,
    mpinTyped: on((app) => app.confirmMpin()),
    resend,
    cancel: leave,
    otpPanel: places.otpPanel,
    referenceId: names.referenceId,
  }
  const statement = on((app) => app.showStatement())
  return (
    <>
      <TitleBar title={title} id="HeaderValue" back={back} />
      <PageBody>
        <PaymentSteps />
        <Details id={places.details} {...props} />
        <PaymentSummary
          id={places.summary}
          offerId={places.offer}
          calls={signOff}
          lead={usualLead({ ...names.lines, ...places })}
        />
        <PaymentEnd
          id={places.receipt}
          title={texts.paid}
          done={leave}
          ids={names.lines}
          facts={[{ name: texts.status, value: <span id="receipt_status" /> }]}
          lookUp={{
            note: texts.unknownNote,
            label: serviceNames.statement,
            opens: 'UIUX_BankStatement',
            call: statement,
          }}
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
      <PlansPanel {...names} />
      <PaymentPanels calls={signOff} />
    </>
  )
}

const listOf = ({ id, container, node, field }: Choice): Record<'id' | 'container' | 'text', string> => ({
  id,
  container,
  text: `${node}__${field}`,
})

const Details = ({
  id,
  names,
  browse,
  proceed,
  amountEntered,
  children,
}: RechargePageProps & { id: string }): Piece => (
  <Step id={id}>
    <Card class="recharge-form">
      {children}
      <Picker
        {...listOf(names.operator)}
        label={texts.operator}
        missing={texts.operatorMissing}
        short
        open={on((app) => app.operatorClick())}
        choose={on((app, self) => app.selectOperator(self))}
        retry={on((app) => app.loadProviderTypes())}
      />
      <Picker
        {...listOf(names.area)}
        label={texts.circle}
        missing={texts.circleMissing}
        open={on((app) => app.areaClick())}
        choose={on((app, self) => app.selectArea(self))}
        retry={on((app) => app.addLocation())}
      />
      <AmountField id={names.amount} label={orders.amount} hint={texts.wholeRupees} data-on-change={amountEntered} />
      <Button label={texts.browse} look="secondary" small icon="search" class="browse-plans" data-on-click={browse} />
      <PayingAccount
        {...names.account}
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
    <ButtonBar id="benefbtnow_btn_navbar_ul">
      <Button label={words.goOn} data-on-click={proceed} />
      {!isPhone() && <Button label={words.cancel} look="secondary" data-on-click={leave} />}
    </ButtonBar>
  </Step>
)

const PlansPanel = ({ planTypes, plans }: Names): Piece => (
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
