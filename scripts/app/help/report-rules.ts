/*
 * Lays down how a report on one statement line runs as a request. The entry is checked for gaps,
 * then frozen into a Report with account, branch, customer and day; signing and filing both build
 * their body from that Report through reportBody. On the reply, judgeCase gives the verdict,
 * refresh drops what a block makes outdated, and done keeps the reference and shows which numbers
 * were blocked.
 */
import {
  type AccountRecord,
  forgetCards,
  type ReportedTransaction,
  setShown,
  setText,
  type SignOffRules,
  outdateBalances,
} from '#core'
import { judgeCase, reportedOn } from '../shared/cases/case'
import { missingOf, type RequestRules, signedByLogin } from '../shared/requests/kit'
import { type BlockReply, blocksOf, masksOf, type Report, reportBody, type ReportEntry } from './report-records'

/**
 * Undefined when the line's account is among neither the savings nor the current accounts; freeze
 * then sets the branch to an empty text.
 */
export const accountOf = ({ AccNum }: ReportedTransaction): AccountRecord | undefined =>
  [...gCustomerContext.SavingsAccount, ...gCustomerContext.CurrentAccount].find(({ acctId }) => acctId === AccNum)

export const factsOfLine = (line: ReportedTransaction): Record<string, string> => ({
  account: line.AccNum,
  narration: line.narration,
  amount: line.transamt.replace('Rs.', '₹'),
  day: line.transdate,
  lineReference: line.RefNum,
})

export function exit(): void {
  if (lmobile) morvane.util.launchScreen('UIUX_BankStatement')
  else morvane.app.customScreenLaunch('', 'Front', 'UIUX_BankStatement')
}

function signOff(report: Report): SignOffRules {
  const usual = signedByLogin('CommonInterface', () => reportBody(report))
  // The one notice that differs from the usual signing by login. It comes after the spread of
  // usual.say, so it wins while the others stay.
  const wrong = { code: 'BA_FGTPWD_ENTERCORRECTOTP', entry: 'empty' } as const
  return { ...usual, say: { ...usual.say, wrong } }
}

function showBlocks(reply: BlockReply, report: Report): void {
  // The names of the lists in Blocks double as element ids: cardsBlocked goes with
  // cardsBlocked_numbers. A notice whose list is empty is hidden.
  for (const [notice, numbers] of Object.entries(blocksOf(reply, report))) {
    setText(`${notice}_numbers`, numbers.join(', '))
    setShown(notice, numbers.length > 0)
  }
  // Goes by what was asked and not by the reply: a block that was asked for but not confirmed has
  // its own notice above.
  setShown('nothingBlocked', !report.blocksAccount && !report.cards.length)
}

/** Reporting a debit that the customer does not accept, with a block of its card or account if they wish. */
export const reportRules = (line: ReportedTransaction): RequestRules<ReportEntry, Report> => ({
  exit,
  // The description is trimmed for this check alone, so spaces count as empty; the Report keeps
  // the text as typed.
  check: ({ category, description }) => missingOf({ queryCat: category.value, queryDescription: description.trim() }),
  freeze: (entry) => ({
    ...entry,
    line,
    account: line.AccNum,
    branch: accountOf(line)?.brnchId ?? '',
    customer: { number: gCustomerContext.customerno, name: gCustomerContext.name },
    today: reportedOn(),
  }),
  question: () => undefined,
  facts: ({ category, description, blocksAccount, cards }) => ({
    ...factsOfLine(line),
    category: category.caption,
    description,
    accountToBlock: blocksAccount ? line.AccNum : '',
    cardsToBlock: masksOf(cards).join(', '),
  }),
  signOff,
  file: (report) => ({
    name: 'CommonInterface',
    reply: 'CommonInterface',
    body: reportBody(report),
  }),
  judge: judgeCase({ text: 'POPMSG_ASST_ID_002' }),
  // Does not look at which blocks the bank confirmed: asking for one is enough to forget the cards
  // or to mark the balances as outdated.
  refresh: ({ blocksAccount, cards }) => {
    if (cards.length) forgetCards()
    if (blocksAccount) outdateBalances('order')
  },
  done: (reply, report, reference) => {
    morvane.app.storeContent('REF_ID', reference)
    showBlocks(reply, report)
  },
})
