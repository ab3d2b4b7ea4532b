/*
 * Provides the operations of the form and takes a letter from the press to the bank's answer.
 * `fn_writeTous` runs both checks and hands over to `send`, whose answer comes back through
 * `writeToUsCallback`. That ends in a case number, a refusal or an unknown outcome, and the fields
 * are emptied only once there is a number.
 */
import './contract'
import { alwaysAnswered, focusFirstRefused, markUnfit, provide } from '#morvane'
import { atStake, releaseBusy } from '../../page/busy/kit'
import type { CustomerContext } from '../../customer/context/contract'
import { mailAddress } from '../../customer/context/kit'
import { messageText, reportFailure, say } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import { signOutUnknown } from '../../bank/unknown-user'
import { readList, readText, readVerdict } from '../../bank/replies'
import { Alone } from '../../sign-off/alone'
import { readFailure, tellUnknown } from '../../sign-off/failure'
import { checkComment, checkContact, checkForm } from './checks'
import type { CaseReply } from './contract'
import { areAccountsShown, choose, clear, close, isOpen, letter, open, showAccounts } from './form'
import { letterRequest } from './letter'

const alone = new Alone()

async function send(): Promise<void> {
  // Offline nothing is sent; the fields are emptied and the panel stays open.
  if (gOffline) return clear('comment', 'email', 'mobile')
  morvane.app.startLoader()
  const name = 'createDigiCase_Req'
  const sent = new Promise<void>((resolve) => {
    const answered = alwaysAnswered((...reply) => {
      // Settled before the answer is handled, so that an error in the callback cannot leave
      // `atStake` waiting.
      resolve()
      morvane.app.writeToUsCallback(...reply)
    })
    callBank(name, letterRequest(letter()), answered, { reply: 'createDigiCase_Res', async: true })
  })
  await atStake(name, sent)
}

function takeDemoCustomer(): void {
  const { CustomerContext: customers } = (morvane.app.getJSONfileData('CustomerContext') || {}) as {
    CustomerContext?: readonly CustomerContext[]
  }
  if (customers?.[0]) gCustomerContext = customers[0]
}

provide(morvane.app, {
  quibsfn: () => {
    // Has to come before the context is read below, since it may replace `gCustomerContext`.
    if (gOffline) takeDemoCustomer()
    const { name, mobile, SavingsAccount, CurrentAccount, Loans, RD, TD } = gCustomerContext
    // The order decides the account chosen at first: a savings account if there is one, else a
    // current account, and so on.
    open({ name, mobile, email: mailAddress() }, [...SavingsAccount, ...CurrentAccount, ...Loans, ...RD, ...TD])
  },
  quibsfnCancel: () => {
    clear('comment', 'email', 'mobile')
    close()
  },
  populateAcList: () => showAccounts(!areAccountsShown()),
  clickAccList: (row) => choose(row.querySelector('[id^="AcctData__acctId"]')?.textContent?.trim() ?? ''),

  // Pages that call this one take markup in the comment: "<b>hi</b>" passes here and counts as
  // missing in `validateForm`.
  validateFormExtDL: () => checkForm(true),
  validateForm: () => checkForm(false),
  customValidation: checkContact,
  validateComments: checkComment,
  validateCommentsExtDL: checkComment,

  fn_writeTous: () => {
    // A second press while a letter is under way does nothing, and neither does one while the
    // panel is closed.
    if (alone.isAtWork || !isOpen()) return
    const hasForm = morvane.app.validateFormExtDL()
    // Both checks run before either result is looked at, so the customer sees all marks at once.
    // This one comes second because the first wipes the marks.
    const hasContact = morvane.app.customValidation()
    const isHeldBack = markUnfit().length > 0
    if (hasForm && hasContact && !isHeldBack) void alone.run(send)
    else focusFirstRefused()
  },
  writeToUsCallback: (_callId, _interface, status, errors, body) => {
    releaseBusy()
    // What was typed stays until the bank has it.
    if (status !== 'success') {
      if (signOutUnknown(errors)) return
      const { listed, reason } = readFailure(errors)
      // A listed error leaves the form open to try again. Otherwise the outcome is unknown, and
      // the reason is passed on only for the status "failure".
      return listed ? void say('BA_COM_ERROR', reason) : leaveUnknown(status === 'failure' ? reason : '')
    }
    const { result, reason, body: created } = readVerdict((body as CaseReply | undefined)?.createDigiCaseResponse)
    const caseId = readText(readList(created?.createcaseRes)[0]?.csId)
    if (result === 'error') refuse(reason)
    else if (result === 'ok' && caseId) tellNumber(caseId)
    else leaveUnknown(reason)
  },
})

function tellNumber(caseId: string): void {
  morvane.app.storeContent('REF_ID', caseId)
  // Unlike cancelling, this empties the name as well; `open` fills it in again from the customer's
  // data.
  clear('comment', 'name', 'email', 'mobile')
  close()
  void say('BA_COM_INFO', { look: 'info' }, messageText('POPMSG_ID_305') + caseId)
}

/** The bank may have opened the case: the form closes, so that the next press does not open a second one. */
function leaveUnknown(reason: string): void {
  close()
  void tellUnknown(reason)
}

/**
 * Closes the form but keeps the entries, so the comment need not be typed again.
 */
function refuse(reason: string): void {
  close()
  void reportFailure('BA_COM_ERROR', reason)
}
