import { type Call, calls, type Piece, same, textFields } from '#page'
import type { questionOps, securityAnswerOps } from '../../../scripts/app/shared/credentials/kit'
import { Button, ButtonBar, cancelButton, Card, TextField } from '../../fragments'
import { words } from '../../fragments/words'
import { Picker } from '../controls'
import { texts } from './texts'

const on = calls<ReturnType<typeof questionOps>>()
const answers = calls<ReturnType<typeof securityAnswerOps>>()

/** What the page's own records have to hold: spread both into its `screenData`. */
export const questionData = {
  nodes: { question: { list: true, interface: 'securityQuestionList', fields: textFields('val', 'desc') } },
  containers: { security_question_list: { type: 'LIST', nodes: ['question'], paginationstyle: 'NONE' } },
} as const

interface QuestionProps {
  question: string
  answer: string
  /** Of the two labels, where scripts know them by other ids. */
  labels?: readonly string[]
}
/** One security question at a time. Its script: `QuestionRound`. */
export const QuestionFields = ({ question, answer, labels = [] }: QuestionProps): Piece => (
  <Card>
    <div class="card-head">
      <h2 aria-live="polite">
        {texts.question} <span id={`${question}_number`}>{same('1')}</span>
        {same(' / 3')}
      </h2>
    </div>
    <p class="lede">{texts.whyQuestions}</p>
    <Picker
      id={question}
      label={texts.yourQuestion}
      labelId={labels[0]}
      openerClass="inputbox question-box"
      container="security_question_list"
      text="question__desc"
      short
      missing={texts.chooseQuestion}
      open={on((app) => app.openList())}
      choose={on((app, self) => app.dropChoose(self))}
      retry={on((app) => app.getsecurityQuestsDb())}
    />
    <TextField
      id={answer}
      label={texts.answer}
      labelId={labels[1]}
      missing={texts.enterAnswer}
      aria-describedby={`${question} ${answer}_error`}
      maxlength={50}
      data-reads="own words"
      autocomplete="off"
      spellcheck="false"
    />
  </Card>
)

/** The three answers of a customer who is signed in, as a page or in a tab. Its script: `SecurityAnswers`. */
export const SecurityAnswersForm = ({ cancel }: { cancel: Call }): Piece => (
  <>
    <QuestionFields question="user_question" answer="user_question_answer" />
    <ButtonBar id="secquestion_navbar_ul">
      <Button id="secquestion_next" label={words.goOn} data-on-click={answers((app) => app.nextQuestion())} />
      {cancelButton(cancel, 'secquestion_cancel')}
    </ButtonBar>
    <ButtonBar id="secquestion_save_navbar_ul" class="dispnone">
      <Button id="submit" label={texts.saveAnswers} data-on-click={answers((app) => app.saveSecurityAnswers())} />
      {cancelButton(cancel, 'cancel')}
    </ButtonBar>
  </>
)
