/*
 * Builds the card screen of the instant account with cardView, replacing the card's id from
 * instantPlaces.
 */
import { instantPlaces } from '../../scripts/app/virtual-cards/places'
import { cardView } from './card-view'
import { texts } from './texts'

export default cardView('UIUX_PlimsyAccountCard', texts.instant, { ...instantPlaces, card: 'grid_row_12_main_div' })
