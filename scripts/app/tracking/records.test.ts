/*
 * Checks the pure parts of the tracking pages: how a parcel is matched to the question, how its
 * sentence is filled, and how cases are filtered, given accounts and sorted. No page or bank is
 * needed; the one global that the dates rely on is set inside the last test.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { generalRows, newestFirst } from './cases'
import { dispMsg, getDeliveryStatus } from './deliveries'

test('a parcel is listed by what it holds for this customer', () => {
  // Parcel type, owner, and what is expected when asked for book, card and both, in that order.
  // The asking customer is me.
  const rows = [
    ['CB', 'other', ['book', undefined, 'book']],
    ['DC', 'me', [undefined, 'card', 'card']],
    ['DC', 'other', [undefined, undefined, undefined]],
    ['DC+CB', 'me', ['book', 'card', 'both']],
    ['DC+CB', 'other', ['book', undefined, 'book']],
    ['PIN', 'me', [undefined, undefined, undefined]],
  ] as const
  for (const [deliverableType, ucic, expected] of rows) {
    const listed = (['book', 'card', 'both'] as const).map((asked) =>
      getDeliveryStatus({ deliverableType, ucic }, asked, 'me'),
    )
    assert.deepEqual(listed, expected, `${deliverableType} of ${ucic}`)
  }
})

test('a sentence follows the status in any case, and takes the remarks as they are', () => {
  // Echoes the literal's code with two places, so a result shows both which sentence was chosen
  // and what was filled in.
  const words = (code: string): string => `${code} {item} {remarks}`
  const said = (deliveryStatus: string, remarks: string): string => dispMsg({ deliveryStatus, remarks }, 'card', words)
  // The remarks hold a replacement pattern and a place name on purpose: both must come out
  // untouched, neither expanded nor filled a second time.
  assert.equal(said('RE-DISPATCH RETURNED', '$& {item}'), 'LIT_TRACK_RETURNED_REASON card $& {item}')
  // The text null counts as empty, so the sentence without a reason is chosen and its last place
  // leaves a trailing space.
  assert.equal(said('Returned', 'null'), 'LIT_TRACK_RETURNED card ')
  assert.equal(
    dispMsg({ deliveryStatus: 'Held at customs' }, 'card', () => 'They say: {deliveryStatus}'),
    'They say: Held at customs',
  )
  assert.equal(said('null', ''), 'LIT_TRACK_UNSAID card ')
})

test('cases stand newest first, also within a day, with the account that the profile knows', () => {
  Object.assign(globalThis, { gAppContext: { ESBDateFormat: 'dd-MM-yyyy' } })
  // The filter minds capitals: asset operation stays, Asset Operation goes. The undated case drops
  // out because its null reads as no day.
  const cases = [
    { id: 'old', opnDt: '31-12-2025 10:00:00' },
    { id: 'morning', opnDt: '02-01-2026 08:00:00' },
    { id: 'evening', opnDt: '02-01-2026 20:00:00', subCtgry: 'asset operation' },
    { id: 'left out', opnDt: '03-01-2026', subCtgry: 'Asset Operation' },
    { id: 'undated', opnDt: 'null' },
  ]
  // The profile knows just one case, so the others get an empty account and appear below by their
  // id alone.
  const rows = generalRows(cases, [{ srNumber: 'old', associatedAccount: '1020' }])
  assert.deepEqual(
    newestFirst(rows).map(({ id, account }) => id + account),
    ['evening', 'morning', 'old1020'],
  )
})
