import type { Interface } from '../../../bank'
import { type Case, fileBySubject, fileCase } from '../../../model/cases'
import { besideOtp, justSignedOff } from '../../../model/held-orders'
import { customersHave } from '../../../model/records'
import { Refusal } from '../../../wire'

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

const openCase: Interface = ({ createDigiCaseRequest: { msgBdy } }: CaseRequest, context) => {
  const [request] = msgBdy.createcaseReq
  if (!context.signedIn || !request) throw new Refusal('BANK-CASE', 'This request cannot be filed')
  const fields = Object.fromEntries(
    (request.cstmFlds?.cstmFld ?? []).flatMap((field) => (field ? [[field.nm, field.vlu]] : [])),
  )
  const codes = [request.ctgry, request.sbCtgry, request.sbSbCtgry].join(':')
  const description = fields['Additional Information'] ?? ''
  return fileCase({ codes, subject: request.sbjct, account: fields['Account Number'], description }, context)
}

besideOtp({ createDigiCaseRequest: fileBySubject })

export const cases: Record<string, Interface> = { createDigiCase: openCase, CreateMbSr: justSignedOff(openCase) }
