/*
 * Checks which faults validateScreen names for a declaration, and how age decides the form and its
 * limit. Each declaration starts from the same filled form and overrides what its case is about,
 * so the faults expected come from those overrides.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { type Declaration, limitFor, validateScreen } from './declaration'
import { assessmentYears, form15G, formFor, incomeFields } from './forms'

/**
 * mobile comes after the spread so that its full number wins over any "1" from the field lists.
 */
const filled = {
  ...Object.fromEntries([...form15G.basicFields, ...incomeFields.slice(1)].map((field) => [field, '1'])),
  mobile: '919800000000',
}
const declaration = (values: Declaration['values'], amount = '100', isAssessed = false): Declaration => ({
  form: form15G,
  values: { ...filled, ...values },
  isAssessed,
  incomes: [{ account: '3', amount, field: 'income_0' }],
})

test('a form passes when it is whole and its income is within the limit, or names all that it lacks', () => {
  // The deposit's 100 counts towards the limit: with 900 the total is 1000 and passes, with 900.01
  // it is over. An undefined limit lets any total here through. In the last case 2000 would exceed
  // the limit, yet only the faulty fields are named.
  for (const [entry, limit, ...faults] of [
    [declaration({ agg_income: '900' }), '1000'],
    [declaration({ agg_income: '900.01' }), '1000', 'FORM15GH_AMT_EXCEED1000'],
    [declaration({ agg_income: '1,00,000.00' }), undefined],
    [declaration({ mobile: '91980000' }), '1000', 'form15g_mobile'],
    [declaration({ agg_income: '9.9.9' }), '1000', 'form15g_agg_income'],
    [
      declaration({ area: ' ', est_income: '', agg_income: '2000' }, '2 lakh', true),
      '1000',
      'form15g_area',
      'form15g_assessment_year_opener',
      'form15g_est_income',
      'income_0',
    ],
  ] as const)
    assert.deepEqual(
      validateScreen(entry, limit).flatMap(({ fields, code }) => fields ?? code),
      faults,
    )
})

test('form and limit go by age', () => {
  // A band reads as first age, last age and limit, with both ages included: 59 falls in the first
  // and 60 in the second. At 101 no band fits, so there is no limit, though the form is still 15H.
  const bands = ['9|59|250000', '60|100|300000']
  const at = (age: number): unknown[] => [formFor(age).name, limitFor(age, bands)]
  assert.deepEqual([59, 60, 101].map(at), [
    ['15G', '250000'],
    ['15H', '300000'],
    ['15H', undefined],
  ])
  // Five years, oldest first, the last of them starting in the year given.
  assert.deepEqual(assessmentYears(2024), ['2020-21', '2021-22', '2022-23', '2023-24', '2024-25'])
})
