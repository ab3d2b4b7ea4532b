import { isPhone, page } from '#page'
import { serviceNames } from '../shared/menus/service-names'
import { phoneData, webData } from './data'
import { phoneView } from './phone'
import { webView } from './web'

export default page({
  screen: 'UIUX_BankStatement',
  title: serviceNames.statement,
  layouts: ['IB', 'MB'],
  definition: (layout) => (layout === 'MB' ? phoneData : webData),
  view: () => (isPhone() ? phoneView() : webView()),
})
