import type { Context, Interface } from '../../../bank'
import { type HeldDeposit, heldDeposit } from '../../../model/held-deposits'
import { answerLists } from '../../../model/lists'
import { report } from '../../../reports'
import { Refusal } from '../../../wire'

/** Documents that the bank makes on request. */
interface AdviceRequest {
  readonly ucic: string
  readonly depNo: string
  readonly depCode: string
  readonly valueDate?: string
  readonly isMinor?: boolean
}
const rupees = (paise: number): string => `Rs. ${(paise / 100).toLocaleString('en-IN', { minimumFractionDigits: 2 })}`
const day = (date: Date): string => date.toLocaleDateString('en-IN', { day: '2-digit', month: 'long', year: 'numeric' })

function ownDeposit(
  { ucic, depNo, depCode }: AdviceRequest,
  type: HeldDeposit['type'],
  { customer, signedIn }: Context,
): HeldDeposit {
  const held = signedIn && ucic === customer.number ? heldDeposit(customer, depNo, depCode) : undefined
  const reason = 'There is no such deposit of yours'
  if (held?.type !== type) throw new Refusal('BANK-DEPOSIT', reason, { reason })
  return held
}

const advice =
  (type: 'TD' | 'RD', reply: string, name: string): Interface =>
  (request: AdviceRequest, context) => {
    const { id, opened, product, branch, deposit } = ownDeposit(request, type, context)
    return {
      [reply]: report(context.customer, name, {
        title: type === 'TD' ? 'Fixed deposit advice' : 'Recurring deposit advice',
        facts: [
          ['Name', context.customer.name],
          ['Customer ID', context.customer.number],
          ['Deposit account', id],
          ['Deposit number', deposit.number],
          ['Product', product.name],
          ['Branch', branch.name],
          ['Amount', rupees(deposit.principal)],
          ...(deposit.instalment ? [['Monthly instalment', rupees(deposit.instalment)] as const] : []),
          ['Interest', `${deposit.rate}% a year`],
          ['Opened on', day(opened)],
          ['Matures on', day(deposit.matures)],
          ['Maturity amount', rupees(deposit.maturityAmount)],
          ...(request.isMinor ? [['Held as', 'Guardian of a minor'] as const] : []),
        ],
        text: [
          'Interest is subject to tax deducted at source as the law has it. A deposit that is closed before it matures earns the rate of the time that it ran, less one per cent.',
        ],
      }),
    }
  }

export const documents: Record<string, Interface> = {
  DownloadFDAdvice: advice('TD', 'fdAdviceResponse', 'FD_ADVICE'),
  DownloadRDAdvice: advice('RD', 'rdAdviceResponse', 'RD_ADVICE'),
}

const familyOf: Readonly<Record<string, string>> = { 1: 'savings', 2: 'current' }
answerLists({
  /** Products for non-residents have no schedule of their own. */
  productTypeForNRI: ([product = '']) => {
    const family = product.startsWith('13') ? undefined : familyOf[product.charAt(0)]
    const soc = family ? `/sandbox/document?name=${family}` : ''
    const [ISNRE, ISNRO] = [product === '1301' ? 'NRE' : '', product === '1302' ? 'NRO' : '']
    return [{ soc, ISNRE, ISNRO, ISOTHERS: ISNRE || ISNRO ? '' : 'Others', ISSTAFF: product === '1010' ? 'Y' : 'N' }]
  },
})
