/** What bills, recharges and taxes have in common. Their page parts: `screens/shared/payments/`. */
export { backToHub, openPayments } from './exits'
export { PayingAccount, type PayingAccountRules } from './paying-account'
export { PaymentFlow } from './payment-flow'
export { askRecentRecharges, openRecentRecharges, type RechargeType } from './recent-recharges'
export { hasFailed, shownStatus, showStatus } from './status'
export { showPaymentStep, showSigning, writeSides } from './steps'
export type { HubModule, Payment, PaymentRules, PaymentStep } from './contract'
