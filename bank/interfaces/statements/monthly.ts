/*
 * Offers monthly statements of the savings account to be searched, downloaded or mailed. No
 * document is stored: storedFor works out the list from the account's entries at each request, and
 * a PDF is printed only when one is downloaded. All three interfaces go through documentsOf, which
 * checks the headers and the store session before it lists anything. Download and mail then pick
 * one document by its index with `wanted`.
 */
import { endOfMonth, format, startOfMonth, subMonths } from 'date-fns'
import type { Context, Interface } from '../../bank'
import type { Account, Customer } from '../../model/customer'
import { day } from '../../model/day'
import { checkStoreSession } from '../../model/document-store'
import { checkHeaders } from '../../model/form'
import { entriesOf, printedDay, statementFiles } from '../../model/statement'
import { ok, refused } from '../../wire'

/** The document store: a statement of the savings account for each past month with entries. */
interface Stored {
  readonly docIndx: string
  readonly docNm: string
  readonly account: Account
  readonly month: Date
}
/**
 * Expects the first day of the month, as storedFor supplies it, and reaches to the month's last
 * day.
 */
const entriesIn = (account: Account, month: Date): Account['entries'] =>
  entriesOf(account, day(month), day(endOfMonth(month)))

/** The latest first. */
function storedFor({ accounts, number }: Customer): Stored[] {
  const account = accounts.find(({ type }) => type === 'SA')
  if (!account) return []
  // Counts back from last month, so the running month is never offered. In March 2025 the list
  // goes from February 2025 to March 2023. Months without entries are dropped afterwards, so there
  // may be fewer than 24.
  return Array.from({ length: 24 }, (_month, back) => startOfMonth(subMonths(new Date(), back + 1)))
    .filter((month) => entriesIn(account, month).length)
    .map((month) => ({
      docIndx: `${number}${format(month, 'yyMM')}`,
      docNm: `Qx_SAVINGS_ACCOUNT_STATEMENT_${format(month, 'dd-MM-yy')}.pdf`,
      account,
      month,
    }))
}

interface StoreMessage<Body> {
  readonly msgBdy: Body & { readonly ssnAuth?: Readonly<Record<string, string>> }
}
/** Whose documents are meant is told by the session, never by the request. */
function documentsOf(message: StoreMessage<object>, { customer }: Context): Stored[] {
  // The message is wrapped in an object so that checkHeaders finds it one level down, as it does
  // in the whole requests passed to it elsewhere.
  checkHeaders({ message })
  checkStoreSession(message.msgBdy.ssnAuth)
  return storedFor(customer)
}

interface Search {
  readonly srchDocumentReq: StoreMessage<{ readonly Pgnt: { readonly nbOfRec: string } }>
}
interface Fetch {
  readonly dwnldDocumentReq: StoreMessage<{ readonly docIndx: string; readonly emailId?: string }>
}
/**
 * The search runs through the customer's own list only, so an index of someone else's document
 * gives undefined, just like one that does not exist.
 */
const wanted = ({ dwnldDocumentReq }: Fetch, context: Context): Stored | undefined =>
  documentsOf(dwnldDocumentReq, context).find(({ docIndx }) => docIndx === dwnldDocumentReq.msgBdy.docIndx)

/**
 * The entries are read again here, since Stored holds only the account and the month.
 */
const printed = ({ account, month }: Stored, { name }: Customer): Buffer =>
  statementFiles.pdf({
    title: `Statement for ${format(month, 'MMMM yyyy')}`,
    facts: [
      ['Name', name],
      ['Account', `${account.id}, ${account.product.name}`],
      ['Period', `${printedDay(month)} to ${printedDay(endOfMonth(month))}`],
    ],
    entries: entriesIn(account, month),
  })

export const monthlyStatements: Record<string, Interface> = {
  searchDigiDocument: ({ srchDocumentReq }: Search, context) => {
    // The number of records in the reply is that of the documents returned, not of all that exist.
    const docDtls = documentsOf(srchDocumentReq, context)
      .slice(0, Number(srchDocumentReq.msgBdy.Pgnt.nbOfRec))
      .map(({ docIndx, docNm }) => ({ docIndx, docNm }))
    return { srchDocumentRep: { msgHdr: ok, msgBdy: { pgnt: { nbOfRec: String(docDtls.length) }, docDtls } } }
  },
  downloadDigiDocument: (request: Fetch, context) => {
    const stored = wanted(request, context)
    if (!stored) return { dwnldDocumentRep: { msgHdr: refused('HB-404', 'There is no such document of yours.') } }
    const bsPyld = printed(stored, context.customer).toString('base64')
    return { dwnldDocumentRep: { msgHdr: ok, msgBdy: { bsPyld, docNm: stored.docNm } } }
  },
  OnlineAccStmtEmail: (request: Fetch, context) => {
    const stored = wanted(request, context)
    const { userId, email } = context.customer
    // The address in the request must equal the one on record, and a customer without an address
    // cannot use this. The reply does not tell which condition failed.
    if (!stored || !email || request.dwnldDocumentReq.msgBdy.emailId !== email)
      return { dwnldDocumentRep: { status: 'fail' } }
    context.bank.send({ kind: 'mail', user: userId, to: email, text: `Your statement is attached: ${stored.docNm}` })
    return { dwnldDocumentRep: { status: 'success' } }
  },
}
