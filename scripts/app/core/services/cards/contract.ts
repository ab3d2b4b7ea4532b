import type { ServerCallback } from '#morvane'
import type { BankRequest } from '../../bank/headers/contract'
import type { ReplyHeader, ReplyList, ReplyRecord, ReplyText } from '../../bank/replies'

/** A debit card as the card system gives it. */
export interface CardRecord {
  /** May hold blanks: compare cards with `sameCard`. */
  readonly cardNb: string
  /** Hidden digits are a capital X. */
  readonly mskCardNb: string
  readonly prmryAcctNb: string
  readonly clntSrchNm?: string
  readonly clntFstNm?: string
  /** NM or none: open. DC, PE: locked by the customer. Any other: blocked by the bank. */
  readonly stsRsn?: string | null
  readonly actvInactvFlg?: string
  /** "V": a virtual card. */
  readonly tknIndctr?: string
  dmsAtmLmt?: string | null
  readonly dmsPosLmt?: string | null
  readonly osAtmLmt?: string | null
  readonly osPosLmt?: string | null
  /** "Y": the card may be used abroad. */
  readonly ovsActvnSts?: string | null
  /** A letter for each way to pay: where it is allowed. */
  readonly ovsActvnChnl?: string | null
  /** Begins with the bank's number for this kind of card. */
  readonly crdTp?: string
  readonly outAccList?: ReplyList<{ readonly accNb?: ReplyText }>
  /** The two parts of the name on the card. */
  readonly embssNm1?: ReplyText
  readonly embssNm2?: ReplyText
  /** Begins with year and month: "202909". */
  readonly expDt?: ReplyText
  /** Only in a reply, never in what is stored of it. */
  readonly CVV2?: ReplyText
}
export interface CardList {
  readonly getCardListResp?: ReplyList<CardRecord>
}
export interface CardListReply {
  readonly msgHdr?: ReplyRecord<ReplyHeader>
  readonly msgBdy?: ReplyRecord<CardList>
  readonly msgBdy_Res?: ReplyRecord<CardList>
}

/** A card as screens show it. The row that stands for "no card" has masks alone. */
export interface CardRow {
  /** In groups of four. */
  cardNb?: string
  mskCardNb: string
  dmsAtmLmt?: string
  /** Stands in the limit's place while it is hidden. */
  AtmLmtAstrix: string
  actvInactvFlg?: string
  stsRsn?: string | null
  prmryAcctNb?: string
  clntSrchNm?: string
  tknIndctr?: string
  /** "T" while the card is locked, "U" while it is open. */
  cardstatus?: 'T' | 'U'
}
export interface CardDisplay {
  /** There is a card that can be used. */
  readonly status: boolean
  readonly cardDtlsLs: readonly CardRow[]
}

/** What the bank said; a failure has not been told to the customer yet. */
export type CardsOutcome = 'cards' | 'no cards' | 'failed' | 'signed out'

interface CardListOps {
  /** Fetches the cards anew, in silence: for after a change. */
  CMScardlist: () => void
  getAccDBtNosRescallBack: ServerCallback
  /** The stored cards have changed without the customer's doing: a screen that shows them paints them anew. */
  cardsChanged?: () => void
}

declare global {
  interface MorvaneApp extends CardListOps {}
  interface ContentKeys {
    /** JSON: all cards as the bank sent them. */
    CMSCARDLISTRES_ACTUAL: string
    /** JSON: the bank's reply, with the cards that can be used. */
    CMSCARDLISTRES: string
    /** JSON: the same cards as screens show them. */
    CMSCARDDP: string
  }
  interface BankInterfaces {
    getCMSCardList_Req: {
      request: { getCMSCardListRequest: BankRequest & { msgBdy: { extrnlCIF: string } } }
      reply: { getCMSCardListResponse?: CardListReply }
    }
  }
}
