import { closePanel, isPanelOpen, openPanel, type ServerCallback } from '#morvane'
import { callBank, isWeb, releaseUnheld, rowsOf, say, setShown } from '#core'
import { fillRows } from '../frame/rows'
import { hideSideBar } from '../frame/shell'

/** What the bank tells this customer: a number at the bell, the texts behind it. */
const panel = 'notications_row_main_div'
const badge = 'element_badge_1'

const getConsumerNotificationlov = (channel: 'MB' | 'IB'): void =>
  morvane.lov.prepareLOVrequestC(
    'getConsumerNotification',
    (...reply) => morvane.app.consumernotificationcallback?.(...reply),
    channel,
  )

const consumernotificationcallback: ServerCallback = (_callId, _interface, status, _errors, body) => {
  releaseUnheld()
  if (status !== 'success') return isPanelOpen(panel) ? void say('BA_GENERIC_ERROR') : undefined
  const texts = (rowsOf(body) ?? [])
    .flatMap(({ NOTIFICATION = '' }) => NOTIFICATION.split('~'))
    .map((text) => text.trim())
    .filter(Boolean)
  fillRows(document.getElementById('fgp_container_list_1_main'), texts)
  setShown('notification_text', !texts.length)
  morvane.data.setElemValue(badge, String(texts.length))
  setShown(badge, texts.length > 0 && !isPanelOpen(panel))
}

function notModal(): void {
  hideSideBar()
  setShown(badge, false)
  if (isPanelOpen(panel)) return closePanel(panel)
  openPanel(panel)
  if (isWeb()) return
  morvane.app.startLoader()
  morvane.app.getConsumerNotificationlov?.('MB')
  morvane.app.updateReadNotification?.()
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
