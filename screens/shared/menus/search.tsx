/*
 * Draws a search button that asks the app for its search modal, and a form whose field reports
 * typing through `searchTyped` and whose result rows report a click through `searchChosen`;
 * results, sample row and the "nothing" line all start hidden.
 */
import { calls, type Piece } from '#page'
import type { SearchOps } from '../../../scripts/app/shared/menus/contract'
import { icon, IconButton, TextField } from '../../fragments'
import { texts } from './texts'

const on = calls<SearchOps>()

/**
 * The id is a constant, unlike that of `SearchForm`, so a page can hold this button only once.
 */
export const SearchButton = (): Piece => (
  <IconButton icon="search" id="search-id" label={texts.search} data-on-click={on((app) => app.searchModal())} />
)

/** The name of a service leads to it. */
export const SearchForm = ({ id }: { id: string }): Piece => (
  <div class="search-form">
    <TextField
      id={id}
      type="search"
      autofocus
      label={texts.searchField}
      autocomplete="off"
      data-on-input={on((app, self) => app.searchTyped(self))}
    />
    <div class="search-results dispnone">
      <ul class="rows">
        <li class="dispnone">
          <button type="button" class="row" data-on-click={on((app, self) => app.searchChosen(self))}>
            <span class="row-main" data-text="" />
            {icon('forward', 'small')}
          </button>
        </li>
      </ul>
    </div>
    <p class="search-nothing lede dispnone" role="status">
      {texts.searchNothing}
    </p>
  </div>
)
