/*
 * Runs `settledBy` over a table of cases, each with the orders sent, the lines a screen lists and
 * the names of the orders that should leave doubt. Small builders make orders and lines, and the
 * loop fills in what a case leaves out. Every case runs twice: once for the orders' own account
 * and once for another, where nothing may settle.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { SentOrder } from './contract'
import { type Listed, type Listing, settledBy } from './settle'

/**
 * `to` is required because the results are compared by it, so orders within a case need different
 * names.
 */
type Sent = Partial<SentOrder> & { readonly to: string }
const [rent, anita] = ['564738291002', '10200100077711']
const transfer = (to: string, payee: string, more: Partial<SentOrder> = {}): Sent => ({
  to,
  lines: [{ amount: 1000, payees: [payee] }],
  ...more,
})
/**
 * The payee here is words, not a number, so a statement entry settles it by holding those words in
 * its text.
 */
const recharge = (to: string, more: Partial<SentOrder> = {}): Sent => ({
  to,
  screen: 'UIUX_BankStatement',
  lines: [{ amount: 1000, payees: ['Mobile Recharge'] }],
  ...more,
})
/**
 * An order that is no longer in doubt still takes its line first, which keeps that line from
 * settling a later twin.
 */
const known = { isInDoubt: false }
/**
 * A date without a time becomes local midnight, which `settledBy` reads as a list that names the
 * day alone. With a time, the line may be up to 15 minutes earlier than the order.
 */
const line = (payee?: string, booked = '2026-03-05', amount = 1000): Listed => ({
  amount,
  booked: new Date(`${booked}${booked.includes('T') ? '' : 'T00:00'}`),
  ...(payee !== undefined && { payee }),
})
const entry = (text: string, booked?: string): Listed => ({ ...line(undefined, booked), text })
/**
 * Booked at 15:10 for an order sent at 15:04. Reduced to letters and digits, the text begins with
 * "mobilerecharge", which is the payee in the same form.
 */
const paid = entry('MOBILE RECHARGE/98450', '2026-03-05T15:10')
const history = 'UIUX_TransferHistory'

test('a list settles what it shows beyond doubt, and nothing else', () => {
  // Two cases turn on order and midnight. Monday's known order must take the line of 2 March
  // although it comes second; unsorted, it would use up that of 5 March and leave Thursday one
  // that is too early. An order sent at 00:10 that may have a twin stays in doubt: were the bare
  // date read as a time, 00:00 would fall within the 15 minutes after 23:55 and settle it.
  const cases: [what: string, screen: ScreenId, sent: Sent[], lines: Listed[], settled: string[]][] = [
    ['its own line', history, [transfer('Rent', rent)], [line(rent)], ['Rent']],
    ['another payee', history, [transfer('Rent', rent)], [line(anita), line('')], []],
    ['another amount or an earlier day', history, [transfer('Rent', rent)], [line(rent, '2026-03-05', 999)], []],
    ['an earlier day', history, [transfer('Rent', rent)], [line(rent, '2026-03-04')], []],
    ['the number otherwise written', history, [transfer('Rent', rent)], [line(`000 5647-3829-1002`)], ['Rent']],
    ['the same twice a day', history, [transfer('Morning', rent, known), transfer('Evening', rent)], [line(rent)], []],
    [
      'a later line for the later order, in whatever order they come',
      history,
      [transfer('Monday', rent, { ...known, sent: '2026-03-02T10:00' }), transfer('Thursday', rent)],
      [line(rent), line(rent, '2026-03-02')],
      ['Thursday'],
    ],
    ['who is named of two', history, [transfer('Rent', rent), transfer('Anita', anita)], [line(anita)], ['Anita']],
    ['a day that may hold another like it', history, [transfer('Rent', rent, { mayHaveTwin: true })], [line(rent)], []],
    [
      'the same just after midnight',
      history,
      [transfer('Rent', rent, { mayHaveTwin: true, sent: '2026-03-05T00:10' })],
      [line(rent)],
      [],
    ],
    [
      'the time of day that tells them apart',
      history,
      [transfer('Rent', rent, { mayHaveTwin: true })],
      [line(rent, '2026-03-05T15:05')],
      ['Rent'],
    ],
    ['nothing of another list', 'UIUX_BankStatement', [transfer('Rent', rent)], [entry(`NEFT/${rent}`)], []],
    ['its own order', 'UIUX_BankStatement', [recharge('Mother')], [paid], ['Mother']],
    ['what was paid before', 'UIUX_BankStatement', [recharge('Mother')], [entry(paid.text!, '2026-03-05T09:00')], []],
    ['a debit for something else', 'UIUX_BankStatement', [recharge('Mother')], [entry('TRANSFER/tea'), line()], []],
    [
      'words in any script, however written',
      'UIUX_BankStatement',
      [{ to: 'सिटी कॉलेज', lines: [{ amount: 1000, payees: ['सिटी  कॉलेज'] }], screen: 'UIUX_BankStatement' }],
      [entry('DD/सिटी कॉलेज')],
      ['सिटी कॉलेज'],
    ],
    ['one of two', 'UIUX_BankStatement', [recharge('Mother'), recharge('Father')], [paid], []],
    ['both', 'UIUX_BankStatement', [recharge('Mother'), recharge('Father')], [paid, paid], ['Mother', 'Father']],
  ]
  for (const [what, screen, sent, lines, settled] of cases) {
    // The defaults come before `...order`, so a case can override any of them, such as the screen
    // or the time.
    const orders = sent.map((order): SentOrder => ({
      screen: history,
      account: '111',
      sent: '2026-03-05T15:04',
      isInDoubt: true,
      ...order,
    }))
    // Written unlike the orders' "111" on purpose: blank and leading zero have to drop out before
    // the accounts match.
    const listing: Listing = { screen, account: ' 0111', lines }
    assert.deepEqual(
      settledBy(listing, orders).map(({ to }) => to),
      settled,
      what,
    )
    assert.deepEqual(settledBy({ ...listing, account: '112' }, orders), [], `${what}, of another account`)
  }
})
