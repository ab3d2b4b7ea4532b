/*
 * Builds the page that asks for another variant of a card. The customer chooses the card and the
 * variant, can look at the charges, consents and picks a way to sign; ServicePage then shows the
 * check and the outcome. The variants are a list of their own, fetched apart from the cards, so
 * the picker has its own calls to open, choose and retry.
 */
import { calls, isPhone, page, type Piece, screenData, textFields } from '#page'
import { upgradePlaces as places } from '../../scripts/app/cards/places'
import type { UpgradeOps } from '../../scripts/app/cards/UIUX_CardUpgrade'
import { Beside, Button, Card, CheckBox } from '../fragments'
import { words } from '../fragments/words'
import { serviceData } from '../shared/cards/data'
import { serviceNames } from '../shared/menus/service-names'
import { ChosenCard, ServicePage, SignOffButtons } from '../shared/cards/parts'
import { Picker } from '../shared/controls'
import { menu, upgrade } from './texts'

const on = calls<UpgradeOps>()

/**
 * The one-time password starts with CardupgradelistVal(), the other two with calls named for
 * sending. The view places these buttons once, by layout.
 */
const buttons = (): Piece => (
  <SignOffButtons
    otp={on((app) => app.CardupgradelistVal())}
    mpin={on((app) => app.sendmpin())}
    face={on((app) => app.sendfrs())}
  />
)

/**
 * The shared nodes and containers are spread in first and the variants added. Both spreads are
 * needed: an object with the variants alone would replace the shared lists and not extend them.
 */
export default page({
  screen: 'UIUX_CardUpgrade',
  title: menu.upgrade,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...serviceData.nodes,
      cardList: { list: true, interface: 'Cardupgradegrade', fields: textFields('desc') },
    },
    containers: {
      ...serviceData.containers,
      variant_list: { type: 'LIST', nodes: ['cardList'], paginationstyle: 'NONE' },
    },
  }),
  // `factIds` gives two facts ids of their own. `variant` is among the facts passed here, but
  // `card` is not. The picker's `variant_list` and `cardList__desc` repeat the container, node and
  // field from the definition.
  view: () => (
    <ServicePage
      title={menu.upgrade}
      places={places}
      facts={{ account: words.account, variant: upgrade.variant }}
      factIds={{ card: 'dbtcardnumlabel', variant: 'newCardVariant' }}
      last={{ label: upgrade.send }}
      confirmOtp={on((app) => app.validateOtp())}
      confirmMpin={on((app) => app.confirmMpin1())}
      resend={on((app) => app.resendotp())}
      done={{ title: upgrade.done, note: upgrade.doneNote, referenceId: 'carduprefNo' }}
      unknown={upgrade.unknown}
      list={serviceNames.requestStatus}
    >
      <Beside>
        <Card>
          <ChosenCard places={places} />
        </Card>
        <Card>
          <Picker
            id="cardVariant"
            label={upgrade.variant}
            container="variant_list"
            text="cardList__desc"
            short
            missing={words.chooseOne}
            empty={upgrade.none}
            open={on((app) => app.openVariants())}
            choose={on((app, self) => app.setVariant(self))}
            retry={on((app) => app.fetchGFSProduct())}
          />
          <Button
            label={upgrade.charges}
            look="secondary"
            small
            icon="statement"
            data-on-click={on((app) => app.showDynamicChequeLeaves())}
          />
          <CheckBox id="consentAgree" label={upgrade.consent} />
          {!isPhone() && buttons()}
        </Card>
      </Beside>
      {isPhone() && buttons()}
    </ServicePage>
  ),
})
