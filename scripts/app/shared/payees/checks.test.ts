/*
 * Runs the payee checks against the real form rules, to pin what each form takes and when an NRE
 * payee is refused.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { checkAccount, checkMobile, nreRule } from './checks'
import { payeeForms } from './forms'

const forms = Object.values(payeeForms)

test('the four forms differ in the accounts and mobile numbers that they take', () => {
  // One word per form, in the key order of `payeeForms`: reordering them there shifts the expected
  // words. A refusal's text goes before its code.
  const byForm = (check: (form: (typeof forms)[number]) => { text?: string; code: string } | undefined): string =>
    forms.map((form) => (check(form)?.text ?? check(form)?.code ?? 'ok').replace('POPMSG_ID_', '')).join(' ')
  const accounts = { '12': 'ok ok ok ok', A1: 'ok 200 ok ok', AB: '85 200 ok ok', '1 2': '300 200 300 300' }
  for (const [account, verdicts] of Object.entries(accounts))
    assert.equal(
      byForm((form) => checkAccount(account, form)),
      verdicts,
      account,
    )

  // '91' passes as the bare prefix, which counts as no number; '440000000000' has twelve digits,
  // but only zeros after the first two.
  const mobiles = {
    '91': 'ok ok ok ok',
    '919845012345': 'ok ok ok ok',
    '915845012345': 'no no no no',
    '9845012345': 'no no no no',
    '440000000000': 'no no no no',
    '971501234567890': 'ok ok no no',
  }
  for (const [mobile, verdicts] of Object.entries(mobiles))
    assert.equal(
      byForm((form) => checkMobile(mobile, form) && { code: 'no' }),
      verdicts,
      mobile,
    )
})

test('an NRE payee needs a holder of an NRE account, who pays from it', () => {
  // Holding an NRE account is looked at before the debit type, so the undefined type still ends in
  // 194.
  const texts = [
    nreRule('NRE', 'NRE', true),
    nreRule('NRO', 'NRE', true),
    nreRule(undefined, 'NRE', false),
    nreRule('NA', 'NRO', false),
  ]
  assert.deepEqual(
    texts.map((refusal) => refusal?.text),
    [undefined, 'POPMSG_ID_147', 'POPMSG_ID_194', undefined],
  )
})
