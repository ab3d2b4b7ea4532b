/*
 * Installs the amount and date functions as a global and as methods of guiutils and morvane.app;
 * importing it is enough. The amount methods rewrite a field in place, and the date methods that
 * take no argument read the bank's clock at each call.
 */
import './contract'
import { provide } from '#morvane'
import { format } from 'date-fns'
import { takeAmount } from './amount-field'
import { editedAmount, groupedAsGiven } from './money'
import { instantStamp, receiptStamp } from './stamps'
import { bankTime } from './bank-time'
import { isPreset } from '../validators/entries'

globalThis.getPaddedArray = (text, length) => text.padStart(length, '0').split('')

provide(guiutils, { today: () => bankTime() })
provide(morvane.app, {
  numbToAmntConv_func: groupedAsGiven,
  formatNumberamount: (field) => takeAmount(field),
  onFocusUnformatNo: (field) => {
    // Read before takeAmount, because setting the value can collapse the selection that tells a
    // tab from a press.
    const isSelected = field.selectionEnd !== field.selectionStart
    takeAmount(field, editedAmount)
    // Whoever comes by the tab key types over the old amount, not behind it. By a press, so does who has not typed it.
    if (isSelected) field.select()
    else field.addEventListener('click', () => isPreset(field) && field.select(), { once: true })
  },
  getCurrentDate: () => format(bankTime(), 'yyyy-MM-dd'),
  formatAMPM: (date) => format(date, 'h:mm:ss a'),
  generateDateTime: () => receiptStamp(),
  getDateTime: () => instantStamp(),
  getCurrentDateTimeString: () => format(bankTime(), 'yyyyMMddHHmmss'),
  randomString: (length, characters) =>
    Array.from({ length }, () => characters.charAt(Math.floor(Math.random() * characters.length))).join(''),
})
