import { calls, page } from '#page'
import type { PayeeTransferMenuOps } from '../../scripts/app/transfers/UIUX_OtherAccMenu'
import { PageBody, TitleBar } from '../fragments'
import { MenuCard } from './menu-parts'
import { menu } from './texts'

const on = calls<PayeeTransferMenuOps>()

export default page({
  screen: 'UIUX_OtherAccMenu',
  title: menu.payees,
  layouts: ['MB'],
  view: () => (
    <>
      <TitleBar title={menu.payees} back={on((app) => app.CancelMain())} />
      <PageBody>
        <MenuCard entries={[
          { label: menu.sameBank, icon: 'account', opens: 'UIUX_TransferWithin', call: on((app) => app.samebankfuncMB()) },
          { label: menu.otherBank, icon: 'transfer', opens: 'UIUX_TransferOther', call: on((app) => app.otherbankfuncMB()) },
        ]} />
      </PageBody>
    </>
  ),
})
