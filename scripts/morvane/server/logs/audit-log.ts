import { answeredInTime } from '../../general/within'
import { guard } from '../../names/guard'
import type { ServerCallback } from '../contract'
import { postService } from '../service'
import type { AuditRecord } from './contract'

const parts = [
  'appId',
  'sessionId',
  'deviceId',
  'action',
  'userId',
  'field1',
  'field2',
  'field3',
  'field4',
  'field5',
  'startTimeStamp',
  'endTimeStamp',
] as const
/** Between the parts of a record and between records: neither sign may stand in a value. */
export const partSign = '~'
const recordSign = '!'
const plain = (value: unknown): string => String(value ?? '').replace(/[~!]/g, ' ')

export const recordText = (values: readonly unknown[]): string => values.map(plain).join(partSign)
export const readRecords = (log: string): Record<string, string>[] =>
  log.split(recordSign).map((record) => {
    const values = record.split(partSign)
    return Object.fromEntries(parts.map((part, at) => [part, values[at] ?? '']))
  })

export function keepRecord({ action, startTime, endTime, field1, field2, field3, field4, field5 }: AuditRecord): void {
  const { plugin, util } = morvane
  if (plugin.auditReqd() !== 'Y') return
  const known = (value: string | null): string => value || 'null'
  util.appendAuditLog(
    recordText([
      known(plugin.appId()),
      known(plugin.retrieve('SERVER.SESSIONID')),
      known(plugin.deviceId()),
      action,
      known(plugin.retrieve('USERID')),
      field1,
      field2,
      field3,
      field4,
      field5,
      startTime,
      endTime,
    ]),
  )
}

const storedLog = (): string => morvane.plugin.retrieve(morvane.data.auditLogKey) ?? ''
const storeLog = (log: string): void => morvane.plugin.store(morvane.data.auditLogKey, log)

/** A bank that takes no log for weeks must not fill the device's store: the oldest records go. */
const longestLog = 500_000
export function appendAuditLog(record: string): void {
  const log = storedLog()
  const whole = log ? log + recordSign + record : record
  storeLog(whole.length > longestLog ? whole.slice(whole.indexOf(recordSign, longestLog / 2) + 1) : whole)
}

/** What the running upload carries; records that come meanwhile follow it in the log. */
let sent = ''
let upload: Promise<void> = Promise.resolve()
let answered = (): void => {}
/** As long as a sign-out waits for the bank: a log whose answer is missed is sent once more. */
const patience = 3000
/** The running upload has its answer, or is no longer waited for. */
export const uploadEnded = (): Promise<void> => answeredInTime(upload, undefined, patience)

export function uploadLog(): void {
  const { plugin, server } = morvane
  const log = storedLog()
  if (plugin.auditReqd() !== 'Y' || !log) return
  sent = log
  upload = new Promise((resolve) => (answered = resolve))
  server.persistAuditLog(JSON.stringify({ morvaneAuditLogRequest: readRecords(log) }))
}

export function postAuditLog(body: string): void {
  const { server } = morvane
  postService(
    {
      header: server.getHeader('morvaneAuditLog', 'auditlog'),
      body: JSON.parse(body) as Record<string, unknown>,
      request: 'morvaneAuditLog',
      reply: 'morvaneAuditLog_Res',
    },
    (...reply) => server.persistauditlogCB(...reply),
  )
}

export const auditLogSent: ServerCallback = (_callId, _interfaceId, status, _errors, body) => {
  const answer = body?.morvaneAuditLogResponse as { status?: string } | undefined
  const log = storedLog()
  if (status === 'success' && answer?.status === 'success' && sent && log.startsWith(sent))
    storeLog(log.slice(sent.length + recordSign.length))
  sent = ''
  answered()
}

/** The times that were noted under a key end now, with one record. */
export function closeTime(key: 'SERVER' | 'LOGIN', field: string): void {
  guard(`Audit of ${key}`, () => {
    const { plugin, server } = morvane
    server.auditLog(key, plugin.retrieve(key), plugin.sysDateTime(), field)
    plugin.store(key, '')
  })
}

export function clearAuditDetails(): void {
  closeTime('LOGIN', 'morvaneLogoutRequest')
  guard('Audit upload', () => morvane.util.persistAuditLog())
}
