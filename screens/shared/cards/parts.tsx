import { type Call, calls, isPhone, type Piece, type Text } from '#page'
import type { ServiceOps } from '../../../scripts/app/shared/cards/ops'
import {
  cardFieldOf,
  cardList,
  lockIds,
  serviceLockIds,
  type ServicePlaces,
  tablePlaces,
} from '../../../scripts/app/shared/cards/places'
import {
  Beside,
  Button,
  ButtonBar,
  Card,
  CardDeck,
  CardLockPanel,
  changeButton,
  DebitCardFace,
  ErrorReport,
  OtpEntry,
  PageBody,
  Panel,
  Receipt,
  Step,
  Steps,
  Summary,
  type SummaryProps,
  TitleBar,
} from '../../fragments'
import { words } from '../../fragments/words'
import { SeeOrder } from '../orders/see-order'
import { MpinPanel, SignOffBars } from '../orders/sign-off'
import { factsOf, Picker } from '../controls'
import { texts } from './texts'

/** What the pages of the card services are made of. */
const on = calls<ServiceOps>()

const face = (): Piece => (
  <DebitCardFace
    {...tablePlaces}
    showNumber={on((app, self) => app.Debitcardfn(self))}
    showLimit={on((app, self) => app.Debitlimitfn(self))}
    lockMoved={on((app, self) => app.toggleOn(self))}
  />
)

/** The web lays all cards side by side, to be picked. The phone shows one at a time. */
export const Cards = (): Piece =>
  isPhone() ? (
    <CardDeck container={cardList} label={texts.cards}>
      {face()}
    </CardDeck>
  ) : (
    <CardDeck container={cardList} label={texts.cards} class="card-table">
      <div class="card-seat" data-on-click={on((app, self, event) => app.selectActive(self, event))}>
        <label class="choice card-pick">
          <input type="radio" name="pickedCard" />
          <span>{texts.pick}</span>
        </label>
        {face()}
      </div>
    </CardDeck>
  )

export const LockPanel = ({ places, ...props }: { sign: Call; confirm: Call; places?: ServicePlaces }): Piece => (
  <CardLockPanel
    name="debitCardOtpRow"
    ids={places ? serviceLockIds(places) : lockIds('')}
    {...(places && { staysOpen: true })}
    secondMpin={places?.lockMpin}
    goOn={on((app) => app.cont())}
    resend={on((app) => app.cont1())}
    leave={on((app) => app.fn_Otpcancel())}
    {...props}
  />
)

/** The card of a service: the hub's own on the phone, one of the account's on the web. */
export const ChosenCard = ({ places }: { places: ServicePlaces }): Piece => (
  <>
    {!isPhone() && (
      <Picker
        id={cardFieldOf(places)}
        label={texts.card}
        container="cardnum_list"
        text="CardLine__mskCardNb"
        short
        missing={words.chooseOne}
        open={on((app) => app.dropdown())}
        choose={on((app, self) => app.setCardtNo(self))}
      />
    )}
    {hasFaces(places) && <Cards />}
  </>
)
const hasFaces = ({ fieldAloneOnWeb }: ServicePlaces): boolean => isPhone() || !fieldAloneOnWeb

/** Not "Cancel": so may a card be. */
export const toCardsButton = (): Piece => (
  <Button label={words.back} look="secondary" data-on-click={on((app) => app.cancel())} />
)

/** Ends the form of a service. */
export const SignOffButtons = (ways: Record<'otp' | 'mpin' | 'face', Call>): Piece => (
  <SignOffBars {...ways} other={!isPhone() && toCardsButton()} />
)

interface Outcome {
  readonly title: Text
  readonly note: Text
  /** Where the bank gives a reference: the id of its place. */
  readonly referenceId?: string
}
interface UnsignedProps {
  title: Text
  places: ServicePlaces
  /** The names of what the rules' `facts` give, and the ids that some have in the summary. */
  facts: Readonly<Record<string, Text>>
  factIds?: Readonly<Record<string, string>>
  done: Outcome
  /** Where to look when the bank's answer was lost. */
  unknown: Text
  /** Leads to the list that the rules name as `whereabouts`. */
  list?: Text
  /** The form. */
  children: Piece
}
interface ServicePageProps extends UnsignedProps {
  /** The last button, and what the customer should know before pressing it. */
  last: { readonly label: Text; readonly look?: 'danger'; readonly remark?: Piece }
  confirmOtp: Call
  confirmMpin: Call
  resend: Call
}

/** A whole service: form, sign-off, result. Every step after the form names the card that the order holds. */
export function ServicePage(props: ServicePageProps | UnsignedProps): Piece {
  const { title, places, done, unknown, list, children } = props
  const isSigned = 'last' in props
  return (
    <>
      <TitleBar title={title} back={on((app) => app.backClickEvent())} />
      <PageBody>
        {isSigned && <Steps id="cardSteps" names={[words.details, words.stepConfirm]} />}
        <Step id={`${places.form}_main_div`}>{children}</Step>
        {isSigned && (
          <Step id={`${places.confirm}_main_div`} hidden>
            {confirmation(props)}
          </Step>
        )}
        <Step id={`${places.done}_main_div`} hidden>
          <Receipt
            outcome="good"
            title={done.title}
            note={done.note}
            reference={done.referenceId && <span id={done.referenceId} data-fact="reference" class="figures" />}
            time={<span id="time" class="figures" />}
            facts={withCard(props.facts)}
          />
          {toCards(list)}
        </Step>
        <Step id="unknownrow_main_div" hidden>
          <Receipt outcome="warning" title={texts.unknown} note={unknown} facts={withCard({})} />
          {toCards(list)}
        </Step>
      </PageBody>
      {hasFaces(places) && (
        <LockPanel places={places} sign={on((app) => app.sendOtp1())} confirm={on((app) => app.validateOtp1())} />
      )}
      {isPhone() && isSigned && phonePanels(props)}
      {isPhone() && <ErrorReport />}
    </>
  )
}

const withCard = (facts: ServicePageProps['facts'], ids?: ServicePageProps['factIds']): SummaryProps['facts'] =>
  factsOf({ card: texts.card, ...facts }, ids)

const toCards = (list?: Text): Piece => (
  <ButtonBar>
    <Button label={texts.toCards} data-on-click={on((app) => app.Done())} />
    {list && <SeeOrder label={list} look="secondary" />}
  </ButtonBar>
)

const lastButton = ({ label, look }: ServicePageProps['last'], call: Call): Piece => (
  <Button label={label} look={look} data-on-click={call} />
)

function confirmation({ places, facts, factIds, last, confirmOtp, resend }: ServicePageProps): Piece {
  const summary = (
    <Card title={words.check}>
      <Summary facts={withCard(facts, factIds)} />
      {!isPhone() && last.remark}
    </Card>
  )
  if (isPhone()) return summary
  return (
    <Beside even>
      {summary}
      <Card id={`${places.otpPanel}_main_div`} hidden title={words.enterOtp}>
        <OtpEntry resend={resend} />
        <ButtonBar>
          {lastButton(last, confirmOtp)}
          {changeButton(on((app) => app.backClickEvent()))}
        </ButtonBar>
      </Card>
    </Beside>
  )
}

function phonePanels({ places, last, confirmOtp, confirmMpin, resend }: ServicePageProps): Piece {
  const above = (
    <>
      <p class="card-name" data-fact="card" />
      {last.remark}
    </>
  )
  return (
    <>
      <Panel name={places.otpPanel!} class="otp-modal" title={words.enterOtp}>
        {above}
        <OtpEntry resend={resend} />
        {lastButton(last, confirmOtp)}
      </Panel>
      <MpinPanel above={above}>{lastButton(last, confirmMpin)}</MpinPanel>
    </>
  )
}
