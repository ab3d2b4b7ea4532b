import type { Interface } from '../../../bank'
import { customersHave } from '../../../model/records'
import { ok, Refusal } from '../../../wire'

/** What customers ask the bank for: each request becomes a case with a number. */
interface Case {
  readonly id: string
  readonly kind: string
  readonly opened: Date
  status: string
  readonly details: object
}
declare global {
  interface CustomerRecords {
    readonly cases: Case[]
  }
}

customersHave('cases', () => [])

interface CaseRequest {
  readonly createDigiCaseRequest: {
    readonly msgBdy: {
      readonly createcaseReq: readonly {
        readonly sbjct: string
        readonly ctgry: string
        readonly sbCtgry: string
        readonly sbSbCtgry: string
        readonly cstmFlds?: { readonly cstmFld: readonly ({ readonly nm: string; readonly vlu: string } | null)[] }
      }[]
    }
  }
}

const openCase: Interface = ({ createDigiCaseRequest: { msgBdy } }: CaseRequest, { customer, signedIn }) => {
  const [request] = msgBdy.createcaseReq
  if (!signedIn || !request) throw new Refusal('BANK-CASE', 'This request cannot be filed')
  const id = `SR${26_000_001 + customer.cases.length}${customer.number.slice(-3)}`
  const fields = Object.fromEntries(
    (request.cstmFlds?.cstmFld ?? []).flatMap((field) => (field ? [[field.nm, field.vlu]] : [])),
  )
  customer.cases.push({
    id,
    kind: request.sbjct,
    opened: new Date(),
    status: 'Open',
    details: {
      srCategory: request.sbjct,
      srCategoryID: request.ctgry,
      srSubCategoryID: request.sbCtgry,
      srSubSubCategoryID: request.sbSbCtgry,
      associatedAccount: fields['Account Number'] ?? '',
      description: fields['Additional Information'] ?? '',
    },
  })
  return { createDigiCaseResponse: { msgHdr: ok, msgBdy: { createcaseRes: { csId: id } } } }
}

export const cases: Record<string, Interface> = { createDigiCase: openCase, CreateMbSr: openCase }
