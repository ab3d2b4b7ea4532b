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

/** Does a step until it has succeeded, once at a time. */
function untilDone(step: (failures: number) => Promise<boolean>): () => Promise<boolean> {
  let attempt: Promise<boolean> | undefined
  let failures = 0
  return () =>
    (attempt ??= step(failures).then((isDone) => {
      if (isDone) return true
      attempt = undefined
      failures += 1
      return false
    }))
}

const script = untilDone(async (failures) => {
  // A browser remembers a module that failed, and never asks for that address again.
  const src = `${page().restScript}${failures ? `?again=${failures}` : ''}`
  const hasCome = await arrival(Object.assign(document.createElement('script'), { type: 'module', src }))
  if (hasCome) extendCoreNames()
  return hasCome
})

const sheet = untilDone(async () => {
  const link = Object.assign(document.createElement('link'), { rel: 'stylesheet', href: page().wholeSheet })
  const hasCome = await arrival(link)
  if (hasCome) document.getElementById('first-sheet')?.remove()
  return hasCome
})

function arrival(element: HTMLElement): Promise<boolean> {
  return new Promise((resolve) => {
    element.addEventListener('load', () => resolve(true))
    element.addEventListener('error', () => {
      element.remove()
      resolve(false)
    })
    document.head.append(element)
  })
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
