import { calls, isPhone, page, type Piece } from '#page'
import { questionPlaces } from '../../scripts/app/recovery/places'
import type { ByQuestionsOps } from '../../scripts/app/recovery/UIUX_ForogotPwdSecQue'
import { TextField } from '../fragments'
import { texts } from '../shared/credentials/texts'
import { CustomerId, RecoveryPage, Stage, UserId } from './parts'
import { text } from './texts'

const on = calls<ByQuestionsOps>()

const Questions = (): Piece => (
  <Stage
    place={questionPlaces(isPhone()).questions!}
    title={texts.questions}
    go={on((app) => app.submitSecurityQuestion())}
    cancel={on((app) => app.seccancel())}
    hidden
  >
    <p class="lede">{text.answerAsBefore}</p>
    {[1, 2].map((at) => (
      <TextField
        id={`ans${at}`}
        labelId={`que${at}`}
        label={texts.question}
        missing={texts.enterAnswer}
        data-reads="as typed"
        autocomplete="off"
        spellcheck="false"
      />
    ))}
  </Stage>
)

export default page({
  screen: 'UIUX_ForogotPwdSecQue',
  title: text.help,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  view: () => (
    <RecoveryPage
      places={questionPlaces(isPhone())}
      first={texts.yourDetails}
      submit={on((app) => app.validateUser())}
      terms={{ agree: on((app) => app.tcOkay()), decline: on((app) => app.tcClose()) }}
      questions={<Questions />}
      otp={{
        resend: on((app) => app.regenPassOTP()),
        cancel: on((app) => app.otpcancel()),
        ...(isPhone() && { confirm: on((app) => app.sendOTP()) }),
      }}
    >
      <UserId />
      <CustomerId />
    </RecoveryPage>
  ),
})
