/*
 * Checks the calendar's day arithmetic on fixed dates: the page grid, the key moves, the limits
 * and the choice after a pick.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { choose, moveBy, weeksOf, within } from './days'

/**
 * Takes the month from 1, so that the dates below read as on a calendar; Date itself counts from
 * 0.
 */
const day = (year: number, month: number, date: number): Date => new Date(year, month - 1, date)

test('six weeks hold every day of a month, whatever day it starts on', () => {
  for (const [year, month] of [
    [2026, 2],
    [2024, 2],
    [2025, 8],
  ] as const) {
    const page = weeksOf(day(year, month, 15))
    assert.equal(page.length, 6)
    // Day 0 of the following month is the last day of this one, so getDate gives the month's
    // length: 29 for February 2024.
    assert.equal(page.flat().filter((date) => date.getMonth() === month - 1).length, new Date(year, month, 0).getDate())
    assert.ok(page.every((week) => week.length === 7 && week[0]!.getDay() === 0))
  }
})

test('keys move within months that are shorter, and limits hold', () => {
  const moves = {
    PageDown: day(2025, 2, 28),
    PageUp: day(2024, 12, 31),
    ArrowRight: day(2025, 2, 1),
    Home: day(2025, 1, 26),
    End: day(2025, 2, 1),
  }
  for (const [key, result] of Object.entries(moves)) assert.deepEqual(moveBy(key, day(2025, 1, 31), false), result, key)
  assert.deepEqual(moveBy('PageUp', day(2024, 2, 29), true), day(2023, 2, 28))
  // The afternoon hours show that limits count by day: the 10th at midnight lies before 15:00, yet
  // it stays the 10th.
  const limits = { min: new Date(2025, 0, 10, 15), max: new Date(2025, 0, 20, 15) }
  assert.deepEqual(
    [5, 10, 20, 25].map((date) => within(day(2025, 1, date), limits).getDate()),
    [10, 10, 20, 20],
  )
})

test('a range takes its ends in any order, and starts anew with the third day', () => {
  const [early, late] = [day(2025, 1, 5), day(2025, 1, 9)]
  assert.deepEqual(choose('range', [late], early), [early, late])
  assert.deepEqual(choose('range', [early, late], late), [late])
  assert.deepEqual(choose('many', [early, late], early), [late])
})
