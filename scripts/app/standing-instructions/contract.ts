import type { ReplyList, ReplyRecord, ReplyText } from '#core'

/** Whom an instruction pays, in the bank's words. */
export type TransferType = 'Within Bank' | 'Inter Bank'

/** An instruction as the list hands it to the screen that changes it. */
export interface HandedInstruction {
  readonly fromAcctNo: string
  readonly benAcctNo: string
  /** Empty where the customer has no such payee any more. */
  readonly payeeName?: string
  /** The instruction's number. */
  readonly solId: string
  readonly amt: string
  /** The first day. */
  readonly pmtFrDt: string
  /** The code of the frequency; empty where the bank's is none that we know. */
  readonly pmtFreq: string
  readonly priority: string
  /** The last day, in spite of its name. */
  readonly noOfPmt: string
  readonly siTranmode: TransferType
}

type Column =
  | 'id'
  | 'instructionNumber'
  | 'counterpartyIban'
  | 'instructedAmount'
  | 'instructedCurrency'
  | 'startDate'
  | 'endDate'
  | 'priority'
  | 'frequency'
  | 'enquiryOption'
export type InstructionRow = Readonly<Partial<Record<Column, ReplyText>>> & {
  readonly schedule?: ReplyRecord<{ readonly frequency?: ReplyText }>
}
export interface InstructionBody {
  readonly sts?: ReplyText
  readonly enquiretStdInstrRes?: ReplyList<InstructionRow>
  readonly enquireStdInstrNEFTRes?: ReplyList<InstructionRow>
}

declare global {
  interface PublishedKeys {
    ACCCOUNTS: string
    AccountsLength: number
    FREQ: string
    PAYLIST: string
    TOACCOUNT: string
  }
  var gAmendEditRes:
    | {
        readonly StandingInstructionAmendEditResponse: {
          readonly AmendEditStandingInstructionDetails: HandedInstruction
        }
      }
    | undefined
  interface ContentKeys {
    /** JSON text of the account and transfer type that the list of instructions opens with. */
    SI_LISTED: string
  }
  interface HalvernApp {
    ACSIConfirmupdate: () => void
    ACSIcancel: () => void
    ACSIinfoCB: () => void
  }
}
