/*
 * Lists the standing instructions of one account and transfer type, and hands a chosen one to the
 * screen that changes it. `load` reads both pickers, asks for the listing and the payees' names
 * side by side, and paints the rows. If the listing is empty it searches the customer's other
 * accounts and types, and `showElsewhere` jumps to the first place found. `#instructions` keeps
 * the order of the painted rows, so that `handOver` can find one by its row number.
 */
import {
  appDay,
  bankDay,
  literal,
  messageText,
  publish,
  reasonOf,
  payingAccounts,
  readBankDay,
  readPaise,
  type ReplyBody,
  reportFailure,
  rowOf,
  setShown,
  setText,
  settleDoubts,
} from '#core'
import { type Answer, ask } from '#morvane'
import { paintList, Questions, showAwaited } from '../shared/controls/kit'
import { leaveWithoutAccounts } from '../shared/transfers/kit'
import type { TransferType } from './contract'
import { comingFrom, leaveForMenu } from './exits'
import { nextDay } from './next-day'
import { askPayees } from './payees'
import { accountPicker, typePicker } from './pickers'
import { type Listed, readListing } from './replies'
import { query } from './requests'
import { frequencies, listedFrequencies, literalOf, transferTypes } from './vocabulary'

const place = 'instructions_awaited'

/** An account, and to which side it pays. */
interface Place {
  readonly account: string
  readonly type: TransferType
}

/** The instructions of one account, to this bank or to others. */
export class InstructionList {
  /**
   * Stays above `account`: fields are set in order, and the account picker needs the place that
   * the customer comes from.
   */
  readonly #from = comingFrom()
  readonly account = accountPicker(this.#from?.account)
  readonly type = typePicker()
  readonly #questions = new Questions(place)
  #instructions: readonly Listed[] = []
  /** Where the customer has some, if none are here. */
  #elsewhere: Place | undefined

  open(): Promise<void> {
    if (this.#from) this.type.chooseTerm(this.#from.type)
    return this.load()
  }

  async load(): Promise<void> {
    const [account, type] = [this.account.chosen?.cardNb, this.type.chosen!.term]
    // Emptied before the wait, so that a click on an old row meanwhile hands over nothing.
    this.#instructions = []
    if (!account) return leaveWithoutAccounts(() => leaveForMenu('ViewSI'))
    showAwaited(place, 'waiting')
    const answers = await this.#questions.askBeside(() => Promise.all([askListing(account, type), payeeNames(type)]))
    if (!answers) return
    const [listing, names] = answers
    if ('failure' in listing) {
      showAwaited(place, 'failed')
      return void reportFailure(...listing.failure)
    }
    const { instructions } = listing
    // A listing with rows gives an empty array here, which passes the check below and makes
    // `found[0]` undefined, so the hint at another place is hidden. Only an empty listing costs
    // the further questions.
    const found = instructions.length ? [] : await this.#questions.askBeside(() => findOthers({ account, type }))
    if (!found) return
    this.#tellElsewhere(found[0])
    this.#show(instructions, names)
    settleListed(account, instructions)
  }

  showElsewhere(): Promise<void> {
    // Presumes that `#tellElsewhere` has set a place. Both pickers are moved before `load` reads
    // them.
    const { account, type } = this.#elsewhere!
    this.account.chooseNumber(account)
    this.type.chooseTerm(type)
    return this.load()
  }

  handOver(row: Element): void {
    const chosen = this.#instructions[rowOf(row)]
    if (!chosen) return
    // The currency is left out because HandedInstruction has no such field.
    const { currency: _currency, ...AmendEditStandingInstructionDetails } = chosen
    globalThis.gAmendEditRes = { StandingInstructionAmendEditResponse: { AmendEditStandingInstructionDetails } }
    publish({ FREQ: chosen.pmtFreq })
    if (lmobile) morvane.util.launchScreen('UIUX_AmendCloseSI')
    else morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_AmendCloseSI')
  }

  #tellElsewhere(place: Place | undefined): void {
    this.#elsewhere = place
    setShown('listedElsewhere', place !== undefined)
    if (place) setText('elsewhere', `${place.account} · ${literal(literalOf(place.type))}`)
  }

  #show(instructions: readonly Listed[], names: Names): void {
    this.#instructions = instructions.map((each) => ({ ...each, payeeName: names.get(each.benAcctNo) ?? '' }))
    paintList('QueryStandingInstructions', instructions.map(lineOf))
    instructions.forEach(({ benAcctNo, pmtFreq, pmtFrDt, noOfPmt }, row) => {
      // Codes count from 1, so '4' reads entry 3. An empty code becomes 0 and reads entry -1,
      // which is undefined: the frequency stays blank and the next day shows a dash.
      const name = listedFrequencies[Number(pmtFreq) - 1]
      const next = nextDay({ start: pmtFrDt, frequency: frequencies[Number(pmtFreq) - 1], end: noOfPmt })
      setText(`schedule__frequency_${row}`, name ? literal(literalOf(name)) : '')
      setText(`schedule__next_${row}`, next ? appDay(bankDay(next)) : '–')
      // A payee without a known name is shown by account number, and the separate line for that
      // number is then hidden, or it would stand there twice.
      setText(`payee__name_${row}`, names.get(benAcctNo) ?? benAcctNo)
      setShown(`enquiretStdInstrRes__counterpartyIban_${row}`, names.has(benAcctNo))
    })
    setShown('siquery_row_main_div', instructions.length > 0)
    setShown('no_si_row_main_div', !instructions.length)
    showAwaited(place, 'ready')
  }
}

/** A new instruction that the customer sees listed is in doubt no more. None begins before the day of its order. */
const settleListed = (account: string, instructions: readonly Listed[]): void =>
  settleDoubts({
    screen: 'UIUX_ViewSI',
    account,
    lines: instructions.map(({ amt, pmtFrDt, benAcctNo }) => ({
      amount: readPaise(amt),
      booked: readBankDay(pmtFrDt),
      payee: benAcctNo,
    })),
  })

/**
 * Spread into `reportFailure` as its arguments, so the order of the three counts.
 */
type Failure = readonly [code: string, reason?: string, otherwise?: string]

async function askListing(
  account: string,
  type: TransferType,
): Promise<{ readonly instructions: readonly Listed[] } | { readonly failure: Failure }> {
  const { name, body: request, ...how } = query(account, type)
  const { status, errors, body } = (await ask(name, request, how)) as Answer<ReplyBody>
  if (status !== 'success') {
    // A restricted account is told with the reason from the reply; other failed requests give the
    // general code alone.
    const isRestricted = errors[0]?.errorCode === 'AccRestrictionFailure'
    return { failure: isRestricted ? ['BA-COM-ERROR', reasonOf(errors, '')] : ['SI_VIEW_GENERIC_ERROR'] }
  }
  const listing = readListing(body ?? {}, account, type)
  if ('instructions' in listing) return listing
  return { failure: ['BA-COM-ERROR', listing.reason, messageText('POPMSG_ID_323')] }
}

/** The other type of this account comes first, then the other accounts. */
async function findOthers(here: Place): Promise<readonly Place[]> {
  // The Set drops the second mention of the present account, which is put first. Two accounts with
  // two types make four places, less the present one: three listings, all asked at once.
  const numbers = [...new Set([here.account, ...payingAccounts().map(({ acctId }) => acctId)])]
  const places = numbers
    .flatMap((account) => transferTypes.map((type) => ({ account, type })))
    .filter(({ account, type }) => account !== here.account || type !== here.type)
  const listings = await Promise.all(places.map(({ account, type }) => askListing(account, type)))
  return places.filter((_place, at) => {
    // A listing that failed is passed over like an empty one.
    const listing = listings[at]!
    return 'instructions' in listing && listing.instructions.length > 0
  })
}

type Names = ReadonlyMap<string, string>
/** The payees by their accounts. Whoever is not among them stands there by number alone. */
async function payeeNames(type: TransferType): Promise<Names> {
  const { payees } = await askPayees(type === 'Inter Bank')
  // Where two payees share an account, the later name wins.
  return new Map(payees.map(({ account, name }) => [account, name]))
}

const lineOf = (instruction: Listed): object => ({
  id: instruction.solId,
  counterpartyIban: instruction.benAcctNo,
  instructedAmount: instruction.amt,
  instructedCurrency: instruction.currency,
  startDate: appDay(instruction.pmtFrDt),
  endDate: appDay(instruction.noOfPmt),
  priority: instruction.priority,
})
