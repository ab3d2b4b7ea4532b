/*
 * Gives out links to partner pages and serves small look-ups and settings. The links for UPI and
 * bill payments come from redirect, the operator of a mobile number is worked out from its digits,
 * and the language is the one thing here that changes the customer.
 */
import { randomUUID } from 'node:crypto'
import type { Interface } from '../../../bank'
import { languages } from '../../../model/language'
import { ok, Refusal } from '../../../wire'

/** The partners beside the bank, and the small services of the customer's settings. */
const redirect = (partner: string): object => ({
  statusCode: '200',
  redirectURL: `/sandbox/partner?name=${partner}&once=${randomUUID()}`,
  message: '',
})

/**
 * Sample operators, chosen by the last digit of a number. This list and circles have the same
 * length, so an operator comes with the same circle each time.
 */
const operators = ['Jyoti Mobile', 'Vayu Telecom', 'Tara Cellular']
const circles = ['Karnataka', 'Tamil Nadu', 'Delhi NCR']

export const services: Record<string, Interface> = {
  UpiSystems: () => ({ UPIResponse: redirect('UPI') }),
  BbpsSystems: () => ({ BBPSResponse: redirect('Bill payments') }),
  MNPDetails: ({
    GetCorporateMNPDetailsRequest: { msgBdy },
  }: {
    GetCorporateMNPDetailsRequest: { msgBdy: { MobileNo: string } }
  }) => {
    // The remainder picks the entry: a number ending in 5 gives 5 % 3 = 2, so Tara Cellular in
    // Delhi NCR. The same number gets the same answer on each call.
    const last = Number(msgBdy.MobileNo.at(-1))
    // Ten digits, the first from 6 to 9. For anything else the answer carries two errors and last
    // is not used.
    const isKnown = /^[6-9]\d{9}$/.test(msgBdy.MobileNo)
    return {
      GetCorporateMNPDetailsResponse: isKnown
        ? {
            msgHdr: ok,
            msgBdy: {
              CurrentOperator: operators[last % operators.length],
              CurrentLocation: circles[last % circles.length],
            },
          }
        : {
            msgHdr: {
              rslt: 'ERROR',
              error: [
                { cd: 'MNP', rsn: 'Unknown number' },
                { cd: 'MNP-01', rsn: 'This number is not known' },
              ],
            },
          },
    }
  },
  /** Everybody of the sandbox is called by the first name. */
  UserUpdateService: ({ fetchUserReq }: { fetchUserReq?: object }, { customer }) => ({
    status: 'success',
    ...(fetchUserReq && { nickname: customer.name.split(' ')[0] }),
  }),
  // The language must equal an entry of languages exactly. A missing or unknown one is refused
  // before customer.language is touched.
  LanguagePref: ({ updateLangPref }: { updateLangPref?: { langpref: string } }, { customer }) => {
    const language = languages.find((one) => one === updateLangPref?.langpref)
    if (!language) throw new Refusal('BANK-LANGUAGE', 'The bank does not write in this language')
    customer.language = language
    return { status: 'success' }
  },
}
