import './contract'
import { provide } from '#morvane'

provide(morvane.app, {
  startLoader: () => {
    pAsyncLoader = true
    ploader = false
    loader.startLoader()
  },
  stopLoader: () => {
    ploader = true
    pAsyncLoader = false
    loader.stopLoader()
  },
  preStartLoader: () => pAsyncLoader,
  preStopLoader: () => ploader,
  preRequestCall: () => morvane.app.qxstartLoader(),
  qxstartLoader: () => loader.startLoader(),
  qxstopLoader: () => loader.stopLoader(),
  postRequestCallSuccess: () => morvane.app.qxstopLoader(),
  postRequestCallFailure: () => morvane.app.qxstopLoader(),
})
