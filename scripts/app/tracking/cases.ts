import { readBankTime, readText, type ReplyText, type ServiceRequest } from '#core'
import type { ListedCase } from './contract'

/** A request in a status list. Its day is still in the bank's form. */
export type CaseRow = Readonly<Record<keyof ListedCase | 'account', string>>

/** Category, sub-category and sub-sub-category of the requests that each list shows. */
export const ownCodes = [
  '6:303:895',
  '2:304:896',
  '1:305:897',
  '2:304:898',
  '2:304:899',
  '1:305:900',
  '1:305:901',
  '2:304:902',
  '30:306:903',
]
export const assistedCodes = [
  '50:309:916',
  '50:309:917',
  '50:309:918',
  '50:309:919',
  '50:309:920',
  '50:309:921',
  '50:310:922',
  '50:309:923',
  '50:310:924',
]
const notInGeneralList = [
  'Digi Banking Services',
  'Account Instructions/Modification',
  'Account instructions/Modification',
  'Asset Operation',
]

const rowOfCase = (listed: ListedCase, account: ReplyText): CaseRow => ({
  id: readText(listed.id),
  ctgry: readText(listed.ctgry),
  subCtgry: readText(listed.subCtgry),
  subSubCtgry: readText(listed.subSubCtgry),
  sts: readText(listed.sts),
  opnDt: readText(listed.opnDt),
  description: readText(listed.description),
  account: readText(account),
})

/** The case list names no account. The profile does, as far as it has been fetched. */
export const generalRows = (cases: readonly ListedCase[], known: readonly ServiceRequest[]): CaseRow[] =>
  cases
    .map((one) => rowOfCase(one, known.find(({ srNumber }) => srNumber === one.id)?.associatedAccount))
    .filter(({ opnDt, subCtgry }) => opnDt && !notInGeneralList.includes(subCtgry))

export const profileRows = (requests: readonly ServiceRequest[], codes: readonly string[]): CaseRow[] =>
  requests
    .filter((one) => codes.includes([one.srCategoryID, one.srSubCategoryID, one.srSubSubCategoryID].join(':')))
    .map((one) =>
      rowOfCase(
        {
          id: one.srNumber,
          ctgry: one.srCategory,
          subCtgry: one.srSubCategory,
          subSubCtgry: one.srSubSubCategory,
          sts: one.status,
          opnDt: one.reportedOn,
          description: one.description,
        },
        one.associatedAccount,
      ),
    )

/** Those that the bank dates alike keep their order. One whose day cannot be read comes last. */
export function newestFirst(rows: readonly CaseRow[]): CaseRow[] {
  const parseTODateObj = ({ opnDt }: CaseRow): number => readBankTime(opnDt)?.getTime() ?? 0
  return [...rows].sort((one, other) => parseTODateObj(other) - parseTODateObj(one))
}
