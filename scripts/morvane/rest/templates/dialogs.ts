/*
 * Builds the dialogs for saving and for choosing a template, opens them and fills the list. Both
 * go through open, which installs the dialog and keeps its id in modal, where show finds it. The
 * list begins with a single hidden row; showTemplatesData later adds rows and writes the values by
 * element id. Those ids end in the row number, so listRow, addTblRow and showTemplatesData have to
 * agree on them.
 */
import { openPanel } from '#morvane'
import { button, byId, closeButton, install, make, textField, words } from '../dialogs/elements'
import { dialogIds, listTable } from './ids'

/** The two dialogs: one asks for a name, the other lists the screen's templates. */
const rowId = (row: number): string => `fgp_templatetbl_row_${row}`
const close = (): void => morvane.template.cancel()

function dialog(id: string, title: string, ...content: Node[]): HTMLElement {
  const inside = make('div', { class: 'dialogqelt' }, make('h2', {}, title), ...content)
  const frame = make('div', { id: `${id}modalwindow`, class: 'modalwindow' }, closeButton(close), inside)
  return make('div', { id, class: 'modalscreen' }, make('div', { class: 'column' }, frame))
}

const buttonBar = (...buttons: Node[]): HTMLElement =>
  make('ul', { class: 'actions' }, ...buttons.map((one) => make('li', {}, one)))

function saveDialog(): HTMLElement {
  const { data, template } = morvane
  // Trimmed first, so a name of blanks arrives as an empty text.
  const save = (): void => void template.saveAsTemplate(data.getElemValue('templatename').trim(), data.scrid)
  const name = textField('templatename', words('LIT_TMP_NAME'), save)
  name.querySelector('input')!.autofocus = true
  const buttons = buttonBar(
    button({ class: 'button' }, save, words('LIT_TMP_SAVE')),
    button({ class: 'button secondary' }, close, words('LIT_DISP_CANCEL')),
  )
  return dialog(dialogIds.save, words('LIT_TMP_SAVE_TITLE'), name, buttons)
}

function listDialog(): HTMLElement {
  const { template } = morvane
  const headings = (['LIT_TMP_CHOOSE', 'LIT_TMP_NUMBER', 'LIT_TMP_NAME'] as const).map((code) =>
    make('th', { scope: 'col' }, words(code)),
  )
  const head = make('thead', { class: 'for-readers' }, make('tr', {}, ...headings))
  const list = make('table', { id: listTable, class: 'template-list' }, head, make('tbody', {}, listRow(0)))
  // Row 0 is there from the start, but hidden until there is a template for it. addTblRow also
  // finds the table body through this row.
  list.tBodies[0]!.rows[0]!.classList.add('viewhidden')
  const buttons = buttonBar(
    button({ class: 'button' }, () => void template.paintTemplate(), words('LIT_TMP_LOAD')),
    button({ class: 'button secondary' }, () => void template.deleteTemplateData(), words('LIT_UI_DELETE')),
  )
  // Hidden at first, so that the list does not claim to be empty before the query has been
  // answered.
  const none = make('p', { id: 'templatesnone', class: 'dispnone', role: 'status' }, words('LIT_TMP_NONE'))
  return dialog(dialogIds.list, words('LIT_TMP_LIST_TITLE'), list, none, buttons)
}

function listRow(row: number): HTMLElement {
  const name = `templatename_${row}`
  // The box has no text of its own; it takes its accessible name from the name field in the same
  // row.
  const box = make('input', { type: 'checkbox', 'aria-labelledby': name })
  const cells = [
    make('label', { class: 'choice' }, box),
    make('input', { id: `templaterefno_${row}`, type: 'text', class: 'dispnone' }),
    make('input', { id: name, type: 'text', readonly: '', tabindex: '-1', 'aria-label': words('LIT_TMP_NAME') }),
  ].map((content) => make('td', {}, content))
  // A click on the name ticks the box too, which makes the whole cell a target.
  cells[2]!.addEventListener('click', () => box.click())
  return make('tr', { id: rowId(row), rowno: String(row) }, ...cells)
}

/**
 * Row 0 is merely uncovered, and a row that exists is not added twice. New rows go to the end, so
 * they have to be asked for in ascending order. Without an open list nothing happens.
 */
function addTblRow(row: number): void {
  if (row === 0) byId(rowId(0))?.classList.remove('viewhidden')
  else if (!byId(rowId(row))) byId(rowId(0))?.parentElement?.append(listRow(row))
}

const showTemplatesData: MorvaneTemplate['showTemplatesData'] = (rows) => {
  const { data, template } = morvane
  // The row has to exist before its fields can be set by id: the second template fills
  // templaterefno_1 and templatename_1.
  for (const [at, { templaterefno, templatename }] of rows.entries()) {
    template.addTblRow(at)
    data.setElemValue(`templaterefno_${at}`, templaterefno)
    data.setElemValue(`templatename_${at}`, templatename)
  }
  // Notice and buttons take turns: with three templates the buttons show, with none the notice
  // does.
  byId('templatesnone')?.classList.toggle('dispnone', rows.length > 0)
  byId(dialogIds.list)
    ?.querySelector('.actions')
    ?.classList.toggle('dispnone', rows.length === 0)
}

/**
 * Id of the dialog opened last; show reads it when called, so it must be set before.
 */
let modal = ''
function open(built: HTMLElement): void {
  install(built)
  modal = built.id
  morvane.template.show()
}

export const dialogOps = {
  saveTemplate: () => open(saveDialog()),
  showTemplates: () => {
    // Opened before the query starts, so the answer finds a table to fill. The promise returned is
    // the query's.
    open(listDialog())
    return morvane.template.queryTemplates(morvane.data.scrid)
  },
  show: () => openPanel(modal),
  addTblRow,
  showTemplatesData,
} satisfies Partial<MorvaneTemplate>
