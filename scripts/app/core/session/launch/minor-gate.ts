import { payingAccounts } from '../../customer/context/kit'
import { ofAge } from '../../bank/days/days'
import { literal, say } from '../../page/messages/kit'
import type { FeatureRow, ProductCheck } from './contract'

/**
 * A customer under 18 who holds a product for minors may open what the bank lists for that product. A listed feature
 * may be a literal's code: it is then known by its text, or by the code itself where the text is missing.
 */
function productCheck(
  products: readonly (string | undefined)[],
  rows: readonly FeatureRow[],
): ProductCheck | undefined {
  const allowed = rows
    .filter((row) => products.includes(row.products))
    .map(({ featureName }) => (featureName.includes('LIT') ? literal(featureName) : featureName))
  return allowed.length ? { status: true, arr: [...new Set(allowed)] } : undefined
}

export function validate_produtsbased(): ProductCheck | undefined {
  const rows = morvane.app.retrieveContent('FEATURE_ACCESS_LIST') || []
  const check = productCheck(
    payingAccounts().map(({ prdNms }) => prdNms),
    rows,
  )
  gCustomerContext.isminor_tumblyprodut = check !== undefined
  return check
}

/** Whose age the bank has not told counts as grown up. */
const isMinor = (): boolean => gCustomerContext.age < ofAge

/** For what is not even offered to those who may not open it. */
export const isWithinProduct = (key: string): boolean =>
  !check_product?.status || !isMinor() || check_product.arr.includes(key)

export function access_restriction_minoraccnt(key: string | null | undefined): boolean | undefined {
  if (!key) return undefined
  if (isWithinProduct(key)) return true
  void say('viewaccess_msg')
  return false
}

/** Opens what the customer may open, and says whether it did. */
export function gated(key: string, open: () => void): boolean {
  const allowed = morvane.app.access_restriction_minoraccnt(key) === true
  if (allowed) open()
  return allowed
}
