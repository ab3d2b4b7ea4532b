/*
 * Runs `partnerAddress` over a table of addresses, each with the page it is opened from; undefined
 * means refused.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { partnerAddress } from './address'

test('a partner page opens by https, and from the sandbox on this machine', () => {
  const live = 'https://bank.example/app/'
  // A relative address takes its host from the base: '/own/page' resolves to bank.example, not
  // localhost, so the live app refuses it.
  for (const [given, base, opens] of [
    ['https://partner.example/a?b=c', live, 'https://partner.example/a?b=c'],
    ['http://partner.example/', live, undefined],
    ['javascript:alert(1)', live, undefined],
    ['data:text/html,x', live, undefined],
    ['/own/page', live, undefined],
    ['http://localhost:99/', live, undefined],
    ['//partner.example/', 'http://localhost:8/', undefined],
    ['/sandbox/partner', 'http://localhost:8/', 'http://localhost:8/sandbox/partner'],
    ['javascript:alert(1)', 'http://localhost:8/', undefined],
  ] as const)
    assert.equal(partnerAddress(given, base), opens, given)
})
