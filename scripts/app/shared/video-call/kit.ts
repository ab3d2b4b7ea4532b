export { type CallOps, callOps, VideoCall } from './call'
export { askCallHours } from './hours'
export { callableCases } from './service'
