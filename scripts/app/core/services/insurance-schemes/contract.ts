import type { ReplyRecord, ReplyText } from '../../bank/replies'

/** The government's life cover and its accident cover, by the names that the bank's interfaces begin with. */
export type Scheme = 'PMJJBY' | 'PMSBY'

/** What the bank holds of a customer's place in a scheme. */
export interface SchemeRecord {
  readonly status?: ReplyText
  readonly ApplicationId?: ReplyText
  readonly PolicyStatus?: ReplyText
  readonly Response?: ReplyRecord<{ readonly status?: ReplyText; readonly ResponseMsg?: ReplyText }>
  readonly RetryCount?: ReplyText | number
}

interface InsuranceOps {
  /** Each waits for the customer's accounts, and opens the enrolment or says why not. */
  pmjjbyInsurance: () => void
  pmsbyInsurance: () => void
  /** Opens the accident insurance for the receipt of an enrolment that exists. */
  pmsbyDownload: () => void
  pmsbyAlertOkay: () => void
}

declare global {
  interface MorvaneApp extends InsuranceOps {}
  /** Questions, the application, the count of tries and the activation: the top key tells them apart. */
  interface BankInterfaces extends Record<`${Scheme}InsuranceInsert`, { request: object; reply: SchemeRecord }> {}
  /** The accident insurance is opened for the receipt of this enrolment only. */
  var PMSBYObj: { ApplicationId?: string }
  /** The application that the bank holds for the scheme whose gate was asked last; empty without one. */
  var ApplicationId: string
}
