/*
 * Shows the scripted controls in their various states for developers. Each function builds one
 * card or menu, and the exported one returns them in page order. A control's handlers call the
 * bench's operations, and the row of trial buttons beneath it calls the same operations with a
 * state's name, so that waiting, empty and failed can be seen without a server behaving that way.
 * Container and field names must match those in controls-data.
 */
import { type Call, calls, onPage, type Piece, same } from '#page'
import type { BenchOps } from '../../scripts/app/bench/UIUX_Fragments'
import { Beside, Button, Card, DropList, IconButton, Panel } from '../fragments'
import { Attachments, Awaited, Entries, MenuGroups, Period, Picker, Progress, Slider, Terms } from '../shared/controls'
import { captions } from './controls-texts'
import { texts } from './texts'

const on = calls<BenchOps>()
/**
 * Stands in where a menu entry must have a call but the example has nothing to do.
 */
const none = on((app) => app.nothing())

/** The controls with a script. `scripts/app/bench/controls.ts` is the other half of each example. */
export const controls = (): Piece => [pickers(), statement(), limits(), papers(), progress(), menu(), awaited()]

/** Buttons that bring an example into its other states. */
const Trials = ({ of, trials }: { of: string; trials: Readonly<Record<string, Call>> }): Piece => (
  <p id={`${of}Trials`}>
    {Object.entries(trials).map(([name, call]) => (
      <Button look="quiet" small label={same(name)} data-on-click={call} />
    ))}
  </p>
)

/**
 * Value and text are the same word here, so what is chosen and what is shown cannot differ.
 */
const fixedChoices = ['Karnataka', 'Kerala', 'Maharashtra', 'Tamil Nadu'].map((value) => ({ value, text: same(value) }))
/**
 * The branch picker starts disabled and shows the IFSC as a note. The picker in the panel has a
 * container and node of its own, soughtBanks and SoughtBank, because it is on the page together
 * with the first one and would otherwise share its row ids. In the trials, the key is the button's
 * label. The last one needs no bench operation: it toggles the panel named bankSearch by the id
 * bankSearch_main_div.
 */
const pickers = (): Piece => (
  <Card id="pickers" title={same('Picker')}>
    <Picker
      id="bankName"
      label={captions.bank}
      missing={captions.bankMissing}
      container="banks"
      text="Bank__name"
      open={on((app) => app.openBanks())}
      choose={on((app, self) => app.bankChosen(self))}
      retry={on((app) => app.showBanks('ready'))}
    />
    <Picker
      id="branchName"
      label={captions.branch}
      missing={captions.branchMissing}
      hint={captions.branchHint}
      container="branches"
      text="Branch__name"
      note="Branch__ifsc"
      disabled
      open={on((app) => app.openBranches())}
      choose={on((app, self) => app.branchChosen(self))}
    />
    <Picker
      id="operatorName"
      label={captions.operator}
      missing={captions.operatorMissing}
      container="operators"
      text="Operator__name"
      short
      open={on((app) => app.openOperators())}
      choose={on((app, self) => app.operatorChosen(self))}
    />
    <DropList
      id="fixedChoices"
      label={same('DropList with a filter: for options that stand in the page')}
      options={fixedChoices}
    />
    <Trials
      of="bank"
      trials={{
        Filled: on((app) => app.showBanks('ready')),
        Waiting: on((app) => app.showBanks('waiting')),
        Empty: on((app) => app.showBanks('empty')),
        Failed: on((app) => app.showBanks('failed')),
        Send: on((app) => app.checkBank()),
        'In a panel': onPage((page) => page.toggleModal('bankSearch_main_div')),
      }}
    />
    <Panel name="bankSearch" title={same('Picker in a Panel')}>
      <Picker
        id="soughtBank"
        label={captions.bank}
        missing={captions.bankMissing}
        container="soughtBanks"
        text="SoughtBank__name"
        open={on((app) => app.openSoughtBanks())}
        choose={on((app, self) => app.soughtBankChosen(self))}
      />
    </Panel>
  </Card>
)

/**
 * Only the end date has a change handler, so a new start date alone does not begin a search from
 * here. Retry and the Search trial call the same searchBookings as that handler. The share button
 * is described by Booking__text_0, the text of row 0, so that a screen reader can tell which
 * booking it belongs to; the button passes itself for the same purpose.
 */
const statement = (): Piece => (
  <Card id="statement" title={same('Period, Entries')}>
    <Period
      id="period"
      quick={['week', 'month', 'threeMonths', 'sixMonths']}
      from={{ id: 'periodFrom' }}
      to={{ id: 'periodTo', change: on((app) => app.searchBookings()) }}
    />
    <Entries
      container="bookings"
      caption={texts.recent}
      date="Booking__day"
      title="Booking__text"
      amount="Booking__amount"
      facts={[
        { name: captions.reference, field: 'Booking__reference' },
        { name: texts.balance, field: 'Booking__balance', money: true },
      ]}
      actions={
        <IconButton
          icon="share"
          label={texts.share}
          aria-describedby="Booking__text_0"
          data-on-click={on((app, self) => app.shareBooking(self))}
        />
      }
      retry={on((app) => app.searchBookings())}
    />
    <Trials
      of="booking"
      trials={{
        Search: on((app) => app.searchBookings()),
        Waiting: on((app) => app.showBookings('waiting')),
        Empty: on((app) => app.showBookings('empty')),
        Failed: on((app) => app.showBookings('failed')),
      }}
    />
  </Card>
)

/**
 * Each slider has two ids, one for itself and one for its amount field, and both must be unique on
 * the page. The empty amountRange block is the place for the range slider, which a script starts,
 * unlike the two Slider fragments above it.
 */
const limits = (): Piece => (
  <Card id="limits" title={same('Slider')}>
    <Slider id="dayLimit" fieldId="dayLimitAmount" label={captions.dayLimit} />
    <Slider id="atmLimit" fieldId="atmLimitAmount" label={captions.atmLimit} />
    <div class="field">
      <span class="label">{same('startRangeSlider: a lowest and a highest amount')}</span>
      <div id="amountRange" />
    </div>
    <Trials
      of="limit"
      trials={{
        Amounts: on((app) => app.tellLimits()),
        Disabled: on((app) => app.showLimits('disabled')),
        Empty: on((app) => app.showLimits('empty')),
        Filled: on((app) => app.showLimits('ready')),
      }}
    />
  </Card>
)

/**
 * Camera and gallery share takeProof and differ in its argument, Camera or Photo; pickProof is the
 * separate way by file. Removing passes the pressed element, since several papers can be listed.
 * The terms need three handlers, because opening the text, agreeing and declining are separate
 * steps.
 */
const papers = (): Piece => (
  <Card id="papers" title={same('Attachments, Terms')}>
    <Attachments
      id="proof"
      label={captions.proof}
      hint={captions.proofHint}
      container="papers"
      node="Paper"
      pick={on((app) => app.pickProof())}
      remove={on((app, self) => app.removeProof(self))}
      camera={on((app) => app.takeProof('Camera'))}
      gallery={on((app) => app.takeProof('Photo'))}
    />
    <Terms
      id="accepted"
      panel="acceptedTerms"
      textId="acceptedText"
      open={on((app) => app.openTerms())}
      agree={on((app) => app.agreeToTerms())}
      decline={on((app) => app.declineTerms())}
    />
    <Trials
      of="paper"
      trials={{
        Send: on((app) => app.sendPapers()),
        Clear: on((app) => app.clearPapers()),
        Disabled: on((app) => app.togglePapers()),
      }}
    />
  </Card>
)

const steps = [captions.received, captions.dispatch, captions.delivery]
/**
 * Both examples use the same three steps. The first is moved by the trials through showDelivery,
 * which takes a place and a state; the second has its standing written in the page, to show a
 * refused delivery without any script call.
 */
const progress = (): Piece => (
  <Beside>
    <Card title={same('Progress')}>
      <Progress id="delivery" label={captions.chequeBook} steps={steps} />
      <Trials
        of="delivery"
        trials={{
          Running: on((app) => app.showDelivery(1, 'running')),
          Held: on((app) => app.showDelivery(1, 'held')),
          Refused: on((app) => app.showDelivery(2, 'refused')),
          Done: on((app) => app.showDelivery(2, 'done')),
        }}
      />
    </Card>
    <Card title={captions.chequeBook}>
      <Progress id="returned" label={captions.chequeBook} steps={steps} standing={{ at: 2, state: 'refused' }} />
    </Card>
  </Beside>
)

/**
 * The groups hold one, two, four and one entries, to show the menu at different sizes. The first
 * group's sole entry names a screen in opens, which the other entries do not; if that entry is
 * withheld, its group has nothing left to show.
 */
const menu = (): Piece => (
  <MenuGroups
    id="services"
    groups={[
      {
        id: 'absentGroup',
        title: texts.loans,
        icon: 'loan',
        entries: [{ label: texts.loans, opens: 'UIUX_NoSuchScreen', call: none }],
      },
      {
        id: 'chequeGroup',
        title: captions.chequeBook,
        icon: 'cheque',
        entries: [
          { label: captions.chequeBook, note: texts.hours, call: none },
          { label: captions.stopCheque, call: none },
        ],
      },
      {
        id: 'transferGroup',
        title: texts.transfer,
        icon: 'transfer',
        entries: [
          { label: texts.ownAccounts, call: none },
          { label: texts.otherBanks, call: none },
          { label: captions.dayLimit, call: none },
          { label: texts.statement, call: none },
        ],
      },
      { id: 'cardGroup', title: texts.cards, icon: 'card', entries: [{ label: captions.atmLimit, call: none }] },
    ]}
  />
)

/**
 * Retry does the same as the Ready trial, so pressing it after Failed asks for the hours text
 * again. The empty state has its own words, given here and not by the script.
 */
const awaited = (): Piece => (
  <Card title={same('Awaited')}>
    <Awaited id="hours" icon="deposit" empty={texts.noDeposits} retry={on((app) => app.showHours('ready'))}>
      <p>{texts.hours}</p>
    </Awaited>
    <Trials
      of="hours"
      trials={{
        Ready: on((app) => app.showHours('ready')),
        Empty: on((app) => app.showHours('empty')),
        Failed: on((app) => app.showHours('failed')),
      }}
    />
  </Card>
)
