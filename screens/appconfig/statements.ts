/*
 * Collects the wording for choosing, downloading and mailing statements and for passing on the
 * details of one transaction. Messages name what is wrong with a period or an amount, or say how
 * the statement arrives; literals supply labels and the sentences around a transaction's details.
 * TransactionTypeData lists the kinds of transaction and refers to literals by key: its row with
 * val 'C' names LIT_CREDIT_TXNS, which reads "Credits only". Renaming such a literal means
 * changing its row as well, and nothing in this module links the two strings. LIT_NO_LIMIT comes
 * from the statements texts, so its wording is edited there.
 */
import { feature } from '#page'
import { texts } from '../statements/texts'

/**
 * By its wording only an end before the start is refused: 5 March to 5 March is a period of one
 * day, 5 March to 4 March is reversed. The "as const" keeps type as the literal 'E'; without it
 * the property would widen to string. The amount messages below draw their bounds just as exactly:
 * AMOUNTS_REVERSED lets the lowest equal the highest, and FD_STAFF_INFO asks for less than
 * ₹2,00,00,000, so ₹1,99,99,999 is within and ₹2,00,00,000 itself is not.
 */
const reversed = {
  type: 'E',
  en: 'The period cannot end before it begins. Please choose its dates again.',
  hi: 'अवधि शुरू होने से पहले समाप्त नहीं हो सकती। कृपया तारीखें फिर से चुनें।',
  ka: 'ಅವಧಿಯು ಆರಂಭಕ್ಕಿಂತ ಮೊದಲು ಮುಗಿಯುವಂತಿಲ್ಲ. ದಯವಿಟ್ಟು ದಿನಾಂಕಗಳನ್ನು ಮತ್ತೆ ಆಯ್ಕೆಮಾಡಿ.',
  ta: 'காலம் தொடங்கும் முன்பே முடிய இயலாது. தேதிகளை மீண்டும் தேர்ந்தெடுக்கவும்.',
} as const

/** Statements, and the tax that was deducted. */
export default feature({
  messages: {
    POPMSG_ID_311: reversed,
    AMOUNTS_REVERSED: {
      type: 'E',
      en: 'The lowest amount cannot be above the highest.',
      hi: 'न्यूनतम राशि अधिकतम राशि से ज़्यादा नहीं हो सकती।',
      ka: 'ಕನಿಷ್ಠ ಮೊತ್ತವು ಗರಿಷ್ಠ ಮೊತ್ತಕ್ಕಿಂತ ಹೆಚ್ಚಿರುವಂತಿಲ್ಲ.',
      ta: 'குறைந்தபட்சத் தொகை அதிகபட்சத் தொகையை விட அதிகமாக இருக்க முடியாது.',
    },
    POPMSG_ID_256: {
      type: 'E',
      en: 'Please fill in the marked fields.',
      hi: 'कृपया चिह्नित फ़ील्ड भरें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'குறிக்கப்பட்ட விவரங்களை நிரப்பவும்.',
    },
    POPMSG_ID_291: {
      type: 'E',
      en: 'The bank cannot be reached right now. Please try again later.',
      hi: 'अभी बैंक से संपर्क नहीं हो पा रहा है। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಈಗ ಬ್ಯಾಂಕ್ ಅನ್ನು ಸಂಪರ್ಕಿಸಲು ಆಗುತ್ತಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இப்போது வங்கியைத் தொடர்புகொள்ள முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_231: {
      type: 'E',
      en: 'Please enter an amount of ₹1 or more, in digits.',
      hi: 'कृपया ₹1 या उससे अधिक की राशि अंकों में दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ₹1 ಅಥವಾ ಹೆಚ್ಚಿನ ಮೊತ್ತವನ್ನು ಅಂಕಿಗಳಲ್ಲಿ ನಮೂದಿಸಿ.',
      ta: '₹1 அல்லது அதற்கு மேற்பட்ட தொகையை இலக்கங்களில் உள்ளிடவும்.',
    },
    POPMSG_ID_309: {
      type: 'E',
      en: 'An amount can have at most 16 digits.',
      hi: 'राशि में अधिकतम 16 अंक हो सकते हैं।',
      ka: 'ಮೊತ್ತದಲ್ಲಿ ಗರಿಷ್ಠ 16 ಅಂಕಿಗಳಿರಬಹುದು.',
      ta: 'தொகையில் அதிகபட்சம் 16 இலக்கங்கள் இருக்கலாம்.',
    },
    FD_STAFF_INFO: {
      type: 'I',
      en: 'Please enter an amount below ₹2,00,00,000. For larger ones, please ask your branch.',
      hi: 'कृपया ₹2,00,00,000 से कम राशि दर्ज करें। इससे बड़ी राशि के लिए कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ದಯವಿಟ್ಟು ₹2,00,00,000ಕ್ಕಿಂತ ಕಡಿಮೆ ಮೊತ್ತವನ್ನು ನಮೂದಿಸಿ. ದೊಡ್ಡ ಮೊತ್ತಗಳಿಗೆ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: '₹2,00,00,000-க்குக் குறைவான தொகையை உள்ளிடவும். பெரிய தொகைகளுக்கு உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    POPMSG_ID_73: {
      type: 'I',
      en: 'Your statement contains personal details. Please keep the file safe.',
      hi: 'आपके स्टेटमेंट में निजी जानकारी है। कृपया फ़ाइल सुरक्षित रखें।',
      ka: 'ನಿಮ್ಮ ಸ್ಟೇಟ್‌ಮೆಂಟ್‌ನಲ್ಲಿ ವೈಯಕ್ತಿಕ ವಿವರಗಳಿವೆ. ದಯವಿಟ್ಟು ಫೈಲ್ ಅನ್ನು ಸುರಕ್ಷಿತವಾಗಿಡಿ.',
      ta: 'உங்கள் அறிக்கையில் தனிப்பட்ட விவரங்கள் உள்ளன. கோப்பைப் பாதுகாப்பாக வைக்கவும்.',
    },
    POPMSG_ID_74: {
      type: 'I',
      en: 'It will be downloaded as a PDF.',
      hi: 'यह PDF के रूप में डाउनलोड होगा।',
      ka: 'ಇದು PDF ಆಗಿ ಡೌನ್‌ಲೋಡ್ ಆಗುತ್ತದೆ.',
      ta: 'இது PDF ஆகப் பதிவிறக்கப்படும்.',
    },
    POPMSGXLSX_NOTE: {
      type: 'I',
      en: 'It will be downloaded as a spreadsheet.',
      hi: 'यह स्प्रेडशीट के रूप में डाउनलोड होगा।',
      ka: 'ಇದು ಸ್ಪ್ರೆಡ್‌ಶೀಟ್ ಆಗಿ ಡೌನ್‌ಲೋಡ್ ಆಗುತ್ತದೆ.',
      ta: 'இது விரிதாளாகப் பதிவிறக்கப்படும்.',
    },
    SA_ONLINESTMT_EMAIL: {
      type: 'S',
      en: 'We have sent the statement to your registered e-mail address.',
      hi: 'हमने स्टेटमेंट आपके पंजीकृत ई-मेल पते पर भेज दिया है।',
      ka: 'ಸ್ಟೇಟ್‌ಮೆಂಟ್ ಅನ್ನು ನಿಮ್ಮ ನೋಂದಾಯಿತ ಇ-ಮೇಲ್ ವಿಳಾಸಕ್ಕೆ ಕಳುಹಿಸಿದ್ದೇವೆ.',
      ta: 'அறிக்கையை உங்கள் பதிவுசெய்த மின்னஞ்சல் முகவரிக்கு அனுப்பியுள்ளோம்.',
    },
    POPMSG_ID_370: {
      type: 'E',
      en: 'The bank could not do this right now. Please try again later.',
      hi: 'बैंक अभी यह अनुरोध पूरा नहीं कर सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಬ್ಯಾಂಕ್‌ಗೆ ಈಗ ಇದನ್ನು ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் இப்போது இதைச் செய்ய முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_490: {
      type: 'E',
      en: 'We do not have your e-mail address. Add it under “Change e-mail address” first.',
      hi: 'हमारे पास आपका ई-मेल पता नहीं है। पहले उसे “ई-मेल पता बदलें” में जोड़ें।',
      ka: 'ನಿಮ್ಮ ಇ-ಮೇಲ್ ವಿಳಾಸ ನಮ್ಮಲ್ಲಿಲ್ಲ. ಮೊದಲು ಅದನ್ನು “ಇ-ಮೇಲ್ ವಿಳಾಸ ಬದಲಾಯಿಸಿ” ಅಡಿಯಲ್ಲಿ ಸೇರಿಸಿ.',
      ta: 'உங்கள் மின்னஞ்சல் முகவரி எங்களிடம் இல்லை. முதலில் “மின்னஞ்சல் முகவரியை மாற்று” பகுதியில் அதைச் சேர்க்கவும்.',
    },
  },
  literals: {
    LIT_NO_LIMIT: texts.noLimit,
    LIT_ALL_TXNS: { en: 'Credits and debits', hi: 'जमा और निकासी', ka: 'ಜಮೆ ಮತ್ತು ಕಡಿತ', ta: 'வரவும் பற்றும்' },
    LIT_CREDIT_TXNS: { en: 'Credits only', hi: 'केवल जमा', ka: 'ಜಮೆ ಮಾತ್ರ', ta: 'வரவு மட்டும்' },
    LIT_DEBIT_TXNS: { en: 'Debits only', hi: 'केवल निकासी', ka: 'ಕಡಿತ ಮಾತ್ರ', ta: 'பற்று மட்டும்' },
    LIT_SA_ELE_RUPEE: { en: '₹', hi: '₹', ka: '₹', ta: '₹' },
    LIT_DESCRIPTION: { en: 'Details', hi: 'विवरण', ka: 'ವಿವರಗಳು', ta: 'விவரங்கள்' },
    LIT_TRANSACTIONAMOUNT: { en: 'Amount', hi: 'राशि', ka: 'ಮೊತ್ತ', ta: 'தொகை' },
    LIT_Hi_Stmnt: { en: 'Hello', hi: 'नमस्ते', ka: 'ನಮಸ್ಕಾರ', ta: 'வணக்கம்' },
    LIT_RefStamnt: {
      en: 'Here are the details of a transaction in my account.',
      hi: 'मेरे खाते के एक लेन-देन का विवरण नीचे है।',
      ka: 'ನನ್ನ ಖಾತೆಯ ಒಂದು ವಹಿವಾಟಿನ ವಿವರಗಳು ಇಲ್ಲಿವೆ.',
      ta: 'என் கணக்கின் ஒரு பரிவர்த்தனையின் விவரங்கள் இதோ.',
    },
    LIT_RefStmntNo: { en: 'Reference number', hi: 'संदर्भ संख्या', ka: 'ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ', ta: 'குறிப்பு எண்' },
    LIT_ACStmnt: { en: 'Account', hi: 'खाता', ka: 'ಖಾತೆ', ta: 'கணக்கு' },
    LIT_DepAmtStmnt: { en: 'Amount credited', hi: 'जमा राशि', ka: 'ಜಮೆಯಾದ ಮೊತ್ತ', ta: 'வரவுத் தொகை' },
    LIT_WithdrawAmtStmnt: { en: 'Amount debited', hi: 'निकाली गई राशि', ka: 'ಕಡಿತವಾದ ಮೊತ್ತ', ta: 'பற்றுத் தொகை' },
    LIT_TransDateStmnt: { en: 'Date', hi: 'तारीख', ka: 'ದಿನಾಂಕ', ta: 'தேதி' },
    LIT_DescStmnt: { en: 'Details', hi: 'विवरण', ka: 'ವಿವರಗಳು', ta: 'விவரங்கள்' },
    LIT_RemarkStmt: { en: 'Remarks', hi: 'टिप्पणी', ka: 'ಟಿಪ್ಪಣಿ', ta: 'குறிப்பு' },
    LIT_PaySuccessStmnt: {
      en: 'The transaction was successful',
      hi: 'लेन-देन सफल रहा',
      ka: 'ವಹಿವಾಟು ಯಶಸ್ವಿಯಾಗಿದೆ',
      ta: 'பரிவர்த்தனை வெற்றிகரமாக முடிந்தது',
    },
    LIT_RegardStmnt: { en: 'Regards', hi: 'सादर', ka: 'ವಂದನೆಗಳು', ta: 'அன்புடன்' },
  },
  datafiles: {
    TransactionTypeData: {
      TransactionTypeData: [
        { txnType: 'LIT_ALL_TXNS', val: '1' },
        { txnType: 'LIT_CREDIT_TXNS', val: 'C' },
        { txnType: 'LIT_DEBIT_TXNS', val: 'D' },
      ],
    },
  },
})
