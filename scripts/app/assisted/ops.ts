import { backKey } from '../shared/controls/kit'
import { requestOps } from '../shared/requests/kit'
import type { RequestOps } from '../shared/requests/ops'
import { type CallOps, callOps } from '../shared/video-call/kit'
import type { Papers } from './papers/papers'
import type { AssistedRequest } from './request'

interface Picture {
  readonly encodedImage: string
}
export interface AssistedOps extends RequestOps, CallOps {
  idProofList: () => void
  populateIDList: () => void
  onClickIDList: (row: HTMLElement) => void
  multiFileUpload: (input: HTMLInputElement) => void
  scanPhoto: () => void
  uploadPhoto: () => void
  showCapturedUsrPhoto: (result: Picture) => void
  deleteDocImgData: (button: HTMLElement) => void
  deleteDocImgDataMB: (button: HTMLElement) => void
}

/** The names that every assisted page calls. Those of its form, its terms and its exit are the screen's own. */
export function assistedOps<Entry>(request: () => AssistedRequest<Entry>): AssistedOps {
  const proof = (): Papers => request().papers('proof')
  const back = (): void => void request().call.leave(() => request().road.back())
  return {
    ...requestOps(() => request().road),
    ...callOps(() => request().call),
    back,
    backPresssed_DIY: backKey(back),
    idProofList: () => void proof().askTypes(),
    populateIDList: () => proof().openTypes(),
    onClickIDList: (row) => void proof().chooseType(row),
    multiFileUpload: (input) => void proof().pick(input),
    scanPhoto: () => proof().photograph('Camera'),
    uploadPhoto: () => proof().photograph('Photo'),
    showCapturedUsrPhoto: ({ encodedImage }) => void proof().addPicture(encodedImage),
    deleteDocImgData: (button) => proof().remove(button),
    deleteDocImgDataMB: (button) => proof().remove(button),
  }
}
