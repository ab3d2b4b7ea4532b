/*
 * Passes the search for a single case on to OneCase, which loading must have created before
 * launchListOfSR can use it.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToStart } from '../shared/menus/way-back'
import { OneCase } from './one-case'

let oneCase: OneCase

const app = screenOps(
  {
    load_UIUX_TrackPendingStatus: (): void => void (oneCase = new OneCase()),
    launchListOfSR: (): void => void oneCase.find(),
    backclickfunc: backToStart,
  },
  { window: { backPressed: backKey(backToStart) } },
)
export type TrackCaseOps = typeof app
