import type { ElementDefinition } from '../screen-data/definition'

/** Number fields of the page: how many decimals they have, and how they look while and after they are typed in. */
const elementOf = (field: Element): ElementDefinition | undefined =>
  morvane.data.scrmetadata.elmsmap[morvane.util.getObjIdWORowNumber(field)]

export const getDecimalPoints: MorvaneUtil['getDecimalPoints'] = (element, row) => {
  const { data, util } = morvane
  if (element?.dtyp === 'INTEGER') return 0
  if (!element?.relid) return util.getInt(element?.maxdec) ?? data.dfltdecimals
  const related = row === -1 ? element.relid : `${element.relid}${data.recSeperator}${row}`
  const currency = element.relid === data.idSeperator ? '' : data.getElemValue(related)
  return util.getInt(data.ccys[currency]?.decimals) ?? data.dfltdecimals
}

export const formatNumberObj: MorvaneUtil['formatNumberObj'] = (field) => {
  const { user, util, val } = morvane
  if (!field.value) return
  field.value = String(util.formatLiteralToNumber(field.value))
  if (val.validateNumber(field)) {
    field.value = ''
    return
  }
  if (!val.isNumber(field.value)) return util.displayMessage('MRV-CNT-078')
  const decimals = util.getDecimalPoints(elementOf(field), util.getObjRowNumber(field))
  const plain = util.unFormatNumber(field.value, user.thousandseperator)
  field.value = util.formatNumber(plain, user.decimalseperator, user.thousandseperator, decimals, user.numbermask)
}

/** A keystroke that leaves no number is taken back. */
export const formatAmount: MorvaneUtil['formatAmount'] = (field) => {
  const { value } = field
  const caret = field.selectionEnd ?? value.length
  const shown = groupedWhileTyping(field, value)
  if (shown !== undefined) return rewrite(field, shown, value.slice(0, caret))
  const kept = value.slice(0, Math.max(0, caret - 1))
  const rest = kept + value.slice(caret)
  rewrite(field, groupedWhileTyping(field, rest) ?? rest, kept)
}

/** Shows the decimals typed so far and no more: zeros filled in while typing would take the place of the next digit. */
function groupedWhileTyping(field: HTMLInputElement, text: string): string | undefined {
  const { user, util, val } = morvane
  const [, typed = '', ...more] = text.split(user.decimalseperator)
  if (text.endsWith(user.decimalseperator) && !more.length) return text
  const plain = util.unFormatNumber(text, user.thousandseperator)
  if (!val.isNumber(text)) return undefined
  const decimals = Math.min(typed.length, util.getDecimalPoints(elementOf(field), util.getObjRowNumber(field)))
  return util.formatNumber(plain, user.decimalseperator, user.thousandseperator, decimals, user.numbermask)
}

/** Keeps the caret behind the digit it stood behind. */
function rewrite(field: HTMLInputElement, text: string, before: string): void {
  if (text === field.value) return
  const separator = morvane.user.thousandseperator
  const digits = before.replaceAll(separator, '').length
  field.value = text
  if (field.selectionEnd === null || field !== document.activeElement) return
  let caret = 0
  for (let passed = 0; passed < digits && caret < text.length; caret += 1) if (text[caret] !== separator) passed += 1
  field.setSelectionRange(caret, caret)
}

export const changeTypeToText: MorvaneUtil['changeTypeToText'] = (field) => {
  if (field.type === 'number') field.type = 'text'
}
