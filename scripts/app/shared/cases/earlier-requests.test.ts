/*
 * Runs repeatRefusal on made-up requests at the edges of its five-day pause. The first test counts
 * calendar days and varies age, state, holder and kind; the second fixes one completed request and
 * moves the clock around midnight.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { ServiceRequest } from '#core'
import { emailRequest, repeatRefusal } from './earlier-requests'

test('the e-mail address cannot be changed twice within five days, nor while a request is open', () => {
  const request = (
    reportedOn: string,
    kind: readonly string[] = emailRequest.own,
    associatedCustomer = '7001',
  ): ServiceRequest => ({
    srNumber: '1',
    associatedCustomer,
    reportedOn: `${reportedOn} 18:40`,
    srCategoryID: kind[0],
    srSubCategoryID: kind[1],
    srSubSubCategoryID: kind[2],
  })
  // Counting in days ignores the 09:15 here; to the hour it would add one, and the five-day cases
  // would lose MSG_SR5DAYS.
  const verdict = (open: ServiceRequest[], closed: ServiceRequest[]): string | undefined =>
    repeatRefusal(emailRequest.own, { open, closed, customer: '7001', today: '2026-03-10 09:15' })
  // A row without a fourth element expects undefined. At six days the pause is over, so only a
  // request still pending refuses.
  const cases: readonly (readonly [
    what: string,
    pending: ServiceRequest[],
    completed: ServiceRequest[],
    refusal?: string,
  ])[] = [
    ['pending for five days', [request('2026-03-05')], [], 'MSG_SR5DAYS'],
    ['completed, made five days ago', [], [request('2026-03-05')], 'MSG_SR5DAYS'],
    ['pending for six days', [request('2026-03-04')], [], 'POPMSG_ID_462'],
    ['completed, made six days ago', [], [request('2026-03-04')]],
    ['of a joint holder', [request('2026-03-09', emailRequest.own, '7002')], []],
    ['of the other kind', [request('2026-03-09', emailRequest.assisted)], []],
  ]
  for (const [what, pending, completed, refusal] of cases) assert.equal(verdict(pending, completed), refusal, what)
})

test('counted to the hour, the fifth day is over once it has begun', () => {
  const [srCategoryID, srSubCategoryID, srSubSubCategoryID] = emailRequest.assisted
  const closed = {
    srNumber: '1',
    associatedCustomer: '7001',
    reportedOn: '2026-03-05 18:40',
    srCategoryID,
    srSubCategoryID,
    srSubSubCategoryID,
  }
  const at = (today: string): string | undefined =>
    repeatRefusal(emailRequest.assisted, { open: [], closed: [closed], customer: '7001', today }, 'to the hour')
  // Four days plus one begun make 5, still within the pause; exactly midnight gives 5 + 0; one
  // second later 5 + 1 = 6 is past it.
  assert.deepEqual(['2026-03-09 23:59:00', '2026-03-10 00:00:00', '2026-03-10 00:00:01'].map(at), [
    'MSG_SR5DAYS',
    'MSG_SR5DAYS',
    undefined,
  ])
})
