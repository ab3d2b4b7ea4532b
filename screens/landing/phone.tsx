/*
 * Fills the shared phone frame for the landing, with `homeBtn` as the current place. The header
 * holds an empty span for the nickname beside the brand, search and bell; the news and the slot
 * for features follow as the frame's content.
 */
import type { Piece } from '#page'
import { Brand } from '../fragments'
import { SearchButton } from '../shared/menus/search'
import { Bell, News, Slot } from './parts'
import { PhoneFrame } from '../shared/menus/phone-frame'

export const PhoneLanding = ({ screen }: { screen: ScreenId }): Piece => (
  <PhoneFrame
    screen={screen}
    at="homeBtn"
    header={
      <header id="header" class="header titlebar landing-header">
        <h1>
          <span id="nickname" />
          <Brand />
        </h1>
        <SearchButton />
        <Bell />
      </header>
    }
  >
    <div id="grid_row_2_main_div">
      <News />
    </div>
    <Slot />
  </PhoneFrame>
)
