import { calls, isPhone, page, type Piece, type Text } from '#page'
import type { RecoveryMenuOps } from '../../scripts/app/recovery/UIUX_ForgotPassword'
import { Card, PageBody, Row, Rows, TitleBar } from '../fragments'
import { texts } from '../shared/credentials/texts'
import { text } from './texts'

const on = calls<RecoveryMenuOps>()
const roads = [
  ['person', texts.byDetails, texts.detailsNeeded, 'UIUX_ForgotPwdUserDetails', on((app) => app.userdetails())],
  ['card', texts.byCard, texts.cardNeeded, 'UIUX_ForgotPwddebit', on((app) => app.debitcard())],
  ['help', text.byQuestions, text.answersNeeded, 'UIUX_ForogotPwdSecQue', on((app) => app.secques())],
] as const

const Roads = ({ goal, title }: { goal: 'password' | 'userid'; title: Text }): Piece => (
  <div id={`${goal}row_sec_row_div`}>
    <Card title={title} titleId={`${goal}headrow_navbar_ul`}>
      <p class="lede">{text.how}</p>
      <Rows>
        {roads.map(([icon, name, needed, screen, open]) => (
          <Row icon={icon} title={name} note={needed} leads data-opens={screen} data-on-click={open} />
        ))}
      </Rows>
    </Card>
  </div>
)

export default page({
  screen: 'UIUX_ForgotPassword',
  title: text.help,
  layouts: ['IB', 'MB'],
  onTablets: 'MB',
  view: () => (
    <>
      <TitleBar title={text.help} back={on((app) => app.backclickfunc())} />
      <PageBody narrow>
        <Roads goal="password" title={isPhone() ? text.forgotMpin : text.forgotPassword} />
        <Roads goal="userid" title={text.forgotUserId} />
      </PageBody>
    </>
  ),
})
