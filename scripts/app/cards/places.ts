/*
 * Names the page elements that the card screens work with, as constants without logic. The first
 * three objects give the steps of one service each, and the last two map limits and channels to
 * their elements on the web and on the phone. The ids have to match the markup of the page.
 */
import type { ServicePlaces } from '../shared/cards/places'

export const hotlistPlaces: ServicePlaces = {
  form: 'hotListpage1',
  confirm: 'hotListpage2',
  done: 'hotListpage3',
  otpPanel: 'OTPModel',
  lockMpin: 'tmpin',
}

export const limitPlaces: ServicePlaces = {
  form: 'limitDetails',
  confirm: 'limitSummary',
  done: 'limitSuccess',
  otpPanel: 'otprow',
  lockMpin: 'Mpin',
  fieldAloneOnWeb: true,
}

export const upgradePlaces: ServicePlaces = {
  form: 'upgradeDetails',
  confirm: 'upgradeSummary',
  done: 'upgradeSuccess',
  otpPanel: 'OTPModel',
  lockMpin: 'tmpin',
}

/** A limit's field, its slider on the web and on the phone, and the list that a partner's customers get. */
export const limitIds = {
  domAtm: { field: 'domestic_atm_min', web: 'domestic_atm_slider', phone: 'distance', list: 'dom_ATM_DD' },
  domPos: { field: 'domestic_pos_min', web: 'domestic_pos_slider', phone: 'distance1', list: 'dom_POS_DD' },
  intAtm: { field: 'intl_atm_min', web: 'intl_atm_slider', phone: 'distance2', list: 'int_ATM_DD' },
  intPos: { field: 'intl_pos_min', web: 'intl_pos_slider', phone: 'distance3', list: 'int_POS_DD' },
} as const

/**
 * The form takes its list of channels from these keys, so they have to be the members of Channel.
 * The ids follow no single pattern, as "domClessInput" shows, and cannot be built from the key.
 */
export const channelIds = {
  intAtm: { web: 'intAtmSelect', phone: 'intAtmSelectMB' },
  intPos: { web: 'intPosSelect', phone: 'intPosSelectMB' },
  intEcom: { web: 'intEcomSelect', phone: 'intEcomSelectMB' },
  intCless: { web: 'intClessSelect', phone: 'intClessSelectMB' },
  domEcom: { web: 'domEcomSelect', phone: 'domEcomSelectMB' },
  domCless: { web: 'domClessInput', phone: 'domClessSelectMB' },
} as const
