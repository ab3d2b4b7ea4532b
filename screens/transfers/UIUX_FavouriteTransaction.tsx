/*
 * Lists the favourite transfers, each with a button to send it again and one to delete it. The
 * list, its search and the count stand inside `Awaited`, whose retry asks for the favourites
 * again; a separate empty state waits hidden beside it. Deleting takes two calls: the button in
 * the entry passes itself to `deleteFavourite`, and the panel then confirms or cancels without any
 * argument, so the app has to remember which favourite was meant.
 */
import { calls, isPhone, page, type Piece, same } from '#page'
import type { FavouriteOps } from '../../scripts/app/transfers/UIUX_FavouriteTransaction'
import { Button, ButtonBar, Card, EmptyState, PageBody, Panel, RecordList, Row, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Awaited } from '../shared/controls'
import { ListSearch, NothingFound } from '../shared/controls/list-search'
import { serviceNames } from '../shared/menus/service-names'
import { favouritesData } from './favourites-data'
import { menu } from './texts'

const on = calls<FavouriteOps>()
/**
 * Captions for this screen alone. `noneNote` quotes the caption of a button on the receipt, so a
 * change to that button has to be repeated here in all four languages.
 */
const favourites = {
  search: {
    en: 'Find a favourite',
    hi: 'पसंदीदा ट्रांसफ़र खोजें',
    ka: 'ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಯನ್ನು ಹುಡುಕಿ',
    ta: 'விருப்பமான பரிமாற்றத்தைத் தேடு',
  },
  kept: { en: 'Your favourites', hi: 'सहेजे गए पसंदीदा', ka: 'ನಿಮ್ಮ ಮೆಚ್ಚಿನವುಗಳು', ta: 'உங்கள் விருப்பமான பரிமாற்றங்கள்' },
  none: {
    en: 'No favourites yet',
    hi: 'अभी कोई पसंदीदा ट्रांसफ़र नहीं',
    ka: 'ಇನ್ನೂ ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಗಳಿಲ್ಲ',
    ta: 'இன்னும் விருப்பமான பரிமாற்றங்கள் இல்லை',
  },
  noneNote: {
    en: 'After a transfer, choose “Keep as favourite” on its receipt. Next time it is filled in for you.',
    hi: 'ट्रांसफ़र के बाद उसकी रसीद पर “पसंदीदा में जोड़ें” चुनें। अगली बार वह पहले से भरा मिलेगा।',
    ka: 'ವರ್ಗಾವಣೆಯ ನಂತರ ಅದರ ರಸೀದಿಯಲ್ಲಿ “ಮೆಚ್ಚಿನವುಗಳಿಗೆ ಸೇರಿಸಿ” ಆಯ್ಕೆಮಾಡಿ. ಮುಂದಿನ ಬಾರಿ ಅದು ಮೊದಲೇ ಭರ್ತಿಯಾಗಿರುತ್ತದೆ.',
    ta: 'பரிமாற்றத்திற்குப் பின் அதன் ரசீதில் “விருப்பமானவற்றில் சேர்” என்பதைத் தேர்ந்தெடுக்கவும். அடுத்த முறை அது நிரப்பப்பட்டிருக்கும்.',
  },
  repeat: { en: 'Send again', hi: 'फिर से भेजें', ka: 'ಮತ್ತೆ ಕಳುಹಿಸಿ', ta: 'மீண்டும் அனுப்பு' },
  remove: { en: 'Delete', hi: 'हटाएँ', ka: 'ಅಳಿಸಿ', ta: 'நீக்கு' },
  sure: {
    en: 'Delete this favourite?',
    hi: 'यह पसंदीदा ट्रांसफ़र हटाएँ?',
    ka: 'ಈ ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಯನ್ನು ಅಳಿಸಬೇಕೇ?',
    ta: 'இந்த விருப்பமான பரிமாற்றத்தை நீக்கவா?',
  },
  payeesStay: {
    en: 'Your payees stay as they are.',
    hi: 'आपके प्राप्तकर्ता जैसे हैं वैसे ही रहेंगे।',
    ka: 'ನಿಮ್ಮ ಫಲಾನುಭವಿಗಳು ಹಾಗೆಯೇ ಇರುತ್ತಾರೆ.',
    ta: 'உங்கள் பெறுநர்கள் அப்படியே இருப்பார்கள்.',
  },
}

/**
 * Builds an empty span whose id joins the node, the field and index 0: `cell('amt')` gives
 * `initiateOrderReq__amt_0`. The value arrives through that id, and since `field` is a plain
 * string, a misspelt name passes the type check and leaves the cell blank.
 */
const cell = (field: string, look?: string): Piece => <span id={`initiateOrderReq__${field}_0`} class={look} />

/**
 * One entry of the list, written once with index 0 in its ids. Both buttons pass `self`, because
 * the same pair stands in each entry and the op needs a way to tell which one was pressed.
 */
const Favourite = (): Piece => (
  <div class="favourite">
    <Row
      icon="star"
      title={cell('nickname')}
      note={
        <>
          {cell('cdbtrNmAcctId', 'payee-line')}
          {cell('cdtrAcctId', 'payee-line figures')}
          {cell('finInstnId', 'payee-line figures')}
        </>
      }
      amount={cell('amt')}
      amountNote={cell('road')}
    />
    <div class="favourite-actions">
      <Button
        label={favourites.repeat}
        look="secondary"
        small
        icon="transfer"
        data-on-click={on((app, self) => app.navToTransfer(self))}
      />
      <Button
        label={favourites.remove}
        look="quiet"
        small
        class="flush"
        icon="remove"
        data-on-click={on((app, self) => app.deleteFavourite(self))}
      />
    </div>
  </div>
)

export default page({
  screen: 'UIUX_FavouriteTransaction',
  title: serviceNames.favourites,
  layouts: ['IB', 'MB'],
  definition: favouritesData,
  // The title has the id `HeaderValue` on the phone and `HED3` on the web, so code that looks it
  // up must know the layout. The empty state lies outside `Awaited` and starts hidden, so the page
  // doesn't claim that there are no favourites before the app has shown it. In the count, the part
  // after the slash is fixed text: with 3 in `totalben` the English line reads “Your favourites: 3
  // / 5”, and the 5 doesn't follow anything the app knows.
  view: () => (
    <>
      <TitleBar
        title={serviceNames.favourites}
        id={isPhone() ? 'HeaderValue' : 'HED3'}
        back={on((app) => app.backClickEvent())}
      />
      <PageBody>
        <Card>
          <Awaited id="favourites_awaited" retry={on((app) => app.queryFavourites1())}>
            <ListSearch
              id="searchFavourite"
              label={favourites.search}
              typed={on((app, self) => app.setFavSearchCriteria(self))}
            />
            <div id="manageFav_list_row_main_div">
              <RecordList container="manageFav_list">
                <Favourite />
              </RecordList>
            </div>
            <NothingFound id="noFavouriteFound" />
            <p id="totalFav_row_main_div" class="hint">
              {favourites.kept}
              {same(': ')}
              <span id="totalben" />
              {same(' / 5')}
            </p>
          </Awaited>
          <EmptyState
            id="noFavtrans_main_div"
            icon="star"
            title={favourites.none}
            hidden
            action={<Button label={menu.title} data-on-click={on((app) => app.clickTransfer())} />}
          >
            {favourites.noneNote}
          </EmptyState>
        </Card>
      </PageBody>
      <Panel name="delete_ben" title={favourites.sure}>
        <p>
          <b id="ben_name" />
          <br />
          {favourites.payeesStay}
        </p>
        <ButtonBar>
          <Button label={favourites.remove} look="danger" data-on-click={on((app) => app.deleteFavConfirm())} />
          <Button label={words.cancel} look="secondary" data-on-click={on((app) => app.deleteFavCancel())} />
        </ButtonBar>
      </Panel>
    </>
  ),
})
