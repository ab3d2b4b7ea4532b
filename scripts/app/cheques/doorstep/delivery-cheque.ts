import { reportFailure } from '#core'
import { showFieldError, showFieldMissing } from '#morvane'
import { markProblems, type Notice } from '../../shared/orders/kit'
import { isChequeNumber } from '../fields'
import { askStatus, type ChequeStatus } from '../status'

const unusable = new Map([
  ['L', 'POPMSG_ID_100'],
  ['P', 'POPMSG_ID_101'],
  ['R', 'POPMSG_ID_102'],
  ['S', 'POPMSG_ID_103'],
])

function faultOf(number: string): Notice | undefined {
  if (!/^\d+$/.test(number)) return { code: 'ERR_DSB_VALIDSPL' }
  return isChequeNumber(number) ? undefined : { code: 'ERR_DSB_CHQNUMVALID' }
}

/** The cheque against which cash is brought. What the bank says of it holds for one account and one number. */
export class DeliveryCheque {
  #asked: { readonly subject: string; verdict: Promise<boolean> } | undefined

  constructor(
    private readonly field: HTMLInputElement,
    private readonly accountField: string,
  ) {}

  /** Whether it can be used; if not, the customer has been told. A check that is under way is awaited. */
  async passes(account: string, number: string): Promise<boolean> {
    const fault = faultOf(number)
    if (fault) return this.#refuse(fault)
    if (!account) {
      showFieldMissing(`${this.accountField}_opener`)
      return this.#forget()
    }
    const subject = `${account} ${number}`
    if (this.#asked?.subject !== subject) this.#asked = { subject, verdict: this.#cheqStatus(account, number, subject) }
    return this.#asked.verdict
  }

  /** What was typed stays, and is judged by the account that has been chosen. */
  judge(account: string): void {
    const number = this.field.value.trim()
    showFieldError(this.field.id, '')
    if (number) void this.passes(account, number)
  }

  async #cheqStatus(account: string, number: string, subject: string): Promise<boolean> {
    const status = await askStatus(account, number)
    if (this.#asked?.subject !== subject) return false
    if (!this.field.isConnected || this.field.value.trim() !== number) return this.#forget()
    if (status.outcome !== 'known') return this.#turnAway(status)
    const text = unusable.get(status.letter)
    if (text) return this.#refuse({ code: 'BA-COM-ERROR', text })
    if (status.letter === 'U') return true
    // A state that the app does not know is told once; after that the bank decides.
    this.#asked.verdict = Promise.resolve(true)
    void reportFailure('CRCSI_ERR_CHQSTATUSFAIL')
    return false
  }

  #refuse(notice: Notice): false {
    void markProblems([{ ...notice, fields: [this.field.id] }])
    return this.#forget()
  }

  /** What the bank has against the cheque stands at its field. That it says nothing is no fault of the entry. */
  #turnAway(status: Exclude<ChequeStatus, { outcome: 'known' }>): false {
    if (status.outcome !== 'failed' && status.reason)
      return this.#refuse({ code: 'BA-COM-ERROR', detail: status.reason })
    void reportFailure('SI_VIEW_GENERIC_ERROR')
    return this.#forget()
  }

  #forget(): false {
    this.#asked = undefined
    return false
  }
}
