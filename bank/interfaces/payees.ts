/*
 * Registers, lists and deletes a customer's payees, and checks accounts before they are added.
 * Payees of this bank and of other banks share one array, `customer.payees`, and are told apart by
 * kind. A registration is first checked and then either held for an OTP or left for a separate
 * sign-off; both ways end in the same `register`, which checks again and makes the payee active.
 * The handlers and the named lists read that array but give different column names, so each screen
 * has its own shape of row.
 */
import type { Context, Interface } from '../bank'
import type { Customer } from '../model/customer'
import { timestamp } from '../model/day'
import { checkFields, checkHeaders } from '../model/form'
import { hold, signedOff } from '../model/held-orders'
import { holdersOf } from '../model/holders'
import { answerLists, type List, type Row } from '../model/lists'
import { activePayees, type Payee, productTypeOf } from '../model/payees'
import { referenceLists } from '../model/reference'
import { found, ok, Refusal, refused } from '../wire'

type Kind = Payee['kind']
/**
 * The filter gives a new array over the same payee objects. Changing a payee through it works, but
 * adding or removing has to be done on `customer.payees`.
 */
const ofKind = ({ payees }: Customer, kind: Kind): Payee[] => payees.filter((payee) => payee.kind === kind)
const alike = (one: string, other: string): boolean => one.toUpperCase() === other.toUpperCase()

const ownBranch = { bank_name: 'Halvern Bank', branch: 'Head office', bank_address: 'Head office, Bengaluru' }

/**
 * The bank columns are there only for payees of other banks, since spreading `false` adds nothing.
 * An empty email or mobile number becomes null here.
 */
const tableRow = (payee: Payee, userId: string): object => ({
  userId,
  beneficiaryAccountNo: payee.account,
  beneficiaryName: payee.name,
  ...(payee.kind === 'Other_Bank' && {
    beneficiaryIfsc: payee.ifsc,
    beneficiaryBankName: payee.bank,
    beneficiaryBankAddress: payee.branch,
    transferMode: payee.mode,
  }),
  beneficiaryAccountType: payee.accountType,
  nickName: payee.nickname,
  status: payee.active ? 'A' : 'U',
  email: payee.email || null,
  mobilenumber: payee.mobile || null,
  benId: payee.id,
  recCurrTs: timestamp(payee.added),
})
/**
 * Empty values stay empty strings, because a `Row` holds strings only; `tableRow` gives null for
 * them.
 */
const chooseRow = (payee: Payee): Row => ({
  BEN_ID: payee.id,
  REC_CURR_TS: timestamp(payee.added),
  NICK_NAME: payee.nickname,
  BENEFICIARY_NAME: payee.name,
  BENEFICIARY_ACCOUNT_NO: payee.account,
  BENEFICIARY_IFSC: payee.ifsc,
  BENEFICIARY_BANK_NAME: payee.bank,
  BENEFICIARY_BANK_ADDRESS: payee.branch,
  BEN_ACCTYPE: payee.accountType,
  TRANSFER_MODE: payee.mode,
  MOBILENUMBER: payee.mobile,
  EMAIL: payee.email,
})

/**
 * The node is the key of both the request and the answer. One function serves the active and the
 * inactive lists, because the status in the request chooses between them.
 */
const listed =
  (node: string, kind: Kind): Interface =>
  (body: Record<string, Row>, { customer }) => {
    checkFields(node, body[node], ['userId', 'status'])
    // "A" asks for the active payees, and any other status for those not active yet.
    const payees = ofKind(customer, kind).filter(({ active }) => active === (body[node]!.status === 'A'))
    return { [node]: found(payees).map((payee) => tableRow(payee, customer.number)) }
  }

const deleted =
  (node: string, kind: Kind, isMeant: (payee: Payee, key: Row) => boolean): Interface =>
  (body: Record<string, Row>, { customer }) => {
    // A body without the node becomes an empty key, which matches no account and so ends in the
    // refusal below.
    const key = body[node] ?? {}
    // The account number alone does not settle it: `isMeant` compares a second field as well, the
    // IFSC for other banks and the nickname for this one.
    const payee = ofKind(customer, kind).find((one) => one.account === key.beneficiaryAccountNo && isMeant(one, key))
    if (!payee) throw new Refusal('BANK-NO-PAYEE', 'This payee is not in your list')
    // The array is changed in place, so whoever holds `customer.payees` sees the payee gone.
    customer.payees.splice(customer.payees.indexOf(payee), 1)
    return { status: 'success' }
  }

const fields = ['userId', 'beneficiaryAccountNo', 'beneficiaryName', 'nickName', 'email', 'mobilenumber', 'status']
/**
 * For each kind, the key under which the payee's record is sent and the fields that it must have.
 */
const records = {
  Within_Bank: { node: 'addIntraBenf', fields: [...fields, 'branchCode', 'branchAddress'] },
  Other_Bank: {
    node: 'addBenfDetails',
    fields: [...fields, 'beneficiaryIfsc', 'beneficiaryBankName', 'beneficiaryBankAddress', 'transferMode'],
  },
}
type Registration = Readonly<Record<string, Row | undefined>>

/** The payee that a registration names, if the bank can take them. */
function admitted(kind: Kind, registration: Registration, context: Context): Payee {
  // Checks without changing anything, so it can run at the request and again at the sign-off. It
  // gives back either a payee already in the list who is not active, or a new object that the
  // caller has to add.
  const { node, fields: needed } = records[kind]
  checkFields('the registration', registration, [node, 'FRMJson'])
  checkFields(node, registration[node], needed)
  const { beneficiaryAccountNo: account = '', nickName: nickname = '', ...record } = registration[node]!
  const { beneficiaryIfsc: ifsc = '', beneficiaryBankName: bank = '', beneficiaryBankAddress: branch = '' } = record
  const { customer } = context
  const known = ofKind(customer, kind)
  const earlier = known.find((payee) => payee.account === account)
  if (earlier?.active) throw new Refusal('BANK-PAYEE-EXISTS', 'This account is a payee of yours already')
  // This must come before the nickname test, or an inactive payee would clash with their own
  // nickname when registered again.
  if (earlier) return earlier
  // Nicknames are compared without regard to case and within one kind: "Asha" blocks "ASHA" here,
  // but not among payees of the other kind. Inactive payees count too.
  if (known.some((payee) => alike(payee.nickname, nickname)))
    throw new Refusal('BANK-NICKNAME', 'Another payee of yours has this nick name')
  if (bank === ownBranch.bank_name)
    throw new Refusal('BANK-OWN-IFSC', 'This branch is one of ours: please add the account as a payee at halvern')
  // Within the bank, the account needs a product type and must not be the customer's own. For
  // another bank, a branch has to be given and the bank's name must equal the one listed for the
  // IFSC; an unknown code gives no row and so no match.
  const exists =
    kind === 'Within_Bank'
      ? productTypeOf(account, context.bank) && !customer.accounts.some(({ id }) => id === account)
      : branch && referenceLists.checkIFSC!([ifsc], context)[0]?.bank_name === bank
  if (!exists) throw new Refusal('BANK-PAYEE-UNKNOWN', 'No payee can be registered with this account and branch')
  // The new payee starts inactive; `register` turns that around. An account type that was sent
  // wins over the NRE flag, and "Saving" is left for when neither is there.
  return {
    id: `P${Date.now()}`,
    kind,
    name: record.beneficiaryName ?? '',
    nickname,
    account,
    ifsc,
    bank,
    branch,
    mode: record.transferMode ?? '',
    accountType: record.beneficiaryAccountType ?? (String(record.isNREBen) === 'true' ? 'NRE' : 'Saving'),
    mobile: record.mobilenumber ?? '',
    email: record.email ?? '',
    added: new Date(),
    active: false,
  }
}

/** The sign-off alone registers or activates a payee. The request before an MPIN or a face is only read. */
function registering(name: string, kind: Kind): Record<string, Interface> {
  const register = (registration: Registration, context: Context): object => {
    // The check is repeated because the list may have changed since the request, for example
    // through a second registration of the same account.
    const payee = admitted(kind, registration, context)
    // An inactive payee who is registered again is in the array already, so only a new one is
    // pushed.
    if (!context.customer.payees.includes(payee)) context.customer.payees.push(payee)
    payee.active = true
    return { OTPValServiceResponse: { status: 'True' } }
  }
  // The same name is used twice: here for the order that a sign-off carries out, and below for the
  // request that comes before it.
  signedOff({ [name]: register })
  return {
    [name]: (body: { GenOTP?: object; RequestJson: Registration }, context) => {
      checkHeaders(body.RequestJson)
      // The result is dropped on purpose; the call is made for its refusals, so that a payee who
      // cannot be taken is turned down before an OTP is held.
      admitted(kind, body.RequestJson, context)
      // Without `GenOTP` nothing is held and nothing is stored.
      if (!body.GenOTP) return { status: 'success' }
      return { OTPValServiceResponse: { refNo: hold(body, context, () => register(body.RequestJson, context)) } }
    },
  }
}

interface Choice {
  readonly choosebeneficiaryreq: { readonly benfType: Kind; readonly accNo?: string }
}
interface AccountQuestion {
  readonly getCCAccountRelationshipReq: { readonly msgBdy: { readonly accountNo: string } }
}

export const payees: Record<string, Interface> = {
  ...registering('addIntraBenfDetails_New', 'Within_Bank'),
  ...registering('addBenfDetails_New', 'Other_Bank'),
  viewBenfDetails_Query: listed('tbZolpBeneficiaryDetails', 'Other_Bank'),
  viewbenfIntrabank1_Query: listed('tbZolpIntrabankBeneficiary', 'Within_Bank'),
  viewInactiveBenfList_Query: listed('tbZolpInactiveBeneficiaryDetails', 'Other_Bank'),
  viewInactiveBenfIntrabank1_Query: listed('tbZolpInactiveIntrabankBeneficiary', 'Within_Bank'),
  deleteBenfDetails_Delete: deleted(
    'tbZolpBeneficiaryDetails',
    'Other_Bank',
    ({ ifsc }, key) => ifsc === key.beneficiaryIfsc,
  ),
  deleteBenfIntrabank_Delete: deleted(
    'tbZolpIntrabankBeneficiary',
    'Within_Bank',
    ({ nickname }, key) => nickname === key.nickName,
  ),
  // Sends the message only. The payee is removed by the delete handlers, and the nickname is taken
  // from the request.
  DeleteBeneMessage: ({ MSG }: { MSG: { nickname: string } }, context) => {
    const { userId, mobile } = context.customer
    context.bank.send({ kind: 'sms', user: userId, to: mobile, text: `Your payee ${MSG.nickname} has been deleted` })
    return { status: 'success' }
  },
  choosebeneficiary: ({ choosebeneficiaryreq: { benfType } }: Choice, { customer }) => ({
    BeneficiarydetailsResp: found(activePayees(customer, benfType)).map((payee) => {
      // The account number is taken out so that it can go back under a name that depends on the
      // kind: `BENEFICIARY_ACC_NO` for other banks, `BENEFICIARY_ACCOUNT_NO` for this one.
      const { BENEFICIARY_ACCOUNT_NO, ...row } = chooseRow(payee)
      return {
        ...row,
        [benfType === 'Other_Bank' ? 'BENEFICIARY_ACC_NO' : 'BENEFICIARY_ACCOUNT_NO']: BENEFICIARY_ACCOUNT_NO,
      }
    }),
  }),
  // Inactive payees count here too, unlike in `choosebeneficiary`, which offers active ones only.
  QFTBeneficiarycheck: ({ choosebeneficiaryreq: { benfType, accNo } }: Choice, { customer }) => ({
    status: ofKind(customer, benfType).some(({ account }) => account === accNo),
  }),
  SameBnkAccValidation: (body: AccountQuestion, context) => {
    const { customer } = context
    checkHeaders(body)
    const { accountNo } = body.getCCAccountRelationshipReq.msgBdy
    const AccProdType = productTypeOf(accountNo, context.bank)
    // Who holds an account is told to its holders alone.
    const own = customer.accounts.find(({ id }) => id === accountNo)
    // For an account that is not the customer's own this is undefined, while the header can still
    // say that the account exists.
    const msgBdy = own && { acccountRelationshipDetails: holdersOf(own, customer) }
    const msgHdr = AccProdType ? ok : refused('HB-020', 'There is no open account with this number at halvern.')
    return {
      exServResp: { getCCAccountRelationshipRep: { msgHdr, msgBdy } },
      ...(AccProdType && { MADPAcValresp: { AccProdType } }),
    }
  },
  // Both tests have to hold for the same account: its product code is among those asked for and
  // its product name begins with "NRE".
  NreCheckOnAnyAccount: ({ casa }: { casa: string[] }, { customer }) => ({
    nreStatus: customer.accounts.some(({ product }) => casa.includes(product.code) && product.name.startsWith('NRE')),
  }),
}

/** The payees that can be paid. They are found by account, nickname or name, in any mix of cases. */
const payable =
  (kind: Kind, row: (payee: Payee) => Row = chooseRow): List =>
  ([, wanted], { customer }) =>
    activePayees(customer, kind)
      .filter(({ account, nickname, name }) => !wanted || [account, nickname, name].some((one) => alike(one, wanted)))
      .map(row)
/**
 * The values are the same as in `chooseRow`; only the column names change, for example `BEN_ID` to
 * `ben_id`.
 */
const inSmallLetters = (payee: Payee): Row =>
  Object.fromEntries(Object.entries(chooseRow(payee)).map(([column, value]) => [column.toLowerCase(), value]))
/**
 * The first bind is skipped and the second is the account. No row means that the account is not a
 * payee, whereas "U" means one who is not active yet.
 */
const withAccount =
  (kind: Kind): List =>
  ([, account], { customer }) =>
    ofKind(customer, kind)
      .filter((payee) => payee.account === account)
      .map(({ active }) => ({ status: active ? 'A' : 'U' }))
/**
 * Gives one row even when nothing matches, with the count "0", and counts inactive payees as
 * `admitted` does.
 */
const withNickname =
  (kind: Kind): List =>
  ([, wanted = ''], { customer }) => [
    { count: String(ofKind(customer, kind).filter(({ nickname }) => alike(nickname, wanted)).length) },
  ]

/**
 * The code of the bank's own head office is answered here; other codes go on to the reference
 * list. `admitted` asks the reference list directly and so does not pass through this.
 */
const branchWithCode: List = (binds, context) =>
  binds[0] === 'HVRN0000001' ? [ownBranch] : referenceLists.checkIFSC!(binds, context)

answerLists({
  checkIFSC: branchWithCode,
  // Holds active payees of both kinds, where the other payee lists here keep to one.
  fetchBeneficiaries: (_binds, { customer }) => customer.payees.filter(({ active }) => active).map(inSmallLetters),
  getLovSI: payable('Within_Bank', inSmallLetters),
  IntraBeneficiary: payable('Other_Bank'),
  getDuplicateInterBen: withAccount('Other_Bank'),
  getDuplicateIntraBen: withAccount('Within_Bank'),
  formatInput: withNickname('Other_Bank'),
  formatInput_Intra: withNickname('Within_Bank'),
  FT_Common_getFavBenDetails: payable('Other_Bank', inSmallLetters),
  FT_Common_getFavIntraBenDetails: payable('Within_Bank', inSmallLetters),
  getloviname: payable('Within_Bank'),
  getlovname: payable('Other_Bank'),
})
