import { isPhone, page, type PageSource, type Piece } from '#page'
import { PhoneLanding } from './phone'
import { texts } from './texts'
import { WebLanding } from './web'

/** The frame around the customer's work: the home and, on the web, every feature open in its slot. */
export const landing = (screen: ScreenId): PageSource =>
  page({
    screen,
    title: texts.home,
    layouts: ['IB', 'MB'],
    view: (): Piece => (isPhone() ? <PhoneLanding screen={screen} /> : <WebLanding screen={screen} />),
  })
