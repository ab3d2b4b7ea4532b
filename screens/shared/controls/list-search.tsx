import type { Call, Piece } from '#page'
import { EmptyState, type FieldProps, TextField } from '../../fragments'
import { classes } from '../../fragments/parts'
import { words } from '../../fragments/words'

const partIsEnough = {
  en: 'Part of a name or account number is enough.',
  hi: 'नाम या खाता संख्या का एक हिस्सा भी काफ़ी है।',
  ka: 'ಹೆಸರು ಅಥವಾ ಖಾತೆ ಸಂಖ್ಯೆಯ ಒಂದು ಭಾಗ ಸಾಕು.',
  ta: 'பெயர் அல்லது கணக்கு எண்ணின் ஒரு பகுதி போதும்.',
}

interface ListSearchProps extends Pick<FieldProps, 'id' | 'label' | 'hidden'> {
  /** Of the row around the field, where scripts know it. */
  rowId?: string
  typed: Call
}
/** Above a list that it narrows with every letter; below it stands a `NothingFound`. */
export const ListSearch = ({ rowId, hidden, typed, ...field }: ListSearchProps): Piece => (
  <div id={rowId} class={classes('list-search', hidden && 'dispnone')}>
    <TextField type="search" hint={partIsEnough} autocomplete="off" data-on-input={typed} {...field} />
  </div>
)

/** In the place of a list that the search has emptied. */
export const NothingFound = ({ id }: { id: string }): Piece => (
  <div role="status" class="nothing-found">
    <EmptyState id={id} icon="search" title={words.noMatch} hidden />
  </div>
)
