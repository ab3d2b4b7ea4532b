import { isWeb } from '../../page/device'
import { noteSignIn } from './sign-ins'

/** A customer stands in their first landing: from now on what this phone is told about finger and face is theirs. */
export function startPhoneSession(): void {
  if (LOGINFPTMODE === 'POSTLOGIN') return
  LOGINFPTMODE = 'POSTLOGIN'
  if (!gCustomerContext.customerno || isWeb()) return
  noteSignIn()
  morvane.app.checkUsertable()
}
