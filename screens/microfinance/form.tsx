/*
 * Turns a short description of a microfinance request into a whole page, so that the request
 * screens differ only in texts, choices and extra fields. All of them send through
 * submitMFIRequest and leave through closeMFIRequest.
 */
import { type Call, calls, page, type PageSource, type Piece, type Text } from '#page'
import type { MicrofinanceOps } from '../../scripts/app/microfinance/ops'
import { RadioGroup } from '../fragments'
import { words } from '../fragments/words'
import { RequestPage } from '../shared/requests/parts'
import { texts as common } from '../shared/requests/texts'
import { texts } from './texts'

export const on = calls<MicrofinanceOps>()

interface MicrofinancePage {
  readonly screen: ScreenId
  readonly title: Text
  readonly about: Text
  /** What is to be chosen. The bank gets a choice in its English words. */
  readonly label: Text
  readonly choices: readonly Text[]
  /**
   * Called when the choice changes; needed only where the fields depend on it.
   */
  readonly chosen?: Call
  readonly fields?: () => Piece
}

export const microfinancePage = ({
  screen,
  title,
  about,
  label,
  choices,
  chosen,
  fields,
}: MicrofinancePage): PageSource =>
  page({
    screen,
    title,
    layouts: ['IB', 'MB'],
    // Each option's value is its English text, so rewording the English also changes the value,
    // whatever language is shown. The ids count from 0: with address and mobile as choices they
    // are mfiChoice_option_0 and mfiChoice_option_1. Without fields, nothing is drawn below the
    // choices.
    view: () => (
      <RequestPage
        title={title}
        about={[about]}
        proceed={on((app) => app.submitMFIRequest())}
        proceedLabel={common.send}
        leave={on((app) => app.closeMFIRequest())}
        facts={{ choice: label, text: words.details }}
        last={false}
        done={{ note: texts.done }}
      >
        <RadioGroup
          id="mfiChoice"
          label={label}
          options={choices.map((text, at) => ({ value: text.en, text, id: `mfiChoice_option_${at}` }))}
          data-on-change={chosen}
        />
        {fields?.()}
      </RequestPage>
    ),
  })
