import { deployed, sharedKeys } from '../bank/keys'

const stanmere = (code: number): string =>
  `/sandbox/partner/stanmere?PCode=${code}&SGIPartnerid=1|SGIPartnerprocessid=1`
const brentaMotor = (vehicle: string): string =>
  `/sandbox/partner/brenta?q=${btoa(`product=comprehensive&partner=halvern&wrapper=${vehicle}`)}`
/** Each is opened as it stands, with the ids that the insurer has given the bank. */
const insurerPages = {
  TORVATERMPAGE: '/sandbox/partner/torva?UID=1#/PreEBI/T50',
  STANMERECARPAGE: stanmere(2311),
  STANMERETWOWHEELERPAGE: stanmere(2312),
  STANMEREOVERSEASPAGE: stanmere(2817),
  STANMEREASIAPAGE: stanmere(2820),
  STANMEREMULTITRIPPAGE: stanmere(2837),
  STANMERESENIORPAGE: stanmere(2816),
  STANMERECRESTPAGE: stanmere(2828),
  STANMEREHORIZONPAGE: stanmere(2824),
  BRENTACARPAGE: brentaMotor('car'),
  BRENTATWOWHEELERPAGE: brentaMotor('two'),
  BRENTAHOMEPAGE: '/sandbox/partner/brenta?type=halvern',
  BRENTAHEALTHPAGE: '/sandbox/partner/brenta',
  KELMAROHEALTHPAGE: '/sandbox/partner/kelmaro',
}

/**
 * The sites beside the app, and what it is known by there, by the service that is closed without them. The sandbox
 * plays them; a deployment names its own by variables of these names.
 */
const neighbours = {
  "the bank's own site: rates, terms, schedule of charges, assistant, instant account": {
    HALVERNSITE: 'https://netbanking.halvern.example',
  },
  'video calls': { VIDEOCALLSITE: '/sandbox/video', VIDEOCALLHOURS: 'VIDEO_CALL_HOURS' },
  'the tax portal': { DIGITALSERVICESSITE: '/sandbox/partner', ITRBANKUSERID: 'SANDBOX' },
  'Forms 15G and 15H': { HALVERNTAN: 'SAND00000X' },
  'help with GST payments': { GSTHELPSITE: '/sandbox/challans' },
  'the prospectuses of IPOs': { PROSPECTUSSITE: '/sandbox/partner/prospectuses' },
  'insurance from partners': insurerPages,
  'the document wallet': { DIGILOCKERSITE: '/sandbox/partner/digilocker' },
  'branches and ATMs': { LOCATORSITE: '/sandbox/partner/branches-and-atms' },
  offers: {
    OFFERSSITE: '/sandbox/partner/offers',
    COUPONSITE: '/sandbox/partner/coupons',
    VEHICLELOANSITE: '/sandbox/partner/vehicle-loans',
    LOYALTYSITE: '/sandbox/partner/loyalty',
    REWARDSSITE: '/sandbox/partner/rewards',
  },
  "the map's streets, addresses and routes": {
    MAPTILES: '/sandbox/map/tile?z={z}&x={x}&y={y}',
    MAPGEOCODER: '/sandbox/map/address?lat={lat}&lng={lng}',
    MAPROUTER: '/sandbox/map/route?from={fromLat},{fromLng}&to={toLat},{toLng}',
    MAPCREDIT: 'Sandbox map',
  },
  'the way to a newer app in its store': {
    STOREANDROID: '/sandbox/partner/store',
    STOREIOS: '/sandbox/partner/store',
  },
}

/** The same of what the app shares with the bank, but for what seals the passwords. */
const closedWithout: Readonly<Record<string, readonly (keyof typeof sharedKeys)[]>> = {
  'signing in on an Android phone': ['HALVERNSMSHASH'],
  'signing in on an iPhone': ['HALVERNIOSSIM'],
  'sign-up and recovery by card, and PINs of cards': ['HALVERNCARDKEY'],
  'deposit opening, card upgrades, doorstep banking, Forms 15G and 15H, the status of deliveries': ['HALVERNAUTHTOKEN'],
  'an address by Aadhaar': ['HALVERNAADHAARKEY', 'HALVERNAADHAARIV'],
  'monthly statements and insurance certificates': ['HALVERNDOCTOKEN', 'HALVERNDOCUSER', 'HALVERNDOCPASSWORD'],
  'the accident cover': ['PMSBYACCOUNT'],
}

/** Where the bank's middleware is, and how the app behaves; copied into the device store at every start. */
export const settings = {
  MORVANESERVERURL: process.env.MORVANESERVERURL || '/bank',
  MORVANEOFFLINESUPPORT: 'N',
  MORVANELOGGINGLEVEL: 'E',
  NOOFLOGLINES: '100',
  MORVANESENDLOG: 'N',
  ...sharedKeys,
  ...Object.fromEntries(
    Object.values(neighbours)
      .flatMap((ofService) => Object.entries(ofService))
      .map(([name, sandbox]) => [name, deployed(name, sandbox)]),
  ),
  HALVERNDEMOPASS: deployed('HALVERNDEMOPASS', ''),
  ENABLEANIMATIONS: 'Y',
  DEFAULTAUTHORIZATION: 'N',
  TRACKLOCATION: 'N',
  OTAREQUIRED: 'N',
  DATETIMEFORMAT: 'dd-MMM-yyyy HH:mm:ss',
}

/** Without these nobody could sign in to the site as it is built. */
const needed = {
  MORVANESERVERURL: [/^(https?:\/\/\S+|\/bank)$/i, 'the address of the middleware, must begin with https://'],
  HALVERNPASSKEY: [/^[\da-f]{64}$/i, 'which seals the passwords, must have 64 hexadecimal digits'],
} as const

export const signInFaults = (): string[] =>
  Object.entries(needed).flatMap(([name, [form, rule]]) =>
    form.test(settings[name as keyof typeof needed]) ? [] : `Nobody can sign in: ${name}, ${rule}`,
  )

/** What a deployment closes by the settings that it has left empty: how to sign in first. */
export function closedServices(): string[] {
  const services = [
    ...Object.entries(closedWithout),
    ...Object.entries(neighbours).map(([service, ofService]) => [service, Object.keys(ofService)] as const),
  ]
  return services.flatMap(([service, names]) => {
    const lacking = names.filter((name) => !(settings as Readonly<Record<string, string>>)[name])
    return lacking.length ? [`${service}: ${lacking.join(', ')}`] : []
  })
}
