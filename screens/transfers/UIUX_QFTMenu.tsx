import { calls, page } from '#page'
import type { QuickTransferMenuOps } from '../../scripts/app/transfers/UIUX_QFTMenu'
import { TitleBar } from '../fragments'
import { PhoneFrame } from '../landing/phone-frame'
import { MenuCard } from './menu-parts'
import { menu } from './texts'

const on = calls<QuickTransferMenuOps>()

export default page({
  screen: 'UIUX_QFTMenu',
  title: menu.quick,
  layouts: ['MB'],
  view: () => (
    <PhoneFrame screen="UIUX_QFTMenu" at="transferbtn" header={<TitleBar title={menu.quick} back={on((app) => app.CancelMain())} />}>
      <MenuCard entries={[
        { label: menu.sameBank, icon: 'account', opens: 'UIUX_TransferWithinQFT', call: on((app) => app.samebankfuncMB()) },
        { label: menu.otherBank, icon: 'transfer', opens: 'UIUX_TransferOtherQFT', call: on((app) => app.otherbankfuncMB()) },
      ]} />
    </PhoneFrame>
  ),
})
