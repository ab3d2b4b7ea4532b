import { markTopMenu } from './shell'
import { landingSlot, replaceContent } from '#core'

/** The mark in the side menu follows the screen in the slot, whoever opened it. The first row that fits counts. */
const places: readonly (readonly [screens: RegExp, mark: string])[] = [
  [/PlimsyAccount/, 'plimsyAccount'],
  [/QZSAccount/, 'qzsAccount'],
  [/DashboardHome$/, 'Home_txt'],
  [/AccountDashboard$|Deposit|Maturity|BankStatement|ReportTransaction|TDS/, 'Acc_txt'],
  [/Recharge|Bill|GST|PaymentHistory/, 'payments'],
  [/Transfer|TransHis|Beneficiary|FavouriteTransaction|MMID|SI$/, 'transfer'],
  [/IPO/, 'ipomenu'],
  [/Wealth|Insurance|NPS/, 'invest'],
  [/Offers/, 'offers'],
  [/ProfileSettings/, 'profileSettings'],
  [/Help|FAQ/, 'helpEntry'],
  [/./, 'cheque'],
]

/** Who is at home, or goes on by the landing's menus, starts afresh: where they were before is no way back. */
export function forgetWayBack(): void {
  gmenu = ''
  gfromflag = ''
  gdebitFlagFrom = ''
  fromBookDeposit = false
  // Its own word for who comes back from a recharge.
  replaceContent('COUNT', '0')
  gBackNavigation.screen = { subScreen: '', fromModule: '' }
}

export function followSlot(): void {
  const place = document.getElementById(landingSlot)
  if (!place) return
  new MutationObserver(() => {
    const screen = place.querySelector('[id^="scr_"]')?.id.slice('scr_'.length, -'_main'.length)
    const mark = places.find(([screens]) => screen && screens.test(screen))?.[1]
    if (!mark) return
    const isHome = mark === 'Home_txt'
    markTopMenu(mark)
    place.closest('.wrapper')?.classList.toggle('away-from-home', !isHome)
    if (isHome) forgetWayBack()
  }).observe(place, { childList: true })
}
