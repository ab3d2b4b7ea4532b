import { SharedQuestion } from '#morvane'
import { withHeader } from '../../bank/headers/kit'
import { callBank } from '../../bank/call-bank'
import { answerOf, type Outcome, profileQuestion } from './profile'

export const modeQuestion = new SharedQuestion<Outcome>()

/** The bank wants the home branch with the question, so the first profile of a session comes before it. */
async function fetchModes(): Promise<Outcome> {
  mopCheckComplete = false
  const knowsBranch = gInterfaceCovidGetOrvixDetails || gBranch
  // Whoever has been told that the profile did not come hears of no second failure.
  if (!knowsBranch && (await profileQuestion.join(askAnew)) === 'told') {
    mopCheckComplete = true
    return 'told'
  }
  const mopreq = withHeader({ UCIC: gCustomerContext.customerno, branchId: gBranch.split('-')[0] })
  return answerOf(
    (answered) => callBank('fetchNetBalance', { mopreq }, answered),
    morvane.app.mopvalidationCB,
    () => (gInterfacefetchNetBalance ? 'ready' : 'refused'),
  )
}
function askAnew(): Promise<Outcome> {
  morvane.app.getOrvixFp()
  return profileQuestion.answer
}

export const askForModes = (): void => void modeQuestion.ask(fetchModes)
