import { formatPaise, say } from '#core'
import { startRangeSlider } from '#morvane'
import {
  type AwaitedState,
  Attachments,
  Entries,
  MenuGroups,
  Period,
  Picker,
  showProgress,
  Slider,
  type Standing,
  Terms,
} from '../shared/controls/kit'
import { banks, type Booking, bookingsOfAYear, branchesOf, operators, today } from './samples'

const termsLanguages: Readonly<Record<string, string>> = { hi: 'Hindi', ka: 'Kannada', ta: 'Tamil' }
const tell = (text: string): void => void say('BA-COM-ERROR', text)

/** How a screen works with the controls: made at each visit, filled from replies, asked before an order. */
export class Examples {
  readonly bank = new Picker<{ name: string }>('bankName')
  readonly branch = new Picker<{ name: string; ifsc: string }>('branchName')
  readonly operator = new Picker<{ name: string }>('operatorName')
  readonly soughtBank = new Picker<{ name: string }>('soughtBank')
  readonly period = new Period('period', { today, earliest: new Date(2025, 3, 1), months: 3 })
  readonly bookings = new Entries<Booking>('bookings', ({ isCredit }) => (isCredit ? 'credit' : 'debit'))
  readonly dayLimit = new Slider('dayLimit')
  readonly atmLimit = new Slider('atmLimit')
  readonly proof = new Attachments('proof', { types: ['pdf', 'jpg', 'jpeg'], kilobytes: 512, most: 2 })
  readonly terms = new Terms('accepted', 'rechargesTC')
  readonly menu = new MenuGroups('services')

  constructor() {
    // The sign-in does this for every other page.
    morvane.app.storeContent('termsConLang', termsLanguages[morvane.user.language] ?? '')
    this.bank.show(banks)
    this.soughtBank.show(banks)
    this.operator.show(operators)
    this.period.set('week')
    this.searchBookings()
    this.showLimits('ready')
    startRangeSlider(document.getElementById('amountRange')!, {
      min: 0,
      max: 1_00_000_00,
      step: 1_000_00,
      write: (paise) => `₹${formatPaise(paise)}`,
      released: () => {},
    })
    this.showDelivery({ at: 1, state: 'running' })
  }

  showBanks(state: AwaitedState): void {
    if (state === 'waiting') this.bank.wait()
    else if (state === 'failed') this.bank.fail()
    else this.bank.show(state === 'ready' ? banks : [])
    this.branch.disable()
    this.bank.open()
  }

  bankChosen(row: Element): void {
    this.branch.show(branchesOf(this.bank.take(row).name))
  }

  checkBank(): void {
    const branch = this.bank.check() && this.branch.check()
    if (branch) tell(branch.ifsc)
  }

  searchBookings(): void {
    const days = this.period.check()
    if ('kind' in days) return
    this.bookings.show(bookingsOfAYear().filter(({ date }) => date >= days.from && date <= days.to))
  }

  showBookings(state: Exclude<AwaitedState, 'ready'>): void {
    if (state === 'waiting') this.bookings.wait()
    else if (state === 'failed') this.bookings.fail()
    else this.bookings.show([])
  }

  shareBooking(button: Element): void {
    tell(this.bookings.entryOf(button).reference)
  }

  showLimits(state: 'ready' | 'disabled' | 'empty'): void {
    this.dayLimit.set({ min: 1_00, max: 10_00_000_00 }, 2_50_000_00)
    this.atmLimit.set({ allowed: [0, 10_000_00, 25_000_00, 50_000_00, 1_00_000_00] }, 25_000_00)
    for (const slider of [this.dayLimit, this.atmLimit]) {
      if (state === 'empty') slider.clear()
      else slider.setEnabled(state === 'ready')
    }
  }

  tellLimits(): void {
    tell(`${this.dayLimit.amount} and ${this.atmLimit.amount} paise`)
  }

  takeProof(sourceType: string): void {
    if (!this.proof.checkRoom()) return
    morvane.plugin.camera({
      action: 'base64',
      sourceType,
      successCallback: 'morvane.app.proofTaken',
      failureCallback: 'morvane.app.nothing',
    })
  }

  proofTaken(picture: string): void {
    void this.proof.addPicture(`Document_${Date.now()}.jpg`, picture)
  }

  sendPapers(): void {
    if (!this.proof.check() || !this.terms.check()) return
    tell(this.proof.files.map(({ DocName, Base64 }) => `${DocName}: ${Base64.slice(0, 12)}`).join(', '))
  }

  togglePapers(): void {
    for (const id of ['proof_ctrl_grp_div', 'accepted']) document.getElementById(id)?.toggleAttribute('disabled')
  }

  showDelivery(standing: Standing): void {
    showProgress('delivery', standing, ['24-Feb-2026', '26-Feb-2026 · POD 7741 0025'])
  }
}
