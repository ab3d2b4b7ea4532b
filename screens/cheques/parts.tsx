import type { Piece } from '#page'
import { TextField } from '../fragments'
import { texts } from './texts'

/** A field for digits; without a label of its own, for a cheque's number. */
export const NumberField = (props: { id: string } & Partial<Parameters<typeof TextField>[0]>): Piece => (
  <TextField label={texts.cheque} inputmode="numeric" autocomplete="off" data-reads="code" {...props} />
)
