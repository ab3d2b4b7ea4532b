import { literal, payingAccounts, publish, replaceContent } from '#core'
import { noteOf } from '../shared/accounts/own'
import { Picker } from '../shared/controls/kit'
import { frequencies, literalOf, type Term, transferTypes } from './vocabulary'

/** One of the bank's words; the row shows it in the customer's language. `code` counts from 1. */
export interface Word<Name extends Term> {
  readonly term: Name
  readonly code: number
}

/** A list of the bank's words, with the one of that code chosen. */
export class WordPicker<Name extends Term> extends Picker<Word<Name>> {
  readonly #words: readonly Word<Name>[]

  /** No word has the code 0: with it none is chosen. */
  constructor(id: string, field: string, terms: readonly Name[], code = 1) {
    super(id)
    this.#words = terms.map((term, at) => ({ term, code: at + 1, [field]: literal(literalOf(term)) }))
    this.show(this.#words)
    this.choose(this.#words[code - 1])
  }

  chooseTerm(term: Name): void {
    this.choose(this.#words.find((word) => word.term === term))
  }
}

export type TypePicker = WordPicker<(typeof transferTypes)[number]>
export const typePicker = (): TypePicker => new WordPicker('transferType', 'transfertype', transferTypes)

export type FrequencyPicker = WordPicker<(typeof frequencies)[number]>
export function frequencyPicker(id: string, code: number): FrequencyPicker {
  publish({ PAYLIST: JSON.stringify({ paymode: frequencies.map((modetype) => ({ modetype })) }) })
  return new WordPicker(id, 'modetype', frequencies, code)
}

interface AccountLine {
  readonly cardNb: string
  readonly note: string
}
export class AccountPicker extends Picker<AccountLine> {
  readonly #lines: readonly AccountLine[]

  constructor(lines: readonly AccountLine[]) {
    super('fromaccno')
    this.#lines = lines
    this.show(lines)
  }

  /** False where the customer has no such account. */
  chooseNumber(number: string | undefined): boolean {
    const line = this.#lines.find(({ cardNb }) => cardNb === number)
    if (line) this.choose(line)
    return line !== undefined
  }
}
/** Savings accounts, then current ones, the first to begin with unless another is `wanted`. */
export function accountPicker(wanted?: string): AccountPicker {
  const accounts = payingAccounts().map((account) => ({
    schmType: gCustomerContext.SavingsAccount.includes(account) ? 'SBA' : 'CAA',
    foracid: account.acctId,
    solId: '1',
    bankAddress: account.brnchNm,
    custRelation: account.custRltnsp,
    acctOpngDt: account.acctOpngDt,
  }))
  replaceContent('UCIC', gCustomerContext.customerno)
  publish({ ACCCOUNTS: JSON.stringify(accounts) })
  replaceContent('ACCOUNTS', JSON.stringify(accounts))
  publish({ AccountsLength: accounts.length })

  const lines = accounts.map(({ foracid }) => ({ cardNb: foracid, note: noteOf(foracid) }))
  const picker = new AccountPicker(lines)
  if (!picker.chooseNumber(wanted)) picker.choose(lines[0])
  return picker
}
