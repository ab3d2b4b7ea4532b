import './contract'
import { provide } from '#morvane'
import type { AccountRecord } from '../context/kit'
import { whileBusy } from '../../page/busy/kit'
import { messageText, refuse } from '../../page/messages/kit'
import { setShown } from '../../page/elements/elements'
import { callBank } from '../../bank/call-bank'
import { readFields, readList, type ReplyList } from '../../bank/replies'
import { foreignMobileFault } from './foreign-mobile'
import { actsForOwner, type Answer, askForDeposit, askForService, askForTransfer, type Holding } from './gates'
import { fetchServiceMatrix } from './matrix'

const holdings = (
  records: readonly AccountRecord[] = [],
  key: (record: AccountRecord) => string,
): Record<string, Holding> =>
  Object.fromEntries(records.map((record) => [key(record), { status: record.custRltnsp, prdnm: record.prdNm }]))

/** An account may have been opened since the table was built: a miss builds it again. */
const accountOf = (id: string): Holding | undefined => {
  if (!Object.hasOwn(NreNroAccountDetails, id)) morvane.app.loadNREAccountDetails()
  return NreNroAccountDetails[id]
}
const depositOf = (key: string): Holding | undefined => {
  if (!Object.hasOwn(NreNroFdRdDetails, key)) morvane.app.loadFdDetails()
  return NreNroFdRdDetails[key]
}
/** The matrix concerns mandate holders alone: nobody else waits for it. */
const awaitsMatrix = (holding: Holding | undefined): boolean =>
  holding !== undefined && actsForOwner(holding) && Object.keys(NreScreenStatus).length === 0
const tell = (answer: Answer, callback: (allowed: boolean, message?: string) => void): void =>
  answer ? callback(false, messageText(answer)) : callback(true, answer)

provide(morvane.app, {
  getNreNroStatuFromAccountSelections: (service, accountNo, callback) => {
    const answer = (): void => tell(askForService(service, accountNo, NreScreenStatus, accountOf), callback)
    if (awaitsMatrix(accountOf(accountNo))) void whileBusy(fetchServiceMatrix).then(answer)
    else answer()
  },
  getNreNroStatusFromAccountSelectionsinTransferScreen: (accountNo, callback) =>
    tell(askForTransfer(accountNo, accountOf), callback),
  getNreNroStatusFromDepositSelections: (key, callback) => tell(askForDeposit(key, depositOf), callback),
  loadNREAccountDetails: () => {
    const id = ({ acctId }: AccountRecord): string => acctId
    NreNroAccountDetails = {
      ...holdings(gCustomerContext.CurrentAccount, id),
      ...holdings(gCustomerContext.SavingsAccount, id),
    }
  },
  loadFdDetails: () => {
    NreNroFdRdDetails = holdings(gCustomerContext.Deposits, ({ acctId, depCdNb }) => `${acctId}-${depCdNb}`)
  },

  NRIvalidateMobile: (field) => {
    const fault = foreignMobileFault(field.value, morvane.app.retrieveContent('custType'))
    if (!fault) return
    if (fault.empties) field.value = ''
    void refuse(fault.message).then(() => fault.refocuses && field.focus())
  },
})

interface LookupRow {
  readonly value: string
}
interface LookupReply {
  readonly status?: string
  readonly lookup?: ReplyList<LookupRow>
}
const askLookup = (module: string, callback: MorvaneApp['getPurposeTransferCB']): void =>
  callBank('TransferPurposeFetch', { FetchDataReq: { module } }, callback, { async: true })
const lookupRows = (body: object | null): LookupRow[] | undefined => {
  const { status, lookup } = (body ?? {}) as LookupReply
  return status === 'success' ? readList(lookup).map(readFields) : undefined
}

Object.assign(globalThis, { gPurposeTransfer: [], gNroValues: [], gNroProductCodes: [], NROFlag: false })
provide(morvane.app, {
  getPurposeTransfer: () => askLookup('NRO_TRANSFER_PURPOSE', morvane.app.getPurposeTransferCB),
  getPurposeTransferCB: (_callId, _interface, _status, _errors, body) => {
    const rows = lookupRows(body)
    if (rows) gPurposeTransfer = morvane.app.formLOVArray(rows)
  },
  getPurposeTransferNRO: () => askLookup('NRO_PRODUCT_CODE', morvane.app.getPurposeTransferNROCB),
  getPurposeTransferNROCB: (_callId, _interface, _status, _errors, body) => {
    const rows = lookupRows(body)
    if (rows) gNroValues = morvane.app.formNROArray(rows)
  },
  formNROArray: (rows) => rows.map(({ value }) => value),
  checkNROAcc: (rowId) => {
    const nroCodes = gNroValues.map((value) => value.split('-')[0]!.trim())
    NROFlag = gNroProductCodes.some(({ productCode }) => nroCodes.includes(productCode))
    setShown(rowId, NROFlag)
  },
  validatePrdType: (accountNo, callback) => {
    morvane.app.startLoader()
    const body = { validatePrdFrAcc: { prdCode: morvane.app.samebnkAcc2PrdFinder(accountNo) } }
    callBank('PrdValWithinAccts', body, callback)
  },
})
