/*
 * Puts the checks of form fields on `morvane.app` as this module loads, and starts the listeners
 * that keep refusals and the "91" of mobile fields. A check reads the field's value, then clears
 * its mark or passes a message key to `refuseEntry`, which leaves the entry standing. Checks of
 * groups take ids and look the elements up at each call. Results differ in sense: some are true
 * for a good value, some true for a wrong one, and others return nothing.
 */
import './contract'
import { allowGlobals, provide } from '#morvane'
import { readPaise, shownAmount } from '../formats/kit'
import { literal } from '../messages/kit'
import { filterAmount } from './amount-entry'
import { type BirthDateFault, birthDateFault, daysAhead } from './dates'
import { checkField, fieldChecks, markError } from './field-checks'
import { listenToEntries } from './entries'
import { allChosen, allFilled, eachElement } from './groups'
import { countryPrefix, isMobileNumber, isNoMobile } from './mobile'
import { listenToMobileFields } from './mobile-field'
import { listenToRefusals, refuseEntry } from './refusal'
import { correct, isDigitKey, isLetterKey, keepDigits, recordable } from './typing'
import { hasFourEqualDigits, isEmptyText, isPlainNumber, isRunOfDigits, passesVerhoeff } from './values'

type Field = HTMLInputElement

/** Whether a field holds a day that is accepted. */
function holdsDay(field: Field, accepts: (daysAhead: number) => boolean): boolean {
  const days = daysAhead(field.value)
  // 0 is today, and `undefined` is no day at all, which `accepts` must not see. Where days up to
  // today are taken, tomorrow gives 1 and is told as ERR_FUTUREDATE.
  const isAccepted = days !== undefined && accepts(days)
  if (isAccepted) markError(field, false)
  else void refuseEntry(field, days === undefined ? 'ERR_VALIDDATE' : days > 0 ? 'ERR_FUTUREDATE' : 'POPMSG_ID_130')
  return isAccepted
}

/**
 * The `Record` type demands a message for each fault, so a new fault does not compile without one.
 */
const birthDateRefusals: Record<BirthDateFault, `POPMSG_ID_${number}`> = {
  'no date': 'POPMSG_ID_130',
  'no such day': 'POPMSG_ID_130',
  'too old': 'POPMSG_ID_82',
  'in the future': 'POPMSG_ID_116',
}

const longestCpin = 14

listenToEntries()
// It listens on the document, so fields that are added to the page later are covered too.
listenToMobileFields()
listenToRefusals()

provide(morvane.app, {
  validatePan: (field) => void checkField(field, fieldChecks.validatePan),
  validateMobile: (field) => void checkField(field, fieldChecks.validateMobile),
  // True means wrong here, unlike `validName`. A lone "91" is refused as well, while
  // `validateMobile` passes over it as untouched.
  validateMobileNo: (field) => !checkField(field, fieldChecks.validateMobileNo),
  validateemail: (field) => void checkField(field, fieldChecks.validateemail),
  validateEmail: (field) => void checkField(field, fieldChecks.validateEmail),
  validName: (field) => checkField(field, fieldChecks.validName),
  validCustomerNumber: (field) => void checkField(field, fieldChecks.validCustomerNumber),
  validateAadhar: (field) => {
    // Comes first because `checkField` returns early on an empty field, and one emptied after a
    // refusal would keep its mark.
    markError(field, false)
    checkField(field, fieldChecks.validateAadhar)
  },
  passLenghtcheck: (field) => void checkField(field, fieldChecks.passLenghtcheck),
  // An empty field is accepted, since `Number('')` is 0.
  checkIsNum: (field) => (checkField(field, fieldChecks.checkIsNum) ? undefined : false),

  validateDateCommon: (field) => void holdsDay(field, () => true),
  validateTillToday: (field) => holdsDay(field, (days) => days <= 0),
  validateTillTodayError: (field) => holdsDay(field, (days) => days <= 0),
  validateAfterToday: (field) => holdsDay(field, (days) => days >= 0),
  validDateformat: (field) => {
    const fault = birthDateFault(field.value)
    if (fault) void refuseEntry(field, birthDateRefusals[fault])
    else markError(field, false)
  },

  amountEntered: (field) => {
    const shown = shownAmount(field.value)
    // Without a digit from 1 to 9 the amount is nothing, as in "0.00"; returning here leaves the
    // field as it was typed.
    if (!/[1-9]/.test(shown)) return void refuseEntry(field, 'POPMSG_ID_228')
    markError(field, false)
    field.value = shown
  },
  FT_validateAmount: (elementId) => {
    const field = document.getElementById(elementId) as Field
    const typed = field.value.trim()
    const empty = typed === '' || typed === 'null'
    // Counted in paise, so the least is one rupee: "1" gives 100 and is enough, "0.99" gives 99
    // and is not.
    const enough = isPlainNumber(typed) && (readPaise(typed) ?? Number(typed) * 100) >= 100
    markError(field, empty)
    if (!empty && !enough) void refuseEntry(field, 'FT-INV-AMT')
  },

  numeric: (field) => {
    field.value = keepDigits(field.value)
  },
  AmountValidation: filterAmount,
  securityAnswerValidation: (field) => correct(field, recordable),
  preFixWith91: (field) => {
    field.value ||= countryPrefix
  },
  cpin: (field) => {
    if (/[^\d.]/.test(field.value)) field.value = field.value.slice(0, -1)
    // Measured after a wrong last character has gone: 15 digits are refused but stay in the field.
    if (field.value.length > longestCpin) void refuseEntry(field, 'POPMSG_ID_111')
  },

  // A mobile field with its bare "91" counts as empty here, but as filled in `performValidation`.
  // An id without an element counts as empty in both.
  validateMandatory: (ids) => allFilled(ids, isNoMobile),
  performValidation: (ids) => allFilled(ids, (value) => value === ''),
  validatedropdown: allChosen,
  addMandatory: (ids) => eachElement(ids, (element) => element.classList.add('irequired')),
  DropDownmandatoryLabel: (ids) => morvane.app.addMandatory(ids.map((id) => `${id}_lbl`)),
  addErrorClass: (ids) => eachElement(ids, (element) => markError(element, true)),
  // Clearing the mark also drops a recorded refusal, so the entry no longer holds its form back.
  removeErrorClass: (ids) => eachElement(ids, (element) => markError(element, false)),
  validFields: (ids) => morvane.app.removeErrorClass(ids),
  populateDropDownofcountry: (value, text, select) => select.add(new Option(text, value)),

  mobValidation: (value) => !isMobileNumber(value),
  isValidValue: isEmptyText,
  isValidDropdown: (value) => isEmptyText(value) || value === literal('LIT_PLEASESELECT'),
  aadhaarValidation: passesVerhoeff,
  // "1111" and "4321" fail, "1357" passes.
  mpinPasswordCriteriaCheck: (pin) => !morvane.app.checkSameNumber(pin) && !morvane.app.checkSequentialNumber(pin),
  checkSameNumber: hasFourEqualDigits,
  checkSequentialNumber: isRunOfDigits,
  checkInLimit: () => true,
  validatePhone: () => {},
})

globalThis.isChars = isLetterKey
globalThis.isNumericValues = isDigitKey
allowGlobals(['isChars', 'isNumericValues'])
