import type { Piece } from '#page'
import { words } from '../../fragments/words'
import { Picker } from '../controls'
import { texts } from './texts'

type AccountPickerProps = Omit<Parameters<typeof Picker>[0], 'label' | 'missing' | 'text'> &
  Partial<Pick<Parameters<typeof Picker>[0], 'label' | 'missing'>> & {
    /** The field of the page's data that shows the number. Its node has a `note`, too, unless another is named. */
    number?: `${string}__${string}`
  }
/**
 * One of the customer's accounts. Below its number stands whose or what it is (`noteOn`),
 * and what it has to spend where money leaves or arrives (`accountNote`).
 */
export const AccountPicker = ({ number = 'AcctData__acctId', ...own }: AccountPickerProps): Piece => (
  <Picker
    label={words.account}
    missing={texts.chooseAccount}
    empty={texts.noAccount}
    text={number}
    note={number.replace(/__.*/, '__note')}
    keepsNote
    short
    {...own}
  />
)
