import { sharedKeys } from '../keys'
import { Refusal } from '../wire'

/** The document store serves only the app that it knows. */
export function checkStoreSession({ usrTkn, usrNm, usrPwd }: Readonly<Record<string, string>> = {}): void {
  const { HALVERNDOCTOKEN, HALVERNDOCUSER, HALVERNDOCPASSWORD } = sharedKeys
  if (usrTkn !== HALVERNDOCTOKEN || usrNm !== HALVERNDOCUSER || usrPwd !== HALVERNDOCPASSWORD)
    throw new Refusal('BANK-STORE', 'The document store does not know this app')
}
