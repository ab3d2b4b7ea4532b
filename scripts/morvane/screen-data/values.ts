import type { ScreenElement } from './contract'

/** Between the server's form, which the screen data holds, and the customer's, which the page shows. */
export const getID: MorvaneData['getID'] = (node, element, row) => {
  const { idSeperator, recSeperator } = morvane.data
  const tail = morvane.util.isNull(row) || Number(row) === -1 ? '' : `${recSeperator}${row}`
  return `${node}${idSeperator}${element}${tail}`
}

export const pageElement = ({ node, name }: ScreenElement, row: number): HTMLElement | null =>
  document.getElementById(morvane.data.getID(node ?? '', name ?? '', row))

type Conversion = (text: string, element: ScreenElement, field: HTMLElement, row: number) => string | number
interface Conversions {
  readonly toServer: Conversion
  readonly toPage: Conversion
}

const datePattern = (field: HTMLElement): string =>
  field.getAttribute('type')?.toUpperCase() === 'DATE' ? morvane.data.widgetdateformat : morvane.user.dateformat

const number: Conversions = {
  toServer: (text, { donotformat }) =>
    donotformat === 'N' ? morvane.util.unFormatNumber(text, morvane.user.thousandseperator) : text,
  toPage: (text, element, _field, row) => {
    if (element.donotformat !== 'N') return text
    const { data, user, util } = morvane
    const decimals = util.getDecimalPoints(element, row)
    data.displayasliteral = element.displayasliteral ?? 'N'
    return util.formatNumber(text, user.decimalseperator, user.thousandseperator, decimals, user.numbermask)
  },
}
const conversions: Readonly<Record<string, Conversions>> = {
  NUMBER: number,
  INTEGER: number,
  TIME: {
    toServer: (text, { node = '' }) =>
      morvane.util.formatTime(text, morvane.user.timeformat, morvane.util.getServerTimeFormat(node)),
    toPage: (text, { node = '' }) =>
      morvane.util.formatTime(text, morvane.util.getServerTimeFormat(node), morvane.user.timeformat),
  },
  DATETIME: {
    toServer: (text, { node = '' }) =>
      morvane.util.formatDateTime(text, morvane.user.datetimeformat, morvane.util.getServerDateTimeFormat(node)),
    toPage: (text, { node = '' }) =>
      morvane.util.formatDateTime(text, morvane.util.getServerDateTimeFormat(node), morvane.user.datetimeformat),
  },
  DATE: {
    toServer: (text, { node = '' }, field) =>
      morvane.util.formatDate(text, datePattern(field), morvane.util.getServerDateFormat(node)),
    toPage: (text, { node = '' }, field) =>
      morvane.util.formatDate(text, morvane.util.getServerDateFormat(node), datePattern(field)),
  },
}

export const getValue: MorvaneData['getValue'] = (element, row) => {
  const field = pageElement(element, row)
  if (!field) return ''
  const text = morvane.data.getObjValue(field)
  const value = conversions[element.dtyp ?? '']?.toServer(text, element, field, row) ?? text
  if (element.isarray !== 'Y') return value
  const list = String(value)
  return list.indexOf(',') > 0 ? list.split(',') : [value]
}

export const setValue: MorvaneData['setValue'] = (element, row, value) => {
  const field = pageElement(element, row)
  if (!field) return
  const text = morvane.util.isNull(value) ? '' : String(value)
  const conversion =
    field.tagName === 'IMG' || element.maskformat || !text ? undefined : conversions[element.dtyp ?? '']
  const shown = String(conversion?.toPage(text, element, field, row) ?? text)
  dropOtherChoice(field, shown)
  morvane.data.setObjValue(field, shown)
}

const placeholders = ['', 'select', '0']
/** A value that no option has must not leave the choice of the record shown before. */
function dropOtherChoice(field: HTMLElement, value: string): void {
  if (field instanceof HTMLSelectElement) {
    const options = [...field.options].map((option) => option.value)
    if (!options.includes(value))
      field.selectedIndex = options[0] !== undefined && placeholders.includes(options[0]) ? 0 : -1
  } else if ((field.tagName === 'LI' || field.tagName === 'DIV') && field.getAttribute('mrvtype') !== 'toggleswitch') {
    for (const option of field.querySelectorAll<HTMLInputElement>('input[type="radio"]')) option.checked = false
  }
}

export const setMask: MorvaneData['setMask'] = (element, row, value) => {
  const field = pageElement(element, row)
  if (!field || !element.maskformat || !['STRING', 'INTEGER', 'NUMBER'].includes(element.dtyp ?? '')) return
  const masked = morvane.util.getMaskedValue(element.maskformat, morvane.util.isNull(value) ? '' : String(value))
  const isFixed = field.hasAttribute('readonly') || field.hasAttribute('disabled')
  if (field.tagName === 'P' || field.tagName === 'SPAN') {
    if (!isFixed) field.textContent = masked
  } else if (isFixed && field instanceof HTMLInputElement) {
    if (!['hidden', 'CHECKBOX'].includes(field.getAttribute('type') ?? '')) field.value = masked
  } else if (isFixed && field instanceof HTMLTextAreaElement) {
    field.value = masked
  } else if (isFixed && field instanceof HTMLSelectElement && element.dtyp !== 'NUMBER') {
    const option = field.selectedOptions[0]
    if (option) option.text = masked
  }
}
