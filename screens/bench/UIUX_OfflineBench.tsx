/*
 * Lets a developer cut the line to the bank, send notes meanwhile, and open the list of requests
 * that were kept. The note's fields and definition come from the shared note module. Cutting and
 * sending go through this bench's own operations, while the kept list is asked for straight from
 * the framework's offline object.
 */
import { calls, page, same } from '#page'
import type { OfflineBenchOps } from '../../scripts/app/bench/UIUX_OfflineBench'
import { Button, Card, CheckBox } from '../fragments'
import { BenchFrame, Ways } from './bench-frame'
import { noteData, NoteFields } from './note'

const on = calls<OfflineBenchOps>()
const store = calls<MorvaneOffline>('morvane.offline')
const title = 'Unsent requests'

export default page({
  screen: 'UIUX_OfflineBench',
  title: same(title),
  layouts: ['IB', 'MB'],
  development: true,
  definition: noteData,
  // The empty paragraph is there from the start because a screen reader announces text that is put
  // into an existing status region.
  view: () => (
    <BenchFrame
      title={title}
      hint="Cut the line, send two notes, mend the line and send them from the list. Only the phone has a database to keep them in."
    >
      <Card title={same('A note to the bank')}>
        <NoteFields />
        <CheckBox
          id="lineIsCut"
          label={same('The bank cannot be reached (for five minutes)')}
          data-on-change={on((app, self) => app.cutLine(self))}
        />
        <Ways>
          <Button id="sendNote" label={same('Send')} data-on-click={on((app) => app.sendNote())} />
          <Button
            id="showKept"
            label={same('Kept requests')}
            look="secondary"
            data-on-click={store((offline) => offline.loadOfflineData())}
          />
        </Ways>
        <p id="Answer__words" role="status" />
      </Card>
    </BenchFrame>
  ),
})
