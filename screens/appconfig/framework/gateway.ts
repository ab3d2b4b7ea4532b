/*
 * Gives the texts for two failures of the app itself, in English, Hindi, Kannada and Tamil. One
 * asks whether to report a fault to the bank, the other says that a request was not sent.
 */
import { feature } from '#page'

/**
 * The report text has to stay a question in each language, because the customer's answer decides
 * whether anything is sent. The other text leaves nothing to decide: it only tells the customer to
 * close the app and open it again.
 */
export default feature({
  messages: {
    'MRV-CNT-198': {
      type: 'C',
      en: 'Something went wrong in the app. Do you want to send the bank a report, so that it can be put right?',
      hi: 'ऐप में कोई गड़बड़ी हुई है। क्या इसे ठीक करने के लिए बैंक को रिपोर्ट भेजें?',
      ka: 'ಆ್ಯಪ್‌ನಲ್ಲಿ ಏನೋ ತಪ್ಪಾಗಿದೆ. ಅದನ್ನು ಸರಿಪಡಿಸಲು ಬ್ಯಾಂಕ್‌ಗೆ ವರದಿ ಕಳುಹಿಸಬೇಕೇ?',
      ta: 'செயலியில் ஏதோ தவறு ஏற்பட்டது. அதைச் சரிசெய்ய வங்கிக்குத் தகவல் அனுப்பலாமா?',
    },
    'MRV-CNT-230': {
      type: 'E',
      en: 'The app could not send this request safely. Please close the app and open it again.',
      hi: 'ऐप यह अनुरोध सुरक्षित रूप से नहीं भेज सका। कृपया ऐप बंद करके फिर से खोलें।',
      ka: 'ಈ ವಿನಂತಿಯನ್ನು ಸುರಕ್ಷಿತವಾಗಿ ಕಳುಹಿಸಲು ಆ್ಯಪ್‌ಗೆ ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಆ್ಯಪ್ ಮುಚ್ಚಿ ಮತ್ತೆ ತೆರೆಯಿರಿ.',
      ta: 'இந்தக் கோரிக்கையைச் செயலியால் பாதுகாப்பாக அனுப்ப முடியவில்லை. செயலியை மூடி மீண்டும் திறக்கவும்.',
    },
  },
})
