/*
 * Registers the phone menu that `phoneMenus` holds under this screen's name.
 */
import { partnerMenu } from './partners/phone-menu'

partnerMenu('UIUX_GenStanmereGeneral')
