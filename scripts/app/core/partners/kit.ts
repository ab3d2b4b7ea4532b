export { partnerAddress } from './address'
export { openPartnerPage } from './open'
