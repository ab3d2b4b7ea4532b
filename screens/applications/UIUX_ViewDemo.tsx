import { calls, page } from '#page'
import type { ViewDemoOps } from '../../scripts/app/applications/UIUX_ViewDemo'
import { Button, ButtonBar, Card, PageBody, Row, Rows, TitleBar } from '../fragments'
import { texts } from '../shared/credentials/texts'

const back = calls<ViewDemoOps>()((app) => app.backclickfunc())
const title = { en: 'How it works', hi: 'यह कैसे काम करता है', ka: 'ಇದು ಹೇಗೆ ಕೆಲಸ ಮಾಡುತ್ತದೆ', ta: 'இது எப்படிச் செயல்படுகிறது' }
const tour = [
  {
    icon: 'person',
    title: { en: 'Sign up once', hi: 'एक बार पंजीकरण करें', ka: 'ಒಮ್ಮೆ ನೋಂದಾಯಿಸಿ', ta: 'ஒருமுறை பதிவுசெய்யுங்கள்' },
    note: {
      en: 'With your customer ID or your debit card, and an OTP. Then four digits sign you in.',
      hi: 'ग्राहक आईडी या डेबिट कार्ड और OTP से। फिर चार अंकों से साइन इन करें।',
      ka: 'ಗ್ರಾಹಕ ಐಡಿ ಅಥವಾ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಮತ್ತು OTP ಬಳಸಿ. ನಂತರ ನಾಲ್ಕು ಅಂಕಿಗಳಿಂದ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'வாடிக்கையாளர் ஐடி அல்லது டெபிட் கார்டு, OTP மூலம். பிறகு நான்கு இலக்கங்களில் உள்நுழையலாம்.',
    },
  },
  {
    icon: 'account',
    title: {
      en: 'See where your money is',
      hi: 'देखें आपका पैसा कहाँ है',
      ka: 'ನಿಮ್ಮ ಹಣ ಎಲ್ಲಿದೆ ನೋಡಿ',
      ta: 'உங்கள் பணம் எங்கே என்று பாருங்கள்',
    },
    note: {
      en: 'Accounts, deposits and loans on one page, with statements to download.',
      hi: 'खाते, जमा और ऋण एक ही पेज पर, डाउनलोड के लिए स्टेटमेंट के साथ।',
      ka: 'ಖಾತೆಗಳು, ಠೇವಣಿಗಳು ಮತ್ತು ಸಾಲಗಳು ಒಂದೇ ಪುಟದಲ್ಲಿ, ಸ್ಟೇಟ್‌ಮೆಂಟ್‌ಗಳೊಂದಿಗೆ.',
      ta: 'கணக்குகள், வைப்புகள், கடன்கள் ஒரே பக்கத்தில்; கணக்கு அறிக்கைகளைப் பதிவிறக்கலாம்.',
    },
  },
  {
    icon: 'transfer',
    title: {
      en: 'Send money and pay bills',
      hi: 'पैसे भेजें और बिल भरें',
      ka: 'ಹಣ ಕಳುಹಿಸಿ, ಬಿಲ್ ಪಾವತಿಸಿ',
      ta: 'பணம் அனுப்புங்கள், பில் செலுத்துங்கள்',
    },
    note: {
      en: 'You see a summary first. Nothing leaves your account until you confirm it.',
      hi: 'पहले आपको सारांश दिखता है। आपकी पुष्टि के बिना खाते से कुछ नहीं जाता।',
      ka: 'ಮೊದಲು ಸಾರಾಂಶ ಕಾಣುತ್ತದೆ. ನೀವು ದೃಢೀಕರಿಸುವವರೆಗೆ ಖಾತೆಯಿಂದ ಏನೂ ಹೋಗುವುದಿಲ್ಲ.',
      ta: 'முதலில் சுருக்கத்தைக் காண்பீர்கள். நீங்கள் உறுதிசெய்யும் வரை கணக்கிலிருந்து எதுவும் செல்லாது.',
    },
  },
  {
    icon: 'card',
    title: {
      en: 'Keep your card safe',
      hi: 'अपना कार्ड सुरक्षित रखें',
      ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್ ಸುರಕ್ಷಿತವಾಗಿಡಿ',
      ta: 'கார்டைப் பாதுகாப்பாக வைத்திருங்கள்',
    },
    note: {
      en: 'Lock it, set its limits or change its PIN at any time.',
      hi: 'दिन हो या रात, इसे लॉक करें, सीमा तय करें या PIN बदलें।',
      ka: 'ಹಗಲು ರಾತ್ರಿ ಯಾವಾಗಲಾದರೂ ಲಾಕ್ ಮಾಡಿ, ಮಿತಿ ಹೊಂದಿಸಿ ಅಥವಾ PIN ಬದಲಿಸಿ.',
      ta: 'இரவும் பகலும் அதைப் பூட்டலாம், வரம்பை அமைக்கலாம், PIN-ஐ மாற்றலாம்.',
    },
  },
] as const

export default page({
  screen: 'UIUX_ViewDemo',
  title,
  layouts: ['IB', 'MB'],
  view: () => (
    <>
      <TitleBar title={title} back={back} />
      <PageBody narrow>
        <Card>
          <Rows>
            {tour.map((stop) => (
              <Row {...stop} />
            ))}
          </Rows>
        </Card>
        <ButtonBar>
          <Button label={texts.toSignIn} data-on-click={back} />
        </ButtonBar>
      </PageBody>
    </>
  ),
})
