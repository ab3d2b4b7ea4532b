import { format } from 'date-fns'
import { bankTime } from '../../page/formats/bank-time'

/** When this visit first asked something of the bank. The time stays until somebody signs out. */
export function firstUse(): string {
  const { plugin } = morvane
  const key = 'PLUGIN.LOGINTIMESTAMP'
  if (!plugin.retrieve(key)) plugin.store(key, format(bankTime(), 'EEE, dd MM yyyy HH:mm:ss'))
  return plugin.retrieve(key)!
}
