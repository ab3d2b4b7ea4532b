/*
 * Registers on morvane.app the steps that talk to the device's SQL tables: switching fingerprint
 * login off, keeping one row of the customer's contact details, and storing payloads by element
 * id. A step sent through runStatement returns at once; the device answers by calling the
 * operation of the same name with Success or Fail added, and that answer starts the next step. The
 * order therefore lives in the answers, and an operation can only be renamed together with its
 * string and both of its answers.
 */
import './contract'
import { provide } from '#morvane'
import { answeredBy } from '../../page/device'
import { literal, say } from '../../page/messages/kit'
import { emptyCredential } from './credential'
import { fingerprintLogin, rowsIn } from './fingerprint'
import { contactTable, fingerprintTable, literalOf, runStatement, sendStatement } from './statements'

const { app } = morvane
const openSwitch = (): void => morvane.util.launchScreen('UIUX_Fingerprint')

/** The device kept its old state, which the reopened switch shows. */
async function changeFailed(): Promise<void> {
  FPTMODE = 'DISABLE'
  await say('BA_COM_ERROR', literal('LIT_FPT_CREATEDFAILED'))
  openSwitch()
}
function switchedOff(): void {
  FPTMODE = 'DISABLE'
}
/**
 * Clears the remembered reading, so that lastKnown() says false without asking the table again.
 * Overwriting the credential is not waited for: its answer ends in credentialEmptied, while the
 * caller already sends the next statement.
 */
function rowsDeleted(): void {
  fingerprintLogin.gone()
  emptyCredential()
}

provide(app, {
  deleteSqliteFPTtable: () => runStatement('deleteSqliteFPTtable', fingerprintTable.empty),
  deleteSqliteFPTtableSuccess: () => {
    rowsDeleted()
    app.cancelcredentialsecurely()
  },
  deleteSqliteFPTtableFail: () => void changeFailed(),
  cancelcredentialsecurely: () => runStatement('cancelcredentialsecurely', fingerprintTable.mark),
  cancelcredentialsecurelySuccess: () => {
    switchedOff()
    // The next screen waits until the message is done with; before sign-in that is the logout
    // display, otherwise the switch.
    void say('FPT_DISABLE_MSG').then(() => app.cancelcredentialsecurelySuccessCB())
  },
  cancelcredentialsecurelyFail: () => void changeFailed(),
  cancelcredentialsecurelySuccessCB: () => (LOGINFPTMODE === 'PRELOGIN' ? app.logoutDisplay() : openSwitch()),

  // The same two statements without a message or a change of screen. A failed delete ends the
  // chain with mode and credential untouched, whereas a failed mark still sets the mode to
  // DISABLE.
  regdeleteSqliteFPTtable: () => runStatement('regdeleteSqliteFPTtable', fingerprintTable.empty),
  regdeleteSqliteFPTtableSuccess: () => {
    rowsDeleted()
    app.regcancelcredentialsecurely()
  },
  regdeleteSqliteFPTtableFail: () => {},
  regcancelcredentialsecurely: () => runStatement('regcancelcredentialsecurely', fingerprintTable.mark),
  regcancelcredentialsecurelySuccess: switchedOff,
  regcancelcredentialsecurelyFail: switchedOff,
  credentialEmptied: () => {},
})

provide(app, {
  checkUsertable: () => runStatement('checkUsertable', contactTable.read),
  // The contact table has no primary key, so INSERT OR REPLACE would add a second row beside the
  // old one. Old rows are deleted first, because fetchUsertable reads only the first row.
  checkUsertableSuccess: (answer) =>
    rowsIn(answer).length ? app.deleteSqliteUsertable() : app.existUserTableSuccess(),
  checkUsertableFail: () => app.createSqliteUsertable(),
  deleteSqliteUsertable: () => runStatement('deleteSqliteUsertable', contactTable.empty),
  deleteSqliteUsertableSuccess: () => app.existUserTableSuccess(),
  deleteSqliteUsertableFail: () => {},
  createSqliteUsertable: () => runStatement('createSqliteUsertable', contactTable.create),
  createSqliteUsertableSuccess: (answer) => {
    if (answer?.sqlResult === 'success') app.existUserTableSuccess()
  },
  createSqliteUsertableFail: () => {},
  existUserTableSuccess: () => {
    const { customerno, mobile, mail } = gCustomerContext
    // fetchUsertable can lead here too, by way of creating the table; without a customer number
    // nothing is inserted.
    if (customerno)
      sendStatement(contactTable.add(customerno, mobile ?? '', mail ?? ''), answeredBy('InsertUserSuccessCB'))
  },
  InsertUserSuccessCB: () => {},

  fetchUsertable: () => runStatement('fetchUsertable', contactTable.read),
  fetchUsertableSuccess: (answer) => {
    const [row] = rowsIn(answer)
    if (!row) return app.createSqliteUsertable()
    Object.assign(gCustomerContext, {
      customerno: String(row.custID),
      mobile: String(row.mobileNo),
      mail: String(row.emailID),
    })
  },
  fetchUsertableFail: () => app.createSqliteUsertable(),
})

const drafts = 'brontel_app.sqlite'
const runDraft = (id: string, statement: string): void =>
  sendStatement(statement, answeredBy('sqlSuccess', 'sqlFail'), { id, databaseName: drafts })
provide(app, {
  createDBTableTable: () =>
    runDraft(
      'createTable',
      'CREATE TABLE IF NOT EXISTS tb_offline_data' +
        '("data-model-elementid" VARCHAR (255) PRIMARY KEY, payload VARCHAR (255))',
    ),
  // The element id is the primary key, so a later payload for the same element replaces the
  // earlier one. Quotes are doubled by literalOf: it's goes out as 'it''s'.
  upsert: (elementId, payload) =>
    runDraft('upsert', `INSERT OR REPLACE INTO tb_offline_data VALUES (${literalOf(elementId)},${literalOf(payload)})`),
  sqlSuccess: () => {},
  sqlFail: () => {},
})
