/*
 * Sets up the microfinance complaint, where one picks a kind and may describe what happened.
 */
import { TextArea } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { microfinancePage } from './form'
import { complaints, texts } from './texts'

export default microfinancePage({
  screen: 'UIUX_MFIRaiseGrievance',
  title: serviceNames.complaint,
  about: texts.aboutComplaint,
  label: texts.complaint,
  choices: complaints,
  // Has the same id, mfiText, as the new address on the contact page, but here it is optional and
  // visible from the start.
  fields: () => <TextArea id="mfiText" label={texts.whatHappened} optional maxlength={500} />,
})
