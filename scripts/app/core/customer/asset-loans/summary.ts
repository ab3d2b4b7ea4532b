import { ask, callHook, guard, type ServerCallback, SharedQuestion } from '#morvane'
import { quietly, whileBusy } from '../../page/busy/kit'
import { replaceContent } from '../../page/content-store/kit'
import { withHeader } from '../../bank/headers/kit'
import { say } from '../../page/messages/kit'
import { readFields, readList, type ReplyList } from '../../bank/replies'
import type { AssetLoan, LoanRow } from './contract'
import { loanRow } from './rows'

/** The stored loans; undefined while the bank has not said what there is. */
export const storedLoans = (): readonly LoanRow[] | undefined => morvane.app.retrieveContent('ASSET_LOAN_INFO')

const question = new SharedQuestion<boolean>()
/** Asks the bank for the customer's loans and keeps them; false when it could not say. */
export const fetchLoans = ({ async } = { async: isAwaited() }): Promise<boolean> =>
  question.join(() => askForLoans(async))

async function askForLoans(async: boolean): Promise<boolean> {
  const { customerno } = gCustomerContext
  const request = {
    getCCCustomer360DetailsReq: withHeader({ msgBdy: { customerId: customerno } }),
    ucic: customerno,
    forSummary: 'true',
  } as const
  const { status, body } = await ask('AsstCCCustomer360Details_Req', request, {
    reply: 'AsstCCCustomer360Details',
    callId: '123',
    async,
  })
  const isAnswered = status === 'success'
  if (isAnswered) keepLoans(body?.assetLoanInfo)
  return isAnswered
}

/** Loans that the bank no longer lists are gone from the list, too. */
function keepLoans(listed: ReplyList<AssetLoan>): void {
  const loans = readList(listed).map(readFields)
  forceAsstCCCustomer360DetailsCall = false
  replaceContent('ASSET_LOAN_INFO', loans.map(loanRow))
  morvane.app.getvehicleFlag()
  for (const entry of document.querySelectorAll('.assetMenu')) entry.classList.toggle('dispnone', !loans.length)
  callHook('assetLoansKept')
}

/** Somebody who tapped is waiting for the loans; the landing asks for them by itself. */
const isAwaited = (): boolean => forDashboardhome || fromSRmenu

export async function loadLoans(): Promise<void> {
  if (!forceAsstCCCustomer360DetailsCall && storedLoans()?.length) return morvane.app.assetCC360Axtivities()
  const isAnswered = await (isAwaited() ? whileBusy(fetchLoans) : quietly(fetchLoans))
  await goOn(isAnswered)
}

async function goOn(isAnswered: boolean): Promise<void> {
  const isTold = !isAnswered && isAwaited()
  guard('After the loans', () => morvane.app.assetCC360Axtivities())
  if (isTold) await say('BA_GENERIC_ERROR')
}

/** For callers that send the request themselves. */
export const loansAnswered: ServerCallback = (_callId, _interface, status, _errors, body) => {
  const { assetLoanInfo }: BankInterfaces['AsstCCCustomer360Details_Req']['reply'] = body ?? {}
  if (status === 'success') keepLoans(assetLoanInfo)
  void goOn(status === 'success')
}
