import { yesOrNo } from '../controls/yes-or-no'

/** Who has never signed up here gets in by no other way. False: they would rather not. */
export async function offerSignUp(question: string): Promise<boolean> {
  const isWanted = await yesOrNo(question)
  if (isWanted) morvane.util.launchScreen('UIUX_UsrReg_LandingPage')
  return isWanted
}
