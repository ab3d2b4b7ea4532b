/*
 * Names the pension scheme and tells customers when one of its pages cannot be opened.
 */
import { feature } from '#page'
import { texts } from '../investments/texts'

/**
 * The title is taken from the investment texts, so both places show the same name. The message
 * gives no cause and suggests only a later try.
 */
export default feature({
  literals: { LIT_UIUX_NPS: texts.pension },
  messages: {
    NPS_NO_LINK: {
      type: 'E',
      en: 'This page of the pension scheme cannot be opened at the moment. Please try again later.',
      hi: 'पेंशन योजना का यह पेज अभी नहीं खुल सकता। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಪಿಂಚಣಿ ಯೋಜನೆಯ ಈ ಪುಟವನ್ನು ಈಗ ತೆರೆಯಲು ಸಾಧ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'ஓய்வூதியத் திட்டத்தின் இந்தப் பக்கத்தை இப்போது திறக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
