import {
  askList,
  foundNothing,
  payingAccounts,
  productCode,
  readRecord,
  readText,
  reasonOf,
  type ReplyMessage,
  type ReplyRecord,
  type ReplyText,
  type RowOf,
  readVerdict,
  messageText,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { checkOwnBank, type Refusal } from './checks'
import type { IfscRules, PayeeForm } from './forms'
import type { Payee, PayeeKind } from './payee'

export type Branch = Pick<Payee, 'ifsc' | 'bank' | 'branch'>
export type Verdict<Found> = { readonly found: Found } | { readonly refusal: Refusal }

declare global {
  interface BankInterfaces {
    SameBnkAccValidation: {
      request: object
      reply: {
        readonly exServResp?: ReplyRecord<{ readonly getCCAccountRelationshipRep?: ReplyMessage }>
        readonly MADPAcValresp?: ReplyRecord<{ readonly AccProdType?: ReplyText }>
      }
    }
    NreCheckOnAnyAccount: { request: { casa: string[] }; reply: { readonly nreStatus?: ReplyText } }
    QFTBeneficiarycheck: { request: object; reply: { readonly status?: ReplyText } }
  }
}

const lists = {
  same: { nick: 'formatInput_Intra', registered: 'getDuplicateIntraBen', type: 'Within_Bank' },
  other: { nick: 'formatInput', registered: 'getDuplicateInterBen', type: 'Other_Bank' },
} as const

/**
 * What the bank says of a typed payee, for one opening of a screen. A verdict belongs to the text that it was asked
 * for: whoever asks for the same text joins the request, or gets its answer. A refusal or a failure is asked anew.
 */
export class PayeeVerdicts {
  readonly #asked = new Map<string, Promise<unknown>>()

  /** Finds the account's product type: "NRE", "NRO" or another. */
  async sameBankAccount(account: string, form: PayeeForm): Promise<Verdict<string>> {
    if (form.ownAccount && payingAccounts().some(({ acctId }) => acctId === account))
      return { refusal: { code: form.ownAccount } }
    if (gOffline) return { found: '' }
    return this.#once(`account ${account}`, () => askAccount(account), isFound)
  }

  /** The code, the bank and the branch are one verdict. */
  async ifsc(code: string, rules: IfscRules): Promise<Verdict<Branch>> {
    if (gOffline) return { found: { ifsc: code, bank: '', branch: '' } }
    return this.#once(`ifsc ${code}`, () => askBranch(code, rules), isFound)
  }

  /** Where the bank cannot say, the nick name passes: the registration itself is refused then. */
  async nickTaken(kind: PayeeKind, nick: string): Promise<boolean> {
    if (gOffline) return false
    const { rows } = await this.#once(
      `nick ${kind} ${nick.toUpperCase()}`,
      () => askList(lists[kind].nick, [gCustomerContext.customerno, nick.toUpperCase()]),
      ({ status }) => status === 'success',
    )
    return Number(rows[0]?.count) > 0
  }

  /** Why this account cannot be registered again, or paid as a stranger's. */
  async alreadyRegistered(payee: Payee, form: PayeeForm): Promise<Refusal | undefined> {
    if (gOffline) return undefined
    return form.purpose === 'registration' ? earlierRegistration(payee) : accountOpenForQuick(payee)
  }

  /** False only on the bank's word. */
  async holdsNre(): Promise<boolean> {
    if (isNREAccountAvailable || gOffline) return true
    const { CurrentAccount, SavingsAccount } = gCustomerContext
    const casa = [...CurrentAccount, ...SavingsAccount].map(productCode)
    const how = { reply: 'NreCheckOnAnyAccount_Res', async: true, paint: true }
    const { status, body } = await ask('NreCheckOnAnyAccount', { casa }, how)
    return status !== 'success' || readText(body?.nreStatus) === 'true'
  }

  #once<Answer>(key: string, question: () => Promise<Answer>, holds: (answer: Answer) => boolean): Promise<Answer> {
    const asked =
      (this.#asked.get(key) as Promise<Answer> | undefined) ??
      question().then((answer) => {
        if (!holds(answer)) this.#asked.delete(key)
        return answer
      })
    this.#asked.set(key, asked)
    return asked
  }
}

export const isFound = <Found>(verdict: Verdict<Found>): verdict is { readonly found: Found } => 'found' in verdict

/**
 * The product type of an account at this bank, asked anew. A type that the bank does not name is never guessed.
 * `silence` is told where it gives no reason.
 */
export async function askAccount(
  accountNo: string,
  { async = false, silence = 'POPMSG_ID_323' } = {},
): Promise<Verdict<string>> {
  const request = { getCCAccountRelationshipReq: withHeader({ msgBdy: { accountNo } }) }
  const { status, errors, body } = await ask('SameBnkAccValidation', request, { callId: 'server', paint: true, async })
  const reply = readRecord(readRecord(body?.exServResp)?.getCCAccountRelationshipRep)
  // This service writes its "OK" in any case.
  const isKnown = readText(readRecord(reply?.msgHdr)?.rslt).toUpperCase() === 'OK'
  const type = readText(readRecord(body?.MADPAcValresp)?.AccProdType)
  if (status === 'success' && isKnown && type) return { found: type }
  const detail = readVerdict(reply).reason || reasonOf(errors, messageText(silence))
  return { refusal: { code: 'QGMMID_GENERATE_ERROR', detail, byBank: true } }
}

function branchIn({ branch, bank_address: address }: RowOf<'checkIFSC'>, { branchColumn }: IfscRules): string {
  const [first, second] = branchColumn ? [branch, address] : [address, branch]
  return (readText(first) || readText(second)).trim()
}

async function askBranch(ifsc: string, rules: IfscRules): Promise<Verdict<Branch>> {
  const { rows, errors } = await askList('checkIFSC', [ifsc])
  const [row] = rows
  if (row && !(rules.lookUpRefusesOwnBank && checkOwnBank(ifsc, rules)))
    return { found: { ifsc, bank: readText(row.bank_name).trim(), branch: branchIn(row, rules) } }
  const code = foundNothing(errors) ? 'FT-BenfAdd-IFSCFailed' : rules.failed
  return { refusal: { code, detail: reasonOf(errors, messageText('FT-BenfAdd-IFSCFailed')) } }
}

async function earlierRegistration({ kind, account }: Payee): Promise<Refusal | undefined> {
  const [row] = (await askList(lists[kind].registered, [gCustomerContext.customerno, account])).rows
  return row && { code: row.status === 'U' ? 'DUPLICATE_IBEN_ERR' : 'DUPLICATE_BEN_ERR' }
}

async function accountOpenForQuick({ kind, account, ifsc }: Payee): Promise<Refusal | undefined> {
  const choosebeneficiaryreq = {
    userid: gCustomerContext.customerno || undefined,
    benfType: lists[kind].type,
    accNo: account,
    ...(kind === 'other' && { ifsc }),
  }
  const how = { callId: 'ACC1', async: true }
  const { status, errors, body } = await ask('QFTBeneficiarycheck', { choosebeneficiaryreq }, how)
  const isPayee = status === 'success' ? readText(body?.status) : ''
  if (isPayee === 'false') return undefined
  return isPayee === 'true'
    ? { code: 'BA-COM-ERROR', text: 'POPMSG_ID_79' }
    : { code: 'BA_COM_ERROR', detail: reasonOf(errors) }
}
