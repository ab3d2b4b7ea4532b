import {
  answeredBy,
  captureFace,
  captureFault,
  messageText,
  ownLanding,
  releaseBusy,
  say,
  setShown,
  setText,
  signing,
  signOff,
  type SignOffRules,
  tellUnknown,
} from '#core'
import { closePanel, openPanel, screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import { type FaceChange, outcomeOf, registration, removal } from './phone-factors/face-registration'
import type { FaceCapture } from './phone-factors/contract'

/** Which way the page serves is settled when it opens, whatever the bank says later. */
const isRegistered = lFrsCustReg

function openHub(): void {
  morvane.app.startLoader()
  morvane.util.launchScreen('UIUX_ProfileSettingsMain')
}
function openDashboard(): void {
  morvane.app.startLoader()
  morvane.util.launchScreen(gCustomerContextFlag ? ownLanding() : 'UIUX_DashboardLanding')
}

/** Nobody agrees to terms that could not be read. */
function showTerms(): void {
  const clauses = app
    .loadOfflineTCDataFRS()
    .map((clause) => Object.assign(document.createElement('p'), { textContent: clause }))
  if (!clauses.length) return void say('BA_GENERIC_ERROR')
  document.getElementById('face_terms')?.replaceChildren(...clauses)
  openPanel('FRS_Tnc_modal_main_div')
}

async function sign(change: FaceChange): Promise<void> {
  const rules: SignOffRules = {
    request: () => change.request(gCustomerContext.customerno),
    carried: true,
    repeatable: true,
    factor: () => 'otp',
    resend: 'same',
    ids: { otpPanel: 'otprow_main_div' },
    say: change.say,
  }
  const answer = await signOff(rules)
  if (answer.outcome === 'done') return finish(change, outcomeOf(change, answer.body))
  if (answer.outcome === 'unknown') return tellUnknown(answer.reason, 'CHANGE').then(openHub)
  if (answer.outcome !== 'refused') return
  if (answer.code === 'INVALIDCUSTOMER') return morvane.app.logoutDisplay()
  if (answer.code === 'FRS-REG-PRESENT') lFrsCustReg = true
  if (answer.leave) openHub()
}

async function finish(change: FaceChange, { done, reason }: ReturnType<typeof outcomeOf>): Promise<void> {
  if (!done) {
    await say('BA_COM_ERROR', reason || messageText(change.failed))
    return openHub()
  }
  lFrsReg = lFrsCustReg = change !== removal
  for (const row of ['FRS_register_roww', 'FRS_deregister_roww']) setShown(row, false)
  setText('datetime', morvane.app.generateDateTime())
  setShown('frssuccessrow_main_div', true)
  await say('BA_COM_INFO', messageText(change.done))
  if (change === removal) morvane.app.logoutDisplay()
  else app.regSucess()
}

const app = screenOps(
  {
    load_UIUX_FRSregistration: (): void => {
      setShown('FRS_register_roww', !isRegistered)
      setShown('FRS_deregister_roww', isRegistered)
      releaseBusy()
    },
    agreementFRS: showTerms,
    loadOfflineTCDataFRS: (): readonly string[] => {
      const file = `FaceRegistrationTC${morvane.app.retrieveContent('termsConLang') ?? ''}`
      return (morvane.app.getJSONfileData(file) || []) as readonly string[]
    },
    closeTERMSANDCOND: (): void => closePanel('FRS_Tnc_modal_main_div'),
    agreed: (): void => app.OkTncFRS(true),
    declined: (): void => app.OkTncFRS(false),
    OkTncFRS: (isAgreed: boolean): void => {
      app.closeTERMSANDCOND()
      if (isAgreed) app.registerFRS()
      else openHub()
    },

    registerFRS: (): void => captureFace(answeredBy('regFRSsuccess', 'regFRSfail')),
    regFRSsuccess: ({ capturedImgBase64 }: FaceCapture): void => {
      morvane.plugin.store('USERID', morvane.plugin.deviceId())
      void sign(registration(capturedImgBase64, devImei))
    },
    regFRSfail: ({ error }: { readonly error?: unknown }): void =>
      void say('BA_COM_ERROR', captureFault(error)).then(app.backClickEvent),
    deRegisterFRS: (): void => void sign(removal),

    confirmFrsRegOtp: signing.confirm,
    regenFrsRegOtp: signing.resend,

    regSucess: openDashboard,
    donefrssuccess: (): void => (lFrsCustReg ? openDashboard() : morvane.app.logoutDisplay()),
    closeFRS: openHub,
    backpresssed: openHub,
    backClickEvent: openHub,
  },
  { window: { backPressed: backKey(openHub) } },
)
export type FrsRegistrationOps = typeof app
