import { content, fetchFile, forgetFiles } from '../general/files'
import { guard } from '../names/guard'
import { startUpStep, tellNotFetched } from './failure'
import { cataloguesStartedOver } from './rest'

/**
 * From the settings in the device store to the request for the first screen. The chain runs again, whole, after a
 * logout and after a change of language; files of an earlier run that still arrive are then dropped.
 */
const projectFiles = [
  ['interfaces', 'Interfaces'],
  ['messages', 'Messages_<language>'],
  ['lits', 'LITCodes_<language>'],
  ['los', 'LayoutMapping'],
  ['devices', 'DeviceGroups'],
] as const
const pathOf = (name: string, language: string): string =>
  `${morvane.data.projdefpath}/${name.replace('<language>', language)}.json`
let run = 0
/** Two more files are read at once when the five are there: they must have come, or the page would stand still. */
let readAhead: Promise<unknown> = Promise.resolve()

export function loadProjectDetails(): void {
  const { data, user, util, plugin } = morvane
  const current = ++run
  forgetFiles()
  data.loadUserSettings()
  data.contents = {}
  data.nooffiles = projectFiles.length
  const path = (name: string): string => pathOf(name, user.language)
  const atOnce = plugin.retrieve('PLUGIN.OS') === 'iOS'
  if (!atOnce) readAhead = Promise.all(['LOVDetails', 'CurrencyDetails'].map((name) => fetchFile(path(name))))

  for (const [id, name] of projectFiles) {
    const text = util.loadFile(
      { id, path: path(name), async: !atOnce },
      (file, answer) => current === run && data.loadFileSuccess(file, answer),
      () => current === run && data.loadFileFail(),
    )
    if (atOnce) data.contents[id] = text
  }
  if (atOnce) complete(!Android.getScreenMap())
}

/**
 * Comes before a change of language: the chain drops the texts that it has, whether or not it can read the new ones.
 * Answers whether they have come; if not, the customer has been told.
 */
export async function fetchLanguage(language: string): Promise<boolean> {
  const names = projectFiles.map(([, name]) => name).filter((name) => name.includes('<language>'))
  const haveCome = (await Promise.all(names.map((name) => fetchFile(pathOf(name, language))))).every(Boolean)
  if (!haveCome) await tellNotFetched()
  return haveCome
}

export function loadFileSuccess(id: string, text: string): void {
  morvane.data.contents[id] = content(id, text)
  oneLess()
}

export function loadFileFail(): void {
  oneLess()
}

function oneLess(): void {
  morvane.data.nooffiles -= 1
  const current = run
  if (morvane.data.nooffiles === 0) void readAhead.then(() => current === run && complete(true))
}

function complete(mapsLayouts: boolean): void {
  startUpStep(() => {
    if (mapsLayouts) guard('Layout mapping', () => morvane.util.getLayoutMapping())
    morvane.data.setProjectDetails()
    cataloguesStartedOver(mapsLayouts)
    loader.launch()
  })
}

export function setProjectDetails(): void {
  const { data, wf } = morvane
  data.loadInterfaces()
  data.loadMessages()
  data.loadLOVDetails()
  data.loadLITCodes()
  data.loadCurrencyDetails()
  data.setEnvironment()
  guard('Workflow index', () => wf.buildWFArray?.())
}

export function setEnvironment(): void {
  const { data, plugin } = morvane
  data.devicetype = plugin.retrieve('PLUGIN.DEVICETYPE') ?? ''
  data.widgetdateformat = plugin.widgetDateFormat()
  data.animationsupport = CSS.supports('animation-name', 'slide')
}
