import type { AccountRecord, CustomerContext } from '#core'

/** What the tax portal learns about the customer and the chosen account. */
export interface HandOff {
  readonly name: string
  readonly mail: string
  readonly panNumber: string
  readonly mobile: string
  readonly acctId: string
  readonly crntSts: '00'
  readonly crntStsDesc: string
  readonly acctTp: 'SB' | 'CA'
  readonly brnchId: string
  readonly ifscCode: string
}

export const handOffRecord = (customer: CustomerContext, account: AccountRecord): Omit<HandOff, 'ifscCode'> => ({
  name: customer.name,
  mail: customer.mail,
  panNumber: customer.panNumber,
  mobile: customer.mobile.replace(/^(\d\d)/, '$1-'),
  acctId: account.acctId,
  crntSts: '00',
  crntStsDesc: account.crntStsDesc ?? '',
  acctTp: account.acctTp === 'SA' ? 'SB' : 'CA',
  brnchId: account.brnchId,
})

export const tokenRequest = (
  bankUser: string,
  record: HandOff,
): BankInterfaces['CustomerTokenGenerationITR']['request']['RequestJson'] => ({
  dataPart1: [bankUser, record.panNumber].join('^'),
  dataPart2: [
    record.acctId,
    record.ifscCode,
    record.acctTp,
    record.mobile,
    record.name,
    record.crntSts,
    record.mail,
  ].join('^'),
  purpose: 'ITRSSO',
})
