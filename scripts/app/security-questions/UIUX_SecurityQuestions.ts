/*
 * Runs the page of security questions by handing its operations to a `SecurityAnswers`, which each
 * load makes anew. Saving and going back both end in `afterSaveSq`.
 */
import { setShown } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { securityAnswerOps, SecurityAnswers } from '../shared/credentials/kit'

/**
 * Has no value before the load, so the operations reach it through functions that read it when
 * called.
 */
let answers: SecurityAnswers

function afterSaveSq(): void {
  morvane.app.common_launchscreen('UIUX_ProfileSettingsMain')
  setShown('footer', true)
}

const back = (): void => answers.back(afterSaveSq)

const app = screenOps(
  {
    load_UIUX_SecurityQuestions: (): void => {
      answers = new SecurityAnswers(afterSaveSq)
      void answers.start()
    },
    ...securityAnswerOps(() => answers),
    afterSaveSq,
    back,
  },
  { window: { backPressed: backKey(back) } },
)
export type SecurityQuestionsOps = typeof app
