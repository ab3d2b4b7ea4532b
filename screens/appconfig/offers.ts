/*
 * Maps the labels of the offers pages to shared texts; menu is an alias because both imports are
 * named texts.
 */
import { feature } from '#page'
import { texts } from '../offers/texts'
import { texts as menu } from '../shared/menus/texts'

export default feature({
  literals: {
    LIT_UIUX_OffersMenu: menu.offers,
    LIT_VISA: texts.visa,
    LIT_RUPAY: texts.rupay,
    LIT_DEALNOOK: texts.coupons,
    LIT_Wow_Portal: texts.portal,
    LIT_Brimsel_rewards: texts.rewardsSite,
    LIT_LR: texts.loyalty,
  },
})
