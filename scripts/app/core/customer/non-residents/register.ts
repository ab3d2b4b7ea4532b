/*
 * Checks mobile numbers of customers abroad and loads two lookup lists, transfer purposes and NRO
 * product codes, through one shared request and one shared reader. The answers land in globals.
 * The NRO row depends on that order: until the product codes have come, no product matches and
 * NROFlag is false.
 */
import './contract'
import { provide } from '#morvane'
import { setShown } from '../../page/elements/elements'
import { refuseEntry } from '../../page/validators/kit'
import { callBank } from '../../bank/call-bank'
import { readFields, readList, type ReplyList } from '../../bank/replies'
import { foreignMobileFault } from './foreign-mobile'

interface LookupRow {
  readonly value: string
}
interface LookupReply {
  readonly status?: string
  readonly lookup?: ReplyList<LookupRow>
}
const askLookup = (module: string, callback: MorvaneApp['getPurposeTransferCB']): void =>
  callBank('TransferPurposeFetch', { FetchDataReq: { module } }, callback, { async: true })
/**
 * Goes by the status inside the body, not by the call's own. Undefined leaves the caller's earlier
 * list in place, while a successful answer replaces it.
 */
const lookupRows = (body: object | null): LookupRow[] | undefined => {
  const { status, lookup } = (body ?? {}) as LookupReply
  return status === 'success' ? readList(lookup).map(readFields) : undefined
}

// Gives the globals a value at load, so that reading them before the first answer finds empty
// lists instead of failing on an undefined name.
Object.assign(globalThis, { gPurposeTransfer: [], gNroValues: [], gNroProductCodes: [], NROFlag: false })
provide(morvane.app, {
  NRIvalidateMobile: (field) => {
    const fault = foreignMobileFault(field.value, morvane.app.retrieveContent('custType'))
    if (fault) void refuseEntry(field, fault)
  },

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
    // Only the part before the first dash counts, without spaces: "101 - Savings" gives "101". A
    // value without a dash is taken whole.
    const nroCodes = gNroValues.map((value) => value.split('-')[0]!.trim())
    NROFlag = gNroProductCodes.some(({ productCode }) => nroCodes.includes(productCode))
    setShown(rowId, NROFlag)
  },
  validatePrdType: (accountNo, callback) => {
    morvane.app.startLoader()
    // The question carries the product code found for the account, not the account number.
    const body = { validatePrdFrAcc: { prdCode: morvane.app.samebnkAcc2PrdFinder(accountNo) } }
    callBank('PrdValWithinAccts', body, callback)
  },
})
