/*
 * Answers one request with both the links to the pension pages and the document of questions and
 * answers, which is turned into a PDF on each call.
 */
import type { Interface } from '../bank'
import { pdf } from '../model/pdf'
import { Refusal } from '../wire'

/**
 * Each key goes out as NPSVARIABLE and its value ends up in the link, so ENROLNPS leads to
 * page=enrolment.
 */
const pages = { ENROLNPS: 'enrolment', NPSSUBCONTRIBUTION: 'contribution', NPSSIP: 'sip' }
const faq = {
  title: 'Pension scheme: questions and answers',
  text: [
    'Who can join? Residents from 18 to 70 years of age.',
    'Where is my pension account kept? With the record keeper of the scheme, not at the bank.',
    'How do I pay in? By single contributions, or regularly by a SIP.',
  ],
}

/** The pension scheme's pages at its record keeper, and the document about it. */
export const investments: Record<string, Interface> = {
  NPS: ({ NPS: { fileName } }: { NPS: { fileName: string } }) => {
    // This guards the whole answer: with another file name the links are not returned either.
    if (fileName !== 'NPS FAQs.pdf') throw new Refusal('BANK-NPS', 'There is no such document')
    return {
      NPSUrl: Object.entries(pages).map(([NPSVARIABLE, page]) => ({
        NPSVARIABLE,
        NPSVALUE: `/sandbox/partner/pension?page=${page}`,
      })),
      Base64: { Base64: pdf(faq).toString('base64') },
    }
  },
}
