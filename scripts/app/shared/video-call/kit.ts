export { type CallOps, callOps, VideoCall } from './call'
export { askCallHours } from './hours'
