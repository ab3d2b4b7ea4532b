import type { Customer } from './customer'

const productOf = { instant: '1021', coBranded: '1024' }

/** The number of the customer's branded account of that kind; empty without one. */
export const brandedAccount = ({ accounts }: Customer, kind: keyof typeof productOf): string =>
  accounts.find(({ product }) => product.code === productOf[kind])?.id ?? ''
