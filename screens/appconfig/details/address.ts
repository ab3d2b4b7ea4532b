/*
 * Supplies the terms and messages for changing the address to which the bank sends letters, with
 * the Aadhaar record as proof. The messages follow the customer from the number and OTP, through
 * the choice between the Aadhaar address and a typed one, to the final question before the request
 * is made. The code holds wording and no checks: termsFiles turns the single paragraph of terms
 * into data files, and feature receives these together with the messages. The lengths of 12, 16
 * and 6 digits are written out in each translation, so a change to one of them means editing four
 * texts.
 */
import { feature } from '#page'
import { termsFiles } from '../../shared/requests/terms'

/**
 * Two addresses are in play, and the texts must keep them apart: the one for letters and the
 * permanent one, which comes from the Aadhaar record. SEND_TO_ADDRESS has two <#> marks without
 * numbers; in all four languages the first stands for the letters and the second for the permanent
 * address, so a translation must not swap them. AADHAAR_ADDRESS_UNFIT covers an Aadhaar address
 * that cannot be copied whole: the customer types one for letters, and just the part shown is
 * recorded as permanent. MSG_otpntvld is about the length of the OTP, MSG_AADHAR_INVALID_OTP about
 * a wrong one. The two messages that end in a question have type 'C'.
 */
export default feature({
  datafiles: termsFiles('ChangeCommunicationAddrTC', {
    en: 'The bank keeps your Aadhaar record as the proof of this request. Once it is completed, letters, cards and cheque books go to the new address.',
    hi: 'बैंक आपका आधार रिकॉर्ड इस अनुरोध के प्रमाण के रूप में रखता है। इसके पूरा होने पर पत्र, कार्ड और चेक बुक नए पते पर जाएँगे।',
    ka: 'ಈ ವಿನಂತಿಯ ಪುರಾವೆಯಾಗಿ ಬ್ಯಾಂಕ್ ನಿಮ್ಮ ಆಧಾರ್ ದಾಖಲೆಯನ್ನು ಇಡುತ್ತದೆ. ಪೂರ್ಣಗೊಂಡ ನಂತರ ಪತ್ರಗಳು, ಕಾರ್ಡ್‌ಗಳು ಮತ್ತು ಚೆಕ್ ಪುಸ್ತಕಗಳು ಹೊಸ ವಿಳಾಸಕ್ಕೆ ಹೋಗುತ್ತವೆ.',
    ta: 'இந்தக் கோரிக்கையின் சான்றாக வங்கி உங்கள் ஆதார் பதிவை வைத்திருக்கும். முடிந்ததும் கடிதங்கள், கார்டுகள், காசோலைப் புத்தகங்கள் புதிய முகவரிக்குச் செல்லும்.',
  }),
  messages: {
    MSG_aadhntvald: {
      type: 'E',
      en: 'This Aadhaar number is not valid. Check its 12 digits.',
      hi: 'यह आधार संख्या सही नहीं है। कृपया इसके 12 अंक जाँचें।',
      ka: 'ಇದು ಸರಿಯಾದ ಆಧಾರ್ ಸಂಖ್ಯೆಯಲ್ಲ. ಅದರ 12 ಅಂಕಿಗಳನ್ನು ಪರಿಶೀಲಿಸಿ.',
      ta: 'இது சரியான ஆதார் எண் அல்ல. அதன் 12 இலக்கங்களைச் சரிபார்க்கவும்.',
    },
    MSG_virntvald: {
      type: 'E',
      en: 'This virtual ID is not valid. Check its 16 digits.',
      hi: 'यह वर्चुअल आईडी सही नहीं है। कृपया इसके 16 अंक जाँचें।',
      ka: 'ಇದು ಸರಿಯಾದ ವರ್ಚುವಲ್ ಐಡಿಯಲ್ಲ. ಅದರ 16 ಅಂಕಿಗಳನ್ನು ಪರಿಶೀಲಿಸಿ.',
      ta: 'இது சரியான மெய்நிகர் ஐடி அல்ல. அதன் 16 இலக்கங்களைச் சரிபார்க்கவும்.',
    },
    MSG_otpntvld: {
      type: 'E',
      en: 'The OTP has 6 digits.',
      hi: 'OTP 6 अंकों का होता है।',
      ka: 'OTP ಯಲ್ಲಿ 6 ಅಂಕಿಗಳಿರುತ್ತವೆ.',
      ta: 'OTP 6 இலக்கங்கள் கொண்டது.',
    },
    MSG_AADHAR_INVALID_OTP: {
      type: 'E',
      en: 'That is not the OTP that the Aadhaar service has sent. Please try again.',
      hi: 'यह आधार सेवा का भेजा OTP नहीं है। कृपया फिर से प्रयास करें।',
      ka: 'ಇದು ಆಧಾರ್ ಸೇವೆ ಕಳುಹಿಸಿದ OTP ಅಲ್ಲ. ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இது ஆதார் சேவை அனுப்பிய OTP அல்ல. மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_292: {
      type: 'E',
      en: 'The service is not answering right now. Please try again later.',
      hi: 'सेवा अभी जवाब नहीं दे रही है। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಸೇವೆ ಈಗ ಉತ್ತರಿಸುತ್ತಿಲ್ಲ. ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'சேவை இப்போது பதிலளிக்கவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    MSG_ConfCommAddr: {
      type: 'I',
      en: 'Your letters will go to the address of your Aadhaar record.',
      hi: 'आपके पत्र आधार में दर्ज पते पर भेजे जाएँगे।',
      ka: 'ನಿಮ್ಮ ಪತ್ರಗಳು ಆಧಾರ್‌ನಲ್ಲಿರುವ ವಿಳಾಸಕ್ಕೆ ಹೋಗುತ್ತವೆ.',
      ta: 'உங்கள் கடிதங்கள் ஆதாரில் உள்ள முகவரிக்குச் செல்லும்.',
    },
    MSG_PERM_ADDR: {
      type: 'C',
      en: 'Your letters will go to the address that you type next. The address on your Aadhaar will be recorded as your permanent address. Do you want to continue?',
      hi: 'आपके पत्र उस पते पर जाएँगे जो आप आगे लिखेंगे। आधार में दर्ज पता आपके स्थायी पते के रूप में दर्ज होगा। क्या आप आगे बढ़ना चाहते हैं?',
      ka: 'ನಿಮ್ಮ ಪತ್ರಗಳು ನೀವು ಮುಂದೆ ಬರೆಯುವ ವಿಳಾಸಕ್ಕೆ ಹೋಗುತ್ತವೆ. ಆಧಾರ್‌ನಲ್ಲಿರುವ ವಿಳಾಸ ನಿಮ್ಮ ಖಾಯಂ ವಿಳಾಸವಾಗಿ ದಾಖಲಾಗುತ್ತದೆ. ಮುಂದುವರಿಯಬೇಕೇ?',
      ta: 'நீங்கள் அடுத்து உள்ளிடும் முகவரிக்கு உங்கள் கடிதங்கள் செல்லும். ஆதாரில் உள்ள முகவரி உங்கள் நிரந்தர முகவரியாகப் பதிவாகும். தொடர விரும்புகிறீர்களா?',
    },
    SEND_TO_ADDRESS: {
      type: 'C',
      en: 'Your letters will go to this address: <#>. Your permanent address will be the one on your Aadhaar: <#>. Do you want to make this request?',
      hi: 'आपके पत्र “<#>” पते पर जाएँगे। आपका स्थायी पता “<#>” होगा, जो आधार में दर्ज है। क्या आप यह अनुरोध करना चाहते हैं?',
      ka: 'ನಿಮ್ಮ ಪತ್ರಗಳು ಈ ವಿಳಾಸಕ್ಕೆ ಹೋಗುತ್ತವೆ: <#>. ನಿಮ್ಮ ಖಾಯಂ ವಿಳಾಸ ಆಧಾರ್‌ನಲ್ಲಿರುವ ವಿಳಾಸವಾಗುತ್ತದೆ: <#>. ನೀವು ಈ ವಿನಂತಿಯನ್ನು ಮಾಡಲು ಬಯಸುತ್ತೀರಾ?',
      ta: 'உங்கள் கடிதங்கள் இந்த முகவரிக்குச் செல்லும்: <#>. ஆதாரில் உள்ள முகவரி உங்கள் நிரந்தர முகவரியாகும்: <#>. இந்தக் கோரிக்கையை அனுப்ப விரும்புகிறீர்களா?',
    },
    AADHAAR_ADDRESS_UNFIT: {
      type: 'I',
      en: 'We cannot copy your whole Aadhaar address. Type the address for your letters. The part of the Aadhaar address that is shown will be recorded as your permanent address.',
      hi: 'हम आधार का पता पूरा नहीं ले सकते। कृपया पत्रों के लिए पता लिखें। आधार का जितना पता दिख रहा है, वह स्थायी पते के रूप में दर्ज होगा।',
      ka: 'ನಿಮ್ಮ ಆಧಾರ್ ವಿಳಾಸವನ್ನು ಪೂರ್ತಿಯಾಗಿ ನಕಲಿಸಲು ಆಗುತ್ತಿಲ್ಲ. ಪತ್ರಗಳಿಗಾಗಿ ವಿಳಾಸ ಬರೆಯಿರಿ. ಆಧಾರ್ ವಿಳಾಸದಲ್ಲಿ ಇಲ್ಲಿ ಕಾಣುವ ಭಾಗ ನಿಮ್ಮ ಖಾಯಂ ವಿಳಾಸವಾಗಿ ದಾಖಲಾಗುತ್ತದೆ.',
      ta: 'உங்கள் ஆதார் முகவரியை முழுமையாக எடுக்க முடியவில்லை. கடிதங்களுக்கான முகவரியை உள்ளிடவும். ஆதார் முகவரியில் இங்கே காட்டப்படும் பகுதி உங்கள் நிரந்தர முகவரியாகப் பதிவாகும்.',
    },
  },
})
