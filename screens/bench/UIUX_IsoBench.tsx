/*
 * Draws a bench that asks for an instalment plan with ISO 8583 fields and shows the reply. The
 * definition describes the request, the reply and the containers for both; the view supplies
 * elements whose ids follow its nodes and fields. The button starts the exchange through
 * `askPlan`, and the card for the reply is hidden at first.
 */
import { calls, field, page, same, screenData, textFields } from '#page'
import type { IsoBenchOps } from '../../scripts/app/bench/UIUX_IsoBench'
import { Button, Card, RecordTable, Summary, TextField } from '../fragments'
import { BenchFrame, Ways } from './bench-frame'

const on = calls<IsoBenchOps>()
/**
 * A plain string, because `BenchFrame` takes it as it is while the page's title needs it passed
 * through `same`.
 */
const title = 'ISO 8583'

/**
 * `Plan` is nested in the request, yet the `purchase` form has to name both nodes. `Instalment` is
 * a list, so the reply can hold several rows, and its table is read-only without paging.
 */
export default page({
  screen: 'UIUX_IsoBench',
  title: same(title),
  layouts: ['IB', 'MB'],
  development: true,
  definition: screenData({
    nodes: {
      Message_Req: {
        interface: 'BenchInstalments_Req',
        fields: { F4: field.amount() },
        nodes: { Plan: { isotags: 'F47,F48', fields: textFields('shop', 'months') } },
      },
      Message_Res: {
        interface: 'BenchInstalments_Res',
        nodes: {
          Instalment: {
            list: true,
            isotags: 'F62,F63',
            fields: { due: field.date(), amount: field.amount(), note: field.text() },
          },
        },
      },
    },
    containers: {
      purchase: { type: 'FORM', nodes: ['Message_Req', 'Plan'] },
      instalments: { type: 'TABLE', nodes: ['Instalment'], paginationstyle: 'NONE', readonly: 'Y' },
    },
  }),
  // The ids use the name of the nearest node and not the whole path: the nested shop is
  // Plan__shop. Cells of the list add the row number, as in Instalment__due_0. Renaming a node or
  // field in the definition means renaming the ids here.
  view: () => (
    <BenchFrame title={title} hint="The fields go out as tags, and the tags of the reply come back as a table.">
      <Card title={same('A purchase in instalments')}>
        <TextField id="Message_Req__F4" label={same('Amount')} inputmode="decimal" />
        <TextField id="Plan__shop" label={same('Shop')} maxlength={12} />
        <TextField id="Plan__months" label={same('Months')} inputmode="numeric" maxlength={2} />
        <Ways>
          {[<Button id="askPlan" label={same('Ask for the plan')} data-on-click={on((app) => app.askPlan())} />]}
        </Ways>
      </Card>
      <Card title={same('The reply')} id="plan" hidden>
        <RecordTable
          container="instalments"
          caption={same('Instalments')}
          columns={[
            { heading: same('Due'), cell: <span id="Instalment__due_0" /> },
            { heading: same('Note'), cell: <span id="Instalment__note_0" /> },
            { heading: same('Amount'), cell: <span id="Instalment__amount_0" />, figures: true },
          ]}
        />
        <Summary
          facts={[
            { name: same('Tags sent'), value: <span id="tagsSent" /> },
            { name: same('Tags received'), value: <span id="tagsReceived" /> },
          ]}
        />
      </Card>
    </BenchFrame>
  ),
})
