import { guard } from '../../names/guard'
import type { ServerCallback } from '../contract'
import { uploadEnded } from '../logs/audit-log'
import { postService } from '../service'
import { showFirst } from './login'

const longestNonce = 10_000

export function logout(callback?: ServerCallback): void {
  const { server, plugin } = morvane
  server.clearAuditDetails()
  const header = { ...server.getHeader('morvaneLogoutRequest', 'logout'), requestID: 'logout' }
  const logoutRequest = { appId: plugin.appId(), userId: plugin.retrieve('USERID'), deviceId: plugin.deviceId() }
  server.logoutCallBackUserFucntion = callback
  postService({ header, body: { logoutRequest }, request: 'morvaneLogoutRequest', callId: 'Logout' }, (...reply) =>
    server.logoutCB(...reply),
  )
}

/** The customer is signed out here whatever came: only then may the next one use the device. */
export const logoutCB: ServerCallback = (pcallid, pifaceid, pstatus, perrorCode, prespobj) => {
  const { server, plugin } = morvane
  server.loginStatus = false
  const reply = { pcallid, pifaceid, pstatus, perrorCode, prespobj }
  server.logoutResponseBackup = reply
  if (pstatus === 'servererror') showFirst(perrorCode)
  // Without a connection there is no nonce to wait for.
  if (pstatus === 'servererror' || plugin.retrieve('PLUGIN.OS') === 'WEBCONTAINER') finish()
  else {
    plugin.refreshServerNonce({
      successCallback: 'morvane.server.refreshServerNonceSuccess',
      failureCallback: 'morvane.server.refreshServerNonceFailure',
    })
    setTimeout(() => server.logoutResponseBackup === reply && finish(), longestNonce)
  }
  emptyStore()
}

export function refreshServerNonceFailure(errors?: unknown): void {
  showFirst(errors)
  finish()
}

/** Whoever is told may start the app again: the answer to the log, which went out just before, is awaited first. */
export function finish(): void {
  const { server } = morvane
  const { logoutResponseBackup: reply, logoutCallBackUserFucntion: callback } = server
  Object.assign(server, { logoutResponseBackup: undefined, logoutCallBackUserFucntion: undefined })
  if (!reply || !callback) return
  const tell = (): void => callback(reply.pcallid, reply.pifaceid, reply.pstatus, reply.perrorCode, reply.prespobj)
  void uploadEnded().then(() => guard('Logout callback', tell))
}

/**
 * What the bank has not confirmed of the audit log stays for the next upload. So does the note of which kept requests
 * it has taken already: without it they would be sent again.
 */
function emptyStore(): void {
  const { plugin, data } = morvane
  const lasting = [data.auditLogKey, 'OFFLINEDELIVERED'].map((key) => [key, plugin.retrieve(key)] as const)
  plugin.clearStorage()
  for (const [key, value] of lasting) plugin.store(key, value)
}
