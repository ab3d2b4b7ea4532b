/*
 * Launches the screen UIUX_SignOffBench from a single `Try` button and keeps no state of its own.
 */
import { onPage } from '#page'
import { section } from './section'
import { Try } from './try'

export default section({
  title: 'Sign-off',
  view: () => (
    <Try
      label="A held order, signed off by OTP, MPIN or face"
      call={onPage((page) => page.morvane.util.launchScreen('UIUX_SignOffBench'))}
    />
  ),
})
