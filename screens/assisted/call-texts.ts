/** What the receipt says of the call that follows, in pieces: some of them are stressed. */
export const callTexts = {
  LIT_VID_SR_TXT1: {
    en: 'An officer completes this request with you in a',
    hi: 'एक अधिकारी आपके साथ यह अनुरोध',
    ka: 'ಅಧಿಕಾರಿಯೊಬ್ಬರು ನಿಮ್ಮೊಂದಿಗೆ',
    ta: 'ஓர் அலுவலர் உங்களுடன்',
  },
  LIT_VID_SR_TXT2: { en: 'video call.', hi: 'वीडियो कॉल पर', ka: 'ವೀಡಿಯೊ ಕರೆಯಲ್ಲಿ', ta: 'வீடியோ அழைப்பில்' },
  LIT_VID_SR_TXT3: {
    en: 'Keep the',
    hi: 'पूरा करेंगे। अपने',
    ka: 'ಈ ವಿನಂತಿಯನ್ನು ಪೂರ್ಣಗೊಳಿಸುತ್ತಾರೆ. ನಿಮ್ಮ',
    ta: 'இந்தக் கோரிக்கையை நிறைவுசெய்வார். உங்கள்',
  },
  LIT_VID_SR_TXT4: { en: 'originals of your documents', hi: 'मूल दस्तावेज़', ka: 'ಮೂಲ ದಾಖಲೆಗಳನ್ನು', ta: 'அசல் ஆவணங்களை' },
  LIT_VID_SR_TXT5: {
    en: 'at hand, and call from a place with',
    hi: 'पास रखें और ऐसी जगह से कॉल करें जहाँ',
    ka: 'ಬಳಿ ಇಟ್ಟುಕೊಳ್ಳಿ, ಮತ್ತು',
    ta: 'அருகில் வைத்து,',
  },
  LIT_VID_SR_TXT6: { en: 'good light', hi: 'अच्छी रोशनी', ka: 'ಒಳ್ಳೆಯ ಬೆಳಕು', ta: 'நல்ல வெளிச்சம்' },
  LIT_VID_SR_TXT7: {
    en: 'and little noise.',
    hi: 'हो और शोर कम हो।',
    ka: 'ಇರುವ, ಗದ್ದಲವಿಲ್ಲದ ಸ್ಥಳದಿಂದ ಕರೆ ಮಾಡಿ.',
    ta: 'உள்ள, சத்தமில்லாத இடத்திலிருந்து அழைக்கவும்.',
  },
  LIT_VID_SR_TXT9: {
    en: 'the status of your video-call requests on our website.',
    hi: 'हमारी वेबसाइट पर वीडियो कॉल अनुरोधों की स्थिति से।',
    ka: 'ನಮ್ಮ ಜಾಲತಾಣದಲ್ಲಿ ವೀಡಿಯೊ ಕರೆ ವಿನಂತಿಗಳ ಸ್ಥಿತಿಯಿಂದ.',
    ta: 'எங்கள் இணையதளத்தில் வீடியோ அழைப்புக் கோரிக்கைகளின் நிலையிலிருந்து.',
  },
  LIT_VID_SR_TXT10: {
    en: 'You can also call later, from',
    hi: 'आप बाद में भी कॉल कर सकते हैं:',
    ka: 'ನಂತರವೂ ಕರೆ ಮಾಡಬಹುದು:',
    ta: 'பிறகும் அழைக்கலாம்:',
  },
}
