import {
  answeredBy,
  callBank,
  countedWait,
  emptyCredential,
  fingerprintTable,
  keepCredential,
  literal,
  messageText,
  mpinBoxIds,
  otpRequest,
  readText,
  reasonOf,
  releaseBusy,
  type ReplyText,
  rowsIn,
  runStatement,
  say,
  sendStatement,
  type TableAnswer,
} from '#core'
import { screenOps, type ServerCallback, whenBuilt } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import { empty, typed } from './attempt/entry'
import { sendToFrontDoor } from './phone-factors/known-phone'
import type { SensorRefusal } from './phone-factors/contract'
import { tellRefusal } from './phone-factors/sensor'

/**
 * Fingerprint login is turned on and off with the MPIN. Turned on, the phone keeps the sealed MPIN behind the owner's
 * finger and remembers that in its table:
 *
 *     mpinconfirm            the bank checks the MPIN: as a sign-off for a signed-in customer, by itself before
 *     storeSecureStorageFN   the owner touches the sensor
 *     checkFPTtable          the phone takes note
 */
let isAtWork = false
/** From the bank's word to the phone's store, and no longer. */
let sealed = ''

const openSwitch = (): void => morvane.util.launchScreen('UIUX_Fingerprint')

function takeMpin(): string {
  const digits = mpinBoxIds.map(typed).join('')
  empty(...mpinBoxIds)
  sealed = morvane.app.getPass(digits)
  return digits
}

function proven(): void {
  if (FPTMODE === 'ENABLE') return app.storeSecureStorageFN()
  sealed = ''
  morvane.app.deleteSqliteFPTtable()
}
function refused(code: string, reason: string, look = {}): void {
  sealed = ''
  void say(code, look, reason)
}

/** What signs in lies in the store, but nothing leads to it. */
async function notRecorded(): Promise<void> {
  FPTMODE = 'DISABLE'
  emptyCredential()
  await say('BA_COM_ERROR', literal('LIT_FPT_CREATEDFAILED'))
  openSwitch()
}

const checkedBeforeLogin: ServerCallback = (_callId, _interface, status, errors) => {
  isAtWork = false
  releaseBusy()
  if (status === 'success') return proven()
  const code = errors[0]?.errorCode ?? ''
  if (['MRV-DM-001', 'USR_NOT_REG'].includes(code)) return void sendToFrontDoor()
  refused('BA_COM_ERROR', code ? literal('LIT_MPIN_FAILED') : messageText('BA_GENERIC_ERROR'))
}

const checkedBySignOff: ServerCallback = (_callId, _interface, status, errors, body) => {
  const verdict = body?.OTPValServiceResponse as { status?: string; errorMessage?: ReplyText } | undefined
  if (status === 'success' && verdict?.status === 'True') return proven()
  if (status === 'success')
    return refused('BA_COM_ERROR', readText(verdict?.errorMessage) || messageText('BA_GENERIC_ERROR'))
  const code = errors[0]?.errorCode
  if (code === 'OTPTIME') refused('QPLD-ERROR-001', reasonOf(errors), countedWait(reasonOf(errors)))
  else refused('BA_COM_ERROR', code === 'VAL-FAIL-MPIN' ? literal('LIT_MPIN_FAILED') : reasonOf(errors))
}

const app = screenOps(
  {
    load_UIUX_FingerprintMPIN: (): void => {
      if (!gCustomerContext.customerno) morvane.app.fetchUsertable()
      releaseBusy()
    },
    UIUX_FingerprintMPIN_Shown: (): void => whenBuilt(() => document.getElementById('mpin1')?.focus()),

    mpinconfirm: (): void => {
      if (isAtWork) return
      if (mpinBoxIds.map(typed).join('').length < mpinBoxIds.length) {
        empty(...mpinBoxIds)
        return void say('BA_COM_ERROR', messageText('POPMSG_ID_233'))
      }
      if (LOGINFPTMODE === 'POSTLOGIN') app.mpinconfirmPostLogin()
      else app.mpinconfirmPreLogin()
    },
    mpinconfirmPreLogin: (): void => {
      const { plugin } = morvane
      isAtWork = true
      takeMpin()
      morvane.app.startLoader()
      plugin.store('USERID', plugin.deviceId())
      callBank(
        'FingerprintMPIN',
        { lUserId: plugin.deviceId(), mPin: sealed },
        (...reply) => app.preloginMpinCB(...reply),
        { paint: true },
      )
    },
    preloginMpinCB: checkedBeforeLogin,

    mpinconfirmPostLogin: (): void => {
      const { app: core } = morvane
      core.storeContent('GMPIN', takeMpin())
      core.storeContent(
        'MPINREQ',
        JSON.stringify(otpRequest({ CustomerGroup: 'customer', ucic: gCustomerContext.customerno })),
      )
      core.setCallBack((...reply) => app.confirmOTPResp(...reply), 'GenOTP', 'GenOTP')
      app.validateAuthMPin()
    },
    validateAuthMPin: (): void => morvane.app.validateAuthPin(),
    confirmOTPResp: checkedBySignOff,

    storeSecureStorageFN: (): void => {
      const userId = morvane.plugin.deviceId()
      const password = sealed
      sealed = ''
      if (userId) keepCredential({ userId, password }, true, answeredBy('successRegisterFPTfn', 'failureRegisterFPTfn'))
      else void say('BA_GENERIC_ERROR')
    },
    successRegisterFPTfn: (): void => app.checkFPTtable(),
    failureRegisterFPTfn: (refusal: SensorRefusal): void =>
      void tellRefusal(refusal, 'FPT_TRY_AGAIN', isAndroid ? refusal.errorMessage : ''),

    checkFPTtable: (): void => runStatement('checkFPTtable', fingerprintTable.read),
    checkFPTtableSuccess: (answer: TableAnswer): void => {
      if (!rowsIn(answer).length) return app.createSqliteFPTtable()
      if (FPTMODE !== 'ENABLE') return morvane.app.deleteSqliteFPTtable()
      FPTMODE = 'DISABLE'
      void say('FPT_SUCCESS_MSG').then(app.checkFPTtableSuccessPopCB)
    },
    checkFPTtableFail: (): void => app.createSqliteFPTtable(),
    checkFPTtableSuccessPopCB: (): void => (LOGINFPTMODE === 'PRELOGIN' ? morvane.app.logoutDisplay() : openSwitch()),

    createSqliteFPTtable: (): void => runStatement('createSqliteFPTtable', fingerprintTable.create),
    createSqliteFPTtableSuccess: ({ sqlResult }: TableAnswer): void =>
      sqlResult === 'success' ? app.existFPTTableSuccess() : void notRecorded(),
    createSqliteFPTtableFail: (): void => app.createSqliteTable(),
    createSqliteTable: (): void => void notRecorded(),
    existFPTTableSuccess: (): void => sendStatement(fingerprintTable.add, answeredBy('InsertFPTSuccessCB')),
    InsertFPTSuccessCB: async ({ sqlResult }: TableAnswer): Promise<void> => {
      if (sqlResult !== 'success') return notRecorded()
      FPTMODE = 'DISABLE'
      await say('BA_COM_SUCCESS', literal('LIT_FPT_SUCCESS'))
      morvane.util.launchScreen(LOGINFPTMODE === 'PRELOGIN' ? 'UIUX_LOGIN' : 'UIUX_Fingerprint')
    },

    backToFingerPrintScr: openSwitch,
    cancelToFingerPrintScr: openSwitch,
  },
  { window: { backPressed: backKey(openSwitch) } },
)
export type FingerprintMpinOps = typeof app
