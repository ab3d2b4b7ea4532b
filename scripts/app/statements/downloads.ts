/*
 * Turns a search into a statement file and hands it over. The account's record is found first, the
 * choices are mirrored into shared content and the customer is asked; then the holders are looked
 * up, joined with nominee names requested at construction, and the file is requested last. A
 * holder or file step that fails returns a Stop rather than throwing, and start reports it in one
 * place.
 */
import {
  type AccountRecord,
  areAccountsKnown,
  bankDay,
  handOver,
  messageText,
  payingAccounts,
  readFields,
  readList,
  readRecord,
  readText,
  readVerdict,
  refuse,
  renewBalances,
  whileBusy,
  say,
  withHeader,
} from '#core'
import { answeredSoon, ask, type ServerError } from '#morvane'
import { tellFailure } from '../shared/accounts/no-customer'
import { Questions } from '../shared/controls/kit'
import { type FileType, fileTypeOf } from '../shared/statements/file-type'
import type { HoldersReply } from './contract'
import { filterOf, isJoint, otherHolders, plainBounds, soleHolder } from './download-request'
import { filterKeys, mirror, type Search } from './search'

interface Download extends Search {
  readonly fileType: FileType | 'xlsx'
  readonly record: AccountRecord
}
/** Why a step gave nothing. */
class Stop {
  /**
   * errors is empty when the call itself went through but its answer was no use; reason then
   * carries the bank's text, if it gave one.
   */
  constructor(
    readonly errors: readonly ServerError[],
    readonly reason?: string,
  ) {}
}

/** Statements as files. The bank prints holders and nominee as the app names them, so they are looked up first. */
export class Downloads {
  readonly #questions = new Questions('scr_UIUX_BankStatement_main')
  /**
   * Requested once per instance and awaited by each download, so repeated downloads do not ask
   * again.
   */
  readonly #nominees: Promise<Readonly<Record<string, string>>>

  constructor(accounts: readonly AccountRecord[]) {
    // Offline, or without accounts, nothing is asked; the empty record then yields no nominee for
    // any account.
    this.#nominees = gOffline || !accounts.length ? Promise.resolve({}) : getNomineeDetails(accounts)
  }

  async start({ filter: typed, ...span }: Search, wanted: FileType): Promise<void> {
    // The statement names the balance. Where that lacks an order, the new one is waited for.
    await whileBusy(() => (areAccountsKnown() ? answeredSoon(renewBalances()) : renewBalances()))
    // Looked up only after the balances were renewed, as the record's avlBal goes into the
    // statement. acctId is trimmed because it may carry padding that span.account lacks.
    const record = payingAccounts().find(({ acctId }) => acctId.trim() === span.account)
    if (!record) return void say('ACC_DWNLD_FAIL')
    const fileType = fileTypeOf(wanted)
    // Typed bounds lose their commas, so "1,000.00" becomes "1000.00", and an empty one becomes
    // noBound. A search without a filter stays without one.
    const download = { ...span, filter: typed && plainBounds(typed), fileType, record } satisfies Download
    // Comes before the question, so the mirrored choices remain even if the customer declines.
    mirrorDownload(download)
    const note = messageText(fileType === 'pdf' ? 'POPMSG_ID_74' : 'POPMSGXLSX_NOTE')
    if (!(await say('BA_COM_INFO', `${messageText('POPMSG_ID_73')} ${note}`))) return

    const made = await this.#questions.ask(async () => {
      // The two do not depend on each other, so they are awaited together; the nominee request has
      // been under way since construction.
      const [holders, nominees] = await Promise.all([fetchJointAccDtls(record), this.#nominees])
      // A Stop travels out as an ordinary result, to be told apart by instanceof below.
      return holders instanceof Stop ? holders : fileOf(download, holders, nominees[span.account])
    })
    if (made instanceof Stop) return tellFailure(made.errors, made.reason)
    // The web server keeps a PDF under a name of its own.
    if (made) handOver(made, { nameOnServer: made.fileName.replace(/\.pdf$/, '-temp.pdf') })
  }
}

function mirrorDownload({ account, from, to, filter, fileType, record }: Download): void {
  mirror({
    SA_ACCOUNTNO: account,
    FROMDATE: from,
    TODATE: to,
    downloadFileType: fileType,
    filteredFileType: fileType,
    saBalance: readText(record.avlBal),
    saCustomerRelationship: record.custRltnsp,
    saJointAccNo: record.acctId,
    ...(filter && filterKeys(filter)),
  })
}

async function getNomineeDetails(accounts: readonly AccountRecord[]): Promise<Record<string, string>> {
  const page = document.getElementById('scr_UIUX_BankStatement_main')
  const getDigiNomineeDetailsReq = { accountIdList: accounts.map(({ acctId }) => ({ acctId })), depositId: '0' }
  const { status, body } = await ask(
    'GetDigiNomineeDetails',
    { getDigiNomineeDetailsReq },
    { paint: true, async: true },
  )
  // The failure is told only while the page is still in the document. It does not stop a download,
  // which merely goes on without the missing names.
  if (status !== 'success' && page?.isConnected) void refuse('POPMSG_ID_291')
  const names = Object.entries(readRecord(body?.nomineeList) ?? {})
  // Keys are trimmed because the download looks a nominee up by the trimmed account number.
  return Object.fromEntries(names.map(([account, name]) => [account.trim(), readText(name)]))
}

/** The fields of the download that name the account's holders. */
async function fetchJointAccDtls({ acctId: accountNo, custRltnsp }: AccountRecord): Promise<object | Stop> {
  const getDigiAccountDetailRequest = withHeader({ msgBdy: { accountNo, acctTp: 'CASA', depositNo: '1' } })
  const detail = await ask('getDigiDepositAccountDetail', { getDigiAccountDetailRequest }, { paint: true, async: true })
  const { result, reason, body } = readVerdict(detail.body?.getDigiAccountDetailResponse)
  const mainCustomer = readText(readList(body)[0]?.custId)
  // A failed call is tested before the verdict, since only it has errors to pass on.
  if (detail.status !== 'success') return new Stop(detail.errors)
  if (result === 'error' || !mainCustomer) return new Stop([], reason)
  // A relation such as JOO needs a second call for the other holders. Any other is answered at
  // once, with NA for both names.
  return isJoint(custRltnsp) ? validateJointAccountNo(accountNo, mainCustomer) : soleHolder(mainCustomer)
}

async function validateJointAccountNo(accountNo: string, mainCustomer: string): Promise<object | Stop> {
  const getCCAccountRelationshipReq = withHeader({ msgBdy: { accountNo } })
  const answer = await ask('SameBnkAccValidation', { getCCAccountRelationshipReq }, { paint: true, callId: 'server' })
  if (answer.status !== 'success') return new Stop(answer.errors)
  const { exServResp }: HoldersReply = answer.body ?? {}
  const { result, reason, body } = readVerdict(readRecord(exServResp)?.getCCAccountRelationshipRep)
  if (result === 'error' || !body) return new Stop([], reason)
  // The main customer is left out by number, and at most two of the others are kept.
  return otherHolders(readList(body.acccountRelationshipDetails).map(readFields), mainCustomer)
}

async function fileOf(
  { account, from, to, filter, fileType, record }: Download,
  holders: object,
  nominee: string | undefined,
): Promise<{ fileName: string; file: string } | Stop> {
  const { customerno, name } = gCustomerContext
  const msgBdy = {
    ...holders,
    frDt: bankDay(from),
    toDt: bankDay(to),
    acctId: account,
    custId: customerno,
    customerName: name,
    avlBal: readText(record.avlBal).replaceAll(',', ''),
    customerId: customerno,
    nomineeName: nominee || undefined,
    fileType,
  }
  // Blanking the stored days leaves this request alone: msgBdy has already taken its days from the
  // arguments.
  mirror({ FROMDATE: '', TODATE: '' })
  const request = { getDigiAccountStatementRequest: withHeader({ msgBdy }), filter: filter && filterOf(filter) }
  const { status, errors, body } = await ask('AccStatementDownload', request, { callId: 'CIF', async: true })
  // Only AccRestrictionFailure supplies a message of its own as the reason; for other errors the
  // reason stays undefined.
  if (status !== 'success')
    return new Stop(errors, errors.find(({ errorCode }) => errorCode === 'AccRestrictionFailure')?.errorMessage)
  const made = readRecord(body?.getDigiAccountStatementResponse) ?? {}
  // A call can succeed without a file being made, so the reply's own status counts too. A missing
  // reply reads as an empty record and ends here as well.
  if (made.status !== 'success') return new Stop([], readText(made.Message))
  return { fileName: readText(made.fileName), file: readText(made.file) }
}
