import { calls, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { OverdraftOps } from '../../scripts/app/assisted/UIUX_Assisted_ODagainstFD'
import { serviceNames } from '../shared/menus/service-names'
import { AccountField } from '../shared/requests/parts'
import { accountRows, withAccounts } from './data'
import { OverdraftTerms } from './overdraft-terms'
import { AssistedPage, Proof } from './parts'
import { texts } from './texts'

const on = calls<OverdraftOps>()

const own = {
  about: {
    en: 'You borrow against your deposit without redeeming it, and pay interest only on what you use.',
    hi: 'आप अपनी जमा तोड़े बिना उस पर उधार लेते हैं, और ब्याज केवल इस्तेमाल की गई राशि पर देते हैं।',
    ka: 'ಠೇವಣಿಯನ್ನು ಹಿಂಪಡೆಯದೆ ಅದರ ಮೇಲೆ ಸಾಲ ಪಡೆಯುತ್ತೀರಿ; ಬಳಸಿದ ಮೊತ್ತಕ್ಕೆ ಮಾತ್ರ ಬಡ್ಡಿ.',
    ta: 'வைப்பைத் திரும்பப் பெறாமல் அதன் மீது கடன் பெறுகிறீர்கள்; பயன்படுத்திய தொகைக்கு மட்டுமே வட்டி.',
  },
}

export default page({
  screen: 'UIUX_Assisted_ODagainstFD',
  title: serviceNames.overdraft,
  layouts: ['IB', 'MB'],
  definition: screenData(withAccounts),

  view: () => (
    <AssistedPage
      title={serviceNames.overdraft}
      places={places.unsigned}
      terms={{
        open: on((app) => app.termspopODAgainstFD()),
        agree: on((app) => app.termsOKODAgainstFD()),
        decline: on((app) => app.termsCancelODAgainstFD()),
        children: <OverdraftTerms />,
      }}
      proceed={on((app) => app.uploadDocument())}
      leave={on((app) => app.exit())}
      about={[own.about]}
      facts={{ account: texts.deposit }}
      last={false}
      callKind="ODSignODClose"
    >
      <AccountField id="BCC_AccountNo" {...accountRows} label={texts.deposit} missing={texts.chooseDeposit} />
      <Proof />
    </AssistedPage>
  ),
})
