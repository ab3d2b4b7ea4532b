import { type Call, calls, type Piece, type Text, textFields } from '#page'
import { Button, ButtonBar } from './button'
import { MobileField, TextArea, TextField } from './field'
import { icon } from './icon'
import { RecordList, Row } from './list'
import { Panel } from './panel'
import { words } from './words'

const on = calls<MorvaneApp>()

/** Every page of the phone that sends something carries it: what went wrong, and a picture of the page for the bank. */
export const ErrorReport = (): Piece => (
  <Panel name="errorModal" title={words.problem}>
    <div class="report-marks">
      <ul id="element_text_58_ctrl_ul">
        <li>{icon('warning', 'small')}</li>
        <li class="active">{words.message}</li>
      </ul>
      <ul id="element_text_60_ctrl_ul">
        <li>{icon('camera', 'small')}</li>
        <li>{words.picture}</li>
      </ul>
    </div>
    <p id="date_time" class="hint figures" />
    <div id="errorImageRow_sec_row_div">
      <p id="errormsg" />
    </div>
    <div id="captureScreenShotImageRow_sec_row_div" class="dispnone">
      <img id="captureScreenShotImage" class="report-picture" src="data:," alt={words.picture} />
    </div>
    <div id="captureScreen_ctrl_grp_div">
      <Button label={words.lookAtPicture} data-on-click={on((app) => app.fnCaptureScreenAndSend())} />
    </div>
    <Button
      id="sendEmail"
      icon="mail"
      label={words.sendByMail}
      class="dispnone"
      data-on-click={on((app) => app.fnSendViaMail())}
    />
  </Panel>
)

interface TermsToReadProps {
  id?: string
  title: Text
  agree: Call
  decline?: Call
  children?: Piece
}
/** The text of terms, and the customer's answer below it. */
export const TermsToRead = ({ id, title, agree, decline, children }: TermsToReadProps): Piece => (
  <>
    <div id={id} class="long-text" tabindex={0} role="region" aria-label={title}>
      {children}
    </div>
    <ButtonBar>
      <Button label={words.agree} data-on-click={agree} />
      {decline && <Button look="secondary" label={words.decline} data-on-click={decline} />}
    </ButtonBar>
  </>
)

/** Terms that are agreed to in their panel alone. With a box to tick in the form, take the control `Terms`. */
export const TermsPanel = ({ name, ...terms }: TermsToReadProps & { name: string }): Piece => (
  <Panel name={name} title={terms.title} wide>
    <TermsToRead {...terms} />
  </Panel>
)

/** What the page's own records have to hold for the form: spread both into its `screenData`. */
export const writeToUs = {
  nodes: { AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'note') } },
  containers: { writeTous_container_list2: { type: 'LIST', nodes: ['AcctData'] } },
} as const

/** Opens the letter of its page. */
export const WriteToUsButton = (): Piece => (
  <Button label={words.writeToUs} look="quiet" icon="mail" small data-on-click={on((app) => app.quibsfn())} />
)

/** `screen` is the page's part of the panel's name: `row_writeTous_<screen>_main_div`. */
export const WriteToUs = ({ screen }: { screen: string }): Piece => (
  <Panel name={`row_writeTous_${screen}`} title={words.writeToUs}>
    <LetterForm />
  </Panel>
)

export const LetterForm = (): Piece => (
  <>
    <TextField id="id_name" label={words.name} autocomplete="name" maxlength={100} />
    <MobileField id="id_mob" labelId="mobno_lbl" autocomplete="tel" />
    <TextField
      id="id_email"
      labelId="lname_lbl"
      label={words.email}
      type="email"
      autocomplete="email"
      maxlength={100}
    />
    <div class="field">
      <span id="accountNumber_lbl" class="label">
        {words.account}
      </span>
      <button
        type="button"
        class="selectacdrop input"
        aria-expanded="false"
        aria-labelledby="accountNumber_lbl accountNumber"
        data-on-click={on((app) => app.populateAcList())}
      >
        <span id="accountNumber" class="figures" />
        {icon('down', 'small')}
      </button>
      <RecordList container="writeTous_container_list2" hidden>
        <Row
          title={
            <>
              <span class="for-readers">{words.account} </span>
              <span id="AcctData__acctId_0" class="figures" />
            </>
          }
          note={<span id="AcctData__note_0" />}
          data-on-click={on((app, self) => app.clickAccList(self))}
        />
      </RecordList>
    </div>
    <TextArea id="id_comment" label={words.comments} maxlength={1000} />
    <ButtonBar>
      <Button label={words.send} data-on-click={on((app) => app.fn_writeTous())} />
      <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.quibsfnCancel())} />
    </ButtonBar>
  </>
)
