import { signing } from '#core'
import { screenOps } from '#morvane'
import { byDetails, DetailsForm } from './by-details'
import { backKeyOf, signUpOps } from './ops'
import { SignUp } from './sign-up'

let signUp: SignUp
let form: DetailsForm

const app = screenOps(
  {
    load_UIUX_RegByUserDtls: (): void => {
      form = new DetailsForm()
      signUp = new SignUp(byDetails)
    },
    getUsrDetails: (): void => form.customerTyped(),
    Submituser: (): void => void signUp.recognise(form.recognise),
    valotp: signing.confirm,
    ...signUpOps(
      () => signUp,
      () => form.terms,
    ),
  },
  backKeyOf(() => signUp),
)
export type ByDetailsOps = typeof app
