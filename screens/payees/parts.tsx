import { type Call, isPhone, type Piece, type Text } from '#page'
import { Button, ButtonBar, ErrorReport, MpinBoxes, Panel, Receipt, Step, type SummaryProps } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { texts } from './texts'

/** What adding a payee and making one active have in common. */
export const figures = (id: string): Piece => <span id={id} class="figures" />

export const whoFacts = (stem: string): SummaryProps['facts'] => [
  { name: words.name, value: <span id={`${stem}_name`} /> },
  { name: texts.nick, value: <span id={`${stem}_nick`} />, optional: true },
  { name: texts.account, value: figures(`${stem}_account`) },
]

interface FactorProps {
  otp: Call
  mpin: Call
  face: Call
  /** The way out, beside each. */
  other?: Piece
}
/** One of them is shown: `offerFactor`. */
export const FactorBars = ({ otp, mpin, face, other }: FactorProps): Piece => (
  <>
    <ButtonBar id="sendotprow_navbar_ul" class="factor">
      <Button label={words.sendOtp} data-on-click={otp} />
      {other}
    </ButtonBar>
    {isPhone() && (
      <>
        <ButtonBar id="sendmpinrow_navbar_ul" class="factor">
          <Button label={words.useMpin} icon="lock" data-on-click={mpin} />
          {other}
        </ButtonBar>
        <ButtonBar id="sendfrsrow_navbar_ul" class="factor">
          <Button label={words.useFace} icon="face" data-on-click={face} />
          {other}
        </ButtonBar>
      </>
    )}
  </>
)

export const PhonePanels = ({ label, confirm }: { label: Text; confirm: Call }): Piece => (
  <>
    <Panel name="mpinRow" class="otp-modal" title={words.enterMpin}>
      <MpinBoxes />
      <Button label={label} data-on-click={confirm} />
    </Panel>
    <ErrorReport />
  </>
)

export const UnknownOutcome = ({ toList }: { toList: Call }): Piece => (
  <Step id="unknownrow_main_div" hidden>
    <Receipt outcome="warning" title={texts.unknown} note={texts.unknownNote} facts={whoFacts('unknown')} />
    <ButtonBar>
      <Button label={serviceNames.managePayees} data-on-click={toList} />
    </ButtonBar>
  </Step>
)
