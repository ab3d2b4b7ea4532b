import { format } from 'date-fns'
import { askList, bankTime, neededSetting, quietly, readText } from '#core'

/** Hours are "09:00 - 18:00", the time "17:59". The closing minute is outside. */
function isWithin(hours: string, time: string): boolean {
  const [start = '', end = ''] = hours.split('-').map((part) => part.trim())
  return time >= start && time < end
}

/** Whether officers take calls now. Where the bank does not say, the last answer holds. */
export async function askCallHours(): Promise<boolean> {
  const [{ rows }, clock] = await quietly(() =>
    Promise.all([
      askList('getSystemParam', [neededSetting('VIDEOCALLHOURS')]),
      askList('getCurrentTimestamp', ['HH24:MI']),
    ]),
  )
  const [hours, label = ''] = readText(rows[0]?.SYSTEM_VAR_VALUE).split('|')
  if (!hours) return videoOfficeTiming
  videochattime = hours.trim()
  videochatTimeMSG = label
  if (clock.status !== 'success') return videoOfficeTiming
  videosystime = readText(clock.rows[0]?.CURRENTTIMESTAMP) || format(bankTime(), 'HH:mm')
  return (videoOfficeTiming = isWithin(videochattime, videosystime))
}
