/*
 * Puts the document functions on the app: downloads, what follows a saved PDF, deposit advices and
 * the schedule of charges.
 */
import './contract'
import { provide } from '#morvane'
import { neededSetting } from '../state/settings'
import { download } from './browser-download'
import { adviceAnswered } from './deposit-advice'
import { openSaved } from './hand-over'
import { reportFailure } from './report-failure'
import { openDocument, openFormWindow } from './schedule-of-charges'

provide(morvane.app, {
  download,
  saveBase64ToPdfSuccess: openSaved('filename'),
  saveBase64RdAdviceToPdfSuccess: openSaved('RDAdviceFileName'),
  saveBase64ToPdfFail: () => reportFailure('Halv-DWNLD-FAILED'),
  fileContentSuccess: () => {},
  fileContentFail: () => reportFailure('Halv-VIEW-DOC-FAILED'),

  FDAdviceResDetails: adviceAnswered('term'),
  RDAdviceResDetails: adviceAnswered('recurring'),

  openSOC: openDocument,
  // Reads the site setting at each call and goes through the app's own openSOC, so a replacement
  // of that function takes effect here too.
  openSOCVelmar: () => morvane.app.openSOC(`${neededSetting('HALVERNSITE')}/documents/premium-tier.pdf`),
})
globalThis.OpenEfileWin = openFormWindow
