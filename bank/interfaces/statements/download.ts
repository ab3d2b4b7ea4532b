/*
 * Makes an account statement for a chosen period as a file in the format that the app asks for.
 * The request is checked first, then the entries of the period are fetched and, if a filter came
 * along, reduced by `passes`. What is left goes with a list of facts to the writer for that file
 * type, and the result is handed to `report`, whose answer becomes the reply. An unknown file type
 * or an empty selection gives a failure reply and no file.
 */
import { parseISO } from 'date-fns'
import type { Context, Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import type { Entry } from '../../model/customer'
import { checkDays, checkFields, checkHeaders } from '../../model/form'
import { paise } from '../../model/money'
import { entriesOf, printedAmount, printedDay, statementFiles } from '../../model/statement'
import { report } from '../../reports'

/** A statement as a file, and what the app asks first in order to have it printed there. */
interface Filter {
  /**
   * Amounts arrive as text, and '-1' in either of them means that there is no bound on that side.
   */
  readonly maxAmt: string
  readonly minAmt: string
  readonly remarks: string
  readonly transType: string
}
/**
 * The one list serves twice: as the keys of the request's type and as the fields checked when a
 * request arrives. A name added here becomes required in both.
 */
const needed = ['JOINTFIRSTNAME', 'frDt', 'toDt', 'acctId', 'custId', 'customerName', 'avlBal', 'fileType'] as const
interface DownloadRequest {
  readonly getDigiAccountStatementRequest: {
    readonly msgBdy: Readonly<Record<(typeof needed)[number], string>> & {
      readonly JOINTSECONDNAME?: string
      readonly nomineeName?: string
    }
  }
  readonly filter?: Filter
}

const noBound = '-1'
/**
 * The sign is that of the entry's amount: money in is positive, money out negative.
 */
const sides: Readonly<Record<string, { readonly sign: number; readonly name: string }>> = {
  C: { sign: 1, name: 'deposits' },
  D: { sign: -1, name: 'withdrawals' },
}
/**
 * An entry must meet all four conditions. The bounds look at the size of the amount without its
 * sign. The side is tested by a product: for 'D' an entry of -500 gives 500 and passes, while one
 * of +500 gives -500 and fails. An unknown transType has sign 0, so both sides pass. The remark is
 * put in capitals before the search, so it finds only text that the description has in capitals.
 */
const passes = ({ amount, description }: Entry, { minAmt, maxAmt, remarks, transType }: Filter): boolean =>
  (minAmt === noBound || Math.abs(amount) >= paise(minAmt)) &&
  (maxAmt === noBound || Math.abs(amount) <= paise(maxAmt)) &&
  amount * (sides[transType]?.sign ?? 0) >= 0 &&
  description.includes(remarks.toUpperCase())

/** A statement that leaves entries out says so. */
const described = ({ minAmt, maxAmt, remarks, transType }: Filter): string =>
  [
    sides[transType]?.name ?? 'entries',
    minAmt !== noBound && `from ${minAmt}`,
    maxAmt !== noBound && `up to ${maxAmt}`,
    remarks && `with "${remarks}"`,
  ]
    .filter(Boolean)
    .join(' ')

function download(request: DownloadRequest, context: Context): object {
  const {
    filter,
    getDigiAccountStatementRequest: { msgBdy },
  } = request
  checkHeaders(request)
  checkFields('the statement', msgBdy, needed)
  const { acctId, frDt, toDt, fileType, JOINTFIRSTNAME, JOINTSECONDNAME = '' } = msgBdy
  const account = unrestricted(ownAccount(acctId, context))
  checkDays(frDt, toDt)
  // Object.hasOwn keeps out names that each object inherits, such as toString, which a plain
  // lookup would find. The cast of fileType further down relies on this check.
  if (!Object.hasOwn(statementFiles, fileType)) return { status: 'failure', Message: 'The bank makes no such file' }
  const entries = entriesOf(account, frDt, toDt).filter((entry) => !filter || passes(entry, filter))
  // Reached also when the period has entries but the filter leaves none of them.
  if (!entries.length) return { status: 'failure', Message: 'There are no transactions for this statement' }

  // Facts that depend on the request are spread in as lists of one or none, so the others keep
  // their order. 'NA' as the first joint name means that no such line is printed, and trim removes
  // the blank left by a missing second name.
  const file = statementFiles[fileType as keyof typeof statementFiles]({
    title: 'Account statement',
    facts: [
      ['Name', msgBdy.customerName],
      ...(JOINTFIRSTNAME === 'NA' ? [] : [['Joint holders', `${JOINTFIRSTNAME} ${JOINTSECONDNAME}`.trim()] as const]),
      ['Nominee', msgBdy.nomineeName ?? 'Not stated'],
      ['Account', `${account.id}, ${account.product.name}`],
      ['Branch', `${account.branch.name}, ${account.branch.ifsc}`],
      ['Available balance', `Rs. ${printedAmount(Number(msgBdy.avlBal))}`],
      ['Period', `${printedDay(parseISO(frDt))} to ${printedDay(parseISO(toDt))}`],
      ...(filter ? [['Only', described(filter)] as const] : []),
    ],
    entries,
  })
  return report(context.customer, 'STATEMENT', file, fileType)
}

export const statementDownload: Record<string, Interface> = {
  AccStatementDownload: (request: DownloadRequest, context) => ({
    getDigiAccountStatementResponse: download(request, context),
  }),
}
