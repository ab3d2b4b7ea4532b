/*
 * Offers one button that opens the page with the charts, gauges and device actions.
 */
import { onPage } from '#page'
import { section } from './section'
import { Try } from './try'

export default section({
  title: 'Charts, gauges and the map',
  view: () => (
    <Try
      label="One of each, and the device actions"
      call={onPage((page) => page.morvane.util.launchScreen('UIUX_Charts'))}
    />
  ),
})
