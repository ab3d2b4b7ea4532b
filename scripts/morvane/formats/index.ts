import './contract'
import { provide } from '../names/provide'

provide(morvane.util, {
  userDateFormat: () => morvane.plugin.userDateFormat() || 'dd-MMM-yyyy',
  userDateTimeFormat: () => morvane.plugin.userDateTimeFormat(),
})
