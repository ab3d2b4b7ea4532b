/*
 * Holds the terms that a customer accepts for a recharge, together with short texts for choosing a
 * file, taking a picture, opening a document and confirming contact details. The terms are kept
 * once per language in a small table, and the export turns that table into named data files when
 * the module loads. The other texts are written straight into the export under their own keys,
 * with the four languages side by side.
 */
import { feature } from '#page'

/** Terms of recharges and texts of small shared steps. */
const rechargeTerms = {
  '': 'A recharge is paid at once from the account you choose and cannot be taken back once the operator has accepted it. Please check the number, the operator and the amount. If the operator refuses the recharge, the amount returns to your account. Benefits and validity are those of your operator.',
  Hindi: 'रिचार्ज की राशि आपके चुने हुए खाते से तुरंत ली जाती है और ऑपरेटर के स्वीकार करने के बाद वापस नहीं ली जा सकती। कृपया नंबर, ऑपरेटर और राशि जाँच लें। यदि ऑपरेटर रिचार्ज अस्वीकार करता है, तो राशि आपके खाते में लौट आती है। लाभ और वैधता आपके ऑपरेटर के अनुसार हैं।',
  Kannada: 'ರೀಚಾರ್ಜ್ ಮೊತ್ತವನ್ನು ನೀವು ಆಯ್ಕೆ ಮಾಡಿದ ಖಾತೆಯಿಂದ ತಕ್ಷಣ ಕಡಿತಗೊಳಿಸಲಾಗುತ್ತದೆ. ಆಪರೇಟರ್ ಸ್ವೀಕರಿಸಿದ ನಂತರ ಅದನ್ನು ಹಿಂಪಡೆಯಲಾಗದು. ದಯವಿಟ್ಟು ಸಂಖ್ಯೆ, ಆಪರೇಟರ್ ಮತ್ತು ಮೊತ್ತವನ್ನು ಪರಿಶೀಲಿಸಿ. ಆಪರೇಟರ್ ರೀಚಾರ್ಜ್ ಅನ್ನು ನಿರಾಕರಿಸಿದರೆ ಮೊತ್ತವು ನಿಮ್ಮ ಖಾತೆಗೆ ಮರಳುತ್ತದೆ. ಪ್ರಯೋಜನಗಳು ಮತ್ತು ಮಾನ್ಯತೆಯ ಅವಧಿ ನಿಮ್ಮ ಆಪರೇಟರ್‌ಗೆ ಅನುಗುಣವಾಗಿರುತ್ತವೆ.',
  Tamil: 'ரீசார்ஜ் தொகை நீங்கள் தேர்ந்தெடுத்த கணக்கிலிருந்து உடனே எடுக்கப்படும்; ஆபரேட்டர் ஏற்றுக்கொண்ட பிறகு அதைத் திரும்பப் பெற முடியாது. எண், ஆபரேட்டர், தொகை ஆகியவற்றைச் சரிபார்க்கவும். ஆபரேட்டர் ரீசார்ஜை நிராகரித்தால் தொகை உங்கள் கணக்குக்குத் திரும்பும். பலன்களும் செல்லுபடியாகும் காலமும் உங்கள் ஆபரேட்டரைப் பொறுத்தவை.',
}

/**
 * Each key of the terms table is the ending of a file name, not a language code such as hi: the
 * entry Hindi becomes rechargesTCHindi, and Tamil becomes rechargesTCTamil. Renaming a key
 * therefore renames the file, and a further language needs only a further entry in the table. The
 * text for a chosen file ends in a colon and a space in all four languages, so that the path can
 * follow it directly; trimming that space would join the two.
 */
export default feature({
  datafiles: Object.fromEntries(Object.entries(rechargeTerms).map(([language, terms]) => [`rechargesTC${language}`, terms])),
  literals: {
    LIT_FILE_CHOSEN: {
      en: 'open successfully:: The path of the selected file is: ', hi: 'सफलतापूर्वक खुला:: चुनी गई फ़ाइल का पथ: ',
      ka: 'ಯಶಸ್ವಿಯಾಗಿ ತೆರೆಯಲಾಗಿದೆ:: ಆಯ್ಕೆ ಮಾಡಿದ ಫೈಲ್‌ನ ಪಥ: ', ta: 'வெற்றிகரமாகத் திறக்கப்பட்டது:: தேர்ந்தெடுத்த கோப்பின் பாதை: ',
    },
    LIT_FILE_BROWSER_FAILED: { en: 'File browser failure', hi: 'फ़ाइल ब्राउज़र नहीं खुला', ka: 'ಫೈಲ್ ಬ್ರೌಸರ್ ವಿಫಲವಾಗಿದೆ', ta: 'கோப்பு உலாவி திறக்கவில்லை' },
    LIT_CAMERA_FAILED: { en: 'Image capture failed', hi: 'फ़ोटो नहीं ली जा सकी', ka: 'ಚಿತ್ರ ತೆಗೆಯಲಾಗಲಿಲ್ಲ', ta: 'படம் எடுக்க முடியவில்லை' },
  },
  messages: {
    'Halv-VIEW-DOC-FAILED': {
      type: 'E', en: 'The document could not be opened. Please try again.', hi: 'दस्तावेज़ नहीं खुल सका। कृपया फिर से प्रयास करें।',
      ka: 'ದಾಖಲೆಯನ್ನು ತೆರೆಯಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.', ta: 'ஆவணத்தைத் திறக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    'MRV-Demo-Confirm': {
      type: 'I', en: 'Thank you. Your contact details are confirmed.', hi: 'धन्यवाद। आपके संपर्क विवरण की पुष्टि हो गई है।',
      ka: 'ಧನ್ಯವಾದಗಳು. ನಿಮ್ಮ ಸಂಪರ್ಕ ವಿವರಗಳು ದೃಢಪಟ್ಟಿವೆ.', ta: 'நன்றி. உங்கள் தொடர்பு விவரங்கள் உறுதிசெய்யப்பட்டன.',
    },
  },
})
