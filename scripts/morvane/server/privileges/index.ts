import './contract'
import { provide } from '../../names/provide'
import { allows, applyPreviliges, blockControl } from './checks'
import { fetchPrivilegeDetails, interfaceAuthorization, readPrivileges, screenAuthorization } from './requests'

provide(morvane.server, {
  fetchPrivilegeDetails,
  interfaceAuthorization,
  screenAuthorization,
  populateUserPreviliges: (request, body) => {
    morvane.data.previliges = readPrivileges(request, body)
  },
})
provide(morvane.util, {
  hasPrevilege: (id, kind) => allows(morvane.data.previliges, id, kind),
  accessScreen: (screen) => morvane.util.hasPrevilege(screen, 'screens'),
  accessControl: (control) => morvane.util.hasPrevilege(control, 'controls'),
  applyPreviliges,
  blockControl,
})
