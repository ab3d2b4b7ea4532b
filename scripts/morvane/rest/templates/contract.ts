/*
 * Describes what morvane.template offers and merges it into the global MorvaneTemplate interface,
 * so that callers need no import for the types. The members fall into three groups, for templates,
 * dialogs and the table, which lets a module supply just its own part.
 */
import type { SqlAnswer } from '../../../container/device-database'
import type { Outcome, Row } from '../database/statements'

export type TemplateAction = 'INSERT' | 'DELETE' | 'DELETEALL' | 'GET' | 'LOAD'
type Load = (reference: string | number, screenId?: string) => Promise<void>

/** A template is a named copy of a screen's data, kept on the device for that screen. */
interface TemplateOps {
  saveTemplate: () => void
  /**
   * The name may be undefined, so an implementation has to cope with that as well as with an empty
   * text.
   */
  saveAsTemplate: (name: string | undefined, screenId: string) => Promise<void>
  showTemplates: () => Promise<void>
  /** Both act on what is ticked in the list. */
  paintTemplate: () => Promise<void>
  deleteTemplateData: () => Promise<void>
  deleteAllTemplates: (screenId: string) => Promise<void>
  loadTemplate: Load
  loadTemplateData: Load
  queryTemplates: (screenId: string) => Promise<void>
}

interface DialogOps {
  show: () => void
  cancel: () => void
  addTblRow: (row: number) => void
  showTemplatesData: (rows: readonly Row[]) => void
  multiSelected: (table: string) => boolean
}

interface TableOps {
  insertQuery: (name: string, screenId: string, payload: string) => Promise<boolean>
  deleteTemplate: (condition: string, action?: TemplateAction) => Promise<boolean>
  /**
   * The type keeps undefined apart from an empty list, so callers have to handle both.
   */
  retrieveTemplates: (statement: string) => Promise<Row[] | undefined>
  retrieveTemplateData: (statement: string) => Promise<Row[] | undefined>
  templateData: (statement: string) => void
  templateSuccess: (answer: SqlAnswer) => void
  templateFailure: (answer?: object) => void
  /**
   * Takes a finished outcome, whereas templateSuccess gets the database's raw answer.
   */
  executeSqlCallBack: (outcome: Outcome) => void
  getTemplateAction: () => string
  setTemplateAction: (action: TemplateAction) => void
}

declare global {
  interface MorvaneTemplate extends TemplateOps, DialogOps, TableOps {}
}
