import { type Call, calls, type Piece, type Text } from '#page'
import { type LoanPage, loanPages } from '../../scripts/app/service-hub/loan-pages'
import type { ServiceHubOps } from '../../scripts/app/service-hub/UIUX_ServiceRequestMenu'
import type { MenuOps } from '../../scripts/app/shared/menus/contract'
import { type ListedEntry, serviceGroups } from '../../scripts/app/shared/service-menu/entries'
import { Card, type IconName, Tile } from '../fragments'
import { type MenuGroup, MenuGroups } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { texts as menus } from '../shared/menus/texts'
import { hub } from './texts'

const on = calls<ServiceHubOps & Pick<MenuOps, 'bankSelectModal'>>()
const { cheque, own, assisted, doorstep, taxForms, eTax, microfinance, direct } = serviceGroups

const group = (
  { tab, panel, entries }: { tab: string; panel: string; entries: readonly ListedEntry[] },
  title: Text,
  icon: IconName,
  call: Call,
  open: (app: ServiceHubOps, number: string) => void,
): MenuGroup => ({
  id: tab,
  panelId: panel,
  title,
  icon,
  call,
  class: tab === microfinance.tab ? undefined : 'with-account',
  entries: entries.map(({ number, screen, name, module }) => ({
    id: `service_${module}`,
    label: serviceNames[name],
    labelId: module === 'Form15G15H' ? 'form15ghmenu' : undefined,
    opens: screen,
    call: on((app) => open(app, number)),
  })),
})

const taxServices = group(
  eTax,
  hub.eTax,
  'tax',
  on((app) => app.EtaxIB()),
  (app) => app.eTaxMenuetax(),
)
const groups: readonly MenuGroup[] = [
  group(
    cheque,
    hub.cheques,
    'cheque',
    on((app) => app.chequeClick()),
    (app, at) => app.clickChequeBookMenu(at),
  ),
  {
    ...group(
      own,
      hub.own,
      'edit',
      on((app) => app.DIYClick()),
      (app, at) => app.clickDIYMenu(at),
    ),
    note: hub.ownNote,
  },
  {
    ...group(
      assisted,
      menus.videoBanking,
      'camera',
      on((app) => app.assistServiceClick()),
      (app, at) => app.clickAssistServiceMenu(at),
    ),
    note: hub.assistedNote,
  },
  group(
    doorstep,
    hub.doorstep,
    'home',
    on((app) => app.DoorstepIB()),
    (app, at) => app.clickDSBMenu(at),
  ),
  group(
    taxForms,
    hub.taxForms,
    'statement',
    on((app) => app.form15ghIB()),
    (app, at) => app.clickForm15ghMenu(at),
  ),
  {
    ...taxServices,
    entries: [...taxServices.entries, { label: menus.eFiling, call: on((app) => app.bankSelectModal()) }],
  },
]
const forMicrofinance = group(
  microfinance,
  hub.microfinance,
  'people',
  on((app) => app.openMFIServices()),
  (app, at) => app.clickMFIServicesMenu(at),
)

const [status, tracking, nominee, cardless] = direct.entries
const tile = ({ name, screen }: ListedEntry, icon: IconName, call: Call, id?: string): Piece => (
  <Tile id={id} icon={icon} label={serviceNames[name]} data-opens={screen} data-on-click={call} />
)

export const WebHub = ({ isMicrofinance }: { isMicrofinance: boolean }): Piece => (
  <div class="service-menu step">
    <ul class="tiles-menu">
      <li>
        {tile(
          status,
          'pending',
          on((app) => app.servicerequestIB()),
          'servicerequest',
        )}
      </li>
      {[
        tile(
          tracking,
          'location',
          on((app) => app.trackchequebookIB()),
          'trackchequebook',
        ),
        <Tile id="debitcard" icon="card" label={menus.debitCards} data-on-click={on((app) => app.DebitCardClick())} />,
        tile(
          cardless,
          'payments',
          on((app) => app.cardlessCash()),
        ),
        tile(
          nominee,
          'person',
          on((app) => app.ManageNominee()),
        ),
      ].map((one) => (
        <li class="with-account">{one}</li>
      ))}
    </ul>
    <MenuGroups id="serviceGroups" groups={isMicrofinance ? [forMicrofinance, ...groups] : groups} />
    <Card title={hub.loans} class="with-account">
      <p class="lede">{hub.loansNote}</p>
      <ul class="tiles-menu">
        {(Object.keys(loanPages) as LoanPage[]).map((loan) => (
          <li>
            <Tile id={loanPages[loan].webId} icon="loan" label={hub[loan]} data-on-click={on((app) => app[loan]())} />
          </li>
        ))}
      </ul>
    </Card>
  </div>
)
