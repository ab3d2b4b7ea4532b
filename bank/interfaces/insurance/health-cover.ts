/*
 * Leads the customer to a partner's page and delivers the policy wording as a file. The link
 * carries a fresh random value on each call, while the document is built from a constant text.
 */
import { randomUUID } from 'node:crypto'
import type { Interface } from '../../bank'
import { checkFields } from '../../model/form'
import { report } from '../../reports'

/**
 * The name is also the fileName a request must send, letter for letter, so changing it changes
 * what callers have to ask for.
 */
const policyName = 'Stanmere Covid19 Indemnity Policy'
const policy = {
  title: policyName,
  text: [
    'The insurer pays for treatment in hospital after a positive test, up to the sum insured.',
    'The cover begins fifteen days after the premium is paid.',
  ],
}

/** The way to a partner's COVID-19 cover, and the wording of its policy. */
export const healthCover: Record<string, Interface> = {
  CustomerTokenGeneration: ({ tokienGenerateReq }: { tokienGenerateReq: object }) => {
    checkFields('the hand-off', tokienGenerateReq, ['ucic', 'purpose', 'application'])
    return { url: `/sandbox/partner?name=Stanmere+General&once=${randomUUID()}` }
  },
  CovidDownloadPolicy: ({ pdftoBase64 }: { pdftoBase64: { fileName: string } }, { customer }) => {
    // An unknown document is reported in the answer itself, with a status and a reason, and not
    // thrown as a refusal.
    if (pdftoBase64.fileName !== policyName) return { status: 'FAILURE', reason: 'There is no such document' }
    const { fileName, file } = report(customer, policyName, policy)
    return { status: 'SUCCESS', base64Data: file, fileName }
  },
}
