/** The statement line that the customer does not recognise, for the screen that reports it. */
export interface ReportedTransaction {
  readonly AccNum: string
  /** The instrument number; 12 characters stand for a card transaction. */
  readonly RefNum: string
  /** "Rs." and the grouped amount. */
  readonly transamt: string
  readonly transtype: string
  readonly transdate: string
  readonly narration: string
}
/** The list that the line stands in: savings, current, or one whose lines carry their details in attributes. */
export type StatementTab = 'two' | 'SA' | 'three' | 'CA'

declare global {
  interface MorvaneApp {
    /** The link "Report this transaction" of a statement line. */
    repTransaction: (link: Element, tab?: StatementTab) => void
  }
  interface ContentKeys {
    /** "SA", "CA" or "": the kind of account that the statement opens with. */
    DASHBOARDMENUCALLED: string
  }
  var transobj: ReportedTransaction | ''
}
