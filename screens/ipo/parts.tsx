/*
 * Keeps the pieces that IPO screens share, so that their element ids and wording agree. Short
 * tuples become the facts of a summary, and one list of bid numbers drives both the form for bids
 * and the read-only view of an order. Pieces with something to click take their calls as props,
 * which leaves each screen free to use its own script.
 */
import { type Call, type Piece, same, type Text } from '#page'
import { Button, ButtonBar, Card, CheckBox, Receipt, Step, Steps, Summary, type SummaryProps } from '../fragments'
import { words } from '../fragments/words'
import { texts as signing } from '../shared/cards/texts'
import { AccountPicker } from '../shared/accounts/picker'
import { fact } from '../shared/controls'
import { texts } from './texts'

/**
 * Goes by position: `['IssueName', texts.issue, 'benName']` becomes a fact captioned with
 * `texts.issue`, whose value is `fact('IssueName', 'benName')`.
 */
type Line = readonly [fact: string, name: Piece, id?: string]
export const facts = (...lines: readonly Line[]): SummaryProps['facts'] =>
  lines.map(([name, label, id]) => ({ name: label, value: fact(name, id) }))

/**
 * Element ids are built from these numbers, and the form for bids also takes its row from the
 * position, so the order matters as much as the values.
 */
export const bidNumbers = [1, 2, 3] as const
export const bidName = (number: number, id?: string): Piece => (
  <>
    {texts.bid} <span id={id}>{same(String(number))}</span>
  </>
)

export const Marks = ({ second, hidden }: { second: Text; hidden?: boolean }): Piece => (
  <Steps id="ipoSteps" names={[words.details, second, words.stepConfirm]} hidden={hidden} />
)

/**
 * `Account__AccNb` and `Account__balance` join a node and its field from the IPO data with two
 * underscores, and `container` names the list there. A rename in one place has to be made in the
 * other.
 */
export const FundingPicker = ({ open, choose }: { open: Call; choose: Call }): Piece => (
  <AccountPicker
    id="AccNo"
    openerId="populaterow_ul"
    labelId="AccNo_label"
    label={words.payFrom}
    container="selaccnumberlist"
    number="Account__AccNb"
    note="Account__balance"
    open={open}
    choose={choose}
  />
)

interface UnknownProps {
  note: Text
  lines: SummaryProps['facts']
  /** Where the customer can find out. */
  look: { label: Text; call: Call }
}
/**
 * Starts hidden under a fixed id, so the page can carry it from the beginning, but no more than
 * once.
 */
export const Unknown = ({ note, lines, look }: UnknownProps): Piece => (
  <Step id="unknownrow_main_div" hidden>
    <Receipt outcome="warning" title={signing.unknown} note={note} facts={lines} />
    <ButtonBar>
      <Button label={look.label} data-on-click={look.call} />
    </ButtonBar>
  </Step>
)

/** An order that the bank holds: in the web's history, and on the phone's statement. */
export const OrderFacts = (): Piece => (
  <Card title={words.details} action={<span id="benStatus" class="status" />}>
    <Summary
      facts={facts(
        ['IssueName', texts.issue, 'benName'],
        ['IssueType', texts.issueType, 'benType'],
        ['id', texts.number, 'benAppno'],
        ['shares', texts.applied, 'benApplied'],
        ['value', texts.appliedValue, 'benAppliedvalue'],
        ['allotted', texts.allotted, 'benAllocate'],
        ['paid', texts.paid, 'benPay'],
        ['refund', texts.refund, 'benRefund'],
        ['reason', texts.reason, 'benRejectedReason'],
      )}
    />
  </Card>
)

/**
 * All three rows are drawn whatever the order holds, and the figures are empty spans: bid 2 has
 * `NoShare2`, `price2` and `bidvalue2`. The check box is disabled because it only reports the
 * choice.
 */
export const OrderBids = (): Piece => (
  <Card title={texts.bids}>
    <ul class="rows">
      {bidNumbers.map((number) => (
        <li id={`bidrow${number}`}>
          <div class="row">
            <div class="row-main">
              <span>{bidName(number, `bidno${number}`)}</span>
              <span class="row-note">
                <span id={`NoShare${number}`} />
                {same(' × ')}
                <span id={`price${number}`} />
              </span>
              <CheckBox id={`cutoff${number}_checkbox`} label={texts.atCutOff} disabled />
            </div>
            <span id={`bidvalue${number}`} class="amount" />
          </div>
        </li>
      ))}
    </ul>
  </Card>
)
