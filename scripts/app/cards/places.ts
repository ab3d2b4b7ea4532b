import type { ServicePlaces } from '../shared/cards/places'

export const hotlistPlaces: ServicePlaces = {
  form: 'hotListpage1',
  confirm: 'hotListpage2',
  done: 'hotListpage3',
  otpPanel: 'OTPModel',
  lockMpin: 'tmpin',
}
