import { readList, readPaise, readText, type ReplyList } from '#core'
import { heldBid } from '../application/bids'
import type { Fields, OrderReply } from '../contract'

export interface OrderLine {
  readonly ApplicationId: string
  readonly ApplicationDate: string
  /** The name of the issue. */
  readonly DpName: string
  readonly Status: string
  readonly CutOffTime: string
  readonly DpId: string
}
interface StoredBid {
  readonly shares: string
  readonly price: string
  readonly value: string
  readonly isAtCutOff: boolean
}
export interface StoredOrder {
  /** The row of the first bid, which speaks for the whole order. */
  readonly head: Fields
  readonly status: string
  /** Always three places. */
  readonly bids: readonly (StoredBid | undefined)[]
}

const statusOf = ({ Status }: Fields): string => (Status === 'Success' ? 'Executed' : readText(Status))

/** The bank may list the very same entry twice. */
export function readLines(list: ReplyList<Fields>): OrderLine[] {
  const distinct = new Map(readList(list).map((entry) => [JSON.stringify(entry), entry]))
  return [...distinct.values()].map((entry) => ({
    ApplicationId: readText(entry.ApplicationId),
    ApplicationDate: readText(entry.ApplicationDate),
    DpName: readText(entry.IPOName),
    Status: statusOf(entry),
    CutOffTime: readText(entry.CutOffTime),
    DpId: readText(entry.DpId),
  }))
}

/** Nothing without a first bid. */
export function readOrder(reply: OrderReply | undefined): StoredOrder | undefined {
  const all = readList(reply?.OrderDetails)
  const rows = ['1', '2', '3'].map((number) => all.findLast(({ BidNumber }) => readText(BidNumber) === number))
  const bids = rows.map(
    (row) =>
      row && {
        shares: readText(row.NoOfShares),
        price: readText(row.Price),
        value: readText(row.BidValue),
        isAtCutOff: row.CutOffPrice === 'y',
      },
  )
  return rows[0] && { head: rows[0], status: statusOf(rows[0]), bids }
}

/**
 * The place of the bid that is shown as the highest. Among equal values more shares win, then the earlier bid; where
 * all three are equal, the second takes no part.
 */
export function bidmaxamount(bids: StoredOrder['bids']): number {
  const ranked = bids.map((bid, at) => ({
    at,
    value: readPaise(bid?.value) ?? 0,
    shares: Number.parseInt(bid?.shares ?? '', 10) || 0,
  }))
  const areAllEqual = new Set(ranked.map(({ value }) => value)).size === 1
  return heldBid(ranked.filter(({ at }) => !areAllEqual || at !== 1))!.at
}
