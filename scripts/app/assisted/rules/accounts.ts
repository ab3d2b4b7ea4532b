import { type AccountRecord, readList, readRecord, refuse, type ReplyList, type ReplyRecord } from '#core'
import { ask } from '#morvane'
import { type Refusal, unfitAccount } from '../../shared/requests/kit'

interface Allowance {
  readonly MOPValues?: ReplyList<Readonly<Record<string, unknown>>>
  /** For a single account. */
  readonly status?: unknown
}
declare global {
  interface BankInterfaces {
    AssistedMOPValidation: { request: object; reply: { readonly AssistedMopValidation?: ReplyRecord<Allowance> } }
  }
}

/** The bank says by the mode of operation which accounts may make a request. Nothing, when it did not answer. */
async function askAllowance(Subject: string, accounts: readonly AccountRecord[]): Promise<Allowance | undefined> {
  const entityType = custType === 'S' ? 'I' : custType
  const request = {
    assistedMOPValidation: { entityType, accountNumber: accounts.map(({ acctId }) => acctId), Subject },
  }
  const { status, body } = await ask('AssistedMOPValidation', request, { paint: true, async: true })
  return status === 'success' ? (readRecord(body?.AssistedMopValidation) ?? {}) : undefined
}

async function checkSavingsAccount_MOP(
  subject: string,
  wanted?: (account: AccountRecord) => boolean,
): Promise<AccountRecord[] | undefined> {
  const accounts = [...gCustomerContext.SavingsAccount, ...gCustomerContext.CurrentAccount].filter(wanted ?? Boolean)
  if (!accounts.length) return []
  const allowance = await askAllowance(subject, accounts)
  return (
    allowance && accounts.filter(({ acctId }) => readList(allowance.MOPValues).some((one) => one[acctId] === 'True'))
  )
}

/** A gate: one savings or current account must be allowed. */
export const anyAllowed = (subject: string) => async (): Promise<string | undefined> => {
  const allowed = await checkSavingsAccount_MOP(subject)
  if (!allowed) return 'POPMSG_ID_140'
  return allowed.length ? undefined : 'POPMSG_ID_464'
}

/** The savings and current accounts to choose from. */
export const allAllowed =
  (subject: string, wanted?: (account: AccountRecord) => boolean) => async (): Promise<AccountRecord[] | undefined> => {
    const allowed = await checkSavingsAccount_MOP(subject, wanted)
    if (!allowed) await refuse('POPMSG_ID_140')
    return allowed
  }

/** The check of an account that has been chosen. */
export const unlessAllowed =
  (subject: string) =>
  async (account: AccountRecord): Promise<Refusal | undefined> => {
    const allowance = await askAllowance(subject, [account])
    if (!allowance) return unfitAccount('POPMSG_ID_140')
    return allowance.status === true ? undefined : { text: 'MSG_NOT_FOR_ACCOUNT' }
  }
