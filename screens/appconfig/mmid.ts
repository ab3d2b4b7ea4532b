/*
 * Gives the MMID details their labels and one load error. Most labels point to texts shared with
 * other screens, so rewording them there changes them here too; IFSC and MMID are passed to same
 * as one string.
 */
import { feature, same } from '#page'
import { texts } from '../mmid/texts'
import { titles } from '../shared/transfers/titles'

export default feature({
  literals: {
    LIT_UIUX_QueryGenerateMMID: titles.shareDetails,
    LIT_CUSTOMERNAME: texts.name,
    LIT_IFSC_CODE: same('IFSC'),
    LIT_MMID: same('MMID'),
    LIT_BRANCHCODE: texts.branchCode,
    LIT_BRANCH_NAME: texts.branchName,
    LIT_PHONENUMBER: texts.mobile,
  },
  messages: {
    QGMMID_GENERIC_ERROR: {
      type: 'E',
      en: 'We could not load the MMID of this account. Please try again later.',
      hi: 'इस खाते का MMID नहीं मिल सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಈ ಖಾತೆಯ MMID ಪಡೆಯಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இந்தக் கணக்கின் MMID-ஐப் பெற முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
