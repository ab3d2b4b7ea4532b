import { feature } from '#page'

/** Words of the popup that shows a list of values. */
export default feature({
  literals: {
    LIT_LOV_SEARCH: { en: 'Search', hi: 'खोजें', ka: 'ಹುಡುಕಿ', ta: 'தேடு' },
    LIT_LOV_GO: { en: 'Go', hi: 'जाएँ', ka: 'ಹೋಗಿ', ta: 'செல்' },
    LIT_LOV_RESULTS: { en: 'Results', hi: 'परिणाम', ka: 'ಫಲಿತಾಂಶಗಳು', ta: 'முடிவுகள்' },
    LIT_LOV_PREVIOUS: { en: 'Previous', hi: 'पिछला', ka: 'ಹಿಂದಿನದು', ta: 'முந்தையது' },
    LIT_LOV_NEXT: { en: 'Next', hi: 'अगला', ka: 'ಮುಂದಿನದು', ta: 'அடுத்தது' },
    LIT_LOV_PAGE: { en: 'Page', hi: 'पेज', ka: 'ಪುಟ', ta: 'பக்கம்' },
  },
})
