/*
 * Shows the declaration a customer reads before taking the health cover, with buttons to agree or
 * decline. The points come from the texts, and the last one holds a button that opens the policy.
 * Each button hands over to an operation of the app; the page itself keeps no state.
 */
import { calls, isPhone, page } from '#page'
import type { HealthCoverOps } from '../../scripts/app/insurance/UIUX_COVID19HealthInsurance'
import { Button, ButtonBar, Card, ErrorReport, PageBody, Step, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { healthCover as texts } from './texts'

const on = calls<HealthCoverOps>()

export default page({
  screen: 'UIUX_COVID19HealthInsurance',
  title: texts.title,
  layouts: ['IB', 'MB'],
  // The policy line is an item of the same list, so it takes the next number after the mapped
  // points. The explicit space is needed because JSX drops the line break between the text and the
  // button.
  view: () => (
    <>
      <TitleBar title={texts.title} back={on((app) => app.backPresssed())} />
      <PageBody>
        <Step>
          <Card title={texts.declaration}>
            <ol class="declaration">
              {texts.points.map((point) => (
                <li>{point}</li>
              ))}
              <li class="policyDesc4">
                {texts.haveRead}{' '}
                <button
                  type="button"
                  id="covid19IndemnityPolicy"
                  class="terms-link"
                  data-on-click={on((app) => app.openStanmerePolicy())}
                >
                  {texts.policy}
                </button>
              </li>
            </ol>
          </Card>
          <ButtonBar>
            <Button label={words.agree} data-on-click={on((app) => app.acceptCovid19HealthInsurance())} />
            <Button
              label={words.decline}
              look="secondary"
              data-on-click={on((app) => app.denyCovid19HealthInsurance())}
            />
          </ButtonBar>
        </Step>
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
