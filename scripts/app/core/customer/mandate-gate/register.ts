/*
 * Connects the gate questions to the app: it builds lookup tables from the customer context, asks,
 * and hands the callback a yes or no with its text. Only the service question may have to wait for
 * the bank.
 */
import './contract'
import { provide } from '#morvane'
import type { AccountRecord } from '../context/kit'
import { whileBusy } from '../../page/busy/kit'
import { messageText } from '../../page/messages/kit'
import { actsForOwner, type Answer, askForDeposit, askForService, askForTransfer, type Holding } from './gates'
import { fetchServiceMatrix } from './matrix'

const holdings = (
  records: readonly AccountRecord[] = [],
  key: (record: AccountRecord) => string,
): Record<string, Holding> =>
  Object.fromEntries(records.map((record) => [key(record), { status: record.custRltnsp, prdnm: record.prdNm }]))

/** An account may have been opened since the table was built: a miss builds it again. */
const accountOf = (id: string): Holding | undefined => {
  // An id in neither list rebuilds the table at every ask and still yields undefined, which the
  // gates turn into a refusal.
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
/**
 * An empty string and undefined both count as allowed; the callback's second argument keeps them
 * apart.
 */
const tell = (answer: Answer, callback: (allowed: boolean, message?: string) => void): void =>
  answer ? callback(false, messageText(answer)) : callback(true, answer)

provide(morvane.app, {
  getNreNroStatuFromAccountSelections: (service, accountNo, callback) => {
    // A function, so that the matrix is read when it runs: `fetchServiceMatrix` puts a new object
    // in the global.
    const answer = (): void => tell(askForService(service, accountNo, NreScreenStatus, accountOf), callback)
    // A fetch that answers false still leads to an answer: with the matrix empty, a mandate holder
    // gets POPMSG_ID_362.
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
    // Account "77" with deposit "3" is filed under "77-3", the form in which callers must pass the
    // key.
    NreNroFdRdDetails = holdings(gCustomerContext.Deposits, ({ acctId, depCdNb }) => `${acctId}-${depCdNb}`)
  },
})
