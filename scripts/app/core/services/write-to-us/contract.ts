import type { ServerCallback } from '#morvane'
import type { BankRequest } from '../../bank/headers/contract'
import type { ReplyList, ReplyMessage, ReplyText } from '../../bank/replies'

/** What the customer wrote, as it stands in the form. */
export interface Letter {
  readonly name: string
  readonly mobile: string
  readonly email: string
  readonly comment: string
  readonly account: string
}

/** A request to the bank that somebody there works on. */
export interface ServiceCase {
  readonly sbCtgry: string
  readonly sbSbCtgry: string
  readonly sbjct: string
  readonly prrty: string
  readonly ctgry: string
  /** The places count: a missing field leaves null. */
  readonly cstmFlds: { readonly cstmFld: readonly ({ readonly nm: string; readonly vlu: string } | null)[] }
}
export interface CaseReply {
  readonly createDigiCaseResponse?: ReplyMessage<{ readonly createcaseRes?: ReplyList<{ readonly csId?: ReplyText }> }>
}

/** The form "Write to us", which stands on many pages; `<WriteToUs>` puts it there. */
interface WriteToUsOps {
  quibsfn: () => void
  quibsfnCancel: () => void
  fn_writeTous: () => void
  writeToUsCallback: ServerCallback
  /** Opens or closes the list of accounts. */
  populateAcList: () => void
  clickAccList: (row: Element) => void
  /** True when the form can be sent; otherwise the customer has been told why not. */
  validateFormExtDL: () => boolean
  /** The same, for pages that take no markup in the comment. */
  validateForm: () => boolean
  customValidation: () => boolean
  /** True when the text holds plain characters alone; `restrictedChars` has the others. */
  validateComments: (text: string) => boolean
  validateCommentsExtDL: (text: string) => boolean
}

declare global {
  interface MorvaneApp extends WriteToUsOps {}
  interface ContentKeys {
    /** Number of the case that was filed last. */
    REF_ID: string
  }
  interface BankInterfaces {
    createDigiCase_Req: {
      request: { createDigiCaseRequest: BankRequest & { msgBdy: { createcaseReq: readonly ServiceCase[] } } }
      reply: CaseReply
    }
  }
}
