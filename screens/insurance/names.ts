/*
 * Holds the words of the partner menus in four languages and says which of them name each menu.
 * rowNames maps a row's key to its text, and menuNames maps a screen to one or two of those keys,
 * the title first and the partner second. fullName follows both tables to make a single text. Both
 * are full records, so a new RowName or PartnerScreen does not compile until it has an entry here.
 * The keys must stay spelt as the row tables spell them, LIT_SENIOR_CITIZON included.
 */
import { same, type Text } from '#page'
import type { PartnerScreen } from '../../scripts/app/insurance/partners/phone-rows'
import type { RowName } from '../../scripts/app/insurance/partners/products'

/** The words on the rows of the partner menus. */
export const rowNames: Readonly<Record<RowName, Text>> = {
  LIT_AI_LIFE: { en: 'Life insurance', hi: 'जीवन बीमा', ka: 'ಜೀವ ವಿಮೆ', ta: 'ஆயுள் காப்பீடு' },
  LIT_GI: { en: 'General insurance', hi: 'साधारण बीमा', ka: 'ಸಾಮಾನ್ಯ ವಿಮೆ', ta: 'பொதுக் காப்பீடு' },
  LIT_AI_HEALTH: { en: 'Health insurance', hi: 'स्वास्थ्य बीमा', ka: 'ಆರೋಗ್ಯ ವಿಮೆ', ta: 'மருத்துவக் காப்பீடு' },
  LIT_TORVA_PROVIDENT: { en: 'TORVA Provident', hi: 'टोरवा प्रोविडेंट', ka: 'ಟೋರ್ವಾ ಪ್ರಾವಿಡೆಂಟ್', ta: 'டோர்வா பிராவிடென்ட்' },
  LIT_STANMERE_GENERAL: { en: 'Stanmere General', hi: 'स्टैनमीयर जनरल', ka: 'ಸ್ಟಾನ್‌ಮಿಯರ್ ಜನರಲ್', ta: 'ஸ்டான்மியர் ஜெனரல்' },
  LIT_BRENTA_MS: { en: 'Brenta MS', hi: 'ब्रेंटा MS', ka: 'ಬ್ರೆಂಟಾ MS', ta: 'பிரென்டா MS' },
  LIT_KELMARO_ALTO: { en: 'KELMARO ALTO', hi: 'केलमारो ऑल्टो', ka: 'ಕೆಲ್ಮಾರೊ ಆಲ್ಟೊ', ta: 'கெல்மாரோ ஆல்டோ' },
  LIT_AI_PROTECTION: { en: 'Protection', hi: 'सुरक्षा', ka: 'ರಕ್ಷಣೆ', ta: 'பாதுகாப்பு' },
  LIT_MOTOR_INSURANCE: { en: 'Motor insurance', hi: 'वाहन बीमा', ka: 'ವಾಹನ ವಿಮೆ', ta: 'வாகனக் காப்பீடு' },
  LIT_TRAVEL_INSURANCE: { en: 'Travel insurance', hi: 'यात्रा बीमा', ka: 'ಪ್ರಯಾಣ ವಿಮೆ', ta: 'பயணக் காப்பீடு' },
  LIT_HOME_CONTENT: { en: 'Home contents', hi: 'घर का सामान', ka: 'ಮನೆಯ ಸಾಮಗ್ರಿಗಳು', ta: 'வீட்டுப் பொருட்கள்' },
  LIT_TERM_INSURANCE: { en: 'Term insurance', hi: 'टर्म बीमा', ka: 'ಅವಧಿ ವಿಮೆ', ta: 'டேர்ம் காப்பீடு' },
  LIT_PRIVATE_INSURANCE: { en: 'Private car', hi: 'निजी कार', ka: 'ಖಾಸಗಿ ಕಾರು', ta: 'சொந்த கார்' },
  LIT_TWO_WHEELER_COM: { en: 'Two-wheeler', hi: 'दोपहिया वाहन', ka: 'ದ್ವಿಚಕ್ರ ವಾಹನ', ta: 'இருசக்கர வாகனம்' },
  LIT_OVERSEAS: { en: 'Overseas travel', hi: 'विदेश यात्रा', ka: 'ವಿದೇಶ ಪ್ರಯಾಣ', ta: 'வெளிநாட்டுப் பயணம்' },
  LIT_ASIA: { en: 'Travel in Asia', hi: 'एशिया में यात्रा', ka: 'ಏಷ್ಯಾದಲ್ಲಿ ಪ್ರಯಾಣ', ta: 'ஆசியாவில் பயணம்' },
  LIT_ANNUAL_MULTI: {
    en: 'Annual multi-trip',
    hi: 'साल भर की कई यात्राएँ',
    ka: 'ವಾರ್ಷಿಕ ಬಹು ಪ್ರಯಾಣ',
    ta: 'ஆண்டு முழுவதும் பல பயணங்கள்',
  },
  LIT_SENIOR_CITIZON: {
    en: 'Travel for senior citizens',
    hi: 'वरिष्ठ नागरिकों की यात्रा',
    ka: 'ಹಿರಿಯ ನಾಗರಿಕರ ಪ್ರಯಾಣ',
    ta: 'மூத்த குடிமக்களின் பயணம்',
  },
  LIT_HOME_INSURANCE: { en: 'Home insurance', hi: 'गृह बीमा', ka: 'ಗೃಹ ವಿಮೆ', ta: 'வீட்டுக் காப்பீடு' },
  LIT_HEALTH_CREST: same('Health Crest'),
  LIT_HEALTH_HORIZON: same('Health Horizon'),
  LIT_BRENTA_MS_HEALTH_PLAN: {
    en: 'Brenta MS health plan',
    hi: 'ब्रेंटा MS स्वास्थ्य योजना',
    ka: 'ಬ್ರೆಂಟಾ MS ಆರೋಗ್ಯ ಯೋಜನೆ',
    ta: 'பிரென்டா MS மருத்துவத் திட்டம்',
  },
  LIT_VITAL_RENEW_AND_ICARE: {
    en: 'Vital Renew and iCare',
    hi: 'Vital Renew और iCare',
    ka: 'Vital Renew ಮತ್ತು iCare',
    ta: 'Vital Renew மற்றும் iCare',
  },
}

/** What a menu offers and, below the partner's own menu, whose it is. */
export const menuNames: Readonly<Record<PartnerScreen, readonly [title: RowName, partner?: RowName]>> = {
  UIUX_LifeInsurance: ['LIT_AI_LIFE'],
  UIUX_TORVAProvident: ['LIT_AI_LIFE', 'LIT_TORVA_PROVIDENT'],
  UIUX_TermInsurance: ['LIT_TERM_INSURANCE', 'LIT_TORVA_PROVIDENT'],
  UIUX_GeneralInsurance: ['LIT_GI'],
  UIUX_GenStanmereGeneral: ['LIT_GI', 'LIT_STANMERE_GENERAL'],
  UIUX_StanGenMotorInsurance: ['LIT_MOTOR_INSURANCE', 'LIT_STANMERE_GENERAL'],
  UIUX_StanGenTravel: ['LIT_TRAVEL_INSURANCE', 'LIT_STANMERE_GENERAL'],
  UIUX_GenBrentaMS: ['LIT_GI', 'LIT_BRENTA_MS'],
  UIUX_BrentsMotorInsurance: ['LIT_MOTOR_INSURANCE', 'LIT_BRENTA_MS'],
  UIUX_BrentaHomeContent: ['LIT_HOME_CONTENT', 'LIT_BRENTA_MS'],
  UIUX_HealthInsurance: ['LIT_AI_HEALTH'],
  UIUX_HealthStanmereGen: ['LIT_AI_HEALTH', 'LIT_STANMERE_GENERAL'],
  UIUX_BrentaMSHealthPlan: ['LIT_AI_HEALTH', 'LIT_BRENTA_MS'],
  UIUX_HealthKELMAROALTO: ['LIT_AI_HEALTH', 'LIT_KELMARO_ALTO'],
}

/** "Motor insurance: Brenta MS" */
export function fullName(screen: PartnerScreen): Text {
  // The partner is optional, so the list has one or two texts. The check on `name` drops an absent
  // partner and also narrows the type, so that rowNames is indexed with a real key.
  // UIUX_LifeInsurance has one key and gives one text; UIUX_BrentaHomeContent has two and gives
  // the title, then the partner.
  const names = menuNames[screen].flatMap((name) => (name ? [rowNames[name]] : []))
  // The separator comes only between two names, so a menu without a partner gets its bare title:
  // UIUX_GeneralInsurance becomes "General insurance" in English, with no colon after it.
  const joined = (language: keyof Text): string => names.map((name) => name[language]).join(': ')
  // Each language is joined from its own words, which keeps title and partner in the same
  // language. The languages are written out one by one, so another one in Text has to be added
  // here as well.
  return { en: joined('en'), hi: joined('hi'), ka: joined('ka'), ta: joined('ta') }
}
