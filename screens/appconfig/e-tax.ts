/*
 * Supplies the wording for verifying an income tax return through the bank: a label, the consent
 * and the notice shown on leaving for the tax portal.
 */
import { feature } from '#page'
import { serviceNames } from '../shared/menus/service-names'
import { termsFiles } from '../shared/requests/terms'

/**
 * The label reuses the shared service name, so renaming the service there changes it here too. The
 * consent lists exactly what is passed on, namely PAN, account number and IFSC; passing anything
 * more would go beyond what the customer agreed to.
 */
export default feature({
  literals: { LIT_UIUX_ETaxServices: serviceNames.eVerification },
  datafiles: termsFiles('TaxDetails', {
    en: 'You allow the bank to pass your PAN, your account number and its IFSC to the Income Tax Department, for the verification of your return.',
    hi: 'आप बैंक को अपने रिटर्न के सत्यापन के लिए अपना PAN, खाता संख्या और उसका IFSC आयकर विभाग को देने की अनुमति देते हैं।',
    ka: 'ನಿಮ್ಮ ರಿಟರ್ನ್ ಪರಿಶೀಲನೆಗಾಗಿ ನಿಮ್ಮ PAN, ಖಾತೆ ಸಂಖ್ಯೆ ಮತ್ತು ಅದರ IFSC ಅನ್ನು ಆದಾಯ ತೆರಿಗೆ ಇಲಾಖೆಗೆ ನೀಡಲು ಬ್ಯಾಂಕ್‌ಗೆ ಅನುಮತಿಸುತ್ತೀರಿ.',
    ta: 'உங்கள் வரித் தாக்கலைச் சரிபார்க்க, உங்கள் PAN, கணக்கு எண், அதன் IFSC ஆகியவற்றை வருமான வரித் துறைக்கு வழங்க வங்கியை அனுமதிக்கிறீர்கள்.',
  }),
  messages: {
    POPMSG_ID_331: {
      type: 'I',
      en: 'You are leaving halvern for the e-filing portal of the Income Tax Department. Do you want to continue?',
      hi: 'आप halvern से आयकर विभाग के ई-फ़ाइलिंग पोर्टल पर जा रहे हैं। क्या आप आगे बढ़ना चाहते हैं?',
      ka: 'ನೀವು halvern ನಿಂದ ಆದಾಯ ತೆರಿಗೆ ಇಲಾಖೆಯ ಇ-ಫೈಲಿಂಗ್ ಪೋರ್ಟಲ್‌ಗೆ ಹೋಗುತ್ತಿದ್ದೀರಿ. ಮುಂದುವರಿಯಬೇಕೇ?',
      ta: 'halvern-இலிருந்து வருமான வரித் துறையின் மின்-தாக்கல் தளத்துக்குச் செல்கிறீர்கள். தொடர வேண்டுமா?',
    },
  },
})
