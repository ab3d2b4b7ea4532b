/*
 * Builds the card screen of the co-branded account with cardView.
 */
import { coBrandedPlaces } from '../../scripts/app/virtual-cards/places'
import { cardView } from './card-view'
import { texts } from './texts'

export default cardView('UIUX_QZSAccountCard', texts.coBranded, coBrandedPlaces)
