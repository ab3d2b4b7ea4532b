import { setText } from '#core'
import { screenOps } from '#morvane'
import { takeOnly, typedIn } from '../shared/controls/parts'
import type { Papers } from './papers/papers'
import { type NameEntry, nameRules } from './rules/name-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<NameEntry>
const shared = assistedOps(() => request)
const certificates = (): Papers => request.papers('certificate')

const app = screenOps(
  {
    ...shared,
    load_UIUX_Assisted_NameChangeRequest: (): void => {
      setText('gucic', gCustomerContext.customerno)
      setText('gname', gCustomerContext.name)
      void (request = new AssistedRequest(nameRules)).open()
    },
    termspopName: (): void => void request.road.terms?.open(),
    termsOKName: (): void => request.road.terms?.agree(),
    termsCancelName: (): void => request.road.terms?.decline(),
    validname: (field: HTMLInputElement): void => takeOnly(field, 'A-Za-z '),
    fileType: (): void => void certificates().askTypes(),
    populateCertificateList: (): void => certificates().openTypes(),
    onClickCertificateList: (row: HTMLElement): void => void certificates().chooseType(row),
    multiFileUpload1: (input: HTMLInputElement): void => void certificates().pick(input),
    scanPhotocertificate: (): void => certificates().photograph('Camera'),
    uploadPhotocertificate: (): void => certificates().photograph('Photo'),
    showCapturedUsrPhotocertificate: ({ encodedImage }: { encodedImage: string }): void =>
      void certificates().addPicture(encodedImage),
    deleteDocImgData1: (button: HTMLElement): void => certificates().remove(button),
    deleteDocImgDataOtherDocMB: (button: HTMLElement): void => certificates().remove(button),
    submitconfirmation: (): void => void request.road.proceed({ name: typedIn('newName') }),
    exit: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type NameOps = typeof app
