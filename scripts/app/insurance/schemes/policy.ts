/*
 * Carries a paid premium through to a policy in force and a delivered certificate. A payment is
 * noted as awaiting activation before the bank is asked to activate it, and the note is cleared
 * only on success; it lives both in the app's content and in the phone's kept premiums, and the
 * first is read before the second. The certificate is fetched once, then mailed and filed from the
 * same copy. Payments of unknown outcome are noted separately, by scheme.
 */
import { format } from 'date-fns'
import {
  bankTime,
  isWeb,
  keepPremium,
  mailAddress,
  messageText,
  quietly,
  readText,
  readVerdict,
  reasonOf,
  replaceContent,
  say,
  whileBusy,
} from '#core'
import { ask } from '#morvane'
import { ssnAuth } from '../../shared/document-store/session'
import { handWhole, type PolicyFile } from '../policy-file'
import { askScheme } from './application'
import type { Paid, SchemeRules, Tried } from './contract'
import { keepPaid, keptPaid } from './kept-premium'

/** What follows a paid premium: the policy is activated, and its certificate mailed and filed. */
export const awaitingActivation = ({ scheme }: SchemeRules): Paid | undefined =>
  morvane.app.retrieveContent('AWAITING_ACTIVATION')?.[scheme] ?? keptPaid(scheme, gCustomerContext.customerno)

/**
 * Both places must change together: once the entry in the app's content is undefined,
 * awaitingActivation falls back to the kept one.
 */
function noteAwaiting({ scheme }: SchemeRules, paid: Paid, isActive: boolean): void {
  const { customer } = paid.application
  if (isActive) keepPremium(scheme, customer)
  else keepPaid(scheme, paid)
  // The reply may come after someone else has signed in, and their session must not receive this
  // payment. The kept record goes by the payer's own number, so it is updated either way.
  if (customer !== gCustomerContext.customerno) return
  const others = morvane.app.retrieveContent('AWAITING_ACTIVATION')
  // The other scheme's entry is carried over, since both share one object.
  replaceContent('AWAITING_ACTIVATION', { ...others, [scheme]: isActive ? undefined : paid })
}

export const premiumInDoubt = ({ scheme }: SchemeRules): Tried | undefined =>
  morvane.app.retrieveContent('PREMIUMS_IN_DOUBT')?.[scheme]

export const noteDoubt = ({ scheme }: SchemeRules, tried: Tried): void =>
  morvane.app.storeContent('PREMIUMS_IN_DOUBT', { [scheme]: tried })

/** Answers whether the policy is in force. It moves no money, so it may be asked for again. */
export async function updatePolicyStatus(rules: SchemeRules, paid: Paid): Promise<boolean> {
  // Noted before the request, so that a failed or interrupted activation can still be found and
  // asked for again.
  noteAwaiting(rules, paid, false)
  const updatePolicy = {
    customerId: paid.application.customer,
    applicationId: paid.application.id,
    fundTxnId: paid.reference,
    policyStatus: 'Active',
  }
  const { status, body } = await askScheme(rules, { updatePolicy })
  // A successful call may still carry a failed status in its body. A body without a status counts
  // as active.
  const isActive = status === 'success' && body?.status !== 'failed'
  if (isActive) noteAwaiting(rules, paid, true)
  return isActive
}

/** The certificate, or why there is none. */
async function downloadDMSReport({ certificate }: SchemeRules, APPLICATION_ID: string): Promise<PolicyFile | string> {
  const reportData = { reportDetails: { fileType: 'PDF', fileName: '' }, params: { APPLICATION_ID } }
  // Callers tell the outcomes apart by type: a string is the reason for failure, an object is the
  // file.
  const { status, errors, body } = await ask(certificate, { reportData }, { callId: 'Report', async: true })
  return status === 'success' ? { fileName: readText(body?.fileName), file: readText(body?.file) } : reasonOf(errors)
}

export async function downloadCertificate(rules: SchemeRules, applicationId: string): Promise<void> {
  const certificate = await whileBusy(() => downloadDMSReport(rules, applicationId))
  if (typeof certificate === 'string') await say('BA_COM_ERROR', certificate)
  else handWhole(certificate, 'ReportDownload')
}

/** The bank needs this long to make the certificate. */
const printingTime = 1000

/** Runs behind the receipt. Answers with what went wrong; a mail that failed does not keep the copy from its file. */
export async function deliverCertificate(rules: SchemeRules, { application }: Paid): Promise<string | undefined> {
  // Mailing and filing read the customer from the global context when their requests are built.
  // The check is therefore repeated after each wait, or one customer's certificate could go out
  // under another's name.
  const customer = gCustomerContext.customerno
  const hasSignedOut = (): boolean => gCustomerContext.customerno !== customer
  await new Promise((resolve) => setTimeout(resolve, printingTime))
  if (hasSignedOut()) return undefined
  const certificate = await quietly(() => downloadDMSReport(rules, application.id))
  if (hasSignedOut()) return undefined
  // A reply without file content counts as a failure too, as there would be nothing to mail or
  // file.
  if (typeof certificate === 'string' || !certificate.file) return messageText('CERTIFICATE_NOT_SENT')
  // The result is dropped on purpose: filing goes ahead whether or not the mail went out.
  await quietly(() => sendMailService(rules, application.account.acctId, certificate))
  if (hasSignedOut()) return undefined
  const { errors, body } = await quietly(() => ask('Dms_Application', buildDmsforForm(certificate), { async: true }))
  const { result, reason } = readVerdict(body?.addDocumentRep)
  // The store's own reason comes first, and the call's errors stand in when it gives none.
  return result === 'ok' ? undefined : `${messageText('CERTIFICATE_NOT_FILED')} ${reason || reasonOf(errors, '')}`
}

function sendMailService(
  { mailModule }: SchemeRules,
  account: string,
  { file, fileName }: PolicyFile,
): Promise<unknown> {
  // The module is left out altogether for a scheme whose rules name none.
  const mailReq = {
    CustID: gCustomerContext.customerno,
    AccNUm: account,
    CustfullName: gCustomerContext.name,
    mobilNo: gCustomerContext.mobile,
    emailid: mailAddress(),
    fileBase64: file,
    fileName,
    ...(mailModule && { module: mailModule }),
  }
  return ask('SendMailtoAcc', { mailReq }, { callId: 'SendMailtoAcc', async: true, paint: true })
}

function buildDmsforForm({ file, fileName }: PolicyFile): object {
  const { customerno } = gCustomerContext
  const document = {
    docTp: 'CUSTOMER',
    docSbCtgry: 'VF LOAN DOCS',
    docNm: `INSURANCE_COPY__${morvane.app.getCurrentDateTimeString()}.pdf`,
    docTypCd: '513',
    docCtgryCd: '102',
    docCatg: 'VF LOAN DOCS',
    ESDX: '513',
    flLoc: '',
    bsPyld: file,
    docCmnts: 'Addition of document for Policy Creation',
    docSbCtgryCd: '43',
    docRefId: [
      { idTp: 'CSTID', id: customerno },
      { idTp: 'TMPID', id: customerno },
      { idTp: 'BRNCH', id: '9999' },
    ],
  }
  return {
    MADPreq: { docNmaeinServer: fileName },
    addDocumentReq: { msgBdy: { ssnAuth: ssnAuth(), addDocRq: [document] }, msgHdr: buildMsgHeaderCustom() },
  }
}

/**
 * 5 March 2026, 14:07:09 and 45 ms gives Digi_2614070930545: year, time, month, day, milliseconds.
 * Month and milliseconds are not padded, so the length varies.
 */
const generatetxnRef = (now: Date): string => `Digi_${format(now, 'yyHHmmssMdd')}${now.getMilliseconds()}`

/** The document store has a header of its own. */
function buildMsgHeaderCustom(): object {
  const reference = generatetxnRef(bankTime())
  return {
    msgId: reference,
    cnvId: reference,
    extRefId: reference,
    bizObjId: reference,
    appId: 'APP_ID',
    timestamp: new Date(Date.now()),
    authInfo: { brnchId: '9999', usrId: isWeb() ? 'IBUSER' : 'MBUSER' },
  }
}
