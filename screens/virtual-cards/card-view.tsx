/*
 * Makes the screen on which the card of a branded account is looked at, without issuing or signing
 * anything. The screens built from it differ in their name, title and two ids. Awaited wraps both
 * outcomes, the card and the notice that there is none, and each starts hidden.
 */
import { calls, isPhone, page, same, type Text } from '#page'
import type { CardViewOps } from '../../scripts/app/virtual-cards/card-view'
import { commonPlaces } from '../../scripts/app/virtual-cards/places'
import { Button, Card, EmptyState, ErrorReport, PageBody, Panel, Step, Summary, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Awaited } from '../shared/controls'
import { CardFace } from './face'
import { texts } from './texts'

const on = calls<CardViewOps>()

/**
 * `ids` asks for just `card` and `none`, so a whole set of places can be passed as it is.
 */
export const cardView = (
  screen: ScreenId,
  title: Text,
  ids: Record<'card' | 'none', string>,
): ReturnType<typeof page> =>
  page({
    screen,
    title,
    layouts: ['IB', 'MB'],
    // CardFace gets no id for the CVV and therefore shows no row for it. The CVV has its place in
    // the panel CVVopen, apart from the card, and the button calls the operation CVV.
    view: () => (
      <>
        <TitleBar title={title} back={on((app) => app.backToHome())} />
        <PageBody>
          <div class="branded-account lone-form">
            <Awaited id={commonPlaces.awaited} retry={on((app) => app.carddetails())}>
              <Step id={ids.card} hidden>
                <CardFace number="dbno" name="dbname" expiry="valid" />
                <Card>
                  <Summary facts={[{ name: words.account, value: <span id="element_text_3" class="figures" /> }]} />
                  <div>
                    <Button label={texts.showCvv} look="secondary" icon="eye" data-on-click={on((app) => app.CVV())} />
                  </div>
                </Card>
              </Step>
              <Card id={ids.none} hidden>
                <EmptyState icon="card" title={texts.none} />
              </Card>
            </Awaited>
          </div>
        </PageBody>
        <Panel name="CVVopen" title={same('CVV')}>
          <p id="cvv" class="card-name" />
          <p class="hint">{texts.secret}</p>
        </Panel>
        {isPhone() && <ErrorReport />}
      </>
    ),
  })
