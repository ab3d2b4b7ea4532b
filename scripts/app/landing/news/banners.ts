import type { ServerCallback } from '#morvane'
import { callBank, literal, readList, readText, setShown, setText } from '#core'
import { fillRows, textsIn } from '../frame/rows'

/** What the bank has to say to every customer: one line that changes, and the whole list behind a button. */
const turn = 5000
const line = 'firstMsgrow_navbar_ul'
const list = 'fgp_alertMsgList_main'

function bannerMessageLanding(): void {
  callBank('ReportBanner', { place: 'LANDING' }, (...reply) => morvane.app.BannerCBLanding?.(...reply), { async: true })
}

export function showBanners(status: Parameters<ServerCallback>[2], body: Parameters<ServerCallback>[4]): void {
  const { tbReportBanner }: BankInterfaces['ReportBanner']['reply'] = (status === 'success' && body) || {}
  clearInterval(bannerTimer)
  const messages = readList(tbReportBanner)
    .map(({ message }) => readText(message))
    .filter(Boolean)
  bannerCount = messages.length
  document.getElementById('alertCol_main_col_div')?.classList.toggle('dispnonecustom', !bannerCount)
  if (!bannerCount) return
  setText('id_alert_main_msg', messages[0]!)
  fillRows(document.getElementById(list), messages)
  showList(false)
  setShown('id_Viewallbtn', bannerCount > 1)
  if (bannerCount > 1) bannerTimer = setInterval(() => morvane.app.fn_alertPopup?.(), turn)
}

/** The line stands still while somebody points at it. */
function fn_alertPopup(): void {
  const place = document.getElementById('id_alert_main_msg')
  if (!place) return clearInterval(bannerTimer)
  if (place.closest(':hover, :focus-within')) return
  const messages = textsIn(document.getElementById(list))
  setText('id_alert_main_msg', messages[(messages.indexOf(place.textContent) + 1) % messages.length] ?? '')
}

const isListOpen = (): boolean => document.getElementById(list)?.classList.contains('dispnone') === false
const alertMsgTxt = (): void => showList(!isListOpen())

function showList(isOpen: boolean): void {
  setShown(line, !isOpen)
  setShown(list, isOpen)
  setText(
    'id_Viewallbtn',
    isOpen ? literal('LIT_LANDING_CLOSE') : `${literal('LIT_LANDING_VIEW_ALL')} (${bannerCount})`,
  )
}

export const bannerOps = { bannerMessageLanding, fn_alertPopup, alertMsgTxt }
