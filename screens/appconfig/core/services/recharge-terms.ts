/*
 * Publishes the recharge terms as one datafile per language, each holding plain text. The texts
 * sit in a single table whose keys become the ends of the datafile names, so adding a language
 * takes only a new entry.
 */
import { feature } from '#page'

/** What a customer agrees to before a recharge. */
const rechargeTerms = {
  '': 'A recharge is paid at once from the account you choose and cannot be cancelled once the operator has accepted it. Check the number, the operator and the amount. If the operator refuses the recharge, the amount comes back to your account. Your operator decides the benefits and validity.',
  Hindi:
    'रिचार्ज की राशि आपके चुने हुए खाते से तुरंत ली जाती है और ऑपरेटर के स्वीकार करने के बाद वापस नहीं ली जा सकती। कृपया नंबर, ऑपरेटर और राशि जाँच लें। यदि ऑपरेटर रिचार्ज अस्वीकार करता है, तो राशि आपके खाते में लौट आती है। लाभ और वैधता आपके ऑपरेटर के अनुसार हैं।',
  Kannada:
    'ರೀಚಾರ್ಜ್ ಮೊತ್ತವು ನೀವು ಆಯ್ಕೆಮಾಡಿದ ಖಾತೆಯಿಂದ ತಕ್ಷಣ ಕಡಿತವಾಗುತ್ತದೆ. ಆಪರೇಟರ್ ಸ್ವೀಕರಿಸಿದ ನಂತರ ಅದನ್ನು ಹಿಂಪಡೆಯಲಾಗದು. ದಯವಿಟ್ಟು ಸಂಖ್ಯೆ, ಆಪರೇಟರ್ ಮತ್ತು ಮೊತ್ತವನ್ನು ಪರಿಶೀಲಿಸಿ. ಆಪರೇಟರ್ ರೀಚಾರ್ಜ್ ಅನ್ನು ನಿರಾಕರಿಸಿದರೆ ಮೊತ್ತವು ನಿಮ್ಮ ಖಾತೆಗೆ ಮರಳುತ್ತದೆ. ಪ್ರಯೋಜನಗಳು ಮತ್ತು ಮಾನ್ಯತೆಯ ಅವಧಿಯನ್ನು ನಿಮ್ಮ ಆಪರೇಟರ್ ನಿರ್ಧರಿಸುತ್ತಾರೆ.',
  Tamil:
    'ரீசார்ஜ் தொகை நீங்கள் தேர்ந்தெடுத்த கணக்கிலிருந்து உடனே எடுக்கப்படும்; ஆபரேட்டர் ஏற்றுக்கொண்ட பிறகு அதைத் திரும்பப் பெற முடியாது. எண், ஆபரேட்டர், தொகை ஆகியவற்றைச் சரிபார்க்கவும். ஆபரேட்டர் ரீசார்ஜை நிராகரித்தால் தொகை உங்கள் கணக்குக்குத் திரும்பும். பலன்களும் செல்லுபடியாகும் காலமும் உங்கள் ஆபரேட்டரைப் பொறுத்தவை.',
}

/**
 * Each key is appended to rechargesTC: Hindi becomes rechargesTCHindi and Tamil becomes
 * rechargesTCTamil. Renaming a key therefore renames its datafile, and whoever asks for the old
 * name no longer finds it here.
 */
export default feature({
  datafiles: Object.fromEntries(
    Object.entries(rechargeTerms).map(([language, terms]) => [`rechargesTC${language}`, terms]),
  ),
})
