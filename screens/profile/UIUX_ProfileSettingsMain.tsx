/*
 * Shows the customer's profile in one of two shapes. A phone gets a single step with the photo,
 * the owner's facts and rows that open other screens; the web gets tabs that hold the password,
 * security answer and limit forms in the page itself. The data definition follows the layout while
 * the markup follows isPhone(), and the two have to agree, because the web tabs need lists that
 * the phone definition leaves out.
 */
import { calls, isPhone, page, type Piece, screenData, type Text } from '#page'
import type { Tab } from '../../scripts/app/profile/tabs'
import type { ProfileOps } from '../../scripts/app/profile/UIUX_ProfileSettingsMain'
import type { MenuOps } from '../../scripts/app/shared/menus/contract'
import {
  Button,
  ButtonBar,
  Card,
  type IconName,
  PageBody,
  Row,
  Rows,
  Step,
  Summary,
  Tabs,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { PasswordChangeFields } from '../shared/credentials/change'
import { questionData, SecurityAnswersForm } from '../shared/credentials/questions'
import { texts as credentials } from '../shared/credentials/texts'
import { limitData, LimitSignOff, LimitSteps } from '../shared/limits/form'
import { Portrait } from '../shared/menus/owner'
import { PhotoPanel } from '../shared/menus/panels'
import { texts as menus } from '../shared/menus/texts'
import { titles } from '../shared/transfers/titles'
import { texts } from './texts'

/**
 * setImage belongs to the menu operations, so it is picked in for the photo button of the phone
 * shape.
 */
const on = calls<ProfileOps & Pick<MenuOps, 'setImage'>>()

/**
 * Joins the data of the answers tab and the limits tab. If both used one name, the limit entry
 * would win.
 */
const webData = screenData({
  nodes: { ...questionData.nodes, ...limitData.nodes },
  containers: { ...questionData.containers, ...limitData.containers },
})

export default page({
  screen: 'UIUX_ProfileSettingsMain',
  title: menus.settings,
  layouts: ['IB', 'MB'],
  // Layouts other than 'IB' get an empty definition, as the phone rows only lead to screens
  // elsewhere.
  definition: (layout) => (layout === 'IB' ? webData : screenData({ nodes: {}, containers: {} })),
  // Each overlay goes with its shape: PhotoPanel with the phone's photo button, LimitSignOff with
  // the LimitSteps tab on the web.
  view: () => (
    <>
      <TitleBar title={menus.settings} back={on((app) => app.closeProfile())} />
      <PageBody>{isPhone() ? <Phone /> : <Web />}</PageBody>
      {isPhone() ? <PhotoPanel /> : <LimitSignOff />}
    </>
  ),
})

/**
 * The ids are fixed, so this may stand only once in a page. Phone and Overview both use it, but a
 * page renders just one of them.
 */
const Owner = (): Piece => (
  <Summary
    facts={[
      { name: words.name, value: <span id="profile_name" /> },
      { name: texts.nickname, value: <span id="profile_nickname" /> },
      { name: words.customerId, value: <span id="profile_customer" class="figures" /> },
    ]}
  />
)

/** The profile shows what is on record; other screens change it. */
const Changes = (): Piece => (
  <>
    <p class="hint">{texts.changes}</p>
    <div class="inline-buttons">
      <Button
        look="secondary"
        label={menus.services}
        data-opens="UIUX_ServiceRequestMenu"
        data-on-click={on((app) => app.openServices())}
      />
    </div>
  </>
)

/**
 * Each entry is id, title, icon and target screen. The screen is used twice, in data-opens and as
 * the argument of the call, so the third row runs openSetting('UIUX_ManageLimit').
 */
const settings: readonly (readonly [id: string, Text, IconName, ScreenId])[] = [
  ['LIT_UP_HDR_CHANGEPASSWORD', credentials.changeMpin, 'lock', 'UIUX_ChangePassword'],
  ['LIT_SECURITYQUESTIONNS', credentials.questions, 'help', 'UIUX_SecurityQuestions'],
  ['LIT_ALTL_ACCLVLTRANSLMT', titles.limits, 'transfer', 'UIUX_ManageLimit'],
  ['LIT_FINGERPRINT', menus.fingerprint, 'fingerprint', 'UIUX_Fingerprint'],
  ['LIT_FRS_REGISTRATION', menus.faceLogin, 'face', 'UIUX_FRSregistration'],
]

const Phone = (): Piece => (
  <Step>
    <Card>
      <button type="button" id="profile_photo" class="profile-photo" data-on-click={on((app) => app.setImage())}>
        <Portrait id="profile_portrait" />
        <span>{menus.photo}</span>
      </button>
      <Owner />
      <Changes />
    </Card>
    <Card>
      <Rows>
        {settings.map(([id, title, icon, screen]) => (
          <Row
            id={id}
            title={title}
            icon={icon}
            leads
            data-opens={screen}
            data-on-click={on((app) => app.openSetting(screen))}
          />
        ))}
      </Rows>
      <p id="faceHint" class="hint dispnone" />
    </Card>
  </Step>
)

/**
 * Number '5' gives the id profileTab5 and, on opening, profileTabOpened('5'). The return type is
 * read from the props of Tabs, so it follows any change there.
 */
const tab = (number: Tab, title: Text, pane: Piece): Parameters<typeof Tabs>[0]['tabs'][number] => ({
  id: `profileTab${number}`,
  title,
  pane: <div class="step lone-form">{pane}</div>,
  opened: on((app) => app.profileTabOpened(number)),
})

/**
 * The numbers are names, not positions: the fourth tab is '5'. Renumbering would change both the
 * ids and what profileTabOpened() receives.
 */
const Web = (): Piece => (
  <Tabs
    tabs={[
      tab('1', texts.you, <Overview />),
      tab('2', texts.password, <Password />),
      tab('3', credentials.questions, <SecurityAnswersForm cancel={on((app) => app.cancelAnswers())} />),
      tab('5', titles.limits, <LimitSteps />),
    ]}
  />
)

const Overview = (): Piece => (
  <Card>
    <Owner />
    <Changes />
  </Card>
)

const Password = (): Piece => (
  <Card>
    <p class="lede">{credentials.signedOutAfter}</p>
    <PasswordChangeFields />
    <ButtonBar>
      <Button
        id="savePassword"
        label={credentials.change}
        enter="fields"
        data-on-click={on((app) => app.savepassword())}
      />
    </ButtonBar>
  </Card>
)
