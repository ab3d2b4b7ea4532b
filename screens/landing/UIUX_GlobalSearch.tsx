/*
 * Gives the shared search form a screen of its own in both layouts, with `globalSearchWords` as
 * the form's id. The title bar's way back calls `closeSearch`.
 */
import { calls, page } from '#page'
import type { GlobalSearchOps } from '../../scripts/app/landing/UIUX_GlobalSearch'
import { Card, PageBody, TitleBar } from '../fragments'
import { SearchForm } from '../shared/menus/search'
import { texts } from './texts'

const on = calls<GlobalSearchOps>()

export default page({
  screen: 'UIUX_GlobalSearch',
  title: texts.search,
  layouts: ['IB', 'MB'],
  view: () => (
    <>
      <TitleBar title={texts.searchTitle} back={on((app) => app.closeSearch())} />
      <PageBody>
        <Card>
          <SearchForm id="globalSearchWords" />
        </Card>
      </PageBody>
    </>
  ),
})
