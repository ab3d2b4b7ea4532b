import { closePanel, readTypedDay, writeDay } from '#morvane'
import { literal } from '../messages/kit'
import { setShown } from './elements'

const isVisible = (id: string): boolean => Boolean(document.getElementById(id)?.getClientRects().length)

const notifications = (): Element[] => [...document.querySelectorAll('.notification-content:not(.dispnone)')]
/** Measuring lays the page out: it comes last. */
const areNotificationsOpen = (): boolean => notifications().length > 0 && isVisible('fgp_container_list_1_main')
const closeNotifications = (): void => notifications().forEach((element) => element.classList.add('dispnone'))

/** On the phone the header stays while the page scrolls under it, and open notifications give way. */
export function scrolled(): void {
  if (!lmobile) return
  if (window.scrollY >= 20 && areNotificationsOpen()) closeNotifications()
  for (const header of document.querySelectorAll('.header'))
    header.classList.toggle('fixed-header', window.scrollY >= 30)
}

/** A click closes notifications that were open before it: the click that opens them does not. */
export function listenForClicks(): void {
  let wereOpen = false
  window.addEventListener('click', () => (wereOpen = lmobile && areNotificationsOpen()), { capture: true })
  document.body.addEventListener('click', () => wereOpen && closeNotifications())
}

export function fillSideMenu(): void {
  const { data, app } = morvane
  data.setElemValue('FRSLabel', literal(lFrsReg ? 'LIT_MRV_LITCODE_19' : 'LIT_REG_FRS'))
  data.setElemValue('userName', gCustomerContext.name)
  data.setElemValue('id_dateshow', app.retrieveContent('menuDate'))
  data.setElemValue('id_timeShow', app.retrieveContent('menutime'))
  showPasswordExpiry()
  showPortrait()
  closePanel('notications_row_main_div')
}

const soon = 3
/** Wherever the page has a place for it. */
export function showPasswordExpiry(): void {
  const day = readTypedDay(globalThis.pwdChangedTs ?? '')
  for (const id of ['id_expirydate', 'id_expirydate1']) {
    const place = document.getElementById(id)
    if (!place) continue
    place.textContent = day ? writeDay(day) : (globalThis.pwdChangedTs ?? '')
    place.classList.toggle('soon', globalThis.days_left <= soon)
    place.parentElement?.classList.toggle('dispnone', !globalThis.pwdChangedTs)
  }
}

/** The customer's photo, wherever the page has a place for it; without one a drawing stands there. */
export function showPortrait(): void {
  const path = morvane.plugin.getPreference('PROFILE_IMG_PATH')
  for (const portrait of document.querySelectorAll<HTMLImageElement>('.portrait > img')) {
    if (path) portrait.src = path
    portrait.classList.toggle('dispnone', !path)
  }
  setShown('element_image_6_ctrl_grp_div', !path)
}

export function screenAndBackground(type: string): void {
  if (type !== 'C') return
  for (const area of ['page-body', 'header'])
    document
      .getElementById(area)
      ?.setAttribute('class', `${area} ${area === 'header' ? area : 'body'}-corebanking-function`)
}

/** The account list of the web pages by its two buttons. */
export const postChangePage: MorvaneApp['postChangePage'] = (container, direction) => {
  const { data, util } = morvane
  if (container !== 'accList' || !['N', 'P'].includes(direction) || util.getLayout(data.scrid) !== 'IB') return
  const { currpage, totalpages } = data.scrmetadata.containersmap[container]!
  const disable = (button: string, isOff: boolean): unknown =>
    document.getElementById(button)?.toggleAttribute('disabled', isOff)
  disable('prevbutton', currpage === 1)
  disable('nextbutton', currpage === totalpages)
}
