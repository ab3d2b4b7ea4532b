import { calls, onPage, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { ClosureOps } from '../../scripts/app/assisted/UIUX_AccountClosureRequest'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { IfscSearchPanel } from '../shared/payees/ifsc'
import { AccountField } from '../shared/requests/parts'
import { Conditions, PayoutFields } from './closure-parts'
import { forClosure } from './data'
import { AssistedPage, Proof, Reason } from './parts'
import { texts } from './texts'

const on = calls<ClosureOps>()

const own = {
  reason: {
    en: 'Why do you want to close it?',
    hi: 'खाता बंद करने का कारण',
    ka: 'ಖಾತೆ ಮುಚ್ಚಲು ಕಾರಣ',
    ta: 'கணக்கை மூடுவதற்கான காரணம்',
  },
  about: {
    en: 'A closed account cannot be opened again. Its cards and cheques stop working.',
    hi: 'बंद खाता दोबारा नहीं खोला जा सकता। उसके कार्ड और चेक काम करना बंद कर देते हैं।',
    ka: 'ಮುಚ್ಚಿದ ಖಾತೆಯನ್ನು ಮತ್ತೆ ತೆರೆಯಲಾಗದು. ಅದರ ಕಾರ್ಡ್‌ಗಳು ಮತ್ತು ಚೆಕ್‌ಗಳು ಕೆಲಸ ಮಾಡುವುದಿಲ್ಲ.',
    ta: 'மூடிய கணக்கை மீண்டும் திறக்க இயலாது. அதன் கார்டுகளும் காசோலைகளும் செயல்படாது.',
  },
}

export default page({
  screen: 'UIUX_AccountClosureRequest',
  title: serviceNames.closeAccount,
  layouts: ['IB', 'MB'],
  definition: screenData(forClosure),

  view: () => (
    <AssistedPage
      title={serviceNames.closeAccount}
      places={places.closure}
      terms={{
        open: on((app) => app.termspopAccClose()),
        agree: on((app) => app.termsOKAccClose()),
        decline: on((app) => app.termsCancelAccClose()),
      }}
      pressed={onPage((window, _self, event) => window.FocusDetected(event))}
      proceed={on((app) => app.SubmitSRAccClose())}
      leave={on((app) => app.closeDemandDraft())}
      leaveAs={words.back}
      about={[own.about]}
      facts={{ account: words.account, payout: texts.payout }}
      last={false}
    >
      <AccountField id="AccountNo" />
      <Proof />
      <PayoutFields />
      <Reason label={own.reason} typed={on((app, self) => app.isValidClosure(self))} />
      <Conditions />
      <IfscSearchPanel />
    </AssistedPage>
  ),
})
