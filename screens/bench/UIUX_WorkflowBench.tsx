/*
 * Begins a two-stage note workflow and resumes it from a table of open transactions. Begin names
 * the workflow and its first stage; Resume leaves it to the framework to work out the transaction
 * from the table; the third button goes through the bench's own operation. The table is written by
 * hand because the framework reads certain cells by their position, so hidden and empty cells have
 * to be kept.
 */
import { calls, page, type Piece, same, screenData, textFields } from '#page'
import type { WorkflowBenchOps } from '../../scripts/app/bench/UIUX_WorkflowBench'
import { Button, Card } from '../fragments'
import { BenchFrame, Ways } from './bench-frame'

const on = calls<WorkflowBenchOps>()
const wf = calls<MorvaneWorkflow>('morvane.wf')
const title = 'Workflow'

/** The cells after the box, from 1 to 11. The framework reads 1, 2, 6 and 11; those without a heading are not shown. */
const cells: Readonly<Record<number, readonly [field: string, heading?: string]>> = {
  1: ['wfTxnRef', 'Reference'],
  2: ['workflowId'],
  3: ['stageId'],
  6: ['nextStageId', 'Next'],
  11: ['screenData'],
}
/**
 * Turns the sparse record into eleven places. Index 0 takes cell 1, and index 3 looks for cell 4,
 * finds none and gets an empty pair, so its field and heading are both undefined. Without that
 * filler the later cells would move left and be read as something else.
 */
const columns = Array.from({ length: 11 }, (_, at) => cells[at + 1] ?? [])
/**
 * Hides a cell by class instead of leaving it out, so the count of cells stays the same. With a
 * heading it returns undefined, and no class is set.
 */
const hiddenWithout = (heading?: string): string | undefined => (heading ? undefined : 'dispnone')

/**
 * Head and row are built from the same columns, after the box at position 0. Cell 1 holds
 * Item__wfTxnRef_0 under Reference; cell 2 holds Item__workflowId_0 but is hidden; cell 4 is
 * hidden and has nothing in it. The _0 and rowno mark the first row.
 */
const dashboard = (): Piece => (
  <table id="fgp_container_table_1_table" class="table">
    <caption class="for-readers">{same('Open transactions')}</caption>
    <thead>
      <tr>
        <th scope="col">{same('Choose')}</th>
        {columns.map(([, heading]) => (
          <th scope="col" class={hiddenWithout(heading)}>
            {same(heading ?? 'Not shown')}
          </th>
        ))}
      </tr>
    </thead>
    <tbody id="container_table_1_tbody">
      <tr id="fgp_container_table_1_row_0" rowno={0}>
        <td>
          <label class="choice">
            <input type="CHECKBOX" id="container_table_1_selcb_0" aria-label={same('Choose')} />
          </label>
        </td>
        {columns.map(([field, heading]) => (
          <td class={hiddenWithout(heading)}>{field && <p id={`Item__${field}_0`} />}</td>
        ))}
      </tr>
    </tbody>
  </table>
)

/**
 * The five fields must carry the names used in cells, since the paragraph ids are made from them.
 * The container's name, container_table_1, is likewise repeated in the ids of the table, its body,
 * its row and its box.
 */
export default page({
  screen: 'UIUX_WorkflowBench',
  title: same(title),
  layouts: ['IB', 'MB'],
  development: true,
  definition: screenData({
    nodes: {
      Item: { list: true, fields: textFields('wfTxnRef', 'workflowId', 'stageId', 'nextStageId', 'screenData') },
    },
    containers: { container_table_1: { type: 'TABLE', nodes: ['Item'], paginationstyle: 'NONE', readonly: 'Y' } },
  }),
  view: () => (
    <BenchFrame
      title={title}
      hint="A note is drafted, then reviewed. Begin one, submit it, and resume it from this list."
    >
      <Card title={same('Open transactions')}>
        <div class="table-scroll">{dashboard()}</div>
        <Ways>
          <Button
            id="beginNote"
            label={same('Begin')}
            data-on-click={wf((wf) => wf.launchWFStage('BenchNote', 'DRAFT'))}
          />
          <Button
            id="resumeNote"
            label={same('Resume')}
            look="secondary"
            data-on-click={wf((wf) => wf.launchDashboardWF())}
          />
          <Button
            id="fetchNote"
            label={same('Fetch anew and resume')}
            look="secondary"
            data-on-click={on((app) => app.fetchAndResume())}
          />
        </Ways>
      </Card>
    </BenchFrame>
  ),
})
