import { type LoanRow, profileReady, publish, setShown, storedLoans } from '#core'
import { openBeside } from './beside-card'
import { view } from './cards'
import { branchName, peopleOf } from './loan-people'
import { tabs } from './places'

const panel = 'loanmod_main_div'

export async function openLoan(row: number): Promise<void> {
  const loan = storedLoans()?.[row]
  if (!loan) return
  const { app } = morvane
  publish({ LOANMOD: JSON.stringify(loan) })
  app.storeContent('storeReedemAcc', loan.loanAccNo)
  await profileReady()
  if (!document.getElementById(panel)) return
  fill(loan)
  openBeside(panel, tabs.loans.list, row)
  fromcustInfo = true
  app.viewLOV(loan.loanAccNo.trim())
}

function fill(loan: LoanRow): void {
  const { borrower, mobile, ucic, coBorrowers } = peopleOf(loan, orvCustDetRep)
  const texts = {
    branch: branchName(orvCustDetRep),
    nominName: '',
    nominRel: '',
    loanType: loan.loanType ?? '',
    borrower,
    mobileNo: mobile,
    ucic,
  }
  for (const [field, text] of Object.entries(texts)) morvane.data.setElemValue(`LoansAC__${field}`, text)
  view.data().coborrowerBorrower = coBorrowers.map((person) => ({ ...person }))
  view.paint('coborrowerBorrower')
  setShown('coborrowers_main_div', coBorrowers.length > 0)
}
