import { feature } from '#page'

/** Words of the widgets that are set up on every page. */
export default feature({
  literals: {
    LIT_UI_CLOSE: { en: 'Close', hi: 'बंद करें', ka: 'ಮುಚ್ಚಿ', ta: 'மூடு' },
  },
})
