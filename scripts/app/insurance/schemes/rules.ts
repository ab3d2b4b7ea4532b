/*
 * Holds what differs between the two schemes as plain data, so that the shared code need not
 * branch on the scheme.
 */
import type { SchemeRules } from './contract'

export const lifeCover: SchemeRules = {
  scheme: 'PMJJBY',
  certificate: 'PmjjbyDmsReport',
  txnTp: '4',
  recordsGender: true,
  recordedAddress: (part) => ['nomLine1', 'nomLine2', 'nomLine3', 'state', 'city', 'zip'].map(part).join(','),
  countsWait: true,
  leavesWhenRefused: true,
}

export const accidentCover: SchemeRules = {
  scheme: 'PMSBY',
  certificate: 'PmsbyDmsReport',
  collectionSetting: 'PMSBYACCOUNT',
  txnTp: '3',
  recordsGender: false,
  // The first line keeps its place even when empty; later blanks are dropped.
  recordedAddress: (part) =>
    [part('nomLine1'), ...['nomLine2', 'nomLine3', 'city', 'state', 'zip'].map(part).filter(Boolean)].join(','),
  countsWait: false,
  leavesWhenRefused: false,
  mailModule: 'PMSBY',
}
