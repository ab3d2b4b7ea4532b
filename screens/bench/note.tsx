import { field, type Piece, same, screenData } from '#page'
import { TextField } from '../fragments'

/** The small form of the benches that keep, save or pass on a screen's data. */
export const noteData = screenData({
  nodes: {
    Note: { interface: 'BenchNote_Req', fields: { subject: field.freeText(), text: field.freeText() } },
    Answer: { interface: 'BenchNote_Res', fields: { words: field.freeText() } },
  },
  containers: { note: { type: 'FORM', nodes: ['Note'] }, answer: { type: 'FORM', nodes: ['Answer'], readonly: 'Y' } },
})

export const NoteFields = (): Piece => (
  <>
    <TextField id="Note__subject" label={same('Subject')} />
    <TextField id="Note__text" label={same('Note')} />
  </>
)
