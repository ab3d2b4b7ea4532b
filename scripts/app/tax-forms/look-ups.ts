import './contract'
import {
  askList,
  bankTime,
  type DepositRow,
  fetchServiceMatrix,
  readList,
  readRecord,
  readText,
  readVerdict,
  reasonOf,
  settleAccounts,
  storedDeposits,
  withHeader,
} from '#core'
import { ask, type ServerError } from '#morvane'
import { financialYear } from '../shared/controls/financial-year'
import type { Notice } from '../shared/orders/kit'
import { limitFor } from './declaration'

const service = '15_G_H_Submission'
const mainHolders = ['SOW', 'JOF', 'JAF', 'GUR']

export interface Offer {
  readonly deposits: readonly DepositRow[]
  readonly entityType: string
}
/** Why no form can be filled in. */
export interface Denial extends Notice {
  readonly errors?: readonly ServerError[]
}
const failed = (errors: readonly ServerError[]): Denial => ({ code: 'BA_COM_ERROR', detail: reasonOf(errors), errors })

/** The accounts for which the bank still takes a form in this financial year. */
async function filterSubmittedForm(): Promise<string[] | Denial> {
  const msgBdy = { customerID: gCustomerContext.customerno, finYear: financialYear(bankTime()), flgOperation: 'a' }
  const GetTaxWaiverDetailsReq = withHeader({ msgBdy })
  Object.assign(GetTaxWaiverDetailsReq.msgHdr!.authInfo, { unqId: 'FOS' })
  const options = { reply: 'TDSDetails_Res', callId: 'CBDC', async: true }
  const { status, errors, body } = await ask('TDSDetails_Req', { GetTaxWaiverDetailsReq }, options)
  const reply = readRecord(body?.GetTaxWaiverDetailsRep)
  const result = readText(readRecord(reply?.msgHdr)?.rslt)
  if (status !== 'success' || !result) return failed(errors)
  if (result !== 'ACPT') {
    // A bank that says why it has no list has not said that there is nothing to declare.
    const { reason } = readVerdict(reply)
    return reason ? { code: 'BA_COM_ERROR', detail: reason } : []
  }
  return readList(reply?.TaxWaiverInquiryResponse).map(({ accountId }) => readText(accountId).trim())
}

async function fetchCustomerDetails(): Promise<string | Denial> {
  const fetchDigiCstmrDetailsReq = withHeader({ msgBdy: { fetchCstmrDtlsRq: { ucic: gCustomerContext.customerno } } })
  const options = { reply: 'FetchCustomerDetail', callId: '123', paint: true, async: false }
  const { status, errors, body } = await ask('FetchCustomerDetail_Req', { fetchDigiCstmrDetailsReq }, options)
  if (status !== 'success') return failed(errors)
  const [details] = readList(readVerdict(body?.fetchDigiCstmrDetailsRep).body?.fetchCstmrDtlsRep)
  return readText(readRecord(readRecord(details?.CustmrFlds)?.CustmrFldsRp)?.entityTp)
}

export async function loadDeposits(): Promise<Offer | Denial> {
  const [accounts, entityType] = await Promise.all([
    filterSubmittedForm(),
    fetchCustomerDetails(),
    // A deposit that was opened a moment ago is not among the stored ones yet.
    settleAccounts(),
    serviceStatus(),
  ])
  if (!Array.isArray(accounts)) return accounts
  if (typeof entityType !== 'string') return entityType
  const listed = (): DepositRow[] =>
    accounts.filter(Boolean).flatMap((account) => storedDeposits().filter(({ Accum }) => Accum === account))
  const ofMainHolder = (): DepositRow[] => listed().filter(({ custRltnsp = '' }) => mainHolders.includes(custRltnsp))
  if (accounts.length && !ofMainHolder().length) await settleAccounts(true)
  if (!listed().length) return { code: 'FORM15G15H_ACC_NOT_EXIST' }
  const deposits = ofMainHolder()
  return deposits.length ? { deposits, entityType } : { code: 'FORM15G15H_NOT_MAIN_HOLDER' }
}

/** Whether mandate holders may declare; nothing while the bank has not said. */
export async function serviceStatus(): Promise<string | undefined> {
  if (!NreScreenStatus[service]) await fetchServiceMatrix()
  return NreScreenStatus[service]?.status
}

/** The income up to which a customer of this age may declare; false when the bank could not be asked. */
export async function form15GHamtCall(): Promise<string | undefined | false> {
  const { status, rows } = await askList('getSystemParam', ['FORM15GH_LIMIT_%'])
  const bands = rows.map(({ SYSTEM_VAR_VALUE }) => readText(SYSTEM_VAR_VALUE))
  return status === 'success' && limitFor(gCustomerContext.age, bands)
}

export type CustomerStatus = Readonly<Record<'status' | 'res_status', string>>
export async function customerStatus(entityType: string): Promise<CustomerStatus> {
  const [row] = (await askList('fetchCustomer_status_res_status', [entityType])).rows
  return { status: readText(row?.status) || 'INDIVIDUAL', res_status: readText(row?.residential_status) || 'Y' }
}
