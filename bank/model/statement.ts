/*
 * Picks the entries of a period and turns a statement into a PDF or a spreadsheet. All three
 * formats share `rowOf`, which keeps amounts as numbers; the PDF then prints them as text, while
 * the spreadsheets leave the format to the cell.
 */
import { format } from 'date-fns'
import type { Account, Entry } from './customer'
import { day } from './day'
import { pdf } from './pdf'
import type { Sheet } from './sheets/sheet'
import { xls } from './sheets/xls'
import { xlsx } from './sheets/xlsx'

/** From the latest back; both days, as the bank writes them, belong to the period. */
export const entriesOf = ({ entries }: Account, from = '', to = '9999'): Entry[] =>
  entries.filter(({ date }) => day(date) >= from && day(date) <= to)

/** A statement as it is printed. */
export interface Statement {
  readonly title: string
  readonly facts: readonly (readonly [name: string, value: string])[]
  readonly entries: readonly Entry[]
}

export const printedDay = (date: Date): string => format(date, 'dd-MMM-yyyy')
/**
 * Groups digits in the Indian way: 123456.5 becomes 1,23,456.50.
 */
export const printedAmount = (rupees: number): string => rupees.toLocaleString('en-IN', { minimumFractionDigits: 2 })

/**
 * The order must be that of `rowOf`. These widths serve the PDF; the spreadsheets have their own.
 */
const columns = [
  { heading: 'Date', width: 58 },
  { heading: 'Details', width: 150 },
  { heading: 'Reference', width: 95 },
  { heading: 'Withdrawal', width: 60, figures: true },
  { heading: 'Deposit', width: 60, figures: true },
  { heading: 'Balance', width: 60, figures: true },
]
/**
 * Entries count in hundredths of a rupee, and the sign picks the column: -12550 gives a withdrawal
 * of 125.5 and an empty deposit. An amount of zero leaves both empty.
 */
const rowOf = ({ date, description, reference, amount, balance }: Entry): (string | number)[] => [
  printedDay(date),
  description,
  reference,
  amount < 0 ? -amount / 100 : '',
  amount > 0 ? amount / 100 : '',
  balance / 100,
]
const printed = (value: string | number): string => (typeof value === 'number' ? printedAmount(value) : value)

/**
 * The title and each fact are rows of their own, and an empty row parts them from the headings.
 */
const sheetOf = ({ title, facts, entries }: Statement): Sheet => ({
  name: 'Statement',
  widths: [20, 36, 22, 14, 14, 14],
  rows: [[title], ...facts, [], columns.map(({ heading }) => heading), ...entries.map(rowOf)],
})

/** The files that the bank makes of a statement, by their extension. */
export const statementFiles = {
  // An empty period still gives a file, with a sentence that says so.
  pdf: ({ title, facts, entries }: Statement): Buffer =>
    pdf({
      title,
      facts,
      table: { columns, rows: entries.map((entry) => rowOf(entry).map(printed)) },
      text: [entries.length ? 'All amounts are in rupees.' : 'There were no transactions.'],
    }),
  xls: (statement: Statement): Buffer => xls(sheetOf(statement)),
  xlsx: (statement: Statement): Buffer => xlsx(sheetOf(statement)),
}
