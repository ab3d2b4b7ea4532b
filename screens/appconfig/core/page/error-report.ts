/*
 * Supplies the error, in four languages, for a mail app that could not be opened.
 */
import { feature } from '#page'

export default feature({
  messages: {
    POPMSG_ID_133: {
      type: 'E',
      en: 'Your mail app could not be opened.',
      hi: 'आपका मेल ऐप नहीं खुल सका।',
      ka: 'ನಿಮ್ಮ ಮೇಲ್ ಆ್ಯಪ್ ತೆರೆಯಲಾಗಲಿಲ್ಲ.',
      ta: 'உங்கள் மின்னஞ்சல் செயலியைத் திறக்க முடியவில்லை.',
    },
  },
})
