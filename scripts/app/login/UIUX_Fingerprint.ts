import {
  answeredBy,
  dropWaitingCall,
  fingerprintLogin,
  fingerprintTable,
  literal,
  messageText,
  onceAccountsAreIn,
  ownLanding,
  releaseBusy,
  runStatement,
  say,
  type TableAnswer,
} from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import type { Sensor, SensorRefusal } from './phone-factors/contract'
import { faultOfSensor, tellRefusal } from './phone-factors/sensor'

/** The switch of fingerprint login shows what the phone remembers, never what was pressed. */
const lock = (): HTMLInputElement | null => document.querySelector<HTMLInputElement>('#fptlock')
function show(isOn: boolean): void {
  Object.assign(lock() ?? {}, { checked: isOn, disabled: false })
}

const cameFrom = (screen: ScreenId): boolean => morvane.data.prevscrid === screen
const isBeforeLogin = (): boolean => cameFrom('UIUX_LOGIN') || LOGINFPTMODE === 'PRELOGIN'

function back(): void {
  const way: ScreenId = isBeforeLogin()
    ? 'UIUX_LOGIN'
    : cameFrom('UIUX_ProfileSettingsMain')
      ? 'UIUX_ProfileSettingsMain'
      : ownLanding()
  morvane.app.startLoader()
  morvane.util.launchScreen(way)
}

/** The MPIN page needs to know whose phone this is: after a login the accounts come first. */
function goOn(mode: 'ENABLE' | 'DISABLE'): void {
  FPTMODE = mode
  app.customerdetailscheck()
}

const app = screenOps(
  {
    load_UIUX_Fingerprint: (): void => {
      app.loadPageCheckFPTtable()
      releaseBusy()
    },
    loadPageCheckFPTtable: (): void => runStatement('loadPageCheckFPTtable', fingerprintTable.read),
    loadPageCheckFPTtableSuccess: (answer: TableAnswer): void => show(fingerprintLogin.read(answer)),
    loadPageCheckFPTtableFail: (): void => show(fingerprintLogin.lastKnown()),

    onchageSwitchFP_New: (): void => {
      const isWanted = lock()?.checked
      Object.assign(lock() ?? {}, { disabled: true })
      if (isWanted) app.registerFPTBioCheck()
      else void say('FPT_ENABLEDISABLE_CONFIRM').then((confirmed) => app.userEnableDisableCB(confirmed))
    },
    userEnableDisableCB: (confirmed: unknown): void => (confirmed === true ? app.fptDisableYes() : app.fptDisableNo()),
    fptDisableYes: (): void => goOn('DISABLE'),
    fptDisableNo: (): void => app.loadPageCheckFPTtable(),

    registerFPTBioCheck: (): void =>
      morvane.plugin.biometricAvailability(answeredBy('registerFPTBioCheckSuccess', 'registerFPTBioCheckFail')),
    registerFPTBioCheckSuccess: (sensor: Sensor): void => {
      const fault = faultOfSensor(sensor)
      if (fault) void say('BA_COM_ERROR', messageText(fault)).then(app.loadPageCheckFPTtable)
      else app.callFingerPrintMPIN()
    },
    registerFPTBioCheckFail: (refusal: SensorRefusal): void => {
      const told = isAndroid
        ? say('BA_COM_ERROR', literal('LIT_FPT_ATONEREGISTER'))
        : tellRefusal(refusal, 'MRV-CNT-232')
      void told.then(app.loadPageCheckFPTtable)
    },
    callFingerPrintMPIN: (): void => goOn('ENABLE'),

    customerdetailscheck: (): void => {
      morvane.app.startLoader()
      if (isBeforeLogin()) return app.launchFingerprintmpin()
      if (!gCustomerContextFlag) return onceAccountsAreIn('morvane.app.launchFingerprintmpin()')
      dropWaitingCall()
      app.launchFingerprintmpin()
    },
    launchFingerprintmpin: (): void => morvane.util.launchScreen('UIUX_FingerprintMPIN'),
    accountsNotFetched: () => {
      if (lock()) app.loadPageCheckFPTtable()
    },
    backToFingerPrint: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type FingerprintOps = typeof app
