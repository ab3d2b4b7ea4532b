import { calls, page, type Piece } from '#page'
import type { DepositMenuOps } from '../../scripts/app/deposits/UIUX_DepositMenu'
import {
  AccountCard,
  AccountFacts,
  Button,
  Card,
  ErrorReport,
  PageBody,
  Row,
  Rows,
  rupees,
  Step,
  TitleBar,
} from '../fragments'
import { changeMaturity } from '../shared/deposits/titles'
import { serviceNames } from '../shared/menus/service-names'
import { texts } from './texts'

const on = calls<DepositMenuOps>()

const entries = [
  { id: 'redeemDeposit_ul', icon: 'transfer', title: texts.redeemThis, 'data-opens': 'UIUX_RedeemDeposit' },
  {
    id: 'updateDeposit_ul',
    icon: 'calendar',
    title: changeMaturity,
    'data-opens': 'UIUX_UpdateMaturityInstructions',
  },
  { icon: 'tax', title: serviceNames.tdsEnquiry, 'data-opens': 'UIUX_TDSEnquiry' },
  { icon: 'plus', title: serviceNames.openDeposit, 'data-opens': 'UIUX_OpenNewDeposit' },
] as const

const view = (): Piece => (
  <>
    <TitleBar title={texts.deposit} back={on((app) => app.backPresssed())} />
    <PageBody>
      <Step>
        <AccountCard
          name={<span id="acctyp" />}
          number={<span id="accnum" />}
          caption={texts.amount}
          amount={rupees('matamt')}
        >
          <AccountFacts
            facts={[
              [texts.placed, <span id="depdate" />],
              [texts.matures, <span id="matdate" />],
              [texts.timeLeft, <span id="noofmatdays" />],
            ]}
          />
        </AccountCard>
        <Card>
          <Rows>
            {entries.map((entry) => (
              <Row {...entry} leads data-on-click={on((app, self) => app.clickdepositmenulist(self))} />
            ))}
          </Rows>
        </Card>
        <Button
          id="depositAdvice"
          class="downloadFDAdviceBtn"
          look="secondary"
          icon="download"
          label={texts.advice}
          data-on-click={on((app) => app.downloadFDAdvice())}
        />
      </Step>
    </PageBody>
    <ErrorReport />
  </>
)

/** One deposit, and what can be done with it. */
export const menuPage = (screen: ScreenId): ReturnType<typeof page> =>
  page({ screen, title: texts.deposit, layouts: ['MB'], view })
