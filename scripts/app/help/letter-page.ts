/*
 * Sends a letter to the bank as a case and judges the reply. LetterPage validates the form,
 * prepares a PendingOrder with the written letter and confirms it; the rules supply the request
 * and the judge. An ending that holds an order closes the page, any other leaves it ready for
 * another try.
 */
import { type CaseReply, letterRequest, literal, messageText, say, writtenLetter } from '#core'
import { focusFirstRefused } from '#morvane'
import { judgeCase } from '../shared/cases/case'
import { byId } from '../shared/controls/parts'
import { type OrderRules, PendingOrder, reasonsOf, type Verdict } from '../shared/orders/kit'

type Letter = ReturnType<typeof writtenLetter>

/** A refusal gives every reason that the bank has. */
function judge(reply: CaseReply): Verdict {
  const verdict = judgeCase()(reply)
  const reasons = reasonsOf(reply.createDigiCaseResponse).filter(Boolean)
  // The general verdict stands unless this is a refusal with at least one reason that is not
  // empty. With two reasons the detail is the literal and then both, parted by spaces.
  if (verdict.outcome !== 'refused' || !reasons.length) return verdict
  const detail = [literal('LIT_BA_ELE_ERROR_WRITETOUS'), ...reasons].join(' ')
  return { outcome: 'refused', notice: { code: 'BA_COM_ERROR', detail } }
}

const rules: OrderRules<Letter, Letter> = {
  check: () => [],
  freeze: (letter) => letter,
  signOff: (letter) => ({
    name: 'createDigiCase_Req',
    reply: 'createDigiCase_Res',
    paint: true,
    body: letterRequest(letter),
  }),
  judge,
  whereabouts: 'own list',
  withoutUnknownStep: true,
  refresh: () => {},
}

/** The form "Write to us" as a page. What was typed stays after a refusal; a letter that may have arrived is gone. */
export class LetterPage {
  readonly #pending = new PendingOrder(rules)
  readonly #form = byId('id_comment')
  #isSent = false

  constructor(private readonly leave: () => void) {
    morvane.app.quibsfn()
  }

  async send(): Promise<void> {
    const { app } = morvane
    // Nothing sets #isSent back, so after a letter has gone this page sends no second one; a new
    // letter needs a new LetterPage.
    if (this.#isSent) return
    if (!app.validateForm() || !app.customValidation()) return focusFirstRefused()
    if (!(await this.#pending.prepare(writtenLetter()))) return
    const ending = await this.#pending.confirm(() => this.#form.isConnected)
    // Returns before #isSent is set, so send can run again.
    if (!ending || !('order' in ending)) return
    this.#isSent = true
    // An ending can hold an order without a reference: then there is no number to tell, and the
    // page is left without the notice.
    if ('reference' in ending) {
      app.storeContent('REF_ID', ending.reference)
      await say('BA_COM_INFO', messageText('POPMSG_ID_305') + ending.reference)
    }
    this.leave()
  }
}
