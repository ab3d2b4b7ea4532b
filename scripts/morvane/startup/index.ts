/*
 * Makes the start-up functions and default values reachable as members of `morvane.user`,
 * `morvane.data` and `loader`. The start-up chain calls its own steps through those objects, such
 * as `data.setProjectDetails()` and `loader.launch()`, so the names given here must match those
 * calls.
 */
import './contract'
import { provide } from '../names/provide'
import * as catalogues from './catalogues'
import { dataDefaults, userDefaults } from './defaults'
import { launch, loaded } from './first-page'
import { loadFileFail, loadFileSuccess, loadProjectDetails, setEnvironment, setProjectDetails } from './start-up'
import { loadUserSettings } from './user-settings'

const { loadInterfaces, loadMessages, loadLITCodes, loadLOVDetails, loadCurrencyDetails } = catalogues
provide(morvane.user, userDefaults)
provide(morvane.data, {
  ...dataDefaults,
  loadProjectDetails,
  loadFileSuccess,
  loadFileFail,
  setProjectDetails,
  setEnvironment,
  loadUserSettings,
  loadInterfaces,
  loadMessages,
  loadLITCodes,
  loadLOVDetails,
  loadCurrencyDetails,
})
provide(loader, { loaded, launch })
