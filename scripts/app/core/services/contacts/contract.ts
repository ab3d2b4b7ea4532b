import type { ServerCallback } from '#morvane'
import type { ReplyMessage, ReplyText } from '../../bank/replies'

/** A contact that the customer picked; phones spell the list of its numbers in two ways. */
interface Contact {
  readonly phoneno?: readonly string[]
  readonly phoneNo?: readonly string[]
}
export interface OperatorReply {
  readonly GetCorporateMNPDetailsResponse?: ReplyMessage<{
    readonly CurrentOperator?: ReplyText
    readonly CurrentLocation?: ReplyText
  }>
}

interface ContactOps {
  /** Fills a mobile-number field from the phone's contacts. */
  loadContacts: (fieldId: string) => void
  fetchContacts: () => void
  ContactsSearch_Success: (contact: Contact) => void
  Search_Fail: (answer?: unknown) => void
  /** Filters the list of contacts by the text of its search field. */
  FilterContact: () => void
}
interface OperatorOps {
  /** Finds operator and circle of a mobile number. */
  validateNProcessMobile: (field: HTMLInputElement) => void
  mnpcallback: ServerCallback
  /** Lets the customer choose the operator of a number that cannot be looked up. */
  operatorbrowse: (field: HTMLInputElement) => void
}
declare global {
  interface MorvaneApp extends ContactOps, OperatorOps {}
  interface ContentKeys {
    /** The field that the picked number goes into. */
    phhtmlid: string
  }
}
