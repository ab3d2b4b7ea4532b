/*
 * Checks that a sample can read a kind of record registered after it, and that both the sample and
 * the finished customer then hold the same array.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { sandboxCustomers } from './customers'
import { customersHave } from './records'

test('a sample may read records that a later file gives, and sees the very ones that the customer keeps', () => {
  let seen: unknown
  customersHave('cases', ({ favourites }) => {
    seen = favourites
    return []
  })
  customersHave('favourites', () => [])
  const customer = sandboxCustomers().at(-1)
  assert.deepEqual(seen, [])
  assert.equal(seen, customer?.favourites)
})
