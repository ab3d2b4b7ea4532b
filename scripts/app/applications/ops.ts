import { signing } from '#core'
import { backKey } from '../shared/controls/kit'
import { type Application, toMenu } from './application'
import { checkName, keepCountryPrefix } from './form'

type Steps = 'getprodlov' | 'populateProdList' | 'dobvalchange' | 'acctype' | 'createlead' | 'regenPassOTP' | 'leadotp'
export type ApplicationOps = Record<Steps | 'backapply', () => void> &
  Record<'onChangeName' | 'default91', (field: HTMLInputElement) => void> & {
    onClickProdList: (row: HTMLElement) => void
  }

/** The names that both forms have. */
export const applicationOps = (application: () => Application): ApplicationOps => ({
  getprodlov: () => void application().form.fetchProducts(),
  populateProdList: () => application().form.products.open(),
  onClickProdList: (row) => void application().form.products.take(row),
  onChangeName: checkName,
  default91: keepCountryPrefix,
  dobvalchange: () => application().form.followHolders(),
  acctype: () => application().form.followHolders(),
  createlead: () => void application().send(),
  regenPassOTP: signing.resend,
  leadotp: signing.confirm,
  backapply: signing.giveUp,
})

export const backToMenu = { window: { backPressed: backKey(toMenu) } }
