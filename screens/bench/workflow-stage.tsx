/*
 * Builds the page of one workflow stage from a screen name and a title, the only things in which
 * stages differ here. The note's fields and its definition come from the same module, and their
 * ids have to keep matching.
 */
import { calls, page, type PageSource, same } from '#page'
import type { StageOps } from '../../scripts/app/bench/workflow-stage'
import { Button, Card } from '../fragments'
import { BenchFrame, Ways } from './bench-frame'
import { noteData, NoteFields } from './note'

const on = calls<StageOps>()

/** A stage of the bench's workflow. */
export const stagePage = (screen: ScreenId, title: string): PageSource =>
  page({
    screen,
    title: same(title),
    layouts: ['IB', 'MB'],
    development: true,
    definition: noteData,
    // Both buttons act on the same note. The status line is present but empty from the start,
    // because screen readers announce changes to a live region that already exists.
    view: () => (
      <BenchFrame title={title} hint="Submitting moves the note on; an update leaves it at this stage.">
        <Card title={same('A note to the bank')}>
          <NoteFields />
          <Ways>
            <Button id="submitStage" label={same('Submit')} data-on-click={on((app) => app.submitStage())} />
            <Button
              id="updateStage"
              label={same('Update the task')}
              look="secondary"
              data-on-click={on((app) => app.updateStage())}
            />
          </Ways>
          <p id="stageStatus" role="status" />
        </Card>
      </BenchFrame>
    ),
  })
