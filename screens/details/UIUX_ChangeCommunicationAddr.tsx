import { calls, page, type Piece } from '#page'
import type { ChangeAddressOps } from '../../scripts/app/details/UIUX_ChangeCommunicationAddr'
import { Button, RadioGroup, Summary, TextField } from '../fragments'
import { words } from '../fragments/words'
import { Terms } from '../shared/controls'
import { AddressFields, newAddress } from '../shared/details/address'
import { serviceNames } from '../shared/menus/service-names'
import { RequestPage } from '../shared/requests/parts'
import { texts as common } from '../shared/requests/texts'
import { ProofRoute } from '../shared/details/proof-route'

const on = calls<ChangeAddressOps>()

const own = {
  kind: { en: 'What do you have at hand?', hi: 'आपके पास क्या है?', ka: 'ನಿಮ್ಮ ಬಳಿ ಯಾವುದು ಇದೆ?', ta: 'உங்களிடம் எது உள்ளது?' },
  number: { en: 'Aadhaar number', hi: 'आधार संख्या', ka: 'ಆಧಾರ್ ಸಂಖ್ಯೆ', ta: 'ஆதார் எண்' },
  virtualId: { en: 'Virtual ID', hi: 'वर्चुअल आईडी', ka: 'ವರ್ಚುವಲ್ ಐಡಿ', ta: 'மெய்நிகர் ஐடி' },
  sendOtp: { en: 'Send the OTP', hi: 'OTP भेजें', ka: 'OTP ಕಳುಹಿಸಿ', ta: 'OTP அனுப்பு' },
  otpHint: {
    en: 'It was sent to the mobile number of your Aadhaar record.',
    hi: 'यह आपके आधार में दर्ज मोबाइल नंबर पर भेजा गया है।',
    ka: 'ನಿಮ್ಮ ಆಧಾರ್‌ನಲ್ಲಿರುವ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಗೆ ಇದನ್ನು ಕಳುಹಿಸಲಾಗಿದೆ.',
    ta: 'உங்கள் ஆதாரில் பதிவான மொபைல் எண்ணுக்கு இது அனுப்பப்பட்டது.',
  },
  present: { en: 'Letters go to', hi: 'अभी पत्र यहाँ जाते हैं', ka: 'ಈಗಿನ ಅಂಚೆ ವಿಳಾಸ', ta: 'தற்போதைய அஞ்சல் முகவரி' },
  onAadhaar: { en: 'On your Aadhaar', hi: 'आपके आधार में', ka: 'ನಿಮ್ಮ ಆಧಾರ್‌ನಲ್ಲಿ', ta: 'உங்கள் ஆதாரில்' },
  source: {
    en: 'Where shall letters go from now on?',
    hi: 'अब से पत्र कहाँ भेजें?',
    ka: 'ಇನ್ನು ಮುಂದೆ ಪತ್ರಗಳನ್ನು ಎಲ್ಲಿಗೆ ಕಳುಹಿಸಬೇಕು?',
    ta: 'இனி கடிதங்களை எங்கு அனுப்ப வேண்டும்?',
  },
  same: { en: 'To the Aadhaar address', hi: 'आधार के पते पर', ka: 'ಆಧಾರ್ ವಿಳಾಸಕ್ಕೆ', ta: 'ஆதார் முகவரிக்கு' },
  other: { en: 'To another address', hi: 'किसी और पते पर', ka: 'ಬೇರೆ ವಿಳಾಸಕ್ಕೆ', ta: 'வேறு முகவரிக்கு' },
  permanent: {
    en: 'New permanent address',
    hi: 'नया स्थायी पता',
    ka: 'ಹೊಸ ಖಾಯಂ ವಿಳಾಸ',
    ta: 'புதிய நிரந்தர முகவரி',
  },
  about: {
    en: 'By entering the Aadhaar OTP you allow us to get your address from the Aadhaar service. You can then use that address for your letters, or type another.',
    hi: 'OTP देकर आप हमें आधार सेवा से अपना पता लेने की अनुमति देते हैं। फिर आप पत्रों के लिए वही पता चुन सकते हैं या दूसरा लिख सकते हैं।',
    ka: 'ಆಧಾರ್ OTP ನಮೂದಿಸುವ ಮೂಲಕ ಆಧಾರ್ ಸೇವೆಯಿಂದ ನಿಮ್ಮ ವಿಳಾಸ ಪಡೆಯಲು ನಮಗೆ ಅನುಮತಿಸುತ್ತೀರಿ. ನಂತರ ಪತ್ರಗಳಿಗೆ ಅದನ್ನೇ ಬಳಸಬಹುದು ಅಥವಾ ಬೇರೆ ವಿಳಾಸ ಬರೆಯಬಹುದು.',
    ta: 'OTP அளிப்பதன் மூலம் ஆதார் சேவையிலிருந்து உங்கள் முகவரியைப் பெற அனுமதிக்கிறீர்கள். பிறகு கடிதங்களுக்கு அதையே தேர்வுசெய்யலாம் அல்லது வேறொன்றை உள்ளிடலாம்.',
  },
  done: {
    en: 'Letters go to the old address until the bank has completed it.',
    hi: 'बैंक के इसे पूरा करने तक पत्र पुराने पते पर जाएँगे।',
    ka: 'ಬ್ಯಾಂಕ್ ಇದನ್ನು ಪೂರ್ಣಗೊಳಿಸುವವರೆಗೆ ಪತ್ರಗಳು ಹಳೆಯ ವಿಳಾಸಕ್ಕೆ ಹೋಗುತ್ತವೆ.',
    ta: 'வங்கி இதை முடிக்கும்வரை கடிதங்கள் பழைய முகவரிக்குச் செல்லும்.',
  },
}

const digits = { inputmode: 'numeric', autocomplete: 'off' } as const
const either = (...both: (typeof own.same)[]): { value: string; text: typeof own.same }[] =>
  both.map((text, at) => ({ value: String(at), text }))

const proof = (): Piece => (
  <div id="aadhaarProof" class="fields">
    <Summary facts={[{ name: words.customerId, value: <span id="CCA_custno" class="figures" /> }]} />
    <ProofRoute proof="aadhaar" chosen={on((app) => app.addressOption())} />
    <RadioGroup
      id="identityKind"
      label={own.kind}
      tiles
      value="0"
      options={either(own.number, own.virtualId)}
      data-on-change={on((app, self) => app.aadharVirtual(self))}
    />
    <TextField
      id="AadharID"
      label={own.number}
      maxlength={12}
      {...digits}
      data-on-input={on((app, self) => app.formatAadharNumeric(self))}
    />
    <TextField
      id="VirID"
      label={own.virtualId}
      hidden
      maxlength={16}
      {...digits}
      data-on-input={on((app, self) => app.virtualIdTyped(self))}
    />
    <div id="aadhaarSendRow" class="inline-buttons">
      <Button label={own.sendOtp} enter="fields" data-on-click={on((app) => app.generateAadharOtp())} />
    </div>
    <div id="aadhaarOtpRow" class="fields dispnone">
      <TextField
        id="AadharVirID"
        label={words.otp}
        hint={own.otpHint}
        maxlength={6}
        {...digits}
        autocomplete="one-time-code"
        data-on-input={on((app, self) => app.numericotp(self))}
      />
      <div class="inline-buttons">
        <Button label={words.confirm} enter="fields" data-on-click={on((app) => app.verifyOtp())} />
        <Button label={words.resend} look="secondary" data-on-click={on((app) => app.regenerateAadhaarOTP())} />
      </div>
    </div>
  </div>
)

const twoLines = (id: string): Piece => (
  <>
    <span id={`${id}1`} />
    <br />
    <span id={`${id}2`} />
  </>
)

const answers = {
  open: on((app) => app.termspopComAddr()),
  agree: on((app) => app.termsOKComAddr()),
  decline: on((app) => app.termsCancelComAddr()),
}

const choice = (): Piece => (
  <div id="addressChoice" class="fields dispnone">
    <Summary
      facts={[
        { name: own.present, value: twoLines('commaddcus') },
        { name: own.onAadhaar, value: twoLines('AadharAddr') },
      ]}
    />
    <RadioGroup
      id="addressSource"
      label={own.source}
      value="0"
      options={either(own.same, own.other)}
      data-on-change={on((app, self) => app.comSamAsAadhar(self))}
    />
    <Terms id="agreesstoermsyes" panel="termscond" textId="TERMS" {...answers} />
    <div id="typedAddress" class="fields dispnone">
      <AddressFields pincode="usrSelPincd" />
      <Terms id="agreesstoermsno" panel="termscondtyped" textId="TERMSTYPED" {...answers} />
    </div>
  </div>
)

export default page({
  screen: 'UIUX_ChangeCommunicationAddr',
  title: serviceNames.changeAddress,
  layouts: ['IB', 'MB'],
  view: () => (
    <RequestPage
      title={serviceNames.changeAddress}
      about={[own.about]}
      proceed={on((app) => app.SubmitSRAddrCh())}
      proceedLabel={common.send}
      leave={on((app) => app.closeForm15G15HSubmission())}
      facts={{ letters: newAddress, permanent: own.permanent }}
      last={false}
      done={{ note: own.done }}
    >
      {proof()}
      {choice()}
    </RequestPage>
  ),
})
