/*
 * Tells customers that the bank did not take what they wrote, either a report or a message to the
 * bank.
 */
import { feature } from '#page'

/**
 * The message is complete in itself and names the next step. The literal ends in a colon in all
 * four languages, because it introduces a reason that has to follow it.
 */
export default feature({
  messages: {
    POPMSG_ASST_ID_002: {
      type: 'E',
      en: 'The bank could not accept your report. Please try again, or ask your branch.',
      hi: 'बैंक आपकी शिकायत दर्ज नहीं कर सका। कृपया फिर से प्रयास करें या अपनी शाखा से संपर्क करें।',
      ka: 'ನಿಮ್ಮ ದೂರನ್ನು ಸ್ವೀಕರಿಸಲು ಬ್ಯಾಂಕ್‌ಗೆ ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'வங்கியால் உங்கள் புகாரை ஏற்க முடியவில்லை. மீண்டும் முயற்சிக்கவும் அல்லது உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
  },
  literals: {
    LIT_BA_ELE_ERROR_WRITETOUS: {
      en: 'We could not accept your message:',
      hi: 'हम आपका संदेश दर्ज नहीं कर सके:',
      ka: 'ನಿಮ್ಮ ಸಂದೇಶವನ್ನು ಸ್ವೀಕರಿಸಲಾಗಲಿಲ್ಲ:',
      ta: 'உங்கள் செய்தியை ஏற்க முடியவில்லை:',
    },
  },
})
