/*
 * Builds the frame and the entry form of a quick transfer, where the payee is typed in rather than
 * chosen. QuickPage holds the steps that a page passes as children; QuickDetails is the entry
 * among them, and AddAsPayee offers to keep the payee afterwards. Most actions go to the screen's
 * script through `on`, while the press on the entry buttons goes to the platform's page object
 * through `onPage`.
 */
import { calls, isPhone, onPage, type Piece, type Text } from '#page'
import type { TransferOps } from '../../scripts/app/shared/transfers/ops'
import type { QuickOps } from '../../scripts/app/transfers/quick/quick-ops'
import { Beside, Button, Card, Notice, PageBody, Step, TitleBar } from '../fragments'
import { AccountField, EmailField, NameField, PayeeMobile } from '../shared/payees/fields'
import { ChargesNotes, MinorLimits } from '../shared/transfers/minor-limits'
import {
  AmountAndRemarks,
  DebitCards,
  DebitList,
  EntryButtons,
  TransferPanels,
  TransferSteps,
} from '../shared/transfers/parts'
import { quick, texts } from './texts'

const on = calls<TransferOps & QuickOps>()

export const QuickPage = ({ title, children }: { title: Text; children: Piece }): Piece => (
  <>
    <TitleBar title={title} id={isPhone() ? 'HeaderValue' : 'HED3'} back={on((app) => app.proceedback())} />
    <PageBody>
      <TransferSteps typed />
      {children}
    </PageBody>
    <TransferPanels />
    <MinorLimits />
  </>
)

/**
 * The second entry of the account number. Its check is checkOthAcc on whichever page it stands,
 * whereas the first field brings a check chosen by the page, such as checkIntraAccno.
 */
export const AccountAgain = ({ id }: { id: string }): Piece => (
  <AccountField id={id} again data-on-change={on((app, self) => app.checkOthAcc(self))} />
)

interface QuickDetailsProps {
  /** The fields of the payee's account. */
  readonly children: Piece
  /**
   * Id of the name field, chosen by the page: QVMBeneName for a transfer within the bank.
   */
  readonly nameId: string
  /**
   * Stands above the amount. A page with nothing to choose there leaves it out.
   */
  readonly how?: Piece
}
/** The entry: who gets the money, then what is sent. */
export function QuickDetails({ children, nameId, how }: QuickDetailsProps): Piece {
  const payee = (
    <Card title={texts.whereTo}>
      {children}
      <NameField id={nameId} />
      <PayeeMobile id="othermobilenumber" data-on-change={on((app, self) => app.NRIvalidateMobileOtherBank(self))} />
      <EmailField id="otheremail" />
    </Card>
  )
  const money = (
    <>
      {how}
      <AmountAndRemarks />
      <Notice id="qftlimit_main_div" hidden>
        <span id="qftlimittext" />
      </Notice>
      <ChargesNotes minor="minor_note_main_div" usual="usual_note_main_div" />
    </>
  )
  const buttons = (
    <EntryButtons id="benefbtnow_btn_navbar_ul" pressed={onPage((page, _self, event) => page.FocusDetected(event))} />
  )
  // The phone puts everything in one column, with the paying account first. The web sets payee and
  // money side by side and moves the paying account into the money card. Just one branch is built,
  // so ids in the shared parts, such as otheremail, occur once on the page.
  return isPhone() ? (
    <Step id="UserDetailsRow_main_div">
      <DebitCards />
      {payee}
      <Card title={texts.howMuch}>{money}</Card>
      {buttons}
    </Step>
  ) : (
    <Step id="detailsrow_main_div">
      <Beside even>
        {payee}
        <Card title={texts.howMuch}>
          <DebitList />
          {money}
        </Card>
      </Beside>
      {buttons}
    </Step>
  )
}

/**
 * Opens the same screen as the button of the empty payee list, but by way of addFilledBene instead
 * of addPayee.
 */
export const AddAsPayee = (): Piece => (
  <Button
    label={quick.addPayee}
    look="secondary"
    data-opens="UIUX_AddBeneficiary"
    data-on-click={on((app) => app.addFilledBene())}
  />
)
