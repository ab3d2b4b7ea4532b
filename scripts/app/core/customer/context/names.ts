/*
 * Looks up two names and leaves them in globals: the nickname arrives through a callback, the
 * country name through an awaited request.
 */
import { ask } from '#morvane'
import { callBank } from '../../bank/call-bank'
import { readText, type ReplyText } from '../../bank/replies'
import { quietly } from '../../page/busy/kit'

/** What the summary does not tell: how the customer likes to be called, and what their country is called. */
export const nameOps = {
  getNickname: () => {
    const request = { fetchUserReq: { userId: morvane.plugin.retrieve('USERID') } }
    callBank('UserUpdateService', request, morvane.app.getNicknameCB, { async: true, paint: true })
  },
  getNicknameCB: (_callId, _interface, _status, _errors, body) => {
    const { nickname } = (body ?? {}) as { nickname?: ReplyText }
    if (nickname) gnickname = readText(nickname)
    else morvane.data.setElemValue('nickname', '')
  },
  // Offline the `||` stops before any request; otherwise `void` drops the promise, so the caller
  // never waits for the name.
  getCountryName: () => void (gOffline || quietly(lookUpCountry)),
} satisfies Partial<MorvaneApp>

async function lookUpCountry(): Promise<void> {
  const countryCode = gCustomerContext.cntry ?? ''
  const request = { Casa: '', Fd: '', Rd: '', countryCode }
  const { body } = await ask('NreNroCheckingAccounts', request, { reply: 'NreNroCheckingAccounts_Res', async: true })
  const { countryName }: { countryName?: ReplyText } = body ?? {}
  // If the answer has no readable name, the code that was asked for stands in, so "AE" would show
  // as "AE".
  gProfileCountry = readText(countryName) || countryCode
}
