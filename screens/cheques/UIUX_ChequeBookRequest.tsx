/*
 * Describes the screen for ordering cheque books and draws its form. The account, the number of
 * books and the dispatch choice are entered here, while `RequestPage` receives the handlers,
 * places and wording that surround them. User actions go through `on` to the script typed as
 * `BookOps`, so this code holds no request logic of its own.
 */
import { calls, isPhone, page, screenData, textFields } from '#page'
import { bookPlaces } from '../../scripts/app/cheques/places'
import type { BookOps } from '../../scripts/app/cheques/UIUX_ChequeBookRequest'
import { Summary } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField, RequestPage } from '../shared/requests/parts'
import { texts as common } from '../shared/requests/texts'
import { NumberField } from './parts'
import { texts } from './texts'

const on = calls<BookOps>()

/**
 * The dispatch node and list are added to the shared account data. Their names are repeated in the
 * picker below: `dispatchList` as its container and `DispatchFlag__DispFlag` as node, two
 * underscores and field, so a rename has to be made in both places.
 */
export default page({
  screen: 'UIUX_ChequeBookRequest',
  title: serviceNames.chequeBook,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...accountData.nodes,
      DispatchFlag: { list: true, interface: 'DispatchFlagIface', fields: textFields('DispFlag', 'val') },
    },
    containers: {
      ...accountData.containers,
      dispatchList: { type: 'LIST', nodes: ['DispatchFlag'], paginationstyle: 'NONE' },
    },
  }),
  // `proceed` and `finish` ask `isPhone()` inside the callback, so the operation is picked when
  // the handler runs, not when the form is drawn. The leaves field is readonly and `CBR_Address`
  // starts as an empty span: both get their values from outside this view, by id.
  view: () => (
    <RequestPage
      title={serviceNames.chequeBook}
      places={bookPlaces}
      proceed={on((app) => (isPhone() ? app.submitChequeBookReqMb() : app.submitChequeBookReq()))}
      proceedLabel={common.send}
      proceedId="element_button_3"
      leave={on((app) => app.cancelChequeBookReq())}
      finish={on((app) => (isPhone() ? app.doneChequeBookReqMb() : app.doneChequeBookReq()))}
      last={false}
      about={[texts.leavesNote]}
      facts={{ account: words.account, books: texts.books, leaves: texts.leaves, address: common.sendTo }}
      done={{ note: texts.booksCome }}
    >
      <AccountField id="CBR_AccountNo" />
      <NumberField
        id="CBR_noOfChequeBook"
        label={texts.books}
        data-on-change={on((app, self) => app.validatechequeno(self))}
      />
      <NumberField id="CBR_noOfChequeLeaves" label={texts.leaves} missing={texts.noLeaves} readonly />
      <Picker
        id="CBR_DispatchFlag"
        openerClass="dispatchflag"
        label={texts.dispatch}
        container="dispatchList"
        text="DispatchFlag__DispFlag"
        short
        missing={words.chooseOne}
        open={on((app) => app.populateDisFlagList())}
        choose={on((app, self) => app.onClickDisFlagList(self))}
      />
      <Summary facts={[{ name: common.sendTo, value: <span id="CBR_Address" />, optional: true }]} />
    </RequestPage>
  ),
})
