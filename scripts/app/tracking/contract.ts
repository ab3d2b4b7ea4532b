/*
 * Describes the case and delivery messages for the type checker; nothing here runs. The replies
 * are built from optional parts, so readers must expect any field or list to be absent.
 */
import type { CustomerProfile, ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '#core'

/**
 * Turns a union of names into a record of optional texts: Texts<'id' | 'sts'> has id and sts, and
 * either may be missing.
 */
type Texts<Name extends string> = { readonly [Field in Name]?: ReplyText }
export type ListedCase = Texts<'id' | 'ctgry' | 'subCtgry' | 'subSubCtgry' | 'sts' | 'opnDt' | 'description'>
export type FoundCase = Texts<'ctgry' | 'sbCtgry' | 'sbSbCtgry' | 'sbjct' | 'sts' | 'rprtdDt' | 'lstMdfdDt'>
export type Deliverable = Texts<
  'deliverableType' | 'deliveryStatus' | 'courierName' | 'podNumber' | 'lastUpdateOn' | 'remarks' | 'ucic'
>

/** The tracker spells its body differently from every other system of the bank. */
type TrackerMessage = Omit<Extract<ReplyMessage, object>, 'msgBdy'> & {
  readonly msgBody?: ReplyRecord<{
    readonly deliverableTrackerRep?: ReplyRecord<{ readonly cdtDetails?: ReplyList<Deliverable> }>
  }>
}

/**
 * Merges these entries into the BankInterfaces that is shared by the whole program, so a key must
 * not clash with one declared elsewhere.
 */
declare global {
  interface BankInterfaces {
    getDigiCaseList_Req: {
      request: object
      reply: { readonly getDigiCaseListResponse?: ReplyMessage<{ readonly cs?: ReplyList<ListedCase> }> }
    }
    CovidGetOrvixDetails: {
      request: object
      reply: { readonly getDigiOrvCustomerDetailsResponse?: ReplyMessage<CustomerProfile> }
    }
    TrackSRInt1_Req: {
      request: object
      reply: { readonly getDigiCaseResponse?: ReplyMessage<{ readonly csRp?: ReplyList<FoundCase> }> }
    }
    getDigiDeliverableTracker_Req: {
      request: object
      reply: { readonly getDigiDeliverableTrackerRep?: ReplyList<TrackerMessage> }
    }
  }
}
