import { calls, page, screenData } from '#page'
import { balancePlaces, withoutFileStep } from '../../scripts/app/requests/places'
import type { BalanceOps } from '../../scripts/app/requests/UIUX_BalanceConfirmationCertificate'
import { Receipt, Step, Summary } from '../fragments'
import { words } from '../fragments/words'
import { accountData } from '../shared/requests/data'
import { AccountField, DoneBar, RequestPage } from '../shared/requests/parts'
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
  withoutFile: {
    en: 'Your request is open, but the certificate could not be made',
    hi: 'आपका अनुरोध दर्ज है, पर प्रमाणपत्र नहीं बन सका',
    ka: 'ನಿಮ್ಮ ವಿನಂತಿ ದಾಖಲಾಗಿದೆ, ಆದರೆ ಪ್ರಮಾಣಪತ್ರ ತಯಾರಿಸಲಾಗಲಿಲ್ಲ',
    ta: 'உங்கள் கோரிக்கை பதிவானது, ஆனால் சான்றிதழைத் தயாரிக்க முடியவில்லை',
  },
  askBranch: {
    en: 'You need not ask again: give your branch the reference number to get the certificate.',
    hi: 'दोबारा अनुरोध न करें: प्रमाणपत्र पाने के लिए अपनी शाखा को संदर्भ संख्या बताएँ।',
    ka: 'ಮತ್ತೆ ವಿನಂತಿಸಬೇಕಿಲ್ಲ: ಪ್ರಮಾಣಪತ್ರ ಪಡೆಯಲು ನಿಮ್ಮ ಶಾಖೆಗೆ ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ ತಿಳಿಸಿ.',
    ta: 'மீண்டும் கோர வேண்டாம்: சான்றிதழைப் பெற உங்கள் கிளையில் குறிப்பு எண்ணைத் தெரிவிக்கவும்.',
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
      steps={
        <Step id={withoutFileStep} hidden>
          <Receipt
            outcome="warning"
            title={texts.withoutFile}
            note={texts.askBranch}
            reference={<span data-fact="reference" class="figures" />}
          />
          <DoneBar leave={on((app) => app.cancelBCC())} />
        </Step>
      }
    >
      <AccountField id="BCC_AccountNo" />
      <Summary facts={[{ name: texts.day, value: <span id="BalCerDate" class="figures" /> }]} />
    </RequestPage>
  ),
})
