/**
 * Copies the customer's settings from the device, by way of `plugin` and `util`, into
 * `morvane.user`, and one into `morvane.data`. `loadProjectDetails` runs it before it builds the
 * catalogue paths, since those contain `user.language`.
 */
const orElse = (value: string | null, otherwise: string): string => value || otherwise
/**
 * A setting that was never stored counts as on: null becomes 'NULL', which is neither word.
 */
const isOff = (value: string | null): boolean => ['N', 'FALSE'].includes(String(value).toUpperCase())

/** The customer's formats, language and theme, before any catalogue is named. */
export function loadUserSettings(): void {
  const { user, util, plugin, data } = morvane
  user.dateformat = util.userDateFormat()
  user.timeformat = plugin.userTimeFormat()
  user.datetimeformat = util.userDateTimeFormat()
  user.decimalseperator = plugin.decimalSeparator()
  user.numbermask = plugin.numberMask()
  user.thousandseperator = plugin.thousandSeparator()
  user.theme = plugin.getCurrentTheme()
  user.language = plugin.language()
  user.enableanimations = !isOff(plugin.retrieve('ENABLEANIMATIONS'))
  data.defaultauth = plugin.retrieve('DEFAULTAUTHORIZATION')
  user.logLevel = orElse(plugin.retrieve('MORVANELOGGINGLEVEL'), 'D')
  user.getLogLines = orElse(plugin.retrieve('NOOFLOGLINES'), '100')
  util.initLog(user.logLevel)
  user.trackLocation = plugin.retrieve('TRACKLOCATION')
}
