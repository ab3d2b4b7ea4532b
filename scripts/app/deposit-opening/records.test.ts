/*
 * Checks the pure rules of the deposit opening from tables of cases: products on offer, maturity
 * instructions, limits of amount and tenure, and the Form 60 declaration. Most tables pair a few
 * changed fields with the expected code or text, where undefined means that nothing is wrong. The
 * changed fields are laid over a valid default, so a case shows the effect of those alone.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { declarationProblem, undeclared } from './declaration'
import { balanceProblem, boundsProblem, type Details, type Plan, tenureProblem } from './plan'
import { instructionsFor, productKey } from './product'

const accounts = { SavingsAccount: [{ acctId: '1', avlBal: '100.60' }], CurrentAccount: [] }
// Imports are evaluated before this line, so the modules under test can rely on these globals only
// when their functions are called, not while they load.
Object.assign(globalThis, { morvane: { data: {} }, gCustomerContext: { refreshFlag: false, ...accounts } })

test('the products on offer follow the account before the customer’s age', () => {
  const cases = [
    ['Others', false, 60, false, 'Y|Others|N'],
    ['Others', false, 59, false, 'N|Others|N'],
    ['Others', false, 60, true, 'N|Others|N'],
    ['Others', true, 70, false, 'N|Others|Y'],
    ['NRE', true, 70, false, 'N|NRE|N'],
  ] as const
  for (const [residence, isStaff, age, isMinor, key] of cases)
    assert.equal(productKey({ residence, isStaff }, age, isMinor).join('|'), key)
})

test('a product’s flags say what may happen at maturity; on Form 60 it is paid out', () => {
  // The string is destructured by character, one flag each for options 1, 2 and 3. The codes come
  // back in the order of the instruction table, 2, 3, 1, which is why 'YNY' gives '31' and 'NNN',
  // naming none, gives '231'.
  const codes = ([RNWL_OPTNS1, RNWL_OPTNS2, RNWL_OPTNS3]: string, onForm60 = false): string =>
    instructionsFor({ RNWL_OPTNS1, RNWL_OPTNS2, RNWL_OPTNS3 }, onForm60)
      .map(({ code }) => code)
      .join('')
  assert.deepEqual([codes('YNY'), codes('NNN'), codes('YNN'), codes('YYY', true)], ['31', '231', '1', '1'])
})

test('amount and tenure meet the balance in whole rupees, and those bounds that the product has', () => {
  const product = { MIN_AMT: '1000', MAX_AMT: '', MIN_TENOR_MONTHS: '6', MAX_TENOR_MONTHS: '12', MAX_TENOR_DAYS: '' }
  const usual = { product, mode: 'months', paise: 1_000_00, months: '12', days: '0', account: { acctId: '1' } }
  const plan = (own: object): Plan & Details => ({ ...usual, ...own }) as unknown as Plan & Details
  // Against a balance of 100.60, an amount of 100.90 needs only 100 and passes, while 101.00
  // fails. 11 months and 30 days count as 11 + 30/30 = 12, just within the maximum; 12 months and
  // 1 day exceed it. 31 extra days fail on the days before the months are looked at.
  const cases = [
    [balanceProblem, { amount: '100.90' }, undefined],
    [balanceProblem, { amount: '101.00' }, 'BA-COM-ERROR'],
    [tenureProblem, { months: '11', days: '30' }, undefined],
    [tenureProblem, { days: '1' }, 'ERR_OND_TNRMNTGRTR'],
    [tenureProblem, { months: '6', days: '31' }, 'ERR_OND_TNRDAYGRTR'],
    [boundsProblem, { paise: 999_99 }, 'ERR_OND_DEPAMTLESS'],
    [boundsProblem, { paise: 99_00_000_00 }, undefined],
    [boundsProblem, { mode: 'instalments', paise: 1_00 }, 'ERR_OND_DEPAMTLESS'],
    [boundsProblem, { mode: 'instalments', months: '5' }, 'ERR_OND_TNRMNTLESS'],
  ] as const
  for (const [check, own, code] of cases) assert.equal(check(plan(own))?.code, code, JSON.stringify(own))
})

test('Form 60 wants an income within the limit of the age, a place, and the date of a PAN application', () => {
  const panAck = '123456789012345'
  const cases = [
    [59, { otherIncome: '2,50,000.00' }, undefined],
    [59, { otherIncome: '2,50,000.01' }, 'FORM60_INC_NR_INDIVIDUAL_MSG'],
    [60, { otherIncome: '2,00,000.00', agricultureIncome: '1,00,000.01' }, 'FORM60_INC_NR_SC_MSG'],
    [80, { otherIncome: '5,00,000.00' }, undefined],
    [30, { otherIncome: '' }, 'FORM60_INCOME_NR_VAL_MSG'],
    [30, { place: 'Abu-Dhabi' }, 'POPMSG_ID_299'],
    [30, { panAck: '12345678901234' }, 'FORM60_DOA_LEN_MSG'],
    [30, { panAck, dateOfApplication: '04-Mar-2022' }, 'FORM60_DOA_MSG'],
    [30, { panAck, dateOfApplication: '05-Mar-2022' }, undefined],
  ] as const
  for (const [age, own, text] of cases) {
    const typed = { ...undeclared, otherIncome: '1.00', place: 'Dubai', ...own }
    // The fixed day, 5 March 2024, keeps the date cases stable: an application of 5 March 2022
    // still passes, one of the day before does not.
    assert.equal(declarationProblem(typed, age, new Date(2024, 2, 5, 12))?.text, text, JSON.stringify(own))
  }
})
