/*
 * Builds the app context and fills it from the bank's pre-login parameters.
 * `getPreloginAppContext` asks for them, and `preLoginParams` takes the answer and writes it into
 * the shared `gAppContext`, which must exist by then.
 */
import { format } from 'date-fns'
import { callBank } from '../call-bank'
import { readFields, readRecord, type ReplyRecord } from '../replies'
import type { AppContext, AppParameters } from './contract'
import { bankTime } from '../../page/formats/bank-time'

/** `CURDATE` is read from the clock each time: the app may stay open over midnight. */
export const appContext = (details: AppParameters = {}): AppContext => ({
  get CURDATE() {
    return format(bankTime(), 'dd-MMM-yyyy')
  },
  ESBDateFormat: details.ESBDateFormat,
  AppDateFormat: details.AppDateFormat,
  bankCode: details.bankCode,
  cardpinkey: details.securitykey,
  positivePayMinLimit: details.PositivePayMinLmt,
})

/** Asked for before login, and again by whoever finds the key missing. */
export function getPreloginAppContext(): void {
  // A key already held means no second call, so whoever wants a new one must remove the old one
  // first.
  if (gAppContext.cardpinkey) return
  callBank('preLoginParams', {}, (...reply) => morvane.app.preLoginParams(...reply), { callId: '123', paint: true })
}

export const preLoginParams: MorvaneApp['preLoginParams'] = (_callId, _interfaceId, status, _errors, body) => {
  if (status !== 'success') return morvane.util.displayMessage('SI_VIEW_GENERIC_ERROR')
  const { securitykey, ESBDateFormat, AppDateFormat } = readFields(
    readRecord(body?.Param as ReplyRecord<AppParameters>) ?? {},
  )
  const given = { cardpinkey: securitykey, ESBDateFormat, AppDateFormat }
  // Only values that were given overwrite: an answer with a key but no date forms leaves the
  // earlier forms in place.
  for (const [name, value] of Object.entries(given)) if (value) Object.assign(gAppContext, { [name]: value })
}

export function addOrgtrIdToAppContext(rows: Parameters<MorvaneApp['addOrgtrIdToAppContext']>[0]): void {
  // The last matching row wins; without one the id becomes empty text.
  gAppContext.originatorId = rows.findLast(({ sysVarName }) => sysVarName === 'ORIGINATOR_ID')?.sysVarValue ?? ''
}
