import {
  type Call,
  calls,
  isPhone,
  page,
  type PageSource,
  type Piece,
  same,
  screenData,
  type Text,
  textFields,
} from '#page'
import type { ApplicationOps } from '../../scripts/app/applications/ops'
import {
  Button,
  ButtonBar,
  cancelButton,
  Card,
  LeaveButton,
  MobileField,
  Notice,
  PageBody,
  RadioGroup,
  Receipt,
  Step,
  Steps,
  TextField,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { BirthDayField } from '../shared/credentials/fields'
import { OtpStage } from '../shared/credentials/otp'
import { text } from './texts'

const on = calls<ApplicationOps>()
const born = on((app) => app.dobvalchange())
const name = {
  maxlength: 40,
  autocomplete: 'off',
  'data-on-change': on((app, self) => app.onChangeName(self)),
} as const

const Applicant = (): Piece => (
  <Card id="LeadDetails_col_div" title={text.aboutYou}>
    <TextField id="fname" label={text.firstName} {...name} />
    <TextField id="mname" label={text.middleName} optional {...name} />
    <TextField id="lname" label={text.lastName} {...name} />
    <MobileField id="mobileno" hint={text.mobileHint} />
    <TextField id="pan" label={same('PAN')} optional data-reads="code" autocomplete="off" autocapitalize="characters" />
    <BirthDayField id="dob" optional data-on-change={born} />
  </Card>
)

const Product = (): Piece => (
  <Card title={text.wish}>
    <Picker
      id="product_name"
      label={text.product}
      openerClass="selectacdrop"
      container="selaccnumberlist"
      text="proddetails__prodname"
      short
      missing={words.chooseOne}
      open={on((app) => app.populateProdList())}
      choose={on((app, self) => app.onClickProdList(self))}
      retry={on((app) => app.getprodlov())}
    />
    <RadioGroup
      id="ldacctype"
      label={text.holders}
      value="no"
      options={[
        { value: 'no', text: text.alone },
        { value: 'yes', text: text.together },
      ]}
      data-on-change={on((app) => app.acctype())}
    />
    <Notice id="addacchol_row_main_div" hidden>
      {text.otherHolder}
    </Notice>
    <Notice id="custgaurow_sec_row_div" hidden>
      {text.guardian}
    </Notice>
  </Card>
)

/** The form for a savings account and the one for a deposit differ in their title. */
export const applicationPage = (screen: ScreenId, title: Text, leave: Call): PageSource =>
  page({
    screen,
    title,
    layouts: ['IB', 'MB'],
    definition: screenData({
      nodes: { proddetails: { list: true, interface: 'ApplyNowDummy', fields: textFields('prodcode', 'prodname') } },
      containers: { selaccnumberlist: { type: 'LIST', nodes: ['proddetails'], paginationstyle: 'NONE' } },
    }),
    view: () => (
      <>
        <TitleBar id="HeaderValue" title={title} back={leave} />
        <PageBody narrow>
          <Steps
            id="lead_steps"
            names={[words.details, same('OTP'), words.stepDone]}
            ids={isPhone() ? ['step1', 'step2', 'step3'] : ['userdetails_row_ul', 'sec_que_row_ul', 'change_pass_ul']}
          />
          <Step id="detailsrow_main_div">
            <Applicant />
            <Product />
            <ButtonBar id="detailapply_btnrow_navbar_ul">
              <Button label={text.apply} data-on-click={on((app) => app.createlead())} />
              {cancelButton(leave)}
            </ButtonBar>
          </Step>
          <OtpStage
            name={isPhone() ? 'otpmainrow' : 'summaryrow'}
            sentTo={text.otpSends}
            barId="confirmbtnow_btn_navbar_ul"
            referenceId="refno"
            resend={on((app) => app.regenPassOTP())}
            confirm={on((app) => app.leadotp())}
            cancel={on((app) => app.backapply())}
            isLast
          />
          <Step id="successrow_main_div" hidden>
            <Receipt
              id="leadstatus_main_div"
              outcome="good"
              title={text.received}
              note={text.whatNext}
              facts={[{ name: text.number, value: <span id="leadId" />, total: true }]}
            />
            <ButtonBar id="donebtnow_btn_navbar_ul">
              <LeaveButton data-on-click={leave} />
            </ButtonBar>
          </Step>
        </PageBody>
      </>
    ),
  })
