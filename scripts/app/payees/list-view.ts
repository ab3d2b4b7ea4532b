/*
 * Draws the list of payees and moves through it. paint fills the rows and clears the marks, single
 * marks one of them, and turnBy and markEnds serve the strip on the web. Rows are known only by
 * their position, so a number is good until the next paint. On the phone no wheel or scroll
 * listeners are set.
 */
import { literal, setShown, setText } from '#core'
import { byId, paintedRows, paintList } from '../shared/controls/parts'
import type { Payee } from '../shared/payees/kit'

/** The payees on the page: rows on the phone, a strip of cards on the web. */
export class PayeeRows {
  readonly list = byId('fgp_manageBen_list_ul')

  constructor() {
    this.list.classList.add(lmobile ? 'listswipe' : 'payee-strip')
    if (lmobile) return
    // Not passive, because #wheeled calls preventDefault, which a passive listener may not do. The
    // scroll listener only reads, so it can be passive.
    this.list.addEventListener('wheel', (event) => this.#wheeled(event), { passive: false })
    this.list.addEventListener('scroll', () => this.markEnds(), { passive: true })
  }

  paint(payees: readonly Payee[]): void {
    paintList(
      'manageBen_list',
      payees.map((payee) => ({
        beneficiaryName: payee.name,
        nickName: payee.nick,
        beneficiaryAccountNo: payee.account,
        beneficiaryIfsc: payee.ifsc,
        beneficiaryBankName: payee.kind === 'same' ? literal('LIT_PAYEE_OWN_BANK') : payee.bank,
      })),
    )
    paintedRows(this.list).forEach((row, at) => {
      // Row and payee are matched by position: the rows must stand in the order of the payees
      // handed to paintList.
      const { active, ifsc } = payees[at]!
      row.classList.toggle('inactive', !active)
      setShown(`ifsc_label_${at}`, ifsc !== '')
    })
    // No row has the number -1, so this clears every mark.
    this.single(-1)
    setText('totalben', String(payees.length))
  }

  /** One row shows its actions, one card is marked. */
  single(chosen: number): void {
    paintedRows(this.list).forEach((row, at) => {
      row.classList.toggle(lmobile ? 'active-btn' : 'active', at === chosen)
      if (lmobile) row.querySelector('.row')!.setAttribute('aria-expanded', String(at === chosen))
    })
  }

  turnBy(pages: number): void {
    const page = Math.ceil(this.list.scrollLeft / this.#pageWidth - 0.05) + pages
    this.list.scrollTo({ left: page * this.#pageWidth })
  }

  markEnds(): void {
    if (lmobile) return
    const { scrollLeft, scrollWidth, clientWidth } = this.list
    byId('payees_previous').setAttribute('aria-disabled', String(scrollLeft < 1))
    // Scroll positions can be fractions, so less than one pixel from the end counts as the end:
    // 599.5 + 300 is more than 900 - 1.
    byId('payees_next').setAttribute('aria-disabled', String(scrollLeft + clientWidth > scrollWidth - 1))
  }

  get #pageWidth(): number {
    // The next page starts one gap beyond the visible width: three cards of 90 with gaps of 15
    // fill 300, and the fourth card begins at 315.
    return this.list.clientWidth + Number.parseFloat(getComputedStyle(this.list).columnGap)
  }

  /** A wheel sends many events for one turn of the finger. */
  #wheeledAt = -Infinity
  #wheeled(event: WheelEvent): void {
    // Zooming with Ctrl and mostly sideways movement are left to the browser.
    if (event.ctrlKey || Math.abs(event.deltaY) <= Math.abs(event.deltaX)) return
    event.preventDefault()
    // Events that come too soon are swallowed, yet do not move #wheeledAt: after a turn at 1000
    // ms, one at 1200 is dropped and one at 1300 turns again. Starting at -Infinity lets the first
    // event through.
    if (event.timeStamp - this.#wheeledAt < 300) return
    this.#wheeledAt = event.timeStamp
    this.turnBy(event.deltaY < 0 ? 1 : -1)
  }
}
