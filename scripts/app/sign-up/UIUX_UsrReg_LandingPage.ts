import { releaseBusy, setShown } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'

const { util } = morvane
const backToHome = (): void => util.launchScreen('UIUX_LOGIN')

const app = screenOps(
  {
    load_UIUX_UsrReg_LandingPage: (): void => setShown('gridSimBindingNote_main_div', isAndroid),
    UIUX_UsrReg_LandingPage_Shown: releaseBusy,
    /** "1" is the sign-up by details, anything else the one by card. */
    launchUserRegScreen: (choice: string): void => {
      NreNroAccountDetails = {}
      NreNroFdRdDetails = {}
      util.launchScreen(choice === '1' ? 'UIUX_RegByUserDtls' : 'UIUX_RegByDebitCardDtls')
    },
    FAQScreenusrland: (): void => {
      faqfromusrlandpage = true
      util.launchScreen('UIUX_FAQ')
    },
    backToHome,
  },
  { window: { backPressed: backKey(backToHome) } },
)
export type SignUpLandingOps = typeof app
