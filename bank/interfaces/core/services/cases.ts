import type { Context, Interface } from '../../../bank'
import { type Case, type CaseByCodes, fileByCodes, fileBySubject, refusedCase } from '../../../model/cases'
import { checkFields } from '../../../model/form'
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
  readonly createDigiCaseRequest: { readonly msgBdy: { readonly createcaseReq: readonly CaseByCodes[] } }
}

function openCase({ createDigiCaseRequest: { msgBdy } }: CaseRequest, context: Context): object {
  const [request] = msgBdy.createcaseReq
  if (!context.signedIn || !request) throw new Refusal('BANK-CASE', 'This request cannot be filed')
  return fileByCodes(request, context)
}

function openMicrofinanceCase(request: CaseRequest, context: Context): object {
  checkFields('a microfinance case', request.createDigiCaseRequest.msgBdy.createcaseReq[0], ['channel'])
  if (!context.customer.traits.microfinance) return refusedCase('This request is for microfinance customers.')
  return openCase(request, context)
}

besideOtp('CreateMbSr', { createDigiCaseRequest: fileBySubject })

export const cases: Record<string, Interface> = {
  createDigiCase: openCase,
  CreateMbSr: justSignedOff(openCase, { orRecordsIt: true }),
  MFISRIntf: openMicrofinanceCase,
}
