/*
 * Provides the labels and messages for recharging mobiles, DTH and data cards. Titles shared with
 * payments and words shared with the recharge screens are referenced, not copied, so a change at
 * their source shows up here. The text for too small an amount is the one message used under two
 * codes, and it stops right after the rupee sign in all four languages, so nothing may be added
 * behind that sign.
 */
import { feature, type MessageSource } from '#page'
import { texts } from '../recharges/texts'
import { paymentTitles } from '../shared/payments/titles'

/** The amount follows. */
const belowMinimum: MessageSource = {
  type: 'E',
  en: 'The minimum recharge for this operator is ₹',
  hi: 'इस ऑपरेटर की न्यूनतम राशि है ₹',
  ka: 'ಈ ಆಪರೇಟರ್‌ನ ಕನಿಷ್ಠ ಮೊತ್ತ ₹',
  ta: 'இந்த ஆபரேட்டரின் குறைந்தபட்சத் தொகை ₹',
}

/**
 * POPMSG_ID_338 and POPMSG_ID_70 point to the same object, so they cannot drift apart.
 * POPMSG_ID_353 and PY_NO_PLAN stay separate because one reports plans that failed to load and the
 * other an operator without plans; both tell customers that they can still enter an amount.
 */
export default feature({
  literals: {
    LIT_UIUX_RechargeHistory: paymentTitles.rechargeHistory,
    LIT_UIUX_DataCardMenu: texts.recharges,
    LIT_RECHARGE_FAILED: { en: 'Not recharged', hi: 'रिचार्ज नहीं हुआ', ka: 'ರೀಚಾರ್ಜ್ ಆಗಿಲ್ಲ', ta: 'ரீசார்ஜ் ஆகவில்லை' },
    LIT_Mobile: texts.mobile,
    LIT_Dth: texts.dth,
    LIT_DataCard: texts.dataCard,
    LIT_MRV_LITCODE_3: paymentTitles.mobileRecharge,
    LIT_MRV_LITCODE_2: paymentTitles.dthRecharge,
    LIT_DataCardRecharge: paymentTitles.dataCard,
  },
  messages: {
    POPMSG_ID_338: belowMinimum,
    POPMSG_ID_70: belowMinimum,
    PY_WHOLE_RUPEES: {
      type: 'E',
      en: 'Recharges are in whole rupees. Please enter an amount without paise.',
      hi: 'रिचार्ज केवल पूरे रुपयों में होता है। कृपया राशि पूरे रुपयों में दर्ज करें।',
      ka: 'ರೀಚಾರ್ಜ್ ಪೂರ್ಣ ರೂಪಾಯಿಗಳಲ್ಲಿ ಮಾತ್ರ ಆಗುತ್ತದೆ. ದಯವಿಟ್ಟು ಪೈಸೆ ಇಲ್ಲದ ಮೊತ್ತವನ್ನು ನಮೂದಿಸಿ.',
      ta: 'முழு ரூபாயில் மட்டுமே ரீசார்ஜ் செய்ய முடியும். பைசா இல்லாத தொகையை உள்ளிடவும்.',
    },
    POPMSG_ID_348: {
      type: 'E',
      en: 'Please fill in the number, the operator and the circle first.',
      hi: 'कृपया पहले नंबर, ऑपरेटर और सर्कल बताएँ।',
      ka: 'ದಯವಿಟ್ಟು ಮೊದಲು ಸಂಖ್ಯೆ, ಆಪರೇಟರ್ ಮತ್ತು ವಲಯವನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'முதலில் எண், ஆபரேட்டர், வட்டம் ஆகியவற்றைத் தரவும்.',
    },
    POPMSG_ID_353: {
      type: 'E',
      en: 'We could not load the plans of this circle. You can still enter an amount.',
      hi: 'इस सर्कल के प्लान नहीं मिल सके। आप राशि स्वयं दर्ज कर सकते हैं।',
      ka: 'ಈ ವಲಯದ ಪ್ಲಾನ್‌ಗಳನ್ನು ಪಡೆಯಲಾಗಲಿಲ್ಲ. ನೀವೇ ಮೊತ್ತವನ್ನು ನಮೂದಿಸಬಹುದು.',
      ta: 'இந்த வட்டத்தின் திட்டங்களைப் பெற முடியவில்லை. நீங்களே தொகையை உள்ளிடலாம்.',
    },
    PY_NO_PLAN: {
      type: 'E',
      en: 'This operator lists no plans. You can still enter an amount.',
      hi: 'इस ऑपरेटर का कोई प्लान नहीं है। आप राशि स्वयं दर्ज कर सकते हैं।',
      ka: 'ಈ ಆಪರೇಟರ್‌ಗೆ ಯಾವುದೇ ಪ್ಲಾನ್ ಇಲ್ಲ. ನೀವೇ ಮೊತ್ತವನ್ನು ನಮೂದಿಸಬಹುದು.',
      ta: 'இந்த ஆபரேட்டருக்குத் திட்டங்கள் இல்லை. நீங்களே தொகையை உள்ளிடலாம்.',
    },
  },
})
