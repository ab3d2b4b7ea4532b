import { feature } from '#page'

/** The keys of the on-screen keyboard that have words. */
export default feature({
  literals: {
    LIT_KEYBOARD_CAPS_ON: { en: 'Caps Lock On', hi: 'कैप्स लॉक चालू करें', ka: 'ಕ್ಯಾಪ್ಸ್ ಲಾಕ್ ಆನ್', ta: 'கேப்ஸ் லாக் ஆன்' },
    LIT_KEYBOARD_CAPS_OFF: { en: 'Caps Lock Off', hi: 'कैप्स लॉक बंद करें', ka: 'ಕ್ಯಾಪ್ಸ್ ಲಾಕ್ ಆಫ್', ta: 'கேப்ஸ் லாக் ஆஃப்' },
    LIT_KEYBOARD_BACK: { en: 'Back', hi: 'मिटाएँ', ka: 'ಹಿಂದೆ', ta: 'ஓர் எழுத்தை அழி' },
    LIT_KEYBOARD_CLEAR: { en: 'Clear', hi: 'साफ़ करें', ka: 'ಅಳಿಸಿ', ta: 'அனைத்தையும் அழி' },
  },
})
