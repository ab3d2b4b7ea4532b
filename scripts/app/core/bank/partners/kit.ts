export { partnerAddress } from './address'
export { openInBrowser, openPartnerPage } from './open'
