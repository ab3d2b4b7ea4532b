import { postService } from '../service'

const flags = ['gfatal', 'gerror', 'gwarning', 'ginfo', 'gdebug'] as const
type Flag = (typeof flags)[number]
const levels: Record<string, number> = { FATAL: 1, ERROR: 2, WARN: 3, INFO: 4, DEBUG: 5, ALL: 5 }

export function initLog(level: string): void {
  const { util } = morvane
  if (level === 'OFF') for (const flag of flags) util[flag] = false
  for (const flag of flags.slice(0, levels[level] ?? 0)) util[flag] = true
}

const kinds: Record<string, Flag> = {
  E: 'gerror',
  ERROR: 'gerror',
  W: 'gwarning',
  WARN: 'gwarning',
  I: 'ginfo',
  INFO: 'ginfo',
  D: 'gdebug',
  DEBUG: 'gdebug',
}
const append = (message: string): void => {
  morvane.data.logmessages += `${message}~`
}

export function debug(type: string, message: string): void {
  const { util, plugin } = morvane
  const sending = plugin.retrieve('MORVANESENDLOG')
  if (sending === 'N') return
  const flag = kinds[type]
  if (flag && util[flag]) append(message)
  else if (['F', 'FATAL'].includes(type) && util.gfatal) fatal(message, sending)
  else if (['A', 'ALL'].includes(type) && flags.some((name) => util[name])) append(message)
}

function fatal(message: string, sending: string | null): void {
  const { util } = morvane
  if (sending !== 'C' && sending !== 'Y') return
  append(message)
  if (sending === 'C') util.displayMessage('MRV-CNT-198', util.displayFatalLogMsgCB)
  else util.callSendLog()
}

/** The last messages of the log, each with the sign that follows it. */
export function lastLines(log: string, count: number): string {
  const messages = log.split('~').slice(0, -1)
  return messages
    .slice(Math.max(messages.length - count, 0))
    .map((message) => `${message}~`)
    .join('')
}

export const callSendLog = (): void =>
  morvane.server.sendLog(lastLines(morvane.data.logmessages, Number(morvane.user.getLogLines)))

export function sendLog(error: string): void {
  const { server, plugin, util } = morvane
  const header = server.getHeader('morvaneErrorLogging', 'serverScr')
  const isUnknown = ['SERVER.SESSIONID', 'SERVER.REQUESTKEY'].every((key) =>
    ['', 'null'].includes(plugin.retrieve(key) ?? ''),
  )
  postService(
    {
      header: isUnknown ? { ...header, userId: 'SYSTEM_LOG' } : header,
      body: { morvaneErrorLoggingRequest: { error } },
      request: 'morvaneErrorLogging',
      reply: 'morvaneErrorLogging_Res',
    },
    util.postSendLogcallback,
  )
}
