/*
 * Lets the customer stop one cheque or a run of cheques and give a reason. The form goes into
 * `RequestPage` together with the handlers for proceeding, signing, leaving and finishing. Phones
 * have a further button before the stop takes effect, and several operations have a separate phone
 * form.
 */
import { calls, isPhone, page, screenData, textFields } from '#page'
import { stopPlaces } from '../../scripts/app/cheques/places'
import type { StopOps } from '../../scripts/app/cheques/UIUX_StopChequePay'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { NumberField } from './parts'
import { texts } from './texts'

const on = calls<StopOps>()
/**
 * Shared by the first and the last cheque number. The element type is written out because the
 * handler is made here, away from the field that would otherwise supply it.
 */
const checkDigits = on((app, self: HTMLInputElement) => app.validatechequeno(self))

/**
 * The shared account list is registered under the key `accountList`, and the reasons under
 * `reasonList`. The two pickers below refer to these exact keys, and `Reasonlist__Reason` joins
 * the node's name to its field.
 */
export default page({
  screen: 'UIUX_StopChequePay',
  title: serviceNames.stopCheque,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...accountData.nodes,
      Reasonlist: { list: true, interface: 'ReasonListIface', fields: textFields('Reason', 'val') },
    },
    containers: {
      accountList: accountData.containers.accountlist,
      reasonList: { type: 'LIST', nodes: ['Reasonlist'], paginationstyle: 'NONE' },
    },
  }),
  // On a phone the first button only says to go on, and `last` describes the final one, marked as
  // dangerous. Elsewhere `isPhone() && …` yields false, so the first button itself carries the
  // stop wording. The last cheque number is optional, so a single cheque can be stopped by filling
  // in just the first. `labelId` differs by device too, so code that looks the label up must know
  // both ids.
  view: () => (
    <RequestPage
      title={serviceNames.stopCheque}
      places={stopPlaces}
      proceed={on((app) => (isPhone() ? app.submitStopChequePayMb() : app.submitStopChequePay()))}
      proceedLabel={isPhone() ? words.goOn : texts.stop}
      leave={on((app) => app.cancelStopChequePay())}
      leaveAs={words.back}
      finish={on((app) => (isPhone() ? app.doneStopChequePayMb() : app.doneStopChequePay()))}
      last={isPhone() && { label: texts.stop, look: 'danger' }}
      signs={{
        otp: on((app) => app.genOTP()),
        mpin: on((app) => app.sendmpin()),
        face: on((app) => app.sendfrs()),
        resend: on((app) => app.resendOtp()),
        confirmOtp: on((app) => app.doneStopChequePayOtpMb()),
        confirmMpin: on((app) => app.confirmMpin()),
      }}
      about={[texts.stopNote]}
      facts={{ account: words.account, cheque: texts.cheque, count: texts.count, reason: texts.reason }}
      done={{ title: texts.stopped, note: texts.stoppedNote }}
    >
      <AccountField id="SCP_Account" container="accountList" choose={on((app, self) => app.onClickAccList(self))} />
      <NumberField
        id="SCP_StartChequeNo"
        label={texts.firstCheque}
        hint={texts.whereNumber}
        data-on-change={checkDigits}
      />
      <NumberField
        id="SCP_StopChequeNo"
        label={texts.lastCheque}
        labelId={isPhone() ? 'EndCheqNum' : 'endcheqno'}
        hint={texts.lastChequeNote}
        optional
        data-on-change={checkDigits}
      />
      <Picker
        id="SCP_Reason"
        openerClass="selectReasonDrop"
        label={texts.reason}
        container="reasonList"
        text="Reasonlist__Reason"
        short
        missing={words.chooseOne}
        open={on((app) => app.populateReasonList())}
        choose={on((app, self) => app.onClickReasonList(self))}
      />
    </RequestPage>
  ),
})
