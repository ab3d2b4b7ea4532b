export { groupOf, type ServiceEntry, type ServiceGroup, serviceGroups, type ServiceModule } from './entries'
export { mayRequest, openService, requestGates, requestMenuOps } from './gates'
export { backToSearch, backToServices, serviceMenu } from './way-back'
