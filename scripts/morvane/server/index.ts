import './contract'
import { provide } from '../names/provide'
import { postRequestFailure, postRequestSuccess, posthandleRequestCallBack, updateResponse } from './reply'
import { callOperation, callServer, getHeader, postRequest, sendRequest } from './request'

provide(morvane.server, {
  serverCallCounter: 0, appSecToken: '', loginStatus: '',
  callServer, callOperation, getHeader, sendRequest, postRequest,
  postRequestSuccess, postRequestFailure, posthandleRequestCallBack, updateResponse,
  storeResponse: (body) => {
    morvane.data.scrresp = body
  },
  getResponse: () => morvane.data.scrresp,
  loadResponse: () => {
    morvane.server.updateResponse()
    morvane.data.scrdata = morvane.data.scrresp
    morvane.data.loadData()
  },
  sessionTimeoutCallback: () => morvane.util.launch(morvane.plugin.firstPage() as ScreenId),
})
provide(morvane.util, { accessScreen: () => true, applyPreviliges: () => {}, initLog: () => {} })
