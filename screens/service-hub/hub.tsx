import { type Call, calls, isPhone, page, type PageSource, screenData } from '#page'
import type { ServiceHubOps } from '../../scripts/app/service-hub/UIUX_ServiceRequestMenu'
import { PageBody, TitleBar, WriteToUs, writeToUs, WriteToUsButton } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { SearchButton } from '../shared/menus/search'
import { texts as menus } from '../shared/menus/texts'
import { PhoneHub } from './phone'
import { WebHub } from './web'

const on = calls<ServiceHubOps>()

/** The two hubs differ in the microfinance services, and in where their arrow leads. */
export function hubPage(screen: ScreenId, close: Call): PageSource {
  const isMicrofinance = screen === 'UIUX_MFIServiceRequestMenu'
  const back = isMicrofinance ? close : on((app) => app.backClicked())
  return page({
    screen,
    title: menus.services,
    layouts: ['IB', 'MB'],
    definition: screenData(writeToUs),
    view: () => (
      <>
        {isPhone() ? (
          <PhoneFrame
            screen={screen}
            header={<TitleBar title={menus.services} back={back} actions={<SearchButton />} />}
          >
            <PhoneHub isMicrofinance={isMicrofinance} />
            <WriteToUsButton />
          </PhoneFrame>
        ) : (
          <>
            <TitleBar title={menus.services} back={close} actions={<WriteToUsButton />} />
            <PageBody>
              <WebHub isMicrofinance={isMicrofinance} />
            </PageBody>
          </>
        )}
        <WriteToUs screen="ServiceRequestMenu" />
      </>
    ),
  })
}
