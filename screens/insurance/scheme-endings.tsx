/*
 * Draws the three ways a scheme's payment can end: paid, declined or unknown. All three steps are
 * in the page from the start, hidden, under ids the caller passes in `steps`. They show the same
 * facts, such as the premium, the account and the time, through `fact`, and each has its own
 * operation for leaving.
 */
import { calls, isPhone, type Piece, same } from '#page'
import type { SchemeStep } from '../../scripts/app/insurance/schemes/places'
import type { SchemeOps } from '../../scripts/app/insurance/schemes/screen'
import { Button, ButtonBar, LeaveButton, Notice, Receipt, Step } from '../fragments'
import { words } from '../fragments/words'
import { fact } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { texts as payments } from '../shared/payments/texts'
import { texts as orders } from '../shared/transfers/texts'
import { texts } from './texts'
import { SeeOrder } from '../shared/orders/see-order'

const on = calls<SchemeOps>()

/**
 * An element id may stand only once in a page, and the premium appears in all three endings. So
 * the id is optional, and only the paid receipt passes one, prmAmtCnfrm.
 */
export const premium = (id?: string): Piece => (
  <>
    {same('₹')}
    {fact('premium', id)}
  </>
)
/**
 * Used by both the paid and the unknown ending, which is why it carries no element id of its own.
 */
const application = { name: texts.application, value: fact('applicationId') }

/**
 * A paid premium and an active policy are separate matters: the receipt step also holds a hidden
 * notice for an activation still pending, with a button that calls updatePolicyStatus. The
 * declined ending offers another try. The unknown ending does not, as the payment may have gone
 * through, and leads to the bank statement instead. Sharing by SMS is for the phone only.
 */
export const Endings = ({ steps }: { steps: Readonly<Record<SchemeStep, string>> }): Piece => (
  <>
    <Step id={steps.receipt} hidden>
      <Notice id="activationPending" kind="warning" title={texts.pending} hidden>
        <p>{texts.pendingNote}</p>
        <Button look="secondary" small label={texts.activate} data-on-click={on((app) => app.updatePolicyStatus())} />
      </Notice>
      <Receipt
        outcome="good"
        title={texts.paid}
        amount={premium('prmAmtCnfrm')}
        note={<span id="policyActive">{texts.active}</span>}
        from={fact('account', 'accNoCnfrm')}
        reference={fact('reference', 'txnid_no')}
        time={fact('time', 'dateTimeTextSuc')}
        facts={[application]}
      >
        <Button
          id="downloadReceipt"
          look="quiet"
          icon="download"
          label={texts.certificate}
          data-on-click={on((app) => app.downloadReceipt())}
        />
        {isPhone() && <Button look="quiet" icon="share" label={words.bySms} data-on-click={on((app) => app.share())} />}
        <Button look="quiet" icon="share" label={orders.byMail} data-on-click={on((app) => app.shareEmailOwn())} />
      </Receipt>
      <ButtonBar>
        <LeaveButton data-on-click={on((app) => app.doneMBPmjjby())} />
      </ButtonBar>
    </Step>
    <Step id={steps.declined} hidden>
      <Receipt
        outcome="refusal"
        title={texts.declined}
        amount={premium()}
        note={texts.declinedNote}
        from={fact('account')}
        time={fact('time', 'dateTimeTextFail')}
      />
      <ButtonBar>
        <Button label={texts.retry} data-on-click={on((app) => app.retryPayment())} />
        <LeaveButton look="secondary" data-on-click={on((app) => app.retryCancel())} />
      </ButtonBar>
    </Step>
    <Step id={steps.unknown} hidden>
      <Receipt
        outcome="warning"
        title={payments.unknown}
        amount={premium()}
        note={texts.unknownNote}
        from={fact('account')}
        time={fact('time')}
        facts={[application]}
      />
      <ButtonBar>
        <SeeOrder label={serviceNames.statement} opens="UIUX_BankStatement" />
        <LeaveButton look="secondary" data-on-click={on((app) => app.fnBack())} />
      </ButtonBar>
    </Step>
  </>
)
