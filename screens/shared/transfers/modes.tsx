/*
 * Lets the customer choose how a transfer goes, and has a place for the limits of that choice.
 * `IMPSP2A` is a value of both radio groups: in the first it means IMPS as such, in the second
 * IMPS to an account, so the first alone does not tell an IMPS by mobile number. Both groups
 * report through the same `changed` call. The rows for the IMPS target, mobile number, MMID and
 * limits start with the class `dispnone`, and the first three have different ids on phone and web.
 * A new `Mode` needs an entry in `options`, or the record does not compile.
 */
import { type Call, isPhone, type Piece, same, type Text } from '#page'
import { type Mode, modes } from '../../../scripts/app/shared/transfers/modes'
import { MobileField, RadioGroup, rupees, Summary, TextField } from '../../fragments'

/**
 * These are the file's own words, not the shared ones of the fragments. The figures in them, such
 * as ₹2,00,000 or seven digits, are plain text: if a rule changes, its wording has to be changed
 * here in all four languages.
 */
const words = {
  how: {
    en: 'How should the money go?',
    hi: 'पैसे किस तरह भेजें?',
    ka: 'ಹಣವನ್ನು ಹೇಗೆ ಕಳುಹಿಸಬೇಕು?',
    ta: 'பணத்தை எப்படி அனுப்ப வேண்டும்?',
  },
  neft: {
    en: 'Usually arrives within two hours',
    hi: 'आम तौर पर दो घंटे में पहुँचते हैं',
    ka: 'ಸಾಮಾನ್ಯವಾಗಿ ಎರಡು ಗಂಟೆಯೊಳಗೆ ತಲುಪುತ್ತದೆ',
    ta: 'பொதுவாக இரண்டு மணி நேரத்திற்குள் சேரும்',
  },
  imps: { en: 'Arrives at once', hi: 'तुरंत पहुँचते हैं', ka: 'ತಕ್ಷಣ ತಲುಪುತ್ತದೆ', ta: 'உடனே சேரும்' },
  rtgs: {
    en: 'For ₹2,00,000 or more',
    hi: '₹2,00,000 या अधिक के लिए',
    ka: '₹2,00,000 ಅಥವಾ ಹೆಚ್ಚಿನ ಮೊತ್ತಕ್ಕೆ',
    ta: '₹2,00,000 அல்லது அதற்கு மேல்',
  },
  target: { en: 'Send to', hi: 'कहाँ भेजें', ka: 'ಎಲ್ಲಿಗೆ ಕಳುಹಿಸಬೇಕು', ta: 'எங்கு அனுப்ப வேண்டும்' },
  account: { en: 'Account', hi: 'खाता', ka: 'ಖಾತೆ', ta: 'கணக்கு' },
  byMobile: { en: 'Mobile and MMID', hi: 'मोबाइल और MMID', ka: 'ಮೊಬೈಲ್ ಮತ್ತು MMID', ta: 'மொபைல், MMID' },
  mobile: {
    en: 'Payee’s mobile number',
    hi: 'प्राप्तकर्ता का मोबाइल नंबर',
    ka: 'ಫಲಾನುಭವಿಯ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ',
    ta: 'பெறுநரின் மொபைல் எண்',
  },
  mobileHint: {
    en: '91, then the ten digits of the number.',
    hi: '91 और दस अंक।',
    ka: '91, ನಂತರ ಸಂಖ್ಯೆಯ ಹತ್ತು ಅಂಕಿಗಳು.',
    ta: '91, பிறகு எண்ணின் பத்து இலக்கங்கள்.',
  },
  mmidHint: {
    en: 'The payee gets it from their bank.',
    hi: 'यह प्राप्तकर्ता को अपने बैंक से मिलता है।',
    ka: 'ಇದು ಫಲಾನುಭವಿಗೆ ಅವರ ಬ್ಯಾಂಕಿನಿಂದ ಸಿಗುತ್ತದೆ.',
    ta: 'இதைப் பெறுநர் தம் வங்கியிடம் பெறுவார்.',
  },
  mmidMissing: {
    en: 'Enter all seven digits of the MMID.',
    hi: 'MMID के सातों अंक दर्ज करें।',
    ka: 'MMID ಯ ಏಳೂ ಅಂಕಿಗಳನ್ನು ನಮೂದಿಸಿ.',
    ta: 'MMID-இன் ஏழு இலக்கங்களையும் உள்ளிடவும்.',
  },
  each: { en: 'Limit for each transfer', hi: 'हर ट्रांसफ़र की सीमा', ka: 'ಪ್ರತಿ ವರ್ಗಾವಣೆಯ ಮಿತಿ', ta: 'ஒரு பரிமாற்றத்தின் வரம்பு' },
  daily: { en: 'Limit for a day', hi: 'एक दिन की सीमा', ka: 'ದಿನದ ಮಿತಿ', ta: 'ஒரு நாள் வரம்பு' },
}

/**
 * Made to be spread: `onPhone('neft_cb')` gives an object with that id on the phone and an empty
 * one on the web. `ModeChoice` therefore takes `id` out of each entry before it spreads the rest;
 * otherwise the id would reach the web too.
 */
const onPhone = (id: string): { id?: string } => (isPhone() ? { id } : {})
/**
 * `tel` brings up a number keypad but keeps the value as text, so leading zeros survive, which a
 * number field would not promise. The caller's props are spread last and can replace any of these
 * settings.
 */
const Digits = (props: Parameters<typeof TextField>[0]): Piece => (
  <TextField type="tel" inputmode="numeric" autocomplete="off" data-reads="code" {...props} />
)

/** An IMPS by mobile number is chosen below the IMPS. */
const options: Readonly<Record<Exclude<Mode, 'IMPSMMID'>, { text: Text; note: Text; id: string }>> = {
  NEFT: { text: same('NEFT'), note: words.neft, id: 'neft_cb' },
  RTGS: { text: same('RTGS'), note: words.rtgs, id: 'rtgs_cb' },
  IMPSP2A: { text: same('IMPS'), note: words.imps, id: 'imps_acc_cb' },
}

/** How the money goes, with what an IMPS by mobile number needs. Its script: `tickedMode` and `showMode`. */
export const ModeChoice = ({ changed, quick }: { changed: Call; quick?: boolean }): Piece => (
  <>
    <RadioGroup
      id="transfermode_type"
      label={words.how}
      value="NEFT"
      options={Object.entries(options)
        .filter(([mode]) => !quick || modes[mode as Mode].quick)
        .map(([value, { id, ...shown }]) => ({ value, ...shown, ...onPhone(id) }))}
      data-on-change={changed}
    />
    <div id={isPhone() ? 'impsrow_sec_row_div' : 'Imps_sub_row_sec_row_div'} class="dispnone">
      <RadioGroup
        id="imps_transfermode_type"
        label={words.target}
        value="IMPSP2A"
        tiles
        options={[
          { value: 'IMPSP2A', text: words.account, ...onPhone('imps_account_cb') },
          { value: 'IMPSMMID', text: words.byMobile, ...onPhone('imps_mob_cb') },
        ]}
        data-on-change={changed}
      />
    </div>
    <div id={isPhone() ? 'mobrow_sec_row_div' : 'mobrow_main_div'} class="dispnone">
      <MobileField id="mob" hint={words.mobileHint} />
    </div>
    <div id={isPhone() ? 'mmidrow_sec_row_div' : 'mmidrow_main_div'} class="dispnone">
      <Digits id="mmid" label={same('MMID')} hint={words.mmidHint} missing={words.mmidMissing} />
    </div>
  </>
)

/** Those of the chosen mode. */
export const ModeLimits = (): Piece => (
  <div id="limitsrow_main_div" class="mode-limits dispnone">
    <Summary
      facts={[
        {
          name: words.each,
          value: (
            <>
              {rupees('minLmt')}
              {same(' – ')}
              {rupees('maxLmtPerTxn')}
            </>
          ),
        },
        { name: words.daily, value: rupees('maxLmtPerDay') },
      ]}
    />
  </div>
)
