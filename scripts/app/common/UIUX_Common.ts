/** What the screens for service requests, nominees and documents share. Loaded behind the rest of the core. */
import './contract'
import './gates'
import { literal, openScreen } from '#core'
import { provide } from '#morvane'
import { namesakeRecord } from '../shared/nominee/namesake'

// Sets the starting values of the globals that the contract declares; `satisfies` holds their
// names and types to it.
Object.assign(globalThis, {
  uploadDocARR: { BCC_IDProof: [], BCC_fileType: [] },
  BCCIDProofPrev: undefined,
  BCCIDProofCurr: undefined,
  base64: [],
  base641: [],
  imageList: [],
  imageList1: [],
  SRNum: undefined,
  pageName: undefined,
  videochattime: '09:00 - 18:00',
  videochatTimeMSG: '9am - 6pm',
  videosystime: '',
  videoOfficeTiming: true,
  statInterval: '',
  rr: '',
} satisfies Partial<typeof globalThis>)

/** An account number begins with its kind. */
const listOf: Readonly<Record<string, 'SavingsAccount' | 'CurrentAccount' | 'Deposits'>> = {
  1: 'SavingsAccount',
  2: 'CurrentAccount',
  3: 'Deposits',
  4: 'Deposits',
}
/**
 * The detail follows the literal directly, with no space put between them.
 */
const tell = (code: string, detail = ''): void => morvane.util.displayMessage('BA_COM_INFORM', literal(code) + detail)

provide(morvane.app, {
  // The first digit picks the one list to search: a number beginning with 2 is sought among
  // current accounts only. An empty number, or another first digit, gives undefined.
  getAccountObj: (accountNo) => {
    const list = listOf[accountNo?.[0] ?? '']
    return list && gCustomerContext[list].find(({ acctId }) => acctId === accountNo)
  },
  // A title of blanks alone counts as none; any other is returned untrimmed.
  getAccountTitle: (accountNo) => {
    const title = morvane.app.getAccountObj(accountNo)?.codGoalName ?? ''
    return title.trim() ? title : ''
  },
  // Changes the caller's own record and returns it; without a record nothing is read from the
  // page.
  nomineNamereq: (record) => record && Object.assign(record, namesakeRecord(morvane.data.getElemValue('nom_name'))),
  NomNamePOP: (answer) => {
    if (answer) morvane.app.onProceed?.()
    else document.getElementById('nom_name')?.focus()
  },
  panValidation: () => {
    if (!lmobile) fromDeposit = true
    openScreen('UIUX_OpenNewDeposit')
  },
  // Keeps the first option: five options become one, and an empty list stays empty.
  clearDropDown: (selectId) => {
    const select = document.getElementById(selectId)
    if (select instanceof HTMLSelectElement) select.length = Math.min(select.length, 1)
  },
  console: () => {},

  // The container may send null for the path, which would otherwise be shown as text.
  fileOpenSuccess: ({ filePath }) => tell('LIT_FILE_CHOSEN', filePath ?? ''),
  fileOpenFail: () => tell('LIT_FILE_BROWSER_FAILED'),
  showCapturedImageFail: () => tell('LIT_CAMERA_FAILED'),
})
