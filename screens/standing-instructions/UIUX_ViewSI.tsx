import { calls, isPhone, page, type Piece, same, type Text } from '#page'
import type { ViewSIOps } from '../../scripts/app/standing-instructions/UIUX_ViewSI'
import { Button, Card, EmptyState, ErrorReport, PageBody, RecordList, Row, Step, TitleBar } from '../fragments'
import { Awaited } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { viewData } from './data'
import { AccountAndType } from './parts'
import { texts } from './texts'

const on = calls<ViewSIOps>()

const cell = (field: string): Piece => <span id={`enquiretStdInstrRes__${field}_0`} class="figures" />
const named = (name: Text, value: Piece): Piece => (
  <span>
    {name}
    {same(': ')}
    {value}
  </span>
)

export default page({
  screen: 'UIUX_ViewSI',
  title: serviceNames.instructions,
  layouts: ['IB', 'MB'],
  definition: viewData,
  view: () => (
    <>
      <TitleBar title={serviceNames.instructions} back={on((app) => app.done())} />
      <PageBody>
        <Step>
          <Card>
            <div class="instruction-filter">
              <AccountAndType />
            </div>
          </Card>
          <Card>
            <Awaited id="instructions_awaited" retry={on((app) => app.listInstructionsAgain())}>
              <div id="siquery_row_main_div">
                <RecordList container="QueryStandingInstructions">
                  <Row
                    icon={isPhone() ? undefined : 'refresh'}
                    leads
                    title={<span id="payee__name_0" />}
                    note={
                      <span class="instruction-terms">
                        {cell('counterpartyIban')}
                        {named(texts.next, <span id="schedule__next_0" class="figures" />)}
                        {named(texts.end, cell('endDate'))}
                        {['startDate', 'priority', 'id'].map((field) => (
                          <span hidden>{cell(field)}</span>
                        ))}
                      </span>
                    }
                    amount={[cell('instructedCurrency'), cell('instructedAmount')]}
                    amountNote={<span id="schedule__frequency_0" />}
                    data-on-click={on((app, self) => app.SIrowClicked(self))}
                  />
                </RecordList>
              </div>
              <EmptyState
                id="no_si_row_main_div"
                hidden
                icon="refresh"
                title={texts.none}
                action={
                  <div id="listedElsewhere" class="dispnone">
                    <p>
                      {texts.elsewhere} <strong id="elsewhere" />
                    </p>
                    <Button
                      label={texts.showElsewhere}
                      look="secondary"
                      data-on-click={on((app) => app.showInstructionsElsewhere())}
                    />
                  </div>
                }
              />
            </Awaited>
          </Card>
        </Step>
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
