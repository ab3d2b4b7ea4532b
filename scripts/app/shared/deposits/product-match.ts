import { type AccountRecord, quietly, readText, whileBusy } from '#core'
import { ask } from '#morvane'
import type { Notice } from '../orders/contract'

/** "NRE", "NRO", or "NA" for a product that is neither. */
export type ProductType = string

/** What is said when the deposit is NRE, when it is NRO, and when a resident deposit meets an NRE or NRO account. */
const messages = {
  opening: {
    NRE: 'POPMSG_ID_195',
    NRO: 'POPMSG_ID_197',
    residentWithNRE: 'POPMSG_ID_203',
    residentWithNRO: 'POPMSG_ID_206',
  },
  redemption: {
    NRE: 'POPMSG_ID_196',
    NRO: 'POPMSG_ID_198',
    residentWithNRE: 'POPMSG_ID_204',
    residentWithNRO: 'POPMSG_ID_207',
  },
  maturity: {
    NRE: 'POPMSG_ID_205',
    NRO: 'POPMSG_ID_208',
    residentWithNRE: 'POPMSG_ID_446',
    residentWithNRO: 'POPMSG_ID_447',
  },
} as const
/** Closing a recurring deposit is a redemption. */
export type Occasion = keyof typeof messages

const noticeOf = (text: string): Notice => ({ code: 'BA_COM_ERROR', text })
const untold = noticeOf('BA_GENERIC_ERROR')

/** Nothing comes back when the bank did not tell. */
export async function askProductType(
  prdCode: string,
  how: { readonly async?: boolean } = {},
): Promise<ProductType | undefined> {
  const { status, body } = await ask('PrdValWithinAccts', { validatePrdFrAcc: { prdCode } }, how)
  return (status === 'success' && readText(body?.validatePrdFrAccResp?.accProdType)) || undefined
}

/** What an account's product says of its kind: enough to suggest one, the bank decides. */
export const kindOf = ({ prdNm }: AccountRecord): ProductType => /NRE|NRO/.exec(prdNm.toUpperCase())?.[0] ?? 'NA'

/** Of one of the customer's own savings or current accounts. */
export const askAccountType = (account: string): Promise<ProductType | undefined> =>
  askProductType(morvane.app.samebnkAcc2PrdFinder(account))

/** Money stays within its kind: why this deposit and this account do not go together. A missing type never passes. */
export function mismatch(
  occasion: Occasion,
  deposit: ProductType | undefined,
  account: ProductType | undefined,
): Notice | undefined {
  if (!deposit || !account) return untold
  if (deposit === account) return undefined
  if (deposit === 'NRE' || deposit === 'NRO') return noticeOf(messages[occasion][deposit])
  if (account === 'NRE' || account === 'NRO') return noticeOf(messages[occasion][`residentWith${account}`])
  return untold
}

/** Asks for both types, the deposit's first, and compares them. The page stays usable meanwhile. */
export async function askMismatchBeside(
  occasion: Occasion,
  depositProduct: string,
  account: string,
): Promise<Notice | undefined> {
  const deposit = await quietly(() => askProductType(depositProduct))
  return mismatch(occasion, deposit, deposit && (await quietly(() => askAccountType(account))))
}
export const askMismatch = (...pair: Parameters<typeof askMismatchBeside>): Promise<Notice | undefined> =>
  whileBusy(() => askMismatchBeside(...pair))

/** An NRE or NRO deposit is paid out only to an account of its kind, so the customer must hold one. */
export function lacksAccountFor(occasion: Occasion, deposit: ProductType): Notice | undefined {
  if (deposit === 'NRE' && !isNREAccountAvailable) return noticeOf(messages[occasion].NRE)
  if (deposit === 'NRO' && !isNROAccountAvailable) return noticeOf(messages[occasion].NRO)
  return undefined
}
