export { partnerAddress } from './address'
export { openApart, openInBrowser, openPartnerPage } from './open'
