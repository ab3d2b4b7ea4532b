/** Names that other pages and the bank may call. Transfers themselves begin at `shared/transfers/transfer-flow.ts`. */
import { isMobileNumber, markError, readMobile, refuseEntry, replaceContent, rowsOf } from '#core'
import { closePanel, screenOps, type ServerCallback } from '#morvane'
import {
  areRemarks,
  countFavourites,
  type Favourite,
  saveFavourite,
  shareByMail,
  shareBySms,
} from '../shared/transfers/kit'
import type { TransferHelperOps } from './contract'

const sharePanel = 'ShareModal_main_div'

/**
 * Answers both payee look-ups. A failed call changes nothing, so an earlier answer stays in place;
 * a success without rows empties both the global and the stored id. With a first row of ben_id 12
 * and rec_curr_ts 345 the stored text is "12#345"; further rows reach only `gotbenefdtails`.
 */
const takePayee: ServerCallback = (_callId, _interface, status, _errors, body) => {
  if (status !== 'success') return
  const rows = (rowsOf(body) ?? []) as readonly { readonly ben_id?: string; readonly rec_curr_ts?: string }[]
  gotbenefdtails = rows
  replaceContent('FTBenId-Ts', rows[0] ? `${rows[0].ben_id}#${rows[0].rec_curr_ts}` : '')
}
/**
 * Offline there is no call, so `callback` does not run; the stored id is emptied at once, lest one
 * from an earlier payee be used.
 */
const askForPayee = (list: string, userId: string, account: string, callback: ServerCallback): void => {
  if (gOffline) replaceContent('FTBenId-Ts', '')
  else morvane.lov.prepareLOVrequestC(list, callback, `${userId}|${account}`)
}

function checkRemarks(field: HTMLInputElement): void {
  const remarks = field.value.trim()
  const isEmpty = remarks === '' || remarks === 'null'
  // An empty field, or the text "null", is neither refused nor passed to `markError`, so a mark it
  // already has is left alone.
  if (isEmpty) return
  if (areRemarks(remarks)) markError(field, false)
  else void refuseEntry(field, 'FT-INV-RMRKS')
}

function checkMobile(field: HTMLInputElement): void {
  if (!isMobileNumber(readMobile(field.value))) void refuseEntry(field, 'POPMSG_ID_339')
}

screenOps<TransferHelperOps>({
  // The text must be valid JSON: otherwise `JSON.parse` throws to the caller before anything is
  // saved.
  FT_Common_save_fav: (record) =>
    void saveFavourite((JSON.parse(record) as { tbKorbFavourites: Favourite }).tbKorbFavourites),
  FT_Common_getFavCount: async (userId) => {
    const count = await countFavourites(userId)
    // Anything but a number comes out as undefined, which callers must tell apart from a count of
    // 0.
    return typeof count === 'number' ? count : undefined
  },
  FT_Common_getFavBenDetails: (userId, account) =>
    askForPayee('FT_Common_getFavBenDetails', userId, account, takePayee),
  FT_Common_getFavIntraBenDetails: (userId, account) =>
    askForPayee('FT_Common_getFavIntraBenDetails', userId, account, takePayee),
  plovgetfavbenback: takePayee,
  plovgetfavintrabenback: takePayee,
  FT_Common_valRemarks: checkRemarks,
  FT_Common_validateMobile: checkMobile,
  FT_Common_addMandatory: (ids) => morvane.app.addMandatory(ids),
  shareSMS: (message) => {
    // The panel closes as soon as the message is handed over, without waiting to learn whether it
    // was sent.
    shareBySms(message)
    closePanel(sharePanel)
  },
  shareEmail: (subject, body) => {
    shareByMail(subject, body)
    closePanel(sharePanel)
  },
  smsSuccessCallback: () => {},
  smsFailureCallback: () => {},
  mailSuccessCallback: () => {},
  mailFailureCallback: () => {},
})
