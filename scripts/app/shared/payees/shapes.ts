import { readText, type ReplyText } from '#core'
import { blankPayee, type Payee, type PayeeKind } from './payee'

/** The bank and the screens write a payee in several shapes. Each is a table of where the record's members stand. */
export type PayeeRow = Readonly<Record<string, ReplyText>>
type Member = Exclude<keyof Payee, 'kind' | 'active'>
/** Of several columns the first that is filled counts. */
type Shape = Readonly<Partial<Record<Member, string | readonly string[]>>>

function read(shape: Shape, row: PayeeRow, kind: PayeeKind): Payee {
  const valueIn = (columns: string | readonly string[]): string =>
    [columns]
      .flat()
      .map((column) => readText(row[column]).trim())
      .find(Boolean) ?? ''
  const members = Object.entries(shape).map(([member, columns]) => [member, valueIn(columns)])
  return { ...blankPayee(kind), ...(Object.fromEntries(members) as Partial<Payee>) }
}

const tableRow = {
  account: 'beneficiaryAccountNo',
  name: 'beneficiaryName',
  nick: 'nickName',
  ifsc: 'beneficiaryIfsc',
  bank: 'beneficiaryBankName',
  branch: 'beneficiaryBankAddress',
  accountType: ['beneficiaryAccountType', 'benAccType'],
  mode: 'transferMode',
  mobile: 'mobilenumber',
  email: 'email',
  id: 'benId',
  createdTs: 'recCurrTs',
} satisfies Shape

/** A row of the four queries of the payee list. */
export function fromTableRow(row: PayeeRow, kind: PayeeKind): Payee {
  return { ...read(tableRow, row, kind), ...(kind === 'same' && { mode: '' }), active: row.status === 'A' }
}

const chooseRow: Shape = {
  account: ['BENEFICIARY_ACC_NO', 'BENEFICIARY_ACCOUNT_NO'],
  name: 'BENEFICIARY_NAME',
  nick: 'NICK_NAME',
  ifsc: 'BENEFICIARY_IFSC',
  bank: 'BENEFICIARY_BANK_NAME',
  branch: 'BENEFICIARY_BANK_ADDRESS',
  accountType: ['BEN_ACCTYPE', 'BENEFICIARY_ACCOUNT_TYPE'],
  mode: 'TRANSFER_MODE',
  mobile: 'MOBILENUMBER',
  email: 'EMAIL',
  id: 'BEN_ID',
  createdTs: 'REC_CURR_TS',
}

/** A row of `choosebeneficiary`, or of the look-up `getlovname`, whose columns may come in small letters. */
export function fromChooseRow(row: PayeeRow, kind: PayeeKind): Payee {
  const inCapitals = Object.entries(row).map(([column, value]) => [column.toUpperCase(), value])
  return { ...read(chooseRow, Object.fromEntries(inCapitals) as PayeeRow, kind), active: true }
}

/** A row of `getLovSI`. */
export const fromLovSI = (row: PayeeRow): Payee => fromChooseRow(row, 'same')
/** A row of `IntraBeneficiary`, which lists the payees of other banks in spite of its name. */
export const fromIntraBeneficiary = (row: PayeeRow): Payee => fromChooseRow(row, 'other')

/** The text of `FromManToTransfer`: the payee that the list hands to a transfer. */
export function toHandOver(payee: Payee, userId: string): string {
  const columns = Object.entries(tableRow).map(([member, names]) => [[names].flat()[0], payee[member as Member] ?? ''])
  return JSON.stringify({
    userId,
    ...(Object.fromEntries(columns) as PayeeRow),
    status: '',
    transferType: payee.kind === 'same' ? 'I' : 'O',
    branchCode: '',
    branchAddress: '',
    benAccType: payee.accountType,
  })
}
/** Undefined where no payee was handed over. */
export function fromHandOver(text: string | undefined): Payee | undefined {
  if (!text) return undefined
  const row = JSON.parse(text) as PayeeRow
  return { ...read(tableRow, row, row.transferType === 'I' ? 'same' : 'other'), active: true }
}

/** The payee typed in a quick transfer. With `reload` the add-payee form is to be filled from it. */
interface BeneBackup {
  readonly toType: 'Within' | 'Other'
  readonly toAccount: string
  readonly IFSC: string
  readonly Name: string
  readonly Mobile: string
  readonly Email: string
  readonly AccType?: string
  readonly reload: boolean
}
declare global {
  interface ContentKeys {
    BeneBackup: BeneBackup
  }
}

export const toBeneBackup = (payee: Payee, reload = false): BeneBackup => ({
  toType: payee.kind === 'same' ? 'Within' : 'Other',
  toAccount: payee.account,
  IFSC: payee.ifsc,
  Name: payee.name,
  Mobile: payee.mobile,
  Email: payee.email,
  ...(payee.kind === 'other' && { AccType: payee.accountType }),
  reload,
})

const backup: Shape = {
  account: 'toAccount',
  ifsc: 'IFSC',
  name: 'Name',
  nick: 'Name',
  mobile: 'Mobile',
  email: 'Email',
  accountType: 'AccType',
}
/** The nick name starts as the payee's name. */
export const fromBeneBackup = (record: BeneBackup): Payee =>
  read(backup, { ...record }, record.toType === 'Other' ? 'other' : 'same')
