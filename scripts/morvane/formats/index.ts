/*
 * Puts the number, date, field and mask functions onto morvane.util, where screens and the
 * functions themselves look them up. One function serves formatDate, formatDateTime and
 * formatTime, so the patterns alone decide what is converted.
 */
import './contract'
import { provide } from '../names/provide'
import { formatDate, getFormattedDateValue, userDateFormat } from './dates'
import { changeTypeToText, formatAmount, formatNumberObj, getDecimalPoints } from './fields'
import { getIfaceId } from './interface-id'
import { convertNumber, formatLiteralToNumber, formatNumberToLiteral } from './literals'
import { getMaskedValue } from './mask'
import { formatNumber, getCcyDecFmtValue, lakh, million, unFormatNumber } from './numbers'

provide(morvane.util, {
  formatNumber,
  million,
  lakh,
  unFormatNumber,
  getCcyDecFmtValue,
  formatNumberToLiteral,
  formatLiteralToNumber,
  convertNumber,
  formatDate,
  formatDateTime: formatDate,
  formatTime: formatDate,
  getFormattedDateValue,
  // These three read morvane.data at each call, so patterns set later still count. The node is
  // ignored: every node gets the same default.
  getServerDateFormat: () => morvane.data.dfltserverDateFormat,
  getServerDateTimeFormat: () => morvane.data.dfltserverDateTimeFormat,
  getServerTimeFormat: () => morvane.data.dfltserverTimeFormat,
  userDateFormat,
  userDateTimeFormat: () => morvane.plugin.userDateTimeFormat(),
  getDecimalPoints,
  formatNumberObj,
  formatAmount,
  changeTypeToText,
  getMaskedValue,
  getIfaceId,
})
