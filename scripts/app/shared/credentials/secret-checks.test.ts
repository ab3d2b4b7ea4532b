/*
 * Runs `secretFault` with the real `changeRules` over a table of entries and compares only the
 * refusal's code; undefined means the entry passes.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { changeRules } from './change-rules'
import { secretFault } from './secret-checks'

test('no secret passes that the sign-in would refuse, and the first fault is the one told', () => {
  // 3 + 30 = 33 characters, one more than the 32 that a password may have.
  const long = `A1@${'x'.repeat(30)}`
  const cases = [
    ['mpin', '2580', '1357', '1357', undefined],
    ['mpin', '2580', '13', '13', 'BA_LOGIN_MB_ERR_CURPWD_NEWPWD_RETYP_NEWPWD'],
    ['mpin', '2580', '13579', '13579', 'BA_LOGIN_MB_ERR_CURPWD_NEWPWD_RETYP_NEWPWD'],
    ['mpin', '2580', '2580', '1357', 'BA_LOGIN_MB_ERR_CURPWD_NEWPWD_SAME_PLZCHANG'],
    ['mpin', '2580', '1111', '1357', 'BA_LOGIN_MB_ERR_NEWPWD_RETYPPWD_NOTMATCH'],
    ['mpin', '2580', '1111', '1111', 'ERR_PIN_NOT_CONS_SEQ'],
    ['password', 'Old@1234', ' New@123', ' New@123', undefined],
    ['password', 'Old@1234', 'New@123', 'New@123', 'BA_PWD_LOGIC_ERR'],
    ['password', 'Old@1234', long, long, 'BA_PWD_LOGIC_ERR'],
  ] as const
  // Only 1111 counts as weak here. Repeated as 1357 it is told as differing, because that fault
  // comes before the weak one.
  for (const [kind, current, wanted, again, code] of cases)
    assert.equal(
      secretFault({ current, wanted, again }, changeRules[kind], (pin) => pin === '1111')?.code,
      code,
      wanted,
    )
})
