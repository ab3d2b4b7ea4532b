/** An account and two days, as their fields show them. */
export interface Span {
  readonly account: string
  readonly from: string
  readonly to: string
}
