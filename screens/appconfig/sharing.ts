import { carrier, feature } from '#page'

/** What goes with the texts that customers share by text message or e-mail. */
export default feature({
  literals: {
    LIT_REGARDS: { en: 'Regards', hi: 'सादर', ka: 'ವಂದನೆಗಳು', ta: 'அன்புடன்' },
    LIT_ACCOUNT_NUMBER: { en: 'Account number', hi: 'खाता संख्या', ka: 'ಖಾತೆ ಸಂಖ್ಯೆ', ta: 'கணக்கு எண்' },
  },
  messages: {
    HASH_ERR: carrier('E'),
    POPMSG_ID_134: {
      type: 'E',
      en: 'The SMS app could not be opened.',
      hi: 'SMS ऐप नहीं खुल सका।',
      ka: 'SMS ಆ್ಯಪ್ ತೆರೆಯಲಾಗಲಿಲ್ಲ.',
      ta: 'SMS செயலியைத் திறக்க முடியவில்லை.',
    },
  },
})
