/*
 * Builds the page that blocks a card. The customer chooses the card, gives a reason and perhaps
 * remarks, and picks a way to sign; ServicePage takes over the check, the code or MPIN, and the
 * outcome. The same `places` go to ServicePage and ChosenCard and come from the script's side, so
 * markup and script agree on the ids.
 */
import { calls, isPhone, page, type Piece, screenData } from '#page'
import { hotlistPlaces as places } from '../../scripts/app/cards/places'
import type { HotlistOps } from '../../scripts/app/cards/UIUX_CardHotlist'
import { Beside, Card, Notice, RadioGroup, TextField } from '../fragments'
import { words } from '../fragments/words'
import { serviceData } from '../shared/cards/data'
import { ChosenCard, ServicePage, SignOffButtons } from '../shared/cards/parts'
import { hotlist, menu } from './texts'

const on = calls<HotlistOps>()

/**
 * The values are what the script gets to read, so they must stay as they are when a text changes.
 */
const reasons = [
  { value: 'lost', text: hotlist.lost },
  { value: 'damaged', text: hotlist.damaged },
  { value: 'temporary', text: hotlist.temporary, note: hotlist.temporaryNote },
  { value: 'notReceived', text: hotlist.notReceived },
]

/**
 * Called once per page: below both cards on a phone, otherwise inside the second card.
 */
const buttons = (): Piece => (
  <SignOffButtons
    otp={on((app) => app.sendOtp())}
    mpin={on((app) => app.sendmpin())}
    face={on((app) => app.sendfrs())}
  />
)

export default page({
  screen: 'UIUX_CardHotlist',
  title: menu.hotlist,
  layouts: ['IB', 'MB'],
  definition: screenData(serviceData),
  // The warning is given twice, beside the reasons and again in `last` next to the blocking
  // button, where it stands without its explanation.
  view: () => (
    <ServicePage
      title={menu.hotlist}
      places={places}
      facts={{ account: words.account, reason: hotlist.reason }}
      last={{ label: hotlist.block, look: 'danger', remark: <Notice kind="warning" title={hotlist.final} /> }}
      confirmOtp={on((app) => app.validateOtp())}
      confirmMpin={on((app) => app.confirmMpin1())}
      resend={on((app) => app.regenerate())}
      done={{ title: hotlist.done, note: hotlist.doneNote }}
      unknown={hotlist.unknown}
    >
      <Beside>
        <Card>
          <ChosenCard places={places} />
        </Card>
        <Card>
          <Notice kind="warning" title={hotlist.final}>
            <p>{hotlist.finalNote}</p>
          </Notice>
          <RadioGroup id="Reason" label={hotlist.reason} options={reasons} />
          <TextField id="Remarks" label={hotlist.remarks} hint={hotlist.remarksHint} autocomplete="off" />
          {!isPhone() && buttons()}
        </Card>
      </Beside>
      {isPhone() && buttons()}
    </ServicePage>
  ),
})
