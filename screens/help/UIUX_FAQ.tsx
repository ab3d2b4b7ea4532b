/*
 * Shows the help questions as a folding list, with only the first open and those marked
 * `phoneOnly` left out on the web.
 */
import { calls, isPhone, page } from '#page'
import type { FaqOps } from '../../scripts/app/help/UIUX_FAQ'
import { Accordion, PageBody, TitleBar } from '../fragments'
import { questions, title } from './questions'

export default page({
  screen: 'UIUX_FAQ',
  title,
  layouts: ['IB', 'MB'],
  // The filter runs before the map, so `at` counts the questions that are shown: the first visible
  // one opens even if an entry before it was left out.
  view: () => (
    <>
      <TitleBar title={title} back={calls<FaqOps>()((app) => app.backToHome())} />
      <PageBody narrow>
        <Accordion
          parts={questions
            .filter(({ phoneOnly }) => isPhone() || !phoneOnly)
            .map(({ question, answer }, at) => ({ title: question, open: at === 0, children: <p>{answer}</p> }))}
        />
      </PageBody>
    </>
  ),
})
