import { calls, isPhone, page, screenData } from '#page'
import { paperFields, places } from '../../scripts/app/assisted/places'
import type { NameOps } from '../../scripts/app/assisted/UIUX_Assisted_NameChangeRequest'
import { TextField } from '../fragments'
import { words } from '../fragments/words'
import { Attachments, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { withCertificates } from './data'
import { AssistedPage, hintOnPapers, OnRecord, Proof } from './parts'
import { texts } from './texts'

const on = calls<NameOps>()

const own = {
  registered: { en: 'Name on record', hi: 'दर्ज नाम', ka: 'ದಾಖಲಾದ ಹೆಸರು', ta: 'பதிவான பெயர்' },
  name: { en: 'New name', hi: 'नया नाम', ka: 'ಹೊಸ ಹೆಸರು', ta: 'புதிய பெயர்' },
  hint: {
    en: 'As on your ID proof, in English letters, without full stops or special characters.',
    hi: 'जैसा आपके पहचान के प्रमाण पर है, अंग्रेज़ी अक्षरों में, बिना बिंदु या विशेष चिह्न के।',
    ka: 'ನಿಮ್ಮ ಗುರುತಿನ ಪುರಾವೆಯಲ್ಲಿರುವಂತೆ, ಇಂಗ್ಲಿಷ್ ಅಕ್ಷರಗಳಲ್ಲಿ, ಚುಕ್ಕಿ ಅಥವಾ ವಿಶೇಷ ಚಿಹ್ನೆಗಳಿಲ್ಲದೆ.',
    ta: 'உங்கள் அடையாளச் சான்றில் உள்ளபடி, ஆங்கில எழுத்துகளில், புள்ளியோ சிறப்புக் குறிகளோ இல்லாமல்.',
  },
  about: {
    en: 'We need proof of identity and the document that shows the change, such as a marriage certificate or a gazette notification.',
    hi: 'हमें पहचान का प्रमाण और बदलाव दिखाने वाला दस्तावेज़ चाहिए, जैसे विवाह प्रमाणपत्र या राजपत्र अधिसूचना।',
    ka: 'ಗುರುತಿನ ಪುರಾವೆ ಮತ್ತು ಬದಲಾವಣೆ ತೋರಿಸುವ ದಾಖಲೆ ಬೇಕು, ಉದಾಹರಣೆಗೆ ವಿವಾಹ ಪ್ರಮಾಣಪತ್ರ ಅಥವಾ ಗೆಜೆಟ್ ಅಧಿಸೂಚನೆ.',
    ta: 'அடையாளச் சான்றும், திருமணச் சான்றிதழ் அல்லது அரசிதழ் அறிவிப்பு போன்ற மாற்றத்தைக் காட்டும் ஆவணமும் தேவை.',
  },
}

export default page({
  screen: 'UIUX_Assisted_NameChangeRequest',
  title: serviceNames.changeName,
  layouts: ['IB', 'MB'],
  definition: screenData(withCertificates),

  view: () => (
    <AssistedPage
      title={serviceNames.changeName}
      places={places.name}
      terms={{
        open: on((app) => app.termspopName()),
        agree: on((app) => app.termsOKName()),
        decline: on((app) => app.termsCancelName()),
      }}
      proceed={on((app) => app.submitconfirmation())}
      leave={on((app) => app.exit())}
      about={[own.about]}
      facts={{ name: own.name }}
      callsOnPhone
    >
      <OnRecord facts={{ gucic: words.customerId, gname: own.registered }} />
      <TextField
        id="newName"
        label={own.name}
        hint={own.hint}
        maxlength={35}
        autocomplete="off"
        data-on-input={on((app, self) => app.validname(self))}
      />
      <Proof small />
      <Picker
        id={paperFields.certificate.picker}
        label={texts.certificate}
        container="certificateList"
        text="AssistedCertificate__certificate"
        short
        missing={texts.chooseType}
        open={on((app) => app.populateCertificateList())}
        choose={on((app, self) => app.onClickCertificateList(self))}
        retry={on((app) => app.fileType())}
      />
      <Attachments
        id={paperFields.certificate.input}
        label={texts.copies}
        hint={hintOnPapers(true)}
        container="docaddedList1"
        node="AddedDocListnew"
        pick={on((app, self) => app.multiFileUpload1(self))}
        camera={on((app) => app.scanPhotocertificate())}
        gallery={on((app) => app.uploadPhotocertificate())}
        remove={
          isPhone()
            ? on((app, self) => app.deleteDocImgDataOtherDocMB(self))
            : on((app, self) => app.deleteDocImgData1(self))
        }
      />
    </AssistedPage>
  ),
})
