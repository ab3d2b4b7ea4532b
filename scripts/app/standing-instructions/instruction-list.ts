import {
  literal,
  messageText,
  namedDay,
  publish,
  reasonOf,
  type ReplyBody,
  reportFailure,
  rowOf,
  setShown,
  setText,
} from '#core'
import { type Answer, ask } from '#morvane'
import { paintList, Questions, showAwaited } from '../shared/controls/kit'
import { leaveWithoutAccounts } from '../shared/transfers/kit'
import type { TransferType } from './contract'
import { comingFrom, leaveForMenu } from './exits'
import { accountPicker, typePicker } from './pickers'
import { type Listed, readListing } from './replies'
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

  open(): Promise<void> {
    if (this.#from) this.type.chooseTerm(this.#from.type)
    return this.load()
  }

  async load(): Promise<void> {
    const [account, type] = [this.account.chosen?.cardNb, this.type.chosen!.term]
    this.#instructions = []
    if (!account) return leaveWithoutAccounts(() => leaveForMenu('ViewSI'))
    showAwaited(place, 'waiting')
    const listing = await this.#questions.ask(() => askListing(account, type))
    if (!listing) return
    if ('failure' in listing) {
      showAwaited(place, 'failed')
      return void reportFailure(...listing.failure)
    }
    const { instructions } = listing
    const hasOthers = !instructions.length && (await this.#questions.ask(() => hasSome(account, other(type))))
    if (hasOthers === undefined) return
    setShown('otherTypeListed', hasOthers)
    this.#show(instructions)
  }

  /** Of an account whose instructions are all of the type that is not on show. */
  showOtherType(): Promise<void> {
    this.type.chooseTerm(other(this.type.chosen!.term))
    return this.load()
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

const other = (type: TransferType): TransferType => (type === 'Inter Bank' ? 'Within Bank' : 'Inter Bank')

type Failure = readonly [code: string, ...reason: string[]]

async function askListing(
  account: string,
  type: TransferType,
): Promise<{ readonly instructions: readonly Listed[] } | { readonly failure: Failure }> {
  const { name, body: request, ...how } = query(account, type)
  const { status, errors, body } = (await ask(name, request, how)) as Answer<ReplyBody>
  if (status !== 'success') {
    const isRestricted = errors[0]?.errorCode === 'AccRestrictionFailure'
    return { failure: isRestricted ? ['BA-COM-ERROR', reasonOf(errors)] : ['SI_VIEW_GENERIC_ERROR'] }
  }
  const listing = readListing(body ?? {}, account, type)
  if ('instructions' in listing) return listing
  return { failure: ['BA-COM-ERROR', listing.reason || messageText('POPMSG_ID_323')] }
}

async function hasSome(account: string, type: TransferType): Promise<boolean> {
  const listing = await askListing(account, type)
  return 'instructions' in listing && listing.instructions.length > 0
}

const lineOf = (instruction: Listed): object => ({
  id: instruction.solId,
  counterpartyIban: instruction.benAcctNo,
  instructedAmount: instruction.amt,
  instructedCurrency: instruction.currency,
  startDate: namedDay(instruction.pmtFrDt),
  endDate: instruction.noOfPmt,
  priority: instruction.priority,
})
