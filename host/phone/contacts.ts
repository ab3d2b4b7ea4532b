/*
 * Answers a contact request from a fixed list: the phone's state may refuse it, otherwise the
 * person chooses one and the page gets the whole record. Refusal and no choice fail with different
 * codes.
 */
import { operation, Refusal } from '../common/answer'
import type { AndroidBridge } from '../contract'
import { choose } from './sheet'
import type { Phone } from './state'

/**
 * Numbers come spaced, hyphenated, short or not at all, so the page meets each form.
 */
const contacts = [
  { name: 'Anita Rao', phoneno: ['+91 98765 43210'] },
  { name: 'Ravi Kumar', phoneno: ['099000-12345', '080 2345 6789'] },
  { name: 'Green Leaf Grocers', phoneno: ['1800'] },
  { name: 'Suma (no number)', phoneno: [] },
]

export const addressBook = (phone: Phone): Partial<AndroidBridge> => ({
  fetchContact: operation(async () => {
    if (phone.state.contacts === 'refused')
      throw new Refusal({ errorCode: 'MRV-CNT-207', errorMessage: 'The app may not read the contacts' })
    const contact = await choose(
      'Contacts',
      contacts.map((one) => [[one.name, ...one.phoneno].join(' · '), one] as const),
    )
    if (!contact) throw new Refusal({ errorCode: 'MRV-CNT-201', errorMessage: 'No contact was chosen' })
    return contact
  }),
})
