import { menuPage } from './menu'

export default menuPage('UIUX_MFIDepositMenu')
