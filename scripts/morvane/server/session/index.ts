import './contract'
import { provide } from '../../names/provide'
import { changePassword, changeUserPassword, smallServices } from './credentials'
import { login, loginProcess, loginProcessCallBack, otp_cb, populateUserPreferences, reLogin } from './login'
import { finish, logout, logoutCB, refreshServerNonceFailure } from './logout'

provide(morvane.server, {
  loginCB: undefined,
  relogin: 'N',
  loginCallBackUserFucntion: undefined,
  logoutCallBackUserFucntion: undefined,
  logoutResponseBackup: undefined,
  requeststore: {},
  login,
  reLogin,
  otp_cb,
  loginProcess,
  loginProcessCallBack,
  loginFinished: () => {},
  populateUserPreferences,
  logout,
  logoutCB,
  refreshServerNonceSuccess: finish,
  refreshServerNonceFailure,
  changePassword,
  changeUserPassword,
  ...smallServices,
})
