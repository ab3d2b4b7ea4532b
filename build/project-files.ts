import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { deployed, sharedKeys } from '../bank/keys'
import { withScreenNodes } from './definitions'
import type { PageSource } from './page/page'
import { languages } from './page/text'
import type { SiteOptions } from './site'
import type { Sources } from './sources'

/** The files that the app reads at start-up, each gathered from what the features say. */
export function writeProjectFiles({ out, development }: SiteOptions, { features, pages }: Sources): void {
  const write = (name: string, content: object): void =>
    writeFileSync(join(out, 'screens/appconfig', `${name}.json`), JSON.stringify(content))
  const all = <Entry>(
    part: (feature: Sources['features'][number]) => Readonly<Record<string, Entry>> | undefined,
  ): [string, Entry][] => features.flatMap((feature) => Object.entries(part(feature) ?? {}))

  for (const language of languages) {
    write(`Messages_${language}`, {
      messages: Object.fromEntries(
        all((feature) => feature.messages).map(([code, text]) => [code, { Message: text[language], type: text.type }]),
      ),
    })
    write(`LITCodes_${language}`, {
      lits: Object.fromEntries(
        all((feature) => feature.literals).map(([code, text]) => [code, { Description: text[language] }]),
      ),
    })
  }
  const served = pages.filter((page) => development || !page.development)
  write('Interfaces', {
    interfaces: withScreenNodes(
      all((feature) => feature.interfaces),
      served,
    ),
  })
  write('LOVDetails', { lovs: Object.fromEntries(all((feature) => feature.lovs)) })
  write('CurrencyDetails', { ccys: currencies })
  write('Settingsdata', { Settings: settings })
  write('DeviceGroups', { devices: deviceGroups })
  write('LayoutMapping', Object.fromEntries(served.map((page) => [page.screen, layoutsFor(page)])))
  for (const [name, content] of all((feature) => feature.datafiles))
    writeFileSync(join(out, 'datafiles', `${name}.json`), JSON.stringify(content))
}

const currencies = {
  INR: { decimals: 2 },
  USD: { decimals: 2 },
  EUR: { decimals: 2 },
  GBP: { decimals: 2 },
  JPY: { decimals: 0 },
  KWD: { decimals: 3 },
}

/**
 * The sites beside the app, and what it is known by there. The sandbox plays them; a deployment names its own by
 * variables of these names.
 */
const neighbours = {
  HALVERNSITE: 'https://netbanking.halvern.example',
  DIGITALSERVICESSITE: '/sandbox/partner',
  DIGILOCKERSITE: '/sandbox/partner/digilocker',
  LOCATORSITE: '/sandbox/partner/branches-and-atms',
  OFFERSSITE: '/sandbox/partner/offers',
  STOREANDROID: '/sandbox/partner/store',
  STOREIOS: '/sandbox/partner/store',
  ITRBANKUSERID: 'SANDBOX',
  HALVERNDEMOPASS: '',
}

/** Where the bank's middleware is, and how the app behaves; copied into the device store at every start. */
const settings = {
  MORVANESERVERURL: process.env.MORVANESERVERURL ?? '../bank',
  MORVANEOFFLINESUPPORT: 'N',
  MORVANELOGGINGLEVEL: 'E',
  NOOFLOGLINES: '100',
  MORVANESENDLOG: 'N',
  ...sharedKeys,
  ...Object.fromEntries(Object.entries(neighbours).map(([name, sandbox]) => [name, deployed(name, sandbox)])),
  ENABLEANIMATIONS: 'Y',
  DEFAULTAUTHORIZATION: 'N',
  TRACKLOCATION: 'N',
  OTAREQUIRED: 'N',
  DATETIMEFORMAT: 'dd-MMM-yyyy HH:mm:ss',
}

/** A device stands upright or lies. */
const standing = (name: string, width: number, height: number): object[] => [
  { name, width, height, orientation: 'PORTRAIT' },
  { name, width: height, height: width, orientation: 'LANDSCAPE' },
]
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
  const wide = layouts.includes('IB') ? 'IB' : layouts[0]
  const phone = layouts.includes('MB') ? 'MB' : layouts[0]
  const turned = (layout: string | undefined): object => ({ PORTRAIT: layout, LANDSCAPE: layout })
  const tablet = onTablets ?? wide
  return {
    PHONE: turned(phone),
    SMALLTABLET: { PORTRAIT: phone, LANDSCAPE: tablet },
    TABLET: turned(tablet),
    DESKTOP: turned(wide),
  }
}
