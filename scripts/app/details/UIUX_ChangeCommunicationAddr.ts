import { correct } from '#core'
import { screenOps } from '#morvane'
import { takeDigits } from '../shared/controls/parts'
import { keepRoute } from '../shared/details/route'
import { requestOps } from '../shared/requests/kit'
import { AddressChange, validateAddress } from './address-change'

/** An Aadhaar number as its card has it. */
const inGroups = (text: string): string => text.replace(/\d{4}(?=\d)/g, '$&-')

let change: AddressChange
const { back, backPresssed_DIY } = requestOps(() => change.road)

const app = screenOps(
  {
    back,
    load_UIUX_ChangeCommunicationAddr: (): void => void (change = new AddressChange()).open(),
    addressOption: (): void => void keepRoute('One', 'BA-COM-INFO', 'MSG_THRUASIST'),
    aadharVirtual: ({ value }: HTMLInputElement): void => change.proof.choose(value === '0' ? 'U' : 'V'),
    formatAadharNumeric: (field: HTMLInputElement): void => {
      takeDigits(field)
      if (!/\D/.test(field.value)) correct(field, inGroups)
      change.proof.edited()
    },
    virtualIdTyped: (field: HTMLInputElement): void => {
      takeDigits(field)
      change.proof.edited()
    },
    numericotp: takeDigits,
    generateAadharOtp: (): void => void change.proof.sendOtp(),
    regenerateAadhaarOTP: (): void => void change.proof.sendOtp(),
    verifyOtp: (): void => void change.verify(),
    comSamAsAadhar: ({ value }: HTMLInputElement): void => void change.choose(value === '0' ? 'same' : 'typed'),
    validateAddress,
    loadCityDataFromPincode: (field: HTMLInputElement): void => {
      takeDigits(field)
      change.pincode.typed()
    },
    pincodeLeft: (): void => void change.pincode.left(),
    termspopComAddr: (): void => void change.terms.open(),
    termsOKComAddr: (): void => change.terms.agree(),
    termsCancelComAddr: (): void => change.terms.decline(),
    SubmitSRAddrCh: (): void => void change.submit(),
    closeForm15G15HSubmission: (): void => change.road.leave(),
  },
  { window: { backPressed: backPresssed_DIY } },
)
export type ChangeAddressOps = typeof app
