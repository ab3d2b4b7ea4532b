/*
 * Builds the pieces that the payee screens share: the facts naming a payee, the MPIN panel with
 * its error report, and the step for an unknown outcome.
 */
import { type Call, type Piece, type Text } from '#page'
import { Button, ButtonBar, ErrorReport, Receipt, Step, type SummaryProps } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { MpinPanel } from '../shared/orders/sign-off'
import { texts } from './texts'

/** What adding a payee and making one active have in common. */
export const figures = (id: string): Piece => <span id={id} class="figures" />

/**
 * Ids are made from the stem: 'unknown' gives unknown_name, unknown_nick and unknown_account. Use
 * a stem once per page, or the ids repeat.
 */
export const whoFacts = (stem: string): SummaryProps['facts'] => [
  { name: words.name, value: <span id={`${stem}_name`} /> },
  { name: texts.nick, value: <span id={`${stem}_nick`} />, optional: true },
  { name: texts.account, value: figures(`${stem}_account`) },
]

export const PhonePanels = ({ label, confirm }: { label: Text; confirm: Call }): Piece => (
  <>
    <MpinPanel>
      <Button label={label} data-on-click={confirm} />
    </MpinPanel>
    <ErrorReport />
  </>
)

/**
 * Starts hidden, so a script has to reveal it by id. The button leads to the list, where the note
 * says the payee's state can be checked.
 */
export const UnknownOutcome = ({ toList }: { toList: Call }): Piece => (
  <Step id="unknownrow_main_div" hidden>
    <Receipt outcome="warning" title={texts.unknown} note={texts.unknownNote} facts={whoFacts('unknown')} />
    <ButtonBar>
      <Button label={serviceNames.managePayees} data-on-click={toList} />
    </ButtonBar>
  </Step>
)
