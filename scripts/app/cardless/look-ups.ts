/*
 * Asks the bank for what a cardless cash order depends on: its limits, the customer's earlier
 * requests and the accounts that may pay. The three exported look-ups do not wait for each other,
 * and undefined from any of them means "not known", which a caller must keep apart from an empty
 * list. The accounts come from two answers, the permissions and the product test, and both are
 * needed. Permissions are kept in stored content and reused, while limits and requests are asked
 * for again at every call.
 */
import {
  type AccountRecord,
  askList,
  payingAccounts,
  productCode,
  readList,
  readRecord,
  readText,
  replaceContent,
  type ReplyList,
  type ReplyRecord,
} from '#core'
import { ask } from '#morvane'
import { type CashRequest, type Limits, readLimits } from './model'

/** "Y" under each account that may pay. */
type Permission = Readonly<Record<string, string>>
interface Permissions {
  readonly MOPValues?: ReplyList<Permission>
}
declare global {
  interface BankInterfaces {
    MOPValidation: { request: { MOPValidation: object }; reply: { MOPValidation?: ReplyRecord<Permissions> } }
  }
  interface ContentKeys {
    /** Asked for once a session. */
    CARDLESS_MOP_RESP: Permissions
  }
}

/** Each look-up gives nothing when its answer is missing or cannot be read. */
export async function fetchLimits(): Promise<Limits | undefined> {
  // Promise.all keeps the order of the names, whichever answer comes first, so the amounts stay at
  // index 0 and the hours at 1.
  const answers = await Promise.all(
    ['CARDLESS_CASH_WITHDRAWAL', 'CARDLESS_CASH_TIME'].map((name) => askList('getSystemParam', [name])),
  )
  const [amounts, hours] = answers.map(({ rows }) => rows[0]?.SYSTEM_VAR_VALUE)
  // A missing row gives undefined, which readLimits turns into an empty text; that counts as 0,
  // and a limit of 0 voids them all.
  return readLimits(amounts, hours)
}

export async function fetchRequests(): Promise<CashRequest[] | undefined> {
  // Success without rows gives an empty list. One amount such as "1,000" or "" discards the whole
  // list, while "100" and "100.50" pass.
  const { status, rows } = await askList('getCardlessReqStatus', [gCustomerContext.customerno])
  // Without every amount there is no total of the day, and any order would pass its limit.
  if (status !== 'success' || rows.some(({ AMOUNT }) => !/^\d+(\.\d*)?$/.test(readText(AMOUNT)))) return undefined
  return rows.map((row) => ({
    REQUESTID: readText(row.REQUESTID),
    ACCOUNTNUMBER: readText(row.ACCOUNTNUMBER),
    AMOUNT: readText(row.AMOUNT),
    ACTION: readText(row.ACTION),
    EFFECTIVE_DATE: readText(row.EFFECTIVE_DATE),
    WITHDRAWALMODE: readText(row.WITHDRAWALMODE),
    MOBILE_SELF: readText(row.MOBILE_SELF),
    MOBILE_AUTHORISED: readText(row.MOBILE_AUTHORISED),
  }))
}

/** The accounts that cash may be ordered from. Wants the customer's profile. */
export async function fetchAccounts(): Promise<AccountRecord[] | undefined> {
  const [permissions, fits] = await Promise.all([checkCardlessCash_MOP(), fetchProductTest()])
  // Half an answer is not enough: without either part, an account could be offered that must not
  // pay.
  if (!permissions || !fits) return undefined
  const values = readList(permissions.MOPValues)
  return payingAccounts()
    .filter(fits)
    .flatMap((account) => values.filter((value) => value[account.acctId] === 'Y').map(() => account))
}

async function checkCardlessCash_MOP(): Promise<Permissions | undefined> {
  const known = morvane.app.retrieveContent('CARDLESS_MOP_RESP')
  if (known) return known
  const MOPValidation = {
    entityType: custType === 'S' ? 'I' : custType,
    ucic: gCustomerContext.customerno,
    screenName: 'CARDLESS',
  }
  const { status, body } = await ask('MOPValidation', { MOPValidation }, { async: true, paint: true })
  const permissions = status === 'success' ? readRecord(body?.MOPValidation) : undefined
  // Stored only when it could be read, so a failed answer is asked for again at the next call.
  if (permissions) replaceContent('CARDLESS_MOP_RESP', permissions)
  return permissions
}

/** A non-resident may use non-resident accounts alone. */
async function fetchProductTest(): Promise<((account: AccountRecord) => boolean) | undefined> {
  if (custType !== 'NRI') return () => true
  const { rows } = await askList('getProdMaster')
  const codes = rows
    .filter(({ ISNRE, ISNRO }) => ISNRE === 'NRE' || ISNRO === 'NRO')
    .map(({ PROD_CODE = '' }) => PROD_CODE.trim())
  // No rows at all counts as a failed look-up. Rows without any NRE or NRO product still give a
  // test, one that refuses each account whose code is not listed.
  return rows.length ? (account) => codes.includes(productCode(account).trim()) : undefined
}
