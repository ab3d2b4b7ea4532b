import { readRecord, readText, type ReplyBody, type ReplyRecord, type ReplyText, type WatchedPayee } from '#core'
import type { Payee } from './payee'

/** A new payee comes from the form, one who is made active again from the list. */
export type Source = 'form' | 'list'
/** "proof" is MPIN or face. */
export type Road = 'otp' | 'proof'
export interface Holder {
  readonly userId: string
  readonly holdsNre: boolean
}

/** The payee under the name of its kind. The bank takes the members in this order, which differs by road and source. */
export function buildPayeeRecord(payee: Payee, road: Road, source: Source, { userId, holdsNre }: Holder): object {
  const [isListed, isOtp] = [source === 'list', road === 'otp']
  const who = { userId, beneficiaryAccountNo: payee.account, beneficiaryName: payee.name }
  const contacts =
    isListed && !isOtp ? { email: '', mobilenumber: '' } : { email: payee.email, mobilenumber: payee.mobile }
  const isNREBen = payee.accountType === 'NRE' && !(isListed && payee.kind === 'same')
  const residence = isOtp && { isNREBen, isNREAccAvailable: holdsNre }
  if (payee.kind === 'same') {
    const branch = isListed ? '' : '100'
    const addIntraBenf = {
      ...who,
      ...contacts,
      ...(isListed && !isOtp && { beneficiaryAccountType: payee.accountType }),
      branchCode: branch,
      branchAddress: branch,
      status: 'U',
      nickName: payee.nick,
      refNo: '',
      ...residence,
    }
    return { addIntraBenf }
  }
  const addBenfDetails = {
    ...who,
    beneficiaryIfsc: payee.ifsc,
    beneficiaryBankName: payee.bank,
    beneficiaryBankAddress: payee.branch,
    status: 'U',
    beneficiaryAccountType: payee.accountType,
    ...(isListed && residence),
    nickName: payee.nick,
    transferMode: payee.mode,
    ...contacts,
    refNo: '',
    ...(!isListed && residence),
  }
  return { addBenfDetails }
}

/** What the fraud watch learns of the payee. */
export function buildPayeeFraudBlock(payee: Payee, road: Road, source: Source): WatchedPayee {
  const isOther = payee.kind === 'other'
  return {
    payeeType: isOther ? 'OTHER' : 'INTERNAL',
    payeeId: payee.account,
    payeeName: payee.name,
    payeeNickname: payee.nick,
    payeeAccounttype: isOther || (source === 'list' && road === 'proof') ? payee.accountType : '',
    payeeAccountId: payee.account,
    payeeIfscCode: isOther ? payee.ifsc : '',
    payeeBankName: isOther ? payee.bank : '',
    payeeBranchName: isOther ? payee.branch : 'HALVERN BANK LIMITED',
  }
}

/** A reply without a verdict says nothing of the payee, whatever else it holds. */
export function readRegistration(reply: ReplyBody): 'done' | 'unknown' {
  const status = readText(readRecord(reply.OTPValServiceResponse as ReplyRecord<{ status?: ReplyText }>)?.status)
  return status && status !== 'False' ? 'done' : 'unknown'
}
