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
 * The sites beside the app, and what it is known by there. The sandbox plays them; a deployment names its own by
 * variables of these names.
 */
const neighbours = {
  HALVERNSITE: 'https://netbanking.halvern.example',
  DIGITALSERVICESSITE: '/sandbox/partner',
  DIGILOCKERSITE: '/sandbox/partner/digilocker',
  LOCATORSITE: '/sandbox/partner/branches-and-atms',
  OFFERSSITE: '/sandbox/partner/offers',
  COUPONSITE: '/sandbox/partner/coupons',
  VEHICLELOANSITE: '/sandbox/partner/vehicle-loans',
  LOYALTYSITE: '/sandbox/partner/loyalty',
  REWARDSSITE: '/sandbox/partner/rewards',
  GSTHELPSITE: '/sandbox/challans',
  PROSPECTUSSITE: '/sandbox/partner/prospectuses',
  MAPTILES: '/sandbox/map/tile?z={z}&x={x}&y={y}',
  MAPGEOCODER: '/sandbox/map/address?lat={lat}&lng={lng}',
  MAPROUTER: '/sandbox/map/route?from={fromLat},{fromLng}&to={toLat},{toLng}',
  MAPCREDIT: 'Sandbox map',
  ...insurerPages,
  VIDEOCALLSITE: '/sandbox/video',
  VIDEOCALLHOURS: 'VIDEO_CALL_HOURS',
  STOREANDROID: '/sandbox/partner/store',
  STOREIOS: '/sandbox/partner/store',
  ITRBANKUSERID: 'SANDBOX',
  HALVERNTAN: 'SAND00000X',
  HALVERNDEMOPASS: '',
}

/** Where the bank's middleware is, and how the app behaves; copied into the device store at every start. */
export const settings = {
  MORVANESERVERURL: process.env.MORVANESERVERURL || '/bank',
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

/** What a deployment has left empty. To have no offline demo is no lack. */
export const lackingSettings = (): string[] =>
  Object.entries(settings).flatMap(([name, value]) => (value || name === 'HALVERNDEMOPASS' ? [] : [name]))
