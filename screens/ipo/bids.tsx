/*
 * Builds the card in which a customer enters bids for an IPO. One function draws the fields of a
 * single bid, and the card maps it over the shared bid numbers, then adds the total, the
 * prospectus and the agreement. Input events pass the field to the application script, while
 * change events pass the row.
 */
import { calls, isPhone, type Piece, same } from '#page'
import type { ApplyOps } from '../../scripts/app/ipo/UIUX_IPOApply'
import { Button, Card, CheckBox, Summary, TextField } from '../fragments'
import { bidName, bidNumbers, facts } from './parts'
import { Agreement } from './sign-off'
import { texts } from './texts'

const on = calls<ApplyOps>()

/**
 * Spread into both text fields of a bid. The price sets its own `inputmode` after the spread,
 * because the later attribute wins; the other way round it would fall back to `numeric`.
 */
const digits = {
  inputmode: 'numeric',
  autocomplete: 'off',
  maxlength: 9,
  'data-on-input': on((app, self) => app.bidTyped(self)),
} as const

/**
 * `map` passes the item and its index, so the number counts from 1 and the row from 0: bid 2 has
 * the field `bid2_price` and calls `bidChanged(1)`.
 */
const bid = (number: number, row: number): Piece => (
  <div class="bid" role="group" aria-labelledby={`bid${number}_name`}>
    <div class="bid-head">
      <span id={`bid${number}_name`}>{bidName(number, `bid${number}_number`)}</span>
      <span id={`bid${number}_value`} class="amount" />
    </div>
    <TextField
      id={`bid${number}_Noofshares`}
      label={texts.shares}
      {...digits}
      data-on-change={on((app) => app.sharesLeft(row))}
    />
    <TextField
      id={`bid${number}_price`}
      label={texts.price}
      lead={same('₹')}
      {...digits}
      inputmode="decimal"
      data-reads="amount"
      data-on-change={on((app) => app.bidChanged(row))}
    />
    <CheckBox id={`bid${number}_checkbox`} label={texts.atCutOff} data-on-change={on((app) => app.bidChanged(row))} />
  </div>
)

/** On the phone the details are a step behind, so what a bid must keep to is said again. */
export const Bids = (): Piece => (
  <Card id="bidtable_main_div" title={texts.bids}>
    <p id="ipobidnote_row_main_div" class="lede">
      {texts.bidsNote} <span id="ipobidnote_ctrl_div">{texts.cutOffNote}</span>
    </p>
    {isPhone() && <Summary facts={facts(['band', texts.band], ['lot', texts.lot], ['discount', texts.discount])} />}
    {bidNumbers.map(bid)}
    <div class="bid-total" role="status">
      <span>{texts.toBlock}</span>
      <span id="maxbidval" class="amount" />
    </div>
    <div id="ipoprospectuslink_row_main_div">
      <Button
        look="quiet"
        small
        icon="statement"
        label={texts.prospectus}
        data-on-click={on((app) => app.openProspectus())}
      />
    </div>
    <Agreement />
  </Card>
)
