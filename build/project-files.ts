import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { sharedKeys } from '../bank/keys'
import { withScreenNodes } from './definitions'
import type { PageSource } from './page/page'
import { languages } from './page/text'
import type { SiteOptions } from './site'
import type { Sources } from './sources'

/** The files that the app reads at start-up, each gathered from what the features say. */
export function writeProjectFiles({ out, development }: SiteOptions, { features, pages }: Sources): void {
  const write = (name: string, content: object): void => writeFileSync(join(out, 'screens/appconfig', `${name}.json`), JSON.stringify(content))
  const all = <Entry>(part: (feature: Sources['features'][number]) => Readonly<Record<string, Entry>> | undefined): [string, Entry][] =>
    features.flatMap((feature) => Object.entries(part(feature) ?? {}))

  for (const language of languages) {
    write(`Messages_${language}`, {
      messages: Object.fromEntries(all((feature) => feature.messages).map(([code, text]) => [code, { Message: text[language], type: text.type }])),
    })
    write(`LITCodes_${language}`, {
      lits: Object.fromEntries(all((feature) => feature.literals).map(([code, text]) => [code, { Description: text[language] }])),
    })
  }
  const served = pages.filter((page) => development || !page.development)
  write('Interfaces', { interfaces: withScreenNodes(all((feature) => feature.interfaces), served) })
  write('LOVDetails', { lovs: Object.fromEntries(all((feature) => feature.lovs)) })
  write('CurrencyDetails', { ccys: currencies })
  write('Settingsdata', { Settings: settings })
  write('DeviceGroups', { devices: deviceGroups })
  write('LayoutMapping', Object.fromEntries(served.map((page) => [page.screen, layoutsFor(page)])))
  for (const [name, content] of all((feature) => feature.datafiles)) writeFileSync(join(out, 'datafiles', `${name}.json`), JSON.stringify(content))
}

const currencies = { INR: { decimals: 2 }, USD: { decimals: 2 }, EUR: { decimals: 2 }, GBP: { decimals: 2 }, JPY: { decimals: 0 }, KWD: { decimals: 3 } }

/** Where the bank's middleware is, and how the app behaves; copied into the device store at every start. */
const settings = {
  MORVANESERVERURL: process.env.MORVANESERVERURL ?? '../bank',
  MORVANEOFFLINESUPPORT: 'N', MORVANELOGGINGLEVEL: 'E', NOOFLOGLINES: '100', MORVANESENDLOG: 'N',
  ...sharedKeys, HALVERNSITE: process.env.HALVERNSITE ?? 'https://netbanking.halvern.example',
  DIGITALSERVICESSITE: process.env.DIGITALSERVICESSITE ?? '/sandbox/partner', DIGILOCKERSITE: process.env.DIGILOCKERSITE ?? '/sandbox/partner/digilocker',
  LOCATORSITE: process.env.LOCATORSITE ?? '/sandbox/partner/branches-and-atms', OFFERSSITE: process.env.OFFERSSITE ?? '/sandbox/partner/offers',
  STOREANDROID: process.env.STOREANDROID ?? '/sandbox/partner/store', STOREIOS: process.env.STOREIOS ?? '/sandbox/partner/store',
  ITRBANKUSERID: process.env.ITRBANKUSERID ?? 'SANDBOX',
  ENABLEANIMATIONS: 'Y', DEFAULTAUTHORIZATION: 'N', TRACKLOCATION: 'N', OTAREQUIRED: 'N', DATETIMEFORMAT: 'dd-MMM-yyyy HH:mm:ss',
}

const deviceGroups = [
  { name: 'PHONE', width: 390, height: 844, orientation: 'PORTRAIT' },
  { name: 'PHONE', width: 844, height: 390, orientation: 'LANDSCAPE' },
  { name: 'TABLET', width: 820, height: 1180, orientation: 'PORTRAIT' },
  { name: 'TABLET', width: 1180, height: 820, orientation: 'LANDSCAPE' },
  { name: 'DESKTOP', width: 1440, height: 900, orientation: 'LANDSCAPE' },
]

/** Phones take the phone page, everything larger the wide one, where there is a choice. */
function layoutsFor({ layouts, onTablets }: PageSource): object {
  const wide = layouts.includes('IB') ? 'IB' : layouts[0]
  const phone = layouts.includes('MB') ? 'MB' : layouts[0]
  const turned = (layout: string | undefined): object => ({ PORTRAIT: layout, LANDSCAPE: layout })
  return { PHONE: turned(phone), TABLET: turned(onTablets ?? wide), DESKTOP: turned(wide) }
}
