import { calls, page, screenData } from '#page'
import { balancePlaces } from '../../scripts/app/requests/places'
import type { BalanceOps } from '../../scripts/app/requests/UIUX_BalanceConfirmationCertificate'
import { Summary } from '../fragments'
import { words } from '../fragments/words'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { serviceNames } from '../shared/menus/service-names'

const on = calls<BalanceOps>()

const texts = {
  day: { en: 'Balance on', hi: 'इस तारीख का शेष', ka: 'ಈ ದಿನದ ಬ್ಯಾಲೆನ್ಸ್', ta: 'இந்த நாளின் இருப்பு' },
  about: {
    en: 'The certificate confirms today’s balance of one savings account. You get it at once, as a PDF.',
    hi: 'प्रमाणपत्र एक बचत खाते के आज के शेष की पुष्टि करता है। यह आपको तुरंत PDF में मिलता है।',
    ka: 'ಒಂದು ಉಳಿತಾಯ ಖಾತೆಯ ಇಂದಿನ ಬ್ಯಾಲೆನ್ಸ್ ಅನ್ನು ಪ್ರಮಾಣಪತ್ರ ದೃಢೀಕರಿಸುತ್ತದೆ. ಇದು ತಕ್ಷಣ PDF ರೂಪದಲ್ಲಿ ಸಿಗುತ್ತದೆ.',
    ta: 'ஒரு சேமிப்புக் கணக்கின் இன்றைய இருப்பைச் சான்றிதழ் உறுதிசெய்கிறது. இது உடனே PDF ஆகக் கிடைக்கும்.',
  },
  get: { en: 'Get the certificate', hi: 'प्रमाणपत्र पाएँ', ka: 'ಪ್ರಮಾಣಪತ್ರ ಪಡೆಯಿರಿ', ta: 'சான்றிதழைப் பெறு' },
  ready: {
    en: 'Your certificate is ready',
    hi: 'आपका प्रमाणपत्र तैयार है',
    ka: 'ನಿಮ್ಮ ಪ್ರಮಾಣಪತ್ರ ಸಿದ್ಧವಾಗಿದೆ',
    ta: 'உங்கள் சான்றிதழ் தயார்',
  },
  done: {
    en: 'You will find it among your downloads.',
    hi: 'यह आपको अपने डाउनलोड में मिलेगा।',
    ka: 'ಇದು ನಿಮ್ಮ ಡೌನ್‌ಲೋಡ್‌ಗಳಲ್ಲಿ ಸಿಗುತ್ತದೆ.',
    ta: 'இது உங்கள் பதிவிறக்கங்களில் இருக்கும்.',
  },
}

export default page({
  screen: 'UIUX_BalanceConfirmationCertificate',
  title: serviceNames.balanceCertificate,
  layouts: ['IB', 'MB'],
  definition: screenData(accountData),
  view: () => (
    <RequestPage
      title={serviceNames.balanceCertificate}
      proceed={on((app) => app.downloadPdfBCC())}
      leave={on((app) => app.cancelBCC())}
      proceedLabel={texts.get}
      places={balancePlaces}
      about={[texts.about]}
      facts={{ account: words.account }}
      last={false}
      done={{ title: texts.ready, note: texts.done }}
    >
      <AccountField id="BCC_AccountNo" />
      <Summary facts={[{ name: texts.day, value: <span id="BalCerDate" class="figures" /> }]} />
    </RequestPage>
  ),
})
