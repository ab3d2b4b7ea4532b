import { feature } from '#page'

/** What choosing a file or taking a picture tells. */
export default feature({
  literals: {
    LIT_FILE_CHOSEN: {
      en: 'open successfully:: The path of the selected file is: ',
      hi: 'सफलतापूर्वक खुला:: चुनी गई फ़ाइल का पथ: ',
      ka: 'ಯಶಸ್ವಿಯಾಗಿ ತೆರೆಯಲಾಗಿದೆ:: ಆಯ್ಕೆಮಾಡಿದ ಫೈಲ್‌ನ ಪಥ: ',
      ta: 'வெற்றிகரமாகத் திறக்கப்பட்டது:: தேர்ந்தெடுத்த கோப்பின் பாதை: ',
    },
    LIT_FILE_BROWSER_FAILED: {
      en: 'File browser failure',
      hi: 'फ़ाइल ब्राउज़र नहीं खुला',
      ka: 'ಫೈಲ್ ಬ್ರೌಸರ್ ವಿಫಲವಾಗಿದೆ',
      ta: 'கோப்பு உலாவி திறக்கவில்லை',
    },
    LIT_CAMERA_FAILED: {
      en: 'Image capture failed',
      hi: 'फ़ोटो नहीं ली जा सकी',
      ka: 'ಚಿತ್ರ ತೆಗೆಯಲಾಗಲಿಲ್ಲ',
      ta: 'படம் எடுக்க முடியவில்லை',
    },
  },
})
