import assert from 'node:assert/strict'
import { test } from 'node:test'
import { findRecord } from './find'
import { branchName, peopleOf } from './loan-people'

test('a search finds whole values, in capitals or not', () => {
  const records = [{ name: 'ABC LTD', number: '1' }, { name: 'ABC', number: 2 }, { name: '' }]
  assert.deepEqual(
    ['abc', '2', 'ab', ''].map((text) => findRecord(records, text)),
    [1, 1, -1, -1],
  )
})

test('the bank says who has a loan; otherwise it is the customer', () => {
  const profile = {
    customerDetailsRes: {
      aboutCustomerDetails: { homeBranch: '1021-T. Nagar - South', ucic: '7' },
      individualCustomerDetails: { mobileNumber: '919800000000' },
    },
  }
  assert.equal(branchName(profile), 'T. Nagar - South')
  assert.deepEqual(peopleOf({ customerName: 'Meera' }, profile), {
    borrower: 'Meera',
    mobile: '919800000000',
    ucic: '7',
    coBorrowers: [],
  })
  const coborrowerBorrower = [
    { coBorrower: 'Asha', coBorrowerMob: '1' },
    { borrower: 'Ravi', BorrowerMob: '2', BorrowerId: '9' },
    { coBorrower: 'Bala' },
  ]
  assert.deepEqual(peopleOf({ customerName: 'Meera', coborrowerBorrower }, profile), {
    borrower: 'Ravi',
    mobile: '2',
    ucic: '9',
    coBorrowers: [
      { coBorrower: 'Asha', coBorrowerMob: '1' },
      { coBorrower: 'Bala', coBorrowerMob: '' },
    ],
  })
})
