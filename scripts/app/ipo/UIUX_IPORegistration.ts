/*
 * Binds the events of the registration page to a RegistrationFlow and passes each on to its list,
 * its form or the flow itself. Load only makes the flow; the list is fetched when the page is
 * shown, so load has to come first. The OTP events go to the shared signing object.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { RegistrationFlow } from './registration/registration'
import { clientIdProblem, dpIdProblem } from './registration/registration-rules'

/**
 * Unset until load has run. The handlers read it at the time of the event, so they reach the flow
 * of the current visit.
 */
let flow: RegistrationFlow

const addNew = (): void => flow.addNew()
const back = (): void => flow.back()
const leave = (): void => flow.leave()

const app = screenOps(
  {
    // A new flow for each load keeps the entries of an earlier visit out of this one.
    load_UIUX_IPORegistration: (): void => void (flow = new RegistrationFlow()),
    UIUX_IPORegistration_Shown: (): void => void flow.list.fetch(),
    ipo_BeneficiaryDetails: (): void => void flow.list.fetch(),
    ipo_BeneficiaryUnCheck: (box: HTMLElement): void => flow.list.untickOthers(box),
    ipo_BeneficiaryDelete: (button: HTMLElement): void => void flow.list.remove(button),

    ipo_regaddnew: addNew,
    ipo_addIPOregistration: addNew,
    DropDepNameClick: (): void => flow.form.depository.open(),
    DepositoryNameClick: (row: Element): void => flow.form.chooseDepository(flow.form.depository.itemOf(row)),
    populateAccNumber: (): void => flow.form.funding.picker.open(),
    selectedAccNumber: (row: Element): void => flow.form.funding.take(row),
    dematTyped: (field: HTMLInputElement): void => flow.form.typed(field),
    // Both id fields share one handler and differ only in the rule that it is given.
    dpIdLeft: (): void => flow.form.left(dpIdProblem),
    clientIdLeft: (): void => flow.form.left(clientIdProblem),
    NickNameOnChange: (): void => void flow.form.nicknameLeft(),
    termsandconditions: (): void => void flow.form.terms.open(),
    termsok: (): void => flow.form.terms.agree(),
    termsclose: (): void => flow.form.terms.decline(),

    ipo_confirm: (): void => void flow.confirm(),
    ipo_edit: (): void => flow.edit(),
    ipo_submit: (): void => void flow.submit(),
    ipo_otpconfirm: signing.confirm,
    regenerateOTP: signing.resend,
    // Not the same as ipo_cancel, which takes the way of the back key.
    ipo_regdtlscancel: (): void => flow.reopen(),
    ipo_done: leave,
    ipo_cancel: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type RegistrationOps = typeof app
