import { feature } from '#page'

/** The account dashboard. */
export default feature({
  literals: {
    LIT_ACCOUNTDASHBOARD: { en: 'Your accounts', hi: 'आपके खाते', ka: 'ನಿಮ್ಮ ಖಾತೆಗಳು', ta: 'உங்கள் கணக்குகள்' },
  },
})
