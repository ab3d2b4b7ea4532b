/*
 * Sets up the microfinance request to change an address or a mobile number. The choice decides
 * which field is needed, so a change of it calls contactChosen.
 */
import { MobileField, TextArea } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { texts as menus } from '../shared/menus/texts'
import { microfinancePage, on } from './form'
import { texts } from './texts'

export default microfinancePage({
  screen: 'UIUX_MFIAddressChange',
  title: serviceNames.changeContact,
  about: texts.aboutContact,
  label: texts.contact,
  choices: [menus.address, words.mobile],
  chosen: on((app) => app.contactChosen()),
  // Both fields are drawn hidden, because nothing has been chosen yet; the view itself never
  // reveals one.
  fields: () => (
    <>
      <TextArea id="mfiText" label={texts.newAddress} maxlength={250} hidden />
      <MobileField id="mfiMobile" label={texts.newMobile} hidden />
    </>
  ),
})
