import { type AccountRecord, askList, productCode, readList, readText, readVerdict, reasonOf } from '#core'
import { ifscOfBranch } from '../shared/accounts/branch'
import { askAccountType } from '../shared/deposits/product-match'
import { type AccountDetail, askAccountDetail } from '../shared/details/account'
import type { Notice } from '../shared/orders/kit'
import { type AccountFlags, readFlags } from './product'

/** Asks once, and again only when no answer came. */
function kept<Answer>(question: () => Promise<Answer | undefined>): () => Promise<Answer | undefined> {
  let asked: Promise<Answer | undefined> | undefined
  return async () => {
    const answer = await (asked ??= question())
    if (answer === undefined) asked = undefined
    return answer
  }
}

/** The account that pays, with what the bank says of it. Each choice makes a new one, so no answer reaches another. */
export class DebitAccount {
  readonly type = kept(() => askAccountType(this.record.acctId))
  readonly flags = kept(() => this.#askFlags())
  readonly detail = kept(() => this.#askDetail())
  readonly ifsc = kept(async () => (await ifscOfBranch(this.record.brnchId)) || undefined)
  #whyNoDetail = ''

  constructor(readonly record: AccountRecord) {}

  /** The customer holds it as a guardian: the deposit is the minor's. */
  get isMinor(): boolean {
    return this.record.custRltnsp.toUpperCase() === 'GUR'
  }

  /** The customer only holds a mandate over it. */
  get isMandate(): boolean {
    return this.record.custRltnsp === 'AUS'
  }

  get whyNoDetail(): Notice {
    return { code: 'BA_COM_ERROR', detail: this.#whyNoDetail }
  }

  async isStaffAccount(): Promise<boolean | undefined> {
    const { status, rows } = await askList('getStaffAccount', [this.record.acctId])
    return status === 'success' ? rows[0]?.IS_STAFF === 'TRUE' : undefined
  }

  async #askFlags(): Promise<AccountFlags | undefined> {
    const { status, rows } = await askList('productTypeForNRI', [productCode(this.record)])
    // A product that the list lacks has no marks.
    return status === 'success' ? readFlags(rows[0] ?? {}) : undefined
  }

  async #askDetail(): Promise<AccountDetail | undefined> {
    const { errors, body } = await askAccountDetail(this.record.acctId, 'CASA')
    const { result, reason, body: list } = readVerdict(body?.getDigiAccountDetailResponse)
    const [found] = result === 'ok' ? readList(list) : []
    const [error] = errors
    this.#whyNoDetail = reason || (error?.errorMessage ? `${error.errorCode} : ${error.errorMessage}` : reasonOf([]))
    if (!found || (this.isMinor && !readText(found.custId))) return undefined
    return { custId: readText(found.custId), custFlNm: readText(found.custFlNm), accTtl: readText(found.accTtl) }
  }
}
