import { readBankTime, settleDoubts, showDoubt } from '#core'
import { type Line, sideOf } from './lines'

const screen = 'UIUX_BankStatement'

/** A payment that the customer sees listed is in doubt no more. */
export function settleListed(lines: readonly Line[], account: string): void {
  const debits = lines.filter((line) => sideOf(line) === 'debit')
  settleDoubts({
    screen,
    account,
    lines: debits.map(({ paise, booked, description }) => ({
      amount: paise,
      booked: readBankTime(booked),
      text: description,
    })),
  })
  showDoubt(screen, account)
}
