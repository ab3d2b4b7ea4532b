import type { Context, Interface } from '../../../bank'
import { type Case, type CaseByCodes, fileByCodes, fileBySubject, refusedCase, signedFor } from '../../../model/cases'
import { checkFields } from '../../../model/form'
import { besideOtp, justSignedOff, unsigned } from '../../../model/held-orders'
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

const asked = ({ createDigiCaseRequest: { msgBdy } }: CaseRequest): CaseByCodes | undefined => msgBdy.createcaseReq[0]

function openCase(body: CaseRequest, context: Context): object {
  const request = asked(body)
  if (!context.signedIn || !request) throw new Refusal('BANK-CASE', 'This request cannot be filed')
  return fileByCodes(request, context)
}

/** A letter, a cheque book, a form: what needs no sign-off. */
function openFreeCase(body: CaseRequest, context: Context): object {
  const request = asked(body)
  if (request && signedFor(request) === 'CreateMbSr') throw unsigned()
  return openCase(body, context)
}

function openMicrofinanceCase(request: CaseRequest, context: Context): object {
  checkFields('a microfinance case', request.createDigiCaseRequest.msgBdy.createcaseReq[0], ['channel'])
  if (!context.customer.traits.microfinance) return refusedCase('This request is for microfinance customers.')
  return openCase(request, context)
}

besideOtp('CreateMbSr', { createDigiCaseRequest: fileBySubject })

export const cases: Record<string, Interface> = {
  createDigiCase: openFreeCase,
  CreateMbSr: justSignedOff(openCase, { records: (body) => signedFor(asked(body)!) }),
  MFISRIntf: openMicrofinanceCase,
}
