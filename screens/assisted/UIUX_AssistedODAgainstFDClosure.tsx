import { calls, page, screenData } from '#page'
import { places } from '../../scripts/app/assisted/places'
import type { OverdraftClosureOps } from '../../scripts/app/assisted/UIUX_AssistedODAgainstFDClosure'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { AccountField } from '../shared/requests/parts'
import { accountRows, withAccounts } from './data'
import { AssistedPage, Proof } from './parts'
import { texts } from './texts'

const on = calls<OverdraftClosureOps>()

const own = {
  about: {
    en: 'Choose the deposit that secures the overdraft. The deposit is released once everything is repaid.',
    hi: 'वह जमा खाता चुनें जिस पर ओवरड्राफ़्ट लिया गया है। पूरा बकाया चुकाने पर वह फिर मुक्त हो जाएगा।',
    ka: 'ಓವರ್‌ಡ್ರಾಫ್ಟ್‌ಗೆ ಭದ್ರತೆಯಾದ ಠೇವಣಿಯನ್ನು ಆಯ್ಕೆಮಾಡಿ. ಎಲ್ಲ ಬಾಕಿ ತೀರಿಸಿದ ನಂತರ ಠೇವಣಿ ಬಿಡುಗಡೆಯಾಗುತ್ತದೆ.',
    ta: 'ஓவர்டிராஃப்ட்டுக்கு ஈடாக உள்ள வைப்பைத் தேர்ந்தெடுக்கவும். நிலுவை முழுவதும் செலுத்தியதும் அது விடுவிக்கப்படும்.',
  },
}

export default page({
  screen: 'UIUX_AssistedODAgainstFDClosure',
  title: serviceNames.closeOverdraft,
  layouts: ['IB', 'MB'],
  definition: screenData(withAccounts),

  view: () => (
    <AssistedPage
      title={serviceNames.closeOverdraft}
      places={places.unsigned}
      terms={{
        open: on((app) => app.termspopODAgainstFDC()),
        agree: on((app) => app.termsOKODAgainstFDC()),
        decline: on((app) => app.termsCancelODAgainstFDC()),
      }}
      proceed={on((app) => app.uploadDocument())}
      leave={on((app) => app.exit())}
      leaveAs={words.back}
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
