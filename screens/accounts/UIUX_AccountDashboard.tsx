/*
 * Declares the account dashboard's screen with its title, its layout and the common accounts data.
 */
import { page } from '#page'
import { accountDashboard } from './dashboard'
import { accountsData } from './data'
import { texts } from './texts'

export default page({ screen: 'UIUX_AccountDashboard', title: texts.title, layouts: ['IB'], definition: accountsData, view: () => accountDashboard('AccountDashboard') })
