/*
 * Puts the document handlers on `morvane.app`, where callers find them by name. An advice's answer
 * leads to `handOver`; on a device the saved file then comes back to one of the two success
 * handlers here, which opens it.
 */
import './contract'
import { provide } from '#morvane'
import { reportFailure } from '../../page/messages/kit'
import { neededSetting } from '../../page/state/settings'
import { download } from './browser-download'
import { adviceAnswered } from './deposit-advice'
import { openSaved } from './hand-over'
import { openDocument, openFormWindow } from './schedule-of-charges'

// The two success handlers differ only in the content key from which `openSaved` reads the file's
// name outside iOS.
provide(morvane.app, {
  download,
  saveBase64ToPdfSuccess: openSaved('filename'),
  saveBase64RdAdviceToPdfSuccess: openSaved('RDAdviceFileName'),
  saveBase64ToPdfFail: () => void reportFailure('Halv-DWNLD-FAILED'),
  fileContentSuccess: () => {},
  fileContentFail: () => void reportFailure('Halv-VIEW-DOC-FAILED'),

  FDAdviceResDetails: adviceAnswered('term'),
  RDAdviceResDetails: adviceAnswered('recurring'),

  openSOC: openDocument,
  openSOCVelmar: () => morvane.app.openSOC(`${neededSetting('HALVERNSITE')}/documents/premium-tier.pdf`),
})
globalThis.OpenEfileWin = openFormWindow
