import { calls, type Piece, type Text } from '#page'
import { type LoanPage, loanPages } from '../../scripts/app/service-hub/loan-pages'
import type { ServiceHubOps } from '../../scripts/app/service-hub/UIUX_ServiceRequestMenu'
import { serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { Card, type IconName, Row } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { texts as menus } from '../shared/menus/texts'
import { serviceIcons } from './icons'
import { hub } from './texts'

const on = calls<ServiceHubOps>()
const { cheque, own, doorstep, taxForms, microfinance, direct } = serviceGroups

interface Line {
  readonly id: string
  readonly title: Text
  /** What is behind a name that does not say it. */
  readonly note?: Text
  readonly icon: IconName
  readonly opens?: ScreenId
  readonly titleId?: string
  /** Also for customers of microfinance alone. */
  readonly forEverybody?: boolean
}
const request = ({ literal, name, screen }: (typeof direct.entries)[number]): Line => ({
  id: literal,
  title: serviceNames[name],
  icon: serviceIcons[name],
  opens: screen,
})
const [status, tracking, nominee, cardless] = direct.entries

const forMicrofinance: Line = {
  id: 'LIT_MFI_SERVICES',
  title: hub.microfinance,
  icon: 'people',
  opens: microfinance.phoneMenu,
  forEverybody: true,
}
const requests: readonly Line[] = [
  { id: 'LIT_DEBITCARD', title: menus.debitCards, icon: 'card' },
  { id: 'LIT_CHEQUE', title: hub.cheques, icon: 'cheque', opens: cheque.phoneMenu },
  { id: 'LIT_DIY', title: hub.own, note: hub.ownNote, icon: 'edit', opens: own.phoneMenu },
  { id: 'LIT_ASSISTEDSERVICES', title: menus.videoBanking, note: hub.assistedNote, icon: 'camera' },
  { id: 'LIT_DOORSTEP', title: hub.doorstep, icon: 'home', opens: doorstep.phoneMenu },
  { id: 'LIT_FORM15G/H', title: hub.taxForms, icon: 'statement', opens: taxForms.phoneMenu, titleId: 'form15ghmenu' },
  request(nominee),
  request(cardless),
]
const following: readonly Line[] = [{ ...request(status), forEverybody: true }, request(tracking)]
const loans = (Object.keys(loanPages) as LoanPage[]).map((loan): Line => ({
  id: loanPages[loan].literal,
  title: hub[loan],
  icon: 'loan',
}))

const Lines = ({ title, note, lines }: { title: Text; note?: Text; lines: readonly Line[] }): Piece => (
  <Card title={title} class={lines.some(({ forEverybody }) => forEverybody) ? undefined : 'with-account'}>
    {note && <p class="lede">{note}</p>}
    <ul class="rows">
      {lines.map(({ id, title: words, note: behind, icon, opens, titleId, forEverybody }) => (
        <li class={forEverybody ? undefined : 'with-account'}>
          <Row
            id={id}
            icon={icon}
            title={<span id={titleId}>{words}</span>}
            note={behind}
            leads
            data-opens={opens}
            data-on-click={on((app, self) => app.TMRowClickedd(self))}
          />
        </li>
      ))}
    </ul>
  </Card>
)

export const PhoneHub = ({ isMicrofinance }: { isMicrofinance: boolean }): Piece => (
  <div class="service-menu step">
    <Lines title={hub.ask} lines={isMicrofinance ? [forMicrofinance, ...requests] : requests} />
    <Lines title={hub.follow} lines={following} />
    <Lines title={hub.loans} note={hub.loansNote} lines={loans} />
  </div>
)
