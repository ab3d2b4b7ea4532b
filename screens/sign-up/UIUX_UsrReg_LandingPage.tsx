import { calls, page } from '#page'
import type { SignUpLandingOps } from '../../scripts/app/sign-up/UIUX_UsrReg_LandingPage'
import { Button, Card, Notice, PageBody, Row, Rows, TitleBar } from '../fragments'
import { texts } from '../shared/credentials/texts'
import { text } from './texts'

const on = calls<SignUpLandingOps>()

export default page({
  screen: 'UIUX_UsrReg_LandingPage',
  title: text.signUp,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  view: () => (
    <>
      <TitleBar title={text.signUp} back={on((app) => app.backToHome())} />
      <PageBody narrow>
        <Card title={text.lead}>
          <p class="lede">{text.how}</p>
          <Rows>
            <Row
              icon="person"
              title={texts.byDetails}
              note={texts.detailsNeeded}
              leads
              data-opens="UIUX_RegByUserDtls"
              data-on-click={on((app) => app.launchUserRegScreen('1'))}
            />
            <Row
              icon="card"
              title={texts.byCard}
              note={texts.cardNeeded}
              leads
              data-opens="UIUX_RegByDebitCardDtls"
              data-on-click={on((app) => app.launchUserRegScreen('2'))}
            />
          </Rows>
        </Card>
        <Notice id="gridSimBindingNote_main_div" hidden>
          {text.simNote}
        </Notice>
        <Button
          look="quiet"
          icon="help"
          label={text.faq}
          data-opens="UIUX_FAQ"
          data-on-click={on((app) => app.FAQScreenusrland())}
        />
      </PageBody>
    </>
  ),
})
