import { closePanel, isPanelOpen, openPanel, type ServerCallback } from '#morvane'
import { callBank, isWeb, releaseUnheld, rowsOf, setShown } from '#core'
import { showAwaited } from '../../shared/controls/awaited'
import { fillRows } from '../frame/rows'
import { hideSideBar } from '../frame/shell'

/** What the bank tells this customer: a number at the bell, the texts behind it. */
const panel = 'notications_row_main_div'
const badge = 'element_badge_1'
const place = 'notifications'

function getConsumerNotificationlov(channel: 'MB' | 'IB'): void {
  if (document.getElementById(place)) showAwaited(place, 'waiting')
  morvane.lov.prepareLOVrequestC(
    'getConsumerNotification',
    (...reply) => morvane.app.consumernotificationcallback?.(...reply),
    channel,
  )
}

const consumernotificationcallback: ServerCallback = (_callId, _interface, status, _errors, body) => {
  releaseUnheld()
  if (!document.getElementById(place)) return
  showAwaited(place, status === 'success' ? 'ready' : 'failed')
  if (status !== 'success') return
  const texts = (rowsOf(body) ?? [])
    .flatMap(({ NOTIFICATION = '' }) => NOTIFICATION.split('~'))
    .map((text) => text.trim())
    .filter(Boolean)
  fillRows(document.getElementById('fgp_container_list_1_main'), texts)
  setShown('notification_text', !texts.length)
  morvane.data.setElemValue(badge, String(texts.length))
  setShown(badge, texts.length > 0 && !isPanelOpen(panel))
  // Only what has come can have been read: the bank does not send it again.
  if (!isWeb() && isPanelOpen(panel)) morvane.app.updateReadNotification?.()
}

function notModal(): void {
  hideSideBar()
  setShown(badge, false)
  if (isPanelOpen(panel)) return closePanel(panel)
  openPanel(panel)
  if (isWeb()) return
  morvane.app.startLoader()
  morvane.app.getConsumerNotificationlov?.('MB')
}

function updateReadNotification(): void {
  const request = { userId: morvane.plugin.retrieve('USERID'), channel: isWeb() ? 'IB' : 'MB' }
  callBank('UpdateReadNotification', request, (...reply) => morvane.app.updateReadNotificationCb?.(...reply), {
    async: true,
  })
}

export const notificationOps = {
  getConsumerNotificationlov,
  consumernotificationcallback,
  notModal,
  updateReadNotification,
  /** Read or not: the customer has seen them. */
  updateReadNotificationCb: () => {},
}
