/*
 * Lays out the payment of a single GST challan as three steps on one page: the form, a summary to
 * check, and a receipt. `GstPage` puts the title bar, the step markers and the OTP panels around
 * them. The view holds no payment data itself: it names the elements by id and passes on calls
 * typed by `GstTransferOps`. Both layouts use this markup, and `singlePlaces(isPhone())` gives the
 * steps their ids.
 */
import { calls, isPhone, page, type Piece, same } from '#page'
import { singlePlaces } from '../../scripts/app/taxes/places'
import type { GstTransferOps } from '../../scripts/app/taxes/UIUX_GSTTransfer'
import { AmountField, Beside, Card, MobileField, rupees, Step, Summary, TextField } from '../fragments'
import { words } from '../fragments/words'
import { PaymentEnd, PaymentSummary } from '../shared/payments/parts'
import { texts as payments } from '../shared/payments/texts'
import { paymentTitles } from '../shared/payments/titles'
import { figures, twoLines } from '../shared/transfers/parts'
import { texts as orders } from '../shared/transfers/texts'
import { singleData } from './data'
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

const on = calls<GstTransferOps>()
/**
 * Handed to `Proceed` as a prop, because its calls are typed to the names that both GST scripts
 * share. The back button of the title bar calls `backPresssed` instead.
 */
const cancel = on((app) => app.backClickEvent())

export default page({
  screen: 'UIUX_GSTTransfer',
  title: paymentTitles.gstPayment,
  layouts: ['IB', 'MB'],
  definition: singleData,
  // The steps stand in the same document, so one value needs a different id in each: the CPIN is
  // `cpin` in the form, `confirmcpin` in the summary and `cpnnumber` in the receipt.
  view: () => (
    <GstPage title={paymentTitles.gstPayment}>
      <Details />
      <PaymentSummary
        id={singlePlaces(isPhone()).summary}
        offerId={singlePlaces(isPhone()).offer}
        calls={signOffCalls()}
        lead={[
          { name: orders.amount, value: rupees('accbal_verify'), total: true },
          { name: words.from, value: twoLines('fromacc_name', 'fromacc_numgst') },
          { name: payments.to, value: texts.gst },
          { name: texts.cpin, value: figures('confirmcpin') },
          { name: same('IFSC'), value: figures('gstifsc') },
          { name: texts.mode, value: <span id="emailgst" /> },
          { name: words.mobile, value: figures('summ_mobile') },
          { name: words.email, value: <span id="summ_email" /> },
          { name: orders.remarks, value: <span id="remarks1" /> },
        ]}
      />
      <PaymentEnd
        id={singlePlaces(isPhone()).receipt}
        title={texts.LIT_GST_PAID}
        done={on((app) => app.done())}
        lookUp={lookUp}
        own={{
          amount: rupees('succ_comment'),
          from: figures('succaccno'),
          to: texts.gst,
          time: figures('Date_Timesgst'),
        }}
        facts={[{ name: texts.cpin, value: figures('cpnnumber') }]}
      />
    </GstPage>
  ),
})

/**
 * Keeps both CPIN entries alike. `tel` brings up a number pad but leaves the value as text, so
 * leading zeros survive. `props` comes last and therefore wins over these defaults.
 */
const Cpin = (props: Parameters<typeof TextField>[0]): Piece => (
  <TextField type="tel" inputmode="numeric" autocomplete="off" data-reads="code" {...props} />
)

const Details = (): Piece => (
  <Step id={singlePlaces(isPhone()).details}>
    <Beside even>
      <Card title={texts.challan} action={<Help />}>
        <Summary facts={payee('Account_type', 'ifscCode')} />
        <Cpin id="cpin" label={texts.cpin} hint={texts.cpinHint} />
        <Cpin id="recpin" label={texts.cpinAgain} />
        <AmountField id="amount" label={orders.amount} missing={texts.leastAmount} />
        <MobileField id="mobile" />
        <EmailField id="emailId" hint={texts.contactHint} />
      </Card>
      <Card title={texts.payment}>
        <AccountAndMode />
        <RemarksField id="remarks" />
        <GstTerms />
      </Card>
    </Beside>
    <Proceed cancel={cancel} />
  </Step>
)
