import type { CustomerProfile, LoanRow } from '#core'

interface CoBorrower {
  readonly coBorrower: string
  readonly coBorrowerMob: string
}
interface LoanPeople {
  readonly borrower: string
  readonly mobile: string
  readonly ucic: string
  readonly coBorrowers: readonly CoBorrower[]
}

/** Who has the loan. Where the bank lists nobody, it is the customer alone. */
export function peopleOf(
  { customerName = '', coborrowerBorrower: people }: Pick<LoanRow, 'customerName' | 'coborrowerBorrower'>,
  profile: CustomerProfile,
): LoanPeople {
  const { aboutCustomerDetails, individualCustomerDetails } = profile.customerDetailsRes ?? {}
  if (!people)
    return {
      borrower: customerName,
      mobile: individualCustomerDetails?.mobileNumber ?? '',
      ucic: aboutCustomerDetails?.ucic ?? '',
      coBorrowers: [],
    }
  const {
    borrower = '',
    BorrowerMob: mobile = '',
    BorrowerId: ucic = '',
  } = people.findLast((person) => person.borrower) ?? {}
  const coBorrowers = people.flatMap(({ coBorrower, coBorrowerMob = '' }) =>
    coBorrower ? [{ coBorrower, coBorrowerMob }] : [],
  )
  return { borrower, mobile, ucic, coBorrowers }
}

/** "1021-Bengaluru, Indiranagar" is known to the customer as "Bengaluru, Indiranagar". */
export const branchName = (profile: CustomerProfile): string => {
  const branch = profile.customerDetailsRes?.aboutCustomerDetails?.homeBranch ?? ''
  return branch.slice(branch.indexOf('-') + 1)
}
