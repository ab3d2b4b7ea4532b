/*
 * Writes the JSON files of catalogues and settings that the app reads, gathered from features and
 * pages. Entries for development drop out first, unless the build is for development. Interfaces,
 * messages, literals, layouts and value lists are then written twice: cut down to the names that
 * `firstNames` admits, and whole in the catalogue of each language. A name that the filter misses
 * is therefore still delivered, only later.
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { withScreenNodes } from './definitions'
import type { Mentions } from './first-load/mentions'
import type { PageSource } from './page/page'
import { languages, type Language } from './page/text'
import { settings } from './settings'
import type { SiteOptions } from './site'
import type { Sources } from './sources'

type Feature = Sources['features'][number]
/**
 * Gives pairs, not an object, so a name that two features define stands twice; where
 * `Object.fromEntries` follows, the last one holds.
 */
const gathered = <Entry>(
  features: readonly Feature[],
  part: (feature: Feature) => Readonly<Record<string, Entry>> | undefined,
): [string, Entry][] => features.flatMap((feature) => Object.entries(part(feature) ?? {}))

/**
 * The files that the app reads at start-up, gathered from what the features say. They hold what the first screens
 * need; `Catalogues_<language>` holds everything, and comes later.
 */
export function writeProjectFiles({ out, development }: SiteOptions, sources: Sources, mentions: Mentions): void {
  const write = (name: string, content: object): void =>
    writeFileSync(join(out, 'screens/appconfig', `${name}.json`), JSON.stringify(content))
  const features = sources.features.filter((feature) => development || !feature.development)
  const pages = sources.pages.filter((page) => development || !page.development)
  // Takes the unfiltered sources. Surplus names add nothing, because `first` picks from catalogues
  // that are already filtered.
  const isFirst = firstNames(sources, mentions)
  const first = (catalogue: object): object =>
    Object.fromEntries(Object.entries(catalogue).filter(([name]) => isFirst(name)))

  const interfaces = withScreenNodes(
    gathered(features, (feature) => feature.interfaces),
    pages,
  )
  const lovs = Object.fromEntries(gathered(features, (feature) => feature.lovs))
  const los = Object.fromEntries(pages.map((page) => [page.screen, layoutsFor(page)]))
  for (const language of languages) {
    const { messages, lits } = textsIn(language, features)
    write(`Messages_${language}`, { messages: first(messages) })
    write(`LITCodes_${language}`, { lits: first(lits) })
    // Takes the uncut objects; `los`, `lovs` and `interfaces` are the same in each language and
    // are repeated in each file.
    write(`Catalogues_${language}`, { interfaces, messages, lits, los, lovs })
  }
  write('Interfaces', { interfaces: interfaces.filter(({ name }) => isFirst(name)) })
  write('LOVDetails', { lovs: first(lovs) })
  // The catalogues above carry no workflows, so this file has to hold all of them.
  const workflows = gathered(features, (feature) => feature.workflows)
  write('Workflow', { workflows: workflows.map(([workflowid, workflowdetails]) => ({ workflowid, workflowdetails })) })
  write('LayoutMapping', first(los))
  write('CurrencyDetails', { ccys: currencies })
  write('Settingsdata', { Settings: settings })
  write('DeviceGroups', { devices: deviceGroups })
  // Two features that use the same file name write to the same path, and the later one's content
  // stays.
  for (const [name, content] of gathered(features, (feature) => feature.datafiles))
    writeFileSync(join(out, 'datafiles', `${name}.json`), JSON.stringify(content))
}

function firstNames({ features, pages }: Sources, { words }: Mentions): (name: string) => boolean {
  // Matches `/framework/login.ts` but not `/framework/rest/login.ts`; names from below `rest` have
  // to come in through `words`, like those of other features.
  const framework = features.filter(({ file }) => /\/framework\/(?!rest\/)/.test(file))
  // A word is kept whole and also without its last ending: `PayeeList_Request` admits `PayeeList`
  // too, and `A_B_C` admits `A_B` but not `A`.
  const names = new Set([
    ...words,
    // A request is named after its interface, with an ending.
    ...[...words].map((word) => word.replace(/_[A-Za-z]+$/, '')),
    // The container and the middleware answer with codes that no script spells out.
    ...framework.flatMap(({ messages, interfaces }) => Object.keys({ ...messages, ...interfaces })),
    // Developers start the app with their own pages.
    ...pages.filter((page) => page.development).map((page) => page.screen),
  ])
  return (name) => names.has(name)
}

/**
 * Unlike a page, this does not fall back to English: an empty text goes into the file empty.
 */
const textsIn = (language: Language, features: readonly Feature[]): { messages: object; lits: object } => ({
  messages: Object.fromEntries(
    gathered(features, (feature) => feature.messages).map(([code, text]) => [
      code,
      { Message: text[language], type: text.type },
    ]),
  ),
  lits: Object.fromEntries(
    gathered(features, (feature) => feature.literals).map(([code, text]) => [code, { Description: text[language] }]),
  ),
})

/**
 * The digits after the point differ as in ISO 4217, with none for JPY and three for KWD, so two
 * cannot be assumed.
 */
const currencies = {
  INR: { decimals: 2 },
  USD: { decimals: 2 },
  EUR: { decimals: 2 },
  GBP: { decimals: 2 },
  JPY: { decimals: 0 },
  KWD: { decimals: 3 },
}

/** A device stands upright or lies. */
const standing = (name: string, width: number, height: number): object[] => [
  { name, width, height, orientation: 'PORTRAIT' },
  { name, width: height, height: width, orientation: 'LANDSCAPE' },
]
/**
 * `standing('PHONE', 390, 844)` gives 390 by 844 upright and 844 by 390 lying. TABLET covers two
 * sizes under one name. These names are also the keys that `layoutsFor` returns, so a new group
 * needs an entry there.
 */
const deviceGroups = [
  ...standing('PHONE', 390, 844),
  ...standing('SMALLTABLET', 640, 1024),
  ...standing('TABLET', 768, 1024),
  ...standing('TABLET', 820, 1180),
  { name: 'DESKTOP', width: 1440, height: 900, orientation: 'LANDSCAPE' },
]

/**
 * Phones take the phone page, everything larger the wide one, where there is a choice;
 * a small tablet has room for it when it lies.
 */
function layoutsFor({ layouts, onTablets }: PageSource): object {
  // A page with a single layout gives that one to phones and desktops alike, since both lines fall
  // back to `layouts[0]`.
  const wide = layouts.includes('IB') ? 'IB' : layouts[0]
  const phone = layouts.includes('MB') ? 'MB' : layouts[0]
  const turned = (layout: string | undefined): object => ({ PORTRAIT: layout, LANDSCAPE: layout })
  // With both layouts and no `onTablets`, a small tablet gets MB upright and IB lying. With
  // `onTablets` set to MB it gets MB both ways, as do larger tablets, and desktops keep IB.
  const tablet = onTablets ?? wide
  return {
    PHONE: turned(phone),
    SMALLTABLET: { PORTRAIT: phone, LANDSCAPE: tablet },
    TABLET: turned(tablet),
    DESKTOP: turned(wide),
  }
}
