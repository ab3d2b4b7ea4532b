import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { takeOnly } from '../shared/controls/parts'
import { ifscSearchNames, openPayeeList, type PayeeKind } from '../shared/payees/kit'
import { AddPayee } from './add-payee'

declare global {
  interface PageGlobals {
    BankTypeClick: (control: HTMLElement) => void
    PrefMdeClick: () => void
    PrefListClick: (row: HTMLElement) => void
    AddBenClick: () => void
  }
}

let adding: AddPayee
const search = ifscSearchNames(() => adding.form.search)
const confirm = (): void => void adding.confirm()
const back = (): void => adding.back()
const kindOf = ({ id }: HTMLElement): PayeeKind => (/(SameBank|__0)$/.test(id) ? 'same' : 'other')

const app = screenOps(
  {
    ...search.app,
    load_UIUX_AddBeneficiary: (): void => void (adding = new AddPayee()),

    regexMask: takeOnly,
    validateacc: (field: HTMLInputElement): void => adding.form.accountChanged(field),
    checkIntraAccno: (field: HTMLInputElement): void => adding.form.sameBankAccountLeft(field),
    checkQVMAcc: (field: HTMLInputElement): void => adding.form.againChanged(field),
    checkOthAcc: (field: HTMLInputElement): void => adding.form.againChanged(field),
    checkIFSC: (field: HTMLInputElement): void => adding.form.ifscLeft(field),
    benNameOnChange: (field: HTMLInputElement): void => adding.form.nameChanged(field),
    NRIvalidateMobileSameBank: (field: HTMLInputElement): void => adding.form.mobileChanged(field),
    NRIvalidateMobileOtherBank: (field: HTMLInputElement): void => adding.form.mobileChanged(field),
    validateEmailid: (field: HTMLInputElement): void => adding.form.emailChanged(field),

    QvmPayee: (): void => void adding.proceed('same'),
    confirmPayee: (): void => void adding.proceed('other'),

    sendOtp: confirm,
    sendmpin: confirm,
    sendfrs: confirm,
    validateOTP: signing.confirm,
    confirmMpin: signing.confirm,
    regenerateOTP: signing.resend,

    stepBack: back,
    CancelSecond: (): void => adding.toForm(),
    CancelFirst: (): void => adding.toHub(),
    done: (): void => adding.done(),
    backClickEvent: back,
    navToTransfer: (): void => adding.sendMoney(),
    launchDashboard: openPayeeList,
  },
  {
    window: {
      ...search.window,
      BankTypeClick: (control) => void adding.switchTo(kindOf(control)),
      DropAccClick: () => adding.form.choices.type.open(),
      AccTypeClick: (row) => adding.form.typeChosen(row),
      PrefMdeClick: () => adding.form.choices.mode.open(),
      PrefListClick: (row) => adding.form.choices.takeMode(row),
      FocusDetected: (press) => press.preventDefault(),
      AddBenClick: (): void => (adding.form.kind === 'same' ? app.QvmPayee() : app.confirmPayee()),
      backPressed: backKey(back),
    },
  },
)
export type AddBeneficiaryOps = typeof app
