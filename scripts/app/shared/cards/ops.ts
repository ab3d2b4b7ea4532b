/*
 * Builds the handler objects that card pages call by name, passing presses on to the card table,
 * the card choice, the lock or the sign-off. The table and the service arrive as functions called
 * at each press, so the handlers can be built before either exists and reach whichever is current.
 */
import { cardLock, rowOf, signing } from '#core'
import type { CardChoice } from './card-choice'
import type { CardTable } from './table'

/** The names that the cards and their lock call on every card screen. */
export interface TableOps {
  selectActive: (seat: HTMLElement, event: Event) => void
  Debitcardfn: (eye: HTMLElement) => void
  Debitlimitfn: (eye: HTMLElement) => void
  toggleOn: (field: HTMLInputElement) => void
  cont: () => void
  cont1: () => void
  fn_Otpcancel: () => void
}

export const tableOps = (table: () => CardTable | undefined, pick: (row: number) => void): TableOps => ({
  selectActive: (seat, event) => {
    // The eyes and the lock switch lie inside the card, so a press on them bubbles here and must
    // not also choose it.
    if (!(event.target as Element).closest('.eye, .lock-switch')) pick(rowOf(seat))
  },
  // Without a table the press does nothing.
  Debitcardfn: (eye) => table()?.faces.toggleNumber(eye),
  Debitlimitfn: (eye) => table()?.faces.toggleLimit(eye),
  toggleOn: (field) => table()?.faces.changeLock(field),
  cont: cardLock.goOn,
  cont1: signing.resend,
  fn_Otpcancel: cardLock.leave,
})

/** The names that every service's page calls. */
export interface ServiceOps extends TableOps {
  cardsChanged: () => void
  dropdown: () => void
  setCardtNo: (row: HTMLElement) => void
  sendOtp1: () => void
  validateOtp1: () => void
  backClickEvent: () => void
  cancel: () => void
  Done: () => void
}
interface Service {
  readonly choice: CardChoice
  readonly repaint: () => void
  readonly back: () => void
  readonly leave: () => void
}

export const serviceOps = (service: () => Service): ServiceOps => ({
  ...tableOps(
    () => service().choice.table,
    (row) => service().choice.choose(row),
  ),
  cardsChanged: () => service().repaint(),
  dropdown: () => service().choice.field?.open(),
  // Takes the same path as a press on a card, which keeps field and frame on one card.
  setCardtNo: (row) => service().choice.choose(rowOf(row)),
  sendOtp1: cardLock.sign,
  validateOtp1: signing.confirm,
  backClickEvent: () => service().back(),
  cancel: () => service().leave(),
  Done: () => service().leave(),
})
