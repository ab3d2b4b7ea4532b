import './contract'
import { provide } from '../names/provide'
import * as corrections from './corrections'
import { getHeader, whereabouts } from './header'
import {
  fnServerAvailable,
  oflineParamObject,
  postfnServerAvailable,
  postfnServerAvailableCB,
  postfnServerAvailableFailureCB,
  postLoginOnlineCallBack,
  tankOfflineData,
} from './held-calls'
import { getIfaceType, getOfflineSupportFlag, getSessionFlag } from './interfaces'
import './logs'
import './privileges'
import {
  postRequestCallBack,
  postRequestFailure,
  postRequestSuccess,
  posthandleRequestCallBack,
  updateResponse,
} from './reply'
import { callOperation, callServer, postRequest, sendRequest } from './request'
import './session'

provide(morvane.server, {
  serverCallCounter: 0,
  appSecToken: '',
  loginStatus: '',
  callStackCount: {},
  offlineData: {},
  offlineId: '',
  callServer,
  callOperation,
  getHeader,
  sendRequest,
  postRequest,
  getSessionFlag,
  getOfflineSupportFlag,
  ...whereabouts,
  setAppSecToken: (value) => {
    morvane.server.appSecToken = value
  },
  setLoginStatus: (value) => {
    morvane.server.loginStatus = value
  },
  fnServerAvailable,
  postfnServerAvailable,
  postfnServerAvailableCB,
  postfnServerAvailableFailureCB,
  postLoginOnlineCallBack,
  tankOfflineData,
  oflineParamObject,
  ...corrections,
  postRequestSuccess,
  postRequestFailure,
  postRequestCallBack,
  posthandleRequestCallBack,
  updateResponse,
  storeResponse: (body) => {
    morvane.data.scrresp = body
  },
  getResponse: () => morvane.data.scrresp,
  loadResponse: () => {
    const { server, data } = morvane
    server.updateResponse()
    data.scrdata = data.scrresp
    data.loadData()
  },
  sessionTimeoutCallback: () => morvane.util.launch(morvane.plugin.firstPage() as ScreenId),
})
provide(morvane.util, { getIfaceType })
