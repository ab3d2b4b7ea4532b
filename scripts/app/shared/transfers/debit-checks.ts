import { ask } from '#morvane'
import type { Notice } from '../orders/contract'

/**
 * What the bank says of accounts, kept by account: an answer that comes late says nothing about the pair that the
 * customer has chosen meanwhile.
 */
export class ProductTypes {
  readonly #known = new Map<string, string>()

  async learn(account: string, productType?: string): Promise<void> {
    if (productType !== undefined) this.#known.set(account, productType)
    if (gOffline || this.#known.has(account)) return
    const { status, body } = await ask('PrdValWithinAccts', {
      validatePrdFrAcc: { prdCode: morvane.app.samebnkAcc2PrdFinder(account) },
    })
    if (status === 'success') this.#known.set(account, body?.validatePrdFrAccResp?.accProdType ?? '')
  }

  /** Money for a non-resident external account must come from one. */
  breakResidence(from: string | undefined, to: string | undefined): boolean {
    const isExternal = (account = ''): boolean => this.#known.get(account) === 'NRE'
    return isExternal(to) && !isExternal(from)
  }
}

interface Restriction extends Notice {
  /** The bank could not say. */
  readonly isFailure?: boolean
}
/** Whether the account may not be debited for this operation. The order itself is refused by the bank. */
export async function restrictionOf(interfaceid: string, AccNum: string): Promise<Restriction | undefined> {
  if (gOffline) return undefined
  const { status, errors, body } = await ask(
    'RestrictionCheckIface',
    { RestrictionCheck: { interfaceid, AccNum } },
    { async: lmobile },
  )
  if (status === 'success') return body?.RestCheckVal === 'Restricted' ? { code: 'ERR_TRANSREJ' } : undefined
  const detail = errors[0]?.errorMessage
  return { code: 'BA_COM_ERROR', isFailure: true, ...(detail ? { detail } : { text: 'POPMSG_ID_323' }) }
}
