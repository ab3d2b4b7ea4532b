import { askHook, callHook } from '../../names/guard'
import type { ElementDefinition } from '../definition'
import type { Field } from './contract'
import { faultOfPattern, faultOfSize, faultOfText, malformed, missing, noDate } from './rules'

const rulesOf = (field: Element): Partial<ElementDefinition> =>
  morvane.data.scrmetadata.elmsmap[morvane.util.getObjIdWORowNumber(field)] ?? {}

const hooked =
  (name: string, check: (field: Field) => string) =>
  (field: Field): string => {
    const fault = askHook(`preValidate${name}`, field) ? check(field) : ''
    callHook(`postValidate${name}`, field)
    return fault
  }

export const validateString = hooked('String', (field) => faultOfText(morvane.data.getObjValue(field), rulesOf(field)))

export const validateNumber = hooked('Number', (field) => {
  const { data, util, val, user } = morvane
  const rules = rulesOf(field)
  const value = data.getObjValue(field)
  if (!value) return rules.mand === 'Y' ? missing : ''
  if (!(rules.dtyp === 'INTEGER' ? val.isInt(value) : val.isNumber(value))) return malformed
  return faultOfSize(Number(util.unFormatNumber(value, user.thousandseperator)), rules) || faultOfPattern(value, rules)
})

export const validateDate = hooked('Date', (field) => {
  const { data, user, val } = morvane
  const value = data.getObjValue(field)
  if (!value) return rulesOf(field).mand === 'Y' ? missing : ''
  return val.isDate(
    value,
    field.getAttribute('type')?.toUpperCase() === 'DATE' ? data.widgetdateformat : user.dateformat,
  )
    ? ''
    : noDate
})

export const validateInputAct: MorvaneVal['validateInputAct'] = (field, showMessage) => {
  if (!field) return ''
  const { val, util } = morvane
  const { dtyp = 'STRING', mand = 'N' } = rulesOf(field)
  const check =
    dtyp === 'NUMBER' || dtyp === 'INTEGER'
      ? val.validateNumber
      : dtyp === 'DATE'
        ? val.validateDate
        : val.validateString
  const fault = field.value || mand === 'Y' ? check(field) : ''
  if (!fault) val.removeClass(field)
  else if (!field.parentElement?.classList.contains('viewhidden')) {
    val.addClass(field)
    if (showMessage) util.displayMessage(fault, util.displayMessageCallBack)
  }
  return fault
}

const checked = 'input:not([type="radio" i], [type="checkbox" i], .pagination-input), select'
/** Rows that are kept for later use hold no entry of the customer. */
const hiddenRow = ':is(tr, li[rowno]):is(.viewhidden, .dispnone)'

export const validateScreen: MorvaneVal['validateScreen'] = () => {
  const fields = [...(document.getElementById(morvane.data.scrdiv)?.querySelectorAll<Field>(checked) ?? [])]
  const faults = fields
    .filter((field) => !field.closest(hiddenRow))
    .map((field) => morvane.val.validateInputAct(field, false))
  return faults.every((fault) => !fault)
}

const markable = ['INPUT', 'LI', 'SELECT', 'TEXTAREA', 'DD', 'P', 'SPAN', 'A']
/** The element that shows the mark: for a date that stands behind its hidden input, the date. */
function markedBy(element: Element): Element | null {
  const type = element.getAttribute('type')?.toLowerCase()
  if (element.tagName === 'INPUT' && type === 'hidden')
    return element.classList.contains('morvane_date') ? element.nextElementSibling : null
  return markable.includes(element.tagName) && type !== 'checkbox' ? element : null
}
export const mark = (element: Element, isWrong: boolean): void => {
  const shown = markedBy(element)
  if (!shown) return
  shown.classList.toggle('input-error', isWrong)
  if (isWrong) shown.setAttribute('aria-invalid', 'true')
  else shown.removeAttribute('aria-invalid')
}
