import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { RecoveryOps } from '../../scripts/app/recovery/ops'
import { marksId, type Places } from '../../scripts/app/recovery/places'
import {
  Button,
  ButtonBar,
  cancelButton,
  Card,
  PageBody,
  Receipt,
  ScreenKeyboard,
  Step,
  Steps,
  TextField,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Terms } from '../shared/controls'
import { Captcha } from '../shared/credentials/captcha'
import { CustomerIdField, keyboardField, NewSecretFields } from '../shared/credentials/fields'
import { OtpStage } from '../shared/credentials/otp'
import { texts } from '../shared/credentials/texts'
import { text } from './texts'

const on = calls<RecoveryOps>()
export const ba = calls<Required<MorvaneBa>>('morvane.app.ba')
export const digitsTyped = on((app, self) => app.digitsTyped(self))
const leave = on((app) => app.backclickfunc())

/** Only the web has a user id to type. */
export const UserId = (): Piece =>
  !isPhone() && (
    <div id="userid_main_row_sec_row_div">
      <TextField
        id="userid"
        labelId="useridlbl"
        label={texts.userId}
        maxlength={50}
        autocomplete="off"
        autocapitalize="none"
        spellcheck="false"
        data-on-input={on((app, self) => app.userIdTyped(self))}
      />
    </div>
  )

export const CustomerId = ({ changed }: { changed?: Call }): Piece => (
  <CustomerIdField
    id="custid"
    labelId="custidlbl"
    data-on-input={on((app, self) => app.validateno(self))}
    data-on-change={changed}
  />
)

interface StageProps {
  place: Places['identity']
  title: Text
  go: Call
  label?: Text
  cancel?: Call
  hidden?: boolean
  children: Piece
}
export const Stage = ({
  place,
  title,
  go,
  label = words.goOn,
  cancel = leave,
  hidden,
  children,
}: StageProps): Piece => (
  <Step id={`${place.name}_main_div`} hidden={hidden}>
    <Card title={title}>{children}</Card>
    <ButtonBar id={place.bar}>
      <Button label={label} enter="fields" data-on-click={go} />
      {cancelButton(cancel)}
    </ButtonBar>
  </Step>
)

function Secret({ place }: { place: Places['secret'] }): Piece {
  const keys = isPhone() ? {} : keyboardField
  const title = isPhone() ? texts.chooseMpin : text.choosePassword
  return (
    <Stage place={place} title={title} label={texts.change} go={ba((group) => group.setPassword())} hidden>
      <NewSecretFields
        wanted={{ id: 'newmpin', labelId: 'newmpinlbl', ...keys }}
        again={{ id: 'rempin', labelId: 'rempinlbl', ...keys }}
        digitsTyped={on((app, self) => app.mpinvalidate(self))}
      />
      {!isPhone() && <ScreenKeyboard area={`${place.name}_main_div`} fields={keyboardField.class} />}
    </Stage>
  )
}

const Done = ({ place }: { place: Places['done'] }): Piece => (
  <Step id={`${place.name}_main_div`} hidden>
    <Receipt
      outcome="good"
      title={
        <>
          <span id="pwdchanges_sec_row_div">{isPhone() ? text.mpinChanged : text.passwordChanged}</span>
          <span id="userchanges_sec_row_div" class="dispnone">
            {text.userIdSent}
          </span>
        </>
      }
      note={text.signInNow}
      time={<span id="datetime" />}
    />
    <ButtonBar id={place.bar}>
      <Button label={texts.toSignIn} data-on-click={on((app) => app.done())} />
    </ButtonBar>
  </Step>
)

interface RecoveryProps {
  places: Places
  /** The name of the first step, whose fields are the children. */
  first: Text
  submit: Call
  terms: { agree: Call; decline: Call }
  /** The step between the first and the OTP, where there is one. */
  questions?: Piece
  otp: { resend: Call; cancel: Call; confirm?: Call }
  children: Piece
}
export function RecoveryPage({ places, first, submit, terms, questions, otp, children }: RecoveryProps): Piece {
  const marks = [
    [places.identity, first],
    [places.questions, texts.stepQuestions],
    [places.otp, same('OTP')],
    [places.secret, isPhone() ? words.mpin : texts.stepPassword],
  ] as const
  const steps = marks.flatMap(([place, name]) => (place ? [{ id: place.mark, name }] : []))
  return (
    <>
      <TitleBar id={places.title} title={isPhone() ? text.forgotMpin : text.forgotPassword} back={leave} />
      <PageBody narrow>
        <Steps id={marksId} names={steps.map(({ name }) => name)} ids={steps.map(({ id }) => id)} />
        <Stage place={places.identity} title={first} go={submit}>
          {children}
          <Terms id="Checkbx" {...places.terms} open={on((app) => app.termsconditions())} {...terms} />
        </Stage>
        {questions}
        <OtpStage
          name={places.otp.name}
          sentTo={texts.otpSent}
          barId={places.otp.bar}
          referenceId="refno"
          confirm={ba((group) => group.confirm())}
          {...otp}
        >
          {!isPhone() && <Captcha another={on((app) => app.generateCaptcha())} />}
        </OtpStage>
        <Secret place={places.secret} />
        <Done place={places.done} />
      </PageBody>
    </>
  )
}
