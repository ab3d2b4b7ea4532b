import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { SignUpOps } from '../../scripts/app/sign-up/ops'
import { marksId, type Places, stageIds } from '../../scripts/app/sign-up/places'
import {
  backButton,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  Notice,
  PageBody,
  Receipt,
  Step,
  Steps,
  TextField,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Terms } from '../shared/controls'
import { NewSecretFields } from '../shared/credentials/fields'
import { OtpStage } from '../shared/credentials/otp'
import { QuestionFields } from '../shared/credentials/questions'
import { texts } from '../shared/credentials/texts'
import { text } from './texts'

const on = calls<SignUpOps>()
const leave = on((app) => app.loginPage())
const back = on((app) => app.back())
export const digitsTyped = on((app, self) => app.digitsTyped(self))

interface BarProps {
  name: string
  label?: Text
  go: Call
  way?: Piece
}
const Bar = ({ name, label = words.goOn, go, way = backButton(back) }: BarProps): Piece => (
  <ButtonBar id={`${name}_button_row_navbar_ul`}>
    <Button label={label} enter="fields" data-on-click={go} />
    {way}
  </ButtonBar>
)

const Answers = (): Piece => (
  <Card title={text.checkAnswers}>
    <dl class="given-answers">
      {[1, 2, 3].map((at) => (
        <div>
          <dt id={`security_confrim_q${at}`} data-text="" />
          <dd id={`security_confrim_a${at}`} data-text="" />
        </div>
      ))}
    </dl>
    <p class="hint">{words.otpNext}</p>
  </Card>
)

function Secret({ places }: { places: Places }): Piece {
  const ids = isPhone() ? places.mpin : places.password
  const labels = isPhone() ? places.mpinLabels : ['new_password_lbl', 're_password_lbl']
  const [wanted, again] = ids.map((id, at) => ({ id, labelId: labels[at] }))
  return (
    <>
      <Card id="new_secret_card" title={isPhone() ? texts.chooseMpin : text.choosePassword}>
        {!isPhone() && (
          <TextField
            id={places.userId}
            labelId="userName_lbl"
            label={texts.userId}
            hint={text.userIdRule}
            maxlength={32}
            autocomplete="off"
            autocapitalize="none"
            spellcheck="false"
            data-on-change={on((app) => app.checkUserId())}
          />
        )}
        <NewSecretFields wanted={wanted!} again={again!} digitsTyped={digitsTyped} />
      </Card>
      {isPhone() && (
        <Notice id="secret_is_set" kind="warning" hidden>
          {text.notBound}
        </Notice>
      )}
      <Bar
        name="dbtCardDtls_password"
        label={text.finish}
        way={cancelButton(back)}
        go={isPhone() ? on((app) => app.creatUser()) : on((app) => app.checkUserIdOnSubmit())}
      />
    </>
  )
}

interface SignUpProps {
  places: Places
  /** The name of the first step, whose fields are the children. */
  first: Text
  submit: Call
  confirmOtp: Call
  children: Piece
}
export function SignUpPage({ places, first, submit, confirmOtp, children }: SignUpProps): Piece {
  const ids = stageIds(places, isPhone())
  const names = [first, texts.stepQuestions, same('OTP'), isPhone() ? words.mpin : texts.stepPassword, words.stepDone]
  const phoneMarks = names.map((_name, at) => `${places.stem}_stage${at + 1}`)
  return (
    <>
      <TitleBar id={places.title} title={text.signUp} back={back} />
      <PageBody narrow>
        <Steps id={marksId} names={names} ids={isPhone() ? phoneMarks : places.tracker} />
        <Step id={ids.identity}>
          <Card title={first}>
            {children}
            <Terms
              id="agreementCheckBox"
              panel="debitCard_terms_row"
              textId="terms_cond_reg"
              open={on((app) => app.termscard())}
              agree={on((app) => app.agreeTerms())}
              decline={on((app) => app.declineTerms())}
            />
          </Card>
          <Bar name="dbtCardDtls" go={submit} way={cancelButton(leave)} />
        </Step>
        <Step id={ids.questions} hidden>
          <QuestionFields question={places.question} answer={places.answer} labels={places.questionLabels} />
          <Bar name="dbtCardDtls_Security" go={on((app) => app.nextQuestion())} />
        </Step>
        <Step id={ids.summary} hidden>
          <Answers />
          <Bar name="userReg_secconf" label={words.confirm} go={on((app) => app.saveQuestions())} />
        </Step>
        <OtpStage
          name={`${places.stem}_row_otp`}
          sentTo={texts.otpSent}
          barId="dbtCardDtls_otp_button_row_navbar_ul"
          referenceId={places.reference}
          countdownId="seconds"
          resend={on((app) => app.resendOtp())}
          confirm={confirmOtp}
          cancel={on((app) => app.backClickEvent())}
        />
        <Step id={ids.secret} hidden>
          <Secret places={places} />
        </Step>
        <Step id={ids.done} hidden>
          <Receipt
            outcome="good"
            title={text.done}
            note={isPhone() ? text.doneOnPhone : text.doneOnWeb}
            time={<span id="dateTime" />}
          />
          <ButtonBar id="dbtCardDtls_success_button_row_navbar_ul">
            <Button label={texts.toSignIn} data-on-click={leave} />
          </ButtonBar>
        </Step>
      </PageBody>
    </>
  )
}
