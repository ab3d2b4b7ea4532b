/*
 * Draws the transfer menu, whose two layouts share the title, the way back and the write-to-us
 * panel but not their entries. The web puts everything into one card, where some entries hold a
 * nested list; the phone spreads flat entries over two tabs inside `PhoneFrame`. Entries are plain
 * data that `MenuCard` draws, each joining a label and a call with the screen named in `opens`.
 * Many services stand in both sets under different op names, so a change to a service often has to
 * be made twice.
 */
import { calls, isPhone, page, type Piece, screenData, type Text } from '#page'
import type { TransferMenuOps } from '../../scripts/app/transfers/UIUX_TransferMenu'
import { PageBody, Tabs, TitleBar, WriteToUs, writeToUs, WriteToUsButton } from '../fragments'
import { SearchButton } from '../shared/menus/search'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { serviceNames } from '../shared/menus/service-names'
import { type Entry, MenuCard } from './menu-parts'
import { titles } from '../shared/transfers/titles'
import { menu } from './texts'

const on = calls<TransferMenuOps>()

/**
 * An entry with `more` has a call of its own besides its nested entries, and its `opens` repeats
 * the screen of one of them: `OtherAcc` names `UIUX_TransferWithin`, as `SameBank` does, and `SI`
 * names `UIUX_ViewSI`, as `ViewSi` does. If that nested entry moves to another screen, the outer
 * one must follow. The id of the nested block is the entry's id with `_row_main_div` added.
 * Favourites call `TransferHistoryfuncMB`, here and on the phone, while the history entry has a
 * different op, so go by the entry and not by the op's name.
 */
const webEntries: readonly Entry[] = [
  {
    id: 'SameAcc',
    label: serviceNames.ownAccounts,
    icon: 'transfer',
    opens: 'UIUX_TransferOwn',
    call: on((app) => app.sameaccfunc()),
  },
  {
    id: 'OtherAcc',
    label: menu.payees,
    icon: 'people',
    opens: 'UIUX_TransferWithin',
    call: on((app) => app.otheraccounttrans()),
    more: {
      id: 'OtherAcc_row_main_div',
      entries: [
        { id: 'SameBank', label: menu.sameBank, opens: 'UIUX_TransferWithin', call: on((app) => app.samebankfunc()) },
        { id: 'OtherBank', label: menu.otherBank, opens: 'UIUX_TransferOther', call: on((app) => app.otherbankfunc()) },
      ],
    },
  },
  {
    id: 'QFT',
    label: menu.quick,
    icon: 'account',
    opens: 'UIUX_TransferWithinQFT',
    call: on((app) => app.qftSubMenu()),
    more: {
      id: 'QFT_row_main_div',
      entries: [
        { id: 'QFTSame', label: menu.sameBank, opens: 'UIUX_TransferWithinQFT', call: on((app) => app.qftSame()) },
        { id: 'QFTOthers', label: menu.otherBank, opens: 'UIUX_TransferOtherQFT', call: on((app) => app.qftOthers()) },
      ],
    },
  },
  {
    label: serviceNames.favourites,
    icon: 'star',
    opens: 'UIUX_FavouriteTransaction',
    call: on((app) => app.TransferHistoryfuncMB()),
  },
  {
    label: menu.history,
    icon: 'statement',
    opens: 'UIUX_TransferHistory',
    call: on((app) => app.clickTransferHistory()),
  },
  {
    label: serviceNames.scheduled,
    icon: 'calendar',
    opens: 'UIUX_ScheduledTransHistory',
    call: on((app) => app.scheduledTxnIB()),
  },
  { label: menu.limits, icon: 'settings', opens: 'UIUX_ProfileSettingsMain', call: on((app) => app.managelimit()) },
  {
    id: 'Benef',
    label: menu.payeeMenu,
    icon: 'person',
    opens: 'UIUX_ManageBeneficiary',
    call: on((app) => app.payeeMenu()),
    more: {
      id: 'Benef_row_main_div',
      entries: [
        {
          id: 'AddBenef',
          label: serviceNames.addPayee,
          opens: 'UIUX_AddBeneficiary',
          call: on((app) => app.addbenef()),
        },
        {
          id: 'ManageBenef',
          label: serviceNames.managePayees,
          opens: 'UIUX_ManageBeneficiary',
          call: on((app) => app.managebenef()),
        },
        {
          id: 'ShareMmid',
          label: menu.shareDetails,
          opens: 'UIUX_QueryGenerateMMID',
          call: on((app) => app.sharemmid()),
        },
      ],
    },
  },
  {
    id: 'SI',
    label: titles.instructions,
    icon: 'refresh',
    opens: 'UIUX_ViewSI',
    call: on((app) => app.simenuIB()),
    more: {
      id: 'SI_row_main_div',
      entries: [
        {
          id: 'CreateSi',
          label: serviceNames.newInstruction,
          opens: 'UIUX_CreateSI',
          call: on((app) => app.createSI()),
        },
        { id: 'ViewSi', label: serviceNames.instructions, opens: 'UIUX_ViewSI', call: on((app) => app.viewSI()) },
      ],
    },
  },
]

/**
 * No entry nests here; payees lead to the menu screen `UIUX_OtherAccMenu` instead. The limits
 * entry names `UIUX_ManageLimit`, where the web names `UIUX_ProfileSettingsMain`, yet both call
 * `managelimit`, so that op has to serve both layouts.
 */
const phoneTransfers: readonly Entry[] = [
  {
    label: serviceNames.ownAccounts,
    icon: 'transfer',
    opens: 'UIUX_TransferOwn',
    call: on((app) => app.sameaccfuncMB()),
  },
  { label: menu.payees, icon: 'people', opens: 'UIUX_OtherAccMenu', call: on((app) => app.otheraccountMB()) },
  { label: menu.quick, icon: 'account', opens: 'UIUX_TransferWithinQFT', call: on((app) => app.QFTMB()) },
  {
    label: serviceNames.favourites,
    icon: 'star',
    opens: 'UIUX_FavouriteTransaction',
    call: on((app) => app.TransferHistoryfuncMB()),
  },
  {
    label: menu.history,
    icon: 'statement',
    opens: 'UIUX_TransferHistory',
    call: on((app) => app.clickTransferHistoryMB()),
  },
  {
    label: serviceNames.scheduled,
    icon: 'calendar',
    opens: 'UIUX_ScheduledTransHistory',
    call: on((app) => app.ScheduledTxnfuncMB()),
  },
  { label: menu.shareDetails, icon: 'share', opens: 'UIUX_QueryGenerateMMID', call: on((app) => app.sharemmidMB()) },
  { label: menu.limits, icon: 'settings', opens: 'UIUX_ManageLimit', call: on((app) => app.managelimit()) },
]
/**
 * Covers what the web nests under `Benef` and `SI`, except the sharing of details, which stands
 * among the phone's transfers. Instructions go to the menu screen `UIUX_SIMenu` rather than to a
 * nested list.
 */
const phonePayees: readonly Entry[] = [
  { label: serviceNames.addPayee, icon: 'plus', opens: 'UIUX_AddBeneficiary', call: on((app) => app.addbenefMB()) },
  {
    label: serviceNames.managePayees,
    icon: 'people',
    opens: 'UIUX_ManageBeneficiary',
    call: on((app) => app.managebenefMB()),
  },
  { label: titles.instructions, icon: 'refresh', opens: 'UIUX_SIMenu', call: on((app) => app.siMenuMB()) },
]

/** A tab goes with the screen that stands for its entries. */
const tab = (
  at: number,
  title: Text,
  stands: ScreenId,
  entries: readonly Entry[],
): { title: Piece; id: string; pane: Piece } => ({
  id: `transferGridColumn__tab__ul__${at}`,
  title: <span data-opens={stands}>{title}</span>,
  pane: <MenuCard entries={entries} />,
})
/**
 * The numbers become part of the tab ids, `transferGridColumn__tab__ul__0` and
 * `transferGridColumn__tab__ul__1`, so they must stay distinct. The first tab goes with
 * `UIUX_TransferOwn` as a whole, though it also holds favourites, history and limits.
 */
const phoneTabs = (): Piece => (
  <Tabs
    tabs={[
      tab(0, menu.transfers, 'UIUX_TransferOwn', phoneTransfers),
      tab(1, serviceNames.payees, 'UIUX_ManageBeneficiary', phonePayees),
    ]}
  />
)

/**
 * Keeps the title and the way back the same in both layouts; the actions are search on the phone
 * and write-to-us on the web.
 */
const titleBar = (actions: Piece): Piece => (
  <TitleBar title={menu.title} back={on((app) => app.CancelMain())} actions={actions} />
)

/**
 * The entries are fixed in code, so the definition needs nothing beyond the data of the
 * write-to-us panel.
 */
export default page({
  screen: 'UIUX_TransferMenu',
  title: menu.title,
  layouts: ['IB', 'MB'],
  definition: screenData(writeToUs),
  // On the phone the search takes the actions of the title bar, so the write-to-us button moves
  // below the tabs. The panel itself stands outside the branch because both layouts have a button
  // for it. It takes the screen name without the `UIUX_` that `PhoneFrame` is given.
  view: () => (
    <>
      {isPhone() ? (
        <PhoneFrame screen="UIUX_TransferMenu" at="transferbtn" header={titleBar(<SearchButton />)}>
          {phoneTabs()}
          <WriteToUsButton />
        </PhoneFrame>
      ) : (
        <>
          {titleBar(<WriteToUsButton />)}
          <PageBody>
            <MenuCard entries={webEntries} />
          </PageBody>
        </>
      )}
      <WriteToUs screen="TransferMenu" />
    </>
  ),
})
