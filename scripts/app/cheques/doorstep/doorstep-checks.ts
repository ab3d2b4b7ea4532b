/*
 * Asks the bank what a doorstep visit needs to know: the configuration of the service, and whether
 * the service comes for an account. The configuration has to be fetched first, because its token
 * goes into the check of the account. A refusal is returned as a value, and undefined means that
 * nothing stands against the account.
 */
import {
  neededSetting,
  payingAccounts,
  readList,
  readText,
  readVerdict,
  reasonOf,
  type ReplyList,
  type ReplyMessage,
  type ReplyText,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import type { Refusal } from '../../shared/requests/kit'
import { restrictionOf } from '../../shared/transfers/debit-checks'
import type { Configuration, DoorstepService } from './doorstep-records'

declare global {
  interface BankInterfaces {
    GetDSBConfiguration_Req: {
      request: { CategoryName: string }
      reply: { readonly DSBConfiguration?: ReplyList<Configuration> }
    }
    DSBAccountNumberCheck_Req: {
      request: { getDigiAccount360Request: { msgBdy: { accountNumber: string; authorizationToken: string } } }
      reply: {
        readonly getDigiAccount360Response?: ReplyMessage<{
          readonly onCallServiceDetails?: ReplyList<Partial<Record<DoorstepService['flag'], ReplyText>>>
        }>
      }
    }
  }
}

/**
 * The customer gets one text for checks that could not be completed; the reason, if there is one,
 * travels beside it in `failure`.
 */
const failed = (failure = ''): Refusal => ({ text: 'POPMSG_ID_323', failure })

/**
 * Being a function, it reads the token from the settings at each call and not while the module
 * loads.
 */
const chequePickupReqValues = (): Configuration => ({
  authToken: neededSetting('HALVERNAUTHTOKEN'),
  category: '17',
  subCategory: '48',
  subsubCategory: '389',
  channel: '1',
  source: '7',
})

/** Nothing, when the bank does not give it. */
export async function askConfiguration({ category }: DoorstepService): Promise<Configuration | undefined> {
  // A service without a category, as chequePickup is, gets the built-in values with no call to the
  // bank.
  if (!category) return chequePickupReqValues()
  const options = { reply: 'GetDSBConfiguration_Res', async: true }
  const { status, body } = await ask('GetDSBConfiguration_Req', { CategoryName: category }, options)
  const [configuration] = readList(body?.DSBConfiguration)
  // Only the first entry counts, and one without a token is treated as none, since the check of
  // the account has to send that token.
  return status === 'success' && readText(configuration?.authToken) ? configuration : undefined
}

/** Why the service does not come for this account. */
export async function accountRefusal(
  account: string,
  { flag }: DoorstepService,
  configuration: Configuration | undefined,
): Promise<Refusal | undefined> {
  if (!configuration) return failed()
  // The checks run one after the other: a refusal by the first spares the second call.
  return (await getResDetails(account)) ?? (await getValidatedAccountNumber(account, flag, configuration.authToken))
}

async function getResDetails(AccNum: string): Promise<Refusal | undefined> {
  const found = await restrictionOf('DSBServiceRequest', AccNum, true)
  if (found?.isFailure) return failed(found.detail ?? '')
  // `leave` is true when the customer has a single paying account, and so no other to choose
  // instead.
  return found && { text: 'ERR_TRANSREJ', leave: payingAccounts().length === 1 }
}

async function getValidatedAccountNumber(
  accountNumber: string,
  flag: DoorstepService['flag'],
  authorizationToken: string,
): Promise<Refusal | undefined> {
  const { status, errors, body } = await ask(
    'DSBAccountNumberCheck_Req',
    { getDigiAccount360Request: { ...withHeader({}), msgBdy: { accountNumber, authorizationToken } } },
    { reply: 'DSBAccountNumberCheck_Res', async: true },
  )
  // A call that fails and a verdict other than 'ok' are failures of the check. They are kept apart
  // from a clear answer that the account is not registered.
  if (status !== 'success') return failed(reasonOf(errors, ''))
  const { result, reason, body: found } = readVerdict(body?.getDigiAccount360Response)
  if (result !== 'ok') return failed(reason)
  // Only the first entry is read, under the service's own flag. Anything but "true" there, a
  // missing entry included, means that the account is not registered.
  const isRegistered = readText(readList(found?.onCallServiceDetails)[0]?.[flag]) === 'true'
  return isRegistered ? undefined : { text: 'ERR_DSB_SERVICEAVAILNOTE' }
}
