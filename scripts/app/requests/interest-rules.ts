/*
 * Supplies the rules by which a request for an interest certificate is admitted, checked, turned
 * into an order and filed. `freeze` writes the chosen days as text once, and `signOff` and `file`
 * both take year, days and mail address from that order, so what is signed for is also what is
 * filed.
 */
import { format } from 'date-fns'
import { mailAddress } from '#core'
import { caseBySubject, caseCall, judgeCase } from '../shared/cases/case'
import type { Days } from '../shared/controls/kit'
import { countOpen } from '../shared/cases/earlier-requests'
import {
  eligibility,
  missingOf,
  type OfAccount,
  offeredBy,
  type RequestRules,
  signedByLogin,
  untilItGoesOut,
} from '../shared/requests/kit'

export interface InterestEntry {
  readonly year: string
  /** Absent while its fields say what is wrong with them. */
  readonly days: Days | undefined
}
export type InterestOrder = OfAccount & Readonly<Record<'year' | 'from' | 'to' | 'mail', string>>

/**
 * Counts the earlier requests and labels the new case alike, so both must keep using this one
 * triple.
 */
const kind = ['30', '306', '903'] as const
/**
 * The day has no leading zero: 1 April 2025 becomes 1-Apr-2025.
 */
const written = (day: Date): string => format(day, 'd-MMM-yyyy')

/**
 * Spread into a new object below, because other requests use the same shared rule and must not
 * gain guardians and minors from here.
 */
const { ownersAndMandates } = eligibility
const withGuardians = {
  ...ownersAndMandates,
  savings: { ...ownersAndMandates.savings, m: ['SOW', 'GUR'] },
  minors: true,
}

/** Asking for the certificate of a year's interest on term deposits, which comes by e-mail. */
export const interestRules: RequestRules<InterestEntry, InterestOrder> = {
  module: 'InterestCertificate',
  // The literal text NULL counts as no address, just as an empty one does.
  gate: () => (['', 'NULL'].includes(mailAddress()) ? 'POPMSG_ID_490' : undefined),
  accounts: { ...offeredBy(withGuardians) },
  pending: { tally: countOpen(kind, 'customer'), at: { load: 'held', ...untilItGoesOut } },
  // Looks at the year alone. Absent days are caught by `freeze`, which then gives undefined in
  // place of an order.
  check: ({ year }) => missingOf({ form15g_assessment_year_opener: year }, 'BA-COM-ERROR'),
  terms: 'InterestCertificateTC',
  // Without days, their fields have said what is wrong.
  freeze: ({ account, year, days }) =>
    days && { account, year, from: written(days.from), to: written(days.to), mail: mailAddress() },
  facts: (order) => ({ ...order, customer: gCustomerContext.customerno }),
  signOff: ({ year, from, to, mail }) =>
    signedByLogin('CreateMbSr', () =>
      caseBySubject({
        sbjct: 'interest certificate',
        UCIC: gCustomerContext.customerno,
        gmail: mail,
        year,
        Fromdate: from,
        Todate: to,
      }),
    ),
  file: ({ year, from, to, mail }) =>
    caseCall({
      kind,
      subject: 'Term deposits interest certificate',
      fields: {
        UCIC: gCustomerContext.customerno,
        'E -mail': mail,
        'Additional Information': `Email ID :${mail}|Financial Year : ${year}|From Date :${from}|To Date :${to}`,
      },
    }),
  judge: judgeCase(),
}
