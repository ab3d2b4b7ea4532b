/*
 * Stores templates in one database table and turns each operation into an SQL statement.
 * `statements` sends it through `templateData`; the answer comes back by `templateSuccess` or
 * `templateFailure` to `executeSqlCallBack`, which completes the statement. The action that goes
 * with it is kept in the plugin's store.
 */
import { insertion } from '../database/sql'
import { execute, outcomeOf, Statements } from '../database/statements'
import type { TemplateAction } from './contract'

export const table = 'TB_TESK_TEMPLATE_DATA'

/** The table itself refuses a name that the screen has already. */
const statements = new Statements<TemplateAction>(
  `CREATE TABLE IF NOT EXISTS ${table} (TEMPLATEREFNO INTEGER PRIMARY KEY AUTOINCREMENT, ` +
    'TEMPLATENAME TEXT, SCREENID TEXT, SCREENPAYLOAD TEXT, UNIQUE (TEMPLATENAME, SCREENID))',
  (statement) => morvane.template.templateData(statement),
  (action) => morvane.template.setTemplateAction(action),
)

export const tableOps = {
  // The parameter names double as column names through the object shorthand, so renaming one
  // changes the SQL. TEMPLATEREFNO is left out because the database numbers the rows itself.
  insertQuery: (TEMPLATENAME, SCREENID, SCREENPAYLOAD) =>
    statements.change('INSERT', insertion(table, { TEMPLATENAME, SCREENID, SCREENPAYLOAD })),
  // The condition enters the SQL as it stands, so build it with `among` or `matching`. The action
  // is only a label: DELETE and DELETEALL run the same statement.
  deleteTemplate: (condition, action = 'DELETE') =>
    statements.change(action, `DELETE FROM ${table} WHERE ${condition}`),
  retrieveTemplates: (statement) => statements.query('GET', statement),
  retrieveTemplateData: (statement) => statements.query('LOAD', statement),
  // The two callbacks are named in strings, so renaming either member breaks the way back without
  // a type error.
  templateData: (statement) =>
    execute(statement, 'morvane.template.templateSuccess', 'morvane.template.templateFailure'),
  templateSuccess: (answer) => morvane.template.executeSqlCallBack(outcomeOf(answer)),
  templateFailure: () => morvane.template.executeSqlCallBack('F'),
  executeSqlCallBack: (outcome) => statements.complete(outcome),
  getTemplateAction: () => morvane.plugin.retrieve('TEMPLATEACTION') ?? '',
  setTemplateAction: (action) => morvane.plugin.store('TEMPLATEACTION', action),
} satisfies Partial<MorvaneTemplate>
