/*
 * Installs the template operations on `morvane.template`: saving the screen on display under a
 * name, and listing, painting and deleting what was saved. Calls go through `template` itself,
 * where the statements of `tableOps` are spread in and the dialog members come from a module that
 * is imported later. A ticked row yields the reference that selects the record to paint or delete.
 */
import './contract'
import { closePanel, guard, provide } from '#morvane'
import { among, matching } from '../database/sql'
import { multiSelected, tickedRows, valueIn } from '../dialogs/elements'
import { provideAtFirstUse } from '../first-use/provide'
import type { dialogOps } from './dialogs'
import { dialogIds, listTable } from './ids'
import { table, tableOps } from './table'

const { data, server, template, util } = morvane

const ticked = (): string[] => tickedRows(listTable).map((row) => valueIn(row, 1))

async function loadTemplate(reference: string | number): Promise<void> {
  // Remembered before the wait: if the launch id has changed by the time the row arrives, the
  // payload is dropped instead of being painted over another screen.
  const visit = loader.launchid
  const query = `SELECT SCREENPAYLOAD FROM ${table} WHERE ${among('TEMPLATEREFNO', [reference])}`
  const [row] = (await template.retrieveTemplateData(query)) ?? []
  if (!row || visit !== loader.launchid) return
  guard('Painting a template', () => {
    // Parsing comes before storing, so a payload that is not valid JSON throws while the stored
    // response is still untouched.
    server.storeResponse(JSON.parse(row.screenpayload ?? '') as Record<string, unknown>)
    server.loadResponse()
  })
}

provide(template, {
  ...tableOps,
  multiSelected,
  cancel: () => Object.values(dialogIds).forEach((id) => closePanel(id)),

  saveAsTemplate: async (name, screenId) => {
    if (!name) return util.displayMessage('MRV-TMP-007')
    // Both refusals return before `cancel`, so the panels stay open for another try.
    if (screenId !== data.scrid) return util.displayMessage('MRV-TMP-008')
    template.cancel()
    const isSaved = await template.insertQuery(name, screenId, JSON.stringify(data.buildScreen()))
    util.displayMessage(isSaved ? 'MRV-TMP-001' : 'MRV-TMP-002')
  },

  queryTemplates: async (SCREENID) => {
    const query = `SELECT TEMPLATEREFNO, TEMPLATENAME FROM ${table} WHERE ${matching({ SCREENID })} ORDER BY TEMPLATENAME`
    const rows = await template.retrieveTemplates(query)
    if (rows) template.showTemplatesData(rows)
  },

  paintTemplate: async () => {
    if (template.multiSelected(listTable)) return util.displayMessage('MRV-TMP-006')
    // More than one tick was refused above, so the first is the only one. It is read before
    // `cancel` closes the panels.
    const [reference] = ticked()
    if (!reference) return
    template.cancel()
    await template.loadTemplateData(reference, data.scrid)
  },
  loadTemplate,
  loadTemplateData: loadTemplate,

  deleteTemplateData: async () => {
    const references = ticked()
    // Without a tick no DELETE is sent, and the list is shown anew only after a delete that
    // worked.
    if (references.length && (await template.deleteTemplate(among('TEMPLATEREFNO', references))))
      await template.showTemplates()
  },
  deleteAllTemplates: async (SCREENID) => {
    const isDone = await template.deleteTemplate(matching({ SCREENID }), 'DELETEALL')
    util.displayMessage(isDone ? 'MRV-TMP-004' : 'MRV-TMP-005')
  },
})

const fetchDialogs = async (): Promise<typeof dialogOps> =>
  (await import('../../../ui/later/template-dialogs')).dialogOps
provideAtFirstUse(template, fetchDialogs, ['saveTemplate', 'showTemplates', 'show', 'addTblRow', 'showTemplatesData'])
