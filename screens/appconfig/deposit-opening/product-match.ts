/*
 * Explains in four languages why an NRE, NRO or resident deposit cannot be combined with the
 * chosen account. Four builders each take the kind and return a finished error, and the export
 * assigns the results to twelve codes. Some codes share a text, such as POPMSG_ID_196 and
 * POPMSG_ID_205, so rewording a builder changes every code that uses it.
 */
import { feature, type MessageSource } from '#page'

/**
 * Goes into all four languages as it stands. The English sentences say "an" before it, which suits
 * both values when spelled out.
 */
type Kind = 'NRE' | 'NRO'

/**
 * Starts from the deposit: for 'NRE' it says that an NRE deposit can be opened only from an NRE
 * account.
 */
const paidFromItsKind = (kind: Kind): MessageSource => ({
  type: 'E',
  en: `An ${kind} deposit can be opened only from an ${kind} account. Please choose another product or account.`,
  hi: `${kind} जमा खाता केवल ${kind} खाते से खोला जा सकता है। कृपया कोई दूसरा उत्पाद या खाता चुनें।`,
  ka: `${kind} ಠೇವಣಿಯನ್ನು ${kind} ಖಾತೆಯಿಂದ ಮಾತ್ರ ತೆರೆಯಬಹುದು. ದಯವಿಟ್ಟು ಬೇರೆ ಉತ್ಪನ್ನ ಅಥವಾ ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.`,
  ta: `${kind} வைப்பை ${kind} கணக்கிலிருந்து மட்டுமே தொடங்க முடியும். வேறு திட்டம் அல்லது கணக்கைத் தேர்ந்தெடுக்கவும்.`,
})
/**
 * The same mismatch seen from the account: its kind is given, and the deposit has to follow.
 */
const opensItsKind = (kind: Kind): MessageSource => ({
  type: 'E',
  en: `From an ${kind} account you can open only an ${kind} deposit. Please choose another product or account.`,
  hi: `${kind} खाते से केवल ${kind} जमा खाता खोला जा सकता है। कृपया कोई दूसरा उत्पाद या खाता चुनें।`,
  ka: `${kind} ಖಾತೆಯಿಂದ ${kind} ಠೇವಣಿಯನ್ನು ಮಾತ್ರ ತೆರೆಯಬಹುದು. ದಯವಿಟ್ಟು ಬೇರೆ ಉತ್ಪನ್ನ ಅಥವಾ ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.`,
  ta: `${kind} கணக்கிலிருந்து ${kind} வைப்பை மட்டுமே தொடங்க முடியும். வேறு திட்டம் அல்லது கணக்கைத் தேர்ந்தெடுக்கவும்.`,
})
/**
 * Concerns the payout, and asks for the customer's own account. Someone without one cannot solve
 * this by choosing again, so the text points to the branch.
 */
const paidToItsKind = (kind: Kind): MessageSource => ({
  type: 'E',
  en: `An ${kind} deposit can be paid only into your own ${kind} account. If you have none, please ask your branch.`,
  hi: `${kind} जमा का भुगतान केवल आपके ${kind} खाते में हो सकता है। ऐसा खाता न हो तो कृपया अपनी शाखा से संपर्क करें।`,
  ka: `${kind} ಠೇವಣಿಯನ್ನು ನಿಮ್ಮ ${kind} ಖಾತೆಗೆ ಮಾತ್ರ ಪಾವತಿಸಬಹುದು. ಅಂತಹ ಖಾತೆ ಇಲ್ಲದಿದ್ದರೆ ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.`,
  ta: `${kind} வைப்பை உங்கள் ${kind} கணக்கில் மட்டுமே செலுத்த முடியும். அத்தகைய கணக்கு இல்லையெனில் உங்கள் கிளையைத் தொடர்புகொள்ளவும்.`,
})
/**
 * The opposite case: here the kind belongs to the refused account, and the deposit is a resident
 * one.
 */
const notPaidTo = (kind: Kind): MessageSource => ({
  type: 'E',
  en: `A resident deposit cannot be paid into an ${kind} account. Please use a resident account.`,
  hi: `निवासी जमा का भुगतान ${kind} खाते में नहीं हो सकता। कृपया निवासी खाता चुनें।`,
  ka: `ನಿವಾಸಿ ಠೇವಣಿಯನ್ನು ${kind} ಖಾತೆಗೆ ಪಾವತಿಸಲಾಗದು. ದಯವಿಟ್ಟು ನಿವಾಸಿ ಖಾತೆಯನ್ನು ಬಳಸಿ.`,
  ta: `இந்தியாவில் வசிப்போரின் வைப்பை ${kind} கணக்கில் செலுத்த முடியாது. இந்தியாவில் வசிப்போருக்கான கணக்கைப் பயன்படுத்தவும்.`,
})

/** Why a deposit and an account do not go together: at the opening, at a redemption, at maturity. */
export default feature({
  messages: {
    POPMSG_ID_195: paidFromItsKind('NRE'),
    POPMSG_ID_197: paidFromItsKind('NRO'),
    POPMSG_ID_203: opensItsKind('NRE'),
    POPMSG_ID_206: opensItsKind('NRO'),
    POPMSG_ID_196: paidToItsKind('NRE'),
    POPMSG_ID_198: paidToItsKind('NRO'),
    POPMSG_ID_204: notPaidTo('NRE'),
    POPMSG_ID_207: notPaidTo('NRO'),
    POPMSG_ID_205: paidToItsKind('NRE'),
    POPMSG_ID_208: paidToItsKind('NRO'),
    POPMSG_ID_446: notPaidTo('NRE'),
    POPMSG_ID_447: notPaidTo('NRO'),
  },
})
