import { getFile } from '../morvane/general/files'
import { settingsPath } from '../morvane/general/paths'

/** A page of settings shows the container's own values and writes them back. */
interface SettingsScreenOps {
  loadSettings: () => void
  saveSettings: () => void
}
declare global {
  interface MorvanePlugin extends SettingsScreenOps {}
}

export const settingsScreenOps: SettingsScreenOps = {
  loadSettings: () => {
    const { server } = morvane
    const { Settings } = JSON.parse(getFile(settingsPath) || '{}') as { Settings?: object }
    server.storeResponse(
      JSON.parse(Android.getAllSettingsValue(JSON.stringify(Settings ?? {}))) as Record<string, unknown>,
    )
    server.loadResponse()
  },
  saveSettings: () => Android.setSettingsValue(JSON.stringify(morvane.data.buildScreen().Settings ?? {})),
}
