import { askList } from '#core'
import { fromIntraBeneficiary, fromLovSI, type Payee } from '../shared/payees/kit'

/** The payees whom an instruction can name, at other banks or at this one. */
export async function askPayees(
  atOtherBanks: boolean,
): Promise<{ readonly status: string; readonly payees: readonly Payee[] }> {
  const { status, rows } = await askList(atOtherBanks ? 'IntraBeneficiary' : 'getLovSI', [gCustomerContext.customerno])
  return { status, payees: rows.map(atOtherBanks ? fromIntraBeneficiary : fromLovSI) }
}
