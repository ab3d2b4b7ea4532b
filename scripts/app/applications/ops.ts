import { signing } from '#core'
import { backKey } from '../shared/controls/kit'
import type { Application } from './application'
import { checkName } from './form'

type Steps = 'getprodlov' | 'populateProdList' | 'dobvalchange' | 'acctype' | 'createlead' | 'regenPassOTP' | 'leadotp'
export type ApplicationOps = Record<Steps | 'backapply', () => void> & {
  onChangeName: (field: HTMLInputElement) => void
  onClickProdList: (row: HTMLElement) => void
}

/** The names that both forms have. */
export const applicationOps = (application: () => Application): ApplicationOps => ({
  getprodlov: () => void application().form.fetchProducts(),
  populateProdList: () => application().form.products.open(),
  onClickProdList: (row) => void application().form.products.take(row),
  onChangeName: checkName,
  dobvalchange: () => application().form.holderage(),
  acctype: () => application().form.holderage(),
  createlead: () => void application().send(),
  regenPassOTP: signing.resend,
  leadotp: signing.confirm,
  backapply: signing.giveUp,
})

export const backKeyOf = (application: () => Application): { window: Partial<PageGlobals> } => ({
  window: { backPressed: backKey(() => application().back()) },
})
