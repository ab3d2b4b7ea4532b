import type { SignOffRules } from '#core'
import type { OfAccount, RequestRules } from '../shared/requests/kit'
import type { PaperKind } from './places'

/** The papers of one list as they are sent, under the type that the customer named. */
export interface Bundle {
  readonly type: string
  readonly files: readonly { readonly Base64: string; readonly type: string }[]
}
export type Filed<Entry> = Entry & OfAccount & { readonly papers: readonly Bundle[] }

export interface PaperRules {
  readonly kind: PaperKind
  /** The bank's list of its types. */
  readonly list:
    | 'getIdProof'
    | 'getIdProofComm'
    | 'getIdProofDormant'
    | 'getIdProofEmail'
    | 'getIdProof_SignReq'
    | 'getCertificateList'
  /** The literal that names it in a refusal. */
  readonly name: string
  /** The message for a type that was not chosen; without it the name is asked for. */
  readonly typeMissing?: string
  readonly small?: boolean
}

/** How the one request that stores the papers and opens the case is written and read. */
export interface Filing<Entry> {
  readonly subject: string
  readonly comment: string
  /** In the order in which they are sent. */
  readonly fields: readonly ('UCIC' | 'accountId' | 'sbjct' | 'addInfo' | 'addDocRq')[]
  readonly summary: (order: Filed<Entry>, customer: string) => string
  /** The number that the names of the documents carry. */
  readonly key: 'account' | 'customer'
  /** The document store's names of types, beside those that every request knows. */
  readonly storeNames: Readonly<Record<string, string>>
  /** The case in the reply decides, whatever the reply's own `status` says. */
  readonly ignoresStatus?: boolean
}

type OfEveryRequest =
  | 'module'
  | 'places'
  | 'gate'
  | 'accounts'
  | 'pending'
  | 'check'
  | 'terms'
  | 'question'
  | 'signsAtOnce'

/** How one request that an officer completes differs from the others. */
export interface AssistedRules<Entry> extends Pick<RequestRules<Entry, Filed<Entry>>, OfEveryRequest> {
  /** In the form, unless the places have an `extra` step for them. */
  readonly papers: readonly PaperRules[]
  readonly facts?: (entry: Entry) => Readonly<Record<string, string>>
  /** Without it the last yes sends the request. */
  readonly signOff?: (entry: Entry) => SignOffRules
  readonly filing: Filing<Entry>
  /** The phone offers the call, too. */
  readonly callsOnPhone?: boolean
}
