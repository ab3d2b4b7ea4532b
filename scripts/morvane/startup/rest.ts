import { type Attempt, attemptsAt } from '../general/attempts'
import { fetchFile } from '../general/files'
import { guard } from '../names/guard'
import { extendCoreNames } from '../names/registry'

/**
 * The first page brings only what its first screens need. The rest (more of the core, the whole style sheet, the whole
 * catalogues) is fetched while the customer types, and every other screen waits for it.
 */
const page = (): DOMStringMap => document.documentElement.dataset

/** Answers whether everything is there that the screen may count on. What failed is tried once more. */
export async function restFor(screen: string): Promise<boolean> {
  if (page().firstScreens?.split(' ').includes(screen)) return true
  return (await fetchRest()) || fetchRest()
}

/** Fetches what is still missing, and answers whether all is there now. */
export const fetchRest = async (): Promise<boolean> =>
  (await Promise.all([script(), sheet(), catalogues()])).every(Boolean)

/** The fonts of the page on display go first. Nothing is told: who needs the rest asks again. */
export function fetchRestMeanwhile(): void {
  if (!areCataloguesWhole) setTimeout(() => void document.fonts.ready.then(fetchRest))
}

// Made at their first use: the framework is also imported where there is no page.
let fetchScript: Attempt | undefined
let fetchSheet: Attempt | undefined

let hasScript = false
async function script(): Promise<boolean> {
  fetchScript ??= attemptsAt(page().restScript ?? '', (src) =>
    Object.assign(document.createElement('script'), { type: 'module', src }),
  )
  if (!(await fetchScript())) return false
  if (!hasScript) extendCoreNames()
  hasScript = true
  return true
}

async function sheet(): Promise<boolean> {
  fetchSheet ??= attemptsAt(page().wholeSheet ?? '', (href) =>
    Object.assign(document.createElement('link'), { rel: 'stylesheet', href }),
  )
  if (!(await fetchSheet())) return false
  document.getElementById('first-sheet')?.remove()
  return true
}

let areCataloguesWhole = false
let mapsLayouts = true

/** Start-up has built the catalogues anew, from the first files: as it does after every change of language. */
export function cataloguesStartedOver(withLayouts: boolean): void {
  areCataloguesWhole = false
  mapsLayouts = withLayouts
}

async function catalogues(): Promise<boolean> {
  if (areCataloguesWhole) return true
  const { data, user } = morvane
  const { language } = user
  const text = await fetchFile(`${data.projdefpath}/Catalogues_${language}.json`)
  if (language !== user.language) return catalogues()
  if (text && !areCataloguesWhole) guard('Catalogues', () => takeCatalogues(text))
  return areCataloguesWhole
}

function takeCatalogues(text: string): void {
  const { data, util } = morvane
  const { lovs, ...contents } = JSON.parse(text) as Pick<MorvaneData, 'lovs'> & { los: object }
  Object.assign(data.contents, contents)
  data.lovs = lovs
  data.loadInterfaces()
  data.loadMessages()
  data.loadLITCodes()
  // The map that a container has kept may be one that was made before the rest had come.
  const lacksLayouts = Object.keys(contents.los).some((screen) => !util.getLayout(screen))
  if (mapsLayouts || lacksLayouts) util.getLayoutMapping()
  areCataloguesWhole = true
}
