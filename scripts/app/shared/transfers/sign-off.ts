/*
 * Turns the rules of a transfer into what the signing process needs: the factor, a request to send
 * and the replies to wait for. When the request is asked for, the order is first kept for a
 * favourite and published as a backup, and only then built for sending.
 */
import { type Factor, publish, replaceContent, type SignOffRules, usualFactor, whileBusy } from '#core'
import type { CreditSide, Transfer, TransferRules } from './contract'
import { favouriteOrder, transferRequest } from './request'
import { showSigning } from './steps'

/** How a transfer is signed off. `sent` gets the order that goes out, as a favourite keeps it. */
export function signOffOf<To extends CreditSide>(
  rules: TransferRules<To>,
  transfer: Transfer<To>,
  sent: (order: string) => void,
): SignOffRules {
  const { request: name, reply, confirmed, service, resend, say, async = true } = rules.signOff
  // Read once, so that the signing, the kept order and the request all go by the same factor.
  const factor = usualFactor()
  return {
    factor: () => factor,
    request: async () => {
      const { mayGo } = rules
      // A no from the rules ends it here: nothing is kept, and undefined is returned instead of a
      // request.
      if (mayGo && !(await whileBusy(mayGo))) return undefined
      sent(keepOrder(rules, transfer, factor))
      const body = transferRequest(rules, transfer, factor)
      return { name, reply, callId: 'server', async, paint: true, body }
    },
    carried: true,
    otp: { replyId: confirmed },
    proof: { replyId: service, service },
    opened: showSigning,
    ...(resend && { resend }),
    ...(say && { say }),
  }
}

function keepOrder<To extends CreditSide>(rules: TransferRules<To>, transfer: Transfer<To>, factor: Factor): string {
  const { from, remarks } = transfer
  const { accbal_verify: Txnamount, toacc_num: ToAccount } = rules.summary(transfer)
  const order = favouriteOrder(rules, transfer, factor)
  replaceContent(rules.favourite.keys.order, order)
  publish({
    ReqBackup: {
      fromAccount: from.foracid,
      ToAccount,
      Balance: String(from.avlBal),
      BankAdd: from.bankAddress,
      Txnamount,
      Commemnt: remarks,
      ...rules.backup?.(transfer),
    },
  })
  return order
}
