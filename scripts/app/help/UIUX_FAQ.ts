/*
 * Sends the page's own way out and the back key to the registration's landing page or the login,
 * as faqfromusrlandpage says.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'

const backToHome = (): void => morvane.util.launchScreen(faqfromusrlandpage ? 'UIUX_UsrReg_LandingPage' : 'UIUX_LOGIN')

const app = screenOps({ backToHome }, { window: { backPressed: backKey(backToHome) } })
export type FaqOps = typeof app
