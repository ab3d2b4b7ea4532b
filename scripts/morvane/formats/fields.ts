/** Number fields of the page: how many decimals they have, and how they look while and after they are typed in. */
const elementOf = (field: Element): ReturnType<typeof find> => find(morvane.util.getObjIdWORowNumber(field))
const find = (id: string): MorvaneData['scrmetadata']['elmsmap'][string] | undefined => morvane.data.scrmetadata.elmsmap[id]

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

/** Shows the decimals typed so far and no more: zeros filled in while typing would take the place of the next digit. */
export const formatAmount: MorvaneUtil['formatAmount'] = (field) => {
  const { user, util, val } = morvane
  const [, typed] = field.value.split(user.decimalseperator)
  if (typed === '' && field.value.split(user.decimalseperator).length === 2) return
  const plain = util.unFormatNumber(field.value, user.thousandseperator)
  const decimals = Math.min(typed?.length ?? 0, util.getDecimalPoints(elementOf(field), util.getObjRowNumber(field)))
  const shown = val.isNumber(plain) ? util.formatNumber(plain, user.decimalseperator, user.thousandseperator, decimals, user.numbermask) : plain.slice(0, -1)
  if (shown !== field.value) rewrite(field, shown)
}

/** Keeps the caret behind the digit it stood behind. */
function rewrite(field: HTMLInputElement, text: string): void {
  const separator = morvane.user.thousandseperator
  const digitsBefore = field.value.slice(0, field.selectionEnd ?? undefined).replaceAll(separator, '').length
  field.value = text
  if (field.selectionEnd === null || field !== document.activeElement) return
  let caret = 0
  for (let digits = 0; digits < digitsBefore && caret < text.length; caret += 1) if (text[caret] !== separator) digits += 1
  field.setSelectionRange(caret, caret)
}

export const changeTypeToText: MorvaneUtil['changeTypeToText'] = (field) => {
  if (field.type === 'number') field.type = 'text'
}
