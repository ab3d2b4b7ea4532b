import { residentWalks } from './resident'

const afterChoosingARecord = ['ViewPayBills', 'OrderHistoryStatement']
/** Its entry says that it is for the site. */
const forTheSite = ['GSTChallan']

residentWalks('a narrow phone in Tamil', {
  layout: 'phone',
  language: 'ta',
  width: 360,
  outOfReach: [...afterChoosingARecord, ...forTheSite],
})
