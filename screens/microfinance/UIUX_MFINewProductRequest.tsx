/*
 * Sets up the microfinance request for a new loan: a product is chosen, with no further fields.
 */
import { serviceNames } from '../shared/menus/service-names'
import { microfinancePage } from './form'
import { products, texts } from './texts'

export default microfinancePage({
  screen: 'UIUX_MFINewProductRequest',
  title: serviceNames.newLoan,
  about: texts.aboutProduct,
  label: texts.product,
  choices: products,
})
