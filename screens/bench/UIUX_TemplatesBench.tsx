/*
 * Saves a filled note as a named template, lists the templates and deletes them. The buttons call
 * the framework's template object directly, so the bench needs no operations of its own, and the
 * fields come from the shared note module.
 */
import { calls, page, same } from '#page'
import { Button, Card } from '../fragments'
import { BenchFrame, Ways } from './bench-frame'
import { noteData, NoteFields } from './note'

const on = calls<MorvaneTemplate>('morvane.template')
/**
 * Used twice: as the page's screen name and as the argument of deleteAllTemplates. Keeping one
 * constant stops the two from drifting apart, which would aim the deletion at another screen's
 * templates.
 */
const screen = 'UIUX_TemplatesBench'
const title = 'Saved templates'

export default page({
  screen,
  title: same(title),
  layouts: ['IB', 'MB'],
  development: true,
  definition: noteData,
  view: () => (
    <BenchFrame
      title={title}
      hint="Fill in the note, save it under a name, and bring it back. Only the phone has a database to keep it in."
    >
      <Card title={same('A note to the bank')}>
        <NoteFields />
        <Ways>
          <Button
            id="saveNote"
            label={same('Save as a template')}
            data-on-click={on((template) => template.saveTemplate())}
          />
          <Button
            id="listNotes"
            label={same('Templates')}
            look="secondary"
            data-on-click={on((template) => template.showTemplates())}
          />
          <Button
            id="dropNotes"
            label={same('Delete all')}
            look="quiet"
            data-on-click={on((template) => template.deleteAllTemplates(screen))}
          />
        </Ways>
      </Card>
    </BenchFrame>
  ),
})
