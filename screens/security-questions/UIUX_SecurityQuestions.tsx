import { calls, page, screenData } from '#page'
import type { SecurityQuestionsOps } from '../../scripts/app/security-questions/UIUX_SecurityQuestions'
import { PageBody, Step, TitleBar } from '../fragments'
import { questionData, SecurityAnswersForm } from '../shared/credentials/questions'
import { texts } from '../shared/credentials/texts'

const back = calls<SecurityQuestionsOps>()((app) => app.back())

export default page({
  screen: 'UIUX_SecurityQuestions',
  title: texts.questions,
  layouts: ['MB'],
  definition: screenData(questionData),
  view: () => (
    <>
      <TitleBar title={texts.questions} back={back} />
      <PageBody narrow>
        <Step>
          <SecurityAnswersForm cancel={back} />
        </Step>
      </PageBody>
    </>
  ),
})
