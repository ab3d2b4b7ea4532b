/*
 * Launches the screen UIUX_GatesBench at the press of one `Try` button, which shows the answer.
 */
import { onPage } from '#page'
import { section } from './section'
import { Try } from './try'

export default section({
  title: 'Account gates',
  view: () => (
    <Try
      label="Mandate holders, new payees, amounts"
      call={onPage((page) => page.morvane.util.launchScreen('UIUX_GatesBench'))}
    />
  ),
})
