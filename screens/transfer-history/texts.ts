/** Captions of the two searches and their lists. */
export const texts = {
  payee: { en: 'Payee', hi: 'प्राप्तकर्ता', ka: 'ಫಲಾನುಭವಿ', ta: 'பெறுநர்' },
  type: { en: 'Transfer type', hi: 'ट्रांसफ़र का प्रकार', ka: 'ವರ್ಗಾವಣೆಯ ಪ್ರಕಾರ', ta: 'பரிமாற்ற வகை' },
  period: { en: 'Period', hi: 'अवधि', ka: 'ಅವಧಿ', ta: 'காலம்' },
  least: { en: 'Lowest amount', hi: 'न्यूनतम राशि', ka: 'ಕನಿಷ್ಠ ಮೊತ್ತ', ta: 'குறைந்தபட்சத் தொகை' },
  most: { en: 'Highest amount', hi: 'अधिकतम राशि', ka: 'ಗರಿಷ್ಠ ಮೊತ್ತ', ta: 'அதிகபட்சத் தொகை' },
  search: { en: 'Show transfers', hi: 'ट्रांसफ़र दिखाएँ', ka: 'ವರ್ಗಾವಣೆಗಳನ್ನು ತೋರಿಸಿ', ta: 'பரிமாற்றங்களைக் காட்டு' },
  searchAgain: { en: 'Search again', hi: 'फिर से खोजें', ka: 'ಮತ್ತೆ ಹುಡುಕಿ', ta: 'மீண்டும் தேடு' },
  found: { en: 'Transfers', hi: 'ट्रांसफ़र', ka: 'ವರ್ಗಾವಣೆಗಳು', ta: 'பரிமாற்றங்கள்' },
  ref: { en: 'Ref.', hi: 'संदर्भ', ka: 'ಉಲ್ಲೇಖ', ta: 'குறிப்பு எண்' },
  id: { en: 'Transaction ID', hi: 'लेन-देन आईडी', ka: 'ವಹಿವಾಟು ಐಡಿ', ta: 'பரிவர்த்தனை ஐடி' },
  creditor: { en: 'Creditor Account No.', hi: 'पाने वाला खाता', ka: 'ಪಡೆಯುವ ಖಾತೆ', ta: 'பெறும் கணக்கு' },
  status: { en: 'Status', hi: 'स्थिति', ka: 'ಸ್ಥಿತಿ', ta: 'நிலை' },
  reason: { en: 'Reason', hi: 'कारण', ka: 'ಕಾರಣ', ta: 'காரணம்' },
  historyNote: {
    en: 'You can look back three months. An RTGS that you gave us outside the clearing hours stands under “Scheduled transfers”.',
    hi: 'आप पिछले तीन महीने देख सकते हैं। क्लियरिंग के समय के बाहर दिया गया RTGS “निर्धारित ट्रांसफ़र” में मिलेगा।',
    ka: 'ಕಳೆದ ಮೂರು ತಿಂಗಳುಗಳನ್ನು ನೋಡಬಹುದು. ಕ್ಲಿಯರಿಂಗ್ ಸಮಯದ ಹೊರಗೆ ನೀಡಿದ RTGS “ನಿಗದಿತ ವರ್ಗಾವಣೆಗಳು” ಅಡಿಯಲ್ಲಿರುತ್ತದೆ.',
    ta: 'கடந்த மூன்று மாதங்களைப் பார்க்கலாம். தீர்வு நேரத்திற்கு வெளியே கோரிய RTGS “திட்டமிட்ட பரிமாற்றங்கள்” பகுதியில் இருக்கும்.',
  },
  scheduledNote: {
    en: 'Transfers of the last three months that you gave us outside the clearing hours, and what became of them.',
    hi: 'पिछले तीन महीनों के वे ट्रांसफ़र जो आपने क्लियरिंग के समय के बाहर दिए, और उनकी स्थिति।',
    ka: 'ಕಳೆದ ಮೂರು ತಿಂಗಳಲ್ಲಿ ಕ್ಲಿಯರಿಂಗ್ ಸಮಯದ ಹೊರಗೆ ನೀವು ನೀಡಿದ ವರ್ಗಾವಣೆಗಳು ಮತ್ತು ಅವುಗಳ ಸ್ಥಿತಿ.',
    ta: 'கடந்த மூன்று மாதங்களில் தீர்வு நேரத்திற்கு வெளியே நீங்கள் கோரிய பரிமாற்றங்களும் அவற்றின் நிலையும்.',
  },
  noneOfAmount: {
    en: 'There are transfers in this period, but none between these amounts.',
    hi: 'इस अवधि में ट्रांसफ़र हैं, पर इन राशियों के बीच कोई नहीं।',
    ka: 'ಈ ಅವಧಿಯಲ್ಲಿ ವರ್ಗಾವಣೆಗಳಿವೆ, ಆದರೆ ಈ ಮೊತ್ತಗಳ ನಡುವೆ ಯಾವುದೂ ಇಲ್ಲ.',
    ta: 'இந்தக் காலத்தில் பரிமாற்றங்கள் உள்ளன, ஆனால் இந்தத் தொகைகளுக்கு இடையே எதுவும் இல்லை.',
  },
}
