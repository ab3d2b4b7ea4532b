/*
 * Binds the handlers of the screen to one Creation. The customer picks the sides and the
 * frequency, and the form then goes through submit and confirm. The handlers look `form` up when
 * they are called, so they follow whichever Creation the last load made.
 */
import { groupedAsGiven, signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { takeDigits } from '../shared/controls/parts'
import { wholeRupees } from './checks'
import { Creation } from './creation'
import { leaveForMenu } from './exits'
import { IntraaccountNRE } from './sides'

let form: Creation
const done = (): void => leaveForMenu('CreateSI')
const back = (): void => form.back()

const app = screenOps(
  {
    // A second load replaces the Creation, so a choice or a pending order held by the earlier one
    // does not carry over. The start of the sides is not waited for.
    load_UIUX_CreateSI: (): void => {
      form = new Creation()
      void form.sides.start()
    },
    UIUX_CreateSI_Shown: (): void => form.shown(),

    openFromList: (): void => form.sides.account.open(),
    dropFromChoose: (row: HTMLElement): void => void form.sides.pickAccount(row),
    openFromTransferList: (): void => form.sides.type.open(),
    dropTransferChoose: (row: HTMLElement): void => void form.sides.pickType(row),
    openToList: (): void => form.sides.payee.open(),
    dropToChoose: (row: HTMLElement): void => void form.sides.pickPayee(row),
    listPayeesAgain: (): void => void form.sides.listPayees(),
    IntraaccountNRE,
    openFromPurposeList: (): void => form.sides.purpose.open(),
    dropPurposeChoose: (row: HTMLElement): void => form.sides.pickPurpose(row),
    openPayList: (): void => form.frequency.open(),
    dropPayChoose: (row: HTMLElement): void => void form.frequency.take(row),

    formateCreateSiAmt: (field: HTMLInputElement): void => {
      morvane.app.formatNumberamount(field)
      // Reads what the line above left in the field, so the order matters. With 1,000.75 there,
      // `wholeRupees` gives 1000.00, which goes back through `groupedAsGiven`; an empty result
      // leaves the field alone.
      const amount = wholeRupees(field.value)
      if (amount) field.value = groupedAsGiven(amount)
    },
    preventAlpha: takeDigits,
    satdateCheck: (): void => void form.checkDays(),
    apsrdateCheck: (): void => void form.checkDays(),
    termsandconditions: (): void => void form.terms.open(),
    // Whatever is not 'cancel' counts as agreeing.
    termscancel: (choice: string): void => (choice === 'cancel' ? form.terms.decline() : form.terms.agree()),

    submitSI: (): void => void form.submit(),
    edit: (): void => form.edit(),
    OtpScreen: (): void => void form.confirm(),
    validateOTP: signing.confirm,
    regenerateOTP: signing.resend,
    otpcancel: signing.giveUp,

    stepBack: back,
    openInstructions: (): void => form.openList(),
    done,
    DONE: done,
    backClickEvent: done,
  },
  { window: { backPressed: backKey(back) } },
)
export type CreateSIOps = typeof app
