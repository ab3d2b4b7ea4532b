import './contract'
import { readDate } from '../../formats/dates'
import { provide } from '../../names/provide'
import { mark, validateDate, validateInputAct, validateNumber, validateScreen, validateString } from './fields'

const numberForm = /^\s*[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?\s*$/i

provide(morvane.val, {
  validateScreen,
  validateInputAct,
  validateString,
  validateNumber,
  validateDate,
  validateInput: (field) => morvane.val.validateInputAct(field, true),
  addClass: (element) => mark(element, true),
  removeClass: (element) => mark(element, false),

  isNumber: (value) => {
    const text = morvane.util.unFormatNumber(String(value ?? ''), morvane.user.thousandseperator)
    return numberForm.test(text) && Number.isFinite(Number(text))
  },
  isInt: (value) => morvane.val.isNumber(value) && !String(value).includes('.'),
  isFloat: (value) => morvane.val.isNumber(value) && String(value).includes('.'),
  isString: (value): value is string => typeof value === 'string',
  isDate: (value, pattern) => readDate(String(value), pattern) !== undefined,

  validatePassword: (_userId, old, changed, confirmation) => {
    const { displayMessage, displayMessageCallBack } = morvane.util
    const absent = (['New', 'Confirm', 'Old'] as const).find(
      (name) => !{ New: changed, Confirm: confirmation, Old: old }[name],
    )
    if (absent) displayMessage('MRV-SVR-PNL', absent, displayMessageCallBack)
    else if (old === changed) displayMessage('MRV-PSW-RULE', displayMessageCallBack)
    else if (changed !== confirmation) displayMessage('MRV-SVR-PNC', displayMessageCallBack)
    else return true
    return false
  },
})
