/*
 * Answers named list queries from tables held in memory. An entry takes its binds by position and
 * gives back rows of named strings; a few also look at the bank's live customers. Small builders
 * do the work: `table` makes rows, `matching` filters them by the binds, and `distinct` reduces
 * them to the different values of one column. Choices that depend on each other, such as bank,
 * state, city and branch, work by passing one more bind at each step.
 */
import { securityQuestions } from './credentials'
import { depositProducts } from './deposit-products'
import type { List, Row } from './lists'

/**
 * The bank's own tables: places, documents, products, limits.
 * A feature that changes one of them answers that list itself.
 */
const rows = (column: string, values: readonly string[]): readonly Row[] => values.map((value) => ({ [column]: value }))
/**
 * The first line names the columns and the others are rows: ['COUNTRYID', 'COUNTRYNAME'] with
 * ['IN', 'India'] gives { COUNTRYID: 'IN', COUNTRYNAME: 'India' }. A line longer than the first
 * would have no names for its last values.
 */
const table = (...[columns, ...lines]: readonly (readonly string[])[]): readonly Row[] =>
  lines.map((line) => Object.fromEntries(line.map((value, at) => [columns![at]!, value])))
/**
 * The first bind belongs to the first column, and so on, so the order of `columns` must be that in
 * which the binds are sent. Without columns every row passes, which is how the list of banks is
 * made.
 */
const matching =
  (from: readonly Row[], columns: readonly string[]) =>
  (binds: readonly string[]): readonly Row[] =>
    from.filter((row) => columns.every((column, at) => row[column] === binds[at]))
/** Each value of a column once, from the rows that the binds leave. */
const distinct =
  (from: readonly Row[], bound: readonly string[], column: string, as: string): List =>
  (binds) =>
    rows(as, [...new Set(matching(from, bound)(binds).map((row) => row[column]!))])

/**
 * The bank, state and city must be spelt alike in the rows that belong together, since they are
 * compared exactly and repeated values are merged.
 */
const branches = table(
  ['bank', 'state', 'city', 'branch', 'ifsc'],
  ['Halvern Bank', 'Karnataka', 'Bengaluru', 'Indiranagar', 'HLVN0001021'],
  ['Halvern Bank', 'Tamil Nadu', 'Chennai', 'T. Nagar', 'HLVN0001187'],
  ['Northriver Bank', 'Karnataka', 'Bengaluru', 'Jayanagar', 'NRVB0000412'],
  ['Northriver Bank', 'Karnataka', 'Mysuru', 'Devaraja Market', 'NRVB0000451'],
  ['Northriver Bank', 'Maharashtra', 'Nashik', 'Panchavati', 'NRVB0000620'],
)
const countries = table(
  ['COUNTRYID', 'COUNTRYNAME'],
  ['IN', 'India'],
  ['AE', 'United Arab Emirates'],
  ['GB', 'United Kingdom'],
  ['SG', 'Singapore'],
  ['US', 'United States'],
)

const identityProofs: List = () =>
  rows('DOC_TY_DESC', ['Aadhaar Card', 'Passport', 'Driving License', 'Voter ID card', 'PAN card'])

const depositRows = depositProducts.map(({ row }) => row)
/**
 * Renames the two columns and drops the others, so callers of the product lists see nothing else
 * of a deposit row.
 */
const productsOf = (from: readonly Row[]): readonly Row[] =>
  from.map(({ PROD_CODE = '', PROD_NAME = '' }) => ({ PRODUCT_CODE: PROD_CODE, PRODUCT_DESCRIPTION: PROD_NAME }))

/**
 * For 'Northriver Bank' the list of states starts from three branches and gives two rows,
 * Karnataka and Maharashtra; with 'Karnataka' added, the cities are Bengaluru and Mysuru.
 */
export const referenceLists: Readonly<Record<string, List>> = {
  getBankLov: distinct(branches, [], 'bank', 'bank_name'),
  getStateLov_bene: distinct(branches, ['bank'], 'state', 'State'),
  getcityLov_bene: distinct(branches, ['bank', 'state'], 'city', 'City'),
  getbranchLov_bene: (binds) =>
    matching(branches, ['bank', 'state', 'city'])(binds).map(({ branch = '', ifsc = '' }) => ({
      Branch: branch,
      ifsc_code: ifsc,
    })),
  // The code must match to the letter; one that no branch has gives an empty list, not an error.
  // HLVN0001021 gives the address 'Indiranagar, Bengaluru'.
  checkIFSC: ([ifsc = '']) =>
    branches
      .filter((branch) => branch.ifsc === ifsc)
      .map(({ bank = '', branch = '', city = '' }) => ({
        bank_name: bank,
        branch,
        bank_address: `${branch}, ${city}`,
      })),
  // The bind is fixed here, so whatever the request sends, only this bank's own branches come
  // back. The city goes out as BRN_NAME and the branch as AREA.
  getBranchName: () =>
    matching(branches, ['bank'])(['Halvern Bank']).map(({ city = '', branch = '' }) => ({
      BRN_NAME: city,
      AREA: branch,
    })),
  // No code, or an empty one, gives all countries; an unknown code gives none.
  getCountryValue: ([code]) => (code ? matching(countries, ['COUNTRYID'])([code]) : countries),
  RechargeCircleCode: ([circle = '']) =>
    matching(
      table(
        ['name', 'LOC_NAME'],
        ['Karnataka', 'KAR'],
        ['Tamil Nadu', 'TN'],
        ['Maharashtra', 'MAH'],
        ['Delhi NCR', 'DL'],
      ),
      ['name'],
    )([circle]),

  getIdProof: identityProofs,
  getIdProofComm: identityProofs,
  getIdProofDormant: identityProofs,
  getIdProofEmail: identityProofs,
  getIdProof_SignReq: identityProofs,
  getRelationship: () =>
    table(
      ['VALUE', 'LABEL'],
      ['1', 'Spouse'],
      ['2', 'Son'],
      ['3', 'Daughter'],
      ['4', 'Father'],
      ['5', 'Mother'],
      ['6', 'Brother'],
      ['7', 'Sister'],
      ['8', 'Other'],
    ),
  getCertificateList: () => rows('DOC_TY_DESC', ['Marriage Certificate', 'Gazette notification', 'Divorce decree']),
  // The ids are places in `securityQuestions`, counted from 1, so reordering that list changes
  // which question an id means.
  getsecurityQuestsDb: () => securityQuestions.map((question, at) => ({ id: String(at + 1), question })),
  // Gives a row only if the id and the customer number belong to the same customer. A chosen id
  // takes the place of the first one, so a customer who has chosen is no longer found under the
  // old `userId`.
  User_IdCheck: ([userId, number], { bank }) =>
    rows(
      'USER_ID',
      bank.customers
        .filter((one) => (one.chosenId ?? one.userId) === userId && one.number === number)
        .map(() => userId!),
    ),
  getLOVStaticData: () => rows('QUERY_CAT', ['Accounts', 'Cards', 'Deposits', 'Transfers', 'Others']),
  getUserNotification: () => [],

  getFDMatInstructions: matching(depositRows, ['PROD_CODE']),
  checkPartialWithdraw: ([code]) => rows('PRTL_WTHDWAL', [code === '3001' ? 'Yes' : 'No']),
  getprodlov: () => productsOf(depositRows),
  productDeposit: () =>
    productsOf([
      { PROD_CODE: '1001', PROD_NAME: 'SAVINGS REGULAR' },
      { PROD_CODE: '1005', PROD_NAME: 'SAVINGS ADVANTAGE' },
    ]),
  fetchCustomer_status_res_status: () => [{ status: 'INDIVIDUAL', residential_status: 'Y' }],
  // One row whose single value holds both codes with a comma between them, not two rows.
  accountVariant: () => rows('VAR_DESCRIPTION', ['1001,1005']),
  // Leaves out the product that was named: 1001 gives only 1005, while an unknown code gives both.
  futureProduct: ([code]) =>
    table(
      ['PROD_CODE', 'PROD_NAME', 'TEMP4'],
      ['1001', 'SAVINGS REGULAR', 'https://halvern.example/charges/1001'],
      ['1005', 'SAVINGS ADVANTAGE', 'https://halvern.example/charges/1005'],
    ).filter(({ PROD_CODE }) => PROD_CODE !== code),
  get_CasaProdDetails: ([code = '']) => rows('TEMP3', [code.startsWith('106') ? 'N' : 'Y']),
}
