import { signing } from '#core'
import { screenOps } from '#morvane'
import { byCard, CardForm } from './by-card'
import { CustomerIdSearch } from './customer-id-search'
import { backKeyOf, signUpOps } from './ops'
import { SignUp } from './sign-up'

let signUp: SignUp
let form: CardForm
let search: CustomerIdSearch

const app = screenOps(
  {
    load_UIUX_RegByDebitCardDtls: (): void => {
      form = new CardForm()
      search = new CustomerIdSearch()
      signUp = new SignUp(byCard)
    },
    Submitmb: (): void => void signUp.recognise(form.recognise),
    valotpmb: signing.confirm,
    ...signUpOps(
      () => signUp,
      () => form.terms,
    ),

    popUpDisplay: (): void => search.open(),
    openCountryList: (): void => search.picker.open(),
    onClickCountryList: (row: HTMLElement): void => search.choose(row),
    getCustId: (): void => void search.search(),
    cancelPopup: (): void => search.close(),
  },
  backKeyOf(() => signUp),
)
export type ByCardOps = typeof app
