import { closePanel, openPanel, runCall } from '#morvane'
import { callBank, fetchServiceMatrix, onceHandsAreFree, quietly, say } from '#core'

/**
 * Once a session the bank may want the contact details confirmed before the customer goes on. Each entry that asks has
 * a name; after the answer the entry runs again.
 */
const entries: Readonly<Record<string, string>> = {
  Transfer: 'funTransferlist',
  Payment: 'funpayment',
  Service: 'funServices',
  FD: 'dep_summary',
  RD: 'RDep_summary',
  Investment: 'investToggFun',
  FRS: 'funFRS',
  Profile: 'funprofSet',
  ContactUs: 'funContactUs',
  ApplyInsurance: 'applyInsuranceIB',
  Finger: 'funFingerprint',
  Deposit: 'onClickBookDeposit',
  Rewards: 'onClickRewards',
}
const panel = 'generateMMID_main_div'

/**
 * The bank says it beside what mandate holders may do. Nothing waits for the answer: a home that stands already, with
 * the customer's details in, asks them now.
 */
export async function askWhetherDue(): Promise<void> {
  if (!gProfileFirst || gOffline || Object.keys(NreScreenStatus).length) return
  await quietly(fetchServiceMatrix)
  const home = document.querySelector('[id^="scr_"][id$="DashboardHome_main"]')
  if (home) onceHandsAreFree(home, () => gCustomerContextFlag && !gDemolertShown && processDemographic())
}

function processDemographic(): void {
  if (!gProfileAlert || !gProfileFirst) return
  const waiting = entries[gDemoGrapicFrom]
  // On the web the home stands below the question: there is nothing to go back to.
  gDemoRedirectFun = waiting || lmobile ? `morvane.app.${waiting ?? 'fnHdrHome'}()` : ''
  gDemolertShown = true
  if (lmobile) morvane.util.launchScreen('UIUX_DemographicNew')
  else showDemographicPopup()
}

function showDemographicPopup(): void {
  showDetails()
  openPanel(panel)
}

export function showDetails(): void {
  const { app } = morvane
  maskedEmailLength = ''
  app.getMaskedMobEmail()
  const { addrLn1, addrLn2, addrLn3, city, pnCd } = gCustomerContext
  morvane.data.setElemValue('demographicMobile', maskedMobLength)
  morvane.data.setElemValue('demographicMail', maskedEmailLength)
  morvane.data.setElemValue('demographicAddress', [addrLn1, addrLn2, addrLn3, city, pnCd].filter(Boolean).join(', '))
}

const updateDemographicStatus = (): void => {
  const request = { Casa: '', Fd: '', Rd: '', DemoUpdate: 'Yes', ucic: gCustomerContext.customerno }
  callBank('NreNroCheckingAccounts', request, () => {}, { reply: 'NreNroCheckingAccounts_Res', async: true })
}

/** The answer is known: what the customer wanted before goes on. */
function closeDemographicPopup(): void {
  closePanel(panel)
  gProfileFirst = false
  const waiting = gDemoRedirectFun
  gDemoRedirectFun = ''
  if (waiting) runCall(waiting)
}

/** Contact details are changed by a service request. */
async function submitDemographic(): Promise<void> {
  const isWanted = await say('MRV-Demo-Edit')
  if (!isWanted) return
  closePanel(panel)
  gProfileFirst = false
  gProfileServiceRedirect = true
  morvane.app.redirectToSR()
}

export const contactDetailsOps = {
  processDemographic,
  updateDemographicStatus,
  submitDemographic,
  closeDemographicPopup,
}
