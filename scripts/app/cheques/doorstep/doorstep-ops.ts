/*
 * Supplies the handlers that the doorstep pages share, and the checks of an amount while it is
 * typed and once it is left. `visit` is a function, so the handlers can be built before the page
 * has loaded and each call finds the visit of that moment. The limits come from the record of the
 * visit's service.
 */
import { formatPaise, literal, refuseEntry, say } from '#core'
import { readAmount, markProblems } from '../../shared/orders/kit'
import { requestOps } from '../../shared/requests/kit'
import type { Doorstep } from './doorstep'
import type { DoorstepService } from './doorstep-records'

/** The names that all three pages call. */
export interface DoorstepOps {
  openDropDown: () => void
  validateAccNumber: (row: HTMLElement) => void
  TransactionAmountValidation: (field: HTMLInputElement, event: Event) => void
  amountcheck: (field: HTMLInputElement) => void
  termspop: () => void
  termsOK: () => void
  termsCancel: () => void
  backClickEvent: () => void
  DonePickup: () => void
  back: () => void
}

export function doorstepOps(visit: () => Doorstep): DoorstepOps {
  const { populateAccList, onClickAcctList, back } = requestOps(() => visit().road)
  const leave = (): void => visit().road.leave()
  return {
    openDropDown: populateAccList,
    validateAccNumber: onClickAcctList,
    // AmountValidation comes first, so the length is taken from what it leaves in the field: at
    // most 10 characters for cash and 16 for the pickup of cheques.
    TransactionAmountValidation: (field, event) => {
      morvane.app.AmountValidation(field, event)
      limitLength(field, visit().service.typing)
    },
    amountcheck: completeAmount,
    termspop: () => void visit().road.terms?.open(),
    termsOK: () => visit().road.terms?.agree(),
    termsCancel: () => visit().road.terms?.decline(),
    backClickEvent: leave,
    DonePickup: leave,
    back,
  }
}

export const tellNote = (): void => void say('BA_COM_INFO', literal('LIT_DSBNOTE'))

/** Refuses what is typed beyond the field's length. What groups the digits takes no room. */
export function limitLength(field: HTMLInputElement, { most, text }: DoorstepService['typing']): void {
  // With a limit of 10, "12,34,567.89" passes: it has 12 characters, but 10 without its commas.
  if (field.value.replaceAll(',', '').length > most) void refuseEntry(field, text)
}

/** Groups the amount of a field that has been left. */
function completeAmount(field: HTMLInputElement): void {
  // An empty field is left alone here; submitting reports it as missing.
  if (!field.value) return
  // The amount is in paise. One that cannot be read counts as 0 and is refused like any below
  // 1_00: "0.50" gives 50 and gets the notice, while "1" gives 100 and is grouped.
  const amount = readAmount(field.value) ?? 0
  if (amount >= 1_00) field.value = formatPaise(amount)
  else void markProblems([{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_252', fields: [field.id] }])
}
