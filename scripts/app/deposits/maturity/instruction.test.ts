/*
 * Checks the pure functions behind a maturity instruction with tables of cases: reading the bank's
 * entries, finding the codes for a change, and listing the renewals that a product allows. Each
 * table row holds the input and the expected result.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { changeOf, needsAccount, readInstruction, renewalsOf } from './instruction'

/**
 * Writes an entry as "priority option account": "2 1 new" is priority 2, option 1, account new.
 * Parts left out become empty texts.
 */
const entries = (...lines: string[]): Parameters<typeof readInstruction>[0] =>
  lines.map((line) => {
    const [prtryNb = '', pytOpt = '', pytAcctNb = ''] = line.split(' ')
    return { prtryNb, pytOpt, pytAcctNb, pytTp: '1' }
  })

test('the instruction and its account are those of the top priority', () => {
  // Priorities compare as texts, so "9" beats "10" in the third case. In the fourth only the first
  // two of three equal priorities count, options 3 and 1, which makes "principal".
  const cases = [
    [[], undefined, undefined],
    [['1 1 old', '2 1 new', '2 1 new'], 'nothing', 'new'],
    [['10 3', '9 1 nine'], 'nothing', 'nine'],
    [['1 3', '1 1', '1 3'], 'principal', undefined],
    [['1 3', '1 0'], 'all', undefined],
  ] as const
  for (const [lines, ...expected] of cases) {
    const { renews, paidTo } = readInstruction(entries(...lines))
    assert.deepEqual([renews, paidTo], expected, lines.join())
  }
})

test('each change of an instruction has its own codes', () => {
  // Priority 4 differs from the 1 of the fixed replacement, so the two cannot be confused.
  const held = [{ pytTp: '1', prtryNb: '4' }]
  const cases = [
    ['nothing', 'nothing', '3 1 account held'],
    ['nothing', 'principal', '2 3 deposit 2/1'],
    ['nothing', 'all', '2 3 deposit held'],
    ['all', 'principal', '3 0 account held'],
    ['all', 'nothing', '3 1 account held'],
    ['all', 'all', '2 3 deposit held'],
    ['principal', 'nothing', '2 1 account 2/1'],
    ['principal', 'all', '2 3 deposit held'],
    ['principal', 'principal', '2 3 deposit 2/1'],
  ] as const
  for (const [from, to, codes] of cases) {
    const { pytTp, pytOpt, entries: sent } = changeOf({ renews: from, entries: held }, to)
    // Compares by identity: "held" means that the very list passed in was sent on, while "2/1" is
    // the type and priority of a replacement.
    const replaced = sent === held ? 'held' : sent.map((entry) => `${entry.pytTp}/${entry.prtryNb}`).join()
    assert.equal(
      `${pytTp} ${pytOpt} ${needsAccount(from, to) ? 'account' : 'deposit'} ${replaced}`,
      codes,
      `${from} to ${to}`,
    )
  }
})

test('a product offers the renewals that its flags allow', () => {
  // The first letter is the flag for renewing all, the second the one for the principal. The
  // expected order matters too, because the results are joined.
  const offered = ['NN', 'YY', 'YN', 'NY'].map((flags) =>
    renewalsOf({ RNWL_OPTNS2: flags[0]!, RNWL_OPTNS3: flags[1]! }).join(),
  )
  assert.deepEqual(offered, ['principal,all', 'all,principal', 'all', 'principal'])
})
