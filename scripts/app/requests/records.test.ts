/*
 * Checks two rules that depend on the day, with fixed dates in place of the clock: the daily
 * limits on drafts and the periods offered for certificates. The draft cases are rows of earlier
 * requests, a new amount in paise and the refusal expected, while the earlier amounts are rupees
 * inside a description, as text.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { ServiceRequest } from '#core'
import { draftsOfTheDay } from './draft-limits'
import { certificateYears } from './interest-years'

const draft = (amount: string, other: Partial<ServiceRequest> = {}): ServiceRequest => ({
  srNumber: 'SR1',
  srCategoryID: '6',
  srSubCategoryID: '303',
  srSubSubCategoryID: '895',
  associatedAccount: 'A',
  reportedOn: '2026-03-10 00:05:00',
  description: `DD Amount:${amount}|DD Payable Location:Pune`,
  ...other,
})

test('an account has two drafts a day, of five lakh together', () => {
  // Each differs from a counted draft in one thing: the account, the day or the last category.
  // Counting even one of these 400000 rupees would break the limit, as the new draft takes all of
  // it.
  const notCounted = [{ associatedAccount: 'B' }, { reportedOn: '2026-03-09 23:59:00' }, { srSubSubCategoryID: '896' }]
  // 12345.5 and 4,87,654.51 rupees make 5,00,000.01, one paisa too many. A draft without a
  // readable amount still uses up one of the two. Where sum and number are both exceeded, the
  // refusal for the sum is expected.
  for (const [earlier, amount, refusal] of [
    [[draft('2,50,000.00')], 2_50_000_00, undefined],
    [[draft('2,50,000.00')], 2_50_000_01, 'DD_Day_Limit'],
    [[draft('12345.5')], 4_87_654_51, 'DD_Day_Limit'],
    [[draft('1'), draft('none')], 1_00, 'DD_SR_Day_Limit'],
    [[draft('300000'), draft('200000')], 1_00, 'DD_Day_Limit'],
    [notCounted.map((other) => draft('400000', other)), 5_00_000_00, undefined],
  ] as const) {
    // The first goes among the open requests and the others among the closed, so the rows with two
    // drafts need both lists to be counted.
    const [first, ...rest] = earlier
    const look = { open: [first], closed: rest, account: 'A', customer: '7', today: '2026-03-10 18:00:00' }
    assert.equal(draftsOfTheDay({ ...look, order: { amount } }).refusal, refusal, `${first.description} and ${amount}`)
  }
})

test('a certificate is offered for the last financial year and for the running one, never for one to come', () => {
  // A time without a zone is read as local, and `format` writes local days too, so the result does
  // not hang on the machine's zone.
  const offered = (today: string): string[] =>
    certificateYears(new Date(`${today}T10:00`)).map(
      ({ nextYear, from, to }) => `${nextYear} ${format(from, 'yyyy-MM-dd')} ${format(to, 'yyyy-MM-dd')}`,
    )
  assert.deepEqual(offered('2025-03-31'), ['2023-24 2023-04-01 2024-03-31', '2024-25 2024-04-01 2025-03-31'])
  assert.deepEqual(offered('2025-04-01'), ['2024-25 2024-04-01 2025-03-31', '2025-26 2025-04-01 2025-04-01'])
})
