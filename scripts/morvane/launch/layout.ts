/*
 * Matches the device with the nearest group by size, then stores a layout for each screen and
 * orientation. `getLayout` reads these entries back under the same key, so `getLayoutMapping` has
 * to run first, once `data.contents` holds the devices and layouts. `checkScreen` makes a file
 * name of the answer and reads that page.
 */
import { getFile } from '../general/files'

/** Decides once, at start-up, which layout each screen uses on this device. */
interface DeviceGroup {
  readonly name: string
  readonly width: number
  readonly height: number
  readonly orientation: string
}
type LayoutFile = Record<string, Record<string, Record<string, string> | undefined>>
const standardppi = 160

export function getLayoutMapping(): void {
  const { plugin, util, data } = morvane
  const type = plugin.retrieve('PLUGIN.DEVICETYPE')
  const isWeb = type === 'WEBCONTAINER' || type === 'MORVANESIMULATOR'
  if (isWeb) {
    plugin.store('SCREENPPI', standardppi)
    plugin.store('SCREENSIZE', `${util.getScreenWidth()}X${util.getScreenHeight()}`)
  }
  // Brings pixels to the 160 ppi scale of the groups: at 480 ppi the factor is 3, and 1080X1920
  // becomes 360 by 640.
  const factor = Number(plugin.getPPI()) / standardppi
  const [width = 0, height = 0] = plugin
    .getScreenSize()
    .split('X')
    .map((pixels) => Math.round(Number(pixels) / factor))
  const group = nearest((data.contents.devices as DeviceGroup[] | undefined) ?? [], width, height)
  plugin.store('ORIENTATION', group?.orientation)
  const map: Record<string, string> = {}
  for (const [screen, groups] of Object.entries((data.contents.los as LayoutFile | undefined) ?? {})) {
    if (isWeb && !hasWebPage(groups)) continue
    // Without a matching group the name is empty, and a screen with no entry under it adds nothing
    // to the map.
    for (const [orientation, layout] of Object.entries(groups[group?.name ?? ''] ?? {})) {
      const key = `${screen}_${orientation}`
      map[key] = layout
      // On the web each stored layout is 'IB', while the map keeps the one that the file names.
      plugin.store(key, isWeb ? 'IB' : layout)
    }
  }
  plugin.setScreenMapping(map)
}

/** A screen that is made for the phone alone is none of the site's. */
const hasWebPage = (groups: LayoutFile[string]): boolean =>
  Object.values(groups).some((turned = {}) => Object.values(turned).includes('IB'))

/** The first group wins a tie. */
function nearest(groups: readonly DeviceGroup[], width: number, height: number): DeviceGroup | undefined {
  // For 360 by 640, a group of 375 by 667 is 15 + 27 = 42 away and one of 320 by 568 is 40 + 72 =
  // 112, so the first is nearer.
  const distance = (group: DeviceGroup): number => Math.abs(width - group.width) + Math.abs(height - group.height)
  return groups.reduce<DeviceGroup | undefined>(
    (best, group) => (best && distance(best) <= distance(group) ? best : group),
    undefined,
  )
}

export function getLayout(screen: string): string | null {
  const { data, plugin } = morvane
  // An orientation set by a turn goes before the one stored at start-up.
  const orientation = data.orientation || plugin.retrieve('ORIENTATION') || ''
  return plugin.retrieve(`${screen}_${orientation}`)
}

export const getHTMLFileName = (screen: string, layout: string): string =>
  `${screen}_${layout}_${morvane.user.language}.html`

export function checkScreen(screen: ScreenId): string | false {
  const { util } = morvane
  // Blocks on a request unless the page was fetched ahead. Without a layout the name has an empty
  // middle part.
  const text = getFile(util.getHTMLFileName(screen, util.getLayout(screen) ?? ''))
  if (!text) util.displayMessage('MRV-VAL-009', 'E')
  return text
}
