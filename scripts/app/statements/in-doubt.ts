import { readBankDay, settleDoubts, showDoubt } from '#core'
import { type Line, sideOf } from './lines'

const screen = 'UIUX_BankStatement'

/** A payment that the customer sees listed is in doubt no more. */
export function settleListed(lines: readonly Line[], account: string): void {
  const debits = lines.filter((line) => sideOf(line) === 'debit')
  settleDoubts(
    screen,
    debits.map(({ paise, booked }) => ({ amount: paise, day: readBankDay(booked) })),
    account,
  )
  showDoubt(screen)
}
