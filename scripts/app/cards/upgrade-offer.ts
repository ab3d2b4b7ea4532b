/*
 * Finds out which kinds of card can be offered for an account. fetchOffer first needs the
 * account's product row and the customer's tier, and these decide between two sources: premium
 * variants from system parameters, or the catalogue narrowed down by the product's own list. A
 * source that cannot answer gives undefined, which fetchOffer passes on as its own result.
 */
import {
  type AccountRecord,
  askList,
  completedYears,
  customerTier,
  neededSetting,
  productCode,
  readList,
  readText,
  readVerdict,
  type ReplyList,
  type ReplyMessage,
  type ReplyText,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { type CatalogueEntry, eligibleVariants, premiumVariants, type Variant } from './variants'

interface Product {
  readonly productCode: ReplyText
  readonly applicableDebitCard: ReplyText
}
declare global {
  interface BankInterfaces {
    AlchemyLOV: {
      request: { getDigiAlchemyLOVReq: object }
      reply: { getDigiAlchemyLOVRep?: ReplyMessage<{ readonly debitCardType?: ReplyList<CatalogueEntry> }> }
    }
    FetchGFSProduct: {
      request: { fetchGFSProductReq: { msgBdy: { categoryCode: string; UCIC: string; authToken: string } } }
      reply: { fetchGFSProductRep?: ReplyMessage<{ readonly applicableCASAProducts?: ReplyList<Product> }> }
    }
  }
}

/** What the bank offers for the cards of an account. */
export interface Offer {
  readonly variants: readonly Variant[]
  readonly isPremium: boolean
  /** The address of the account's schedule of charges. */
  readonly charges: string
}

const painted = { async: true, paint: true }
/**
 * Five letters, four digits and a letter, in either case, as in ABCDE1234F. A missing number is
 * tested as the text "undefined" or "null" and fails, so nothing is thrown.
 */
const isValidCustomerPAN = (): boolean => /^[A-Z]{5}\d{4}[A-Z]$/i.test(gCustomerContext.panNumber)
const authToken = (): string => neededSetting('HALVERNAUTHTOKEN')

/** Nothing when one of the answers is missing or cannot be read. */
export async function fetchOffer(account: AccountRecord): Promise<Offer | undefined> {
  const [{ rows }, tier] = await Promise.all([
    askList('productTypeForNRI', [productCode(account).trim()]),
    customerTier(),
  ])
  const [product] = rows
  if (!product || tier === undefined) return undefined
  const isPremium = tier === 'VLM'
  // A VLM customer with an NRO product takes the ordinary path, but the offer still counts as
  // premium.
  const variants = await (isPremium && product.ISNRO !== 'NRO'
    ? fetchPremium(product.ISNRE === 'NRE')
    : fetchGFSProduct(account, tier))
  // An empty list is still an offer with nothing in it; only undefined means failure.
  return variants && { variants, isPremium, charges: product.soc ?? '' }
}

async function fetchPremium(isNre: boolean): Promise<Variant[] | undefined> {
  const { status, rows } = await askList('getSystemParam', ['VELMAR_DEBIT_CARD_%'])
  const parameters = rows.map(({ SYSTEM_VAR_VALUE = '' }) => SYSTEM_VAR_VALUE)
  return status === 'success' ? premiumVariants(parameters, isNre) : undefined
}

async function fetchGFSProduct(account: AccountRecord, tier: string): Promise<Variant[] | undefined> {
  const { customerno, dob } = gCustomerContext
  // Every account type other than "SA" is asked for under the second category.
  const msgBdy = {
    categoryCode: account.acctTp === 'SA' ? 'PCAT01' : 'PCAT02',
    UCIC: customerno,
    authToken: authToken(),
  }
  // Neither request needs the other's answer, so they run together.
  const [catalogue, { body }] = await Promise.all([
    fetchCatalogue(),
    ask('FetchGFSProduct', { fetchGFSProductReq: { msgBdy } }, painted),
  ])
  const product = readList(readVerdict(body?.fetchGFSProductRep).body?.applicableCASAProducts).find(
    (one) => readText(one.productCode) === productCode(account).trim(),
  )
  // Without a date of birth nobody knows whether the cards for minors are meant.
  if (!product || !catalogue.length || !readText(dob)) return undefined
  // Completed years count: at 17 the applicant is a minor, from the 18th birthday no longer.
  const applicant = { tier, hasPAN: isValidCustomerPAN(), isMinor: completedYears(dob) < 18 }
  return eligibleVariants(catalogue, readText(product.applicableDebitCard), applicant)
}

async function fetchCatalogue(): Promise<CatalogueEntry[]> {
  const msgHdr = { ...withHeader({}).msgHdr, appId: 'FOS' }
  const request = { getDigiAlchemyLOVReq: { msgHdr, msgBdy: { authToken: authToken() } } }
  const { body } = await ask('AlchemyLOV', request, painted)
  // A reply without a body becomes an empty object, so the list below is empty and fetchGFSProduct
  // gives up.
  const catalogue = readVerdict(body?.getDigiAlchemyLOVRep).body ?? {}
  // The global is overwritten at each fetch, also with the empty object after a failed one.
  Object.assign(globalThis, { alchemyLOVResp: catalogue })
  return readList(catalogue.debitCardType)
}
