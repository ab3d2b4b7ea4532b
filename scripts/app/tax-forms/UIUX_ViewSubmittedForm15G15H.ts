/*
 * Connects the screen of submitted forms to one SubmittedForms object, made anew on each load with
 * the current year. The load must come first, as the other handlers on the list use that object.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { leaveSubmitted, SubmittedForms } from './submitted'
import { bankTime } from '#core'

let forms: SubmittedForms

const app = screenOps(
  {
    load_UIUX_ViewSubmittedForm15G15H: (): void => void (forms = new SubmittedForms(bankTime().getFullYear())),
    UIUX_ViewSubmittedForm15G15H_Shown: (): void => forms.seek(),
    populateyearList: (): void => forms.years.open(),
    clickyearList: (row: HTMLElement): void => {
      // list is given no year, so the row has to be taken before it is called.
      forms.years.take(row)
      void forms.list()
    },
    getSubmittedForm15G15HDetails: (): void => void forms.list(),
    downloadForm15GH: (button: HTMLElement): void => void forms.download(button),
    closeViewSubmittedFom15G15H: leaveSubmitted,
    backpresssed: leaveSubmitted,
  },
  { window: { backPressed: backKey(leaveSubmitted) } },
)
export type SubmittedFormsOps = typeof app
