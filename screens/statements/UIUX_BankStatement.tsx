import { isPhone, page } from '#page'
import { phoneData, webData } from './data'
import { phoneView } from './phone'
import { texts } from './texts'
import { webView } from './web'

export default page({
  screen: 'UIUX_BankStatement',
  title: texts.title,
  layouts: ['IB', 'MB'],
  definition: (layout) => (layout === 'MB' ? phoneData : webData),
  view: () => (isPhone() ? phoneView() : webView()),
})
