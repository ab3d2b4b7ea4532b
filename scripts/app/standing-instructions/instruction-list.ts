import { literal, messageText, publish, reasonOf, type ReplyBody, reportFailure, rowOf, setShown, setText } from '#core'
import { type Answer, ask } from '#morvane'
import { paintList, Questions, showAwaited } from '../shared/controls/kit'
import { comingFrom } from './exits'
import { accountPicker, typePicker } from './pickers'
import { type Listed, readableDay, readListing } from './replies'
import { query } from './requests'
import { listedFrequencies, literalOf } from './vocabulary'

const place = 'instructions_awaited'

/** The instructions of one account, to this bank or to others. */
export class InstructionList {
  readonly #from = comingFrom()
  readonly account = accountPicker(this.#from?.account)
  readonly type = typePicker()
  readonly #questions = new Questions(place)
  #instructions: readonly Listed[] = []

  /** Whoever comes from no instruction, and has none within the bank, begins with those to other banks. */
  open(): Promise<void> {
    if (this.#from) this.type.chooseTerm(this.#from.type)
    return this.load(!this.#from)
  }

  async load(isOpening = false): Promise<void> {
    const [account, type] = [this.account.chosen?.cardNb, this.type.chosen!.term]
    this.#instructions = []
    if (!account) return showAwaited(place, 'empty')
    showAwaited(place, 'waiting')
    const { name, body, ...how } = query(account, type)
    const answer = await this.#questions.ask(() => ask(name, body, how) as Promise<Answer<ReplyBody>>)
    if (!answer) return
    if (answer.status !== 'success') {
      const isRestricted = answer.errors[0]?.errorCode === 'AccRestrictionFailure'
      return isRestricted ? fail('BA-COM-ERROR', reasonOf(answer.errors)) : fail('SI_VIEW_GENERIC_ERROR')
    }
    const listing = readListing(answer.body ?? {}, account, type)
    if ('reason' in listing) return fail('BA-COM-ERROR', listing.reason || messageText('POPMSG_ID_323'))
    if (isOpening && !listing.instructions.length && !listing.areAllHidden) {
      this.type.chooseTerm('Inter Bank')
      return this.load()
    }
    this.#show(listing.instructions)
  }

  handOver(row: Element): void {
    const chosen = this.#instructions[rowOf(row)]
    if (!chosen) return
    const { currency: _currency, ...AmendEditStandingInstructionDetails } = chosen
    globalThis.gAmendEditRes = { StandingInstructionAmendEditResponse: { AmendEditStandingInstructionDetails } }
    publish({ FREQ: chosen.pmtFreq })
    if (lmobile) morvane.util.launchScreen('UIUX_AmendCloseSI')
    else morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_AmendCloseSI')
  }

  #show(instructions: readonly Listed[]): void {
    this.#instructions = instructions
    paintList('QueryStandingInstructions', instructions.map(lineOf))
    instructions.forEach(({ pmtFreq }, row) => {
      const name = listedFrequencies[Number(pmtFreq) - 1]
      setText(`schedule__frequency_${row}`, name ? literal(literalOf(name)) : '')
    })
    setShown('siquery_row_main_div', instructions.length > 0)
    setShown('no_si_row_main_div', !instructions.length)
    showAwaited(place, 'ready')
  }
}

async function fail(code: string, ...reason: string[]): Promise<void> {
  showAwaited(place, 'failed')
  await reportFailure(code, ...reason)
}

const lineOf = (instruction: Listed): object => ({
  id: instruction.solId,
  counterpartyIban: instruction.benAcctNo,
  instructedAmount: instruction.amt,
  instructedCurrency: instruction.currency,
  startDate: readableDay(instruction.pmtFrDt),
  endDate: instruction.noOfPmt,
  priority: instruction.priority,
})
