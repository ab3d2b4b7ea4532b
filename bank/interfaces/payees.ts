import { subMonths } from 'date-fns'
import { forFullCustomers } from '../model/customers'
import { answerLists, type List, type Row } from '../model/lists'
import { customersHave } from '../model/records'

/** Those whom a customer has registered to send money to. */
interface Payee {
  readonly id: string
  readonly name: string
  readonly nickname: string
  readonly account: string
  readonly ifsc: string
  readonly bank: string
  readonly kind: 'Within_Bank' | 'Other_Bank'
  readonly added: Date
}
declare global {
  interface CustomerRecords {
    readonly payees: Payee[]
  }
}

const registered = (id: string, name: string, account: string, kind: Payee['kind']): Payee => ({
  id,
  name,
  nickname: name.split(' ')[0]!.toLowerCase(),
  account,
  kind,
  added: subMonths(new Date(), 3),
  ...(kind === 'Within_Bank'
    ? { ifsc: 'HLVN0000001', bank: 'halvern' }
    : { ifsc: 'NRVB0000412', bank: 'Northriver Bank' }),
})
customersHave(
  'payees',
  forFullCustomers((tail) => [
    registered(`P${tail}1`, 'Anita Rao', '10200100077711', 'Within_Bank'),
    registered(`P${tail}2`, 'Ravi Kumar', '918273645501', 'Other_Bank'),
  ]),
)

/** The customer's payees of one kind. They are found by account, nickname or name, in any mix of cases. */
const payees =
  (kind: Payee['kind'], row: (payee: Payee) => Row): List =>
  ([, wanted], { customer }) =>
    customer.payees
      .filter(
        (payee) =>
          payee.kind === kind &&
          (!wanted ||
            [payee.account, payee.nickname, payee.name].some((name) => name.toUpperCase() === wanted.toUpperCase())),
      )
      .map(row)
const counted =
  (kind: Payee['kind']): List =>
  (binds, context) => [{ count: String(payees(kind, () => ({}))(binds, context).length) }]
const since = ({ added }: Payee): string => added.toISOString()

answerLists({
  fetchBeneficiaries: (_binds, { customer }) =>
    customer.payees.map(({ nickname, account }) => ({ nick_name: nickname, beneficiary_account_no: account })),
  getLovSI: payees('Within_Bank', ({ name, account }) => ({ beneficiary_name: name, beneficiary_account_no: account })),
  IntraBeneficiary: payees('Other_Bank', ({ name, account, ifsc }) => ({
    BENEFICIARY_NAME: name,
    BENEFICIARY_ACCOUNT_NO: account,
    BENEFICIARY_IFSC: ifsc,
  })),
  getDuplicateInterBen: payees('Other_Bank', () => ({ status: 'A' })),
  getDuplicateIntraBen: payees('Within_Bank', () => ({ status: 'A' })),
  formatInput: counted('Other_Bank'),
  formatInput_Intra: counted('Within_Bank'),
  FT_Common_getFavBenDetails: payees('Other_Bank', (payee) => ({ ben_id: payee.id, rec_curr_ts: since(payee) })),
  FT_Common_getFavIntraBenDetails: payees('Within_Bank', (payee) => ({ ben_id: payee.id, rec_curr_ts: since(payee) })),
  getloviname: payees('Within_Bank', (payee) => ({ BEN_ID: payee.id, REC_CURR_TS: since(payee) })),
  getlovname: payees('Other_Bank', (payee) => ({
    BEN_ID: payee.id,
    REC_CURR_TS: since(payee),
    NICK_NAME: payee.nickname,
    BENEFICIARY_NAME: payee.name,
    BENEFICIARY_ACCOUNT_NO: payee.account,
    BENEFICIARY_IFSC: payee.ifsc,
    BENEFICIARY_BANK_NAME: payee.bank,
  })),
})
