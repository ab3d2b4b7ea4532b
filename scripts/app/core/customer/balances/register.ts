/*
 * Puts the operations for funds on hold, balance refresh and payment accounts on `morvane.app`.
 * Rows from the stored lists go out with a hold-funds request and come back through
 * `takeHoldFunds`; two globals record whether a request for all rows is done and whether its
 * figures are current. After a payment a single balance is asked for, and the whole context is
 * rebuilt if that balance cannot be taken in.
 */
import './contract'
import { alwaysAnswered, answeredSoon, callHook, guard, provide, type ServerCallback } from '#morvane'
import { storedRows, storeRows, type Family } from '../context/account-lists'
import { greeting } from '../context/kit'
import { withHeader } from '../../bank/headers/kit'
import { callBank } from '../../bank/call-bank'
import { readText, readVerdict, type ReplyMessage, type ReplyText } from '../../bank/replies'
import { quietly } from '../../page/busy/kit'
import { isWeb } from '../../page/device'
import { readPaise } from '../../page/formats/money'
import { debitAccount, defaultFirst } from './debit-accounts'
import { allRows, holdFundsRequest, takeHoldFunds } from './hold-funds'
import { takeBalance } from './refresh'
import { miss, missing, outdateBalances } from './truth'

const send = (request: object, callback: ServerCallback): void =>
  callBank('HoldFunds', request, alwaysAnswered(callback), { callId: '123', paint: true })

function askForAllHoldFunds(callback: ServerCallback): void {
  const rows = allRows()
  // Without rows the request still goes out, but the flag is not lowered.
  if (rows.length) holdFundsCBComplete = false
  send(holdFundsRequest(rows, ''), callback)
}

/** The first answer after a login is stored but counts as out of date, so that the account dashboard asks again. */
const firstHoldFunds: ServerCallback = (_callId, _interface, status, _errors, body) => {
  guard('Hold funds', () => {
    if (!takeHoldFunds(status, body)) return
    // Read before the next line clears it: the first stored answer gives false, later ones give
    // true.
    gInterfaceHoldFunds = !gInterfaceHoldFundsFirst
    gInterfaceHoldFundsFirst = false
  })
  // A refused answer returns only from the guarded function, so the request is marked as done all
  // the same.
  holdFundsCBComplete = true
}

/** No home waits long for them; those that come late are taken in as any others. */
const askForFirstHoldFunds = (callback: ServerCallback): void =>
  askForAllHoldFunds(answeredSoon(callback, (...late) => gInterfaceHoldFunds || morvane.app.holdFundsCBCASA(...late)))

function rebuildContext(): void {
  morvane.app.setRefreshContext()
  morvane.app.getCustomer360Service()
}

/**
 * One fixed function, so a second `payElsewhere` before the focus adds no second listener.
 */
const backInWindow = (): void => morvane.app.backFromPaying()

type BalanceReply = ReplyMessage<{ readonly combinedWithBalance?: ReplyText }>
const balanceAnswer =
  (accountId: string, order = missing.get(accountId)): ServerCallback =>
  (_callId, _interface, status, _errors, body) => {
    // An answer is dropped when the account's entry in `missing` is no longer the one it was made
    // for. A failed call ends here too: the entry stays and nothing is rebuilt.
    if (status !== 'success' || missing.get(accountId) !== order) return
    const { result, body: reply } = readVerdict(body?.getDigiCombBalByAcctIdRep as BalanceReply)
    const balance = readText(reply?.combinedWithBalance)
    const isBalance = result !== 'error' && readPaise(balance) !== undefined
    // The entry goes only once the balance is stored. An error verdict, an unreadable amount or an
    // account that `takeBalance` does not find leads to the rebuild.
    if (isBalance && guard('New balance', () => takeBalance(accountId, balance))) missing.delete(accountId)
    else rebuildContext()
  }

provide(morvane.app, {
  updateAccDetails: (key) => send(holdFundsRequest(storedRows(key) ?? [], key), morvane.app.holdFundsCB),
  // The family named in the answer limits what is stored; without a name, rows of every family are
  // taken.
  holdFundsCB: (_callId, _interface, status, _errors, body) =>
    void guard('Hold funds', () => takeHoldFunds(status, body, body?.accDetInfo as Family)),

  updateAccDetailsCASA: () => askForAllHoldFunds(morvane.app.holdFundsCBCASA),
  holdFundsCBCASA: (_callId, _interface, status, _errors, body) => {
    guard('Hold funds', () => {
      if (!takeHoldFunds(status, body)) return
      // Set only after rows were stored, and before the hook, so that a listener already sees the
      // figures as current.
      gInterfaceHoldFunds = true
      callHook('heldFundsArrived')
    })
    holdFundsCBComplete = true
  },

  loadHoldfundsPerformance: () => askForFirstHoldFunds(morvane.app.loadHoldfundsPerformanceCB),
  loadHoldfundsPerformanceCB: (...answer) => {
    // Stored first, because the steps that follow build on these balances.
    firstHoldFunds(...answer)
    // The next steps ask about the customer: the balances are right from here on.
    morvane.app.getOrvixFpAsyncs()
    callHook('balancesArrived')
  },
  loadHoldORClear: () => {
    morvane.app.startLoader()
    askForFirstHoldFunds(morvane.app.loadHoldORClearCB)
  },
  loadHoldORClearCB: (...answer) => {
    firstHoldFunds(...answer)
    // Sent when the hold-funds answer has been dealt with, whether or not it was accepted.
    morvane.lov.prepareLOVrequestC(
      'get_MFIDetails',
      alwaysAnswered(morvane.app.getholdclearMFIDetailsCb),
      gCustomerContext.customerno,
    )
  },

  updateAccBalDet: (key) => {
    const nickname = greeting()
    // Only a row without an account number, the one with the totals, gets `accAvailBal`. A list
    // that is not stored yet is left alone.
    const rows = storedRows(key)?.map((row) => ({
      ...row,
      nickname,
      ...(!row.accNum && { accAvailBal: row.AvailBal }),
    }))
    if (rows) storeRows(key, rows)
  },

  getCASABalanceRefreshBase: () => {
    // The balance is about to change, so the funds on hold count as out of date even if the
    // request fails.
    gInterfaceHoldFunds = false
    // The method returns nothing, so the comma supplies true; any other result means that the
    // request was not sent.
    const sent = guard('Balance refresh', () => (morvane.app.getCASABalanceRefresh(), true))
    if (!sent) rebuildContext()
  },
  getCASABalanceRefresh: () => {
    const request = { getDigiCombBalByAcctIdReq: withHeader({ msgBdy: { accountId: gLastAcctId } }) }
    // The answer belongs to this account, also when another payment has gone out meanwhile.
    const answered = balanceAnswer(gLastAcctId, miss(gLastAcctId))
    quietly(() => callBank('SingleCASABalanceRefresh', request, answered, { callId: '123', paint: true }))
  },
  // Made only as the answer arrives, so it belongs to whichever account `gLastAcctId` names then,
  // and the check against `missing` compares the entry with itself.
  getCASABalanceRefresh_cb: (...answer) => balanceAnswer(gLastAcctId)(...answer),

  payElsewhere: () => {
    outdateBalances('visit')
    // In a browser the return shows as the window's next focus, and the listener removes itself
    // after it. Elsewhere `backFromPaying` has to be called.
    if (isWeb()) addEventListener('focus', backInWindow, { once: true })
  },
  backFromPaying: () => {
    outdateBalances('visit')
    // Only a page with this remark has a `renewBalances`; every other asks as it opens.
    if (document.querySelector('.stale-balances')) callHook('renewBalances')
  },

  sortAccountsByDefaultAcc: (toOtherBank, quick) => {
    const { SavingsAccount, CurrentAccount, customerno } = gCustomerContext
    const accounts = defaultFirst(SavingsAccount, CurrentAccount, morvane.app.retrieveContent('DEFAULTACCNUM'))
    const rows = accounts.map((account) => debitAccount(account, customerno, toOtherBank, quick))
    // The content store gets JSON text, while the caller gets the array itself.
    morvane.app.storeContent('ACCOUNTS', JSON.stringify(rows))
    return rows
  },
})
