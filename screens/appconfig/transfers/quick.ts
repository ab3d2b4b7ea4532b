/*
 * Supplies the messages for quick transfers in four languages: what is closed, what exceeds a
 * limit or the balance, and whether to schedule an NEFT transfer. POPMSG_ID_8 and POPMSG_ID_400
 * are two halves of one sentence: around 25,000 they read "One quick transfer can be up to
 * ₹25,000." The Hindi second half carries the verb and starts with a space that must not be
 * trimmed. POPMSG_ID_277 ends in a colon and a space because a list follows it. The ₹50,000 in
 * POPMSG_ID_175 is fixed text, so a new limit means editing all four languages.
 */
import { feature } from '#page'

/**
 * Writes the closed notice for one way of paying, so that the three codes that use it differ in
 * nothing but the name. `modeClosed('NEFT')` gives "Quick transfers by NEFT are closed at
 * present." and the advice after it. The name goes untranslated into all four languages and opens
 * the sentence in three of them, so it has to be a short label that reads well there. The calls
 * run once, while the module loads. `as const` keeps the type of `type` at 'I'; without it, it
 * would widen to `string`.
 */
const modeClosed = (mode: string) =>
  ({
    type: 'I',
    en: `Quick transfers by ${mode} are closed at present. Choose another transfer type, or try again later.`,
    hi: `${mode} से त्वरित ट्रांसफ़र अभी बंद है। कृपया दूसरा तरीका चुनें या बाद में फिर से प्रयास करें।`,
    ka: `${mode} ಮೂಲಕ ತ್ವರಿತ ವರ್ಗಾವಣೆ ಸದ್ಯಕ್ಕೆ ಲಭ್ಯವಿಲ್ಲ. ವರ್ಗಾವಣೆಯ ಬೇರೆ ಪ್ರಕಾರವನ್ನು ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.`,
    ta: `${mode} மூலம் விரைவுப் பரிமாற்றம் தற்போது இல்லை. வேறு முறையைத் தேர்ந்தெடுக்கவும் அல்லது பிறகு மீண்டும் முயற்சிக்கவும்.`,
  }) as const

/** What customers read when they pay somebody who is no payee. */
export default feature({
  messages: {
    // The bank's limit stands between these two.
    POPMSG_ID_8: {
      type: 'I',
      en: 'One quick transfer can be up to ₹',
      hi: 'एक त्वरित ट्रांसफ़र में अधिकतम ₹',
      ka: 'ಒಂದು ತ್ವರಿತ ವರ್ಗಾವಣೆಯ ಗರಿಷ್ಠ ಮೊತ್ತ: ₹',
      ta: 'ஒரு விரைவுப் பரிமாற்றத்தின் அதிகபட்சத் தொகை: ₹',
    },
    POPMSG_ID_400: { type: 'I', en: '.', hi: ' भेजे जा सकते हैं।', ka: '.', ta: '.' },
    POPMSG_ID_276: {
      type: 'I',
      en: 'Quick transfers to other banks are closed at present. You can still send money to your payees.',
      hi: 'दूसरे बैंकों में त्वरित ट्रांसफ़र अभी बंद है। अपने प्राप्तकर्ताओं को आप अब भी पैसे भेज सकते हैं।',
      ka: 'ಬೇರೆ ಬ್ಯಾಂಕುಗಳಿಗೆ ತ್ವರಿತ ವರ್ಗಾವಣೆ ಸದ್ಯಕ್ಕೆ ಲಭ್ಯವಿಲ್ಲ. ನಿಮ್ಮ ಫಲಾನುಭವಿಗಳಿಗೆ ಈಗಲೂ ಹಣ ಕಳುಹಿಸಬಹುದು.',
      ta: 'பிற வங்கிகளுக்கு விரைவுப் பரிமாற்றம் தற்போது இல்லை. உங்கள் பெறுநர்களுக்கு இப்போதும் பணம் அனுப்பலாம்.',
    },
    POPMSG_ID_401: {
      type: 'I',
      en: 'Quick transfers within halvern are closed at present. You can still send money to your payees.',
      hi: 'halvern में त्वरित ट्रांसफ़र अभी बंद है। अपने प्राप्तकर्ताओं को आप अब भी पैसे भेज सकते हैं।',
      ka: 'halvern ಒಳಗೆ ತ್ವರಿತ ವರ್ಗಾವಣೆ ಸದ್ಯಕ್ಕೆ ಲಭ್ಯವಿಲ್ಲ. ನಿಮ್ಮ ಫಲಾನುಭವಿಗಳಿಗೆ ಈಗಲೂ ಹಣ ಕಳುಹಿಸಬಹುದು.',
      ta: 'halvern-க்குள் விரைவுப் பரிமாற்றம் தற்போது இல்லை. உங்கள் பெறுநர்களுக்கு இப்போதும் பணம் அனுப்பலாம்.',
    },
    POPMSG_ID_277: {
      type: 'I',
      en: 'These types of quick transfer are closed at present: ',
      hi: 'त्वरित ट्रांसफ़र के ये तरीके अभी बंद हैं: ',
      ka: 'ತ್ವರಿತ ವರ್ಗಾವಣೆಯ ಈ ಪ್ರಕಾರಗಳು ಸದ್ಯಕ್ಕೆ ಲಭ್ಯವಿಲ್ಲ: ',
      ta: 'விரைவுப் பரிமாற்றத்தின் இந்த முறைகள் தற்போது இல்லை: ',
    },
    POPMSG_ID_278: modeClosed('IMPS MMID'),
    POPMSG_ID_279: modeClosed('IMPS P2A'),
    POPMSG_ID_280: modeClosed('NEFT'),
    POPMSG_ID_175: {
      type: 'E',
      en: 'A quick IMPS transfer can be ₹50,000 at most. For more, please choose NEFT or add the person as a payee.',
      hi: 'त्वरित IMPS ट्रांसफ़र अधिकतम ₹50,000 का हो सकता है। अधिक के लिए NEFT चुनें या उन्हें प्राप्तकर्ता के रूप में जोड़ें।',
      ka: 'ತ್ವರಿತ IMPS ವರ್ಗಾವಣೆ ಗರಿಷ್ಠ ₹50,000 ಆಗಿರಬಹುದು. ಹೆಚ್ಚಿನ ಮೊತ್ತಕ್ಕೆ NEFT ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ಅವರನ್ನು ಫಲಾನುಭವಿಯಾಗಿ ಸೇರಿಸಿ.',
      ta: 'விரைவு IMPS பரிமாற்றம் அதிகபட்சம் ₹50,000 வரையே. அதற்கு மேல் அனுப்ப NEFT-ஐத் தேர்ந்தெடுக்கவும் அல்லது அவரைப் பெறுநராகச் சேர்க்கவும்.',
    },
    POPMSG_ID_92: {
      type: 'E',
      en: 'The amount is more than the available balance of this account.',
      hi: 'राशि इस खाते के उपलब्ध शेष से अधिक है।',
      ka: 'ಮೊತ್ತವು ಈ ಖಾತೆಯ ಲಭ್ಯ ಬ್ಯಾಲೆನ್ಸ್‌ಗಿಂತ ಹೆಚ್ಚಾಗಿದೆ.',
      ta: 'தொகை இந்தக் கணக்கில் கிடைக்கும் இருப்பைவிட அதிகம்.',
    },
    POPMSG_ID_193: {
      type: 'I',
      en: 'An NRE account can receive money only from an NRE account. Pay from your own NRE account.',
      hi: 'NRE खाते में केवल NRE खाते से पैसे आ सकते हैं। कृपया अपने NRE खाते से भेजें।',
      ka: 'NRE ಖಾತೆಗೆ NRE ಖಾತೆಯಿಂದ ಮಾತ್ರ ಹಣ ಬರಬಹುದು. ನಿಮ್ಮ NRE ಖಾತೆಯಿಂದ ಕಳುಹಿಸಿ.',
      ta: 'NRE கணக்கிற்கு NRE கணக்கிலிருந்து மட்டுமே பணம் வரலாம். உங்கள் NRE கணக்கிலிருந்து அனுப்பவும்.',
    },
    POPMSG_ID_81: {
      type: 'C',
      en: 'NEFT is outside its working hours now. Shall we schedule this transfer for when they begin?',
      hi: 'अभी NEFT का कार्य-समय नहीं है। क्या यह ट्रांसफ़र कार्य-समय शुरू होते ही भेजने के लिए निर्धारित कर दें?',
      ka: 'ಈಗ NEFT ಕೆಲಸದ ಸಮಯವಲ್ಲ. ಆ ಸಮಯ ಆರಂಭವಾದಾಗ ಕಳುಹಿಸಲು ಈ ವರ್ಗಾವಣೆಯನ್ನು ನಿಗದಿಪಡಿಸಬೇಕೇ?',
      ta: 'இப்போது NEFT வேலை நேரம் இல்லை. வேலை நேரம் தொடங்கியதும் அனுப்ப இந்தப் பரிமாற்றத்தைத் திட்டமிடலாமா?',
    },
  },
})
