import { calls, page, screenData } from '#page'
import type { UnblockOps } from '../../scripts/app/requests/UIUX_UnblockAccount'
import { words } from '../fragments/words'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<UnblockOps>()

const texts = {
  about: {
    en: 'This unblocks an account that you blocked yourself. The bank checks your request first; until then no money can leave the account.',
    hi: 'इससे वह खाता अनब्लॉक होता है जिसे आपने खुद ब्लॉक किया था। बैंक पहले आपका अनुरोध जाँचता है; तब तक खाते से पैसा नहीं निकल सकता।',
    ka: 'ನೀವೇ ಬ್ಲಾಕ್ ಮಾಡಿದ ಖಾತೆಯನ್ನು ಇದು ಅನ್‌ಬ್ಲಾಕ್ ಮಾಡುತ್ತದೆ. ಬ್ಯಾಂಕ್ ಮೊದಲು ನಿಮ್ಮ ವಿನಂತಿಯನ್ನು ಪರಿಶೀಲಿಸುತ್ತದೆ; ಅಲ್ಲಿಯವರೆಗೆ ಖಾತೆಯಿಂದ ಹಣ ಹೋಗುವುದಿಲ್ಲ.',
    ta: 'நீங்களே விதித்த முடக்கத்தை இது நீக்கும். வங்கி முதலில் உங்கள் கோரிக்கையைப் பரிசீலிக்கும்; அதுவரை கணக்கிலிருந்து பணம் செல்லாது.',
  },
  done: {
    en: 'The account stays blocked until the bank has completed it.',
    hi: 'बैंक के इसे पूरा करने तक खाता ब्लॉक रहेगा।',
    ka: 'ಬ್ಯಾಂಕ್ ಇದನ್ನು ಪೂರ್ಣಗೊಳಿಸುವವರೆಗೆ ಖಾತೆ ಬ್ಲಾಕ್ ಆಗಿರುತ್ತದೆ.',
    ta: 'வங்கி இதை முடிக்கும்வரை கணக்கு முடக்கத்தில் இருக்கும்.',
  },
}

export default page({
  screen: 'UIUX_UnblockAccount',
  title: serviceNames.unblockAccount,
  layouts: ['IB', 'MB'],
  definition: screenData(accountData),
  view: () => (
    <RequestPage
      title={serviceNames.unblockAccount}
      about={[texts.about]}
      terms={{
        open: on((app) => app.termspopUnblock()),
        agree: on((app) => app.termsOKUnblock()),
        decline: on((app) => app.termsCancelUnblock()),
      }}
      proceed={on((app) => app.proceedforOTP())}
      leave={on((app) => app.UnblockAccCancel())}
      facts={{ account: words.account }}
      done={{ note: texts.done }}
    >
      <AccountField id="UnblockAccno" />
    </RequestPage>
  ),
})
