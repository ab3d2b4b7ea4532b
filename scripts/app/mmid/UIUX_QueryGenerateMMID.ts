import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { composerAnswers } from '../shared/sharing/kit'
import { back, cancel, MmidPage, sharePanel } from './mmid-page'
import { byMail, bySms } from './share'

let mmid: MmidPage

const app = screenOps(
  {
    load_UIUX_QueryGenerateMMID: (): void => void (mmid = new MmidPage()),
    populateAccListQGM: (): void => mmid.account.open(),
    onClickAccListQGM: (row: HTMLElement): void => void mmid.pick(row),
    closetoggle: (): void => toggleModal(sharePanel),
    sendTransSMS: (): void => mmid.share(bySms),
    sendTransEmail: (): void => mmid.share(byMail),
    ...composerAnswers,
    cancelmmid: cancel,
    backclickMMID: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type QueryGenerateMmidOps = typeof app
