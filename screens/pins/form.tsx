/*
 * Lays out the form that both PIN pages share: the chosen card, its printed details and one row of
 * PIN boxes for each stem in places. The page supplies the buttons as children; they go inside the
 * second card on the web and below both cards on a phone, so exactly one of the two conditions
 * renders them.
 */
import { calls, isPhone, type Piece, same } from '#page'
import type { FormOps } from '../../scripts/app/pins/form'
import type { PinPlaces } from '../../scripts/app/pins/places'
import { Beside, Card, MpinBoxes, TextField } from '../fragments'
import { words } from '../fragments/words'
import { ChosenCard } from '../shared/cards/parts'
import { texts } from './texts'

const on = calls<FormOps>()
/**
 * Spread before a field's own attributes, so those win: the CVV field's type="password" replaces
 * 'tel', while month and year keep it. Typing in all three runs takeDigits().
 */
const digits = {
  type: 'tel',
  inputmode: 'numeric',
  autocomplete: 'off',
  class: 'unmasked',
  'data-on-input': on((app, self) => app.takeDigits(self)),
} as const

/**
 * Both PIN pages spread this into ServicePage, so they report success and an unknown result alike.
 */
export const outcomes = {
  facts: { account: words.account },
  done: { title: texts.done, note: texts.doneNote },
  unknown: texts.unknown,
}

/** The card, what is printed on it, and the PINs. The children are the buttons. */
export const PinForm = ({ places, children }: { places: PinPlaces; children: Piece }): Piece => (
  <>
    <Beside>
      <Card>
        <ChosenCard places={places} />
      </Card>
      <Card>
        <div class="card-print">
          <TextField
            {...digits}
            id={places.month}
            label={texts.month}
            placeholder={same('MM')}
            data-reads="month"
            data-on-change={on((app, self) => app.Month(self))}
          />
          <TextField
            {...digits}
            id={places.year}
            label={texts.year}
            placeholder={same('YY')}
            data-reads="year"
            data-on-change={on((app, self) => app.Year(self))}
          />
          <TextField
            {...digits}
            id={places.cvv}
            label={same('CVV')}
            hint={texts.cvvHint}
            type="password"
            maxlength={3}
          />
        </div>
        {places.stems.map((stem) => (
          <MpinBoxes stem={stem} label={texts[stem]} data-on-input={on((app, self) => app.nextPin(self))} />
        ))}
        {!isPhone() && children}
      </Card>
    </Beside>
    {isPhone() && children}
  </>
)
