import { messageText, say, setText } from '#core'
import { screenOps } from '#morvane'
import { takeDigits, typedIn } from '../shared/controls/parts'
import { markProblems } from '../shared/orders/notice'
import { addressPincode, entered } from '../shared/details/address-places'
import type { Pincode } from '../shared/details/pincode'
import { keepRoute } from '../shared/details/route'
import { type AddressEntry, addressFields, lineProblems, addressRules } from './rules/address-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<AddressEntry>
const shared = assistedOps(() => request)
let pincode: Pincode

async function submit(): Promise<void> {
  if (!entered('usrSelState1') && !(await pincode.isAnswered())) return
  await request.road.proceed(Object.fromEntries(addressFields.map((id) => [id, entered(id)])) as AddressEntry)
}

const app = screenOps(
  {
    ...shared,
    load_UIUX_Assisted_ChangeCommunicationAddr: (): void => {
      setText('CCA_custno', gCustomerContext.customerno)
      pincode = addressPincode('usrSelPincdcomm')
      void (request = new AssistedRequest(addressRules)).open()
    },
    termspopCC: (): void => void request.road.terms?.open(),
    termsOKCC: (): void => request.road.terms?.agree(),
    termsCancelCC: (): void => request.road.terms?.decline(),
    chooseRoute: (): void => {
      if (keepRoute('Two', 'BA_COM_INFO', 'LIT_Assisted_Diy_msg_comm'))
        void say('BA-COM-INFO', messageText('LIT_Assisted_Commu_Addr'))
    },
    validateAddress: ({ id }: HTMLInputElement): void => void markProblems(lineProblems(id, typedIn(id))),
    loadCityDataFromPincode: (field: HTMLInputElement): void => {
      takeDigits(field)
      pincode.typed()
    },
    pincodeLeft: (): void => void pincode.left(),
    SubmitSRAddrCh: (): void => void submit(),
    verifyOTP: (): void => void request.handIn(),
    closeChangeComm: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type AddressOps = typeof app
