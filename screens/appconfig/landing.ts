import { feature } from '#page'

/** Texts that the landing's scripts show. */
export default feature({
  literals: {
    LIT_MRV_LITCODE_15: { en: 'Payments and recharges', hi: 'भुगतान और रिचार्ज', ka: 'ಪಾವತಿ ಮತ್ತು ರೀಚಾರ್ಜ್', ta: 'கட்டணங்களும் ரீசார்ஜும்' },
    LIT_IPO: { en: 'IPO', hi: 'आईपीओ', ka: 'ಐಪಿಒ', ta: 'ஐபிஓ' },
  },
})
