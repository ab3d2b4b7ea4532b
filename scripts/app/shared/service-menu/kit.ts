export { groupOf, type ServiceEntry, type ServiceGroup, serviceGroups } from './entries'
export { mayRequest, openService, requestMenuOps } from './gates'
export { backToServices, serviceMenu } from './way-back'
