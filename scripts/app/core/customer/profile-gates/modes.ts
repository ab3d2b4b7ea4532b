import { withHeader } from '../../bank/headers/kit'
import { callBank } from '../../bank/call-bank'
import { Answers } from './answers'
import { profileAnswers } from './profile'

export const modeAnswers = new Answers()

/** The bank wants the home branch with the question, so the first profile of a session comes before it. */
export async function askForModes(): Promise<void> {
  mopCheckComplete = false
  if (!gInterfaceCovidGetOrvixDetails && !gBranch) {
    const isAsked = profileAnswers.isAwaited
    const profile = profileAnswers.next()
    if (!isAsked) morvane.app.getOrvixFp()
    // Whoever has been told that the profile did not come hears of no second failure.
    if ((await profile) === 'told') {
      mopCheckComplete = true
      return modeAnswers.settle('told')
    }
  }
  const mopreq = withHeader({ UCIC: gCustomerContext.customerno, branchId: gBranch.split('-')[0] })
  const answered = modeAnswers.after(morvane.app.mopvalidationCB, () =>
    gInterfacefetchNetBalance ? 'ready' : 'refused',
  )
  callBank('fetchNetBalance', { mopreq }, answered)
}
