/*
 * Builds the screen on which a customer ticks deposits, fills in Form 15G or 15H for them and
 * signs it off. RequestPage supplies the frame; this code hands it the deposit list, the steps of
 * both forms, the facts to show before signing and the calls for each stage. The markup holds
 * empty spans and row templates whose ids join a node and a field of the screen data, and events
 * go to the TaxFormOps script. A separate hidden step covers a request that was filed without its
 * form attached.
 */
import { calls, isPhone, page, type Piece, screenData, textFields } from '#page'
import { form15G, form15H, places, unlinkedStep } from '../../scripts/app/tax-forms/forms'
import type { TaxFormOps } from '../../scripts/app/tax-forms/UIUX_Form15G15H'
import { Button, ButtonBar, errorLine, LeaveButton, Receipt, RecordList, rupees, Step } from '../fragments'
import { Awaited } from '../shared/controls'
import { RequestPage } from '../shared/requests/parts'
import { formSteps } from './form'
import { labels, texts } from './texts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<TaxFormOps>()
/**
 * Shared by the request page and the unlinked step, so both ways out run the same closing call.
 */
const leave = on((app) => app.closeForm15G15HSubmission())
/**
 * OTP, MPIN and face sign-off all start with this call. It passes no argument, so the script has
 * to learn from elsewhere which way the customer picked.
 */
const sign = on((app) => app.generateOTP())
const confirm = on((app) => app.confirmOTP())

/**
 * The label wraps the whole row, so a click on the account or the amount also ticks the box. The
 * box passes itself to onSelectDeposit, which is how the script can tell the rows apart. The error
 * line repeats the id given to Awaited; change the two together.
 */
const depositList = (): Piece => [
  <Awaited id="depositsAwaited">
    <RecordList container="depositList">
      <label class="choice tax-form-deposit">
        <input type="CHECKBOX" data-on-change={on((app, self) => app.onSelectDeposit(self))} />
        <span class="row-main">
          <span id="DepositAc__Accum_0" class="figures" />
          <span id="DepositAc__acctTp_0" class="row-note" />
        </span>
        <span class="amount">{rupees('DepositAc__availbal_0')}</span>
      </label>
    </RecordList>
  </Awaited>,
  errorLine({ id: 'depositsAwaited' }),
]

/**
 * For a request that has a reference but no attached form. Its button calls
 * updateDigiDocumentDetails to attach the same form again rather than submit a second one, and the
 * reference stays in view for the branch.
 */
const unlinked = (): Piece => (
  <Step id={unlinkedStep} hidden>
    <Receipt
      outcome="warning"
      title={texts.unlinked}
      note={texts.unlinkedNote}
      reference={<span data-fact="reference" class="figures" />}
    />
    <ButtonBar>
      <Button label={texts.attach} data-on-click={on((app) => app.updateDigiDocumentDetails())} />
      <LeaveButton look="secondary" data-on-click={leave} />
    </ButtonBar>
  </Step>
)

/**
 * One shape serves both forms, but each form gets a node of its own below, because the steps of
 * 15G and 15H are drawn on the same page and their ids must not clash.
 */
const years = { list: true, fields: textFields('nextYear') } as const
const incomes = { list: true, fields: textFields('deposit_acc_no', 'amount_of_income') } as const
/**
 * Spread into each container, which then adds its nodes. The const assertion keeps 'LIST' and
 * 'NONE' as literal types instead of widening them to string.
 */
const whole = { type: 'LIST', paginationstyle: 'NONE' } as const

export default page({
  screen: 'UIUX_Form15G15H',
  title: serviceNames.taxForm,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      DepositAc: { list: true, fields: textFields('Accum', 'acctTp', 'availbal') },
      assesYearDetails15G: years,
      assesYearDetails15H: years,
      form15GSelectedDepositAc: incomes,
      form15HSelectedDepositAc: incomes,
    },
    containers: {
      depositList: { ...whole, nodes: ['DepositAc'] },
      form15GAssessmentYear: { ...whole, nodes: ['assesYearDetails15G'] },
      form15HAssessmentYear: { ...whole, nodes: ['assesYearDetails15H'] },
      form15g_selectedDepositList: { ...whole, nodes: ['form15GSelectedDepositAc'] },
      form15h_selectedDepositList: { ...whole, nodes: ['form15HSelectedDepositAc'] },
    },
  }),
  // The proceed callback asks isPhone when it is clicked, since the two layouts have different
  // script methods for going on. Both forms are drawn up front through extra, with every step
  // hidden.
  view: () => (
    <RequestPage
      title={serviceNames.taxForm}
      places={places}
      about={[texts.purpose, texts.whichForm, texts.together]}
      proceed={on((app) => (isPhone() ? app.proceedForm15GHMobile() : app.proceedForm15G15HSubmission()))}
      leave={leave}
      facts={{
        form: texts.form,
        name: labels.name,
        pan: labels.pan,
        year: labels.prev_year,
        deposits: texts.deposits,
        income: texts.interest,
      }}
      factIds={{ form: 'summary_from_heading', name: 'summary_from_name' }}
      last={{ label: texts.submit }}
      unknownNote={texts.unknownNote}
      list={serviceNames.submittedForms}
      done={{ title: <span id="form_submit_success_msg" />, note: texts.done }}
      signs={{
        otp: sign,
        mpin: sign,
        face: sign,
        resend: on((app) => app.regenerateOTP()),
        confirmOtp: confirm,
        confirmMpin: confirm,
      }}
      extra={{ name: texts.form, children: [formSteps(form15G), formSteps(form15H)] }}
      steps={unlinked()}
    >
      <div class="card-head">
        <h2>{texts.chooseDeposits}</h2>
      </div>
      {depositList()}
    </RequestPage>
  ),
})
