/*
 * Builds the page that sets a card's limits and allows or restricts its uses, at home and abroad.
 * limit() and channel() turn the names from the script's tables into fields, so the ids live in
 * one place for markup and script. The choice of card stands outside Awaited, while the form and
 * the signing buttons stand inside it, since they mean nothing until the card's present settings
 * are there.
 */
import { calls, isPhone, page, type Piece, screenData, type Text } from '#page'
import { channelIds, limitIds, limitPlaces as places } from '../../scripts/app/cards/places'
import type { LimitOps } from '../../scripts/app/cards/UIUX_CardLimit'
import { Beside, Card, DropList, Field, RadioGroup } from '../fragments'
import { words } from '../fragments/words'
import { serviceData } from '../shared/cards/data'
import { ChosenCard, ServicePage, SignOffButtons } from '../shared/cards/parts'
import { texts as usage } from '../shared/cards/texts'
import { Awaited, Slider } from '../shared/controls'
import { limits, menu } from './texts'

const on = calls<LimitOps>()
/**
 * A function and not a constant, so that isPhone() is asked when fields are built and not once
 * when the module loads.
 */
const layout = (): 'phone' | 'web' => (isPhone() ? 'phone' : 'web')
/**
 * Shared by the channel lists and the switch for use abroad, which therefore give the script the
 * same two values.
 */
const choices = [
  { value: 'Allowed', text: usage.allowed },
  { value: 'Restricted', text: usage.restricted },
]

/**
 * Builds two controls for one limit, a slider and a list that starts hidden, so that the script
 * can offer either. Only the slider's id depends on the layout; the field and the list keep
 * theirs.
 */
function limit(kind: keyof typeof limitIds): Piece {
  const ids = limitIds[kind]
  // The ending of the name decides the caption: `domAtm` and `intAtm` get the ATM limit, `domPos`
  // and `intPos` the payment limit with its hint.
  const caption = kind.endsWith('Atm')
    ? { label: words.atmLimit }
    : { label: limits.payLimit, hint: limits.payLimitHint }
  return (
    <>
      <Slider id={ids[layout()]} fieldId={ids.field} {...caption} />
      <DropList id={ids.list} hidden {...caption} />
    </>
  )
}

/** It is always one or the other, so there is no placeholder. */
function channel(name: keyof typeof channelIds, label: Text): Piece {
  const id = channelIds[name][layout()]
  return (
    <Field id={id} label={label} class="card-channel">
      <div class="control">
        <select id={id} data-on-change={on((app) => app.ChangeSelection())}>
          {choices.map(({ value, text }) => (
            <option value={value}>{text}</option>
          ))}
        </select>
      </div>
    </Field>
  )
}

/**
 * The switch starts at `Restricted` and the block below it starts under `dispnone`; the two must
 * agree, or the page would open with fields for a use that is off. IntVal() is called when the
 * switch changes.
 */
const form = (): Piece => (
  <Beside even>
    <Card title={limits.atHome}>
      {limit('domAtm')}
      {limit('domPos')}
      {channel('domEcom', limits.online)}
      {channel('domCless', limits.contactless)}
    </Card>
    <Card title={limits.abroad}>
      <RadioGroup
        id="InternatVal"
        label={limits.useAbroad}
        options={choices}
        value="Restricted"
        tiles
        data-on-change={on((app) => app.IntVal())}
      />
      <div id="international_main_div" class="fields dispnone">
        {channel('intAtm', limits.atm)}
        {limit('intAtm')}
        {channel('intPos', limits.shops)}
        {channel('intEcom', limits.online)}
        {limit('intPos')}
        {channel('intCless', limits.contactless)}
      </div>
    </Card>
  </Beside>
)

/**
 * Puts the heading for abroad before a name, language by language. The check lists home and abroad
 * together, and without it `domEcom` and `intEcom` would read the same.
 */
const abroad = (what: Text): Text => ({
  en: `${limits.abroad.en}: ${what.en}`,
  hi: `${limits.abroad.hi}: ${what.hi}`,
  ka: `${limits.abroad.ka}: ${what.ka}`,
  ta: `${limits.abroad.ta}: ${what.ta}`,
})
/**
 * The keys are not quite those of the form. `intPos` is the payment limit abroad, so the shop
 * channel, which channel() also calls `intPos`, has to appear as `intShops`.
 */
const facts = {
  // First, so that the phone's panel leaves it in sight.
  abroad: limits.useAbroad,
  domAtm: words.atmLimit,
  domPos: limits.payLimit,
  domEcom: limits.online,
  domCless: limits.contactless,
  intAtm: abroad(words.atmLimit),
  intPos: abroad(limits.payLimit),
  intShops: abroad(limits.shops),
  intEcom: abroad(limits.online),
  intCless: abroad(limits.contactless),
}

export default page({
  screen: 'UIUX_CardLimit',
  title: menu.limits,
  layouts: ['IB', 'MB'],
  definition: screenData(serviceData),
  // MPIN and face make the same call, updateCardDosFRS(), with nothing to tell them apart; only
  // the one-time password has its own.
  view: () => (
    <ServicePage
      title={menu.limits}
      places={places}
      facts={facts}
      last={{ label: limits.save }}
      confirmOtp={on((app) => app.validateCardOTP())}
      confirmMpin={on((app) => app.confirmMpin())}
      resend={on((app) => app.CardOtpRegen())}
      done={{ title: limits.done, note: limits.doneNote }}
      unknown={limits.unknown}
    >
      <Card>
        <ChosenCard places={places} />
      </Card>
      <Awaited id="limitForm" retry={on((app) => app.dcnochange())}>
        {form()}
        <SignOffButtons
          otp={on((app) => app.updateCardDos())}
          mpin={on((app) => app.updateCardDosFRS())}
          face={on((app) => app.updateCardDosFRS())}
        />
      </Awaited>
    </ServicePage>
  ),
})
