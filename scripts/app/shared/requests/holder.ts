import { modesReady, productCode, productsReady, refuse } from '#core'
import type { AccountRules } from './contract'
import { type Eligibility, eligibleAccounts } from './eligible'

/** The signed-in customer's accounts that pass the rule. */
export const offeredBy = (rule: Eligibility): Pick<AccountRules, 'learn' | 'offered'> => ({
  learn: async (profile) => {
    const [knowsModes] = await Promise.all([modesReady(profile), rule.mandates && productsReady()])
    return knowsModes
  },
  offered: async () => {
    const products = morvane.app.retrieveContent('NRTYPE_CHECK')
    const accounts = eligibleAccounts(rule, {
      type: custType,
      age: gCustomerContext.age,
      savings: gCustomerContext.SavingsAccount,
      current: gCustomerContext.CurrentAccount,
      modes: Mop_AccountList ?? {},
      isForNonResidents: (account) => {
        const product = products?.[productCode(account).trim()]
        return product?.ISNRE === 'NRE' || product?.ISNRO === 'NRO'
      },
    })
    if (accounts.length || !rule.mandates || products) return accounts
    void refuse('POPMSG_ID_140')
    return undefined
  },
})
