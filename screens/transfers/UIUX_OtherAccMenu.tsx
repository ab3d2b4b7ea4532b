import { calls, page } from '#page'
import type { PayeeTransferMenuOps } from '../../scripts/app/transfers/UIUX_OtherAccMenu'
import { TitleBar } from '../fragments'
import { PhoneFrame } from '../landing/phone-frame'
import { MenuCard } from './menu-parts'
import { menu } from './texts'

const on = calls<PayeeTransferMenuOps>()

export default page({
  screen: 'UIUX_OtherAccMenu',
  title: menu.payees,
  layouts: ['MB'],
  view: () => (
    <PhoneFrame screen="UIUX_OtherAccMenu" at="transferbtn" header={<TitleBar title={menu.payees} back={on((app) => app.CancelMain())} />}>
      <MenuCard entries={[
        { label: menu.sameBank, icon: 'account', opens: 'UIUX_TransferWithin', call: on((app) => app.samebankfuncMB()) },
        { label: menu.otherBank, icon: 'transfer', opens: 'UIUX_TransferOther', call: on((app) => app.otherbankfuncMB()) },
      ]} />
    </PhoneFrame>
  ),
})
