/*
 * Builds the parts shared by requests that an officer completes. `AssistedPage` wraps the common
 * request page and adds the papers, the video call and what is said once the request is in.
 * `Proof` collects the type of proof and its papers, `proofStep` puts it in a step with buttons,
 * and `OnRecord` and `Reason` are smaller pieces. Wording and handlers often depend on
 * `isPhone()`, asked while a piece is drawn.
 */
import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { AssistedOps } from '../../scripts/app/assisted/ops'
import { callOffer, paperFields } from '../../scripts/app/assisted/places'
import { backButton, Beside, Button, ButtonBar, Card, describedBy, Field, Summary } from '../fragments'
import { Attachments, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { SeeOrder } from '../shared/orders/see-order'
import { RequestPage } from '../shared/requests/parts'
import { texts as common } from '../shared/requests/texts'
import { CallSteps, callTexts as call } from '../shared/video-call/parts'
import { callTexts as says } from './call-texts'
import { texts } from './texts'

const on = calls<AssistedOps>()
/**
 * The handlers by kind of call. The keys are also the permitted values of `callKind`, so a new
 * kind needs just an entry here.
 */
const startsCall = {
  ChangeComm: on((app, self) => app.callinitiate(self, 'ChangeComm')),
  ODSignODClose: on((app, self) => app.callinitiate(self, 'ODSignODClose')),
}

/**
 * Puts a space between pieces, because JSX drops the white space around a line break. Pieces a, b,
 * c become a, space, b, space, c; the first gets no space before it.
 */
const inOneLine = (...pieces: Piece[]): Piece => pieces.flatMap((piece, at) => (at ? [same(' '), piece] : piece))

/**
 * One sentence cut into seven texts so that the second, fourth and sixth can be bold. Their order
 * is the order of the words.
 */
const CallFollows = (): Piece => (
  <span class="contentcls">
    {inOneLine(
      says.LIT_VID_SR_TXT1,
      <strong>{says.LIT_VID_SR_TXT2}</strong>,
      says.LIT_VID_SR_TXT3,
      <strong>{says.LIT_VID_SR_TXT4}</strong>,
      says.LIT_VID_SR_TXT5,
      <strong>{says.LIT_VID_SR_TXT6}</strong>,
      says.LIT_VID_SR_TXT7,
    )}
  </span>
)

/**
 * `done` and `steps` are left out because `AssistedPage` sets both itself; a caller's value would
 * be overwritten.
 */
type AssistedPageProps = Omit<Parameters<typeof RequestPage>[0], 'done' | 'steps'> & {
  /**
   * Required here whatever the request page asks, as the name of the panel is merged into it.
   */
  terms: object
  callKind?: keyof typeof startsCall
  /**
   * Counts on a phone alone; elsewhere the call is offered with or without it.
   */
  callsOnPhone?: boolean
}

/** A request that an officer completes. Its script: `AssistedRequest`. */
export const AssistedPage = ({
  callKind = 'ChangeComm',
  callsOnPhone,
  about,
  facts,
  terms,
  ...page
}: AssistedPageProps): Piece => {
  // A phone without `callsOnPhone` gives a falsy value, so the closing note says `texts.weCall`
  // and no offer is drawn.
  const mayCall = !isPhone() || callsOnPhone
  // The inner block starts with the class dispnone and carries the id `callOffer`, shared with the
  // script, so both must keep the same constant. The hint below stands outside that block.
  const offer = (
    <div class="call-offer">
      <div id={callOffer} class="call-offer dispnone">
        <Button class="iframecallbtn" icon="camera" label={call.start} data-on-click={startsCall[callKind]} />
        <SeeOrder label={serviceNames.assistedStatus} look="secondary" />
      </div>
      <p class="hint">
        <span class="contenttime" />
        <br />
        {inOneLine(says.LIT_VID_SR_TXT10, <strong>{says.LIT_VID_SR_TXT9}</strong>)}
      </p>
    </div>
  )
  // The page's own values come after the spreads, so a caller cannot replace the panel or the
  // `papers` fact. `texts.byCall` is put after the caller's own points.
  return (
    <RequestPage
      {...page}
      terms={{ ...terms, panel: 'termsAndCond' }}
      about={[...about, texts.byCall]}
      facts={{ ...facts, papers: texts.papers }}
      done={mayCall ? { note: <CallFollows />, children: offer } : { note: texts.weCall }}
      steps={<CallSteps leave={page.leave} />}
    />
  )
}

/**
 * The phone is tested first, so hintOnPapers(true) on a phone still gives `texts.pictures`;
 * `small` matters elsewhere only.
 */
export const hintOnPapers = (small = false): Text =>
  isPhone() ? texts.pictures : small ? texts.smallFiles : texts.files

/** The type of a proof, and its papers. */
export const Proof = ({ label = texts.idProof, small }: { label?: Text; small?: boolean }): Piece => (
  <>
    <Picker
      id={paperFields.proof.picker}
      openerClass="selectiddrop"
      label={label}
      container="IDlist"
      text="IdProof__AccNo"
      short
      missing={texts.chooseType}
      open={on((app) => app.populateIDList())}
      choose={on((app, self) => app.onClickIDList(self))}
      retry={on((app) => app.idProofList())}
    />
    <Attachments
      id={paperFields.proof.input}
      label={texts.copies}
      hint={hintOnPapers(small)}
      container="docaddedList"
      node="AddedDocList"
      pick={on((app, self) => app.multiFileUpload(self))}
      camera={on((app) => app.scanPhoto())}
      gallery={on((app) => app.uploadPhoto())}
      remove={
        isPhone() ? on((app, self) => app.deleteDocImgDataMB(self)) : on((app, self) => app.deleteDocImgData(self))
      }
    />
  </>
)

/** A step of its own for the proof. */
export function proofStep(label: Text, button: Text, handIn: Call): NonNullable<AssistedPageProps['extra']> {
  // The bar's id differs between phone and browser, so code that looks it up must allow for both.
  const bar = (
    <ButtonBar id={isPhone() ? 'proceedOTPRow_navbar_ul' : 'submit_button_navbar_ul'}>
      <Button label={button} data-on-click={handIn} />
      {backButton(on((app) => app.back()))}
    </ButtonBar>
  )
  // `Proof` gets no `small` here, so its hint falls back to `texts.files` in a browser.
  const children = (
    <>
      <Beside>
        <Card title={texts.papers}>
          <Proof label={label} />
        </Card>
        <Card title={common.about}>
          <p class="hint">{texts.byCall}</p>
        </Card>
      </Beside>
      {bar}
    </>
  )
  return { name: texts.papers, children }
}

/** What the bank holds now, by the ids that the screen fills. */
export const OnRecord = ({ facts }: { facts: Readonly<Record<string, Text>> }): Piece => (
  <Summary facts={Object.entries(facts).map(([id, name]) => ({ name, value: <span id={id} class="figures" /> }))} />
)

/** Why the customer asks. `typed` keeps out what the bank does not take. */
export function Reason({ label, typed }: { label: Text; typed: Call }): Piece {
  // One object feeds the field, the textarea's id and `describedBy`, so the label and hint cannot
  // drift away from the control they belong to.
  const field = { id: 'accClosureReason', label, hint: texts.inEnglish }
  return (
    <Field {...field}>
      <div class="control">
        <textarea
          id={field.id}
          rows={3}
          data-most={250}
          autocomplete="off"
          {...describedBy(field)}
          data-on-input={typed}
        />
      </div>
    </Field>
  )
}
