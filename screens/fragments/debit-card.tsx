import { type Call, isPhone, type Piece, type Text } from '#page'
import type { LockIds } from '../../scripts/app/core/services/cards/lock-contract'
import { Button, ButtonBar } from './button'
import { Step } from './frame'
import { icon } from './icon'
import { Panel } from './panel'
import { MpinBoxes, OtpEntry } from './sign-off'
import { words } from './words'

/** A debit card of a list of cards: masked number and limit, each with its eye, and the customer's own lock. */
interface DebitCardFaceProps {
  /** The record that its fields belong to. */
  node: string
  numberButton: string
  limitButton: string
  showNumber: Call
  showLimit: Call
  /** Id of the switch, without the number of its row. */
  lock: string
  lockMoved: Call
}
export const DebitCardFace = ({
  node,
  numberButton,
  limitButton,
  showNumber,
  showLimit,
  lock,
  lockMoved,
}: DebitCardFaceProps): Piece => (
  <article class="debit-card">
    <div class="debit-card-face">
      <p class="debit-card-owner">
        {icon('card')}
        <span id={`${node}__clntSrchNm_0`} />
        <span data-locked="" class="debit-card-locked dispnone">
          {icon('lock', 'small')}
          {words.locked}
        </span>
      </p>
      <div class="debit-card-number">
        <span id={`${node}__mskCardNb_0`} />
        <Eye id={`${numberButton}_0`} label={words.showCardNumber} pressed={showNumber} />
      </div>
      <div class="debit-card-limit">
        <span>{words.atmLimit}</span>
        <span class="debit-card-secret" id={`${node}__AtmLmtAstrix_0`} />
        <Eye id={`${limitButton}_0`} label={words.showLimit} pressed={showLimit} />
      </div>
    </div>
    <LockSwitch id={`${lock}_0`} moved={lockMoved} />
  </article>
)

/** Shows what is hidden beside it, until it is pressed again. */
const Eye = ({ id, label, pressed }: { id: string; label: Text; pressed: Call }): Piece => (
  <button
    type="button"
    id={id}
    rowno={0}
    class="icon-button eye"
    aria-label={label}
    title={label}
    aria-pressed="false"
    data-on-click={pressed}
  >
    {icon('eye')}
    {icon('eye-off')}
  </button>
)

/** On while the card is locked. */
const LockSwitch = ({ id, moved }: { id: string; moved: Call }): Piece => (
  <label class="switch lock-switch">
    <span>
      <span>
        {words.lockCard} <span data-digits="" class="figures" />
      </span>
      <span class="row-note">{words.lockCardNote}</span>
    </span>
    <span class="switch-control">
      <input type="CHECKBOX" role="switch" id={id} rowno={0} data-on-change={moved} />
      <span class="switch-track" />
    </span>
  </label>
)

/**
 * The panel in which a card is locked or unlocked: question, sign-off, good news.
 * `ids` are those of the screen's `LockRules`.
 */
interface CardLockPanelProps {
  name: string
  ids: LockIds
  goOn: Call
  sign: Call
  confirm: Call
  resend: Call
  leave: Call
  /** On a page with a sign-off of its own: what the ids of the panel's MPIN boxes begin with. */
  secondMpin?: string
  /** On the phone a tap beside the panel ends it, unless the page has a form that the customer is filling in. */
  staysOpen?: boolean
}
export const CardLockPanel = ({
  name,
  ids,
  goOn,
  sign,
  confirm,
  resend,
  leave,
  secondMpin,
  staysOpen = !isPhone(),
}: CardLockPanelProps): Piece => {
  const cancel = (): Piece => <Button label={words.cancel} look="secondary" data-on-click={leave} />
  const offers = { otp: words.sendOtp, mpin: words.useMpin, face: words.useFace } as const
  const next = { otp: words.otpNext, mpin: words.mpinNext, face: words.faceNext } as const
  const entry = (confirmed: Call): Piece => <Button label={words.confirm} data-on-click={confirmed} />
  return (
    <Panel name={name} title={words.cardLock} class="otp-modal card-lock" staysOpen={staysOpen}>
      <p id="lockedCard" class="card-name" />
      <div id={ids.questionRow}>
        <p id={ids.question} />
      </div>
      <ButtonBar id={ids.questionBar}>
        <Button label={words.goOn} data-on-click={goOn} />
        {cancel()}
      </ButtonBar>
      {(['otp', 'mpin', 'face'] as const).map((factor) => (
        <Step id={ids.offers[factor]} hidden>
          <p>{next[factor]}</p>
          <ButtonBar>
            <Button label={offers[factor]} data-on-click={sign} />
            {cancel()}
          </ButtonBar>
        </Step>
      ))}
      <div id={ids.otpEntry} class="dispnone">
        <OtpEntry resend={resend} {...(secondMpin && { suffix: '1', stem: 'totp' })} />
      </div>
      <ButtonBar id={ids.otpBar} class="dispnone">
        {entry(confirm)}
        {cancel()}
      </ButtonBar>
      {isPhone() && (
        <div id={ids.mpinEntry} class="dispnone">
          <MpinBoxes stem={secondMpin} />
        </div>
      )}
      {isPhone() && (
        <ButtonBar id={ids.mpinBar} class="dispnone">
          {entry(confirm)}
          {cancel()}
        </ButtonBar>
      )}
      <div id={ids.result} class="receipt good dispnone">
        <div class="receipt-head" role="status">
          {icon('check')}
          <h2 id={ids.message} />
          <p id={ids.time} class="lede" />
        </div>
      </div>
      <ButtonBar id={ids.resultBar} class="dispnone">
        <Button label={words.ok} data-on-click={leave} />
      </ButtonBar>
    </Panel>
  )
}
