/*
 * Serves the choices for changing a debit card: the kinds of card with their flags, and the cards
 * that go with the account products of a category. Both services pass their message through
 * admitted first, which throws when the token is absent and otherwise hands back the body. Loading
 * the module also registers the case kind for the change and two system parameters.
 */
import type { Interface } from '../../bank'
import { caseKinds } from '../../model/cases'
import { systemHas } from '../../model/lists'
import { ok, Refusal } from '../../wire'

/** The kinds of card that the bank issues, and the products whose accounts may have them. */
const kind = (value: string, label: string, ...flags: string[]): object => ({
  value,
  label,
  ...Object.fromEntries(['ifPANbased', 'isVelmar', 'ifMinor'].map((flag) => [flag, String(flags.includes(flag))])),
})
/**
 * Each flag is sent as text and is present on each card: Gold has ifPANbased 'true' and isVelmar
 * and ifMinor 'false'.
 */
const debitCardType = [
  kind('DC10', 'Classic'),
  kind('DC20', 'Gold', 'ifPANbased'),
  kind('DC30', 'Platinum', 'ifPANbased'),
  kind('DC40', 'Business', 'ifPANbased'),
  kind('DC50', 'Young Stars', 'ifMinor'),
  kind('DC90', 'Velmar Metal', 'ifPANbased', 'isVelmar'),
]
/**
 * From category to product code to the cards allowed, which are joined by commas and use the
 * values of debitCardType.
 */
const products: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  PCAT01: { 1001: 'DC10,DC20,DC30,DC50', 1005: 'DC20,DC30', 1060: 'DC50', 1301: 'DC20,DC30', 1302: 'DC10,DC90' },
  PCAT02: { 2001: 'DC10,DC40' },
}
systemHas({ VELMAR_DEBIT_CARD_1: 'OTHERS|DC90|Velmar Metal', VELMAR_DEBIT_CARD_2: 'NRE|DC91|Velmar World' })

caseKinds({ 'Card Upgrade/Downgrade': { codes: '5:19:102', signedFor: 'CreateMbSr' } })

interface Message {
  readonly msgBdy: { readonly authToken?: string; readonly categoryCode?: string }
}
/**
 * Returning the body lets a caller check the token and read a field in one expression, as
 * FetchGFSProduct does.
 */
function admitted({ msgBdy }: Message): Message['msgBdy'] {
  if (!msgBdy.authToken) throw new Refusal('BANK-TOKEN', 'This service wants the app’s token')
  return msgBdy
}

export const upgrade: Record<string, Interface> = {
  AlchemyLOV: ({ getDigiAlchemyLOVReq }: { getDigiAlchemyLOVReq: Message }) => {
    admitted(getDigiAlchemyLOVReq)
    return { getDigiAlchemyLOVRep: { msgHdr: ok, msgBdy: { debitCardType } } }
  },
  FetchGFSProduct: ({ fetchGFSProductReq }: { fetchGFSProductReq: Message }) => {
    // An unknown or absent category gives an empty list, not a refusal. PCAT02 gives a single row,
    // product 2001 with 'DC10,DC40'.
    const applicableCASAProducts = Object.entries(products[admitted(fetchGFSProductReq).categoryCode ?? ''] ?? {}).map(
      ([productCode, applicableDebitCard]) => ({ productCode, applicableDebitCard }),
    )
    return { fetchGFSProductRep: { msgHdr: ok, msgBdy: { applicableCASAProducts } } }
  },
}
