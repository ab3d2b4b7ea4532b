/*
 * Builds the debit-card block of the home screen from one set of element ids, picked by the
 * widget's name. The row that asks for the cards stands first, the deck starts hidden, and the row
 * for an account without cards starts with the class dispnone. Clicks go through `on` to
 * operations of the home's app object.
 */
import { calls, type Piece } from '#page'
import { widgets, type WidgetName } from '../../scripts/app/home/places'
import type { HomeOps } from '../../scripts/app/home/UIUX_DashboardHome'
import { Card, CardDeck, DebitCardFace, Row } from '../fragments'
import { texts } from './texts'

const on = calls<HomeOps>()

/** The debit cards of the account in view: a line until they are asked for, or where there are none. */
export const cardWidget = (name: WidgetName): Piece => {
  // The same names serve as element ids and as the stems of the prefixes given to the handlers: a
  // `list` of dbcardsav_AC_list makes lockMoved pass fgp_dbcardsav_AC_list_row_.
  const { node, list, row, lock, numberButton, limitButton, noCard, noCardText, fetch } = widgets[name]
  return (
    <Card id={row} class="card-widget">
      <Row
        id={fetch}
        icon="card"
        leads
        title={texts.showCards}
        note={texts.fetchCards}
        data-on-click={on((app) => app.cardlist())}
      />
      <div class="card-head">
        <h2>{texts.debitCards}</h2>
      </div>
      <CardDeck container={list} label={texts.debitCards} hidden>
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
      <Row id={noCard} icon="card" class="dispnone" title={texts.noCard} note={<span id={noCardText} />} />
    </Card>
  )
}
