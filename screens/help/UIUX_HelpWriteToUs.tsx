/*
 * Puts the shared letter form on a page of its own, with `writeToUs` from the fragments supplying
 * the screen's definition.
 */
import { calls, isPhone, page, screenData } from '#page'
import type { WriteToUsPageOps } from '../../scripts/app/help/UIUX_HelpWriteToUs'
import { Card, ErrorReport, LetterForm, PageBody, TitleBar, writeToUs } from '../fragments'
import { words } from '../fragments/words'

export default page({
  screen: 'UIUX_HelpWriteToUs',
  title: words.writeToUs,
  layouts: ['IB', 'MB'],
  definition: screenData(writeToUs),
  // `isPhone()` is asked each time the view is built, so `ErrorReport` is left out of the web's
  // page altogether, not just hidden.
  view: () => (
    <>
      <TitleBar title={words.writeToUs} back={calls<WriteToUsPageOps>()((app) => app.quibsfnCancel())} />
      <PageBody narrow>
        <Card>
          <LetterForm />
        </Card>
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
