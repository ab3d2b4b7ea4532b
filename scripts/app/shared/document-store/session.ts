import { neededSetting } from '#core'

/** What the app is known by at the bank's document store. */
export const ssnAuth = (): object => ({
  usrTkn: neededSetting('HALVERNDOCTOKEN'),
  usrNm: neededSetting('HALVERNDOCUSER'),
  usrPwd: neededSetting('HALVERNDOCPASSWORD'),
})
