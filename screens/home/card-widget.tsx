import { calls, type Piece } from '#page'
import { widgets, type WidgetName } from '../../scripts/app/home/places'
import type { HomeOps } from '../../scripts/app/home/UIUX_DashboardHome'
import { Button, Card, CardDeck, DebitCardFace, EmptyState } from '../fragments'
import { texts } from './texts'

const on = calls<HomeOps>()

/** The debit cards of the account in view, or why there are none. */
export const cardWidget = (name: WidgetName): Piece => {
  const { node, list, row, lock, numberButton, limitButton, noCard, noCardText, fetch } = widgets[name]
  return (
    <Card id={row} title={texts.debitCards} class="card-widget">
      <CardDeck container={list} label={texts.debitCards}>
        <DebitCardFace
          node={node}
          numberButton={numberButton}
          limitButton={limitButton}
          lock={lock}
          showNumber={on((app, self, event) => app.Debitcardfn(self, event, `${numberButton}_`))}
          showLimit={on((app, self, event) => app.Debitlimitfn(self, event, `${limitButton}_`))}
          lockMoved={on((app, self, event) => app.toggleOnAccounts(self, event, `fgp_${list}_row_`))}
        />
      </CardDeck>
      <EmptyState id={noCard} hidden icon="card" title={texts.noCard}>
        <span id={noCardText} />
      </EmptyState>
      <EmptyState
        id={fetch}
        hidden
        icon="card"
        title={texts.fetchCards}
        action={<Button label={texts.showCards} look="secondary" data-on-click={on((app) => app.cardlist())} />}
      />
    </Card>
  )
}
