/*
 * Draws the search for scheduled transfers on the web and the phone. The shared form takes an
 * account, a period and a transfer type, and its button asks the app to run the search. On the web
 * a card below the form holds the entries; the phone layout has no such card, so app code can't
 * fill a list on this page there.
 */
import { calls, isPhone, page, type Piece } from '#page'
import type { ScheduledTransHistoryOps } from '../../scripts/app/transfer-history/UIUX_ScheduledTransHistory'
import { Notice, PageBody, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { scheduledData } from './data'
import { Found, ScheduledEntries, SearchForm } from './parts'
import { texts } from './texts'

const on = calls<ScheduledTransHistoryOps>()

export default page({
  screen: 'UIUX_ScheduledTransHistory',
  title: serviceNames.scheduled,
  layouts: ['IB', 'MB'],
  definition: scheduledData,
  view: () => (
    <>
      <TitleBar
        title={serviceNames.scheduled}
        back={isPhone() ? on((app) => app.backClickEvent()) : on((app) => app.closeSchedTransferHistory())}
      />
      <PageBody>
        <SearchForm note={texts.scheduledNote} choice={<Types />}>
          <Notice>{texts.neftNotListed}</Notice>
        </SearchForm>
        {!isPhone() && (
          <Found>
            <ScheduledEntries />
          </Found>
        )}
      </PageBody>
    </>
  ),
})

/**
 * The container and text field must match scheduledData: `benfdet__val` is field `val` of node
 * `benfdet`. The ids and op names are the same as for the payee picker of the other search, though
 * here they carry transfer types.
 */
const Types = (): Piece => (
  <Picker
    id="TH_BenfName"
    openerId="selectbenfdrop"
    label={words.transferType}
    missing={words.chooseOne}
    container="Schedulerhislisttrasdts"
    text="benfdet__val"
    short
    open={on((app) => app.populatebenflist())}
    choose={on((app, self) => app.clickbenfList(self))}
  />
)
